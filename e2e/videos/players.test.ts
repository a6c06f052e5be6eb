// The players: over the screen, in full screen, and with an advertisement after the video.
import type {Page} from '@playwright/test';
import {type App, atRest, boxOf, expect, Screens, test} from '../fixtures';
import {holdVideos, playingOf, playsAt, runFor} from '../support/videos';

/** It lasts 56 seconds. */
const LESSON = '/clips/lesson.mp4';

const shownVideo = (page: Page) => page.locator('video').last();
const press = (app: App, name: string) => app.button(name).last().click();

test.beforeEach(async ({page}) => {
  await holdVideos(page);
  await page.clock.install();
});

/** The controls go three seconds after a video has loaded: the clock is stopped before it does. */
async function openWithClockStopped(app: App, open: () => Promise<void>) {
  const load = await app.calls.hold(/^GET \/clips\//);
  await open();
  await atRest(app.page, app.page.getByRole('slider'));
  await app.stopClock();
  await app.page.clock.runFor(500);
  load();
}

const openLesson = (app: App) =>
  openWithClockStopped(app, () =>
    app.openScreen(Screens.ModalVideo, {videoUrl: `{origin}${LESSON}`}, {as: 'guest'}),
  );

/** Drags the slider shown last, along its longer side, from one part of its length to another. */
async function drag(page: Page, from: number, to: number, whileHeld?: () => Promise<void>) {
  const slider = page.getByRole('slider').last();
  const {x, y, width, height} = await boxOf(slider);
  const at = (part: number): [number, number] =>
    width > height ? [x + part * width, y + height / 2] : [x + width / 2, y + part * height];
  await page.mouse.move(...at(from));
  await page.mouse.down();
  await page.mouse.move(...at(to), {steps: 5});
  // A finger rests before it lets go, and the video follows it.
  await page.clock.runFor(300);
  await expect(shownVideo(page)).toHaveJSProperty('seeking', false);
  await whileHeld?.();
  await page.mouse.up();
}

const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('a video is sought, goes on in full screen and comes back where it was', async ({
  app,
  page,
}) => {
  const video = shownVideo(page);
  async function turnTo(name: string, videos: number) {
    await press(app, name);
    await expect(async () => {
      await page.clock.runFor(50);
      expect(await page.locator('video').count()).toBe(videos);
    }).toPass({intervals: [100]});
  }
  await openLesson(app);
  await press(app, 'Phát');
  await playsAt(video, 0);
  await runFor(video, 0.2);
  await drag(page, 0.03, 0.8);
  await drag(page, 0.8, 0);
  await playsAt(video, 0);
  // From the very edge of the screen, where a swipe would leave it.
  await drag(page, 0.03, 0.5);
  await playsAt(video, 28);

  await turnTo('Toàn màn hình', 2);
  await expect(app.button('Thoát toàn màn hình')).toBeVisible();
  await playsAt(video, 28);
  const {x, y, width, height} = await boxOf(page.getByRole('slider').last());
  const at = (part: number): [number, number] => [x + width / 2, y + part * height];
  await app.finger.drag(at(0.5), at(0.75), () => page.clock.runFor(300));
  await playsAt(video, 42);
  await drag(page, 0.5, 0.25);
  await playsAt(video, 14);
  await turnTo('Thoát toàn màn hình', 1);
  await playsAt(video, 14);

  await page.clock.resume();
  await app.finger.tapAt([195, 60]);
  await expect(video).toHaveCount(0);
});

test('a video that fails can be tried again, without an alert', async ({app, page}) => {
  const recover = await app.calls.fail(/^GET \/clips\//, {status: 404});
  await app.openScreen(Screens.ModalVideo, {videoUrl: `{origin}${LESSON}`}, {as: 'guest'});
  await expect(app.button('Phát lại')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  recover();
  await press(app, 'Phát lại');
  await playsAt(shownVideo(page), 0);
});

test('a video that is dragged to its end is over', async ({app, page}) => {
  await openWithClockStopped(app, () => app.openGallery('VideoPlayers', {as: 'guest'}));
  const video = shownVideo(page);
  await playsAt(video, 0);
  await drag(page, 0.05, 1);
  await playsAt(video, 56);
  await runFor(video, 1);
  await expect(app.button('Phát lại')).toBeAttached();
  await page.clock.runFor(500);
  await press(app, 'Phát lại');
  await playsAt(video, 0);
});

test('a paused video that is dragged to its end stays there', async ({app, page}) => {
  await openLesson(app);
  await expect(app.button('Phát')).toHaveCount(2);
  // It plays while the thumb is held.
  await drag(page, 0.1, 1, () => runFor(shownVideo(page), 1));
  await expect(app.button('Phát lại')).toBeVisible();
  await page.clock.runFor(300);
  expect(await playingOf(page)).toEqual([false]);
});

test('a locked video leads to the advertisement, and stays paused once it is left', async ({
  app,
  page,
}) => {
  await app.calls.cut('/clips/walk.mp4', {times: 1});
  await app.openGallery('LockedVideo', {as: 'guest'});
  const video = shownVideo(page);
  // Found by itself, after the connection was lost.
  await playsAt(video, 0);
  await drag(page, 0.05, 0.6);
  await app.see('Còn lại');
  await playsAt(video, 4.8);
  await runFor(video, 4);
  await expect(video).toHaveAttribute('src', /\/bath\.mp4$/);
  await playsAt(video, 0);

  await setVisibility(page, 'hidden');
  await expect(video).toHaveJSProperty('paused', true);
  await setVisibility(page, 'visible');
  await expect(app.button('Phát')).toBeAttached();
  expect(await playingOf(page)).toEqual([false]);
});
