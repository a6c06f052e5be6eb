/*
 * Renders both panels with made-up days and records and checks the texts a user would see. The
 * pregnancy cases fix the clock to test the day count, then press the button for today; the last
 * cases check how the measurements lose their prefixes. Fake timers serve both the fixed date and
 * the debounced presses.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {FeedCourseEdu} from './FeedCourseEdu';
import {FeedCourseFetal} from './FeedCourseFetal';
import type {CourseDay, FeedCourseDay} from './types';

jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));

/**
 * The id joins week and day, so week 12, day 3 is "123".
 */
const dayAt = (week: number, day: number, active = false): CourseDay => ({
  id: `${week}${day}`,
  title: `${week}-${day}`,
  queryParam: {week, day},
  active,
});
const record = (change: Partial<FeedCourseDay>) => ({title: 'Week', ...change}) as FeedCourseDay;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('the pregnancy panel', () => {
  const today = dayAt(12, 3, true);

  // Today is day 7 * 12 + 3 = 87. The others are days 1, 88 and 281, thus 86 back, 1 ahead and 194
  // ahead, which gives 280, 193 and 0 from today's 194.
  const others = [dayAt(0, 1), dayAt(12, 4), dayAt(40, 1)];

  it.each([
    [today, '08-07-2027', ['Dự sinh: 08/07/2027', 'Còn 194 ngày']],
    [others[0], '08-07-2027', ['Dự sinh: 08/07/2027', 'Còn 280 ngày']],
    [others[1], '08-07-2027', ['Dự sinh: 08/07/2027', 'Còn 193 ngày']],
    [others[2], '08-07-2027', ['Dự sinh: 08/07/2027', 'Còn 0 ngày']],
    [today, undefined, []],
  ])('shows on %j what is left until %s', (active, dueDate, expected) => {
    // Late in the evening, to show that whole calendar days are counted: 26 December to 8 July is
    // 194.
    jest.setSystemTime(new Date('2026-12-26T22:30'));
    render(
      <FeedCourseFetal
        {...{active, dueDate}}
        data={[today, ...others]}
        enable
        dataFetal={record({})}
        onChange={() => {}}
      />,
    );
    const shown = screen.queryAllByText(/^(Dự sinh|Còn)/).map(({textContent}) => textContent);
    expect(shown).toEqual(expected);
  });

  it('goes back to today, and changes nothing when that is selected already', () => {
    const onChange = jest.fn();
    const other = dayAt(12, 4);
    const panel = (active: CourseDay) => (
      <FeedCourseFetal
        data={[today, other]}
        active={active}
        enable
        dataFetal={record({})}
        onChange={onChange}
      />
    );
    const {rerender} = render(panel(today));
    fireEvent.click(screen.getByRole('button', {name: /^Hôm\snay$/}));
    expect(onChange).not.toHaveBeenCalled();
    rerender(panel(other));
    // Lets the debounce of the first press run out, so that the second one counts.
    act(() => jest.advanceTimersByTime(300));
    fireEvent.click(screen.getByRole('button', {name: /^Hôm\snay$/}));
    // The row still remembers the day it was mounted with, although another one is active now.
    expect(onChange).toHaveBeenCalledWith(today);
  });
});

it.each([
  ['Da\u0300i: 60cm - N\u0103\u0323ng: 6kg', '60cm - 6kg'],
  ['Da\u0300i: 60cm, Da\u0300i: 61cm', '60cm, Da\u0300i: 61cm'],
  ['D\u00e0i: 60cm', 'D\u00e0i: 60cm'],
])('the panel of a child shows %j as %j', (description, expected) => {
  const data = [dayAt(3, 1), dayAt(3, 2)];
  const dataFetal = record({description});
  render(<FeedCourseEdu {...{data, dataFetal}} active={data[1]} enable onChange={() => {}} />);
  screen.getByText(expected);
  // Once as the panel's heading and once as the tab.
  expect(screen.getAllByText('3-2')).toHaveLength(2);
});
