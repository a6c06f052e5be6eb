// What every journey starts with: a local service of its own, and a phone on which nothing has run.
//
//   test('a refused like is taken back', async ({app}) => {
//     await app.calls.refuse('POST /like');
//     await app.openScreen(Screens.PostDetail, {postId: 3001});
//     await app.press('Thích');
//     await app.calls.answered('POST /like');
//     await expect(app.button('Thích')).toHaveAttribute('aria-pressed', 'false');
//   });
//
// `app.press` and its kin never tap too soon, and `app.finger`, `app.goBack` and `boxOf` wait until
// screens, sheets and lists have stopped moving. A journey needs no such wait of its own.
//
// A journey fails when one of its pages throws an error that nobody catches.
import {type BrowserContext, test as base, expect} from '@playwright/test';
import {type App, createApp} from './support/app';
import {type LocalService, startLocalService} from './support/service';

export {Screens} from '@/navigation/Screens';
export {WHOLE_SERVICE} from './support/calls';
export {boxOf, middleOf} from './support/finger';
export {atRest} from './support/rest';
export type {Person} from './support/service';
export {type App, expect, type LocalService};

type Fixtures = {
  service: LocalService;
  /** The application on `page`. */
  app: App;
  /** A further phone, for another person. */
  anotherApp: () => Promise<App>;
  /** A journey that provokes an uncaught error takes it out of this list. */
  pageErrors: string[];
};

const collectErrors = (device: BrowserContext, errors: string[]) =>
  device.on('weberror', failure => errors.push(failure.error().stack || failure.error().message));

/** A call that is still being changed when its journey ends is no failure. */
const dropRoutes = (device: BrowserContext) =>
  Promise.all(device.pages().map(page => page.unrouteAll({behavior: 'ignoreErrors'})));

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads from here what a fixture needs
  service: async ({}, use) => {
    const service = await startLocalService({compresses: false});
    await use(service);
    await service.close();
  },
  baseURL: ({service}, use) => use(service.origin),

  pageErrors: [
    async ({context}, use) => {
      const errors: string[] = [];
      collectErrors(context, errors);
      await use(errors);
      await dropRoutes(context);
      expect(errors, 'errors that nobody caught').toEqual([]);
    },
    {auto: true},
  ],

  app: async ({page, service}, use) => use(await createApp(page, service)),

  anotherApp: async ({browser, service, pageErrors}, use) => {
    const devices: BrowserContext[] = [];
    await use(async () => {
      const device = await browser.newContext();
      devices.push(device);
      collectErrors(device, pageErrors);
      return createApp(await device.newPage(), service);
    });
    await Promise.all(devices.map(device => dropRoutes(device).then(() => device.close())));
  },
});
