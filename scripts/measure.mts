// Measures the built application in Chromium, on a processor slowed four times, and prints a table.
import {type CDPSession, chromium, type Page} from 'playwright-core';
import {freePort, phone} from '../e2e/harness';
import {newUser} from '../e2e/newUser';
import {startService} from '../service/server';
import {browserOnPath, webFolder} from './lib/prepare.mjs';

const SLOWER = 4;
/** An odd number, which ends on the home tab. */
const TAB_SWITCHES = 11;
/**
 * Counted after five opening turns that only warm the caches, so openScreens makes 55 turns in
 * all.
 */
const OPENED_SCREENS = 50;
/** Of the finger that scrolls, in points a millisecond: four screens a second. */
const SCROLL_SPEED = 3;
/** In milliseconds: three frames of a screen that shows sixty a second. */
const LONG_FRAME = 51;

const port = await freePort();
const service = await startService({port, webFolder: process.env.WEB_FOLDER ?? webFolder});
const origin = `http://localhost:${port}`;
const browser = await chromium.launch({executablePath: browserOnPath()});

/**
 * Each call gets a browser context of its own, so nothing stored by one phone reaches another. It
 * returns before any navigation, since the slowdown, the route and the init scripts have to be in
 * place when the caller first loads the application.
 */
async function openPhone(stored: Record<string, string> = {}) {
  const page = await (await browser.newContext(phone)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  // The day's bubble ad would cover the page.
  await page.route(/shops\/ads\/bubble/, route => route.fulfill({json: {status: 0}}));
  // The loader of these scripts wraps functions in a helper that a page does not know.
  await page.addInitScript('globalThis.__name = value => value');
  // Runs before the page's own scripts on every load, so the application finds these entries at
  // its first read, and a reload writes them again.
  await page.addInitScript(entries => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, stored);
  return {page, session};
}

async function firstScreen() {
  const {page, session} = await openPhone();
  const scripts = new Set<string>();
  let bytes = 0;
  await session.send('Network.enable');
  // Only this event tells the type of a resource, and only loadingFinished tells its final size in
  // transfer, so the request id joins the two. Both listeners must be there before the navigation.
  session.on('Network.responseReceived', ({requestId, type}) => {
    if (type === 'Script') scripts.add(requestId);
  });
  session.on('Network.loadingFinished', ({requestId, encodedDataLength}) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  const start = Date.now();
  await page.goto(origin);
  await page.getByRole('textbox').first().waitFor();
  const time = Date.now() - start;
  await page.context().close();
  return {bytes, time};
}

/** From the touch until a frame shows the expected element, measured inside the page. */
const timeUntilShown = (page: Page, pressed: string, expected: string) =>
  page.evaluate(
    async ([pressed, expected]) => {
      const shown = (selector = '') =>
        [...document.querySelectorAll<HTMLElement>(selector)].find(element =>
          element.checkVisibility({visibilityProperty: true}),
        );
      const control = shown(pressed);
      if (!control) throw new Error(`There is no ${pressed}`);
      // An element that is there beforehand would end the loop after one frame and pass for a fast
      // result.
      if (shown(expected)) throw new Error(`${expected} is there already`);
      const start = performance.now();
      control.click();
      do {
        // The frame callback runs before the frame is painted. The timer set inside it fires after
        // that, so the time includes the drawing of the frame.
        await new Promise(done => requestAnimationFrame(() => setTimeout(done)));
        if (performance.now() - start > 10_000) throw new Error(`${expected} never came`);
      } while (!shown(expected));
      return performance.now() - start;
    },
    [pressed, expected],
  );

const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;
const selectedTab = (name: string) => `${tab(name)}[aria-selected="true"]`;
const button = (name: string) => `[role="button"][aria-label="${name}"]`;
const likeButton = button('Thích');
/**
 * Sorts the given array in place, so a caller must not need the old order afterwards. For 9, 1, 5
 * it takes index 1 of 1, 5, 9, which is 5. An even count gives the upper of the two middle values,
 * and an empty array gives 0.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

async function switchTabs(page: Page) {
  // Timed apart from the rest, and it leaves the shop tab selected, which is why the loop begins
  // with the home tab: turns 0, 2 and so on up to 10 go home, the odd ones go back to the shop.
  const firstVisit = await timeUntilShown(page, tab('Mua sắm'), selectedTab('Mua sắm'));
  const switches: number[] = [];
  for (let count = 0; count < TAB_SWITCHES; count += 1) {
    const name = count % 2 ? 'Mua sắm' : 'Trang chủ';
    await page.waitForTimeout(300);
    switches.push(await timeUntilShown(page, tab(name), selectedTab(name)));
  }
  return {firstVisit, tabSwitch: median(switches)};
}

async function heapAfterCollection(session: CDPSession) {
  // Without a collection first, the figure would include garbage, and two readings could not be
  // compared.
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
}

async function openScreens(page: Page, session: CDPSession) {
  const pushes: number[] = [];
  let before = 0;
  // The turns before the first heap reading still count in the median of the pushes; only the
  // memory figures leave them out.
  for (let count = 0; count < OPENED_SCREENS + 5; count += 1) {
    // The first few load code and fill caches that stay.
    if (count === 5) before = await heapAfterCollection(session);
    pushes.push(await timeUntilShown(page, button('Bình luận'), button('Quay lại')));
    await page.waitForTimeout(500);
    await page.goBack();
    // The next turn expects this same button to appear, so it has to be hidden first.
    await page.locator(button('Quay lại')).first().waitFor({state: 'hidden'});
    await page.waitForTimeout(500);
  }
  return {push: median(pushes), before, after: await heapAfterCollection(session)};
}

/** Pulls the list up by far more than the window is high: a browser follows a finger anywhere. */
async function pullUp(session: CDPSession, distance: number) {
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 40, y}]});
  await touch('touchStart', 700);
  const start = Date.now();
  for (let moved = 0; moved < distance; ) {
    // The position follows from the time passed, not from the number of events, so slow events
    // make longer steps and the speed stays the same. After 100 ms the finger has moved 300
    // points, from 700 to 400; a distance of 3000 takes about a second and ends at -2300.
    moved = Math.min((Date.now() - start) * SCROLL_SPEED, distance);
    await touch('touchMove', 700 - moved);
  }
  await session.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

/** Through the whole feed, some five hundred posts. */
async function scrollFeed(page: Page, session: CDPSession) {
  let posts = 0;
  let isOver = false;
  // The listener must be in place before the first pull, because a short answer is what ends the
  // scrolling. With a limit of 10, an offset of 490 and 7 posts, the total is 497 and the feed is
  // over. A full last page needs one more request, which comes back short.
  page.on('response', async response => {
    const {pathname, searchParams} = new URL(response.url());
    if (!pathname.endsWith('discoveryV2')) return;
    const {data} = await response.json();
    posts = Number(searchParams.get('offset')) + data.length;
    isOver = data.length < Number(searchParams.get('limit'));
  });
  const before = await heapAfterCollection(session);
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    // Keeps the time between successive frames, so a blocked main thread shows as one large entry.
    // The array is put on window for the later evaluate call to fetch.
    const watch = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(watch);
    };
    requestAnimationFrame(watch);
    Object.assign(window, {frames});
  });
  // The flag changes in the response listener, while pullUp awaits its touch events. It is looked
  // at between pulls, so a pull under way is finished first.
  while (!isOver) await pullUp(session, 3000);
  const frames = await page.evaluate(() => (window as unknown as {frames: number[]}).frames);
  return {
    posts,
    frames: frames.length,
    long: frames.filter(time => time > LONG_FRAME).length,
    longest: Math.max(...frames),
    before,
    after: await heapAfterCollection(session),
  };
}

const first = await firstScreen();
const {stored} = await newUser(origin, {status: 'success'});
/**
 * This one page serves all the measurements that follow, so their order matters: the like needs a
 * button not yet pressed, switchTabs ends on the home tab, where openScreens looks for the comment
 * button, and openScreens goes back after each post, which leaves the feed for scrollFeed.
 */
const {page, session} = await openPhone(stored);
await page.goto(origin);
await page.locator(likeButton).first().waitFor();
await page.waitForTimeout(2000);
const like = await timeUntilShown(page, likeButton, `${likeButton}[aria-pressed="true"]`);
const tabs = await switchTabs(page);
const screens = await openScreens(page, session);
const scroll = await scrollFeed(page, session);

const ms = (time: number) => `${Math.round(time)} ms`;
const growth = ({before, after}: {before: number; after: number}) =>
  `${before.toFixed(1)} MB, then ${after.toFixed(1)} MB`;
/**
 * Each row holds a name, the measured value and a limit. The limits are printed for the reader and
 * not compared with the values.
 */
const rows = [
  ['Script of the first screen, compressed', `${Math.round(first.bytes / 1024)} KB`, '700 KB'],
  ['First screen shown after', `${(first.time / 1000).toFixed(1)} s`, ''],
  ['Opening a post', ms(screens.push), '100 ms'],
  ['Switching to a tab', ms(tabs.tabSwitch), '100 ms'],
  ['Opening a tab for the first time', ms(tabs.firstVisit), ''],
  ['From a like to the next frame, which shows it', ms(like), ''],
  [`Longest frame while scrolling past ${scroll.posts} posts`, ms(scroll.longest), '50 ms'],
  ['Frames longer than that', `${scroll.long} of ${scroll.frames}`, 'none'],
  [`Memory before and after scrolling past ${scroll.posts} posts`, growth(scroll), 'the same'],
  [`Memory before and after opening ${OPENED_SCREENS} posts`, growth(screens), '10 % more'],
];
console.log('\n| measured | now | at most |\n|---|---|---|');
for (const row of rows) console.log(`| ${row.join(' | ')} |`);

await browser.close();
await service.close();
