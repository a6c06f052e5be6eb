// A finger on the screen. Each touch carries its own time, so a gesture has the same speed for the
// application however long the machine takes to deliver it. Where `page.clock` is installed, the
// application reads that clock instead: stop it for a gesture whose speed matters.
import type {CDPSession, Locator, Page} from '@playwright/test';

type Point = [x: number, y: number];

type Meanwhile = () => Promise<unknown>;

const STEPS = 10;
/** In milliseconds, as are the two below. */
const FRAME = 16;
const REST = 200;
const BETWEEN_TWO_TAPS = 60;

/** The middle of an element, once it has come to rest and takes touches. */
export async function middleOf(target: Locator): Promise<Point> {
  await target.click({trial: true});
  const {x, y, width, height} = await boxOf(target);
  return [x + width / 2, y + height / 2];
}

export async function boxOf(target: Locator) {
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not shown`);
  return box;
}

export function createFinger(page: Page) {
  let session: CDPSession;
  let time = 0;

  function touch(type: 'touchStart' | 'touchMove' | 'touchEnd', after: number, at?: Point) {
    time += after;
    const touchPoints = at ? [{x: at[0], y: at[1]}] : [];
    return session.send('Input.dispatchTouchEvent', {type, touchPoints, timestamp: time / 1000});
  }

  async function approach(target: Point | Locator): Promise<Point> {
    session ??= await page.context().newCDPSession(page);
    const point = Array.isArray(target) ? target : await middleOf(target);
    time = Math.max(time, Date.now());
    return point;
  }

  async function move(from: Point | Locator, [toX, toY]: Point) {
    const [x, y] = await approach(from);
    await touch('touchStart', 0, [x, y]);
    for (let step = 1; step <= STEPS; step++) {
      const part = step / STEPS;
      await touch('touchMove', FRAME, [x + (toX - x) * part, y + (toY - y) * part]);
    }
  }

  async function swipe(from: Point | Locator, to: Point) {
    await move(from, to);
    await touch('touchEnd', 1);
  }

  return {
    /** Lets go while it moves. */
    swipe,
    /** Rests before it lets go, so nothing is flung. */
    async drag(from: Point | Locator, to: Point, whileHeld?: Meanwhile) {
      await move(from, to);
      await whileHeld?.();
      await touch('touchEnd', REST);
    },
    /** Refreshes the list that fills the screen. */
    pullDown: () => swipe([195, 200], [195, 480]),
    /** Stays down until what it waits for has happened. */
    async hold(target: Point | Locator, until: Meanwhile) {
      await touch('touchStart', 0, await approach(target));
      await until();
      await touch('touchEnd', Math.max(0, Date.now() - time));
    },
    /** `between` may wait for what the first tap opens: the second still counts as right after it. */
    async doubleTap(target: Point | Locator, between?: Meanwhile) {
      const point = await approach(target);
      const tap = (after: number) =>
        Promise.all([touch('touchStart', after, point), touch('touchEnd', FRAME)]);
      const first = tap(0);
      if (between) await first.then(between);
      await Promise.all([first, tap(BETWEEN_TWO_TAPS)]);
    },
  };
}
