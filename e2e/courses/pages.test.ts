// The web pages of courses and consultations, and what they ask of the application.
import type {Page} from '@playwright/test';
import {expect, Screens, test} from '../fixtures';

const frameOf = (page: Page) => page.frameLocator('iframe');

/** Lets the page say something that none of its own controls does. */
async function say(page: Page, message: object) {
  const heading = frameOf(page).getByRole('heading');
  await heading.evaluate(
    (_heading, text) => parent.postMessage(text, '*'),
    JSON.stringify(message),
  );
}

const offer = (origin: string, courseId: number) => ({
  uri: `${origin}/khoa-hoc/${courseId}/dang-ky`,
  courseId,
  courseStatus: 3,
  source: 'practice_post_detail_media',
  vemaloProductId: 12,
});

test('registers a trial with all that the page gathered', async ({app, page, service}) => {
  const trial = {
    type: 'requestTrial',
    data: {name: 'An', phone: '0900000000', message: 'Chào', goi: '3 tháng', x: 0},
  };
  await app.calls.refuse('requestTrial', {times: 1});
  await app.calls.cut('requestTrial', {times: 1});
  await app.openScreen(Screens.WebViewRegisterTrialCourse, offer(service.origin, 45));
  await say(page, trial);
  const failure = app.text('Đăng ký học thử thất bại!');
  await expect(failure).toBeVisible();
  await expect(failure).toHaveCount(0);
  await say(page, trial);
  await expect(failure).toBeVisible();

  app.calls.forget();
  await say(page, trial);
  await app.events.logged('trial_submit', {course_id: '45', product_id: 145, status: '1'});
  expect((await app.calls.sent('POST courses/45/requestTrial')).body).toEqual({
    name: 'An',
    phone: '0900000000',
    message: 'Chào. goi: 3 tháng',
    ec_internal_source: 'practice_post_detail_media',
  });
  await app.calls.sent('courses/inventoryV3');
  await app.calls.none('PUT /settings');
  await frameOf(page).getByLabel('Họ và tên').click();
});

test('sends an order to the web site without the token', async ({app, page, service}) => {
  const order = {type: 'requestBuy', data: {product_id: 77, tags: ['a', 'b']}};
  await app.openScreen(Screens.WebViewRegisterTrialCourse, offer(service.origin, 31));
  await say(page, order);
  const {request} = await app.calls.sent('order/add');
  expect(await request.allHeaders()).not.toHaveProperty('authorization');
  expect(decodeURIComponent(request.url())).toContain(
    '&customer_day_type=1&product_id=77&message=userId: 1, tuần thai: 12, vị trí đăng ký: nội dung bài học dạng video và audio bị khoá&tags[]=a&tags[]=b&appId=13&version=2',
  );

  await app.calls.cut('order/add');
  await say(page, order);
  await app.see('Đăng ký thất bại!');
});

test.describe('what a mother asks for on the page of a course leaves', () => {
  async function ask(page: Page, wish: RegExp) {
    await frameOf(page).getByLabel('Họ và tên').fill('An');
    await frameOf(page).getByLabel('Số điện thoại').fill('0912345678');
    await frameOf(page).getByRole('button', {name: wish}).click();
  }

  test('from the banner under a lecture, through the application', async ({app, page}) => {
    await app.open('/', {as: 'new'});
    await app.press('Trò chuyện với con qua thành bụng');
    await app.press('Thai giáo 280 ngày');
    await app.calls.refuse('order/add', {times: 1});
    await ask(page, /^Mua khoá học/);
    await app.see('Đăng ký thất bại!');
    expect((await app.calls.sent('order/add')).query).toMatchObject({product_id: '131'});

    await frameOf(page).getByRole('button', {name: 'Gửi lại'}).click();
    await frameOf(page).getByRole('button', {name: 'Học thử miễn phí'}).click();
    await app.calls.answered('POST courses/31/requestTrial');
  });

  test('from "Kích hoạt VIP", by the page itself', async ({app, page}) => {
    await app.openScreen(Screens.DailyPracticeCourseV2);
    await app.press('Kích hoạt VIP');
    await app.calls.fail('POST dang-ky', {times: 1});
    await ask(page, /^Học thử/);
    await expect(frameOf(page).getByText('Chưa gửi được. Mẹ thử lại nhé!')).toBeVisible();
    await frameOf(page)
      .getByRole('button', {name: /^Học thử/})
      .click();
    await expect(frameOf(page).getByText(/^Cảm ơn mẹ!/)).toBeVisible();
    expect(await app.calls.answered('POST dang-ky', 2)).toMatchObject({status: 1});
  });
});

test('hears no other window, and runs no script as a link', async ({app, page, service}) => {
  await app.openScreen(Screens.WebViewRegisterTrialCourse, offer(service.origin, 45));
  await expect(frameOf(page).getByRole('heading')).toBeVisible();
  await page.evaluate(() => postMessage('{"type":"requestBuy"}', '*'));
  await say(page, {type: 'handleDeeplink', data: {deeplink: 'javascript:alert(1)'}});
  await expect(page.locator('iframe')).toHaveCount(0);
  await app.calls.none('order/add');
});

test('closes a consultation of another origin, whose views can only be changed in the page', async ({
  app,
  page,
  service,
}) => {
  const uri = `${service.origin.replace('localhost', '127.0.0.1')}/edu/tutors/bookSchedule`;
  await app.openScreen(Screens.WebViewTutorSchedule, {uri});
  await frameOf(page)
    .getByRole('button', {name: /Đỗ Thanh Hương/})
    .click();
  await app.events.logged('booking_schedule_screen_view', {view: 'time'});
  await app.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test.describe('booking a consultation', () => {
  test.beforeEach(async ({app, page}) => {
    await app.openScreen(Screens.WebViewTutorSchedule);
    await frameOf(page)
      .getByRole('button', {name: /Đỗ Thanh Hương/})
      .click();
    await frameOf(page).getByRole('button', {name: /20:00/}).first().click();
  });

  test('leads back through the views of the page before it closes', async ({app, page}) => {
    for (const view of ['info', 'time', 'doctor']) {
      await app.events.logged('booking_schedule_screen_view', {view});
      await expect(frameOf(page).locator(`#${view}`)).toBeVisible();
      app.events.forget();
      await app.goBack();
    }
    await expect(page.locator('iframe')).toHaveCount(0);
  });

  test('sells a longer session through the cart', async ({app, page}) => {
    await frameOf(page).getByRole('button', {name: 'Mua buổi tư vấn 45 phút'}).click();
    await app.press(/Thêm vào giỏ|Chọn mua|Mua ngay/i);
    await app.reached(Screens.Cart);
    await app.events.logged('add_to_cart', {value: 250000, currency: 'vnd'});
  });
});
