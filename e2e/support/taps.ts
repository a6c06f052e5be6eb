// The application drops a tap that follows another too soon, and a machine taps faster than a person.
import {setTimeout as pause} from 'node:timers/promises';
import type {Page} from '@playwright/test';

/** In milliseconds: the application's 300, and the time that it may take to get to the tap. */
const BETWEEN_TAPS = 340;

/** Returns a function that waits until the next tap counts. A stopped clock is not waited for. */
export async function watchTaps(page: Page) {
  await page.addInitScript(
    `addEventListener('click', () => { globalThis.lastTap = performance.now(); }, true)`,
  );
  // A page that is just being replaced has no last tap.
  const timeLeft = () =>
    page
      .evaluate<number>(`globalThis.lastTap + ${BETWEEN_TAPS} - performance.now()`)
      .catch(() => 0);

  return async () => {
    for (let left = await timeLeft(), before = 0; left > 0 && left !== before; ) {
      await pause(left);
      [before, left] = [left, await timeLeft()];
    }
  };
}
