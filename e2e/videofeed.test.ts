// Videos over the whole screen: the feed that is swiped through, and a sponsor's video with its page.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {collectEvents} from './events';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();
const SPONSORED = 9004;
const WIDTH = 390;

async function openScreen(screen: string, props: object, prepare?: (page: Page) => Promise<void>) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  const log = collectEvents(page);
  await prepare?.(page);
  await page.goto(
    `${app.origin}/?screen=${screen}&props=${encodeURIComponent(JSON.stringify(props))}`,
  );
  return {page, log};
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

const videos = (page: Page) =>
  page
    .locator('video')
    .evaluateAll(all => all.map(video => ({paused: (video as HTMLVideoElement).paused})));

/** Waits until exactly this one of the videos that are held plays. */
const playsAlone = (page: Page, index: number) =>
  page.waitForFunction(wanted => {
    const all = [...document.querySelectorAll('video')];
    return all.length > 0 && all.every((video, at) => video.paused === (at !== wanted));
  }, index);

test('the video in view plays alone, a sheet holds it, and its end leads to the next', async () => {
  const {page, log} = await openScreen('video_post', {
    initialItem: {id: '3014'},
    shouldLoadPost: true,
  });
  // The browser waits for a tap before it plays a sound.
  await page.waitForFunction(
    () => document.elementFromPoint(195, 300)?.getAttribute('aria-label') === 'Phát',
  );
  await page.mouse.click(WIDTH / 2, 300);
  await playsAlone(page, 0);

  await page.mouse.move(WIDTH / 2, 300);
  await page.mouse.wheel(0, 100);
  await playsAlone(page, 1);
  await page.keyboard.press('ArrowUp');
  await playsAlone(page, 0);
  await page.keyboard.press('ArrowDown');
  await playsAlone(page, 1);
  assert.equal((await videos(page)).length, 3);

  await button(page, /^Bình luận, /)
    .nth(1)
    .click();
  await page.getByRole('heading', {name: /^Bình luận \(/}).waitFor();
  assert.ok((await videos(page)).every(({paused}) => paused));
  const paused = await log.next('post_video_progress', {post_id: '3020'});
  assert.equal(paused.ad_id, 'undefined');
  await button(page, 'Đóng bình luận').click();
  await playsAlone(page, 1);

  await page
    .locator('video')
    .nth(1)
    .evaluate(video => {
      const {duration} = video as HTMLVideoElement;
      (video as HTMLVideoElement).currentTime = duration - 0.2;
    });
  await page.waitForFunction(() => document.querySelectorAll('video')[1]?.ended);
  // The third page has come into view, and the first one has let go of its video.
  await page.waitForFunction(() => {
    const playing = [...document.querySelectorAll('video')].filter(video => !video.paused);
    return playing.length === 1 && playing[0]?.getBoundingClientRect().top === 0;
  });
  assert.equal((await videos(page)).length, 3);

  await button(page, 'Quay lại').nth(2).click();
  await page.locator('video').first().waitFor({state: 'detached'});
  assert.deepEqual(app.errors, []);
});

test('a video goes on where the list has played it, and the list from there', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=FeedVideos', stored});
  const clip = {url: `${app.origin}/clips/bath.mp4`};
  await page.route(/v1\/posts\/\d+\?/, route => {
    const id = Number(/posts\/(\d+)/.exec(route.request().url())?.[1]);
    return route.fulfill({json: {status: 1, data: {id, videos: [clip]}}});
  });
  const position = (index: number) =>
    page
      .locator('video')
      .nth(index)
      .evaluate(video => (video as HTMLVideoElement).currentTime);
  const waitUntilPast = (index: number, seconds: number) =>
    page.waitForFunction(
      ([at = 0, wanted = 0]) => (document.querySelectorAll('video')[at]?.currentTime ?? 0) > wanted,
      [index, seconds],
    );

  await button(page, 'Card 1').click();
  await waitUntilPast(0, 2);
  await button(page, 'Mở video').first().click();
  // A list stops when its screen is covered.
  await page.getByText('Screen', {exact: true}).dispatchEvent('click');
  const left = await position(0);
  await waitUntilPast(2, 0.1);
  assert.ok((await position(2)) >= left - 0.5);

  await waitUntilPast(2, left + 1);
  await button(page, 'Quay lại').first().click();
  await waitUntilPast(0, left + 0.5);
});

test('a notification leads away from a sheet over a video, and nothing plays behind it', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const props = JSON.stringify({initialItem: {id: 3014}, shouldLoadPost: true});
  const page = await app.open({path: `/?screen=video_post&props=${props}`, stored});
  await button(page, /^Bình luận, /)
    .first()
    .click();
  const sheet = page.getByRole('heading', {name: /^Bình luận \(/});
  await sheet.waitFor();

  const push = {
    userId: user.id,
    message: 'Lan vừa trả lời bạn',
    data: {url: encodeURIComponent('https://vemalo.vn/?action=comment&post_id=3009')},
  };
  const send = async () => {
    const headers = {'Content-Type': 'application/json'};
    const request = {method: 'POST', headers, body: JSON.stringify(push)};
    return (await fetch(`${app.origin}/dev/push`, request)).json();
  };
  // Until the service knows the phone.
  while ((await send()).devices === 0) await page.waitForTimeout(50);
  await page.getByText('Lan vừa trả lời bạn').click();
  await page.getByText('Ngày đi sinh của mình').waitFor();
  await sheet.waitFor({state: 'detached'});
  assert.ok((await videos(page)).every(({paused}) => paused));
});

/** Presses there, moves by that many points and lets go. */
async function drag(page: Page, from: number, by: number, meanwhile?: () => Promise<void>) {
  await page.mouse.move(WIDTH / 2, from);
  await page.mouse.down();
  await meanwhile?.();
  await page.mouse.move(WIDTH / 2, from + by / 2);
  await page.mouse.move(WIDTH / 2, from + by);
  await page.mouse.up();
}

const restsAt = (page: Page, top: number) =>
  page.waitForFunction(wanted => {
    const frame = document.querySelector('iframe')?.getBoundingClientRect();
    return frame && Math.abs(frame.top - 18 - wanted) < 0.5;
  }, top);

const isPlaying = (page: Page, expected: boolean) =>
  page.waitForFunction(wanted => document.querySelector('video')?.paused !== wanted, expected);

test("a sponsor's page is dragged over the video, read, and dragged down again", async () => {
  const {page, log} = await openScreen('post_details', {postId: SPONSORED});
  assert.equal(await page.locator('video').count(), 0);
  await button(page, /video/i).first().click();
  await page.getByText('Lớp chăm bé sơ sinh cho bố mẹ lần đầu').last().waitFor();
  await log.next('vml_ad_click', {post_id: String(SPONSORED)});
  await restsAt(page, WIDTH);
  await isPlaying(page, true);

  await drag(page, WIDTH + 200, -WIDTH / 2);
  await restsAt(page, WIDTH);
  await drag(page, WIDTH + 200, -WIDTH / 2 - 1);
  await restsAt(page, 0);
  await isPlaying(page, false);

  const sponsor = page.frameLocator('iframe').locator('html');
  const scrollTo = (offset: number) =>
    sponsor.evaluate((html, top) => {
      html.style.minHeight = '2000px';
      return new Promise<void>(resolve => {
        window.addEventListener('scroll', () => resolve(), {once: true});
        window.scrollTo({top});
      });
    }, offset);
  await scrollTo(100);
  await drag(page, 300, 120);
  await restsAt(page, 0);
  // The move that brings the page back to its top is not yet one of the panel.
  await drag(page, 300, 120, () => scrollTo(0));
  await restsAt(page, 0);
  await drag(page, 300, 49);
  await restsAt(page, 0);
  await drag(page, 300, 50);
  await restsAt(page, WIDTH);
  await isPlaying(page, true);

  await page.mouse.click(WIDTH / 2, 100);
  await button(page, 'Quay lại').last().click();
  await page.locator('iframe').waitFor({state: 'detached'});
  assert.deepEqual(app.errors, []);
});

test('an address that is no web page is not opened', async () => {
  const ads = {id: 3, content: 'Quà cho mẹ', action: 'Nhận', url: 'javascript:parent.alert(1)'};
  const post = {id: 9, videos: [{url: `${app.origin}/clips/bath.mp4`}], ads};
  const {page} = await openScreen('video_ads', {post}, async opened => {
    opened.on('dialog', () => assert.fail('The script ran'));
  });
  await page.getByText('Quà cho mẹ').waitFor();
  await page.getByText('localhost').last().waitFor();
  assert.equal(await page.locator('iframe').count(), 0);
});
