// How far a pregnancy is. The due date alone tells it, whenever the service was last heard.
import {daysBetween} from './calendarDays';

const TERM = 280;
/** By then every child is born: an older due date was forgotten. */
const LAST_WEEK = 42;

/** The due date is "DD-MM-YYYY" or "DD/MM/YYYY", today "YYYY-MM-DD". */
export const daysUntilBirth = (dueDate: string, today: string) =>
  daysBetween(today, dueDate.split(/\D/).reverse().join('-'));

/** The weeks that are complete. */
export const weeksPregnant = (dueDate: string, today: string) =>
  Math.min(Math.max(Math.floor((TERM - daysUntilBirth(dueDate, today)) / 7), 0), LAST_WEEK);

/** How much has passed when so many days are left, from 0 to 1. */
export const shareOfTerm = (daysLeft: number) => Math.min(Math.max(1 - daysLeft / TERM, 0), 1);
