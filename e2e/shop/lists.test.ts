// The shop's plain lists: the flash sale, the best sellers, rankings and the search.
import {expect, Screens, test} from '../fixtures';
import {cardsOf, scrollTo, scrollUntil, someProducts} from './shop';

/**
 * These journeys scroll through lists that load page by page, and tell from the recorded requests
 * which pages were asked for and how often. Failures, delays and odd replies are set up before the
 * screen opens or before the scroll that needs them, and the function handed back lifts them
 * again. Scrolling is repeated until a check passes, since a list draws only the cards near the
 * screen.
 */
const END = 'Đã cuộn xuống cuối trang';

test('starts a flash sale on time, and keeps it when a further page fails', async ({app, page}) => {
  await page.clock.install();
  // In seconds, unlike the clock of the browser: the sale begins 600 seconds from now, and the
  // leap of 610 000 milliseconds below lands 10 seconds past that.
  const start = Math.floor(Date.now() / 1000) + 600;
  // With an empty answer for the running sale, the screen has only the coming one to show. This is
  // lifted before the leap, so that the read after the start finds a sale.
  const letRun = await app.calls.answer('shops/flashSales?', {});
  await app.calls.change<object>('flashSales/coming', sale => ({...sale, startTime: start}));
  // A report that the leap of the clock overtakes would be given up, and sent again.
  const reported = page.waitForEvent('requestfinished', request =>
    Boolean(request.postData()?.includes('flash_sale_page_view')),
  );
  await app.openScreen(Screens.FlashSale);
  await app.see('BẮT ĐẦU SAU');
  await app.events.logged('flash_sale_page_view', {flash_sale_id: 2});
  await reported;

  letRun();
  await page.clock.fastForward(610_000);
  await app.see('KẾT THÚC SAU');
  const mend = await app.calls.fail('flashSales?limit=10&offset=10');
  await scrollTo(app, 'Thử lại');
  mend();
  // The list asks again when its end is left and reached anew.
  await app.finger.scroll(-600);
  await scrollTo(app, END);
  // One report for the whole visit: neither the start of the sale nor the repeated page may add a
  // second.
  expect(app.events.named('flash_sale_page_view')).toHaveLength(1);
});

test('shows a flash sale whose products have gaps', async ({app}) => {
  const [first, second] = someProducts(2);
  await app.calls.change<object>('shops/flashSales?', sale => ({
    ...sale,
    products: [first, null, second, first],
  }));
  await app.openScreen(Screens.FlashSale);
  // A list of patterns checks number and order too: of the four entries, the null and the repeated
  // first product must leave no card.
  await expect(cardsOf(app)).toHaveText([/Món 1/, /Món 2/]);
});

test('does not take a flash sale that could not be read for none', async ({app}) => {
  const mend = await app.calls.cut('shops/flashSales');
  await app.openScreen(Screens.FlashSale);
  await expect(app.button('Thử lại')).toBeVisible();
  mend();
  await app.press('Thử lại');
  await app.see('KẾT THÚC SAU');
});

test('drops the page of best sellers that a pull has overtaken', async ({app, page}) => {
  const asked = (offset: number) => `product-best-sale?limit=20&offset=${offset}&sort=best-seller`;
  // Held before the screen opens, so that the second page is still on its way when the pull starts
  // the list anew.
  const release = await app.calls.hold(asked(20));
  await app.openScreen(Screens.BestSelling);
  await scrollUntil(app, () => expect(app.calls.all(asked(20))).toHaveLength(1));
  // Back to the very top, where a drag downwards counts as a pull. The short timeout lets the next
  // turn of the wheel come soon.
  await scrollUntil(
    app,
    () => expect(app.text('100% chính hãng')).toBeInViewport({ratio: 1, timeout: 300}),
    -9000,
  );
  await app.finger.drag([195, 40], [195, 500]);
  await app.calls.answered(asked(0), 2);
  await expect(page.getByRole('progressbar', {name: 'Đang tải lại'})).toBeHidden();
  release();
  await app.calls.answered(asked(20));
  // Asking for offset 20 a second time shows that the late page was dropped. Had it been added,
  // the list would have gone on from a later offset.
  await scrollUntil(app, () => expect(app.calls.all(asked(20))).toHaveLength(2));
});

test('shows no refused best sellers, whatever came with the refusal', async ({app}) => {
  // Status 0 marks the refusal. The products beside it would make three cards if only the data
  // were looked at.
  await app.calls.reply('product-best-sale', {status: 0, data: {products: someProducts(3)}});
  await app.openScreen(Screens.BestSelling);
  await expect(app.button('Thử lại')).toBeVisible();
  await expect(cardsOf(app)).toHaveCount(0);
});

test('searches when the user pauses, and keeps the results when a search fails', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ProductSearch);
  await app.see('Hãy nhập từ khoá để tìm kiếm sản phẩm!');
  const field = page.getByRole('textbox', {name: 'Tìm kiếm sản phẩm'});
  await field.fill('bim');
  await expect(cardsOf(app).first()).toContainText('Bỉm');
  await app.events.logged('search', {search_term: 'bim', results_count: 20, search_count: '1'});
  // The second request for the same word must go on after the 20 results of the first. Values of a
  // query are text, hence '20'.
  await scrollUntil(app, () => expect(app.calls.all('search=bim')[1]?.query.offset).toBe('20'));

  const mend = await app.calls.fail('search=gau');
  await field.fill('gau bong');
  // The failed search is reported with 0 results, while the cards of the search before it stay.
  await app.events.logged('search', {search_term: 'gau bong', results_count: 0});
  await expect(cardsOf(app).first()).toContainText('Bỉm');
  mend();
  // The field already holds "gau bong", so it needs another text first: filling in the same one
  // again would be no change to search for.
  await field.fill('gau bon');
  await field.fill('gau bong');
  await expect(cardsOf(app).first()).toContainText('Gấu bông');

  await field.fill('xyz');
  await app.see('Không tìm thấy sản phẩm phù hợp!');
});

test('opens the web page of a product that has one of its own', async ({app, page}) => {
  await app.openScreen(Screens.ProductsByCategory, {
    cate: {id: 7, title: 'Phòng của bé', key: '6'},
  });
  const slide = app.text(/^Cầu trượt/).first();
  await scrollUntil(app, () => expect(slide).toBeInViewport({timeout: 300}), 300);
  await app.tap(slide);
  await expect(page.getByRole('heading', {name: /^Cầu trượt/})).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('Giao và lắp tại nhà')).toBeVisible();
  // Checked after the web page has appeared, when a request for the product's details would
  // already have been recorded.
  await app.calls.none('products/v2/');
});

test('ranks the top products of each tab, and asks for one page only', async ({app}) => {
  await app.openScreen(Screens.TopTwentyProduct);
  await expect(app.tab('Tất cả', {selected: true})).toBeVisible();
  await app.pressTab('Sữa và ăn dặm');
  await app.events.logged('view_item_list', {
    item_list_name: 'Top 20 sản phẩm nổi bật>>Sữa và ăn dặm',
  });
  await scrollTo(app, END, 1500);
  // One request for the first tab and one for the second, both at offset 0: reaching the end of
  // the list has asked for no further page.
  expect(app.calls.all('top20/products/').map(({query}) => query.offset)).toEqual(['0', '0']);
});

test('pages through the featured courses until a page is empty, and opens one', async ({
  app,
  page,
}) => {
  // Three courses are fewer than the ten between two offsets, yet the list must still ask at
  // offset 20. Only the empty page there ends it.
  await app.calls.answer('list-course?offset=10', someProducts(3, 'Khoá'));
  await app.calls.answer('list-course?offset=20', []);
  await app.openScreen(Screens.FeaturedCourses);
  await scrollUntil(app, () => expect(app.calls.all('list-course?offset=20')).toHaveLength(1));
  await scrollTo(app, 'Khoá 3');
  await page.getByRole('link', {name: 'Khoá 3'}).click();
  await app.events.logged('select_item', {item_list_name: 'Khoá học nổi bật'});
  await app.reached(Screens.ProductDetail);
});

test('lists the products that the phone remembers as viewed', async ({app, page}) => {
  // Saved in the store before the start, since this list comes from the phone and not from a reply
  // of the service.
  const slices = {productBrowsingHistory: {data: someProducts(2)}};
  await app.openScreen(Screens.ViewedProducts, {}, {slices});
  await expect(page.getByRole('link', {name: 'Món'})).toHaveText([/Món 1/, /Món 2/]);
  await app.button('Mua ngay').first().click();
  await app.reached(Screens.ProductDetail);
});
