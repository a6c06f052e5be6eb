// A phone whose processor is slowed four times, on a local service.
import type {Browser} from '@playwright/test';
import {addressOf} from '../../e2e/support/app';
import {phone} from '../../e2e/support/phone';
import {type LocalService, type Person, savedStore} from '../../e2e/support/service';

const SLOWER = 4;

/** What is measured, its value, and the aim. */
export type Row = [string, string, string];

export type Bench = {browser: Browser; service: LocalService};
export type Phone = Awaited<ReturnType<typeof openPhone>>;

export async function openPhone({browser, service}: Bench, person?: Person) {
  const page = await (await browser.newContext(phone)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  // The day's bubble ad and the proposal to review a purchase would cover the page.
  await page.route(/shops\/ads\/bubble|reviews\/ecom\?/, route =>
    route.fulfill({json: {status: 0}}),
  );
  // The loader of these scripts wraps functions in a helper that a page does not know.
  await page.addInitScript('globalThis.__name = value => value');
  if (person) {
    await page.addInitScript(
      store => localStorage.setItem('CENTRAL_STORE', store),
      savedStore(person),
    );
  }
  const openScreen = (...screen: Parameters<typeof addressOf>) =>
    page.goto(service.origin + addressOf(...screen));
  return {page, session, openScreen};
}
