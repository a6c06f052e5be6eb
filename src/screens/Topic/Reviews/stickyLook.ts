export const STICKY_HEIGHT = 52;

/** How far the board has scrolled when the pinned tabs are in place, and when they are opaque. */
const IN_PLACE = 336;
export const OPAQUE = 416;

/** Where the pinned tabs stand, and how much of them shows; `inset` is that of the status bar. */
export function stickyLook(scrolled: number, inset: number) {
  'worklet';
  const wayLeft = (end: number, length: number) =>
    Math.min(Math.max((end - scrolled) / Math.max(length, 1), 0), 1);
  return {
    translateY: 0 - (STICKY_HEIGHT + inset) * wayLeft(IN_PLACE - inset, 1),
    opacity: 1 - wayLeft(OPAQUE, inset),
  };
}
