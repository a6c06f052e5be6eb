// The wheel, the shop, the cart and the orders: a coupon that was won pays for a dress.
import {total} from '../cart/shopping';
import {expect, test} from '../fixtures';
import {inWebView} from '../support/webPages';
import {backTo, fieldOf, openShopAsBuyer, openTab} from './steps';

const DRESS = 'Váy bầu Sen Hồng tiện cho con bú';
const COUPON = 'Voucher giảm 50.000đ';
/**
 * The field at which the wheel will stop. It belongs together with COUPON: change one, and the
 * other has to follow.
 */
const COUPON_FIELD = 2;
const ADDRESS = '5 Đội Cấn, Ba Đình, Hà Nội';

test('a coupon from the wheel lowers an order, and is then used up', async ({
  app,
  page,
  service,
}) => {
  test.slow();
  // Set before the spin, which would otherwise end at a field the test cannot foresee.
  await service.post('/dev/wheel', {fields: [COUPON_FIELD]});
  await app.open();
  await openTab(app, 'Học tập');
  await app.see('1.240');
  await app.press('Đổi quà');
  await inWebView(page).getByRole('button', {name: 'QUAY'}).click();
  await expect(page.getByRole('dialog')).toContainText(COUPON);
  await app.press('Đóng');
  await backTo(app, 'Danh mục khóa học');
  // One spin costs 100 points: 1.240 becomes 1.140.
  await app.see('1.140');

  await openShopAsBuyer(app);
  await app.press('Tìm kiếm...');
  await fieldOf(app).fill('váy bầu');
  await page.getByRole('link', {name: DRESS}).click();
  await app.press(/^MUA NGAY .+/);
  await app.press('Hồng');
  await app.press('S');
  await app.press('Mua Ngay');
  await page.getByRole('checkbox', {name: `Chọn ${DRESS}`}).click();
  // The first of three sums to follow: 372.000đ in the cart, 392.000đ once the new address is
  // saved, and 342.000đ after the coupon takes off its 50.000đ.
  await expect(total(app)).toContainText('372.000đ');
  await app.press('Mua hàng');

  await app.press(/12 Phố Huế/);
  await app.press('Thêm địa chỉ mới');
  await fieldOf(app, 'Tên người nhận').fill('Lan');
  await fieldOf(app, 'Số điện thoại').fill('0912345678');
  await page.getByRole('group', {name: 'Tỉnh/thành phố'}).getByRole('button').click();
  await app.press('Hà Nội');
  await app.press('Ba Đình');
  await fieldOf(app, 'Địa chỉ chi tiết').fill('5 Đội Cấn');
  await app.press('Lưu');
  await expect(total(app)).toContainText('392.000đ');
  // The address is put together from what was typed and what was chosen, from the street up to the
  // city.
  await app.see(ADDRESS);

  await app.press('Chọn voucher');
  await page.getByRole('checkbox', {name: COUPON}).click();
  await app.press('Đồng ý');
  await expect(total(app)).toContainText('342.000đ');
  await app.press('Đặt hàng');
  await app.see('Đặt hàng thành công');
  await app.press('Về trang chủ');

  await openTab(app, 'Cá nhân');
  await app.press('Đơn hàng của tôi');
  await app.button('Chi tiết đơn hàng').first().click();
  // The order must have kept what was chosen on the way: the new address, the colour and size, and
  // the lowered sum.
  for (const text of [ADDRESS, DRESS, 'Hồng, S', '342.000đ']) await app.see(text);
  await backTo(app, 'Chưa giao');
  await backTo(app, 'Ví ưu đãi');
  await app.press('Ví ưu đãi');
  // Another voucher has to show first. It proves that the list has loaded, and only then does the
  // absence of the used coupon mean something.
  await app.see('Voucher giảm 20.000đ');
  await expect(app.text(COUPON).filter({visible: true})).toHaveCount(0);
});
