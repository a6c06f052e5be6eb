/*
 * Checks the order list, the detail of an order, the feedback on it and the reviews of its
 * products, both on the screen and in the calls that reach the service. Where a test refuses,
 * holds or changes an answer, it does so before the press or the screen that makes the call, since
 * a later rule would miss it. Numbered lookups count the calls of one kind from 1, refused ones
 * included.
 */
import type {OrderRecord} from '@/api/cart/records';
import {expect, Screens, test} from '../fixtures';

const LIST = '/order/listOrder';
const RATE = 'POST /shoppingCarts/rate';
const REVIEW = /^POST \/api\/reviews(\?|$)/;

// An order below is shown with its time of day.
test.use({timezoneId: 'Asia/Ho_Chi_Minh'});

test('each tab of the orders is read when it is first shown, and pages by ten', async ({
  app,
  page,
}) => {
  const asked = () => app.calls.all(LIST).map(({query}) => `${query.tab} ${query.offset}`);
  await app.openScreen(Screens.OrderList, {initialTabIndex: 2});
  const cardOf = (id: number) => page.getByRole('group', {name: `Đơn hàng: VM240${id}`});
  await expect(cardOf(896).getByRole('button', {name: 'Đánh giá'})).toBeVisible();
  await expect(cardOf(894).getByRole('button', {name: 'Đánh giá'})).toHaveCount(0);
  // Only the tab in front has been read so far, at offset 0.
  expect(asked()).toEqual(['complete 0']);

  await page.mouse.move(195, 500);
  // One turn of the wheel may fall short while the next page is loading, so it is repeated until
  // order 877 is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(cardOf(877)).toBeInViewport({timeout: 200});
  }).toPass({intervals: [100]});
  // Pressing the tab that is already open brings its list back to the top.
  await app.pressTab('Đã giao');
  await expect(cardOf(896)).toBeInViewport();

  await app.pressTab('Đang giao');
  await expect(cardOf(898)).toContainText('+ 2SL: 5 sản phẩm');
  await app.pressTab('Đã giao');
  await cardOf(896).getByRole('button', {name: 'Chi tiết đơn hàng'}).click();
  await app.see('Thông tin người mua');
  // Returning to the first tab adds no entry: its two pages, at 0 and 10, are kept.
  expect(asked()).toEqual(['complete 0', 'complete 10', 'process 0']);
});

test('a tab is called empty only when the service says so', async ({app}) => {
  await app.calls.refuse(LIST, {times: 1});
  await app.openScreen(Screens.OrderList, {}, {as: 'new'});
  // The refused read has to offer a retry; the empty text may come only after the second read has
  // succeeded.
  await app.press('Thử lại');
  await app.see('Chưa có đơn hàng nào ở mục này');
});

test('the detail of an order leads to its feedback', async ({app}) => {
  const line = {id: 11, name: 'Bỉm dán', price: 150000, numberItem: 2, total: 300000};
  await app.calls.change('/order/detail', (order: OrderRecord) => ({
    ...order,
    createdAt: 1719972300,
    products: [line],
  }));
  await app.openScreen(Screens.OrderDetail, {orderId: 896});
  // 1719972300 is 02:05 UTC on 3 July 2024, and the zone set above is seven hours ahead.
  await app.see('09:05 ngày 03/07/2024');
  await app.see('150.000đ x 2 = 300.000đ');

  const release = await app.calls.hold(RATE);
  await app.press('Đánh giá');
  await app.press('Gửi góp ý');
  // The answer is still held here, so the dialog must close without waiting for it.
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  release();
  await app.see('Gửi góp ý thành công!');
  expect((await app.calls.sent(RATE)).body).toEqual({
    orderId: 896,
    type: 1,
    appId: '13',
    version: 2,
  });
});

test('the feedback names its order even when the detail is refused', async ({app, page}) => {
  await app.calls.refuse('/order/detail');
  await app.openScreen(Screens.OrderDetail, {orderId: 896});
  await app.see('Không thể lấy được sản phẩm trong đơn hàng');
  await app.press('Đánh giá');
  await page.getByRole('radio', {name: 'Không hài lòng'}).click();
  const field = page.getByPlaceholder('Điều gì khiến bạn không hài lòng ?');
  await field.fill('Giao chậm');
  await app.calls.refuse(RATE, {times: 1});
  await page.keyboard.press('Enter');
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');

  await app.press('Đánh giá');
  // The refused comment is still there when the dialog opens again.
  await expect(field).toHaveValue('Giao chậm');
  await app.press('Gửi góp ý');
  expect((await app.calls.sent(RATE, 2)).body).toMatchObject({
    orderId: 896,
    type: 0,
    comment: 'Giao chậm',
  });
});

test('each product of an order has a review form that ends with its own answer', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.OrderProductReview, {orderId: 896});
  const form = (index: number) => page.getByRole('form').nth(index);
  const button = (index: number, name: string) => form(index).getByRole('button', {name});
  await expect(button(0, 'Đã đánh giá')).toBeDisabled();
  await expect(form(0).getByRole('radio', {name: '4 sao'})).toBeChecked();

  // Spaces alone count as no text, so the button stays disabled.
  await form(1).getByRole('textbox').fill('  ');
  await expect(button(1, 'Gửi đánh giá')).toBeDisabled();
  await form(1).getByRole('radio', {name: '2 sao'}).click();
  await expect(form(1)).toContainText('Vemalo xin lỗi');
  await form(1).getByRole('textbox').fill('Vải hơi mỏng');
  await app.pickFiles(() => button(1, 'Thêm ảnh').click(), 'assets/imgs/logo.png');
  await expect(button(1, 'Bỏ ảnh 1')).toBeVisible();
  await app.calls.refuse(REVIEW, {times: 1});
  await button(1, 'Gửi đánh giá').click();
  await app.see('Đã xảy ra lỗi khi tạo đánh giá!');

  // Form 1 now waits for its photo while form 2, which has none, overtakes it. Call 1 was the
  // refused review, call 2 is form 2, and call 3 is form 1 after the release; the slice below
  // drops call 1.
  const release = await app.calls.hold('POST /image/upload');
  await form(2).getByRole('textbox').fill('Bé rất thích');
  await app.tap(button(1, 'Gửi đánh giá'));
  await button(2, 'Gửi đánh giá').click();
  await app.calls.sent(REVIEW, 2);
  release();
  await app.see('Đánh giá của bạn đã được ghi nhận');
  await app.calls.answered(REVIEW, 3);
  expect(
    app.calls
      .all(REVIEW)
      .slice(1)
      .map(({body}) => [body.star, body.desc, body.images.length]),
  ).toEqual([
    [5, 'Bé rất thích', 0],
    [2, 'Vải hơi mỏng', 1],
  ]);
  await expect(page.getByText('Đã đánh giá')).toHaveCount(3);
  await app.press('TRỞ LẠI');

  await app.openScreen(Screens.OrderProductReview, {orderId: 896});
  await expect(form(1).getByRole('textbox')).toHaveValue('Vải hơi mỏng');
  await expect(app.button('Đã đánh giá')).toHaveCount(3);
});
