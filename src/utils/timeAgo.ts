// How long ago a moment was, in Vietnamese.
import dayjs from 'dayjs';
import './dates';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
const YEAR = 365 * DAY;

export type Moment = number | string | null | undefined;

/** The date of a Unix time in seconds, or of a text that lists year, month, day and so on in UTC. */
export function dateParser(value: Moment): Date {
  const date = new Date(Number(value) * 1000);
  if (!Number.isNaN(date.getTime())) return date;
  const [year, month, ...rest] = (String(value).match(/\d+/g) ?? []).map(Number);
  if (year === undefined || month === undefined || rest.length === 0) return date;
  return new Date(Date.UTC(year, month - 1, ...rest));
}

/** Milliseconds of a moment that can be shown. */
function timeOf(moment: Moment): number | undefined {
  return dateParser(moment).getTime() || undefined;
}

/** For a week, by whole days, posts and comments tell how old they are. */
export const isRecent = (seconds: number) => Math.floor((Date.now() / 1000 - seconds) / DAY) <= 7;

const ageAt = (then: number, now: number) => Math.round(Math.abs(now - then) / 1000);

function ageText(age: number): string {
  if (age === WEEK) return '1 tuần';
  if (age >= DAY) return `${Math.round(age / DAY)} ngày`;
  if (age >= HOUR) return `${Math.round(age / HOUR)} giờ`;
  return `${Math.round(age / MINUTE)} phút`;
}

/** "Vừa xong", "5 phút trước", or the date of what is older than a week. */
export function timeAgoText(moment: Moment, now: number, options: {hasSuffix: boolean}) {
  const then = timeOf(moment);
  if (then === undefined) return undefined;
  const age = ageAt(then, now);
  if (age > WEEK) return dayjs(then).format(age < YEAR ? 'DD MMMM' : 'DD-MM-YYYY');
  if (age < MINUTE) return 'Vừa xong';
  if (!options.hasSuffix) return ageText(age);
  return `${ageText(age)} ${then < now ? 'trước' : 'vừa xong'}`;
}

/** Milliseconds after which the text may have changed; the bounds are given in seconds. */
export function refreshPeriod(
  moment: Moment,
  now: number,
  {minPeriod, maxPeriod}: {minPeriod: number; maxPeriod: number},
): number {
  const then = timeOf(moment);
  if (then === undefined) return 0;
  const age = ageAt(then, now);
  const unit = age < MINUTE ? 1 : age < HOUR ? MINUTE : age < DAY ? HOUR : 0;
  return Math.min(Math.max(unit, minPeriod), maxPeriod) * 1000;
}
