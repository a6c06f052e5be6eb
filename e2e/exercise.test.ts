// A question about a question of an exercise: the post shows it, to listen to and to try.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

const LISTENING = 3302;
const SHORT_SOUND = 'carrot.mp3';

async function openPost(props = {}, prepare?: (page: Page) => Promise<unknown>) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/pictures/square/teddy-bear.webp', stored});
  await prepare?.(page);
  const query = new URLSearchParams({
    screen: 'post_details',
    props: JSON.stringify({postId: LISTENING, ...props}),
  });
  await page.goto(`${app.origin}/?${query}`);
  return page;
}

test('the sound of a question plays to its end, and can be heard again', async () => {
  const page = await openPost();
  await page.route('**/clips/market.mp3', route =>
    route.fulfill({status: 302, headers: {location: `${app.origin}/clips/${SHORT_SOUND}`}}),
  );
  const button = page.getByRole('button', {name: 'Bấm để nghe'});
  for (const _time of [1, 2]) {
    await button.click();
    await page.getByRole('img', {name: 'Đang phát'}).waitFor();
    await button.waitFor();
  }
  assert.equal(await page.getByRole('alertdialog').count(), 0);

  await page.route('**/clips/market.mp3', route => route.abort());
  await button.click();
  await page.getByText('File âm thanh này bị lỗi!!').waitFor();
  await page.getByRole('button', {name: 'OK'}).click();
  await button.waitFor();

  await page.getByRole('radio', {name: 'Hình 2'}).click();
  await page.getByRole('radio', {name: 'Hình 2', checked: true}).waitFor();
  await page.getByRole('link', {name: 'Bài tập: Fruit'}).click();
  await page.getByRole('radio').first().waitFor({state: 'hidden'});
});

test('the answer that a notification told of stays in view when the exercise comes late', async () => {
  let serveExercise = () => {};
  const isDue = new Promise<void>(resolve => {
    serveExercise = resolve;
  });
  const page = await openPost({priorityCommentId: LISTENING * 100}, opened =>
    opened.route('**/exerciseItems/*', async route => {
      await isDue;
      await route.continue();
    }),
  );
  const comment = page.getByText('Nghe lại thoải mái chị nhé', {exact: false});
  await comment.waitFor();
  serveExercise();
  await page.getByRole('radio').first().waitFor();
  await page.waitForTimeout(500);
  const {y = 0} = (await comment.boundingBox()) ?? {};
  assert.ok(y > 0 && y < 760, `it stands at ${y}`);
});
