/*
 * Sends a guest to the cart, the orders and a purchase, each of which opens the sign-in. Skipping
 * it must bring her back to the tab or product she left, and signing in must leave the purchase
 * one press away.
 */
import {expect, test} from '../fixtures';
import {buyNow} from '../products/product';
import {phoneField, typeKnownAccount} from '../support/signIn';

test('a guest who wants to buy gets the sign-in, and is back where she was after it', async ({
  app,
  page,
}) => {
  await app.open('/', {as: 'guest'});
  await app.press('Bỏ qua');
  await app.pressTab('Mua sắm');
  for (const control of [/^Giỏ hàng/, 'Đơn hàng của tôi']) {
    await app.press(control);
    await expect(phoneField(app)).toBeVisible();
    await app.press('Bỏ qua');
    await expect(app.tab('Mua sắm', {selected: true})).toBeVisible();
  }

  await app.tap(page.getByRole('link', {name: /^Khăn ướt/}).first());
  await app.tap(buyNow(app));
  await app.press('Mua Ngay');
  await app.press('Bỏ qua');
  await app.press('Mua Ngay');
  await typeKnownAccount(app);
  await app.press('ĐĂNG NHẬP');
  await app.press('Mua Ngay');
  await app.see(/^Giỏ hàng \(\d+\)$/);
});
