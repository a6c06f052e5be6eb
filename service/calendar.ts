// Dates as the application sends them, and what they mean for a pregnancy or a child.
import dayjs from 'dayjs';

const DAY = 24 * 60 * 60 * 1000;
const PREGNANCY_DAYS = 280;

/** "DD-MM-YYYY" to a time; undefined when there is no such day. */
export function parseDay(text = ''): number | undefined {
  const [day = 0, month = 0, year = 0] = text.split('-').map(Number);
  const date = new Date(year, month - 1, day);
  const exists = date.getDate() === day && date.getMonth() === month - 1 && year > 1900;
  return exists ? date.getTime() : undefined;
}

export const daysUntil = (day: string) =>
  Math.ceil(((parseDay(day) ?? Date.now()) - Date.now()) / DAY);

export function weekOfPregnancy(dueDate: string): {week: number; day: number} {
  const passed = Math.min(Math.max(PREGNANCY_DAYS - daysUntil(dueDate), 0), PREGNANCY_DAYS + 14);
  return {week: Math.floor(passed / 7), day: passed % 7};
}

export const ageInDays = (birthday: number) => Math.floor((Date.now() - birthday) / DAY);

/** The whole months of a child's life, and the days since the last of them. In milliseconds. */
export function monthsOld(birthday: number, now = Date.now()) {
  const months = Math.max(dayjs(now).diff(birthday, 'month'), 0);
  return {months, days: Math.max(dayjs(now).diff(dayjs(birthday).add(months, 'month'), 'day'), 0)};
}

/** Every screen tells a child's age in these words. */
export function ageText(birthday: number, now?: number) {
  const {months, days} = monthsOld(birthday, now);
  if (months >= 24) return `${Math.floor(months / 12)} tuổi`;
  return months ? `${months} tháng tuổi` : `${days} ngày tuổi`;
}
