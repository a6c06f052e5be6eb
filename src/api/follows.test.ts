/*
 * Checks that all places showing one user or topic agree on whether it is followed, through taps,
 * refusals, late lists and a change of user. `twoScreens` draws the hook twice for one user, and
 * `tapper` holds back the answers to its taps so that a case can give them one by one. The clock
 * is mocked, since what is newer decides.
 */
import {act, renderHook} from '@testing-library/react';
import {userLeft} from '@/session/owner';
import {followOf, hearFollows, hearing, useFollow} from './follows';

type Tell = (isTaken: boolean) => void;

let now = 100;
beforeEach(() => {
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});
afterEach(() => {
  jest.restoreAllMocks();
  act(userLeft);
});

/** What two screens show of one user, whose records say different things. */
function twoScreens() {
  const profile = renderHook(() => useFollow('user', 5, false)).result;
  // The id is a text here and a number above, but both give the key "user 5". The differing
  // records show whose word counts.
  const row = renderHook(() => useFollow('user', '5', true)).result;
  return {profile, shown: () => [profile.current.isFollowed, row.current.isFollowed]};
}

/** Taps, and returns the way to answer each request. */
function tapper(follow: () => Pick<ReturnType<typeof followOf>, 'toggle'>) {
  const sent: boolean[] = [];
  const answers: Tell[] = [];
  const tap = () =>
    act(() =>
      follow().toggle((isWanted, tell) => {
        sent.push(isWanted);
        answers.push(tell);
      }),
    );
  const answer = (isTaken: boolean) => act(() => answers.shift()?.(isTaken));
  return {sent, tap, answer};
}

const says = (isFollow: number, askedAt: number) =>
  act(() => hearFollows('user', [{id: 5, isFollow}], askedAt));

it('shows a tap on every screen at once, and takes it back when it is refused', () => {
  const {profile, shown} = twoScreens();
  // Makes "not followed" the known state for both screens, so that a refusal has something to fall
  // back to.
  says(0, 1);
  const {tap, answer} = tapper(() => profile.current);
  tap();
  expect([shown(), profile.current.isBusy]).toEqual([[true, true], true]);
  answer(false);
  expect([shown(), profile.current.isBusy]).toEqual([[false, false], false]);
  expect(followOf('topic', 5, false).isFollowed()).toBe(false);
});

// In the second case the first wish is taken, which makes "followed" known; the refused second
// wish then leaves that standing.
it.each<[string, boolean[], boolean[], boolean]>([
  ['the last wish', [true, false], [true, true], false],
  ['what was taken before the last wish was refused', [true, false], [true, false], true],
  ['the old state when all is refused', [true, false, true], [false, false, false], false],
])(
  'sends fast taps one after the other, and ends with %s',
  (_end, wishes, outcomes, isFollowed) => {
    const {profile, shown} = twoScreens();
    says(0, 1);
    const {sent, tap, answer} = tapper(() => profile.current);
    for (const _wish of wishes) tap();
    expect(sent).toEqual([true]);
    // Each answer settles the oldest wish and sends the next, so the next outcome finds its
    // request waiting.
    outcomes.forEach(answer);
    expect(sent).toEqual(wishes);
    expect(shown()).toEqual([isFollowed, isFollowed]);
  },
);

// The tap is taken at 100. A list asked for at 50 is older and ignored; one asked for at 150
// replaces it.
it.each([
  ['asked for before her tap', 50, true],
  ['asked for after it', 150, false],
])('weighs a list that was %s', (_when, askedAt, isFollowed) => {
  const {profile, shown} = twoScreens();
  const {tap, answer} = tapper(() => profile.current);
  tap();
  answer(true);
  says(0, askedAt);
  expect(shown()).toEqual([isFollowed, isFollowed]);
});

it('knows when an answer was asked for, and takes any form of it', async () => {
  const topic = followOf('topic', 7, false);
  let arrive = (_answer: {status: number; data?: unknown}) => {};
  const answer = hearing(
    'topic',
    new Promise<{status: number; data?: unknown}>(resolve => {
      arrive = resolve;
    }),
  );
  // The request began at 100 and the tap is taken at 200, so the answer can't undo the follow of
  // topic 7. Topic 8 has nothing newer and is taken in.
  now = 200;
  const {tap, answer: take} = tapper(() => topic);
  tap();
  take(true);
  arrive({status: 1, data: [{id: 7, isUserLiked: 0}, null, 'x', {id: 8, isUserLike: 1}, {id: 9}]});
  await answer;
  expect([7, 8, 9].map(id => followOf('topic', id, false).isFollowed())).toEqual([
    true,
    true,
    false,
  ]);
  // These are asked for at 200, the very time of the tap; an equal time is enough to replace what
  // is known.
  for (const data of [undefined, null, {id: 7, isUserLiked: 0}]) {
    await hearing('topic', Promise.resolve({status: 1, data}));
  }
  expect(topic.isFollowed()).toBe(false);
});

it('leaves nothing to the next person, not even by a late answer or a profile that closes', () => {
  const {tap, answer} = tapper(() => followOf('user', 5, false));
  // Taken before the user leaves, so it still writes to her map, which nobody reads afterwards.
  const {updateFollowUser} = followOf('user', 6, false);
  tap();
  tap();
  act(userLeft);
  // The queue of the two taps is gone, so this answer records nothing and the second wish is not
  // sent.
  answer(true);
  updateFollowUser(true);
  expect([5, 6].map(id => followOf('user', id, false).isFollowed())).toEqual([false, false]);
});
