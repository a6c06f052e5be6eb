// The one wait for motion to end. The finger, `boxOf` and `app.goBack` use it by themselves.
import {expect, type Locator, type Page} from '@playwright/test';

export type Point = [x: number, y: number];

/** A frame or two of the browser's own, which go on while `page.clock` stands still. */
const letFramesPass = (page: Page) =>
  page.evaluate(async () => {
    for (const _frame of [1, 2]) await document.documentElement.animate(null, 16).finished;
  });

/** A screen keeps its animation until the application has taken note of its end. */
const isScreenMoving = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('section')].some(
      layer => layer.checkVisibility() && layer.getAnimations().length > 0,
    ),
  );

/** Only the middle of what lies there counts: a spinner or a pulse is at rest. */
const placeUnder = (page: Page, point: Point) =>
  page.evaluate(([x, y]) => {
    const box = document.elementFromPoint(x, y)?.closest('div')?.getBoundingClientRect();
    return box ? [box.left + box.right, box.top + box.bottom].map(Math.round) : [];
  }, point);

/**
 * Waits until no screen slides or fades, and until this element, or what lies under this point, stays
 * where it is: sheets, pagers and lists move on their own.
 */
export async function atRest(page: Page, watched?: Locator | Point) {
  async function look() {
    if (await isScreenMoving(page)) return null;
    if (!watched) return [];
    return Array.isArray(watched) ? placeUnder(page, watched) : watched.boundingBox();
  }
  await expect(async () => {
    const before = await look();
    await letFramesPass(page);
    expect(before, 'is shown, and no screen moves').not.toBeNull();
    expect(await look(), 'stays where it is').toEqual(before);
  }).toPass({intervals: [0]});
}
