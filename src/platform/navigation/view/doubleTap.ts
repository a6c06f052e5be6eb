// The second tap of a double one hits what the first has opened, though it isn't meant for it.
type Tap = {time: number; x: number; y: number};

const LONGEST_PAUSE = 300;
const FARTHEST = 40;

let last: Tap = {time: Number.NEGATIVE_INFINITY, x: 0, y: 0};
let before = last;

/** For a layer that opens: what may have opened it. */
export const lastTap = () => last;

export function isSecondTap(tap: Tap, opener: Tap): boolean {
  // Every layer around the place asks about the same tap.
  if (tap.time !== last.time) [before, last] = [last, tap];
  return (
    before === opener &&
    tap.time - before.time < LONGEST_PAUSE &&
    Math.hypot(tap.x - before.x, tap.y - before.y) < FARTHEST
  );
}
