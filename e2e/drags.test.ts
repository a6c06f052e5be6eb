// What lies over the screens is turned, zoomed and put away with a finger.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';

const app = startApplication();

const picture = (page: Page, number: number) =>
  page.getByRole('img', {name: `Ảnh ${number} trên 3`});
const placeOf = async (page: Page, number: number) =>
  (await picture(page, number).boundingBox()) ?? assert.fail();

/** Drags a finger, and rests before it is lifted. */
async function drag(
  page: Page,
  [across, down]: [number, number],
  {from = 400, whileHeld = async () => {}} = {},
) {
  const finger = await page.context().newCDPSession(page);
  const steps = 10;
  for (let step = 0; step <= steps; step++) {
    const part = step / steps;
    await finger.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: [{x: 100 + across * part, y: from + down * part}],
    });
  }
  await page.waitForTimeout(100);
  await whileHeld();
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

test('a picture follows the finger down, and is put away by a long pull only', async () => {
  const names = ['woman-light', 'pregnant-woman-light', 'woman-light'];
  const images = names.map(name => ({url: `${app.origin}/pictures/avatar/${name}.webp`}));
  const props = encodeURIComponent(JSON.stringify({images, index: 2}));
  const page = await app.open({path: `/?screen=modal_image_view&props=${props}`});
  const isInView = (number: number) =>
    page.waitForFunction(
      name => document.querySelector(`img[alt="${name}"]`)?.getBoundingClientRect().x === 0,
      `Ảnh ${number} trên 3`,
    );
  await isInView(3);
  await drag(page, [250, 0]);
  await isInView(2);

  const {y} = await placeOf(page, 2);
  await drag(page, [0, 70], {
    whileHeld: async () => assert.equal((await placeOf(page, 2)).y, y + 70),
  });
  await page.waitForFunction(
    top => document.querySelectorAll('img[alt^="Ảnh"]')[1]?.getBoundingClientRect().y === top,
    y,
  );

  await page.touchscreen.tap(195, 400);
  await page.touchscreen.tap(195, 400);
  await page.waitForFunction(
    () =>
      (document.querySelectorAll('img[alt^="Ảnh"]')[1]?.getBoundingClientRect().width ?? 0) > 800,
  );
  await drag(page, [0, 120]);
  await page.waitForTimeout(500);
  assert.equal(await picture(page, 2).count(), 1);
  await page.touchscreen.tap(195, 400);
  await page.touchscreen.tap(195, 400);
  await isInView(2);

  await drag(page, [0, 90]);
  await picture(page, 2).waitFor({state: 'detached'});
  assert.deepEqual(app.errors, []);
});

test('a sheet that is dragged down goes back up, or from half way on closes', async () => {
  const page = await app.open({path: '/?screen=post_report'});
  const first = page.getByRole('button', {name: 'Chia sẻ bài viết'});
  await first.waitFor();
  const topOf = async () => (await first.boundingBox())?.y ?? 0;
  const comesToRest = async () => {
    for (let last = -1; last !== (await topOf()); await page.waitForTimeout(200))
      last = await topOf();
    return topOf();
  };
  const top = await comesToRest();
  await drag(page, [0, 80], {from: top});
  assert.equal(await comesToRest(), top);
  await drag(page, [0, 230], {from: top});
  await first.waitFor({state: 'detached'});
});
