/** @jest-environment node */
import {createProgress} from './progress';

// A survey of three questions. "1a" answers the first with "a", "1a+2b" posts two answers together,
// and "|" opens the survey again.
it.each([
  ['a page is left', '1a', false],
  ['all answers are handed in', '1a 1a+2b', true],
  ['it is handed in empty', '+', true],
  ['the only answer is handed in', '1a 1a', true],
  ['only the last question is answered', '3a', true],
  ['only the last question is answered in a second visit', '1a | 3a', true],
  ['the only answer is changed', '1a 1b', false],
  ['a second visit begins with the same answer', '1a | 1a', false],
  ['one of several answers is given again', '1a 2a 1a', false],
  ['the last question is answered first', '3a 1a', false],
  ['a finished survey is opened again', '1a 1a | 2a', true],
])('tells whether a survey is done when %s', (_name, posts, isDone) => {
  const progress = createProgress(3);
  for (const post of posts.split(' ')) {
    if (post === '|') progress.beginVisit();
    else {
      const answers = post.split('+').filter(Boolean);
      progress.record(answers.map(([id, answer = '']) => ({surveyQuestionId: Number(id), answer})));
    }
  }
  expect(progress.isDone()).toBe(isDone);
});
