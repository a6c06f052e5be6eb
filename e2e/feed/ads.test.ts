// The advertisements over and between the posts of the feed.
import {type App, boxOf, expect, Screens, test} from '../fixtures';
import {seeSignIn, signInWithCode} from '../support/signIn';

const DAILY_AD = 'shops/ads/bubble?location=82';
const withDailyAd = {as: 'new', withDailyAd: true} as const;

const bubble = (app: App) => app.button(/Quà chào thành viên mới/);
const floatingAd = (app: App) => app.button(/Flash sale/);
const shopTab = (app: App) => app.tab(/^Mua sắm/);

/** Starts the application a second time on the same day. */
async function comeBack(app: App) {
  await app.backAtRoot();
  app.calls.forget();
  await app.page.reload();
  await app.calls.answered(DAILY_AD);
  await expect(floatingAd(app)).toBeVisible();
  await expect(bubble(app)).toHaveCount(0);
}

test('the bubble of the day closes by itself; the floating ad stays until it is closed', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.open('/', withDailyAd);
  await expect(bubble(app)).toBeVisible();
  await page.clock.fastForward(12_000);
  await expect(bubble(app)).toHaveCount(0);
  await expect(shopTab(app)).toHaveAccessibleName('Mua sắm, có nội dung mới');
  await comeBack(app);

  const ad = floatingAd(app);
  await app.finger.swipe(ad, [60, (await boxOf(ad)).y + 40]);
  await expect.poll(async () => (await boxOf(ad)).x).toBeCloseTo(8, 0);
  await expect(app.tab('Cộng đồng', {selected: true})).toBeVisible();
  await app.press('Đóng');
  await expect(ad).toHaveCount(0);

  await page.clock.fastForward('24:00:00');
  await expect(bubble(app)).toBeVisible();
});

test('the floating ad that a guest has closed is there again after her sign-in', async ({
  app,
  service,
}) => {
  await app.calls.change<object>(DAILY_AD, ads => ({...ads, bubble: null}));
  await app.open('/', {as: 'guest', withDailyAd: true});
  await app.press('Bỏ qua');
  await app.press('Đóng');
  await expect(floatingAd(app)).toHaveCount(0);
  await app.tap(app.button('Thích').first());
  await signInWithCode(app, service, '0900000001');
  await expect(floatingAd(app)).toBeVisible();
});

test('the bubble of the day opens once and marks its tab until it is pressed', async ({
  app,
  page,
}) => {
  await app.openGallery('FloatingAd', withDailyAd);
  await expect(bubble(app)).toBeVisible();
  await app.finger.tapAt([200, 200]);
  await expect(page.getByText('Quà chào thành viên mới')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(shopTab(app)).toHaveAccessibleName('Mua sắm, có nội dung mới');
  await comeBack(app);
});

test('a pressed bubble leads to its target and takes the mark off the tab', async ({app, page}) => {
  await app.openGallery('FloatingAd', withDailyAd);
  // It never stands still.
  await bubble(app).dblclick({force: true});
  await app.reached(Screens.FlashSale);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', {name: 'FloatingAd'}).first()).toBeVisible();
  await expect(floatingAd(app)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(shopTab(app)).toHaveAccessibleName('Mua sắm');
});

test('banners turn by hand and open their pages', async ({app, page}) => {
  await app.openGallery('FeedBanners', {as: 'new'});
  const second = app.button(/TÍNH CHỈ SỐ BMI/i).first();
  await app.button(/ĐẶT LỊCH TƯ VẤN/i).hover();
  await page.mouse.wheel(390, 0);
  await expect.poll(() => second.boundingBox()).toMatchObject({x: 0});
  await second.dblclick();
  await expect(page.frameLocator('iframe').getByRole('heading', {name: 'BMI'})).toBeVisible();
});

test('a banner leads a guest to the sign-in', async ({app, page}) => {
  await app.openGallery('FeedBanners', {as: 'guest'});
  await app.press(/ĐẶT LỊCH TƯ VẤN/i);
  await seeSignIn(app);
  await expect(page.getByText('FeedBanners')).toBeHidden();
});

test('a sponsored post leads to the consultations, which sell their longer session', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.PostDetail, {postId: 9003});
  await app.tap(page.getByRole('link', {name: /Đặt lịch/}));
  await app.reached(Screens.WebViewTutorSchedule);
  await expect(page.frameLocator('iframe').locator('#buy')).toBeAttached();
});
