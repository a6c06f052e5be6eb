/*
 * Runs the reminder against a real store: `show` puts a found state into it, renders the component
 * and reads the text that comes out. The cases cover which reminder wins, a form that must start
 * anew, the loading state and the follow button. The countdown is rendered by itself under fake
 * timers. Requests are mocked, so only the tests decide what the service answers.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {followUser} from '@/api/profiles/requests';
import {Storage} from '@/session/Storage';
import {initializeStore} from '@/store';
import {getFeedReminders, refreshFeedReminders} from '@/store/feed/reminder';
import {renderScreen} from '@/testing/renderScreen';
import {FeedReminder} from '.';
import {CartVoucherCountdown} from './CartVoucherCountdown';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/profiles/requests', () => ({followUser: jest.fn()}));
// A promise that never settles, so no late answer can change the store in the middle of a test.
jest.mock('@/api/request', () => ({request: () => new Promise(() => {})}));
// Jest lifts this call above the imports and lets its factory use outer names only when they begin
// with `mock`, in any case. `MockForm` has to keep such a name.
jest.mock('./ReviewProductReminder', () => ({ReviewProductReminder: MockForm}));

/** Stays with what it was first about, as a form that has been written in. */
function MockForm({data}: {data: {id: number}}) {
  // State ignores later ids, so the text changes only when React mounts a new form.
  const [first] = useState(data.id);
  return `review of ${first}`;
}

const expert = {id: 5, name: 'Hương', type: 6, statistic: {numberFollower: 1234}, isFollow: 0};
/**
 * Holds all three kinds at once, so that the order of precedence decides what is shown.
 */
const all = {
  cartVoucher: {reminderCartId: 57, products: {totalPrice: 1234567}},
  reviewProduct: {id: 101},
  influencers: [expert],
};

/**
 * `text` reads the container at each call, so it also sees what a later dispatch has changed.
 */
function show(found: object) {
  const store = initializeStore();
  store.dispatch(getFeedReminders.success(found));
  const view = renderScreen(<FeedReminder />, {store});
  return {store, text: () => view.container.textContent};
}

// An empty object counts as no voucher. The 1234 followers must come out as 1.2K right before
// their unit, and an object in place of the list must draw nothing.
it.each([
  ['the voucher before all else', all, /1\.234\.567đ/],
  ['a product when the voucher is empty', {...all, cartVoucher: {}}, /^review of 101$/],
  ['the experts when nothing else is there', {influencers: [expert]}, /Giảng viên.*1\.2Ktheo dõi/],
  ['nothing without experts', {influencers: []}, /^$/],
  ['nothing when the experts are no list', {influencers: {id: 5}}, /^$/],
])('shows %s', (_case, found, expected) => {
  expect(show(found).text()).toMatch(expected);
});

it('asks about another product in a new form', () => {
  const {store, text} = show({reviewProduct: {id: 101, orderItemId: 1}});
  // The order item goes from 1 to 2 and with it the key of the form. Under an unchanged key the
  // mock would still say 101.
  act(() => {
    store.dispatch(getFeedReminders.success({reviewProduct: {id: 102, orderItemId: 2}}));
  });
  expect(text()).toBe('review of 102');
});

it('shows that it loads, whatever it held', () => {
  const {store} = show(all);
  // The store still holds a voucher, a product and an expert here; loading has to come before them
  // all.
  act(() => {
    store.dispatch(refreshFeedReminders.request());
  });
  expect(screen.getByLabelText('Đang tải')).toBeTruthy();
});

it('follows an expert only when the service agrees', async () => {
  // Following asks for a login first, so the press needs a user in `Storage` to reach the request.
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  show({influencers: [expert]});
  const button = () => screen.getByRole('button', {name: /theo dõi Hương/i});
  const press = () => act(async () => void fireEvent.click(button()));
  // The mocked clock reads 1000 and then 2000, so the presses lie a full second apart however fast
  // the test runs.
  const now = jest.spyOn(performance, 'now');
  // A request that succeeds with status 0 is still a refusal, and the button must keep its first
  // label.
  jest.mocked(followUser).mockResolvedValueOnce({status: 0} as never);
  now.mockReturnValue(1000);
  await press();
  expect(button().textContent).toBe('Theo dõi');
  jest.mocked(followUser).mockResolvedValueOnce({status: 1} as never);
  now.mockReturnValue(2000);
  await press();
  expect(button().textContent).toBe('Đã theo dõi');
  // The second argument is the state that is wanted: 1 to follow.
  expect(followUser).toHaveBeenLastCalledWith(5, 1);
  now.mockRestore();
});

describe('the time left for a voucher', () => {
  // With the clock at 0, an `endTime` in Unix seconds is also the number of seconds left.
  beforeEach(() => jest.useFakeTimers({now: 0}));
  afterEach(() => jest.useRealTimers());

  // The half seconds keep each reading away from the edge of a second. The third case goes on past
  // zero, and the last one begins after the end.
  it.each([
    [2 * 3600 + 5 * 60 + 7.5, ['02 : 05 : 07', '02 : 05 : 06']],
    [26 * 3600 + 0.5, ['02 : 00 : 00', '01 : 59 : 59']],
    [3.5, ['00 : 00 : 03', '00 : 00 : 02', '00 : 00 : 01', '00 : 00 : 00', '00 : 00 : 00']],
    [-10, ['00 : 00 : 00', '00 : 00 : 00']],
  ])('counts down from %s seconds', (endTime, expected) => {
    render(<CartVoucherCountdown endTime={endTime} />);
    // Reads before it moves the clock, so the first entry is the initial render and each later one
    // is a second on.
    const shown = expected.map(() => {
      const text = screen.getByRole('timer').textContent;
      act(() => jest.advanceTimersByTime(1000));
      return text;
    });
    expect(shown).toEqual(expected);
  });
});
