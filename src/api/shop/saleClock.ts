// When a sale is read again. Only the service knows whether it runs: the phone's clock may be wrong.

const SOON = 2000;
const MINUTE = 60_000;

/**
 * The milliseconds from the last reading of a sale to the next, given when it begins or ends in Unix
 * seconds. While the same sale comes back after that time, it is read less and less often; long before
 * it, now and then, since the clock may be slow.
 */
export function untilNextReading(changesAt: number, readAt: number) {
  const left = changesAt * 1000 - readAt;
  return Math.min(Math.max(Math.abs(left), SOON), left > 0 ? 5 * MINUTE : MINUTE);
}
