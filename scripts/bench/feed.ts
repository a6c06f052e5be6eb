// The home tab: a like, switching tabs, opening posts, and scrolling to the feed's end.
import type {Page} from '@playwright/test';
import {type Bench, openPhone, type Phone, type Row} from './phone';
import {scrollThrough} from './scrolling';
import {
  button,
  growth,
  heapAfterCollection,
  median,
  ms,
  selectedTab,
  tab,
  timeUntilShown,
} from './timing';

/** An odd number, which ends on the home tab. */
const TAB_SWITCHES = 11;
const OPENED_SCREENS = 50;

async function switchTabs(page: Page) {
  // Measured apart from the later switches, since the first visit also has to build the tab. It
  // leaves the shop open, so the loop begins with the way home: even counts go home, odd ones to
  // the shop, and the last, 10, ends at home.
  const firstVisit = await timeUntilShown(page, tab('Mua sắm'), selectedTab('Mua sắm'));
  const switches: number[] = [];
  for (let count = 0; count < TAB_SWITCHES; count += 1) {
    const name = count % 2 ? 'Mua sắm' : 'Trang chủ';
    await page.waitForTimeout(300);
    switches.push(await timeUntilShown(page, tab(name), selectedTab(name)));
  }
  return {firstVisit, tabSwitch: median(switches)};
}

async function openScreens({page, session}: Phone) {
  const pushes: number[] = [];
  let before = 0;
  // There are 55 rounds. The heap is first read at the start of the sixth, so the comparison
  // covers 50 openings, while the median takes in all 55.
  for (let count = 0; count < OPENED_SCREENS + 5; count += 1) {
    // The first few load code and fill caches that stay.
    if (count === 5) before = await heapAfterCollection(session);
    pushes.push(await timeUntilShown(page, button('Bình luận'), button('Quay lại')));
    await page.waitForTimeout(500);
    await page.goBack();
    // Until the post has gone, its own buttons could still be in the way of the next tap.
    await page.locator(button('Quay lại')).first().waitFor({state: 'hidden'});
    await page.waitForTimeout(500);
  }
  return {push: median(pushes), before, after: await heapAfterCollection(session)};
}

/** Through the whole feed, some five hundred posts. */
async function scrollFeed(phone: Phone): Promise<Row[]> {
  const {page, session} = phone;
  let posts = 0;
  let isOver = false;
  // The feed's answers tell how far the scrolling has come. With an offset of 480 and 13 posts,
  // posts is 493, and if the limit was 20 the short page marks the end. A last page that happens
  // to be full is followed by an empty one, which ends it as well.
  page.on('response', async response => {
    const {pathname, searchParams} = new URL(response.url());
    if (!pathname.endsWith('discoveryV2')) return;
    const {data} = await response.json();
    posts = Number(searchParams.get('offset')) + data.length;
    isOver = data.length < Number(searchParams.get('limit'));
  });
  const before = await heapAfterCollection(session);
  // A function and not the value, because the listener changes isOver while the scrolling goes on.
  const frames = await scrollThrough(phone, () => isOver);
  const after = await heapAfterCollection(session);
  return [
    [`Frames over 50 ms while scrolling past ${posts} posts`, frames, '1 in 1,000'],
    ['Memory before and after that', growth(before, after), ''],
  ];
}

export async function measureFeed(bench: Bench): Promise<Row[]> {
  const phone = await openPhone(bench, await bench.service.newUser());
  const {page} = phone;
  const likeButton = button('Thích');
  await page.goto(bench.service.origin);
  await page.locator(likeButton).first().waitFor();
  await page.waitForTimeout(5000);
  // The awaited selector matches any pressed like button, so the wait means something only while
  // no post in the page is liked yet.
  const like = await timeUntilShown(page, likeButton, `${likeButton}[aria-pressed="true"]`);
  const tabs = await switchTabs(page);
  const {push, before, after} = await openScreens(phone);
  // scrollFeed comes last because it leaves the page at the feed's end, whereas switchTabs ends on
  // the home tab, where openScreens finds the posts it taps.
  return [
    ['From a like to the frame that shows it', ms(like), ''],
    ['Switching to a tab', ms(tabs.tabSwitch), '100 ms'],
    ['Opening a tab for the first time', ms(tabs.firstVisit), ''],
    ['Opening a post', ms(push), '100 ms'],
    [`Memory before and after opening ${OPENED_SCREENS} posts`, growth(before, after), '10 % more'],
    ...(await scrollFeed(phone)),
  ];
}
