// Signing in: by phone with a code or a password, and with an account of another service.
import assert from 'node:assert/strict';
import {it} from 'node:test';
import type {Page} from 'playwright-core';
import {demoAccount} from '../service/data/people';
import {startApplication} from './harness';

/**
 * One application and its local service are started for all these journeys, and each opens a page
 * of its own. They walk from the phone number to a code or a password, or through the window of
 * another service, and check both the words on the screen and the requests sent. Promises for a
 * request or a window are made before the press that causes it, and awaited after. What a journey
 * changes in the service stays for the next, so it has to be put back. The last test reads the
 * errors gathered by all before it.
 */
const app = startApplication();

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const see = (page: Page, text: string) => page.getByText(text, {exact: true}).first().waitFor();
const codeField = (page: Page) => page.getByPlaceholder('Mã xác thực...');
/**
 * Sees only requests that start after this call, so callers keep the promise, act, and then await
 * it.
 */
const called = (page: Page, path: string) =>
  page.waitForRequest(request => request.url().includes(path));

/**
 * Without a body, fetch gets no options and sends a GET, as for the codes. With one it sends a
 * POST of JSON, as for the configuration.
 */
async function ask(path: string, body?: object) {
  const post = {method: 'POST', headers: {'Content-Type': 'application/json'}};
  const reply = await fetch(app.origin + path, body && {...post, body: JSON.stringify(body)});
  return reply.json();
}

async function typePhone(page: Page, phone: string) {
  await page.getByPlaceholder('Nhập số điện thoại').fill(phone);
  await button(page, 'TIẾP TỤC').click();
}

/**
 * Reads the code from the service only after the code step is shown, because by then it has been
 * made. The codes are kept by phone number.
 */
async function openCodeStep(page: Page, phone: string): Promise<string> {
  await typePhone(page, phone);
  await see(page, 'Nhập mã gồm 6 chữ số');
  return (await ask('/dev/codes'))[phone];
}

it('takes a new user from her phone number to the onboarding, also after a restart', async () => {
  const page = await app.open();
  const asked = called(page, 'createOtp');
  // Without this wait the count below could be 0 merely because no image had been drawn yet.
  await page.locator('img').first().waitFor();
  assert.equal(await page.locator('img:not([alt])').count(), 0, 'read out by their addresses');
  const code = await openCodeStep(page, '0912345678');
  assert.match((await asked).url(), /phone=0912345678&reCaptchaToken=undefined/);
  await see(page, '60s');
  assert.equal(await button(page, 'Gửi lại mã xác thực').isDisabled(), true);

  const signIn = called(page, 'users/auths');
  const registration = called(page, 'fcmTokens');
  // No button is pressed: the sixth digit alone sends the code.
  await codeField(page).fill(code);
  const {authType, otp} = (await signIn).postDataJSON();
  assert.deepEqual([authType, otp], ['phone_otp', code]);
  // The phone is registered under the new session: the header must carry some token after
  // "Bearer".
  assert.match((await (await registration).allHeaders()).authorization ?? '', /^Bearer ./);
  await see(page, 'Chọn khóa học');
  await page.reload();
  await see(page, 'Chọn khóa học');
});

/** What the browser does when she chooses her own entry from its suggestions. */
async function fillFromAddressBook(page: Page, phone: string) {
  // Filling the field by script would skip the browser's own autofill, so it is triggered through
  // the DevTools protocol, which only Chromium offers.
  const browser = await page.context().newCDPSession(page);
  const {result} = await browser.send('Runtime.evaluate', {
    expression: 'document.querySelector("input")',
  });
  // The evaluation returns a handle to the first input, while autofill wants the node's backend
  // id. This step turns one into the other.
  const {node} = await browser.send('DOM.describeNode', {objectId: result.objectId});
  const fields = [
    {name: 'ADDRESS_HOME_COUNTRY', value: 'VN'},
    {name: 'PHONE_HOME_WHOLE_NUMBER', value: phone},
  ];
  await browser.send('Autofill.trigger', {fieldId: node.backendNodeId, address: {fields}});
}

it('takes the number that the browser knows, written as the service wants it', async () => {
  const page = await app.open();
  // The helper looks the input up once and does not wait for it, so it has to be there already.
  await page.getByPlaceholder('Nhập số điện thoại').waitFor();
  await fillFromAddressBook(page, '+84912345678');
  await button(page, 'TIẾP TỤC').click();
  await see(page, 'Nhập mã gồm 6 chữ số');
});

it('says what is wrong with a code, a resend and a password', async () => {
  const page = await app.open();
  await page.clock.install();
  // Counts the sign-in requests, to prove that an incomplete code never leaves the phone.
  let sent = 0;
  page.on('request', request => {
    if (request.url().includes('users/auths')) sent += 1;
  });
  await openCodeStep(page, '0987654321');

  await codeField(page).fill('12345');
  // Five digits are not sent by themselves, so Enter is needed to bring up the complaint.
  await codeField(page).press('Enter');
  await see(page, 'Bạn vui lòng nhập OTP đã được gửi đến điện thoại/zalo của bạn.');
  assert.equal(sent, 0);

  // A refusal without words must still show a message, here the application's own. It is given
  // once only, so later sign-ins reach the service again.
  const withoutWords = {json: {status: 0, msg: null}};
  await page.route('**/users/auths', route => route.fulfill(withoutWords), {times: 1});
  await codeField(page).fill('123456');
  await see(page, 'Đăng nhập thất bại');
  assert.equal(await codeField(page).inputValue(), '123456');

  const refusal = {json: {status: 0, msg: 'Không gửi được'}};
  await page.route('**/createOtp*', route => route.fulfill(refusal), {times: 1});
  // Runs out the 60 seconds during which the resend button is disabled.
  await page.clock.runFor(60_000);
  await button(page, 'Gửi lại mã xác thực').click();
  await see(page, 'Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau!');
  // After a failed resend the button works at once. The countdown starts again only when a code
  // has really been sent.
  await button(page, 'Gửi lại mã xác thực').click();
  await see(page, '60s');

  await button(page, 'Đăng nhập với mật khẩu').click();
  await button(page, 'ĐĂNG NHẬP').click();
  await see(page, 'Bạn chưa nhập mật khẩu!');
  await page.getByPlaceholder('Nhập mật khẩu').fill('12345');
  await page.getByPlaceholder('Nhập mật khẩu').press('Enter');
  await see(page, 'Bạn nhập mật khẩu quá ngắn!');
  const signIn = called(page, 'users/auths');
  // Six characters pass the length check that five did not, so this wrong password is the first to
  // be judged by the service.
  await page.getByPlaceholder('Nhập mật khẩu').fill('123456');
  await page.getByPlaceholder('Nhập mật khẩu').press('Enter');
  assert.equal((await signIn).postDataJSON().authType, 'phone_number');
  await see(page, 'Số điện thoại hoặc mật khẩu không đúng');
});

it('sends a code that was corrected while the wrong one was being checked', async () => {
  const page = await app.open();
  const code = await openCodeStep(page, '0977777777');
  // Replaced at once, as a promise runs its function while it is being made. The empty function
  // only gives the variable a value until then.
  let answerFirst = () => {};
  const isCorrected = new Promise<void>(resolve => {
    answerFirst = resolve;
  });
  // Every sign-in waits here until the promise resolves, and those that come later pass straight
  // through.
  await page.route('**/users/auths', async route => {
    await isCorrected;
    await route.continue();
  });
  // Surely wrong: if the real code happens to be 111111, 222222 is typed instead.
  await codeField(page).fill(code === '111111' ? '222222' : '111111');
  // Typed while the first check is still open. The onboarding can appear only if this code is sent
  // as well, whatever becomes of the first.
  await codeField(page).fill(code);
  answerFirst();
  await see(page, 'Chọn khóa học');
});

it('brings a guest who signs in on a tab back to the home tab', async () => {
  const page = await app.open();
  await button(page, 'Bỏ qua').click();
  await page.getByRole('tab', {name: 'Thông báo'}).click();
  await openCodeStep(page, demoAccount.phone);
  await button(page, 'Đăng nhập với mật khẩu').click();
  await page.getByPlaceholder('Nhập mật khẩu').fill(demoAccount.password);
  // A guest's feed may be asked for at the same address, so only a request with an authorization
  // header counts as her own.
  const ownFeed = page.waitForRequest(
    request => request.url().includes('/feed/') && Boolean(request.headers().authorization),
  );
  await button(page, 'ĐĂNG NHẬP').click();
  await page.getByRole('tab', {name: 'Trang chủ', selected: true}).waitFor();
  await ownFeed;
  await page.getByRole('tab', {name: 'Thông báo'}).click();
  await page.getByPlaceholder('Nhập mật khẩu').waitFor({state: 'detached'});
});

/** Keeps back the answer to a sign-in until the returned function is called. */
async function holdSignIn(page: Page) {
  let release = () => {};
  const held = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route('**/users/auths*', route => held.then(() => route.continue()));
  return release;
}

it('takes a guest home who went back a step while her code was checked', async () => {
  const page = await app.open();
  const release = await holdSignIn(page);
  await button(page, 'Bỏ qua').click();
  await page.getByRole('tab', {name: 'Thông báo'}).click();
  await openCodeStep(page, demoAccount.phone);
  await button(page, 'Đăng nhập với mật khẩu').click();
  await page.getByPlaceholder('Nhập mật khẩu').fill(demoAccount.password);
  await button(page, 'ĐĂNG NHẬP').click();
  await button(page, 'Nhập số điện thoại khác').click();
  // The password step must be gone before the answer is let through, or it would arrive at the
  // step that asked for it.
  await page.getByPlaceholder('Nhập mật khẩu').waitFor({state: 'detached'});
  release();
  await page.getByRole('tab', {name: 'Trang chủ', selected: true}).waitFor();
});

it('leaves a person where she is who skipped while her account was checked', async () => {
  const page = await app.open();
  const release = await holdSignIn(page);
  const consent = page.waitForEvent('popup');
  const signIn = called(page, 'users/auths');
  await button(page, 'Đăng nhập bằng Facebook').click();
  await (await consent).getByText('Lê Hoài An').click();
  // Skips only after the request has left, so that the sign-in is really under way when she moves
  // on.
  await signIn;
  await button(page, 'Bỏ qua').click();
  const studyTab = page.getByRole('tab', {name: 'Học tập', selected: true});
  await page.getByRole('tab', {name: 'Học tập'}).click();
  await studyTab.waitFor();
  release();
  // The saved store names the provider once the held answer has been taken in. Only from then on
  // could it move her elsewhere.
  await page.waitForFunction(() => localStorage.getItem('CENTRAL_STORE')?.includes('"facebook"'));
  // That nothing happens can't be waited for, so a late jump to another tab gets this long to show
  // itself.
  await page.waitForTimeout(1500);
  assert.ok(await studyTab.isVisible());
});

it('signs in with a Facebook account, and says so when she declines', async () => {
  const page = await app.open();
  const choose = async (name: string) => {
    const consent = page.waitForEvent('popup');
    await button(page, 'Đăng nhập bằng Facebook').click();
    await (await consent).getByText(name).click();
  };
  await choose('Huỷ');
  await see(page, 'error');
  await button(page, 'OK').click();
  // While the dialog is open it lies in the way of the second attempt.
  await page.getByRole('alertdialog').waitFor({state: 'detached'});

  const signIn = called(page, 'users/auths');
  await choose('Lê Hoài An');
  // Compared as text: the id is above 2^53, about 9.007 × 10^15, where a JavaScript number no
  // longer holds every whole number exactly.
  assert.equal((await signIn).postDataJSON().facebookId, '10223456789012345');
  await see(page, 'Đã xác thực');
  await see(page, 'Chọn khóa học');
});

it('asks for a proof that she is no machine where the service wants one', async () => {
  const recaptcha = {enable: true, siteKey: 'key', baseUrl: 'https://example.com'};
  // Set before the page opens, so that the sign-in screen starts with the proof required and the
  // skip button hidden.
  await ask('/vendor/remoteConfig', {loginScreenConfig: {recaptcha, hideByPassButton: true}});
  const page = await app.open();
  await button(page, 'Bỏ qua').waitFor({state: 'detached'});
  const phone = page.getByPlaceholder('Nhập số điện thoại');
  await phone.fill('0123456789');
  await phone.press('Enter');
  await see(page, 'Số điện thoại không hợp lệ!');

  const proof = page.frameLocator('iframe').getByLabel('Tôi không phải là người máy');
  await phone.fill('0966666666');
  await phone.press('Enter');
  await proof.waitFor();
  // Closing the proof must not lock the form: the next Enter has to bring it up again.
  await page.keyboard.press('Escape');
  await proof.waitFor({state: 'detached'});
  await phone.press('Enter');
  const asked = called(page, 'createOtp');
  await proof.check();
  // The 36 characters tell a real token from the word "undefined", which is sent when no proof was
  // asked for.
  assert.match((await asked).url(), /reCaptchaToken=[\w-]{36}/);
  await see(page, 'Nhập mã gồm 6 chữ số');
  // Puts the shared service back, or pages opened later would be asked for the proof too.
  await ask('/vendor/remoteConfig', {loginScreenConfig: null});
});

// Has to stay last, since it can judge only the journeys that ran before it.
it('raised no error on the way', () => assert.deepEqual(app.errors, []));
