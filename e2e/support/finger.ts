// A finger on the screen. Each touch carries its own time, so a gesture has the same speed for the
// application however long the machine takes to deliver it. Where `page.clock` is installed, the
// application reads that clock instead: stop it for a gesture whose speed matters.
// It comes down only on what is at rest.
import {type CDPSession, expect, type Locator, type Page} from '@playwright/test';
import {atRest, type Point} from './rest';

type Meanwhile = () => Promise<unknown>;

const STEPS = 10;
/** In milliseconds, as are the two below. */
const FRAME = 16;
const REST = 200;
const BETWEEN_TWO_TAPS = 60;

const IN_THE_LIST: Point = [195, 500];

/** The middle of an element, once it is in view and takes touches. */
export async function middleOf(target: Locator): Promise<Point> {
  await target.click({trial: true});
  const {x, y, width, height} = await boxOf(target);
  return [x + width / 2, y + height / 2];
}

/** Where an element is, once it has come to rest. */
export async function boxOf(target: Locator) {
  await atRest(target.page(), target);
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
    if (Array.isArray(target)) await atRest(page, target);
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

  async function scroll(by: number, at = IN_THE_LIST) {
    await page.mouse.move(...(await approach(at)));
    await page.mouse.wheel(0, by);
    await atRest(page, at);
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
    /** Refreshes the list that fills the screen. One that is still being read would take no pull. */
    async pullDown() {
      await expect(page.getByRole('progressbar', {name: 'Đang tải'})).toHaveCount(0);
      // A click on something that was still moving may have scrolled it to the window's edge.
      await scroll(-100_000);
      await swipe([195, 200], [195, 480]);
    },
    /** Scrolls down by exactly so many points, or up, and waits until the list has got there. */
    scroll,
    /** Taps a place that has no name, such as the room beside a dialog. */
    tapAt: async (point: Point) => page.mouse.click(...(await approach(point))),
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
