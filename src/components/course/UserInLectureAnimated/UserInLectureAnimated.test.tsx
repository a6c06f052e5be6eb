import {act, render} from '@testing-library/react';
import {UserInLectureAnimated} from '.';

const DELAY = 1000;
jest.mock('@/components/hooks/usePageInView', () => ({usePageInView: () => true}));
jest.mock('@/utils/timing', () => ({generateRandom: () => 1000}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const users = (...names: string[]) => names.map((name, id) => ({id, name, action: ''}));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

it.each([
  [['A'], ['A', 'A', 'A', 'A', '', '']],
  [
    ['A', 'B'],
    ['A', 'AB', 'BA', 'AB', 'BA', 'AB'],
  ],
  [
    ['A', 'B', 'C'],
    ['A', 'AB', 'BC', 'CA', 'AB', 'BC'],
  ],
])('shows %j one after the other', (names, expected) => {
  const {container} = render(<UserInLectureAnimated data={users(...names)} />);
  const shown = () => container.textContent?.replaceAll('Mẹ ', '');
  const seen = [shown()];
  for (let step = 1; step < expected.length; step += 1) {
    pass(DELAY);
    seen.push(shown());
  }
  expect(seen).toEqual(expected);
});

it('starts over with a new list at the next step', () => {
  const {container, rerender} = render(<UserInLectureAnimated data={users('A', 'B')} />);
  pass(DELAY);
  rerender(<UserInLectureAnimated data={users('C', 'D')} />);
  expect(container.textContent).toBe('');
  pass(DELAY);
  expect(container.textContent).toBe('Mẹ C');
  rerender(<UserInLectureAnimated data={[]} />);
  expect(container.innerHTML).toBe('');
});
