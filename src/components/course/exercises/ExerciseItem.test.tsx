/*
 * Checks that rows sharing an exercise id stay in step. The mocked routing reports a stored
 * attempt as soon as it is called, so one click runs the whole path from button to event to
 * redrawn rows.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {directToCourseExercise} from '@/navigation/routing';
import {ExerciseItem} from './ExerciseItem';

jest.mock('@/navigation/routing');
jest.mock('@/navigation/routing/open');
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));

it('shows a stored attempt in every row of its exercise, and in no other', () => {
  // Stands in for the exercise screen: attempt 900 is reported passed within the click itself, so
  // nothing has to be awaited.
  jest.mocked(directToCourseExercise).mockImplementation((_id, _type, props) => {
    const stored = props?.onSubmitCallback as (logId: number, passed: boolean) => void;
    stored(900, true);
  });
  const row = (id: number, place: string) => (
    <ExerciseItem key={place} data={{id, type: 1, name: `Bài ${id}`}} />
  );
  // Two rows carry id 7, hence keys made from the place.
  render([row(7, 'unit'), row(7, 'course'), row(8, 'course too')]);
  fireEvent.click(screen.getAllByRole('button')[0] as HTMLElement);
  expect(screen.getAllByRole('button').map(({textContent}) => textContent)).toEqual([
    'Làm lại',
    'Kết quả',
    'Làm lại',
    'Kết quả',
    'Bắt đầu',
  ]);
});
