/** A phone has no arrow keys: see the browser's file. */
export const arrowKeys = (_onStep: (direction: 1 | -1) => void) => ({});
