/*
 * Pins the edges of both rules: 94 of 100 seconds resumes but 95 starts over, and 139 of 200, or
 * 69.5 per cent, rounds up to enough.
 */
import {isWatchedEnough, resumePosition} from '@/components/course/watching';

it.each([
  [{position: 94, duration: 100}, 94],
  [{position: 95, duration: 100}, 0],
  [{position: 40}, 0],
  [null, 0],
])('resumes %j at second %i', (video, second) => {
  expect(resumePosition(video)).toBe(second);
});

it.each([
  [139, 200, true],
  [69, 100, false],
  [150, 100, true],
  [5, 0, false],
])('takes %i of %i seconds as enough: %s', (duration, videoDuration, isEnough) => {
  expect(isWatchedEnough({duration, videoDuration})).toBe(isEnough);
});
