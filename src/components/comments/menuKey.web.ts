import type {Touch, TouchEvent} from 'react';

/** In a browser a right click and the menu key do what a long press does. */
export const menuKey = (open: () => void) => ({
  onContextMenu(event: Event) {
    event.preventDefault();
    open();
  },
  /** Lifting the finger would tap the menu, which has opened under it meanwhile. */
  onTouchEnd(event: TouchEvent) {
    const {clientX, clientY} = event.changedTouches[0] as Touch;
    const touched = document.elementFromPoint(clientX, clientY);
    if (!event.currentTarget.contains(touched)) event.preventDefault();
  },
});
