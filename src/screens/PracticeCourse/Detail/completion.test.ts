import {isEligible, isWatchTimeAllowed, leavingTraits, markOf} from './completion';

const [MUSIC, LIGHT, STORY, KNOWLEDGE] = [1, 2, 3, 5];
const watched = (duration: number, videoDuration: number) => ({
  elapsed: 500,
  video: {duration, videoDuration, lastPosition: videoDuration},
});

it.each([
  [STORY, {elapsed: 29.9}, 0],
  [STORY, {elapsed: 30}, 100],
  [MUSIC, {elapsed: 0}, 0],
  [MUSIC, {elapsed: 0.1}, 100],
  [KNOWLEDGE, {elapsed: 500}, 0],
  [KNOWLEDGE, watched(69, 100), 69],
  [LIGHT, watched(1, 8), 13],
  [KNOWLEDGE, watched(3, 0), 100],
])('marks type %i after %j with %i', (type, effort, mark) => {
  expect(markOf({type}, effort)).toBe(mark);
});

it.each([
  [{courseStatus: 0, trial: 0}, false, false],
  [{courseStatus: 0, trial: 1}, false, true],
  [{courseStatus: 1, trial: 0}, false, false],
  [{courseStatus: 1, trial: 1}, true, true],
  [{courseStatus: 2}, true, true],
  [{courseStatus: 3}, true, true],
  [{courseStatus: 2, isComplete: 1}, false, true],
])('%j: completes %s, reports the watch time %s', (practice, completes, reports) => {
  expect([isEligible(practice), isWatchTimeAllowed(practice)]).toEqual([completes, reports]);
});

it('reports the time on the screen for a text, and nothing for a video that never showed', () => {
  expect(leavingTraits({type: STORY}, 12.5)).toMatchObject({
    duration: '12.5',
    last_position: '-1',
  });
  expect(leavingTraits({type: KNOWLEDGE}, 12.5).duration).toBe('-1');
});
