// The first screen of the shop.
import {atRest, expect, Screens, test} from '../fixtures';
import {boxOf} from '../support/finger';
import {cardsOf, openShop, scrollTo, scrollUntil, someProducts} from './shop';

const SECTIONS = [
  'getBanner?location=137',
  'getBanner?location=134',
  'ecHome/getMenu',
  'shops/flashSales?',
  'product-best-sale',
  'category-most-search',
  'ads/box-category',
  'shops/menu',
  'shops/categories',
];

test('opens with all its sections, and a pull reads them anew but not the products', async ({
  app,
  page,
}) => {
  await app.calls.fail('location=135');
  await app.calls.answer('carts/countProduct', 100);
  await openShop(app);
  await app.see('99+');
  await expect(app.text('Xem ngay')).toHaveCount(2);
  await app.events.logged('vml_ad_impression', {box_name: 'banner 135', ad_id: 'null'});
  await app.events.logged('vml_ad_impression', {box_name: 'banner_137'});
  await app.events.logged('view_item_list', {item_list_name: 'Trang chủ mua sắm>>Flash sale'});
  const first = await boxOf(page.getByRole('link', {name: 'Flash sale', exact: true}).first());
  const second = await boxOf(page.getByRole('link', {name: 'Dưới 99k', exact: true}).first());
  expect([second.x, second.y > first.y]).toEqual([first.x, true]);

  for (const path of [...SECTIONS, 'shops/category/1?']) await app.calls.answered(path);
  await app.finger.pullDown();
  for (const path of SECTIONS) await app.calls.sent(path, 2);
  expect(app.calls.all('shops/category/')).toHaveLength(1);

  await page.keyboard.press('Escape');
  await expect(app.tab('Trang chủ', {selected: true})).toBeVisible();
});

test('its banners turn only while she is there', async ({app, page}) => {
  await openShop(app);
  const dots = await page
    .getByRole('img', {name: /^Ảnh \d\/\d$/})
    .first()
    .elementHandle();
  const place = () => dots?.getAttribute('aria-label');
  const first = await place();
  await expect.poll(place).not.toBe(first);
  await app.pressTab('Thông báo');
  await atRest(page);
  const left = await place();
  // A banner stays for five seconds.
  await page.waitForTimeout(7000);
  expect(await place()).toBe(left);
  await app.pressTab('Mua sắm');
  await expect.poll(place).not.toBe(left);
});

test('reports the rows of products only once they have been in view', async ({app}) => {
  await openShop(app);
  await app.events.logged('vml_ad_impression', {box_name: 'banner_137'});
  expect(app.events.named('view_item_list').map(({box_name}) => box_name)).not.toContain(
    'Top bán chạy',
  );
  await app.finger.scroll(650);
  await app.events.logged('view_item_list', {item_list_name: 'Trang chủ mua sắm>>Top bán chạy'});
  await app.events.logged('vml_ad_impression', {box_name: 'Sữa và ăn dặm', position: 7});
  await app.events.logged('view_category_list');

  await app.page
    .getByRole('link')
    .filter({hasText: /^2.* Đã bán$/})
    .click();
  await app.reached(Screens.SearchesCategories);
  await app.events.logged('select_category', {items: [expect.objectContaining({index: 1})]});
});

test('pages through a category without growing, and goes back up at a press on its tab', async ({
  app,
  page,
}) => {
  await openShop(app);
  const nodesAt = async (offset: number) => {
    await scrollUntil(
      app,
      () => expect(app.calls.all(`category/1?limit=20&offset=${offset}&`)).toHaveLength(1),
      1500,
    );
    return page.locator('*').count();
  };
  const early = await nodesAt(40);
  await nodesAt(100);
  expect(await nodesAt(160)).toBeLessThan(early + 300);

  await app
    .tab(/Mua sắm/)
    .filter({visible: true})
    .click();
  await expect(app.text('Xem ngay').first()).toBeInViewport();
});

test('turns a coming flash sale into a running one, and then into none, when the service does', async ({
  app,
  page,
}) => {
  await page.clock.install();
  const now = Math.floor(Date.now() / 1000);
  const products = someProducts(2).map(one => ({
    ...one,
    flashSale: {productTotal: 9, productNumberBuy: 2},
  }));
  const sale = {startTime: now + 600, endTime: now + 1200, products};
  await app.calls.answer('shops/flashSales?', null);
  await app.calls.answer('flashSales/coming', sale);
  await openShop(app);
  await app.see('Bắt đầu trong');
  await expect(app.text('Còn 7')).toHaveCount(0);

  // The phone's clock is a little fast.
  await page.clock.fastForward(601_000);
  await app.calls.answered('flashSales/coming', 2);
  await app.see('Bắt đầu trong');
  await expect(app.text('Còn 7')).toHaveCount(0);
  await app.calls.answer('shops/flashSales?', sale);
  await page.clock.fastForward(4000);
  await expect(app.text('Còn 7')).toHaveCount(2);

  await app.calls.answer('shops/flashSales?', null);
  await app.calls.answer('flashSales/coming', null);
  await page.clock.fastForward(610_000);
  await expect(app.text('Món 1')).toHaveCount(0);
});

test('leads through the menu of all categories to the page of one, and keeps the menu', async ({
  app,
  page,
}) => {
  await openShop(app);
  await scrollTo(app, 'Tất cả danh mục');
  await app.text('Tất cả danh mục').click();
  await app.tab('Thời trang bé').filter({visible: true}).last().click();
  await page.getByRole('link', {name: 'Bao tay'}).click();
  await expect(page.getByRole('heading', {name: 'Bao tay'})).toBeVisible();
  const {body} = await app.calls.sent('POST shops/searches');
  expect(body.data).toEqual({
    categoryId: 323,
    filters: {},
    sorts: {position: 'desc'},
    limit: 20,
    offset: 0,
  });

  await app.goBack();
  await expect(page.getByRole('link', {name: 'Áo khoác', exact: true})).toBeVisible();
  await app.goBack();
  app.calls.forget();
  await app.text('Tất cả danh mục').click();
  await app.see('Sữa dê');
  await app.calls.none('shops/categories');
});

test('opens a product, and proposes the review of a purchase', async ({app}) => {
  await app.calls.answer(/GET \S*reviews\/ecom\?/, null, {times: 1});
  await app.open();
  await app.pressTab(/Mua sắm/);
  await cardsOf(app).first().click();
  await app.reached(Screens.ProductDetail);
  await app.goBack();
  await app.reached(Screens.ModalReviewProductEc);
});
