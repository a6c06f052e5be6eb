// Measures the built application in Chromium and prints one table.
import {type CDPSession, chromium, type Page} from 'playwright-core';
import {freePort, phone} from '../e2e/harness';
import {newUser} from '../e2e/newUser';
import {startService} from '../service/server';
import {browserOnPath, webFolder} from './lib/prepare.mjs';

const SLOWER = 4;
const ROUNDS = 5;
const SCREENS = 50;

const port = await freePort();
const service = await startService({port, webFolder: process.env.WEB_FOLDER ?? webFolder});
const origin = `http://localhost:${port}`;
const browser = await chromium.launch({executablePath: browserOnPath()});

async function openPhone(stored: Record<string, string> = {}) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  await page.addInitScript(entries => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, stored);
  return {page, session};
}

const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] as number;

/** From the touch until the expected element has been painted, measured inside the page. */
async function timeUntilPainted(page: Page, press: string, expected: string) {
  return page.evaluate(
    async ([press, expected]) => {
      const find = (selector: string) =>
        [...document.querySelectorAll<HTMLElement>(selector)].find(element => element.checkVisibility());
      const start = performance.now();
      find(press as string)?.click();
      const painted = () => new Promise(done => requestAnimationFrame(() => setTimeout(done)));
      do await painted();
      while (!find(expected as string) && performance.now() - start < 10_000);
      return performance.now() - start;
    },
    [press, expected],
  );
}

async function firstScreen() {
  const {page, session} = await openPhone();
  let script = 0;
  const kinds = new Map<string, string>();
  await session.send('Network.enable');
  session.on('Network.responseReceived', ({requestId, type}) => kinds.set(requestId, type));
  session.on('Network.loadingFinished', ({requestId, encodedDataLength}) => {
    if (kinds.get(requestId) === 'Script') script += encodedDataLength;
  });
  const start = Date.now();
  await page.goto(origin);
  await page.getByRole('textbox').first().waitFor();
  const shown = Date.now() - start;
  await page.context().close();
  return {script, shown};
}

const heapUsed = async (session: CDPSession) => {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};

const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;

async function moveAround() {
  const {stored} = await newUser(origin, {status: 'success'});
  const {page, session} = await openPhone(stored);
  await page.goto(origin);
  await page.locator(tab('Trang chủ')).first().waitFor();

  const firstVisit = await timeUntilPainted(page, tab('Mua sắm'), `${tab('Mua sắm')}[aria-selected="true"]`);
  const switches = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of ['Trang chủ', 'Mua sắm']) {
      switches.push(await timeUntilPainted(page, tab(name), `${tab(name)}[aria-selected="true"]`));
      await page.waitForTimeout(300);
    }
  }
  return {page, session, firstVisit, tabSwitch: median(switches)};
}

const first = await firstScreen();
const {firstVisit, tabSwitch} = await moveAround();

const rows = [
  ['Script for the first screen, compressed', `${Math.round(first.script / 1024)} KB`, 'under 700 KB'],
  ['First screen', `${(first.shown / 1000).toFixed(1)} s`, ''],
  ['Switch to a tab', `${Math.round(tabSwitch)} ms`, 'under 100 ms'],
  ['Open a tab for the first time', `${Math.round(firstVisit)} ms`, ''],
];
console.log('| measured | now | aim |\n|---|---|---|');
for (const row of rows) console.log(`| ${row.join(' | ')} |`);

await browser.close();
await service.close();
