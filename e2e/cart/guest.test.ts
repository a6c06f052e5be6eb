import {expect, Screens, test} from '../fixtures';
import {phoneField} from '../support/signIn';

test('a guest who wants to buy gets the sign-in', async ({app}) => {
  await app.open('/', {as: 'guest'});
  for (const control of [/^Giỏ hàng/, 'Đơn hàng của tôi']) {
    await app.press('Bỏ qua');
    await app.pressTab('Mua sắm');
    await app.press(control);
    await expect(phoneField(app)).toBeVisible();
  }
  await app.openScreen(Screens.ProductDetail, {productId: 102});
  await app.press('Thêm vào giỏ');
  await expect(phoneField(app)).toBeVisible();
});
