import {expect, type Locator} from '@playwright/test';
import type {App} from './app';

/** Scrolls the list in the middle of the screen down until this is in view. */
export async function scrollUntil({page}: App, target: Locator) {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(target).toBeInViewport({timeout: 100});
  }).toPass({intervals: [0]});
}
