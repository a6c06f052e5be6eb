// What the journeys through the shop have in common.
import {expect} from '@playwright/test';
import type {App} from '../support/app';

/** The cards that are drawn. A list draws only those near the screen. */
export const cardsOf = ({page}: App) => page.getByRole('link').filter({hasText: 'Đã bán '});

export const someProducts = (count: number, name = 'Món') =>
  Array.from({length: count}, (_, index) => ({
    id: 1001 + index,
    name: `${name} ${index + 1}`,
    price: 50000,
  }));

/** Opens the shop's tab, without the proposal to review a purchase. */
export async function openShop(app: App) {
  await app.calls.answer(/GET \S*reviews\/ecom\?/, null);
  await app.open();
  await app.pressTab(/Mua sắm/);
}

/** Scrolls the list in the middle of the screen down until the check passes. */
export async function scrollUntil({page}: App, check: () => unknown, step = 500) {
  await page.mouse.move(195, 700);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await check();
  }).toPass({intervals: [100]});
}

export const scrollTo = (app: App, text: string, step?: number) =>
  scrollUntil(app, () => expect(app.text(text).first()).toBeInViewport({timeout: 300}), step);
