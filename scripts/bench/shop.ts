// The shop: its tab, a product page, and a list of a thousand products.
import type {Page} from '@playwright/test';
import {url} from '@/api/endpoints';
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {scrollThrough} from './scrolling';
import {button, mark, median, ms, selectedTab, tab, timeUntilShown} from './timing';

const PRODUCTS = 1000;

export async function measureShopTab(bench: Bench): Promise<Row[]> {
  const {page} = await openPhone(bench, await bench.service.knownUser());
  // A heading within the tab, so the time ends when the content is there and not already when the
  // tab is marked as selected.
  const flashSale = '[role="heading"][aria-label="Flash sale"]';
  await page.goto(bench.service.origin);
  // The first visit is not timed: it loads what the five timed returns can then show at once.
  await page.locator(tab('Mua sắm')).click();
  await page.locator(flashSale).waitFor();
  const returns: number[] = [];
  for (let count = 0; count < 5; count += 1) {
    await page.waitForTimeout(1500);
    // Only the way back is of interest, so this time is dropped. Waiting for the selected tab
    // makes sure that the shop has really been left.
    await timeUntilShown(page, tab('Trang chủ'), selectedTab('Trang chủ'));
    await page.waitForTimeout(1500);
    returns.push(await timeUntilShown(page, tab('Mua sắm'), flashSale));
  }
  return [['The shop tab shows what it knew', ms(median(returns)), '100 ms']];
}

/**
 * The words for the number sold tell product cards from other links. The locator looks anew at
 * each use, so it also finds cards that were drawn later.
 */
export const cardsOf = (page: Page) => page.getByRole('link').filter({hasText: 'Đã bán '});

export async function measureProduct(bench: Bench): Promise<Row[]> {
  const {page, openScreen} = await openPhone(bench, await bench.service.knownUser());
  await openScreen(Screens.BestSelling);
  await cardsOf(page).first().waitFor();
  await page.waitForTimeout(5000);

  // Wraps the page's setItem to note the length of each saved cache, then saves as before. It has
  // to be a function with its own this, which is the storage that was called. It lasts as long as
  // the document, so the pages must be opened without a reload.
  const saved = await page.evaluateHandle(() => {
    const lengths: number[] = [];
    const save = Storage.prototype.setItem;
    Storage.prototype.setItem = function (key, text) {
      if (key.endsWith('SERVER_DATA_CACHE')) lengths.push(text.length);
      save.call(this, key, text);
    };
    return lengths;
  });

  // Opens the cards at these places one by one and gives the median time until the awaited button
  // shows. The pauses let the page settle before going back and before the next tap.
  async function openEach(places: number[], awaited: string) {
    const openings: number[] = [];
    for (const place of places) {
      const card = await mark(cardsOf(page).nth(place), `card ${place}`);
      openings.push(await timeUntilShown(page, card, button(awaited)));
      await page.waitForTimeout(1500);
      await page.goBack();
      await page.waitForTimeout(1000);
    }
    return ms(median(openings));
  }
  // Two separate sets, so that the second is still unread when its turn comes.
  const [some, others] = [
    [0, 1, 2, 3, 4],
    [5, 6, 7, 8, 9],
  ];
  // The entries are awaited from top to bottom, and the third depends on it: by then the first two
  // have opened all ten products, and what they read can be shown again.
  const rows: Row[] = [
    ['Opening the page of a new product', await openEach(some, 'Chia sẻ'), '100 ms'],
    ["Until it shows the service's answer", await openEach(others, 'Xem ảnh 1'), ''],
    [
      'Until it shows a product that was read before',
      await openEach([...some, ...others], 'Xem ảnh 1'),
      '100 ms',
    ],
  ];
  // Leaves time for saves that come after the last opening, before the lengths are read.
  await page.waitForTimeout(4000);
  const lengths = await saved.jsonValue();
  const longest = Math.round(Math.max(...lengths) / 1000);
  const writes = `${lengths.length} times, at most ${longest},000 characters`;
  return [...rows, ['What was read meanwhile is saved', writes, '500,000 characters']];
}

export async function measureProducts(bench: Bench): Promise<Row[]> {
  const phone = await openPhone(bench, await bench.service.knownUser());
  const {page} = phone;
  let products = 0;
  // The offset of the latest request says how many products the list already had when it asked for
  // more.
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url());
    if (pathname.endsWith(url.bestSellingProducts)) products = Number(searchParams.get('offset'));
  });
  await phone.openScreen(Screens.BestSelling);
  await cardsOf(page).first().waitFor();
  await page.waitForTimeout(3000);

  // Some cards hold more than others, and a ticker runs on the tab below.
  const countNodes = () =>
    page.evaluate(
      () => document.querySelectorAll(':not([role=link] *, section[aria-hidden] *)').length,
    );
  // Runs in the list before anything is compared, so that the nodes are counted once it is well
  // under way; the frames of this part are dropped. The second run goes on to an offset of 1100,
  // which makes the thousand products of the table.
  await scrollThrough(phone, () => products >= 100);
  const nodes = await countNodes();
  const frames = await scrollThrough(phone, () => products >= 100 + PRODUCTS);
  return [
    [`Frames over 50 ms while scrolling past ${PRODUCTS} products`, frames, '1 in 1,000'],
    [
      'Nodes around the cards before and after that',
      `${nodes}, then ${await countNodes()}`,
      'the same',
    ],
  ];
}
