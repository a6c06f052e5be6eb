// The second tap of a double one hits what the first has opened or uncovered, though it isn't meant
// for it.
import {useLayoutEffect, useRef} from 'react';
import type {Presence} from '../state/presence';

type Tap = {time: number; x: number; y: number};

const LONGEST_PAUSE = 300;
const FARTHEST = 40;

let last: Tap = {time: Number.NEGATIVE_INFINITY, x: 0, y: 0};
let before = last;

function isSecondTap(tap: Tap, opener: Tap): boolean {
  // Every layer around the place asks about the same tap.
  if (tap.time !== last.time) [before, last] = [last, tap];
  return (
    before === opener &&
    tap.time - before.time < LONGEST_PAUSE &&
    Math.hypot(tap.x - before.x, tap.y - before.y) < FARTHEST
  );
}

/** For a layer: tells whether a tap repeats the one that has brought the layer into view. */
export function useIsSecondTap(presence: Presence) {
  const opener = useRef(last);
  const isInView = presence !== 'hidden';
  useLayoutEffect(() => {
    if (isInView) opener.current = last;
  }, [isInView]);
  return (tap: Tap) => isSecondTap(tap, opener.current);
}
