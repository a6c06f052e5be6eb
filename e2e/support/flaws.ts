// What no screen may show once it has settled.
import type {Page} from '@playwright/test';
import axe from 'axe-core';

const CONTROLS = [
  ...(['button', 'link', 'tab', 'textbox', 'searchbox'] as const),
  ...(['switch', 'radio', 'checkbox', 'slider'] as const),
];

/** The icons are letters of a font's private area, which a screen reader can't say. */
const NO_NAME = /^[\s\uE000-\uF8FF]*$/;

/** A bar that has a value shows how far somebody has come, and waits for nothing. */
const LOADING =
  '[role=progressbar]:not([aria-valuenow]), [aria-label^="Đang tải"], [aria-busy=true]';

/** Each spinner, placeholder and busy control in view on the screen in front, by the text around it. */
export const stillLoading = (page: Page) =>
  page.locator(LOADING).evaluateAll(all =>
    all.flatMap(sign => {
      const {top, right, bottom, left} = sign.getBoundingClientRect();
      const isInView = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
      const isShown = sign.checkVisibility({opacityProperty: true, visibilityProperty: true});
      if (!isInView || !isShown || sign.closest('[aria-hidden=true]')) return [];
      let around: Element | null = sign;
      while (around && !around.textContent) around = around.parentElement;
      return `at ${Math.round(left)}, ${Math.round(top)} in "${around?.textContent.slice(0, 60)}"`;
    }),
  );

const withoutLooks = (markup: string) =>
  markup.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);

/** The markup of each control in front for which a screen reader has no name. */
export const namelessControls = (page: Page) =>
  CONTROLS.map(role => page.getByRole(role, {name: NO_NAME}))
    .reduce((all, next) => all.or(next))
    .evaluateAll(all => all.map(({outerHTML}) => outerHTML))
    .then(all => all.map(withoutLooks));

/** Pictures and bars without a name, names that lack the words on their control, items of no list. */
const SPOKEN_RULES = [
  'role-img-alt',
  'aria-progressbar-name',
  'label-content-name-mismatch',
  'aria-required-parent',
];

/** What a screen reader would leave out or get wrong: the broken rule and the markup. */
export async function misspoken(page: Page) {
  if (!(await page.evaluate('"axe" in globalThis'))) await page.evaluate(axe.source);
  const options = {
    runOnly: SPOKEN_RULES,
    resultTypes: ['violations'],
    iframes: false,
    preload: false,
  };
  const {violations}: axe.AxeResults = await page.evaluate(
    `axe.run(document, ${JSON.stringify(options)})`,
  );
  return violations.flatMap(({id, nodes}) => nodes.map(({html}) => `${id}: ${withoutLooks(html)}`));
}

const SAYS_NONE =
  /^(Chưa có|Không có|Không tìm thấy|Bạn chưa|Mẹ chưa|Hiện chưa)\s|^0\s?(%|đ|điểm|ngày)?$/;

/** Each text in front that says "none" or "0". It is untrue when nobody could tell. */
export const saysNone = (page: Page) =>
  page
    .getByText(SAYS_NONE)
    .evaluateAll(all =>
      all.flatMap(text =>
        text.checkVisibility({opacityProperty: true, visibilityProperty: true}) &&
        !text.closest('[aria-hidden=true]')
          ? [text.textContent]
          : [],
      ),
    );

/** Returns a list that collects the addresses of the pictures that did not come. */
export function watchPictures(page: Page) {
  const failed: string[] = [];
  page.on('response', answer => {
    if (answer.request().resourceType() !== 'image') return;
    // For an address that it doesn't know, the service may answer with the application's page.
    const isOther = answer.ok() && !answer.headers()['content-type']?.startsWith('image/');
    if (answer.status() >= 400 || isOther) failed.push(answer.url());
  });
  page.on('requestfailed', request => {
    const isGivenUp = request.failure()?.errorText === 'net::ERR_ABORTED';
    if (request.resourceType() === 'image' && !isGivenUp) failed.push(request.url());
  });
  return failed;
}
