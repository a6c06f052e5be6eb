/*
 * Puts the cart screen through its paces: ticking lines, changing quantities and variants,
 * removing, and going to the checkout and back. The sums come from the service, so the tests tick
 * or step a line, wait for the new total and then look at what was sent. Taps in quick succession
 * are gathered into one call, which is why several tests check the size of an increment and not
 * just the number on the screen. Others cut, refuse or lose an answer and check what the cart
 * still claims to know.
 */
import {expect, Screens, test} from '../fixtures';
import {
  BEAR,
  busyBox,
  MILK,
  PORRIDGE,
  QUANTITY,
  READ,
  selectionOf,
  step,
  stepperOf,
  THERMOMETER,
  tick,
  total,
} from './shopping';

const QUESTION = 'Xóa sản phẩm khỏi giỏ hàng?';

test('the service bills each selection', async ({app, page}) => {
  await app.openScreen(Screens.Cart);
  await app.press('Mua hàng');
  await app.see('Vui lòng chọn sản phẩm');
  // The number picks the reading, counted from the opening. Each selection is a pair: ids of
  // single lines, then ids of bundles.
  expect(await selectionOf(app, 1)).toEqual([[], []]);
  await app.see('433.000đ');
  await app.press('Quà tặng trị giá 173.000đ');
  await app.see('Vịt tắm cho bé');

  await tick(app, BEAR);
  await expect(total(app)).toContainText('567.000đ');
  await tick(app, 'tất cả');
  await expect(total(app)).toContainText('2.812.000đ');
  expect(await selectionOf(app, 3)).toEqual([[101, 102, 103, 104], [201]]);
  await tick(app, MILK);
  // Without the milk the sum falls by 358.000đ, from 2.812.000đ, and the box for all lines loses
  // its tick as well.
  await expect(total(app)).toContainText('2.454.000đ');
  await expect(page.getByRole('checkbox', {name: 'Chọn tất cả', exact: true})).not.toBeChecked();
  await expect.poll(() => app.events.named('view_cart').length).toBe(4);
  // One reading for the opening and one for each of the three ticks.
  expect(app.calls.all(READ)).toHaveLength(4);

  await app.calls.cut(READ);
  await tick(app, BEAR);
  // The old sum no longer fits the selection, so a dash has to replace it when the new one can't
  // be read.
  await expect(total(app)).toHaveText('Tổng tiền: —');
});

test('the header counts the cart on opening, and never calls a full one 0', async ({app, page}) => {
  const restore = await app.calls.cut('/countProduct');
  await app.openScreen(Screens.Cart);
  await tick(app, BEAR);
  // Without a count the title stands alone. A 0 here would call a full cart empty.
  await expect(page.getByText('Giỏ hàng', {exact: true})).toBeVisible();
  restore();
  await app.press('Mua hàng');
  await app.see('Giỏ hàng (5)');
});

test('a line is removed only after the question', async ({app, page}) => {
  await app.openScreen(Screens.Cart);
  await tick(app, 'tất cả');
  // The quantity is 1, so one step down would remove the line. Until she agrees, nothing may
  // change.
  await step(app, MILK, -1);
  await app.see(QUESTION);
  await app.press('Đóng');
  await expect(stepperOf(app, MILK)).toHaveText('01');

  await step(app, MILK, -1);
  await app.press('Đồng ý');
  await expect(stepperOf(app, MILK)).toHaveCount(0);
  await expect(total(app)).toContainText('2.454.000đ');
  await app.see('Giỏ hàng (4)');
  // The line that is gone no longer counts: all that remain are ticked, so the box for all is
  // ticked too.
  await expect(page.getByRole('checkbox', {name: 'Bỏ chọn tất cả'})).toBeChecked();
  await app.events.logged('remove_from_cart', {
    items: [expect.objectContaining({item_name: MILK})],
  });

  // From 3, two taps lead to 1 and the third raises the question. Cancelling drops just that third
  // one, so a single call with -2 goes out.
  await step(app, BEAR, -3);
  await app.press('Hủy');
  await app.calls.answered(QUANTITY, 2);
  expect(app.calls.all(QUANTITY).map(({body}) => body)).toMatchObject([
    {cartItemId: 102, numberProductIncrement: -1},
    {cartItemId: 101, numberProductIncrement: -2},
  ]);
});

test('a bundle changes through its key product', async ({app, page}) => {
  await app.openScreen(Screens.Cart);
  await tick(app, 'Mua kèm deal sốc');
  await expect(total(app)).toContainText('552.000đ');

  // The expression matches the start of the button's name, since the current variant may follow
  // it. The dialog must not ask for a quantity, as the line keeps its own.
  async function changeVariant(product: RegExp) {
    await app.press(product);
    await app.press('Lốc 3 gói');
    await expect(page.getByRole('dialog').getByText('Số lượng:')).toHaveCount(0);
    await app.press('Mua Ngay');
  }
  await changeVariant(/^Phân loại Bột ăn dặm/);
  expect((await app.calls.sent('/updateCartItemVariantInBundle')).body).toEqual({
    cartItemId: 301,
    variantId: 108302,
    productId: 1083,
  });
  await changeVariant(/^Phân loại Cháo tươi/);
  // The question mark ends the path, so the longer '/updateCartItemVariantInBundle' from before
  // does not match.
  expect((await app.calls.sent('/updateCartItemVariant?')).body).toEqual({
    cartItemId: 301,
    variantId: 110002,
  });
  await expect(total(app)).toContainText('948.000đ');

  await step(app, PORRIDGE, -1);
  expect((await app.calls.sent(QUANTITY)).body).toEqual({
    cartItemId: 301,
    numberProductIncrement: -1,
  });
  await expect(total(app)).toContainText('474.000đ');
  await app.calls.none('/addProductVariantToCart');
});

test('quick taps reach the checkout, and its changes come back to the cart', async ({app}) => {
  await app.openScreen(Screens.Cart);
  await tick(app, BEAR);
  // The last argument is pressed right after the taps, before their change can have been answered.
  // The checkout must still show 3 + 2 = 5.
  await step(app, BEAR, 2, 'Mua hàng');
  await expect(app.button('Đặt hàng')).toBeVisible();
  await expect(stepperOf(app, BEAR)).toHaveText('05');

  await step(app, BEAR, 1, 'Quay lại');
  await expect(app.button('Mua hàng')).toBeVisible();
  await expect(stepperOf(app, BEAR)).toHaveText('06');
  // One more tap at the checkout makes 6, and 6 × 189.000đ = 1.134.000đ.
  await expect(total(app)).toContainText('1.134.000đ');
  await expect(busyBox(app)).toHaveCount(0);
});

test('a refused quantity holds up only its own line', async ({app}) => {
  await app.openScreen(Screens.Cart);
  await tick(app, BEAR);
  await step(app, THERMOMETER, 20);
  await app.see('Mẹ chỉ mua được tối đa 20 sản phẩm mỗi loại');
  await expect(total(app)).toContainText('567.000đ');
  await step(app, THERMOMETER, 1, 'Mua hàng');
  await expect(app.button('Đặt hàng')).toBeVisible();
});

test('a change whose answer is lost has worked, and is not made twice', async ({app}) => {
  // route.fetch() lets the service do the change, and the abort then hides the answer from the
  // page.
  await app.calls.intercept(QUANTITY, route => route.fetch().then(() => route.abort()), {times: 1});
  await app.openScreen(Screens.Cart);
  await step(app, BEAR, 2);
  // Waits until the first change is on its way, so that the next tap is not gathered into the same
  // call.
  await app.calls.sent(QUANTITY);
  await step(app, BEAR, 1);
  const {data} = await app.calls.answered(QUANTITY, 2);
  // 3 + 2 + 1 = 6. Sending the first change again would have made it 8.
  expect(data.items[0].quantity).toBe(6);
  await expect(app.text('Cập nhật số lượng sản phẩm thất bại')).toHaveCount(0);
});

test('the cart is called empty only when the service says so', async ({app}) => {
  const restore = await app.calls.cut(READ);
  await app.openScreen(Screens.Cart, {}, {as: 'new'});
  // A failed reading offers another try. The words for an empty cart may come only after the
  // service has answered.
  await expect(app.button('Thử lại')).toBeVisible();
  restore();
  await app.press('Thử lại');
  await app.see('Bạn chưa có sản phẩm nào trong giỏ');
  await app.see('Giỏ hàng (0)');
  await app.press('Tiếp tục mua sắm');
  await expect(app.tab('Mua sắm', {selected: true})).toBeVisible();
});
