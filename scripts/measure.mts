// Measures the built application in Chromium, on a processor slowed four times, and prints a table.
import {type CDPSession, chromium, type Page} from 'playwright-core';
import {freePort, phone} from '../e2e/harness';
import {newUser} from '../e2e/newUser';
import {startService} from '../service/server';
import {browserOnPath, webFolder} from './lib/prepare.mjs';

const SLOWER = 4;
const TAB_SWITCHES = 10;
const OPENED_SCREENS = 50;
const SCROLLED_POSTS = 500;

const port = await freePort();
const service = await startService({port, webFolder: process.env.WEB_FOLDER ?? webFolder});
const origin = `http://localhost:${port}`;
const browser = await chromium.launch({executablePath: browserOnPath()});

async function openPhone(stored: Record<string, string> = {}) {
  const page = await (await browser.newContext(phone)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  // The day's bubble ad would cover the page.
  await page.route(/shops\/ads\/bubble/, route => route.fulfill({json: {status: 0}}));
  // The loader of these scripts wraps functions in a helper that a page does not know.
  await page.addInitScript('globalThis.__name = value => value');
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
      const start = performance.now();
      shown(pressed)?.click();
      do await new Promise(done => requestAnimationFrame(() => setTimeout(done)));
      while (!shown(expected) && performance.now() - start < 10_000);
      return Math.round(performance.now() - start);
    },
    [pressed, expected],
  );

/** The longest and the usual longest frame while a finger pulls the list up, again and again. */
async function scrollFeed(page: Page) {
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    const watch = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(watch);
    };
    requestAnimationFrame(watch);
    Object.assign(window, {frames});
  });
  await page.mouse.move(195, 500);
  for (let post = 0; post < SCROLLED_POSTS; post += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(60);
  }
  const frames = await page.evaluate(() => (window as unknown as {frames: number[]}).frames);
  frames.sort((a, b) => a - b);
  return {worst: frames.at(-1) ?? 0, most: frames[Math.floor(frames.length * 0.95)] ?? 0};
}

async function heapAfterCollection(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;
const selectedTab = (name: string) => `${tab(name)}[aria-selected="true"]`;
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

async function switchTabs(page: Page) {
  const firstVisit = await timeUntilShown(page, tab('Mua sắm'), selectedTab('Mua sắm'));
  const switches: number[] = [];
  for (let count = 0; count < TAB_SWITCHES; count += 1) {
    const name = count % 2 ? 'Mua sắm' : 'Trang chủ';
    switches.push(await timeUntilShown(page, tab(name), selectedTab(name)));
    await page.waitForTimeout(300);
  }
  return {firstVisit, tabSwitch: median(switches)};
}

const searchButton = '[role="button"][aria-label="Tìm kiếm"]';
const backButton = '[role="button"][aria-label="Quay lại"]';

async function openScreens(page: Page, session: CDPSession) {
  const pushes: number[] = [];
  let before = 0;
  for (let count = 0; count < OPENED_SCREENS + 5; count += 1) {
    // The first few load code and fill caches that stay.
    if (count === 5) before = await heapAfterCollection(session);
    pushes.push(await timeUntilShown(page, searchButton, backButton));
    await page.waitForTimeout(350);
    await page.goBack();
    await page.waitForTimeout(350);
  }
  const after = await heapAfterCollection(session);
  return {push: median(pushes), growth: Math.round((after / before - 1) * 100)};
}

const first = await firstScreen();
const {stored} = await newUser(origin, {status: 'success'});
const {page, session} = await openPhone(stored);
await page.goto(origin);
await page.locator(searchButton).first().waitFor();
await page.waitForTimeout(2000);
const tabs = await switchTabs(page);
await timeUntilShown(page, tab('Trang chủ'), selectedTab('Trang chủ'));
const screens = await openScreens(page, session);
const scroll = await scrollFeed(page);

const rows = [
  ['Script of the first screen, compressed', `${Math.round(first.bytes / 1024)} KB`, '700 KB'],
  ['First screen shown after', `${(first.time / 1000).toFixed(1)} s`, ''],
  ['Opening a screen', `${screens.push} ms`, '100 ms'],
  ['Switching to a tab', `${tabs.tabSwitch} ms`, '100 ms'],
  ['Opening a tab for the first time', `${tabs.firstVisit} ms`, ''],
  [`Longest frame over ${SCROLLED_POSTS} posts`, `${Math.round(scroll.worst)} ms`, '50 ms'],
  ['95 % of these frames are under', `${Math.round(scroll.most)} ms`, ''],
  [`Memory after ${OPENED_SCREENS} screens`, `${screens.growth} % more`, '10 % more'],
];
console.log('\n| measured | now | at most |\n|---|---|---|');
for (const row of rows) console.log(`| ${row.join(' | ')} |`);

await browser.close();
await service.close();
