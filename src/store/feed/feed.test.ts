/*
 * Runs the bubble ad and the reminders of the feed through a whole store, with only the service
 * and the navigation replaced by fakes. A test dispatches an action, waits with settle until the
 * workers have come to rest, and then looks at the requests sent, the calls the fake host received
 * or the state. Every test starts with a new store and no recorded calls, but an answer set with
 * mockResolvedValue or mockImplementation outlives its test, so each test sets the answers it
 * relies on.
 */
import {request} from '@/api/request';
import {host} from '@/navigation/fakeHost';
import {initializeStore} from '@/store';
import {logoutSuccess} from '../app/actions';
import {slicesRestored} from '../reducer';
import {getFeedBubbleAds, markBubbleAsDisplayed} from './bubble';
import {getFeedReminders, hideFeedReminders, resetFeed} from './reminder';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));

const place = {position: 'ecommerce', location: 82} as const;
/**
 * A timer fires after the promise callbacks already waiting, so chains of resolved fakes have run
 * through by then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
/**
 * Shortens each request to its method and the path after /api/, with GET where no method was
 * given.
 */
const asked = () =>
  jest
    .mocked(request)
    .mock.calls.map(
      ([address, method = 'GET']) => `${method} ${address.replace(/^.*\/api\//, '')}`,
    );
const dots = () => host.mergeOptions.mock.calls;
const dot = (visible: boolean) => ['StackECommere', {bottomTab: {dotIndicator: {visible}}}];

let store = initializeStore();
beforeEach(() => {
  jest.clearAllMocks();
  store = initializeStore();
});

/**
 * Returns how many modals were shown since the test began, not how many this load opened. The same
 * number twice in a row means that the second load opened none.
 */
async function load(answer: unknown) {
  jest.mocked(request).mockResolvedValue(answer as never);
  store.dispatch(getFeedBubbleAds.request({...place, componentId: 'feed'}));
  await settle();
  return host.showModal.mock.calls.length;
}
const withBubble = {status: 1, data: {bubble: {id: 1}, floating: {id: 2}}};

// The refused first answer does not use up the day, because only a success writes the date. The
// third load finds today's date and stays at 1; the logout clears it, so the fourth reaches 2.
it('opens the bubble of the day once, and again for the next user', async () => {
  expect(await load({status: 0})).toBe(0);
  expect(await load(withBubble)).toBe(1);
  expect(asked()[0]).toBe('GET shops/ads/bubble?location=82');
  expect(host.showModal).toHaveBeenCalledWith(
    expect.objectContaining({
      children: [expect.objectContaining({id: 'bubble_ads', props: place})],
    }),
  );
  expect(await load(withBubble)).toBe(1);
  store.dispatch(logoutSuccess());
  expect(await load(withBubble)).toBe(2);
});

// A false from whenFree makes the worker put missBubble, which empties the saved date, so the next
// load on the same day is due again.
it('offers the bubble again on the same day to a user who had left the feed', async () => {
  host.whenFree.mockResolvedValueOnce(false);
  expect(await load(withBubble)).toBe(0);
  expect(dots()).toEqual([]);
  expect(await load(withBubble)).toBe(1);
});

// The date is written for an empty bubble too, hence no modal for the full one that follows. The
// floating ad has no such limit and is replaced by each answer.
it('lets a day pass whose first answer has no bubble', async () => {
  await load({status: 1, data: {bubble: {}, floating: null}});
  expect(await load(withBubble)).toBe(0);
  expect(store.getState().bubble.floatingAds).toEqual({id: 2});
});

// Without a tab the mark only hides the bubble in the state; with one it also sends the dot away.
it('takes the dot off the tab only when the bubble was pressed', async () => {
  await load(withBubble);
  store.dispatch(markBubbleAsDisplayed());
  expect(dots()).toEqual([dot(true)]);
  expect(store.getState().bubble.bubbleAds.visible).toBe(false);
  store.dispatch(markBubbleAsDisplayed('ecommerce'));
  expect(dots()).toEqual([dot(true), dot(false)]);
});

// The modal stays pending until moveIn is called, so the press wins the race and the worker never
// gets to show a dot. The one call comes from the worker that takes the dot away.
it('leaves no dot for a bubble that was pressed while it moved in', async () => {
  let moveIn = () => {};
  host.showModal.mockReturnValueOnce(
    new Promise<string>(resolve => {
      moveIn = () => resolve('bubble');
    }),
  );
  await load(withBubble);
  store.dispatch(markBubbleAsDisplayed('ecommerce'));
  moveIn();
  await settle();
  expect(dots()).toEqual([dot(false)]);
});

it('gathers the reminders, and keeps them when a later read fails', async () => {
  jest.mocked(request).mockImplementation(async address => ({
    status: 1,
    data: address.includes('oa') ? undefined : {id: address.includes('reviews') ? 1 : 2},
  }));
  store.dispatch(getFeedReminders.request());
  await settle();
  const found = {isLoading: false, influencers: [], reviewProduct: {id: 1}, cartVoucher: {id: 2}};
  expect(store.getState().reminder).toEqual(found);
  // Only the first of the three requests fails, and that is enough to fail the read as a whole.
  // The failure changes isLoading and nothing else.
  jest.mocked(request).mockRejectedValueOnce('Bad Gateway');
  store.dispatch(getFeedReminders.request());
  await settle();
  expect(store.getState().reminder).toEqual(found);
});

it('starts anew without the posts being uploaded', () => {
  jest.mocked(request).mockResolvedValue({status: 1} as never);
  store.dispatch(slicesRestored({uploadingPosts: {data: [{id: 1} as never]}}));
  store.dispatch(resetFeed());
  expect(store.getState().uploadingPosts.data).toEqual([]);
  // No settle is needed: the worker sends all three requests while resetFeed is being dispatched.
  expect(asked()).toEqual(['GET users/suggest/oa', 'GET reviews/feed', 'GET reminders']);
});

// A type with no address, such as other, sends nothing.
it.each([
  ['review', ['POST reviews/orderItem/5/hide']],
  ['cart', ['POST reminders/5/hide']],
  ['other', []],
])('hides a reminder of type %s', async (type, expected) => {
  jest.mocked(request).mockResolvedValue({status: 1} as never);
  store.dispatch(hideFeedReminders.request({id: 5, type: type as 'cart'}));
  await settle();
  expect(asked()).toEqual(expected);
});
