// How long a tap takes to show, and how much memory is in use.
import type {CDPSession, Locator, Page} from '@playwright/test';

/** From the touch until a frame shows the expected element, measured inside the page. */
export const timeUntilShown = (page: Page, pressed: string, expected: string) =>
  page.evaluate(
    async ([pressed, expected]) => {
      const shown = (selector = '') =>
        [...document.querySelectorAll<HTMLElement>(selector)].find(element =>
          element.checkVisibility({visibilityProperty: true}),
        );
      const control = shown(pressed);
      if (!control) throw new Error(`There is no ${pressed}`);
      if (shown(expected)) throw new Error(`${expected} is there already`);
      // Looking at every frame would make the page draw frames that it doesn't need.
      const appearance = new Promise<void>((resolve, reject) => {
        const changes = new MutationObserver(() => {
          if (!shown(expected)) return;
          changes.disconnect();
          resolve();
        });
        changes.observe(document.body, {subtree: true, childList: true, attributes: true});
        setTimeout(reject, 10_000, new Error(`${expected} never came`));
      });
      const start = performance.now();
      control.click();
      await appearance;
      await new Promise(requestAnimationFrame);
      // The first task after the frame: a timer would wait for work that the frame didn't need.
      await scheduler.postTask(() => {}, {priority: 'user-blocking'});
      return performance.now() - start;
    },
    [pressed, expected],
  );

export const tab = (name: string) => `[role="tab"][aria-label^="${name}"]`;
export const selectedTab = (name: string) => `${tab(name)}[aria-selected="true"]`;
export const button = (name: string) => `[role="button"][aria-label="${name}"]`;

/** A selector for an element that only a locator can find. */
export async function mark(element: Locator, name: string) {
  await element.evaluate((found, name) => found.setAttribute('data-mark', name), name);
  return `[data-mark="${name}"]`;
}

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;
export const ms = (time: number) => `${Math.round(time)} ms`;

export async function heapAfterCollection(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
}

export const growth = (before: number, after: number) =>
  `${before.toFixed(1)} MB, then ${after.toFixed(1)} MB`;
