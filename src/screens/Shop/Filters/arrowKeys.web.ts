import type {KeyboardEvent} from 'react';

const DIRECTIONS: Record<string, 1 | -1> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** Set on a slider: the keyboard reaches it, and its arrow keys move it by a step. */
export const arrowKeys = (onStep: (direction: 1 | -1) => void) => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const direction = DIRECTIONS[event.key];
    if (!direction) return;
    event.preventDefault();
    onStep(direction);
  },
});
