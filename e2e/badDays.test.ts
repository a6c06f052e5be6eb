// A service that is away or slow, a device that keeps nothing, and a saved state that can't be read:
// what can go on goes on.
import assert from 'node:assert/strict';
import {it} from 'node:test';
import type {Page, Route} from 'playwright-core';
import {startApplication} from './harness';
import {newUser, signInAsDemoUser} from './newUser';

/**
 * One application serves all the tests here, and the runner takes them in order. Errors pile up in
 * app.errors until the last test looks at them.
 */
const app = startApplication();

/**
 * Matches by path segment, so a page's own address such as /?gallery=Html still loads while the
 * service is cut off.
 */
const SERVICE = /\/(api|vendor|socket\.io)\//;
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const seeLogin = (page: Page) => page.getByPlaceholder('Nhập số điện thoại').waitFor();
const seeHome = (page: Page) =>
  page.getByRole('tab', {name: 'Trang chủ', selected: true}).waitFor();

/** A page that is ready to start the application, so that the test can spoil something before. */
const prepare = (stored = {}) => app.open({path: '/dev/codes', stored});
const start = (page: Page, path = '/') => page.goto(app.origin + path);

it('starts without the service, and says so when she wants something of it', async () => {
  const page = await prepare();
  // The route has to stand before the page loads, or the first requests would still get through.
  // Aborting looks like a network failure, not an answer with an error in it.
  await page.route(SERVICE, route => route.abort());
  await start(page);
  await seeLogin(page);
  await page.getByPlaceholder('Nhập số điện thoại').fill('0912345678');
  await button(page, 'TIẾP TỤC').click();
  await page.getByText('Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau!').waitFor();
  // The page is not loaded again: the number stays typed, and the same button must work once the
  // service is back.
  await page.unroute(SERVICE);
  await button(page, 'TIẾP TỤC').click();
  await page.getByText('Nhập mã gồm 6 chữ số').waitFor();
});

it('offers to try again when the application itself did not arrive', async () => {
  const page = await prepare();
  // The page itself still arrives, so the message and its button must come from something that
  // does not need this script.
  const code = /\/index-.*\.js/;
  await page.route(code, route => route.abort());
  await start(page);
  await page.getByText('Chưa mở được ứng dụng.').waitFor();
  await page.unroute(code);
  await button(page, 'Thử lại').click();
  await seeLogin(page);
  // isVisible answers at once without waiting, which is enough here because the login has already
  // been seen.
  assert.equal(await button(page, 'Thử lại').isVisible(), false);
});

it('does not wait for a slow service to show the home tab', async () => {
  const page = await prepare((await newUser(app.origin, {status: 'success'})).stored);
  // A handler that neither continues nor aborts leaves the request hanging, so a home tab that
  // waited for any answer would time out here.
  await page.route(SERVICE, () => {});
  await start(page);
  await seeHome(page);
});

it('keeps the busy box over the screen for as long as the service thinks', async () => {
  const page = await app.open();
  // The promise below runs its callback at once, so answer is already resolve when the route is
  // set. This first function only gives the variable a value and a type.
  let answer = (_route: Route) => {};
  const asked = new Promise<Route>(resolve => {
    answer = resolve;
  });
  await page.route('**/createOtp*', route => answer(route));
  await page.getByPlaceholder('Nhập số điện thoại').fill('0912345678');
  // The second click tries to send the request twice. A promise settles once, so a second route
  // would never be continued.
  await button(page, 'TIẾP TỤC').dblclick();
  const route = await asked;
  const busyBox = page.getByRole('progressbar');
  await busyBox.waitFor();
  // Escape and the way back would close an ordinary box. The request is still held here, so this
  // one has to survive both.
  await page.keyboard.press('Escape');
  await page.goBack();
  assert.equal(await busyBox.isVisible(), true);
  await route.continue();
  await page.getByText('Nhập mã gồm 6 chữ số').waitFor();
  await busyBox.waitFor({state: 'detached'});
});

it('offers to try again when the code of a screen did not arrive', async () => {
  const page = await prepare((await newUser(app.origin, {status: 'success'})).stored);
  const code = /(VerifyPhoneNumber|HtmlContent)-.*\.js/;
  await page.route(code, route => route.abort());
  await start(page, '/?screen=verify_phone_number');
  await button(page, 'Thử lại').waitFor();
  await page.unroute(code);
  await button(page, 'Thử lại').click();
  await button(page, 'Gửi mã').waitFor();

  // Going to a new address loads the application afresh, so its code is asked for again and the
  // block takes effect. This time the text must be readable although that code stays away.
  await page.route(code, route => route.abort());
  await start(page, '/?gallery=Html');
  await page.getByText('Dành cho mẹ mang thai và cho con bú.').waitFor();
});

it('starts anew from a damaged saved state, and keeps the next one', async () => {
  // This is valid JSON with wrong contents: a login without a user, a number, a string and a null
  // where slices belong. Parsing succeeds, so a check for broken JSON alone would not catch it.
  const slices = '{"app":{"user":null,"isLogin":true},"onBoarding":5,"courses":"x","cart":null}';
  const page = await app.open({stored: {CENTRAL_STORE: `{"slices":${slices}}`}});
  await signInAsDemoUser(page);
  // Signing in has written a new state over the damaged one. Home without another login shows that
  // it was kept and can be read.
  await page.reload();
  await seeHome(page);
});

it('works where the browser keeps nothing, and where no room is left', async () => {
  const forbidden = await prepare();
  // The script runs before the page's own scripts at the next navigation, so even the first touch
  // of localStorage throws.
  await forbidden.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('', 'SecurityError');
      },
    }),
  );
  await start(forbidden);
  await button(forbidden, 'Bỏ qua').click();
  await seeHome(forbidden);

  const full = await prepare((await newUser(app.origin, {status: 'success'})).stored);
  await full.evaluate(() => {
    // Tries 4,194,304 characters, then half as many, down to 1. A piece that does not fit throws
    // and is skipped, and the smaller ones fill the gap. The user's state was stored before, so it
    // has to remain readable.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler ${size}`, 'x'.repeat(size));
      } catch {}
    }
  });
  await start(full);
  await seeHome(full);
  await full.reload();
  await seeHome(full);
});

it('opens one screen for three taps, and takes a tap after a hasty way back', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=Html', stored});
  const link = page.getByText('/question/show/123.html', {exact: true});
  await link.hover(); // Waits until it is in its place.
  const {x, y} = (await link.boundingBox()) ?? {x: 0, y: 0};
  // Raw mouse clicks don't wait for the link to be free, as link.click() would. All three land on
  // the same spot, even if a screen is already sliding over it.
  for (const _ of [1, 2, 3]) await page.mouse.click(x + 5, y + 5);
  await link.waitFor({state: 'hidden'});
  await page.goBack();

  // This click needs the link in view, so a single step back must have been enough. With three
  // screens opened, two would still cover it.
  await link.click();
  // Waits just until the new screen has its entry in the history, so that Escape comes as early as
  // it can. The tap after it must still open the screen.
  await page.waitForFunction(() => history.state?.level === 2);
  await page.keyboard.press('Escape');
  await link.click();
  await link.waitFor({state: 'hidden'});
  await page.goBack();
  await link.waitFor();
});

it('raised no error on the way', () => assert.deepEqual(app.errors, []));
