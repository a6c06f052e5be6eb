import type {CourseDay} from './types';

const PREGNANCY_DAYS = 280;

/** The day of the pregnancy; the one that has begun counts. */
const daysOf = (item?: CourseDay) =>
  7 * (item?.queryParam?.week ?? 0) + (item?.queryParam?.day ?? 0);

/** How many days lie between this day and the birth. */
export const daysLeftOn = (item?: CourseDay) => Math.max(PREGNANCY_DAYS + 1 - daysOf(item), 0);

/** How much of the pregnancy has passed then, from 0 to 1. */
export const shareOn = (item?: CourseDay) => Math.min(daysOf(item) / PREGNANCY_DAYS, 1);
