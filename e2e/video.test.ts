// Videos that really play: over the screen, in full screen, and with an advertisement after them.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';

const app = startApplication();

const openVideo = () => {
  const props = JSON.stringify({videoUrl: `${app.origin}/clips/lesson.mp4`});
  return app.open({path: `/?screen=modal_video&props=${encodeURIComponent(props)}`});
};
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).last();

/** Waits until the video shown last plays between these seconds. */
const playsBetween = (page: Page, from: number, to: number) =>
  page.waitForFunction(
    range => {
      const video = [...document.querySelectorAll('video')].at(-1);
      if (!video || video.paused || video.readyState < 3) return false;
      return video.currentTime > range.from && video.currentTime < range.to;
    },
    {from, to},
  );
const isPaused = (page: Page) => page.evaluate(() => document.querySelector('video')?.paused);

/** Drags the slider shown last, along its longer side, from one part of its length to another. */
async function drag(page: Page, from: number, to: number) {
  const slider = page.getByRole('slider').last();
  await slider.hover(); // Waits until the screen has come and takes touches.
  const {x, y, width, height} = (await slider.boundingBox()) ?? assert.fail();
  const at = (part: number): [number, number] =>
    width > height ? [x + part * width, y + height / 2] : [x + width / 2, y + part * height];
  await page.mouse.move(...at(from));
  await page.mouse.down();
  await page.mouse.move(...at(to), {steps: 5});
  await page.waitForTimeout(300); // A finger rests before it lets go.
  await page.mouse.up();
}

const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('a video is sought, goes on in full screen and comes back where it was', async () => {
  const page = await openVideo();
  await button(page, 'Phát').click();
  await playsBetween(page, 0, 5);
  // From the very edge of the screen, where a swipe would leave it.
  await drag(page, 0.03, 0.5);
  await playsBetween(page, 26, 32);

  await button(page, 'Toàn màn hình').click();
  await button(page, 'Thoát toàn màn hình').waitFor();
  await playsBetween(page, 26, 34);
  await drag(page, 0.5, 0.25);
  await playsBetween(page, 12, 18);
  await button(page, 'Thoát toàn màn hình').click();
  await page.locator('video').nth(1).waitFor({state: 'detached'});
  await playsBetween(page, 12, 22);

  await page.mouse.click(195, 60);
  await page.locator('video').waitFor({state: 'detached'});
  assert.deepEqual(app.errors, []);
});

test('a video that fails can be tried again, without an alert', async () => {
  const page = await app.open();
  await page.route('**/clips/lesson.mp4', route => route.fulfill({status: 404}));
  const props = encodeURIComponent(JSON.stringify({videoUrl: `${app.origin}/clips/lesson.mp4`}));
  await page.goto(`${app.origin}/?screen=modal_video&props=${props}`);
  await button(page, 'Phát lại').waitFor();
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  await page.unroute('**/clips/lesson.mp4');
  await button(page, 'Phát lại').click();
  await playsBetween(page, 0, 5);
});

test('a video that is dragged to its end is over', async () => {
  const page = await app.open({path: '/?gallery=VideoPlayers'});
  await playsBetween(page, 0, 8);
  await drag(page, 0.05, 1);
  await button(page, 'Phát lại').click();
  await playsBetween(page, 0, 5);
});

test('a paused video that is dragged to its end stays there', async () => {
  const page = await openVideo();
  await button(page, 'Phát').waitFor();
  await drag(page, 0.1, 1);
  await button(page, 'Phát lại').waitFor();
  await page.waitForTimeout(300);
  assert.equal(await isPaused(page), true);
});

test('a locked video leads to the advertisement, and stays paused once it is left', async () => {
  const page = await app.open();
  let failures = 0;
  await page.route('**/clips/walk.mp4', route => (failures++ ? route.continue() : route.abort()));
  await page.goto(`${app.origin}/?gallery=LockedVideo`);
  // Found by itself, after the connection was lost.
  await playsBetween(page, 0, 8);
  await drag(page, 0.05, 0.6);
  await page.getByText('Còn lại').waitFor();
  await page.waitForFunction(() => document.querySelector('video')?.src.endsWith('/bath.mp4'));
  await playsBetween(page, 0, 4);

  await setVisibility(page, 'hidden');
  await page.waitForFunction(() => document.querySelector('video')?.paused);
  await setVisibility(page, 'visible');
  await button(page, 'Phát').waitFor({state: 'attached'});
  assert.equal(await isPaused(page), true);
});
