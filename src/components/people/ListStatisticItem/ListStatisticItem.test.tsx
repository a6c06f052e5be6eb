/*
 * Renders a user's row with mocked actions and a fake host, then follows, fails, retries and
 * unfollows. The service's answer is played by calling the callback that the row gave to
 * `followUser`, and the clock is moved by hand between presses.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {pushed} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {ListStatisticItem} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

const userActions = {followTopic: jest.fn(), followUser: jest.fn()};
/**
 * Ignoring case, this matches both "Theo dõi Lan" and "Đã theo dõi Lan", so it finds the button in
 * either state.
 */
const button = () => screen.getByRole('button', {name: /theo dõi Lan/i});

/**
 * Not reset between tests, so the time never runs backwards.
 */
let now = 0;
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(Storage, {isLogin: true, user: {id: 42}});
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});
afterEach(() => {
  jest.restoreAllMocks();
  act(userLeft);
});

/** Late enough not to count as a repeat. */
function press(control: HTMLElement) {
  now += 1000;
  fireEvent.click(control);
}

type HasSucceeded = (hasSucceeded: boolean) => void;
const answer = (hasSucceeded: boolean) => {
  // The third argument of the latest request is the row's callback.
  const callback: HasSucceeded = userActions.followUser.mock.lastCall?.[2];
  act(() => callback(hasSucceeded));
};

const row = (isFollowed: boolean) => (
  <ListStatisticItem
    id={5}
    name="Lan"
    user={{id: 5, name: 'Lan'}}
    countPosts={12345}
    countFollow={0}
    isFollowed={isFollowed}
    userActions={userActions}
  />
);

it('follows a user once the service agrees, one request at a time', () => {
  render(row(false));
  screen.getByText(/^Bài viết: 12345[ |]+Theo dõi: 0$/);
  press(button());
  // Comes a full second later, so it is the unanswered request that stops it and not the debounce.
  press(button());
  expect(userActions.followUser.mock.calls).toEqual([
    [{id: 5, name: 'Lan'}, 1, expect.any(Function)],
  ]);
  // A refusal leaves the title as it was and lets the next press ask again.
  answer(false);
  expect(button().textContent).toBe('Theo dõi');
  press(button());
  answer(true);
  expect(button().textContent).toBe('Đã theo dõi');
  press(button());
  // The second argument is 1 to follow and 0 to stop following.
  expect(userActions.followUser.mock.lastCall?.[1]).toBe(0);
  expect(logEvent).not.toHaveBeenCalled();
});

it('hears from its list, and then from the profile, whether the user is followed', () => {
  const {rerender} = render(row(true));
  expect(button().textContent).toBe('Đã theo dõi');
  // A changed prop replaces what the row showed before.
  rerender(row(false));
  expect(button().textContent).toBe('Theo dõi');
  // The row's own name starts with "Lan" while the follow button's ends with it, so the anchor
  // picks the row.
  press(screen.getByRole('button', {name: /^Lan/}));
  const profile = pushed().find(({name}) => name === 'user_profile');
  const tellRow = profile?.props.updateFollowUser as HasSucceeded | undefined;
  act(() => tellRow?.(true));
  expect(button().textContent).toBe('Đã theo dõi');
});
