/*
 * Follows a delivery address through the application: written for a first order, edited, deleted
 * by a swipe, and chosen from the lists of provinces and districts. Most of the tests start at the
 * checkout, go to the addresses and come back, then compare the total with the calls that were
 * made. Counting those calls matters as much as what is seen, since the checkout should be read
 * again after a change and not otherwise. The last test opens the address screen by itself and
 * looks at the saved state.
 */
import {type App, expect, middleOf, Screens, test} from '../fixtures';
import {ORDER, openCheckout, READ, total} from './shopping';

const field = ({page}: App, name: string) => page.getByRole('textbox', {name, exact: true});
const HOME = /12 Phố Huế/;
const GRANDPARENTS = /48 Trần Phú/;

test('the first address is written on the way to the first order', async ({app, page, service}) => {
  const buyer = await service.newUser();
  await service.post('/api/carts/addProductVariantToCart', {productId: 102}, buyer);
  await app.openScreen(Screens.CartCheckout, {}, {as: buyer});
  await app.press('Đặt hàng');
  await app.see('Chưa có địa chỉ giao hàng!');
  await app.press('Nhập ngay');
  await app.press('Thêm địa chỉ mới');
  await app.press('Lưu');
  // Given a list, toContainText wants exactly as many alerts as texts, in the same order. Choosing
  // a province and a district below settles two of the five, which leaves 3.
  await expect(page.getByRole('alert')).toContainText([
    'Vui lòng nhập tên',
    'Vui lòng nhập số điện thoại',
    'Vui lòng chọn tỉnh / thành phố',
    'Vui lòng chọn quận / huyện',
    'Vui lòng nhập địa chỉ',
  ]);

  await page.getByRole('group', {name: 'Tỉnh/thành phố'}).getByRole('button').click();
  await app.press('Hà Nội');
  await app.press('Ba Đình');
  await expect(page.getByRole('alert')).toHaveCount(3);
  await field(app, 'Tên người nhận').fill('Lan');
  await field(app, 'Số điện thoại').fill('0912 345 678');
  await field(app, 'Địa chỉ chi tiết').fill('5 Đội Cấn');
  // Counted before saving, because opening the checkout has already read it. Saving may add
  // exactly one more.
  const reads = app.calls.all(READ).length;
  await app.press('Lưu');
  // Compared as a whole, so an extra field would fail too. The phone was typed with spaces and
  // must be sent without them.
  expect((await app.calls.sent('/bookAddresses/create')).body).toEqual({
    isSelected: 0,
    name: 'Lan',
    phone: '0912345678',
    address: '5 Đội Cấn',
    provinceId: 1,
    districtId: 102,
    note: '',
  });

  await expect(total(app)).toContainText('209.000đ');
  await app.see('5 Đội Cấn, Ba Đình, Hà Nội');
  expect(app.calls.all('GET /bookAddresses')).toHaveLength(1);
  expect(app.calls.all(READ)).toHaveLength(reads + 1);
  await app.calls.none(ORDER);
});

test('the checkout is read again only when its address may have changed', async ({app}) => {
  await openCheckout(app);
  await app.press(HOME);
  await expect(app.button(GRANDPARENTS)).toBeVisible();
  // Choosing the address that is already chosen changes nothing, so no '/selected' call may go
  // out.
  await app.press(HOME);
  await expect(total(app)).toBeVisible();
  await app.calls.none('/selected');

  await app.press(HOME);
  await app.press('Sửa địa chỉ của Nguyễn Thu Hà');
  await field(app, 'Địa chỉ chi tiết').fill('14 Phố Huế');
  // Only the first save fails. The second press must succeed with what is still in the form.
  await app.calls.fail('/update', {times: 1});
  await app.press('Lưu');
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');
  await app.press('Lưu');
  await expect(app.button(GRANDPARENTS)).toBeVisible();
  await app.goBack();
  await expect(total(app)).toBeVisible();
  await app.see('14 Phố Huế, Hai Bà Trưng, Hà Nội');
  await app.events.logged('cart_engage', {action: 'Update ship information'});
  // One reading came from opening the checkout and one from the edited address. Neither the visit
  // without a change nor the failed save adds another.
  expect(app.calls.all(READ)).toHaveLength(2);
});

test("a swipe deletes the cart's address, and the checkout asks for another", async ({app}) => {
  await openCheckout(app);
  await app.press(HOME);
  await expect(app.button(GRANDPARENTS)).toBeVisible();
  // Only the height of the row is needed: the finger goes from 300 to 60 at that height, which
  // brings out the delete button.
  const [, y] = await middleOf(app.button(HOME));
  await app.finger.drag([300, y], [60, y]);
  await app.press('Xoá địa chỉ của Nguyễn Thu Hà');
  await expect(app.button(HOME)).toHaveCount(0);
  await app.press('Quay lại');
  await app.see(/^Bạn chưa có địa chỉ giao hàng/);
});

test('the places are saved once both lists have come, and searched with or without accents', async ({
  app,
  page,
}) => {
  await app.calls.refuse('/districts', {times: 1});
  await app.openScreen(Screens.DeliveryAddress);
  await app.see('Không lấy được thông tin tỉnh thành. Vui lòng thử lại sau!');
  await app.openScreen(Screens.DeliveryAddress);
  // Polled, as the state is saved some time after the lists arrive; until then delivery may be
  // missing altogether.
  await expect.poll(async () => (await app.saved()).delivery?.provinces.length).toBe(63);

  await app.openScreen(Screens.DeliveryAddress);
  const search = page.getByRole('textbox').first();
  await search.fill('ha noi');
  // Hà Nội is in the unfiltered list too, so waiting for Hà Nam to go first makes sure that the
  // search has taken effect.
  await expect(app.button('Hà Nam')).toHaveCount(0);
  await expect(app.button('Hà Nội')).toBeVisible();
  await search.fill('hà n');
  await expect(app.button('Hà Nam')).toBeVisible();
  await expect(app.button('Đà Nẵng')).toHaveCount(0);
  // The first opening lost its districts, so its provinces were not kept and the second asked
  // again. The third took both from the saved state.
  expect(app.calls.all('/provinces')).toHaveLength(2);

  await app.press('Hà Nội');
  await app.press('Tây Hồ');
  await expect
    .poll(async () => (await app.saved()).delivery.address)
    .toMatchObject({district: {name: 'Tây Hồ'}, shippingFee: 20000});
});
