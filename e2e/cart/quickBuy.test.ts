/*
 * Picks a variant and a quantity in the product sheet and follows them into the cart, past an
 * incomplete choice, which sends nothing, and one refusal by the service.
 */
import {expect, Screens, test} from '../fixtures';
import {busyBox} from './shopping';

const ADD = 'POST /addProductVariantToCart';
const SUBMIT = 'Thêm vào giỏ hàng';

test('a variant and a quantity go into the cart, at the second attempt', async ({app, page}) => {
  await app.calls.refuse(ADD, {msg: 'Hết hàng', times: 1});
  await app.openScreen(Screens.ProductElementPickerModal);
  await app.press(SUBMIT);
  await app.see('Vui lòng chọn Màu và Cỡ');
  await app.calls.none(ADD);

  await app.press('Hồng');
  await expect(app.button('M')).toBeDisabled();
  await app.press('L');
  await app.see('307.000đ');
  await app.press('Tăng số lượng');
  await app.press('Tăng số lượng');
  await app.press(SUBMIT);
  await app.see('Hết hàng');
  // The refusal leaves the sheet as it was: 1 and two taps make 3, shown as 03, and the second
  // press sends that same 3.
  await app.see('03');

  await app.press(SUBMIT);
  const {query, body} = await app.calls.sent(ADD, 2);
  expect(query.referCouponId).toBe('0');
  expect(body).toEqual({
    adId: null,
    sourceScreen: null,
    productId: 107,
    numberProductIncrement: 3,
    productVariant: 10703,
  });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(busyBox(app)).toHaveCount(0);
  await expect.poll(async () => (await app.saved()).cart.itemInCart).toBe(6);
});
