/*
 * Takes the checkout from a ticked cart to a placed, refused or uncertain order, with vouchers,
 * payment and reminders on the way. A test opens the checkout, disturbs one kind of call, presses
 * the order button and then compares the total on the screen with the calls that went out. Two
 * rules run through it: a total is ordered only after it has been shown, and an order whose answer
 * is lost is not sent again. The sums follow from the bear at 189.000đ, 3 in the cart, and 20.000đ
 * for shipping: 587.000đ.
 */
import {type App, expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';
import {BEAR, ORDER, openCheckout, QUANTITY, READ, step, tick, total} from './shopping';

const voucher = ({page}: App, name: RegExp) => page.getByRole('checkbox', {name});
const FREE_SHIPPING = /Miễn phí vận chuyển/;
const TEN_PERCENT = /Giảm 10% cho mẹ/;
const HAS_CHANGED = /^Giỏ hàng vừa được cập nhật/;

/**
 * A click turns a voucher over, so naming one that is already applied removes it. Nothing counts
 * until the list is confirmed.
 */
async function tapVouchers(app: App, ...names: RegExp[]) {
  await app.press('Chọn voucher');
  for (const name of names) await voucher(app, name).click();
  await app.press('Đồng ý');
}

test('a cash order with vouchers and a note', async ({app, page}) => {
  // The answer is held and never released here, so the order must go through without waiting for
  // it and carry the chosen method itself.
  await app.calls.hold('/updateMethodPayment');
  await openCheckout(app, [102], [201]);
  await tapVouchers(app, FREE_SHIPPING, /Giảm 30.000đ/, TEN_PERCENT);
  await expect(total(app)).toContainText('860.000đ');
  await page.getByRole('radio', {name: 'Thanh toán tiền mặt khi nhận hàng'}).click();
  await page.getByRole('textbox', {name: 'Ghi chú'}).fill('Gọi trước');
  await app.press('Đặt hàng');

  await app.see('Đặt hàng thành công');
  expect((await app.calls.sent('/updateMethodPayment')).query).toMatchObject({
    cartId: '1',
    method: '1',
  });
  const {body} = await app.calls.sent(ORDER);
  expect(body).toMatchObject({
    items: [{id: 102, gifts: [{id: 7, gift_package: 14}]}],
    bundle: [{id: 201, products: [{id: 301}, {id: 302}, {id: 303}, {id: 304}]}],
    customer_note: 'Gọi trước',
    methodPayment: 1,
    coupon: {id: 41, value: 'freeship', code: 'SHIP0'},
  });
  // Compared as a whole, unlike the body above. The note has to stand here as well as at the top
  // level of the order.
  expect(body.customer).toEqual({
    provinceId: 1,
    districtId: 101,
    customer_note: 'Gọi trước',
    fullname: 'Nguyễn Thu Hà',
    phone: '0900000001',
    address: '12 Phố Huế',
    noteBookAddressId: 61,
  });
  // The shipping fee is reported in full although the voucher for free shipping is applied.
  await app.events.logged('purchase', {value: 860000, shipping: 20000, coupon: 'SHIP0'});

  await app.press('Xem đơn hàng');
  await expect(page.getByRole('group', {name: /^Đơn hàng:/}).first()).toContainText('860.000đ');
  // Back from the orders leads to the result, and back from there to the home tab, not to a
  // checkout whose order is already placed.
  await app.press('Quay lại');
  await expect(app.button('Về trang chủ')).toBeVisible();
  await app.press('Quay lại');
  await expect(app.tab('Trang chủ')).toBeVisible();
});

test('the lines that were not ordered are still counted', async ({app}) => {
  await openCheckout(app);
  await app.see('Giỏ hàng (5)');
  await app.press('Đặt hàng');
  await app.see('Đặt hàng thành công');
  // One line of five was ordered, so 4 remain in the saved count.
  await expect.poll(async () => (await app.saved()).cart?.itemInCart).toBe(4);
});

test('a bank transfer names the account, and similar products follow', async ({app, page}) => {
  const offsets = () => app.calls.all('/similarProducts').map(({query}) => query.offset);
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.see('0123 4567 8910');
  await app.see('0900000001');
  await app.see('Khám phá');
  // No method was chosen in this test, so 2, the bank transfer, is what the checkout starts with.
  expect((await app.calls.sent(ORDER)).body).toMatchObject({
    methodPayment: 2,
    items: [{quantity: 3}],
  });

  // The wheel scrolls what lies under the mouse, so the mouse has to be over the page first.
  await page.mouse.move(195, 500);
  // Scrolls again until four pages of 20 have been asked for. The list must match exactly, so a
  // page asked for twice would never pass.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(offsets()).toEqual(['0', '20', '40', '60']);
  }).toPass({intervals: [100]});
  await app.goBack();
  await expect(app.tab('Trang chủ')).toBeVisible();
});

test('without similar products the result stands alone', async ({app, page}) => {
  await app.calls.refuse('/similarProducts');
  await app.openScreen(Screens.CartOrderResult);
  // Waits for the refused call, or the checks for what is absent would pass before anything could
  // have appeared.
  await app.calls.sent('/similarProducts');
  await expect(app.button('Xem đơn hàng')).toBeVisible();
  await expect(page.getByText('Khám phá', {exact: true}).filter({visible: true})).toHaveCount(0);
  await expect(app.button('Thử lại')).toHaveCount(0);
});

test('only a total that was seen is ordered', async ({app}) => {
  await app.calls.refuse(QUANTITY, {times: 1});
  await openCheckout(app);
  await step(app, BEAR, 2, 'Đặt hàng');
  await app.see('Cập nhật số lượng thất bại');
  await expect(total(app)).toHaveText('Tổng tiền: —');
  // The total is unknown, so this press may only bring it back. 5 × 189.000đ + 20.000đ = 965.000đ
  // shows that the two refused taps were not forgotten.
  await app.press('Đặt hàng');
  await app.see(HAS_CHANGED);
  await expect(total(app)).toContainText('965.000đ');

  // The order is pressed together with a tap that changes the total. 1.154.000đ for 6 is shown
  // first, and the next press orders it.
  await step(app, BEAR, 1, 'Đặt hàng');
  await expect(total(app)).toContainText('1.154.000đ');
  await app.calls.none(ORDER);
  await app.press('Đặt hàng');
  expect((await app.calls.sent(ORDER)).body).toMatchObject({items: [{quantity: 6}]});
});

test('a refused order can be placed again, one without an answer not twice', async ({
  app,
  page,
}) => {
  await app.calls.intercept(ORDER, route => route.fetch().then(() => route.abort()));
  // The handler set last is asked first, so the first order is refused and the second falls to the
  // one above: the service places it, but the answer is lost.
  await app.calls.refuse(ORDER, {msg: 'Kho đang kiểm kê', times: 1});
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.see('Kho đang kiểm kê');
  await app.press('Đặt hàng lại');

  // With the cart unreadable as well, the application can't find out whether the order was placed,
  // so it has to report an error.
  const restore = await app.calls.cut(READ);
  await app.press('Đặt hàng');
  await app.see('Xảy ra lỗi khi tạo đơn hàng');
  await app.press('Xem đơn hàng');
  await expect(page.getByRole('group', {name: /^Đơn hàng:/}).first()).toContainText('587.000đ');
  await app.pressBack();
  await app.press('Đặt hàng lại');
  await app.press('Đặt hàng');
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');

  restore();
  await app.press('Đặt hàng');
  await expect(app.button('Xem giỏ hàng')).toBeVisible();
  // The refused order and the one without an answer. The presses after those two must not send a
  // third.
  expect(app.calls.all(ORDER)).toHaveLength(2);
});

test('an order that is answered while she reads a message waits for her at the checkout', async ({
  app,
  service,
}) => {
  // Holding the answer gives time to open the message first. Releasing it must not pull her away
  // from the post: she gets the news there and finds the result on her way back.
  const release = await app.calls.hold(ORDER);
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.calls.sent(ORDER);
  await tapPush(app, service, 1, {url: '?action=comment&post_id=3009'});
  await app.reached(Screens.PostDetail);
  release();
  await app.see('Đặt hàng thành công');
  await expect(app.button('Xem đơn hàng')).toHaveCount(0);
  await app.goBack();
  await app.see('0123 4567 8910');
});

test('an order that is refused without a reason has failed', async ({app}) => {
  await app.calls.refuse(ORDER);
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.see('Đặt hàng không thành công');
  // Unlike the refusal with a msg above, this one brings no words of its own, so a general text
  // has to stand in.
  await app.see('Xảy ra lỗi khi tạo đơn hàng');
  await expect(app.button('Xem đơn hàng')).toHaveCount(0);
});

test("what to transfer, and where to, stands on the order's own page until it is paid", async ({
  app,
}) => {
  // The number that she has typed for this address is not that of her account.
  const phone = '0983456120';
  // Changes the phone in each reading of the cart, so it differs from the account's. The result,
  // the order and its own page must all use this one.
  await app.calls.change<{customer: object}>(READ, cart => ({
    ...cart,
    customer: {...cart.customer, phone},
  }));
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.see('0123 4567 8910');
  await app.see('587.000đ');
  await app.see(phone);
  expect((await app.calls.sent(ORDER)).body).toMatchObject({customer: {phone}});

  const openOrder = async () => {
    await app.openScreen(Screens.OrderList, {});
    await app.tap(app.button(/^Chi tiết đơn hàng/).first());
    await app.see('Thông tin đơn hàng');
  };
  await openOrder();
  await app.see('0123 4567 8910');
  await app.see('Số tiền:587.000đ');
  await app.see(phone);
  // With status 1 the order's page must no longer show the account. It is opened again because the
  // changed answer reaches only a new request.
  await app.calls.change('GET /order/detail', order => ({...(order as object), status: 1}));
  await openOrder();
  await expect(app.text('0123 4567 8910')).toHaveCount(0);
});

test('a transfer whose answer is lost is placed, and says who knows the account', async ({
  app,
  page,
}) => {
  // The order is placed and its answer lost, but here the cart can still be read, so success can
  // be told from failure.
  await app.calls.intercept(ORDER, route => route.fetch().then(() => route.abort()), {times: 1});
  await openCheckout(app);
  await app.press('Đặt hàng');
  await app.see('Đặt hàng thành công');
  await expect(page.getByText('Nếu cần hỗ trợ')).toBeVisible();
  // The account number is missing with the lost answer, so the page points to support and leaves
  // out the label too.
  await expect(app.text('Số tài khoản:')).toHaveCount(0);
  await app.press('Xem đơn hàng');
  await expect(page.getByRole('group', {name: /^Đơn hàng:/}).first()).toContainText('587.000đ');
  await app.tap(app.button(/^Chi tiết đơn hàng/).first());
  await app.see('Thông tin đơn hàng');
  await expect(app.text('Số tài khoản:')).toHaveCount(0);

  // The next one never reaches the service.
  await app.calls.cut(ORDER, {times: 1});
  await openCheckout(app, [102]);
  await app.press('Đặt hàng');
  await app.see('Xảy ra lỗi khi tạo đơn hàng');
});

test('vouchers are unticked, refused and removed', async ({app}) => {
  await openCheckout(app);
  // Both are applied, and only the answers are lost.
  await app.calls.intercept('/filterCoupon', route => route.fetch().then(() => route.abort()), {
    times: 2,
  });
  await tapVouchers(app, FREE_SHIPPING, TEN_PERCENT);
  // 587.000đ − 20.000đ − 50.000đ = 517.000đ: both vouchers count although neither answer came.
  await expect(total(app)).toContainText('517.000đ');
  await app.calls.refuse('/deleteCouponCart', {times: 1});
  await tapVouchers(app, TEN_PERCENT);
  await app.see('Xóa coupon thất bại');
  // The list stays open after the refusal, so confirming once more is enough. Just the 20.000đ for
  // shipping is then taken off.
  await app.press('Đồng ý');
  await expect(total(app)).toContainText('567.000đ');

  // Without times this refusal lasts to the end of the test, so the last try below fails as well.
  await app.calls.refuse('code=MEYEU10');
  await tapVouchers(app, TEN_PERCENT);
  await app.see('Không thể sử dụng mã khuyến mại!');

  const free = app.button('Bỏ voucher Miễn phí vận chuyển');
  await step(app, BEAR, -2);
  // One bear and shipping make 209.000đ in full: the voucher does not count at this quantity. It
  // returns by itself when the quantity goes back to 3.
  await expect(total(app)).toHaveText('Tổng tiền: 209.000đ');
  await expect(free).toHaveCount(0);
  await step(app, BEAR, 2);
  await app.tap(free);
  await expect(total(app)).toHaveText('Tổng tiền: 587.000đ');
  await app.events.logged('cart_engage', {action: 'Remove coupon', coupon: 'SHIP0'});
  // Changes at the checkout read the cart again and again, but viewing it is logged once.
  expect(app.events.named('view_cart')).toHaveLength(1);

  await tapVouchers(app, /Giảm 30.000đ/);
  await expect(total(app)).toContainText('557.000đ');
  await tapVouchers(app, TEN_PERCENT);
  await app.see('Không thể sử dụng mã khuyến mại!');
  // 557.000đ again: a refused voucher must not cost her the one already applied.
  await expect(total(app)).toContainText('557.000đ');
});

test('without its last line the checkout leads back to the cart', async ({app}) => {
  await app.openScreen(Screens.Cart);
  await tick(app, BEAR);
  await app.press('Mua hàng');
  await expect(app.button('Đặt hàng')).toBeVisible();
  await step(app, BEAR, -3);
  await app.press('Đóng');
  // Closing the question keeps the two taps before it: 3 − 2 = 1 bear, with shipping 209.000đ.
  await expect(total(app)).toContainText('209.000đ');
  await step(app, BEAR, -1);
  await app.press('Đồng ý');
  await expect(app.button('Mua hàng')).toBeVisible();
  await app.see('Giỏ hàng (4)');
});

test('a total that has changed unseen is shown before it is ordered', async ({app}) => {
  await openCheckout(app);
  await app.calls.cut(READ, {times: 1});
  await tapVouchers(app, TEN_PERCENT);
  // The first reading opened the checkout and the second is the one that is cut. The voucher is
  // applied by then, but its total has not been seen.
  await app.calls.sent(READ, 2);
  await app.press('Đặt hàng');
  await app.see(HAS_CHANGED);
  await expect(total(app)).toContainText('537.000đ');
  await app.calls.none(ORDER);
});

test('what another phone has put into the cart is not ordered unseen', async ({app, service}) => {
  await openCheckout(app);
  const more = {cartItemId: 101, numberProductIncrement: 4};
  // Goes straight to the service as the same user, so the page learns nothing of it. 3 + 4 = 7
  // bears, and 7 × 189.000đ + 20.000đ = 1.343.000đ.
  await service.post('/api/carts/v3/updateCartItemNumber', more, await service.knownUser());
  await app.press('Đặt hàng');
  await app.see(HAS_CHANGED);
  await app.press('Đặt hàng lại');
  await expect(total(app)).toContainText('1.343.000đ');
});

test('the first checkout applies the coupon of a reminder, and no later one', async ({app}) => {
  await app.openScreen(Screens.Cart, {couponCode: 'MEYEU10', cartId: 1});
  await tick(app, BEAR);
  await app.press('Mua hàng');
  await expect(total(app)).toContainText('537.000đ');
  // Removing the voucher by hand must outlast a new visit to the checkout, so the call that
  // applies a coupon is counted below and stays at one.
  await app.press(/^Bỏ voucher Giảm 10%/);
  await expect(total(app)).toContainText('587.000đ');
  await app.pressBack();
  await app.press('Mua hàng');
  await expect(app.button('Đặt hàng')).toBeVisible();
  await expect(total(app)).toContainText('587.000đ');
  expect(app.calls.all('/filterCoupon')).toHaveLength(1);
});

test('a coupon of a reminder that got no answer is applied at the next checkout', async ({app}) => {
  // The request never reaches the service, so the coupon is still owed: 587.000đ at this checkout,
  // 537.000đ at the next.
  await app.calls.cut('/filterCoupon', {times: 1});
  await app.openScreen(Screens.Cart, {couponCode: 'MEYEU10', cartId: 1});
  await tick(app, BEAR);
  await app.press('Mua hàng');
  await expect(total(app)).toContainText('587.000đ');
  await app.pressBack();
  await app.press('Mua hàng');
  await expect(total(app)).toContainText('537.000đ');
});

test('a coupon of a reminder never undoes what she has done with vouchers herself', async ({
  app,
}) => {
  const buy = async () => {
    await app.openScreen(Screens.Cart, {couponCode: 'MEYEU10', cartId: 1});
    await tick(app, BEAR);
    await app.press('Mua hàng');
  };
  // Waits for the checkout's own button, so that the total checked next is not the one of the
  // cart.
  const buyAgain = async () => {
    await app.pressBack();
    await app.press('Mua hàng');
    await expect(app.button('Đặt hàng')).toBeVisible();
  };
  // It is applied, and only the answer is lost.
  await app.calls.intercept('/filterCoupon', route => route.fetch().then(() => route.abort()), {
    times: 1,
  });
  await buy();
  // The coupon counts although its answer was lost. Once she removes it, the lost answer must not
  // be taken as a reason to apply it again.
  await app.press(/^Bỏ voucher Giảm 10%/);
  await expect(total(app)).toContainText('587.000đ');
  await buyAgain();
  await expect(total(app)).toContainText('587.000đ');

  // The one refusal falls on the reminder's coupon; her own voucher, chosen afterwards, goes
  // through. The next checkout must leave it in place, at 557.000đ.
  await app.calls.refuse('/filterCoupon', {times: 1});
  await buy();
  await tapVouchers(app, /Giảm 30.000đ/);
  await expect(total(app)).toContainText('557.000đ');
  await buyAgain();
  await expect(total(app)).toContainText('557.000đ');
});
