// Calendar days as the date picker turns them: by day, month and year, within two bounds.
import {twoDigits} from '@/utils/timing';

/** The month counts from 1. */
export type Day = {year: number; month: number; day: number};
export type Bounds = {first: Day; last: Day};

export const dayOf = (date: Date): Day => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});

/** At noon, which is the same day on either side of a change of clocks. */
export const dateOf = ({year, month, day}: Day) => new Date(year, month - 1, day, 12);

/** "DD/MM/YYYY". */
export const textOf = ({year, month, day}: Day) => `${twoDigits(day)}/${twoDigits(month)}/${year}`;

/** Nothing for a text that names no day. */
export function parseDay(text: string): Day | undefined {
  const [, day, month, year] = (/^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text) ?? []).map(Number);
  if (!day || !month || !year || month > 12 || day > daysIn(year, month)) return undefined;
  return {year, month, day};
}

const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();

const rank = ({year, month, day}: Day) => (year * 100 + month) * 100 + day;

/** The bounds, widened where a day that was chosen before lies outside them. */
export const including = ({first, last}: Bounds, day?: Day): Bounds => ({
  first: day && rank(day) < rank(first) ? day : first,
  last: day && rank(day) > rank(last) ? day : last,
});

/** The nearest day that exists and lies within the bounds. */
export function nearestDay({year, month, day}: Day, {first, last}: Bounds): Day {
  const existing = {year, month, day: Math.min(day, daysIn(year, month))};
  if (rank(existing) < rank(first)) return first;
  return rank(existing) > rank(last) ? last : existing;
}

const range = (from: number, to: number) =>
  Array.from({length: Math.max(to - from + 1, 0)}, (_, index) => from + index);

/** What each wheel offers while the others stay as they are. */
export function choicesAt({year, month}: Day, {first, last}: Bounds) {
  const isFirstYear = year === first.year;
  const isLastYear = year === last.year;
  const isFirstMonth = isFirstYear && month === first.month;
  const isLastMonth = isLastYear && month === last.month;
  return {
    year: range(first.year, last.year),
    month: range(isFirstYear ? first.month : 1, isLastYear ? last.month : 12),
    day: range(isFirstMonth ? first.day : 1, isLastMonth ? last.day : daysIn(year, month)),
  };
}
