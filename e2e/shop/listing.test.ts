// The pages of a category and of a campaign: their header, their orders and their filter.
import {expect, Screens, test} from '../fixtures';
import type {App} from '../support/app';
import {boxOf, middleOf} from '../support/finger';
import {cardsOf} from './shop';

/**
 * These journeys open category and campaign pages and judge them by two things: what is drawn, and
 * the body of the newest product search. Each press of a tab or filter should end in a search, so
 * the checks poll that body until the request has caught up with the press. Numbered waits count
 * searches from the opening of the page, so an extra search in between would shift them. Replies
 * that are held, refused or emptied are arranged before the step that asks for them.
 */
const SEARCH = 'POST shops/searches';
/**
 * Undefined until a first search has been recorded, so a caller that reads a field of it needs a
 * page that has already searched.
 */
const lastSearch = (app: App) => app.calls.all(SEARCH).at(-1)?.body.data;
/**
 * Rounded to whole pixels, so that two readings of an unmoved bar can be compared with toBe.
 */
const barPlace = async (app: App) => Math.round((await boxOf(app.tab('Mới nhất'))).y);

test('keeps the header in place across tabs, and refreshes at every pull of it', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ProductCateByLevel, {cateId: 1});
  await app.press('Thu gọn');
  await expect(page.getByRole('link', {name: 'Máy chế biến'})).toHaveCount(0);
  await expect(cardsOf(app).first()).toBeVisible();
  // Measured only once the links are folded away and a card is drawn, as both can still move the
  // bar.
  const atRest = await barPlace(app);

  await app.finger.drag([100, 330], [100, 180]);
  await expect.poll(() => barPlace(app)).toBeLessThan(atRest - 100);
  const halfWay = await barPlace(app);
  await app.pressTab('Mới nhất');
  await expect.poll(() => lastSearch(app).sorts).toEqual({created_at: 'desc'});
  // Opening the page made the first search and the tab the second. The bar is compared after that
  // answer, because new products could still shift it.
  await app.calls.answered(SEARCH, 2);
  expect(await barPlace(app)).toBe(halfWay);

  await app.pressTab('Mới nhất');
  await expect.poll(() => barPlace(app)).toBe(atRest);
  const indicator = page.getByRole('progressbar', {name: 'Đang tải lại'});
  for (const pull of [1, 2]) {
    // The reply is held so that the indicator stays long enough to be seen. The pulls are searches
    // 3 and 4, and each must start again at offset 0.
    const release = await app.calls.hold(SEARCH);
    await app.finger.drag([100, 160], [100, 400]);
    expect((await app.calls.sent(SEARCH, 2 + pull)).body.data.offset).toBe(0);
    await expect(indicator).toBeInViewport();
    release();
    await expect(indicator).toBeHidden();
  }
});

test('sorts by price in both directions, and reports each under its own name', async ({app}) => {
  await app.openScreen(Screens.LandingPage, {pageId: 3, pageName: 'Đồ chơi', referCouponId: 46});
  await app.see('1/2');
  await app.pressTab('Giá');
  await expect
    .poll(() => lastSearch(app))
    .toMatchObject({landingPageId: 3, referCouponId: 46, sorts: {product_price: 'asc'}});
  // The first press has renamed the tab after its direction, so the second press must look for the
  // new name. The report still says "Giá", with the direction behind it.
  await app.pressTab('Giá tăng dần');
  await expect.poll(() => lastSearch(app).sorts).toEqual({product_price: 'desc'});
  await app.events.logged('view_item_list', {item_list_name: 'Đồ chơi>>Giá|desc'});
});

test('applies a filter, drops choices that are closed, and resets at once', async ({app, page}) => {
  await page.clock.install();
  await app.openScreen(Screens.ProductCateByLevel, {cateId: 1});
  await app.press('Lọc');
  await expect(app.button('Áp dụng')).toBeDisabled();
  const thumb = page.getByRole('slider', {name: 'Giá cao nhất'});
  const [x, y] = await middleOf(thumb);
  await app.finger.drag([x - 10, y], [x - 120, y]);
  await expect(app.button('Áp dụng')).toBeEnabled();
  // The price under the dragged thumb depends on the width of the slider, so it is read from the
  // page instead of being written here as a number.
  const highest = Number(await thumb.getAttribute('aria-valuenow'));
  await page.getByRole('slider', {name: 'Giá thấp nhất'}).press('ArrowRight');
  await app.see('30000đ');
  await app.press('Sữa bột');
  await app.press('Nuvimo');
  await page.clock.runFor(300);
  await app.press('Áp dụng');
  await expect
    .poll(() => lastSearch(app).filters)
    .toEqual({
      rangePrice: {from: 30000, to: highest},
      categoryId: 11,
      attributes: [{attribute: 'brand', attributeValue: ['Nuvimo']}],
    });
  await expect(cardsOf(app).first()).toContainText(/Sữa .* Nuvimo/);

  // Price range, category and brand make 3. Moving both thumbs still counts as one choice.
  await app.press('Lọc(3)');
  await app.press('Từ 4 sao');
  await app.press('Đóng');
  await app.press('Lọc(3)');
  await expect(app.button('Từ 4 sao')).toHaveAttribute('aria-pressed', 'false');
  // Resetting needs no "Áp dụng": the count leaves the label at once, and the button has nothing
  // left to apply.
  await app.press('Thiết lập lại');
  await expect(app.text('Lọc')).toBeAttached();
  await expect(app.button('Áp dụng')).toBeDisabled();

  await app.press('Từ 4 sao');
  await app.press('Áp dụng');
  await app.press('Lọc(1)');
  // A second press takes the choice back, and applying that brings the count from 1 to none.
  await app.press('Từ 4 sao');
  await app.press('Áp dụng');
  await expect(app.button('Lọc')).toBeVisible();
});

test('says so when the service has no options, no products or no category', async ({app}) => {
  await app.calls.refuse('POST shops/filters');
  await app.calls.answer(SEARCH, []);
  await app.openScreen(Screens.ProductCateByLevel, {cateId: 111});
  await app.see('Không có sản phẩm nào trong danh mục này!');
  await app.press('Lọc');
  await app.text('Không có tùy chọn phù hợp!').click();
  await expect(app.text('Không có tùy chọn phù hợp!')).toBeHidden();

  await app.openScreen(Screens.ProductCateByLevel, {cateId: 77777});
  await app.see('Nothing here!');
});

test('shows a category without its advertisements when those fail', async ({app}) => {
  await app.calls.fail('category/2/ads');
  await app.openScreen(Screens.ProductCateByLevel, {cateId: 2});
  await app.see('Mua sắm theo danh mục');
});
