/*
 * Plays the part of the store for the question box. The mocked dispatch keeps each request, and a
 * case answers it by calling the callbacks in its payload, so loading, success and failure happen
 * exactly when the case says.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {logUserInfo} from '@/analytics/events';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {directToCourseExercise} from '@/navigation/routing';
import type {getPostExtraDataInfo} from '@/store/postDetail/actions';
import {CommentaryExercise} from './CommentaryExercise';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
const mockDispatch = jest.fn();
jest.mock('react-redux', () => ({useDispatch: () => mockDispatch}));
jest.mock('@/navigation/routing');
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn(async () => {})}));

type Asked = ReturnType<typeof getPostExtraDataInfo<ExerciseQuestion>>;
/**
 * Picks a request by the order of dispatch, so an earlier one can still be answered after a later
 * one was sent.
 */
const asked = (index = 0) =>
  (mockDispatch.mock.calls as [Asked][]).map(([{payload}]) => payload)[index] as Asked['payload'];
/**
 * The state changes inside the callback, hence the act around it.
 */
const answer = (item: Omit<ExerciseQuestion, 'id'>, index?: number) =>
  act(() => asked(index).callbackSuccess?.({id: 5, ...item}));

const data = {title: 'Bài tập', courseId: 31, exerciseId: 7, exerciseType: 1};
const choices = {choices: ['một', 'hai'], answer: 'hai'};

beforeEach(() => jest.clearAllMocks());

it('marks what is chosen, counts each drawing, and opens the exercise once', () => {
  render(<CommentaryExercise questionableId={5} data={data} />);
  expect(asked()).toMatchObject({questionableId: 5, questionableType: 'exercise_item'});
  answer({type: 1, problem: 'Mấy quả?', formatSolution: choices});
  const radios = screen.getAllByRole('radio');
  for (const radio of radios) fireEvent.click(radio);
  expect(radios.map(radio => radio.getAttribute('aria-checked'))).toEqual(['false', 'true']);
  // One impression for the first drawing and one for each of the two choices.
  expect(logUserInfo).toHaveBeenCalledTimes(3);

  const link = screen.getByRole('link', {name: 'Bài tập'});
  fireEvent.click(link);
  fireEvent.click(link);
  // Skipping two calls leaves the last impression and a single click: the second press on the link
  // came too soon to count.
  expect(jest.mocked(logUserInfo).mock.calls.slice(2)).toEqual(
    ['item_impression', 'item_click'].map(name => [
      name,
      {
        item_name: 'post_detail_exercise_qna_box',
        course_id: '31',
        content_id: '5',
        content_title: 'Bài tập',
        exercise_type: 1,
        exercise_id: '7',
      },
    ]),
  );
  expect(jest.mocked(directToCourseExercise).mock.calls).toEqual([[7, 1, {courseId: 31}]]);
});

// The empty title removes the link, so the text of the container is the problem alone. Type 3 has
// choices here, but no form of answer that draws them.
it.each<[string, Omit<ExerciseQuestion, 'id'>]>([
  ['to be spoken', {type: 3, formatSolution: choices}],
  ['without a solution', {type: 1, formatSolution: null}],
])('of a question %s it shows only what is asked', (_what, item) => {
  const {container} = render(<CommentaryExercise questionableId={5} data={{...data, title: ''}} />);
  answer({problem: 'Đọc to', ...item});
  expect(container.textContent).toBe('Đọc to');
});

it('shows nothing of a question that is gone, nor of the one before', () => {
  const {container, rerender} = render(<CommentaryExercise questionableId={5} data={data} />);
  rerender(<CommentaryExercise questionableId={6} data={data} />);
  // The late answer belongs to question 5, whose component is gone. Question 6 must go on loading.
  answer({problem: 'Câu trước'}, 0);
  expect(screen.queryByLabelText('Đang tải')).not.toBeNull();
  act(() => asked(1).callbackError?.());
  expect(container.innerHTML).toBe('');
});
