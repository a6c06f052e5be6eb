// How long an offer still holds.
export const MINUTE = 60_000;

type TimeLeft = {days: number; hours: number; minutes: number};

export function partsOf(milliseconds: number): TimeLeft {
  const minutes = Math.floor(Math.max(milliseconds, 0) / MINUTE);
  return {
    days: Math.floor(minutes / (24 * 60)),
    hours: Math.floor(minutes / 60) % 24,
    minutes: minutes % 60,
  };
}

/** An offer that ends this late is not pressed on the user yet. */
export const isFarAway = ({days, hours}: TimeLeft) => days > 5 && hours > 12;

export function timeText({days, hours, minutes}: TimeLeft): string {
  if (days > 0) return `${days} NGÀY`;
  if (hours > 0) return `${hours} GIỜ`;
  return minutes > 20 ? `${minutes} PHÚT` : 'RẤT ÍT THỜI GIAN';
}
