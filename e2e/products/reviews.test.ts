// Reading the reviews of a product, and writing one.
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../shop/shop';
import {openProduct, REVIEW, WIPES} from './product';

const PAGES = /^GET \S*products\/\d+\/reviews\?/;
const PHOTOS = /imagesOfReviews\?.*limit=30/;
const THANKS = 'Đánh giá của bạn đã được ghi nhận';

test('pages the reviews until an empty page, and keeps those of each filter', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ProductRatingReviews, {product: {id: 104}});
  await scrollUntil(app, () => expect(app.calls.all(PAGES)).toHaveLength(4), 2000);
  expect(app.calls.all(PAGES).map(({query}) => [query.offset, query.filter])).toEqual(
    ['0', '20', '40', '60'].map(offset => [offset, undefined]),
  );
  await page.getByRole('radio', {name: '4 sao'}).click();
  expect((await app.calls.sent(PAGES, 5)).query).toMatchObject({offset: '0', filter: 'star|4'});
  const first = page.getByRole('article').first();
  await expect(first.getByRole('img', {name: '4 sao'})).toBeVisible();

  await app.calls.hold(PAGES);
  await page.getByRole('radio', {name: 'Tất cả'}).click();
  await app
    .text(/^Hàng chính hãng, tem mác/)
    .first()
    .click();
  await app.events.logged('post_click', {position: '1'});
  await app.reached(Screens.PostDetail);
});

test('hands the photos that the pager has loaded back to the grid', async ({app}) => {
  await app.calls.refuse(PHOTOS, {times: 1});
  await openProduct(app, WIPES);
  await app.press('Xem thêm ảnh');
  expect((await app.calls.sent(PHOTOS)).query.offset).toBe('6');
  await app.button('Ảnh đánh giá 3').last().click();
  await app.reached(Screens.DetailListImage);
  await expect(app.button('Đóng')).toBeVisible();
  await app.finger.drag([340, 300], [40, 300]);
  expect((await app.calls.answered(PHOTOS, 2)).data).toHaveLength(30);
  await app.press('Đóng');
  await scrollUntil(app, () => expect(app.calls.all(PHOTOS)[2]?.query.offset).toBe('36'));
});

test('stops waiting in the grid when the pager has replaced its request', async ({app, page}) => {
  await app.calls.hold(PHOTOS, {times: 1});
  await app.openScreen(Screens.ListImageReview);
  await app.calls.sent(PHOTOS);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await app.press('Ảnh đánh giá 1');
  await expect(app.button('Đóng')).toBeVisible();
  await app.finger.drag([340, 300], [40, 300]);
  await app.calls.sent(PHOTOS, 2);
  await app.goBack();
  await expect(app.button('Ảnh đánh giá 1')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('keeps a refused review, and lists it once it has been accepted', async ({app, page}) => {
  const text = 'Khăn dày, bé không bị hăm';
  await app.openScreen(Screens.ProductRatingReviews);
  await app.press('Viết đánh giá');
  await expect(app.button('Gửi đánh giá')).toBeDisabled();
  await page.getByRole('textbox').fill(text);
  await page.getByRole('radio', {name: 'Chưa hài lòng'}).last().click();
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await expect(app.button('Bỏ ảnh 1')).toBeVisible();
  const failure = app.text('Đã xảy ra lỗi khi tạo đánh giá!');
  const mendLine = await app.calls.cut('POST /image/upload');
  await app.press('Gửi đánh giá');
  await expect(failure).toBeVisible();
  await app.calls.none(REVIEW);
  mendLine();
  await expect(failure).toHaveCount(0);

  await app.calls.refuse(REVIEW, {times: 1});
  await app.press('Gửi đánh giá');
  await expect(failure).toBeVisible();

  await app.press('Gửi đánh giá');
  expect((await app.calls.sent(REVIEW, 2)).body).toMatchObject({
    star: 5,
    productId: WIPES,
    desc: text,
    images: [{tags: []}],
    selectedCriteriaOptions: [{id: 1, selectedOption: [0, 1]}],
  });
  await app.press('TRỞ LẠI');
  await expect(app.button('Đã đánh giá')).toBeDisabled();
  await app.press('Quay lại');
  await app.see('135 đánh giá');
  await expect(app.button('Viết đánh giá')).toHaveCount(0);
  await page.getByRole('radio', {name: 'Có hình ảnh'}).click();
  await expect(page.getByRole('article').filter({hasText: text})).toBeVisible();
});

test('proposes a bought product, and closes before it leads to the other ones', async ({
  app,
  page,
}) => {
  await app.calls.answer(
    /GET \S*reviews\/ecom\?/,
    {id: WIPES, name: 'Khăn ướt', orderItemId: 88},
    {times: 1},
  );
  await app.calls.answer(REVIEW, {number: 3});
  await app.open('/', {as: 'new'});
  await app.pressTab(/Mua sắm/);
  const card = page.getByRole('dialog', {name: 'Đánh giá sản phẩm'});
  await card.getByRole('radio', {name: '2 sao'}).click();
  await app.see(/đội ngũ CSKH của chúng tôi sẽ tiếp nhận và trợ giúp bạn\.$/);
  await card.getByRole('textbox').fill('Giao hơi chậm');
  await app.finger.tapAt([4, 400]);
  await page.keyboard.press('Escape');
  await app.calls.none(/\/hide/);
  await app.press('Gửi đánh giá');
  expect((await app.calls.sent(REVIEW)).body).toMatchObject({star: 2, numberProductReview: 1});
  await expect(page.getByRole('dialog', {name: THANKS})).toContainText(
    '*Bạn còn 3 sản phẩm chưa đánh giá',
  );
  await app.press('ĐÁNH GIÁ NGAY');
  await app.calls.sent('POST /reviews/ecom/orderItem/88/hide');
  await app.reached(Screens.OrderList);
  await expect(card).toHaveCount(0);
});

test('hides the proposal also when the back key closes it', async ({app, page}) => {
  await app.openScreen(Screens.ModalReviewProductEc);
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await app.calls.sent('POST /reviews/ecom/orderItem/88/hide');
});

test("offers the store's prompt once, and then takes the review of a practice", async ({
  app,
  page,
  service,
}) => {
  // Only an Android phone goes by the other switch.
  await service.configure({configInAppReview: {enableOnAndroid: false, enableOnIOS: true}});
  await app.calls.answer('/ratings', {isShowBoxReview: true});
  await app.openScreen(Screens.DailyPracticeDetail);
  const star = page.getByRole('radio', {name: '4 sao'});
  await app.calls.answered('/reviews/show');
  await app.calls.answered('/vendor/remoteConfig');
  await app.tap(star);
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(star).not.toBeChecked();

  await app.tap(star);
  await page.getByRole('textbox', {name: 'Đánh giá của bạn'}).fill('Bài ngắn, dễ làm theo');
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await expect(app.button('Bỏ ảnh 1')).toBeVisible();
  await app.calls.refuse(REVIEW, {times: 1});
  await app.press('Gửi đánh giá');
  await app.see('Đã xảy ra lỗi khi tạo đánh giá!');
  await app.press('Gửi đánh giá');
  const {body} = await app.calls.sent(REVIEW, 2);
  expect(body).toMatchObject({star: 4, title: 'Đánh giá bài học', objectType: 'practice'});
  expect(body.images).toMatchObject([{image: expect.stringMatching(/^[\w-]+\.\w+$/)}]);
  expect(body).not.toHaveProperty('productId');
  await app.see('TRỞ LẠI');
});
