// The application on one phone: how it is opened, and what a journey watches and does there.
import {expect, type Locator, type Page} from '@playwright/test';
import {SAMPLES} from '@/app/registry/samples';
import type {ParamsOf} from '@/navigation/params';
import type {RegisteredId} from '@/navigation/Screens';
import {watchCalls} from './calls';
import {watchEvents} from './events';
import {createFinger} from './finger';
import {atRest} from './rest';
import {type LocalService, type Person, savedStore} from './service';
import {watchTaps} from './taps';

export type OpenOptions = {
  /** Who is signed in: at first the known account, then whoever the phone remembers. */
  as?: 'known' | 'new' | 'guest' | Person;
  /** Slices of the store that the phone has saved, beside those of the session. */
  slices?: Record<string, unknown>;
  /** The advertisement of the day lies over the home tab, in the way of most journeys. */
  withDailyAd?: boolean;
};

export type App = Awaited<ReturnType<typeof createApp>>;

export const addressOf = (screen: RegisteredId, props: unknown = SAMPLES[screen]) =>
  `/?screen=${screen}&props=${encodeURIComponent(JSON.stringify(props))}`;

export async function createApp(page: Page, service: LocalService) {
  const calls = watchCalls(page);
  const events = watchEvents(page);
  const betweenTaps = await watchTaps(page);
  let starts = 0;
  let hasDailyAd = false;
  await page
    .context()
    .route('**/shops/ads/bubble*', route =>
      hasDailyAd ? route.fallback() : route.fulfill({json: {status: 1, data: {}}}),
    );

  async function personFor(as: OpenOptions['as'] = 'known') {
    if (as === 'guest') return undefined;
    if (as === 'known') return service.knownUser();
    return as === 'new' ? service.newUser() : as;
  }

  /** Saves only once: a reload keeps what the application has written since. */
  const saveBeforeStart = (store: string) =>
    page.addInitScript(
      ({origin, mark, store}) => {
        if (location.origin !== origin || sessionStorage.getItem(mark)) return;
        sessionStorage.setItem(mark, 'yes');
        localStorage.setItem('CENTRAL_STORE', store);
      },
      {origin: service.origin, mark: `start ${starts}`, store},
    );

  async function open(path = '/', {as, slices, withDailyAd = false}: OpenOptions = {}) {
    hasDailyAd = withDailyAd;
    const isBlank = starts === 0 && as === 'guest' && !slices;
    if (!isBlank && (starts === 0 || as || slices)) {
      await saveBeforeStart(savedStore(await personFor(as), slices));
    }
    // What is just closing would still take the browser back, away from the new page.
    if (starts > 0) await atRest(page);
    starts += 1;
    await page.goto(service.origin + path);
  }

  const button = (name: string | RegExp) => page.getByRole('button', {name, exact: true});
  const text = (text: string | RegExp) => page.getByText(text, {exact: true});
  const tab = (name: string | RegExp, options?: {selected: boolean}) =>
    page.getByRole('tab', {name, exact: true, ...options});

  async function tap(control: Locator) {
    await betweenTaps();
    await control.click();
  }

  return {
    page,
    calls,
    events,
    finger: createFinger(page),

    /** Starts the application at a path; without one, on the tabs. */
    open,
    /** Starts it with this screen over the tabs; without props, with the screen's sample. */
    openScreen: <Screen extends RegisteredId>(
      screen: Screen,
      props?: ParamsOf<Screen>,
      options?: OpenOptions,
    ) => open(addressOf(screen, props), options),
    /** Starts it with a section of the gallery of components. */
    openGallery: (section: string, options?: OpenOptions) => open(`/?gallery=${section}`, options),

    /** These three find by the whole name or text. */
    button,
    text,
    tab,
    /** For a text that a covered screen has too. Buttons and tabs are found in front anyway. */
    textInFront: (shown: string | RegExp) =>
      text(shown).and(page.locator(':not(section[aria-hidden] *)')),
    /** What the gallery shows under this name. */
    sample: (name: string) => text(name).locator('xpath=..'),
    /** Unlike `click`, this and the three below never come so soon that they count as a double tap. */
    tap,
    press: (name: string | RegExp) => tap(button(name)),
    pressTab: (name: string | RegExp) => tap(tab(name)),
    /** Presses the arrow of the screen in front. */
    pressBack: () => tap(button('Quay lại').filter({visible: true}).last()),
    /** The browser's back button. Its history follows a moment after a screen has begun to move. */
    async goBack() {
      await atRest(page);
      await page.goBack();
    },
    /** Waits until this text is shown somewhere. */
    see: (shown: string | RegExp) =>
      expect(text(shown).filter({visible: true}).first()).toBeVisible(),
    /** Waits until this screen has been reported as shown, whatever it draws. */
    reached: (screen: RegisteredId) => events.logged('screen_view', {screen_name: screen}),

    /** Presses what opens the picker, and picks these files. */
    async pickFiles(press: () => Promise<unknown>, files: Parameters<Page['setInputFiles']>[1]) {
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press()]);
      await chooser.setFiles(files);
    },
    /** Stops the timers of a page whose clock is installed; `page.clock.runFor` moves them on. */
    async stopClock() {
      // The clock can't be stopped in the past, and it runs on until the request arrives.
      for (let lead = 100; ; lead *= 2) {
        const now = await page.evaluate(() => Date.now());
        try {
          return await page.clock.pauseAt(now + lead);
        } catch (error) {
          if (!String(error).includes('to the past')) throw error;
        }
      }
    },
    /** Closing what lies over a root goes back in the history: a reload would collide with that. */
    backAtRoot: () => page.waitForFunction(() => !history.state?.level),
    /** The slices of the store as the phone has saved them. */
    saved: () =>
      page.evaluate(() => {
        const [others, signIn] = ['CENTRAL_STORE_OTHERS', 'CENTRAL_STORE'].map(
          key => JSON.parse(localStorage.getItem(key) ?? '{}').slices,
        );
        return signIn && {...others, ...signIn};
      }),
    /** All that the phone keeps, as one text. */
    kept: () => page.evaluate(() => JSON.stringify(localStorage)),
  };
}
