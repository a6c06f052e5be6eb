// Dates as the application sends them, and what they mean for a pregnancy or a child.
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
