// From the first question of the onboarding to the five tabs, and the phone check of the settings.
import {type App, boxOf, expect, Screens, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';
import {seeHome} from '../support/signIn';
import {beforeOnboarding} from './newcomer';

/**
 * Chooses a category of the onboarding and waits for the question about her status, from which the
 * tests here go on to a due date, a birth date or no date at all. They follow the requests this
 * causes up to the home tab, and also cover the name and phone screens. Several install a fake
 * clock, so that delays pass when the test says so.
 */
async function openStatus({page}: App, category: string) {
  await page.getByRole('button', {name: category}).click();
  await expect(page.getByRole('heading', {name: 'Bạn đang:'})).toBeVisible();
}

test('a mother tells when her child is due and is shown a page of the service', async ({
  app,
  page,
  service,
}) => {
  const mother = await service.newUser();
  await app.open('/', beforeOnboarding(mother));
  await openStatus(app, 'CHĂM SÓC THAI KỲ');
  await expect(page.getByRole('radio', {name: 'Mang thai'})).toBeChecked();
  const explore = app.button('KHÁM PHÁ NGAY');
  // Stays disabled until a date is chosen, and is again once the other choice has asked for a new
  // one.
  await expect(explore).toBeDisabled();

  const date = app.button(/^Ngày dự sinh,/);
  async function openPicker() {
    await app.tap(date);
    await expect(page.getByRole('slider', {name: 'Năm'})).toBeVisible();
  }
  // The picker closes on Escape and on the back button, and leaves its screen open.
  for (const leave of [() => page.keyboard.press('Escape'), () => app.goBack()]) {
    await openPicker();
    await leave();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(date).toBeVisible();
  }

  // A pregnancy is counted as 280 days. With 100 left, 180 have passed, which is 25 full weeks and
  // 5 days, hence week 25 below.
  const soon = dateIn(100);
  await openPicker();
  await pickDate(app, soon);
  await expect(page.getByText('Mẹ đang ở tuần thai thứ 25')).toBeVisible();

  // Another choice asks for another date.
  await page.getByRole('radio', {name: 'Nuôi con'}).click();
  await expect(page.getByText('Ngày sinh của con:')).toBeVisible();
  await expect(page.getByText('Mẹ đang ở tuần thai')).toHaveCount(0);
  await expect(explore).toBeDisabled();
  await page.getByRole('radio', {name: 'Mang thai'}).click();
  await openPicker();
  await pickDate(app, soon);

  // Two quick clicks are one, and mark no text of the page that opens.
  await explore.dblclick();
  const {body} = await app.calls.sent('/dueDate');
  // The picker's date has slashes, the request has dashes.
  expect(body).toEqual({date: soon.replaceAll('/', '-'), isDueDate: 1, isSave: 1});
  await expect.poll(() => page.frame({url: /\/cham-soc-thai-ky$/})?.url()).toBeDefined();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  // The whole list is compared in order, so a second request from the double click would fail
  // here.
  expect(app.calls.all(/select|dueDate|apps.url/)).toMatchObject([
    {method: 'POST', path: '/api/v1/onboarding/category/select'},
    {method: 'POST', path: `/api/users/${mother.id}/dueDate`},
    {method: 'GET', path: '/api/apps/url', query: {productLine: 'momAndBabyCare'}},
  ]);
  await app.calls.none('skip=');
});

test('a child that was not saved leads nowhere, and without one she gets to the home tab', async ({
  app,
  page,
}) => {
  await page.clock.install();
  // Never released: the page's address doesn't come, and she must reach the home tab without it.
  await app.calls.hold('/api/apps/url');
  await app.open('/', beforeOnboarding());
  await openStatus(app, 'CHĂM SÓC BÉ 0-1 TUỔI');
  // Just the first attempt fails. As the birth date wasn't saved, no page may be asked for.
  await app.calls.fail('POST /assistance/baby', {times: 1});
  await app.press(/^Ngày sinh của con,/);
  await pickDate(app, dateIn(-30));
  await app.press('KHÁM PHÁ NGAY');
  await app.see('Cập nhật thất bại!');
  await app.calls.none('GET /api/apps/url');

  // Drops the failed save, which the check for baby and dueDate requests further down would
  // otherwise find.
  app.calls.forget();
  await app.press('Chưa có ngày dự sinh');
  const {query} = await app.calls.sent('GET /api/apps/url');
  expect(query).toMatchObject({productLine: 'momAndBabyCare', skip: 'true'});
  // Three seconds of the fake clock are enough for the application to stop waiting for the
  // address.
  await page.clock.runFor(3000);
  await seeHome(app);
  await app.calls.sent('POST users/finishOnboarding');
  await app.calls.none(/^POST \/api\/.*(baby|dueDate)/);

  await app.backAtRoot();
  await page.reload();
  await seeHome(app);
});

test('on a small phone, the keyboard stays open for her name', async ({app, page}) => {
  await page.setViewportSize({width: 320, height: 568});
  await app.openScreen(Screens.NewUserInfoUpdate, {}, {as: 'new'});
  const name = page.getByPlaceholder('Tên hiển thị');
  await expect(name).toBeFocused();
  // The field is scrolled into what the keyboard leaves of the window.
  await page.setViewportSize({width: 320, height: 300});
  await boxOf(name);
  await expect(name).toBeFocused();
});

test('a phone number is checked for the courses ordered with it', async ({app, page, service}) => {
  await page.clock.install();
  await app.openScreen(Screens.VerifyPhoneNumber, {}, {as: 'new'});
  const phone = page.getByLabel('Số điện thoại');
  const send = app.button('Gửi mã');
  const code = page.getByPlaceholder('Mã xác thực...');
  const confirm = app.button('XÁC NHẬN');

  // The keyboard of a small phone leaves little room; the field in use stays in sight.
  await phone.fill('0123456789');
  await page.setViewportSize({width: 320, height: 300});
  // Tried again until it holds, because the field may still be scrolling. Its lower edge has to
  // end above the confirm button.
  await expect(async () => {
    const field = await boxOf(phone);
    expect(field.y).toBeGreaterThan(0);
    expect(field.y + field.height).toBeLessThan((await boxOf(confirm)).y);
  }).toPass();
  await page.setViewportSize({width: 320, height: 568});
  app.calls.forget();
  await send.click();
  await expect(page.getByText('Số điện thoại không hợp lệ')).toBeVisible();
  // An invalid number is turned down without asking the service, and the code field stays locked.
  await app.calls.none(/\/api\/.*verify/);
  await expect(code).not.toBeEditable();

  // Spaces and the country code are taken out: the message further down shows 0987654321.
  await phone.fill('+84 987 654 321');
  await app.tap(send);
  await code.fill('11111');
  await page.clock.runFor(1000);
  // Takes any count from (59) down to (10).
  await expect(page.getByText(/^\([1-5]\d\)/)).toBeVisible();
  await code.fill('111111');
  await expect(page.getByText('Nhập mã OTP không chính xác. Vui lòng thử lại!')).toBeVisible();
  await expect(confirm).toBeDisabled();

  // The first number leaves orders waiting, so the next one is asked for.
  await app.calls.answer('/api/users/verify/phone', {hasWaitingOrders: 1}, {times: 1});
  // The message about the verified number goes by itself, so time stands still until it has been
  // read.
  await app.stopClock();
  await code.fill('222222');
  await app.see(/Số điện thoại 0987654321 của bạn đã được xác thực thành công\./);
  await page.clock.runFor(2000);
  await page.clock.resume();
  // The second number is asked for on top of the first screen, which stays underneath; from here
  // on `last()` picks the one in front.
  await expect(code).toHaveCount(2);
  await app.calls.none('inventory');

  await phone.last().fill('0987654322');
  await send.last().click();
  await expect(code.last()).toBeEditable();
  await app.stopClock();
  await code.last().fill(await service.codeFor('0987654322'));
  await app.see(/Chúc mừng bạn!/);
  await page.clock.runFor(2000);
  await page.clock.resume();
  await seeHome(app);
  // The courses are fetched once, after the second number. The first must not have caused it.
  await expect.poll(() => app.calls.all('GET courses/inventoryV3')).toHaveLength(1);
});

test('ends at once where there is nothing to choose', async ({app, service}) => {
  // With no categories there is no question to ask, so the onboarding finishes by itself.
  await service.configure({onBoardingCategoryConfigV2: []});
  await app.open('/', beforeOnboarding());
  await seeHome(app);
  await app.calls.sent('POST /finishOnboarding');
});
