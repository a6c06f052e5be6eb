/*
 * Checks how the lesson's trial value, its video's and the course status combine into a lock.
 */
import {isLessonLocked} from './isLessonLocked';

const withVideo = (videoTrial: number) => ({post: {video: {videoTrial}}});

// Each row holds a name, a lesson, a course status and the expected lock. Missing and null
// `lessonTrial` have separate rows because their results differ.
it.each([
  ['open to a trial', {lessonTrial: 1, ...withVideo(1)}, 1, false],
  ['whose video is closed', {lessonTrial: 1, ...withVideo(0)}, 1, true],
  ['without a video', {lessonTrial: 1}, 1, true],
  ['that does not say', withVideo(1), 0, false],
  ['that says null', {lessonTrial: null, ...withVideo(1)}, 0, true],
  ['of an owner', {lessonTrial: 0}, 2, false],
  ['of the free edition', {lessonTrial: 0}, 3, false],
])('a lesson %s', (_name, lesson, status, isLocked) => {
  expect(isLessonLocked(lesson, status)).toBe(isLocked);
});
