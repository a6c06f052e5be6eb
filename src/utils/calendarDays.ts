// Calendar days as texts such as "2026-12-27", which no time zone and no change of the clock moves.
import dayjs from 'dayjs';

const DAY = 86_400_000;

/** The day on which a time in milliseconds falls where the phone is. */
export const dateOf = (time: number) => dayjs(time).format('YYYY-MM-DD');

export const daysBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / DAY;
