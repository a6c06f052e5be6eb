// For journeys: the local service on a port of its own, and the application in a real browser.
import {existsSync} from 'node:fs';
import {after, afterEach, before} from 'node:test';
import {type Browser, type BrowserContextOptions, chromium, type Page} from 'playwright-core';
import {browserOnPath, webFolder as builtFolder, isFree} from '../scripts/lib/prepare.mjs';
import {startService} from '../service/server';

/** Another build to try, such as one made beside a running `npm start`. */
const webFolder = process.env.WEB_FOLDER ?? builtFolder;

export const phone: BrowserContextOptions = {
  viewport: {width: 390, height: 844},
  deviceScaleFactor: 2,
  hasTouch: true,
  locale: 'vi-VN',
  timezoneId: 'Asia/Ho_Chi_Minh',
};

type OpenOptions = {
  /** Path and query, such as `/?screen=toast`. */
  path?: string;
  /** Entries of the browser's local storage that are there before the application starts. */
  stored?: Record<string, string>;
  context?: BrowserContextOptions;
  /** The advertisement of the day lies over the home tab, in the way of most journeys. */
  withDailyAd?: boolean;
};

/** Two neighbouring free ports: the upload host takes the one after the API host. */
export async function freePort(): Promise<number> {
  const port = 20000 + Math.floor(Math.random() * 20000);
  const free = await Promise.all([port, port + 1].map(isFree));
  return free.every(Boolean) ? port : freePort();
}

/** Closing what lies over a root goes back in the browser's history: a reload would collide with it. */
export const isStepBackDone = (page: Page) => page.waitForFunction(() => !history.state?.level);

/** Starts service and browser for one file of journeys and stops both after its last test. */
export function startApplication() {
  let browser: Browser;
  let service: {close(): Promise<void>};
  const app = {origin: '', open, errors: [] as string[]};

  before(async () => {
    if (!existsSync(webFolder))
      throw new Error('Build the application first: npm start or npm test');
    const port = await freePort();
    service = await startService({port, webFolder});
    app.origin = `http://localhost:${port}`;
    browser = await chromium.launch({executablePath: browserOnPath()});
  });
  // A page that is left open would go on working beside the next one.
  afterEach(() => Promise.all(browser.contexts().map(device => device.close())));
  after(async () => {
    await browser?.close();
    await service?.close();
  });

  /** A fresh phone with nothing on it but `stored`, showing the application. */
  async function open(options: OpenOptions = {}): Promise<Page> {
    const {path = '/', stored = {}, context, withDailyAd = false} = options;
    const device = await browser.newContext({...phone, ...context});
    if (!withDailyAd) {
      const noAd = {json: {status: 1, data: {}}};
      await device.route('**/shops/ads/bubble*', route => route.fulfill(noAd));
    }
    const page = await device.newPage();
    page.setDefaultTimeout(15_000);
    page.on('pageerror', error => app.errors.push(error.message));
    if (Object.keys(stored).length > 0) {
      // Only once: a reload keeps what the application has written since.
      await page.addInitScript(entries => {
        if (sessionStorage.getItem('prepared')) return;
        sessionStorage.setItem('prepared', 'yes');
        for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
      }, stored);
    }
    await page.goto(app.origin + path);
    return page;
  }
  return app;
}
