/*
 * Chooses the largest scrolling box, a start point and a direction inside the page, lets the
 * finger swipe there, then polls for movement. The flag stays in a page object reached through a
 * handle, since the scroll listener that sets it runs there.
 */
import {expect} from '@playwright/test';
import type {App} from './app';
import type {Point} from './rest';

const WAY = 100;

/** Swipes once over the page in front, if it scrolls, and sees it follow the finger. */
export async function swipeOnPage({page, finger}: App) {
  const swipe = await page.evaluateHandle(way => {
    const area = ({clientWidth, clientHeight}: Element) => clientWidth * clientHeight;
    const largest = (all: Element[]) => all.sort((one, other) => area(other) - area(one))[0];
    // With a way of 100, a box 800 high needs content above 900.
    const scrolls = (element: Element) =>
      element.scrollHeight > element.clientHeight + way &&
      /auto|scroll/.test(getComputedStyle(element).overflowY) &&
      !element.closest('[aria-hidden=true]');
    const holds = (element: Element) => getComputedStyle(element).touchAction === 'none';

    const list = largest([...document.querySelectorAll('div')].filter(scrolls));
    if (!list || area(list) === 0) return null;
    // The finger comes down on what is likeliest to hold the page. Only a slider may.
    const start = largest([...list.querySelectorAll(':not(input)')].filter(holds)) ?? list;
    if (start !== list) start.scrollIntoView({block: 'center'});

    // Measured after `scrollIntoView`, which may have moved both boxes.
    const view = list.getBoundingClientRect();
    const {left, right, top, bottom} = start.getBoundingClientRect();
    const x = (left + right) / 2;
    // Only the visible part counts: 100 to 2000 in a view of 0 to 800 gives 450.
    const y = (Math.max(top, view.top) + Math.min(bottom, view.bottom)) / 2;
    // A chat is a list that lies upside down.
    const isTurned = getComputedStyle(list).transform.includes('-1');
    // At scrollTop 0 a plain list is pushed up, a turned one down; once scrolled, each goes back.
    const isDownward = list.scrollTop > 0 !== isTurned;
    const swipe = {
      from: [x, y] as Point,
      to: [x, isDownward ? y + way : y - way] as Point,
      hasScrolled: false,
    };
    const watch = () => {
      const before = list.scrollTop;
      list.addEventListener('scroll', () => {
        swipe.hasScrolled ||= list.scrollTop !== before;
      });
    };
    // Reading the position at touch keeps earlier scrolling from counting.
    addEventListener('touchstart', watch, {capture: true, once: true, passive: true});
    return swipe;
  }, WAY);

  // A snapshot, so the poll below asks the handle again.
  const way = await swipe.jsonValue();
  if (!way) return;
  await finger.swipe(way.from, way.to);
  await expect
    .poll(
      () => swipe.evaluate(swipe => swipe?.hasScrolled),
      `the page follows a finger at ${way.from}`,
    )
    .toBe(true);
}
