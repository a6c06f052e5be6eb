// Signing in: by phone with a code or a password, and with an account of another service.
import {type App, atRest, expect, Screens, test} from '../fixtures';
import {
  passwordField,
  phoneField,
  seeHome,
  seeSignIn,
  signInWithCode,
  typeKnownAccount,
} from '../support/signIn';

/**
 * Goes through the ways to sign in and what may cross them: wrong input, late answers, a skip, a
 * notification or a step back. Many tests hold an answer of the service, let the user do something
 * else, and then release it to see that it doesn't undo what she did. The helpers below take her
 * to the code step, through the consent window, or to the start of the count-down.
 */
const SIGN_IN = 'POST users/auths';

const codeField = ({page}: App) => page.getByPlaceholder('Mã xác thực...');

async function openCodeStep(app: App, phone: string) {
  await phoneField(app).fill(phone);
  await app.press('TIẾP TỤC');
  await app.see('Nhập mã gồm 6 chữ số');
}

async function chooseAtFacebook(app: App, name: string) {
  // The wait for the window has to begin before the press, or the window could open unnoticed.
  const [consent] = await Promise.all([
    app.page.waitForEvent('popup'),
    app.press('Đăng nhập bằng Facebook'),
  ]);
  await consent.getByText(name).click();
}

/** The count-down begins with the answer, and stands still from then on. */
async function seeCountDownStart(app: App, ask: () => Promise<void>) {
  // An earlier request for a code, such as a refused one, must not count as this one.
  app.calls.forget();
  const answer = await app.calls.hold('/createOtp');
  await ask();
  await app.calls.sent('/createOtp');
  await app.stopClock();
  answer();
  await app.calls.answered('/createOtp');
  // The stopped clock moves in steps of 10 ms until the count is drawn. A second is a hundred such
  // steps, so '60s' is met before it turns into '59s'.
  await expect(async () => {
    await app.page.clock.runFor(10);
    await expect(app.text('60s')).toBeVisible({timeout: 200});
  }).toPass({intervals: [0]});
  await app.page.clock.resume();
}

test('takes a new user from her phone number to the onboarding, also after a restart', async ({
  app,
  page,
  service,
}) => {
  await page.clock.install();
  await app.open('/', {as: 'guest'});
  await seeSignIn(app);
  await expect(page.locator('img').first()).toBeVisible();
  await expect(page.locator('img:not([alt])'), 'read out by their addresses').toHaveCount(0);
  await phoneField(app).fill('+84 912.345 678');
  await seeCountDownStart(app, () => app.press('TIẾP TỤC'));
  await app.see('Nhập mã gồm 6 chữ số');
  const {query} = await app.calls.sent('/createOtp');
  // The number is sent in its local form: '+84 912.345 678' becomes '0912345678'.
  expect(query).toMatchObject({phone: '0912345678', reCaptchaToken: 'undefined'});
  await expect(app.button('Gửi lại mã xác thực')).toBeDisabled();

  const otp = await service.codeFor('0912345678');
  app.calls.forget();
  await codeField(app).fill(otp);
  expect((await app.calls.sent(SIGN_IN)).body).toMatchObject({authType: 'phone_otp', otp});
  const {request} = await app.calls.sent('POST fcmTokens');
  // The device is registered under her account, no longer as a guest's.
  expect((await request.allHeaders()).authorization).toMatch(/^Bearer ./);
  await app.see('Chọn khóa học');
  await app.backAtRoot();
  await page.reload();
  await app.see('Chọn khóa học');
});

test('says what is wrong with a code, a resend and a password', async ({app, page}) => {
  await page.clock.install();
  await app.open('/', {as: 'guest'});
  await openCodeStep(app, '0987654321');

  await codeField(app).fill('12345');
  // Five digits are judged on Enter and never reach the service. Six are sent as soon as they are
  // filled in, as the next step shows.
  await codeField(app).press('Enter');
  await app.see('Bạn vui lòng nhập OTP đã được gửi đến điện thoại/zalo của bạn.');
  await app.calls.none(SIGN_IN);

  // A refusal without a message falls back on the general text.
  await app.calls.reply(SIGN_IN, {status: 0, msg: null}, {times: 1});
  await codeField(app).fill('123456');
  await app.see('Đăng nhập thất bại');
  await expect(codeField(app)).toHaveValue('123456');

  await app.calls.refuse('/createOtp', {msg: 'Không gửi được', times: 1});
  // The resend button is locked for 60 seconds after a code was sent. The refused resend starts no
  // new count, so the next press works at once.
  await page.clock.runFor(60_000);
  await app.press('Gửi lại mã xác thực');
  await app.see('Không gửi được');
  await seeCountDownStart(app, () => app.press('Gửi lại mã xác thực'));

  await app.press('Đăng nhập với mật khẩu');
  await app.press('ĐĂNG NHẬP');
  await app.see('Bạn chưa nhập mật khẩu!');
  await passwordField(app).fill('12345');
  await passwordField(app).press('Enter');
  await app.see('Bạn nhập mật khẩu quá ngắn!');
  // Six characters are enough to be sent; the five before were refused on the spot.
  await passwordField(app).fill('123456');
  await passwordField(app).press('Enter');
  expect((await app.calls.sent(SIGN_IN)).body.authType).toBe('phone_number');
  await app.see('Số điện thoại hoặc mật khẩu không đúng');
});

test('on a small phone, a finger gets to the password while the keyboard is open', async ({
  app,
  page,
}) => {
  await page.setViewportSize({width: 320, height: 568});
  await app.open('/', {as: 'guest'});
  await openCodeStep(app, '0987654321');
  await expect(codeField(app)).toBeFocused();
  await page.setViewportSize({width: 320, height: 300});
  // Drags the content up by 200 pixels. The button must come fully into view while the code field
  // keeps the focus, so the keyboard stays open.
  await app.finger.swipe([20, 240], [20, 40]);
  await expect(app.button('Đăng nhập với mật khẩu')).toBeInViewport({ratio: 1});
  await expect(codeField(app)).toBeFocused();
});

test('sends a code that was corrected while the wrong one was being checked', async ({
  app,
  service,
}) => {
  await app.open('/', {as: 'guest'});
  await openCodeStep(app, '0977777777');
  const code = await service.codeFor('0977777777');
  const answer = await app.calls.hold(SIGN_IN);
  // Picks a code that is surely wrong: if the real one is 111111, it takes 222222.
  await codeField(app).fill(code === '111111' ? '222222' : '111111');
  await codeField(app).fill(code);
  // The refusal of the wrong code arrives now and must not stop the corrected one from signing her
  // in.
  answer();
  await app.see('Chọn khóa học');
});

/**
 * Opens tabs as a guest, then meets the sign-in on the notification tab. Skipping it leads back to
 * the study tab; the second time she fills it in. It returns right after the press, so that a
 * caller can hold the answer.
 */
async function signInFromTab(app: App) {
  await app.open('/', {as: 'guest'});
  await app.press('Bỏ qua');
  await app.pressTab('Học tập');
  await app.pressTab('Khóa học của tôi');
  await app.see('Bạn chưa đăng ký khoá học nào!');
  await app.pressTab(/^Thông báo/);
  await app.press('Bỏ qua');
  await expect(app.tab('Học tập', {selected: true})).toBeVisible();
  await app.pressTab(/^Thông báo/);
  await typeKnownAccount(app);
  await app.press('ĐĂNG NHẬP');
}

test('brings a guest who signs in on a tab to the home tab, and every tab is hers', async ({
  app,
}) => {
  await signInFromTab(app);
  await seeHome(app);
  // Feeds asked for with her token show that the home tab was loaded again for her and doesn't
  // keep the guest's.
  const ownFeeds = () =>
    app.calls.all('/feed/').filter(call => call.request.headers().authorization);
  await expect.poll(() => ownFeeds().length).toBeGreaterThan(0);
  await app.pressTab(/^Thông báo/);
  await expect(passwordField(app)).toHaveCount(0);
  await app.pressTab('Học tập');
  await app.see('Thai giáo 280 ngày');
  await expect(app.text('Bạn chưa đăng ký khoá học nào!')).toHaveCount(0);
});

test('the tabs that a guest has opened are hers once she has signed in over another one', async ({
  app,
}) => {
  await app.open('/', {as: 'guest'});
  await app.press('Bỏ qua');
  await app.pressTab('Học tập');
  await app.see('Chọn danh mục');
  await app.pressTab('Mua sắm');
  await expect(app.button(/^Giỏ hàng/)).toBeVisible();
  await app.pressTab('Trang chủ');
  // A guest's like brings up the sign-in over the home tab, while the study and shop tabs already
  // hold what a guest sees.
  await app.tap(app.button('Thích').first());
  await typeKnownAccount(app);
  await app.press('ĐĂNG NHẬP');
  // As after any sign-in, she is asked whether she wants to be notified.
  await expect.poll(async () => (await app.kept()).includes('ASKED_TO_NOTIFY')).toBe(true);
  await app.pressTab('Học tập');
  await expect(app.tab('Khóa học của tôi', {selected: true})).toBeVisible();
  await app.see('Thai giáo 280 ngày');
  await app.pressTab('Mua sắm');
  // A count from 1 up in the name shows her own cart.
  await expect(app.page.getByLabel(/^Giỏ hàng, [1-9]/)).toBeVisible();
});

test('signs in with the second number when the first was left while it was checked', async ({
  app,
  service,
}) => {
  // Holds just the first sign-in; the one with the second number passes.
  const answer = await app.calls.hold(SIGN_IN, {times: 1});
  await signInFromTab(app);
  await app.press('Nhập số điện thoại khác');
  await expect(passwordField(app)).toHaveCount(0);
  await signInWithCode(app, service, '0955555555');
  await app.see('Chọn khóa học');
  answer();
  await app.calls.answered(SIGN_IN);
  // The late answer for the first number must not replace the user who has signed in since.
  await expect.poll(async () => (await app.saved())?.app.user.phone).toBe('0955555555');
  await app.see('Chọn khóa học');
});

test('leaves a guest with what a notification has opened while her code was on its way', async ({
  app,
  page,
  service,
}) => {
  await app.open('/', {as: 'guest'});
  // The token under which the guest's device is registered; the push is sent to it.
  const {token} = (await app.calls.sent('POST fcmTokens')).body;
  const answer = await app.calls.hold('/createOtp', {times: 1});
  await phoneField(app).fill('0944444444');
  await app.press('TIẾP TỤC');
  await app.calls.sent('/createOtp');
  const data = {url: '?action=comment&post_id=3009'};
  await service.post('/dev/push', {token, title: 'Có tin mới', message: 'Bài viết', data});
  await app.press('Có tin mới Bài viết');
  const comment = page.getByRole('textbox', {name: 'Bình luận...'});
  await expect(comment).toBeVisible();
  answer();
  await app.calls.answered('/createOtp');
  // Gives the late answer time to change the screen, if it were going to.
  await atRest(page);
  await expect(comment).toBeVisible();
  await app.pressBack();
  // The code step wasn't opened behind her back, so she asks for it again. The hold was for one
  // request, and this one is answered.
  await app.press('TIẾP TỤC');
  await app.see('Nhập mã gồm 6 chữ số');
});

test('leaves a guest where she is who skipped while her account was checked', async ({
  app,
  page,
}) => {
  const answer = await app.calls.hold(SIGN_IN);
  await page.clock.install();
  await app.open('/', {as: 'guest'});
  await chooseAtFacebook(app, 'Lê Hoài An');
  await app.calls.sent(SIGN_IN);
  await app.press('Bỏ qua');
  await app.pressTab('Học tập');
  const studyTab = app.tab('Học tập', {selected: true});
  await expect(studyTab).toBeVisible();
  answer();
  await app.calls.answered(SIGN_IN);
  // Lets pass any delay that would follow a confirmed sign-in, so that a late jump to another
  // screen would show.
  await page.clock.runFor(3000);
  await expect(studyTab).toBeVisible();
  // The account was accepted after she had skipped, and must not be saved as signed in.
  expect((await app.saved()).app.isLogin).toBe(false);
});

test('signs in with a Facebook account, and says so when she declines', async ({app, page}) => {
  await app.open('/', {as: 'guest'});
  await chooseAtFacebook(app, 'Huỷ');
  await app.see('Đăng nhập thất bại');
  await app.press('OK');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  // The confirmation goes by itself, so it is watched for from before it comes.
  await Promise.all([
    page.waitForFunction(() => document.body.textContent?.includes('Đã xác thực')),
    chooseAtFacebook(app, 'Lê Hoài An'),
  ]);
  expect((await app.calls.sent(SIGN_IN)).body.facebookId).toBe('10223456789012345');
  await app.see('Chọn khóa học');
});

/** In milliseconds: the confirmation stays for a second. */
const LONGER_THAN_CONFIRMED = 2000;

test('leads a guest back to her product, also if she goes back while her account is confirmed', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.ProductDetail, {productId: 101}, {as: 'guest'});
  await app.press('Thích');
  // From within the page: a busy machine may need that second for itself.
  const goBackAtOnce = () => {
    const isConfirmed = document.body.textContent?.includes('Đã xác thực');
    // The function is polled until it returns something truthy, so the step back is taken once, in
    // the same moment that the confirmation is found.
    if (isConfirmed) history.back();
    return isConfirmed;
  };
  await Promise.all([page.waitForFunction(goBackAtOnce), chooseAtFacebook(app, 'Lê Hoài An')]);
  // By now the confirmation has ended by itself, and whatever it would open next would be there.
  await page.waitForTimeout(LONGER_THAN_CONFIRMED);
  await expect(app.button('Thêm vào giỏ')).toBeVisible();
  await expect(app.text('Chọn khóa học')).toHaveCount(0);
});

test('asks for a proof that she is no machine where the service wants one', async ({
  app,
  page,
  service,
}) => {
  const recaptcha = {enable: true, siteKey: 'key', baseUrl: 'https://example.com'};
  // The same configuration takes away the button to skip, so a guest can't get past this screen.
  await service.configure({loginScreenConfig: {recaptcha, hideByPassButton: true}});
  await app.open('/', {as: 'guest'});
  await seeSignIn(app);
  await expect(app.button('Bỏ qua')).toHaveCount(0);
  const phone = phoneField(app);
  await phone.fill('0123456789');
  await phone.press('Enter');
  await app.see('Số điện thoại không hợp lệ!');

  const proof = page.frameLocator('iframe').getByLabel('Tôi không phải là người máy');
  await phone.fill('0966666666');
  await phone.press('Enter');
  await expect(proof).toBeVisible();
  // Closing the proof must leave the form usable: the next Enter asks for it anew.
  await page.keyboard.press('Escape');
  await expect(page.locator('iframe')).toHaveCount(0);
  await phone.press('Enter');
  await proof.click();
  // The proof's token goes along with the request for the code.
  expect((await app.calls.sent('/createOtp')).query.reCaptchaToken).toMatch(/^[\w-]{36}$/);
  await app.see('Nhập mã gồm 6 chữ số');
});
