import type {CourseDay} from './types';

const daysOf = (item?: CourseDay) =>
  7 * (item?.queryParam?.week ?? 0) + (item?.queryParam?.day ?? 0);

export const todayOf = (days: CourseDay[]) => days.find(({active}) => active) ?? days[0];

/** How many days after today this one is. */
export const daysAhead = (item: CourseDay | undefined, days: CourseDay[]) =>
  daysOf(item) - daysOf(todayOf(days) ?? item);

/** The days as they are so many days after they were read. */
export function daysLater(days: CourseDay[], passed: number): CourseDay[] {
  const today = daysOf(days.find(({active}) => active)) + passed;
  const next = days.find(day => daysOf(day) === today);
  return passed && next ? days.map(day => ({...day, active: day === next})) : days;
}
