// A finger that scrolls a long list, and the frames that are drawn meanwhile.
import type {CDPSession} from '@playwright/test';
import type {Phone} from './phone';

/** Of the finger that scrolls, in points a millisecond: four screens a second. */
const SCROLL_SPEED = 3;
/** In milliseconds: three frames of a screen that shows sixty a second. */
const LONG_FRAME = 51;

/** The distance may be far more than the window is high: a browser follows a finger anywhere. */
export async function pullUp(session: CDPSession, distance: number, speed = SCROLL_SPEED) {
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 40, y}]});
  await touch('touchStart', 700);
  const start = Date.now();
  for (let moved = 0; moved < distance; ) {
    moved = Math.min((Date.now() - start) * speed, distance);
    await touch('touchMove', 700 - moved);
  }
  await session.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

/** Scrolls on until `isOver`, and says how many frames took too long. */
export async function scrollThrough({page, session}: Phone, isOver: () => boolean) {
  const watched = await page.evaluateHandle(() => {
    const times: number[] = [];
    let last = performance.now();
    const watch = (now: number) => {
      times.push(now - last);
      last = now;
      requestAnimationFrame(watch);
    };
    requestAnimationFrame(watch);
    return times;
  });
  while (!isOver()) await pullUp(session, 3000);
  const frames = await watched.jsonValue();
  const long = frames.filter(time => time > LONG_FRAME);
  return `${long.length} of ${frames.length}, the longest ${Math.round(Math.max(...frames))} ms`;
}
