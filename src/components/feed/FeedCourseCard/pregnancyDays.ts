import dayjs from 'dayjs';
import type {CourseDay} from './types';

export const PREGNANCY_DAYS = 280;

/** The day of the pregnancy. */
export const daysOf = (item?: CourseDay) =>
  7 * (item?.queryParam?.week ?? 0) + (item?.queryParam?.day ?? 0);

/** Nothing when the course doesn't say how far today is. */
export function expectedBirthOf(today?: CourseDay): string | undefined {
  const {week, day} = today?.queryParam ?? {};
  if (week == null || day == null) return undefined;
  return dayjs()
    .add(PREGNANCY_DAYS - daysOf(today) + 1, 'day')
    .format('DD/MM/YYYY');
}
