// Videos in the feed's cards, and over the whole screen, where they are swiped through.
import type {Page} from '@playwright/test';
import {expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';
import {holdVideos, playingOf, playsAt, positionOf, runFor, runToEnd} from '../support/videos';

const firstVideo = {initialItem: {id: '3014'}, shouldLoadPost: true};

const sheetOf = (page: Page) => page.getByRole('heading', {name: /^Bình luận \(/});
const playing = (page: Page) => expect.poll(() => playingOf(page));

/** Waits until this page of the feed fills the screen and its video is the only one that plays. */
const playsAlone = (page: Page, index: number) =>
  expect(async () => {
    const states = await playingOf(page);
    expect(states.flatMap((plays, at) => (plays ? [at] : []))).toEqual([index]);
    expect(await page.locator('video').nth(index).boundingBox()).toMatchObject({y: 0});
  }).toPass({intervals: [100]});

test.beforeEach(({page}) => holdVideos(page));

test('the video in view plays alone, a sheet holds it, and its end leads to the next', async ({
  app,
  page,
}) => {
  // A browser plays no sound before the first tap, and takes whatever a journey does for one.
  await page.addInitScript(() => {
    const {play} = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = () => Promise.reject(new DOMException('', 'NotAllowedError'));
    addEventListener('pointerdown', () => Object.assign(HTMLMediaElement.prototype, {play}), true);
  });
  await app.openScreen(Screens.Videos, firstVideo, {as: 'new'});
  const videos = page.locator('video');
  await expect(videos).toHaveCount(2);
  await page.waitForFunction(
    () => document.elementFromPoint(195, 300)?.getAttribute('aria-label') === 'Phát',
  );
  await app.finger.tapAt([195, 300]);
  await playsAlone(page, 0);

  await page.mouse.wheel(0, 100);
  await playsAlone(page, 1);
  await page.keyboard.press('ArrowUp');
  await playsAlone(page, 0);
  await page.keyboard.press('ArrowDown');
  await playsAlone(page, 1);
  await expect(videos).toHaveCount(3);
  await runFor(videos.nth(1), 0.5);

  await app
    .button(/^Bình luận, /)
    .nth(1)
    .click();
  await expect(sheetOf(page)).toBeVisible();
  await playing(page).not.toContain(true);
  await app.events.logged('post_video_progress', {post_id: '3020', ad_id: 'undefined'});
  await app.press('Đóng bình luận');
  await playsAlone(page, 1);

  const third = await videos.nth(2).getAttribute('src');
  await runToEnd(videos.nth(1));
  // The third page has come into view, and the first one has let go of its video.
  await expect(videos.nth(1)).toHaveAttribute('src', String(third));
  await playsAlone(page, 1);
  await expect(videos).toHaveCount(3);

  await app.press('Phạm Minh Châu');
  await app.reached(Screens.UserProfile);
  await app.goBack();
  await expect(videos.nth(1)).toHaveAttribute('src', String(third));
  await playsAlone(page, 1);

  await app.button('Quay lại').nth(2).click();
  await expect(videos).toHaveCount(0);
});

test('the card in view plays its video, and alone', async ({app, page}) => {
  await app.openGallery('FeedVideos', {as: 'new'});
  await app.press(/Card 1/i);
  await playing(page).toEqual([true, false]);
  await app.press(/Card 2/i);
  await playing(page).toEqual([false, true]);

  await runToEnd(page.locator('video').nth(1));
  const again = page.getByRole('button', {name: 'Xem lại'});
  // It takes a tap only once it has faded in.
  await expect(page.getByLabel('Âm thanh').filter({visible: true})).toHaveCount(1);
  await again.click();
  await expect(again).toHaveCount(0);
  await playing(page).toEqual([false, true]);

  await app.press(/^Screen$/i);
  await playing(page).toEqual([false, false]);
});

test('a video goes on where the list has played it, and the list from there', async ({
  app,
  page,
  service,
}) => {
  const clip = {url: `${service.origin}/clips/lesson.mp4`};
  await app.calls.intercept(/v1\/posts\/\d+\?/, route => {
    const id = Number(/posts\/(\d+)/.exec(route.request().url())?.[1]);
    return route.fulfill({json: {status: 1, data: {id, videos: [clip]}}});
  });
  await app.openGallery('FeedVideos', {as: 'new'});
  const [inList, opened] = [page.locator('video').nth(0), page.locator('video').nth(2)];

  await app.press(/Card 1/i);
  await playsAt(inList, 0);
  await runFor(inList, 2);
  await app.button('Mở video').first().click();
  // A list stops when its screen is covered.
  await app.text('Screen').dispatchEvent('click');
  await playsAt(opened, await positionOf(inList));

  await runFor(opened, 1);
  const left = await positionOf(opened);
  await app.button('Quay lại').first().click();
  await expect.poll(() => positionOf(inList)).toBeCloseTo(left, 0);
});

test('a notification leads away from a sheet over a video, and nothing plays behind it', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  await app.openScreen(Screens.Videos, firstVideo, {as: person});
  await app
    .button(/^Bình luận, /)
    .first()
    .click();
  await expect(sheetOf(page)).toBeVisible();

  await service.push(person.id, {
    message: 'Lan vừa trả lời bạn',
    data: {url: encodeURIComponent('https://vemalo.vn/?action=comment&post_id=3009')},
  });
  await page.getByText('Lan vừa trả lời bạn').click();
  await app.see(/Ngày đi sinh của mình/);
  await expect(sheetOf(page)).toHaveCount(0);
  await playing(page).not.toContain(true);
});

test('a notification about a comment opens the comments with the video', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  const answer = await app.calls.hold('posts/3014?');
  await app.open('/', {as: person});
  await tapPush(app, service, person.id, {
    url: '?action=reply&post_id=3014&comment_id=1&has_video=1',
  });
  await app.reached(Screens.Videos);
  answer();
  const comments = page.getByRole('heading', {name: /^Bình luận \(\d+\)$/});
  await expect(comments).toBeVisible();
  await app.goBack();
  await expect(comments).toHaveCount(0);
  await playsAlone(page, 0);
});
