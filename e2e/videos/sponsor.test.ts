// A sponsor's video, with the sponsor's page on a panel below it.
import type {Page} from '@playwright/test';
import {boxOf, expect, Screens, test} from '../fixtures';
import {holdVideos, playingOf} from '../support/videos';

const SPONSORED = 9004;
const WIDTH = 390;
/** The height of the panel's handle, above the page. */
const HANDLE = 18;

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
  expect.poll(async () => (await boxOf(page.locator('iframe'))).y - HANDLE).toBeCloseTo(top, 0);

test("a sponsor's page is dragged over the video, read, and dragged down again", async ({
  app,
  page,
}) => {
  const playing = expect.poll(() => playingOf(page));
  await holdVideos(page);
  await app.openScreen(Screens.PostDetail, {postId: SPONSORED}, {as: 'new'});
  await expect(page.getByRole('textbox', {name: 'Bình luận...'})).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
  await app.button(/video/i).first().click();
  await app.see(/Lớp chăm bé sơ sinh cho bố mẹ lần đầu/);
  await app.events.logged('vml_ad_click', {post_id: String(SPONSORED)});
  const sponsor = page.frameLocator('iframe').locator('html');
  await expect(sponsor.getByRole('heading').first()).toBeVisible();
  await restsAt(page, WIDTH);
  await playing.toEqual([true]);

  await drag(page, WIDTH + 200, -WIDTH / 2);
  await restsAt(page, WIDTH);
  await drag(page, WIDTH + 200, -WIDTH / 2 - 1);
  await restsAt(page, 0);
  await playing.toEqual([false]);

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
  await playing.toEqual([true]);

  await app.finger.tapAt([WIDTH / 2, 100]);
  await app.pressBack();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test("a sponsor's page that did not come is tried again below the video", async ({
  app,
  page,
  service,
}) => {
  const url = `${service.origin}/khoa-hoc/45?giam=50%`;
  const ads = {id: 3, content: 'Quà cho mẹ', action: 'Nhận', url};
  const post = {id: 9, videos: [{url: `${service.origin}/clips/bath.mp4`}], ads};
  const mend = await app.calls.cut('/khoa-hoc/45');
  await app.openScreen(Screens.VideoAds, {post}, {as: 'new'});
  await expect(app.button('Thử lại')).toBeInViewport({ratio: 1});
  await mend();
  await app.press('Thử lại');
  await restsAt(page, WIDTH);
});

test('an address that is no web page is not opened', async ({app, page, service}) => {
  const alerts: string[] = [];
  page.on('dialog', dialog => alerts.push(dialog.message()) && dialog.dismiss());
  const ads = {id: 3, content: 'Quà cho mẹ', action: 'Nhận', url: 'javascript:parent.alert(1)'};
  const post = {id: 9, videos: [{url: `${service.origin}/clips/bath.mp4`}], ads};
  await app.openScreen(Screens.VideoAds, {post}, {as: 'new'});
  await app.see('Quà cho mẹ');
  await app.see(/localhost/);
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(alerts).toEqual([]);
});
