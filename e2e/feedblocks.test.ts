// What stands between and over the posts of the feed, and sound tracks that play on.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {isStepBackDone, startApplication} from './harness';
import {newUser} from './newUser';

/**
 * Every journey in this file shares this object, and nothing empties its errors list. The check at
 * the end of the last journey therefore covers the pages of the earlier ones as well.
 */
const app = startApplication();

const openSection = async (section: string) => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  // Unless this is true, the harness answers the bubble's request with empty data, and no bubble
  // would come in any section.
  const withDailyAd = section === 'FloatingAd';
  return app.open({path: `/?gallery=${section}`, stored, withDailyAd});
};
/** The day's bubble covers the page until it is closed. */
async function closeBubble(page: Page) {
  const bubble = page.getByText('Quà chào mẹ mới');
  await bubble.waitFor();
  await page.mouse.click(200, 200);
  await bubble.waitFor({state: 'detached'});
}

const shopTab = (page: Page) => page.getByRole('tab', {name: 'Mua sắm'});
const shopTabName = (page: Page) => shopTab(page).getAttribute('aria-label');

test('the bubble of the day opens once and marks its tab until it is pressed', async () => {
  const page = await openSection('FloatingAd');
  const floatingAd = page.getByRole('button', {name: 'Flash sale'});
  await closeBubble(page);
  await page.keyboard.press('Escape');
  await shopTab(page).waitFor();
  assert.equal(await shopTabName(page), 'Mua sắm, có nội dung mới');

  // The Escape above may still be stepping back in the history, so the reload waits until no level
  // is left in its state.
  await isStepBackDone(page);
  // The wait is set up before the reload, so a quick answer can't slip past it. Once the answer is
  // in, a count of 0 means that the bubble was held back, not that it was late.
  const secondLoad = page.waitForResponse(/shops\/ads\/bubble\?location=82/);
  await page.reload();
  await secondLoad;
  await floatingAd.waitFor();
  assert.equal(await page.getByText('Quà chào mẹ mới').count(), 0);
});

test('a pressed bubble leads to its target and takes the mark off the tab', async () => {
  const page = await openSection('FloatingAd');
  // With force, Playwright doesn't wait for the button to be still and uncovered, so both presses
  // go off at once.
  await page.getByRole('button', {name: 'Quà chào mẹ mới'}).dblclick({force: true});
  await page.getByText('flash_sale').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', {name: 'Flash sale'}).waitFor();
  await page.keyboard.press('Escape');
  await shopTab(page).waitFor();
  assert.equal(await shopTabName(page), 'Mua sắm');
});

test('banners turn by hand and open their pages, for a signed-in user', async () => {
  const page = await openSection('FeedBanners');
  const second = page.getByRole('button', {name: 'TÍNH CHỈ SỐ BMI'}).first();
  await page.getByRole('button', {name: 'ĐẶT LỊCH TƯ VẤN'}).hover();
  // The wheel acts where the mouse is, hence the hover first. The distance of 390 is the width of
  // the phone's viewport, which brings the second banner's left edge to 0.
  await page.mouse.wheel(390, 0);
  await page.waitForFunction(
    element => element?.getBoundingClientRect().left === 0,
    await second.elementHandle(),
  );
  await second.dblclick();
  await page.frameLocator('iframe').getByRole('heading', {name: 'BMI'}).waitFor();

  // Nothing is stored for this page, so it has no session: the same kind of press must end at the
  // sign-in instead of the banner's page.
  const guest = await app.open({path: '/?gallery=FeedBanners'});
  await guest.getByRole('button', {name: 'ĐẶT LỊCH TƯ VẤN'}).click();
  await guest.getByRole('button', {name: 'TIẾP TỤC'}).waitFor();
  assert.equal(await guest.getByText('FeedBanners').count(), 0);
});

test('tracks follow each other in a ring, heed the lock screen, and play under other screens', async () => {
  const page = await openSection('SoundTracks');
  const playing = (title: string) => page.getByText(`${title} · playing`).waitFor();
  // The replacement keeps each handler under its action's name, so the journey can press the lock
  // screen's buttons itself. It has to be in place before the tracks start, or their handlers
  // would go to the browser's own method.
  await page.evaluate(`
    globalThis.lockScreen = {};
    navigator.mediaSession.setActionHandler = (action, press) => { lockScreen[action] = press; };
  `);
  await page.getByRole('button', {name: 'PHÁT HAI BÀI'}).click();
  await playing('Ru con');
  await page.evaluate('lockScreen.nexttrack()');
  await playing('Kể chuyện');
  // The second of the two tracks now runs out by itself, and the first must follow it.
  await page.getByRole('button', {name: 'Gần cuối bài'}).click();
  await playing('Ru con');
  await page.evaluate('lockScreen.pause()');
  await page.getByText('Ru con · paused').waitFor();
  await page.evaluate('lockScreen.play()');
  await playing('Ru con');

  await page.keyboard.press('Escape');
  await shopTab(page).click();
  assert.equal(await page.evaluate('navigator.mediaSession.playbackState'), 'playing');
  assert.equal(await page.evaluate('navigator.mediaSession.metadata.title'), 'Ru con');
  assert.deepEqual(app.errors, []);
});
