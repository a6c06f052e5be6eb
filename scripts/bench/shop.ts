// The shop: its tab, a product page, and a list of a thousand products.
import {url} from '@/api/endpoints';
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {scrollThrough} from './scrolling';
import {button, mark, median, ms, selectedTab, tab, timeUntilShown} from './timing';

const PRODUCTS = 1000;

export async function measureShopTab(bench: Bench): Promise<Row[]> {
  const {page} = await openPhone(bench, await bench.service.knownUser());
  const flashSale = '[role="heading"][aria-label="Flash sale"]';
  await page.goto(bench.service.origin);
  await page.locator(tab('Mua sắm')).click();
  await page.locator(flashSale).waitFor();
  const returns: number[] = [];
  for (let count = 0; count < 5; count += 1) {
    await page.waitForTimeout(1500);
    await timeUntilShown(page, tab('Trang chủ'), selectedTab('Trang chủ'));
    await page.waitForTimeout(1500);
    returns.push(await timeUntilShown(page, tab('Mua sắm'), flashSale));
  }
  return [['The shop tab shows what it knew', ms(median(returns)), '100 ms']];
}

export async function measureProducts(bench: Bench): Promise<Row[]> {
  const phone = await openPhone(bench, await bench.service.knownUser());
  const {page} = phone;
  let products = 0;
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url());
    if (pathname.endsWith(url.bestSellingProducts)) products = Number(searchParams.get('offset'));
  });
  await phone.openScreen(Screens.BestSelling);
  const card = await mark(page.getByRole('link').filter({hasText: 'Đã bán '}).first(), 'card');
  await page.waitForTimeout(3000);

  const openings: number[] = [];
  for (let count = 0; count < 7; count += 1) {
    openings.push(await timeUntilShown(page, card, button('Xem ảnh 1')));
    await page.waitForTimeout(1500);
    await page.goBack();
    await page.waitForTimeout(1000);
  }

  const countNodes = () => page.evaluate(() => document.querySelectorAll('*').length);
  await scrollThrough(phone, () => products >= 100);
  const nodes = await countNodes();
  const frames = await scrollThrough(phone, () => products >= 100 + PRODUCTS);
  return [
    ['Opening a product that was read before', ms(median(openings)), '100 ms'],
    [`Frames over 50 ms while scrolling past ${PRODUCTS} products`, frames, '1 in 1,000'],
    ['Nodes of the page before and after that', `${nodes}, then ${await countNodes()}`, 'the same'],
  ];
}
