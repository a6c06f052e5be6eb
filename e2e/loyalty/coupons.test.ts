// Buying coupons with community points, the wallet, and the way from there to the shop.
import {expect, Screens, test} from '../fixtures';

const EXCHANGE = 'POST /communityCoupons/exchange';

test('points buy a coupon, which the wallet shows and the cart takes', async ({app, service}) => {
  await app.openScreen(Screens.UserRankingMenu);
  await app.press('Đổi thưởng');
  // The balance is read before the exchange, because the last step on screen compares with it: a
  // balance of 1240 would have to show as 990 after a coupon for 250.
  const {point} = (await app.calls.answered('exchangable')).data.communityLevel;
  await app.press(/^Voucher giảm 50.000đ/);
  await app.see('Điều kiện');
  await expect(app.textInFront('250 điểm')).toBeVisible();
  await app.press('Đổi thưởng');
  expect((await app.calls.sent(EXCHANGE)).query.saleCouponId).toBe('702');
  await app.see('Đổi thưởng thành công');
  await app.press('Đã hiểu');
  await expect(app.tab('Mới', {selected: true})).toBeVisible();
  await expect(app.button(/^Voucher giảm 50.000đ.*Sử dụng ngay$/)).toBeVisible();

  // Going back shows whether the screen underneath has taken over the new balance without being
  // opened again.
  await app.goBack();
  await app.see(`${point - 250} điểm`);

  // The rest asks the service directly: the coupon must be in the user's own list there, and its
  // code must be accepted by the filter that the cart relies on.
  const user = await service.knownUser();
  const {listCoupon} = (await service.get('/api/coupon', user)).data;
  const {code} = listCoupon.find(({name}: {name: string}) => name === 'Voucher giảm 50.000đ');
  const applied = await service.get(`/api/coupon/filterCoupon?code=${code}`, user);
  expect(applied.status).toBe(1);
});

test('a failed exchange says why, and can be tried again', async ({app}) => {
  // Only the first exchange is cut. The second one reaches the service and is turned down for lack
  // of points, which shows that the button really sent it again.
  await app.calls.cut(EXCHANGE, {times: 1});
  await app.openScreen(Screens.CouponDetail, {couponId: 704, status: 'exchangeable'});
  await app.press('Đổi thưởng');
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau');
  await app.press('Đã hiểu');
  await app.press('Đổi thưởng');
  await app.see(/^Bạn cần thêm \d+ điểm để đổi ưu đãi này$/);
  // The message must close by Escape too, and leave the exchange button usable behind it.
  await app.page.keyboard.press('Escape');
  await expect(app.button('Đã hiểu')).toBeHidden();
  await expect(app.button('Đổi thưởng')).toBeEnabled();
});

test('a coupon is called gone only when the service says so', async ({app}) => {
  // The first read of the details fails on the way, which must offer another try and not claim
  // that the coupon is gone. Only the answer to the second read may say so.
  await app.calls.cut('/detail', {times: 1});
  await app.openScreen(Screens.CouponDetail, {couponId: 1, status: 'active'});
  await app.press('Thử lại');
  await app.see('Ưu đãi này hiện không còn khả dụng!');
  await expect(app.button('Sử dụng')).toBeHidden();
});

test('every tab of the wallet gets its list from a slow service', async ({app}) => {
  // No list is answered until release is called. Both tabs have asked by then and the first is in
  // front again, so an implementation that keeps only the latest answer, or drops those of a tab
  // left meanwhile, would leave it empty.
  const release = await app.calls.hold('communityCoupons/list');
  await app.openScreen(Screens.UserExchangedCoupon);
  await app.calls.sent('list=active');
  await app.pressTab('Đã dùng');
  await app.calls.sent('list=used');
  await app.pressTab('Mới');
  release();
  await expect(app.button(/^Voucher giảm 20.000đ.*Hết hạn sau 2 ngày/)).toBeInViewport();

  await app.pressTab('Hết hạn');
  await expect(app.text('Đã hết hạn')).toHaveCount(2);
  await app.pressTab('Đã dùng');
  await app.press(/Đã sử dụng$/);
  // A used coupon still opens, but its button must not let it be used twice.
  await expect(app.button('Sử dụng')).toBeDisabled();
});

// The pattern picks the coupon in the wallet, target is the screen it must lead to, and logged
// holds the coupon ids expected in the usage calls. The empty list demands that no such call is
// made.
for (const {coupon, target, logged} of [
  {coupon: /^Giảm 35.000đ gấu bông/, target: Screens.ProductDetail, logged: ['708']},
  {coupon: /^Voucher giảm 20.000đ/, target: Screens.Shopping, logged: []},
]) {
  test(`an owned coupon leads to ${target}`, async ({app}) => {
    await app.openScreen(Screens.UserExchangedCoupon);
    await app.press(coupon);
    await app.see('Điều kiện');
    // A coupon already owned has no price, so no text that consists of points alone may stand on
    // its screen.
    await expect(app.text(/^\d+ điểm$/)).toHaveCount(0);
    await app.press('Sử dụng');
    await app.reached(target);
    expect(app.calls.all('logCouponId').map(({query}) => query.couponId)).toEqual(logged);
  });
}
