// The touches of a page in a frame stay in the frame. Here what lies around it hears of them as if
// the mouse had made them.
import type {RefObject} from 'react';

type Point = Pick<Touch, 'clientX' | 'clientY' | 'screenX' | 'screenY'>;

/** Returns what listens to a page; the same page may come more than once. */
export function shareDrags(frame: RefObject<HTMLIFrameElement | null>): (page: Window) => void {
  /** From a place on the screen to one in the window; the frame itself may move with the drag. */
  let shift: {x: number; y: number} | undefined;

  const tell = (type: string, {screenX, screenY}: Point, buttons: number) => {
    if (!shift) return;
    const place = {clientX: screenX + shift.x, clientY: screenY + shift.y};
    frame.current?.dispatchEvent(new MouseEvent(type, {bubbles: true, buttons, ...place}));
  };
  const start = (point: Point) => {
    const {left = 0, top = 0} = frame.current?.getBoundingClientRect() ?? {};
    shift = {
      x: left + point.clientX - point.screenX,
      y: top + point.clientY - point.screenY,
    };
    tell('mousedown', point, 1);
  };
  const move = (point: Point) => tell('mousemove', point, 1);
  const end = (point: Point) => {
    tell('mouseup', point, 0);
    shift = undefined;
  };

  const ofFinger = (handle: (point: Point) => void) => (event: TouchEvent) => {
    const [finger] = event.changedTouches;
    if (finger) handle(finger);
  };
  const listeners = {
    touchstart: ofFinger(start),
    touchmove: ofFinger(move),
    touchend: ofFinger(end),
    touchcancel: ofFinger(end),
    mousedown: start,
    mousemove: move,
    mouseup: end,
  };
  return page => {
    for (const [type, listener] of Object.entries(listeners)) {
      page.addEventListener(type, listener as (event: Event) => void, {passive: true});
    }
  };
}
