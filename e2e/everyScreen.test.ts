// Opens every screen with its sample props as the known account, on a good day and on two bad ones.
// None may fail, stay loading or have no way back; on the good day each control has a name and each
// picture comes.
// Only some: SCREENS='post_details|^ec_' npx playwright test everyScreen
import type {Page, Request} from '@playwright/test';
import {SAMPLES} from '@/app/registry/samples';
import {SCREENS} from '@/app/registry/screens';
import type {RegisteredId} from '@/navigation/Screens';
import {type App, expect, Screens, test, WHOLE_SERVICE} from './fixtures';
import {misspoken, namelessControls, saysNone, stillLoading, watchPictures} from './support/flaws';
import {swipeOnPage} from './support/swipeOnPage';
import {addSystemBars, underSystemBars} from './support/systemBars';

const GOOD_DAY = 'the service answers';
const AWAY = 'the service is away';
const CONDITIONS: Record<string, (app: App) => unknown> = {
  [GOOD_DAY]: () => {},
  'every call is refused': app => app.calls.refuse(/^\w+ \/api\//),
  [AWAY]: app => app.calls.cut(WHOLE_SERVICE),
};

/** Starting the application takes longer than looking at a screen, so several share a start. */
const SCREENS_PER_START = 10;

/** These are no screens to stay on: whoever opens them closes them. */
const OVERLAYS: RegisteredId[] = [Screens.BusyBox, Screens.Toast];

/** Steps of the onboarding that only lead on. */
const ONE_WAY: RegisteredId[] = [
  Screens.OnBoardingSelectCategories,
  Screens.NewUserInfoUpdate,
  Screens.OnBoardingLandingPage,
];

/** Here "none" and 0 are true, or a choice: the device knows them without the service. */
const KNOWN_HERE: RegisteredId[] = [
  Screens.OnBoardingSelectStatusV1,
  Screens.ModalSuccessLoyalty,
  Screens.ViewedProducts,
  Screens.DailyPracticeGame,
];

/** What agrees to leave, when a screen asks first or takes no back key. */
const LEAVE = /^(đồng ý|thoát|dừng|rời|kết thúc|bỏ qua|để sau|về trang chủ|ok$)/i;
/** In a question, this only takes the question back. */
const CLOSE = /^(đóng|quay lại)/i;

/** In milliseconds: longer than the longest wait before a call is tried again. */
const RETRY_WAIT = 5000;
const MOST_ATTEMPTS = 4;

test.use({trace: 'on-first-retry'});

const homeTab = (page: Page) => page.getByRole('tab', {name: 'Trang chủ'});

/** Returns a function that waits until no code, no picture and no answer is on its way. */
function watchLoading(page: Page) {
  const open = new Set<Request>();
  page.on('request', request => {
    const isPicture = request.resourceType() === 'image';
    if (isPicture || /\/api\/|\.js$/.test(request.url())) open.add(request);
  });
  page.on('requestfinished', request => open.delete(request));
  page.on('requestfailed', request => open.delete(request));
  page.on('domcontentloaded', () => open.clear());
  const addresses = async () => {
    await page.evaluate(() => new Promise(requestAnimationFrame));
    return [...open].map(request => request.url());
  };
  return () => expect.poll(addresses, {intervals: [20]}).toEqual([]);
}

/** Lets time pass until the screen has stopped asking the service. */
async function settle(app: App, isLoaded: () => Promise<void>) {
  const countCalls = () => app.calls.all('/api/').length;
  await isLoaded();
  for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
    const before = countCalls();
    await app.page.clock.fastForward(RETRY_WAIT);
    await isLoaded();
    if (countCalls() === before) return;
  }
}

/** On a busy machine a further attempt may have been planned only after `settle` had looked. */
async function seeNoSpinner({page}: App) {
  async function spinners() {
    const found = await stillLoading(page);
    if (found.length > 0) await page.clock.fastForward(RETRY_WAIT);
    return found;
  }
  await expect.poll(spinners, {message: 'spinners'}).toEqual([]);
}

/** By the back key; where that is not enough, by a button that says so. */
async function findWayBack({page}: App) {
  // Not from the keyboard: a text field that has the focus would keep the key to itself.
  const pressBack = () =>
    page.evaluate(() => dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'})));
  const isBack = async () =>
    !(await page.evaluate(() => history.state?.level)) && homeTab(page).isVisible();
  await pressBack();
  await expect(async () => {
    await page.clock.fastForward(500);
    if (await isBack()) return;
    const [leave, close] = [LEAVE, CLOSE].map(name => page.getByRole('button', {name}).last());
    if (await leave?.isVisible()) await leave?.click({timeout: 1000});
    // A guide may lie over the button.
    else if (await close?.isVisible()) await close?.click({timeout: 1000}).catch(pressBack);
    else await pressBack();
    throw new Error('There is no way back to the tabs');
  }).toPass({intervals: [100]});
}

async function start(app: App) {
  // A finger or a screenshot takes the bars away from the next page.
  await addSystemBars(app.page);
  await app.open('/', {as: 'known'});
  await expect(homeTab(app.page)).toBeVisible();
  await app.page.waitForFunction('globalThis.openWithProps');
}

type Visit = {
  isLoaded: () => Promise<void>;
  /** What else is checked while the screen is open. */
  inspect: (screen: RegisteredId) => Promise<void>;
};

async function visit(app: App, screen: RegisteredId, {isLoaded, inspect}: Visit) {
  const {page, calls} = app;
  const props = JSON.stringify(SAMPLES[screen]);
  await page.evaluate(`openWithProps(...${JSON.stringify([screen, props])})`);
  await settle(app, isLoaded);
  const errorScreen = page.getByText(/^(Đã có lỗi xảy ra!|Chưa mở được trang này)$/);
  const crashes = () => calls.all('POST /vendor/crashes').flatMap(({body}) => body);
  expect(crashes(), 'reported errors').toEqual([]);
  expect(await errorScreen.count(), 'error screens').toBe(0);
  await expect(page.locator('[aria-busy=true]:not([role])'), 'busy box').toHaveCount(0);
  await seeNoSpinner(app);
  await inspect(screen);
  await (ONE_WAY.includes(screen) ? start(app) : findWayBack(app));
  expect(crashes(), 'errors reported on the way back').toEqual([]);
}

const wanted = new RegExp(process.env.SCREENS ?? '');
const screens = (Object.keys(SCREENS) as RegisteredId[]).filter(
  id => wanted.test(id) && !OVERLAYS.includes(id),
);

for (const [condition, begin] of Object.entries(CONDITIONS)) {
  for (let first = 0; first < screens.length; first += SCREENS_PER_START) {
    const group = screens.slice(first, first + SCREENS_PER_START);

    test(`${condition}: ${group.join(', ')}`, async ({app, page, pageErrors}) => {
      test.slow();
      const isLoaded = watchLoading(page);
      const failedPictures = watchPictures(page);
      async function inspect(screen: RegisteredId) {
        if (condition === AWAY && !KNOWN_HERE.includes(screen))
          expect(await saysNone(page), 'texts that say that there is none').toEqual([]);
        if (condition !== GOOD_DAY) return;
        expect({
          nameless: await namelessControls(page),
          misspoken: await misspoken(page),
          failedPictures: failedPictures.splice(0),
        }).toEqual({nameless: [], misspoken: [], failedPictures: []});
        // The end of a list comes into place a moment after the list was scrolled to it.
        await expect.poll(() => underSystemBars(page), 'controls under a bar').toEqual([]);
        await swipeOnPage(app);
      }
      await page.clock.install();
      await begin(app);
      await start(app);
      for (const screen of group) {
        try {
          await visit(app, screen, {isLoaded, inspect});
          expect(pageErrors.splice(0), 'errors that nobody caught').toEqual([]);
        } catch (error) {
          // The other screens are still looked at, after a clean start.
          expect.soft(error, screen).toBeUndefined();
          await page.screenshot({path: test.info().outputPath(`${screen}.png`)});
          await page.evaluate(() => localStorage.clear());
          await start(app);
          app.calls.forget();
          pageErrors.length = 0;
          failedPictures.length = 0;
        }
      }
    });
  }
}
