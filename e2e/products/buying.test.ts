// The three ways from the product page into the cart.
import {busyBox} from '../cart/shopping';
import {expect, Screens, test} from '../fixtures';
import {ADD, BOTTLE, buyNow, DRESS, openProduct} from './product';

const QUOTE = 'POST /totalPriceBundleSelected';

test('adds one piece of a product without variants, and tells when that fails', async ({app}) => {
  await app.openScreen(Screens.ProductDetail, {productId: BOTTLE, referPostId: 3001}, {as: 'new'});
  // Without the hold the piece could be added before the busy sign is looked for.
  const release = await app.calls.hold(ADD);
  await app.press('Thêm vào giỏ');
  await expect(busyBox(app)).toBeVisible();
  release();
  const {query, body} = await app.calls.sent(ADD);
  // The coupon reference travels in the query, as "0" when there is none. The body must carry no
  // key with "refer" in it, although the screen was opened with a referPostId, and no
  // productVariant, since the bottle has none.
  expect(query.referCouponId).toBe('0');
  expect(body).toMatchObject({
    productId: BOTTLE,
    numberProductIncrement: 1,
    promotionGiftId: 5,
    giftPackage: 12,
  });
  expect(Object.keys(body).join()).not.toMatch(/refer|productVariant/);
  await app.see('Đã thêm sản phẩm vào giỏ hàng!');
  await expect(app.button('Xem giỏ hàng, 1 sản phẩm')).toBeVisible();

  await app.calls.refuse(ADD);
  await app.press('Thêm vào giỏ');
  await app.see('Không thể thêm sản phẩm vào giỏ hàng. Xin vui lòng thử lại sau!');
  // The busy sign must go after a failure too, or it would stay over the page and block another
  // try.
  await expect(busyBox(app)).toHaveCount(0);
  // A refusal of the variants is final, so the sheet doesn't wait for repeats.
  expect(app.calls.all('variant/productItem')).toHaveLength(1);

  // The service carries the request out, but its answer is thrown away, so the app sees a broken
  // connection although the piece is in the cart. It must still report success.
  await app.calls.intercept(ADD, route => route.fetch().then(() => route.abort()));
  await app.press('Thêm vào giỏ');
  await app.see('Đã thêm sản phẩm vào giỏ hàng!');
  // One call succeeded, one was refused and one lost its answer. A fourth would mean that the lost
  // one was sent again, which would put a second piece into the cart.
  expect(app.calls.all(ADD)).toHaveLength(3);
});

test('buys a variant through the sheet, and comes back from the cart', async ({app, page}) => {
  await app.openScreen(Screens.ProductDetail, {productId: DRESS, referCouponId: 8}, {as: 'new'});
  await app.see('(3 Màu, 3 Cỡ)');
  // A product with variants can't be added directly, so this press opens the sheet. Closing it
  // must remove the dialog entirely before the other button opens it anew.
  await app.press('Thêm vào giỏ');
  await expect(app.button('Thêm vào giỏ hàng')).toBeVisible();
  await app.press('Đóng');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await buyNow(app).click();
  await app.press('Hồng');
  await app.press('S');
  // The quantity starts at 1, so one press gives the 2 expected in the body and in the event.
  await app.press(/^Tăng/);
  await app.press('Mua Ngay');
  const {body} = await app.calls.sent(ADD);
  expect(body).toMatchObject({productVariant: 10701, numberProductIncrement: 2});
  expect(body).not.toHaveProperty('referCouponId');
  await app.reached(Screens.Cart);
  // The event names the product, 107, while the body above names the chosen variant, 10701.
  expect(await app.events.logged('add_to_cart')).toMatchObject({
    items: [{item_id: '107', quantity: 2}],
  });
  await app.goBack();
  await expect(buyNow(app)).toBeVisible();
});

test('sums a deal up, asks the service after each tick, and buys what is ticked', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ProductDetail, {productId: BOTTLE}, {as: 'new'});
  const deal = page.getByRole('group', {name: 'Mua kèm deal sốc'});
  const buy = deal.getByRole('button', {name: 'MUA NGAY'});
  const [wipes, socks] = [
    deal.getByRole('checkbox', {name: 'Khăn ướt'}),
    deal.getByRole('checkbox', {name: 'tất'}),
  ];
  // Both companions are ticked at first, and the saving is the difference of the two sums: 449.000
  // - 359.000 = 90.000. This total is there without a quote from the service.
  await expect(deal.getByRole('status')).toHaveText(
    'Tổng tiền: 359.000đ 449.000đTiết kiệm: 90.000đ',
  );
  await deal
    .getByRole('button', {name: 'Chọn sản phẩm mua kèm'})
    .click({position: {x: 350, y: 20}});
  await app.calls.none(QUOTE);

  // Only the quote for the first tick is held, so the second tick overtakes it. This sets up an
  // old answer that arrives after a newer choice.
  const release = await app.calls.hold(QUOTE, {times: 1});
  await app.tap(wipes);
  await expect(buy).toBeDisabled();
  await app.tap(socks);
  // With both companions unticked only the bottle is left, at 199.000đ.
  await expect(deal.getByRole('status')).toContainText('Tổng tiền: 199.000đ');
  release();
  await app.calls.answered(QUOTE);
  // The late quote belongs to a choice that no longer holds, so it must neither replace the total
  // nor enable the button. Without a companion there is no deal to buy.
  await expect(buy).toBeDisabled();
  await expect(deal.getByRole('status')).toContainText('Tổng tiền: 199.000đ');

  // The socks are ticked before the wipes, and selectedProduct below keeps that order: 104, then
  // 103. Only 104 needs an entry in promotionVariant.
  await app.tap(socks);
  await app.tap(wipes);
  await expect(deal.getByRole('status')).toContainText('Tổng tiền: 359.000đ');
  await buy.click();
  expect((await app.calls.sent(ADD)).body).toMatchObject({
    promotionType: 2,
    promotionId: 200101,
    selectedProduct: [104, 103],
    promotionVariant: [{productId: 104, variantId: 10401}],
  });
  await app.events.logged('add_to_cart', {value: 359000});
  // The cart must ask the same 359.000đ that the deal promised on the product page.
  await page.getByRole('checkbox', {name: 'Chọn tất cả'}).click();
  await expect(page.getByRole('status', {name: 'Tổng tiền'})).toContainText('359.000đ');
});

test('buys a deal in the variant and the quantity that were chosen in it', async ({app, page}) => {
  await app.openScreen(Screens.ProductDetail, {productId: DRESS}, {as: 'new'});
  const deal = page.getByRole('group', {name: 'Mua kèm deal sốc'});
  await deal
    .getByRole('button', {name: 'Chọn sản phẩm mua kèm'})
    .click({position: {x: 350, y: 20}});
  await deal.getByRole('button', {name: 'Hồng, S'}).click();
  await app.press('Hồng');
  await app.press('L');
  await app.press(/^Tăng/);
  await app.press('Mua Ngay');
  await expect(deal.getByRole('button', {name: 'Hồng, L'})).toBeVisible();
  // The quantity chosen once shows on two lines of the deal, not only on the product whose variant
  // was changed.
  await expect(deal.getByText('x2')).toHaveCount(2);
  await expect(deal.getByRole('status')).toContainText('Tổng tiền: 1.064.000đ');
  await deal.getByRole('button', {name: 'MUA NGAY'}).click();
  // The size changed from S to L, so the variant is 10703 and not the 10701 that pink in S has in
  // the journey above.
  expect((await app.calls.sent(ADD)).body).toMatchObject({
    productVariant: 10703,
    numberProductIncrement: 2,
    selectedProduct: [108],
  });
  // Choosing a variant and a quantity asks for no quote; the new total is shown without one.
  await app.calls.none(QUOTE);
});

test('counts the cart on a page that was opened before the shop', async ({app}) => {
  // The count is set before the page opens, because nothing is added here that would refresh it
  // later.
  await app.calls.answer('/countProduct', 3);
  await openProduct(app, BOTTLE);
  await expect(app.button('Xem giỏ hàng, 3 sản phẩm')).toBeVisible();
});

test('lets the floating cart button be dragged aside without opening the cart', async ({app}) => {
  await openProduct(app, BOTTLE);
  const button = app.button(/^Xem giỏ hàng/);
  await app.finger.drag(button, [120, 500]);
  // The button doesn't stay where it is let go but settles 20 pixels from the left edge, so its
  // place is polled until it has come to rest. A missing box counts as 0, which never matches and
  // keeps the poll going.
  await expect.poll(async () => Math.round((await button.boundingBox())?.x ?? 0)).toBe(20);
  // The end of a drag must not be taken for a press. The real click below shows that the button
  // still opens the cart afterwards.
  await app.calls.none('carts/v4');
  await button.click();
  await app.events.logged('cart_visit', {
    item_id: '101',
    source_box_name: 'bubble_floating_product_detail',
  });
  await app.reached(Screens.Cart);
});
