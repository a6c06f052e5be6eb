// Android draws its status bar and its buttons over the application. A browser can leave them free too.
import type {Page} from '@playwright/test';

const BARS = {top: 32, bottom: 48};

/** From the next start on, the page has the insets of an Android phone with three buttons. */
export async function addSystemBars(page: Page) {
  const {top, bottom} = BARS;
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setSafeAreaInsetsOverride', {
    insets: {top, topMax: top, bottom, bottomMax: bottom},
  });
}

/**
 * The controls in front that lie under a bar, by name and place. A list is at its end, where nothing
 * more of it can be scrolled out from under the bar.
 */
export const underSystemBars = (page: Page) =>
  page.evaluate(async ({top, bottom}) => {
    const ROLES = ['button', 'link', 'tab', 'switch', 'radio', 'checkbox', 'slider'];
    const CONTROLS = `button, a[href], input, textarea, iframe, ${ROLES.map(role => `[role=${role}]`)}`;
    const PAGES_OF_A_LIST = 5;
    const SLACK = 4;
    const LARGE = 150;

    // A screen that lies on its side in a window has other edges on a phone.
    const isInFront = (element: Element) =>
      !element.closest('[aria-hidden=true], [style*="rotate(90deg)"]');
    const lists = [...document.querySelectorAll('div')].filter(
      element =>
        element.scrollHeight > element.clientHeight + 1 &&
        /auto|scroll/.test(getComputedStyle(element).overflowY) &&
        isInFront(element),
    );
    const hasMore = (list: Element) =>
      list.scrollTop + list.clientHeight < list.scrollHeight - 1 && list.clientHeight > 0;
    for (let page = 0; page < PAGES_OF_A_LIST && lists.some(hasMore); page++) {
      for (const list of lists) list.scrollTop = list.scrollHeight;
      await new Promise(resolve => setTimeout(resolve, 50));
    }

    const bars = [
      {from: 0, to: top, canLeave: (list: Element) => list.scrollTop > 0},
      {from: innerHeight - bottom, to: innerHeight, canLeave: hasMore},
    ];
    function isCovered(control: Element) {
      const box = control.getBoundingClientRect();
      // A film, or the ground beside a sheet, can be tapped elsewhere.
      const isGround = box.height > LARGE && !control.textContent && control.tagName !== 'IFRAME';
      if (isGround || !isInFront(control)) return false;
      const x = (Math.max(box.left, 0) + Math.min(box.right, innerWidth)) / 2;
      return bars.some(({from, to, canLeave}) => {
        const start = Math.max(box.top, from);
        const end = Math.min(box.bottom, to);
        if (end - start <= SLACK || lists.some(one => one.contains(control) && canLeave(one)))
          return false;
        return control.contains(document.elementFromPoint(x, (start + end) / 2));
      });
    }
    return [...document.querySelectorAll(CONTROLS)].filter(isCovered).map(control => {
      const name = control.ariaLabel || control.textContent || control.tagName;
      const {top, bottom} = control.getBoundingClientRect();
      return `${name.slice(0, 60)}: ${Math.round(top)} to ${Math.round(bottom)}`;
    });
  }, BARS);
