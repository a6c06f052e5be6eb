// From the first question of the onboarding to the five tabs, and the phone check of the settings.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

/**
 * All tests of the file share this application, and its list of errors grows across them until the
 * last test reads it.
 */
const app = startApplication();

/** The calls to the service as "METHOD path?query", without what every call carries. */
function listen(page: Page) {
  // The array is returned at once and goes on filling, so a test can look at it at any later
  // moment. It has to be set up before the steps whose calls matter.
  const calls: string[] = [];
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url());
    // Preflight requests of the browser are left out, since they would double the calls that are
    // counted.
    if (!pathname.startsWith('/api/') || request.method() === 'OPTIONS') return;
    for (const name of ['appId', 'version', 'package']) searchParams.delete(name);
    // Five characters, "/api/", are cut from the path, and a question mark with nothing behind it
    // goes too: "/api/users/finishOnboarding" with only the common parameters becomes "POST
    // users/finishOnboarding".
    calls.push(`${request.method()} ${pathname.slice(5)}?${searchParams}`.replace(/\?$/, ''));
  });
  return calls;
}

/**
 * Call this before the click that sends the request and await it afterwards; a request that has
 * already gone is not found.
 */
const bodyOf = (page: Page, path: string) =>
  page.waitForRequest(request => request.url().includes(path)).then(call => call.postDataJSON());

/** Two taps on one control that follow each other faster than a person means them count as one. */
const pauseBetweenTaps = (page: Page) => page.waitForTimeout(350);

async function openStatus(page: Page, category: string) {
  await page.getByRole('button', {name: category}).click();
  await page.getByRole('heading', {name: 'Bạn đang:'}).waitFor();
}

/** Turns the wheels from the keyboard. */
async function pickDate(page: Page, [day, month, year]: [string, string, string]) {
  // The day is typed last, when its month and year are already set, so that a 31 or a 29 February
  // is not judged by another month.
  for (const [wheel, number] of [
    ['Năm', year],
    ['Tháng', month],
    ['Ngày', day],
  ] as const) {
    await page.getByRole('slider', {name: wheel}).focus();
    await page.keyboard.type(number);
  }
  await page.getByRole('button', {name: 'Xong'}).click();
}

test('a mother tells when her child is due and is shown a page of the service', async () => {
  // Nothing is laid over the slice here, so the onboarding is still due when the application
  // opens.
  const {user, stored} = await newUser(app.origin);
  const page = await app.open({stored});
  const calls = listen(page);
  await openStatus(page, 'CHĂM SÓC THAI KỲ');
  assert.equal(await page.getByRole('radio', {name: 'Mang thai'}).isChecked(), true);
  const explore = page.getByRole('button', {name: 'KHÁM PHÁ NGAY'});
  assert.equal(await explore.isDisabled(), true);

  const date = page.getByRole('button', {name: 'Ngày dự sinh,'});
  // The picker closes on Escape and on the back button, and leaves its screen open.
  for (const leave of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await date.click();
    await page.getByRole('slider', {name: 'Năm'}).waitFor();
    await leave();
    await page.getByRole('dialog').waitFor({state: 'detached'});
    assert.equal(await date.isVisible(), true);
    // The next round presses the same button, which would otherwise be taken for a second tap.
    await pauseBetweenTaps(page);
  }

  // A term has 280 days, so with 100 left 180 have passed, which is 25 full weeks and 5 days:
  // hence week 25 below.
  const soon = new Date(Date.now() + 100 * 24 * 60 * 60 * 1000);
  // The British form is day/month/year, which splits into the order that pickDate expects. The
  // fixed time zone keeps the day the same wherever the test runs.
  const parts = soon.toLocaleDateString('en-GB', {timeZone: 'Asia/Ho_Chi_Minh'}).split('/');
  await date.click();
  await pickDate(page, parts as [string, string, string]);
  await page.getByText('Mẹ đang ở tuần thai thứ 25').waitFor();

  // Another choice asks for another date.
  await page.getByRole('radio', {name: 'Nuôi con'}).click();
  await page.getByText('Ngày sinh của con:').waitFor();
  assert.equal(await page.getByText('Mẹ đang ở tuần thai').count(), 0);
  assert.equal(await explore.isDisabled(), true);
  await page.getByRole('radio', {name: 'Mang thai'}).click();
  await date.click();
  // The date is picked a second time because changing the choice has emptied it.
  await pickDate(page, parts as [string, string, string]);

  // Both waits begin before the click, since the request and the navigation may be over by the
  // time the click returns.
  const dueDate = bodyOf(page, '/dueDate');
  const landingPage = page.waitForEvent('framenavigated', frame =>
    frame.url().endsWith('/cham-soc-thai-ky'),
  );
  // Two quick clicks are one, and mark no text of the page that opens.
  await explore.dblclick();
  assert.deepEqual(await dueDate, {date: parts.join('-'), isDueDate: 1, isSave: 1});
  await landingPage;
  assert.equal(await page.evaluate(() => String(getSelection())), '');
  // The comparison covers order and number: the second of the two clicks must not add a call, and
  // the choice is sent before the date.
  assert.deepEqual(
    calls.filter(call => /select|dueDate|apps.url/.test(call)),
    [
      'POST v1/onboarding/category/select',
      `POST users/${user.id}/dueDate`,
      'GET apps/url?productLine=momAndBabyCare',
    ],
  );
});

test('without a date and without an answer she still gets to the home tab', async () => {
  const page = await app.open({stored: (await newUser(app.origin)).stored});
  await page.clock.install();
  const calls = listen(page);
  // The handler neither answers nor passes the request on, so the address of the page never comes.
  await page.route('**/api/apps/url*', () => {});
  await openStatus(page, 'CHĂM SÓC BÉ 0-1 TUỔI');
  const asked = page.waitForRequest(/apps.url/);
  await page.getByRole('button', {name: 'Chưa có ngày dự sinh'}).click();
  // The clock may run only after the request has gone out; the three seconds then exceed the time
  // the application is ready to wait for the address.
  await asked;
  await page.clock.runFor(3000);
  await page.getByRole('tab', {name: 'Trang chủ'}).waitFor();
  assert.ok(calls.includes('GET apps/url?productLine=momAndBabyCare&skip=true'));
  assert.ok(calls.includes('POST users/finishOnboarding'));
  assert.equal(calls.filter(call => /baby|dueDate/.test(call)).length, 0);

  // After a reload she must land on the home tab directly, so the end of the onboarding has been
  // kept on the device.
  await page.reload();
  await page.getByRole('tab', {name: 'Trang chủ'}).waitFor();
});

test('a phone number is checked for the courses ordered with it', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?screen=verify_phone_number', stored});
  await page.clock.install();
  const calls = listen(page);
  const phone = page.getByLabel('Số điện thoại');
  const send = page.getByRole('button', {name: 'Gửi mã'});
  const code = page.getByPlaceholder('Mã xác thực...');
  const confirm = page.getByRole('button', {name: 'XÁC NHẬN'});
  // The pattern matches from (50) to (59), so it finds the countdown only during its first
  // seconds.
  const secondsLeft = page.getByText(/^\(5\d\)/);

  // The keyboard of a small phone leaves little room; the field in use stays in sight.
  await phone.fill('0123456789');
  await page.setViewportSize({width: 320, height: 300});
  // assert.fail never returns, so a field without a box ends the test here and the lines below can
  // rely on a value.
  const field = (await phone.boundingBox()) ?? assert.fail();
  const footer = (await confirm.boundingBox()) ?? assert.fail();
  // The upper edge must be on the screen, and the lower edge above the confirm button, even at a
  // height of 300.
  assert.ok(field.y > 0 && field.y + field.height < footer.y);
  await page.setViewportSize({width: 320, height: 568});
  await send.click();
  await page.getByText('Số điện thoại không hợp lệ').waitFor();
  // The malformed number has to be rejected on the device: no call may reach the service, and the
  // code can't be typed yet.
  assert.deepEqual(
    calls.filter(call => call.includes('verify')),
    [],
  );
  assert.equal(await code.isEditable(), false);

  await phone.fill('0987654321');
  await pauseBetweenTaps(page);
  await send.click();
  // Five digits must send nothing. The sixth, further down, starts the check by itself, as the
  // confirm button is never pressed in this test.
  await code.fill('11111');
  await page.clock.runFor(1000);
  await secondsLeft.waitFor();
  await code.fill('111111');
  await page.getByText('Nhập mã OTP không chính xác. Vui lòng thử lại!').waitFor();
  assert.equal(await confirm.isDisabled(), true);

  // The first number leaves orders waiting, so the next one is asked for.
  await page.route('**/api/users/verify/phone*', route =>
    route.fulfill({json: {status: 1, data: {hasWaitingOrders: 1}}}),
  );
  // The made-up answer accepts whatever code is typed, so this one need not be real.
  await code.fill('222222');
  await page.getByText('Số điện thoại 0987654321 của bạn đã được xác thực thành công.').waitFor();
  // The next number is to be checked by the service itself, so the made-up answer has to go first.
  await page.unroute('**/api/users/verify/phone*');
  await page.clock.runFor(2000);
  // Each of the two screens has a field for the number and one for the code. Four fields mean that
  // the next screen has opened on top of the first.
  await page.waitForFunction(() => document.querySelectorAll('input').length === 4);
  assert.equal(calls.filter(call => call.includes('inventory')).length, 0);

  // The first screen stays in the document underneath, so the fields of the upper one are reached
  // with last().
  const next = page.getByLabel('Số điện thoại').last();
  await next.fill('0987654322');
  await send.last().click();
  // Filling waits until the field can be edited, which it can't be before a code is requested.
  // Only then are the codes read from the service.
  await code.last().fill('');
  const codes = await (await fetch(`${app.origin}/dev/codes`)).json();
  await code.last().fill(codes['0987654322']);
  await page.getByText('Chúc mừng bạn!').last().waitFor();
  await page.clock.runFor(2000);
  await page.getByRole('tab', {name: 'Trang chủ'}).waitFor();
  // The courses are loaded once, after the last number, and not after the first, which still had
  // orders waiting.
  assert.equal(calls.filter(call => call === 'GET courses/inventoryV3').length, 1);
});

// This has to stay the last test, because it judges the errors gathered by all those before it.
test('nothing went wrong behind the scenes', () => assert.deepEqual(app.errors, []));
