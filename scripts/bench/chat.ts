// A conversation of 2,000 messages.
import type {Page} from '@playwright/test';
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';

const MESSAGES = 2000;
const OLDER_PAGES = 5;
/**
 * Matches a row that has the attribute, whatever its value.
 */
const MESSAGE = '[aria-busy]';

async function openLongChat(bench: Bench) {
  const {service} = bench;
  const person = await service.newUser();
  const {data} = await service.post('/api/conversations/create', {userId: [2]}, person);
  // One after the other, so that the numbers in the texts follow the order of sending and the
  // newest message is number 2000.
  for (let count = 1; count <= MESSAGES; count += 1) {
    const message = {conversationId: data.id, messageText: `Tin nhắn thứ ${count}`};
    await service.post('/api/chats/create', message, person);
  }
  const {page, openScreen} = await openPhone(bench, person);
  await openScreen(Screens.Chat, {conversationId: data.id, receivers: [{id: 2}]});
  await page.getByText(`Tin nhắn thứ ${MESSAGES}`).waitFor();
  await page.waitForTimeout(3000);
  return page;
}

/** How far the oldest message in view moves, at most, when the page before it arrives. */
async function shiftByOlderPages(page: Page) {
  const held: (() => void)[] = [];
  // Keeps back each request for older messages and stores the function that lets it go on. The
  // position can so be read while the list waits, and again once the page is in.
  await page.route(/chats\/list/, route => void held.push(() => route.fallback()));
  let longest = 0;
  for (let pages = 1; pages <= OLDER_PAGES; pages += 1) {
    await page.mouse.move(195, 400);
    // The wheel turns until the list asks for a page. The mouse was moved over the list first,
    // because the wheel acts on what is under it.
    while (held.length === 0) await page.mouse.wheel(0, -200);
    await page.waitForTimeout(500);
    // Pages hold 20 messages: in the first round 1981 is the oldest one loaded and 1980 comes with
    // the next page; in the fifth they are 1901 and 1900. The text is matched in part, so the
    // numbers must keep four digits: 199 would also find 1990 to 1999.
    const oldest = page.getByText(`Tin nhắn thứ ${MESSAGES - pages * 20 + 1}`);
    const before = await oldest.boundingBox();
    held.shift()?.();
    await page.getByText(`Tin nhắn thứ ${MESSAGES - pages * 20}`).waitFor({state: 'attached'});
    const after = await oldest.boundingBox();
    longest = Math.max(longest, Math.abs((after?.y ?? 0) - (before?.y ?? 0)));
  }
  return longest;
}

async function changesWhileTyping(page: Page) {
  await page.waitForTimeout(1000);
  // The rows present now are observed, not the list around them, so a new row does not count but a
  // change inside an old one does. The array stays in the page, and the handle reads it after the
  // typing.
  const seen = await page.evaluateHandle(selector => {
    const changes: MutationRecord[] = [];
    const observer = new MutationObserver(records => changes.push(...records));
    const all = {subtree: true, childList: true, attributes: true, characterData: true};
    for (const message of document.querySelectorAll(selector)) observer.observe(message, all);
    return changes;
  }, MESSAGE);
  await page
    .getByRole('textbox', {name: 'Tin nhắn'})
    .pressSequentially('Chào chị, chị khoẻ không?');
  return seen.evaluate(changes => changes.length);
}

/** The number of the frame after the tap that shows the message. */
const frameOfSent = (page: Page) =>
  page.evaluate(async () => {
    // Clicking and counting happen in one call, so no round trip to the page adds frames. The
    // callback runs before its frame is painted, so 1 is the best possible result; 600 means that
    // the message did not appear in time.
    document.querySelector<HTMLElement>('[aria-label="Gửi tin nhắn"]')?.click();
    const isShown = () =>
      [...document.querySelectorAll('[aria-busy]')].some(row =>
        row.textContent?.includes('Chào chị'),
      );
    let frames = 0;
    do {
      await new Promise(requestAnimationFrame);
      frames += 1;
    } while (!isShown() && frames < 600);
    return frames;
  });

export async function measureChat(bench: Bench): Promise<Row[]> {
  const page = await openLongChat(bench);
  const shift = await shiftByOlderPages(page);
  // Back down to the newest messages after the older pages. The order matters further on too: the
  // text typed by changesWhileTyping is the one that frameOfSent sends and looks for.
  await page.mouse.wheel(0, 100_000);
  const changes = await changesWhileTyping(page);
  return [
    ['A sent message shows in frame', String(await frameOfSent(page)), '1'],
    [`Older pages of a chat of ${MESSAGES} move what is in view by`, `${shift} points`, 'none'],
    ['Changes to messages while typing', String(changes), 'none'],
  ];
}
