// The video with subtitles. It lasts 28 seconds, and has a sentence from the 1st of every 4.
import type {Page} from '@playwright/test';
import {expect, Screens, test} from '../fixtures';
import {holdVideos, playsAt, positionOf, runFor} from '../support/videos';
import {COMPLETE, guided, sentMark, speak, tapThroughCoachMarks} from './english';

const speakAlong = {courseId: 52, practiceId: 520012, withRepeat: true};

const videoOf = (page: Page) => page.locator('video[src*="colours"]');
const moveTo = (page: Page, seconds: number) =>
  videoOf(page).evaluate((video: HTMLVideoElement, time) => {
    video.currentTime = time;
  }, seconds);

/** Waits until this sentence stands at the top of the list. */
async function isCurrent(page: Page, sentence: string) {
  const row = page.getByRole('listitem').filter({hasText: sentence});
  const list = page.getByRole('list').filter({has: row});
  await expect(async () => {
    const [inner, outer] = [await row.boundingBox(), await list.boundingBox()];
    expect(inner?.y).toBeCloseTo(outer?.y ?? Number.NaN, -1);
  }).toPass();
}

test.beforeEach(({page}) => holdVideos(page));

test('follows the sentences, loops one, and hands in how far it came', async ({app, page}) => {
  await app.openScreen(Screens.ListenAndRepeat);
  await expect(app.button('Phát')).toBeVisible();
  const {request} = await app.calls.sent('/subtitles/en-US');
  expect([request.headers().authorization, new URL(request.url()).search]).toEqual([undefined, '']);

  await app.press('Lặp lại câu');
  await moveTo(page, 9.5);
  await isCurrent(page, 'What colour is the sun?');
  await page.getByRole('switch', {name: 'Phụ đề tiếng Anh'}).click();
  await expect(app.text('Mặt trời màu gì?')).toHaveCSS('font-size', '20px');
  await isCurrent(page, 'Mặt trời màu gì?');

  await moveTo(page, 11.6);
  await expect.poll(() => positionOf(videoOf(page))).toBeCloseTo(8.8);
  await app.press('Lặp lại câu');

  await app.press('Tốc độ: 1x');
  await app.see('Tốc độ: 0.75x');
  await expect(videoOf(page)).toHaveJSProperty('playbackRate', 0.75);

  await moveTo(page, 14);
  await isCurrent(page, 'Mặt trời màu vàng ạ.');
  await moveTo(page, 9.5);
  await isCurrent(page, 'Mặt trời màu gì?');
  await app.press('Hoàn thành');
  expect(await sentMark(app)).toBe('50');
});

test('asks a listener who leaves, and sends nothing for "later"', async ({app}) => {
  await app.openScreen(Screens.ListenAndRepeat, {practiceId: 520011, isCompleted: true});
  await app.press('Quay lại');
  await app.see(/Bạn đã hoàn thành bài tập\?\s+Hoàn thành bài tập để nâng cao/);
  await app.press('Để sau');
  await expect(app.text('Tốc độ: 1x')).toBeHidden();
  await app.calls.none(COMPLETE);
});

test('stops after each sentence for the learner to say it', async ({app, page, service}) => {
  await app.openScreen(Screens.ListenAndRepeat, speakAlong);
  await tapThroughCoachMarks(app, 'Bấm để play video');
  const video = videoOf(page);
  await app.press('Phát');
  await playsAt(video, 0.8);
  await runFor(video, 0.2);

  await speak(app, service, 69);
  await expect(video).toHaveJSProperty('paused', true);
  await app.see('apple');
  await app.press('THỬ LẠI');
  await speak(app, service, 70);
  await app.press('TIẾP TỤC');
  await isCurrent(page, 'The apple is red.');
  await expect(video).toHaveJSProperty('paused', false);
  await moveTo(page, 7.6);
  await expect(video).toHaveJSProperty('paused', true);

  await app.press('Hiện nút điều khiển');
  await app.press('Hoàn thành');
  expect(await sentMark(app)).toBe('100');
});

test('lets a learner leave a speak-along practice that she had completed', async ({app}) => {
  await app.openScreen(Screens.ListenAndRepeat, {...speakAlong, isCompleted: true}, guided);
  await app.press('Quay lại');
  await expect(app.text('Tốc độ: 1x')).toBeHidden();
  await app.calls.none(COMPLETE);
});

test('records nothing before the practice and its sentences have come', async ({app}) => {
  await app.calls.cut('GET /api/practices/520012', {times: 1});
  await app.calls.cut('/subtitles/en-US', {times: 1});
  await app.openScreen(Screens.ListenAndRepeat, speakAlong, guided);
  for (const missing of ['the practice', 'its sentences']) {
    await expect(app.button('Ghi âm'), missing).toBeHidden();
    await app.press('Thử lại');
  }
  await expect(app.button('Ghi âm')).toBeVisible();
});
