// The settings, and what a user changes in her own account.
import {type App, expect, Screens, test} from '../fixtures';
import {typeKnownAccount} from '../support/signIn';

const SETTINGS = /^PUT .*\/settings/;
const PASSWORD = 'PUT /password/update';

const fieldOf = ({page}: App, name: string) =>
  page.getByLabel(name, {exact: true}).filter({visible: true});

async function save(app: App) {
  await app.press('Lưu lại');
}

test('some rows of the settings show only for those whom they concern', async ({app}) => {
  await app.openScreen(Screens.UserSetting, {}, {as: 'new'});
  await app.calls.answered('getUserProfile');
  await app.see(/^[\d.]+ \(.+\)$/);
  for (const row of ['Tool BMI', 'Tư vấn học viên', 'OnboadingV1']) {
    await expect(app.button(row)).toBeHidden();
  }

  await app.calls.change<object>('getUserProfile', profile => ({...profile, type: 6}));
  await app.openScreen(Screens.UserSetting, {}, {as: 'known'});
  await app.see('Tool BMI');
  await app.see('Tư vấn học viên');
  await expect(app.button('OnboadingV1')).toBeHidden();
  await app.press('Trợ giúp khóa học');
  await app.events.logged('webview_open', {page_title: 'Hỗ trợ khóa học'});
});

test('a tutor who has signed in from this tab finds her row there', async ({app}) => {
  await app.calls.change<object>('getUserProfile', profile => ({...profile, type: 6}));
  await app.open('/', {as: 'guest'});
  await app.press('Bỏ qua');
  await app.pressTab('Cá nhân');
  await typeKnownAccount(app);
  await app.press('ĐĂNG NHẬP');
  await app.pressTab('Cá nhân');
  await app.see('Tư vấn học viên');
});

test('the number of a tester opens the ways into the onboarding', async ({app, service}) => {
  await app.openScreen(Screens.UserSetting);
  await app.press('Thông tin cá nhân');
  await app.press(/^Điện thoại/);
  await fieldOf(app, 'Số điện thoại').fill((await service.newUser()).phone);
  await save(app);
  await app.see('Số điện thoại đã thuộc về tài khoản khác');
  await fieldOf(app, 'Số điện thoại').fill('0900000099');
  await save(app);
  await app.see('Đổi số điện thoại thành công!');
  await expect(app.button('Lưu lại')).toHaveCount(0);
  await app.pressBack();
  await app.press('OnboadingV2');
  await expect.poll(async () => (await app.saved()).onBoarding.version).toBe(4);
});

test('a new name outlives the changes that follow it', async ({app}) => {
  // The name is saved, and only the answer is lost.
  await app.calls.intercept(SETTINGS, route => route.fetch().then(() => route.abort()), {times: 1});
  await app.openScreen(Screens.Profile);
  await app.press(/^Tên/);
  for (const [name, message] of [
    [' H ', 'Tên từ 2 - 24 kí tự'],
    ['@Hà', 'Tên không được chứa kí tự đặc biệt!'],
    [' Mẹ Hà ', 'Đổi tên thành công!'],
  ] as const) {
    await fieldOf(app, 'Tên người dùng').fill(name);
    await save(app);
    await app.see(message);
  }
  await app.press(/^Giới thiệu/);
  await fieldOf(app, 'Giới thiệu').fill('Mẹ hai bé');
  await app.see('141');
  await save(app);
  await expect(app.button(/^Giới thiệu/)).toContainText('Mẹ hai bé');

  await app.calls.reply('/image/upload', {isOk: 0, data: {}}, {times: 1});
  for (const message of [
    'Cập nhật không thành công do không thể tải ảnh lên!',
    'Đổi ảnh đại diện thành công',
  ]) {
    await app.pickFiles(() => app.press(/Thay ảnh đại diện/), 'assets/imgs/logo.png');
    await app.see(message);
  }
  expect(app.calls.all(SETTINGS).map(({body}) => body)).toEqual([
    {name: 'Mẹ Hà'},
    {name: 'Mẹ Hà'},
    {name: 'Mẹ Hà', about: 'Mẹ hai bé'},
    {name: 'Mẹ Hà', avatar: expect.stringMatching(/^[\w-]+\.\w+$/)},
  ]);
});

test('a password is checked here, then by the service', async ({app}) => {
  await app.calls.cut(PASSWORD, {times: 1});
  await app.openScreen(Screens.AccountAndSecurity, {}, {as: 'new'});
  await app.press('Đổi mật khẩu');
  for (const [current, next, repeated, message] of [
    ['', '12345', '12345', 'Mật khẩu mới phải có ít nhất 6 ký tự'],
    ['123456', '123456', '', 'Mật khẩu mới phải khác mật khẩu hiện tại!'],
    ['', '123456', '12345', 'Mật khẩu nhập lại phải giống mật khẩu mới!'],
    ['', '123456', '123456', 'Thay đổi mật khẩu thất bại!'],
    ['nhầm', '123456', '123456', 'Mật khẩu cũ không đúng'],
    ['', '123456', '123456', 'Thay đổi mật khẩu thành công!'],
  ] as const) {
    await fieldOf(app, 'Mật khẩu cũ').fill(current);
    await fieldOf(app, 'Mật khẩu mới').fill(next);
    await fieldOf(app, 'Nhập lại mật khẩu mới').fill(repeated);
    await save(app);
    await app.see(message);
  }
  expect(app.calls.all(PASSWORD)).toHaveLength(3);
  await expect(app.button('Lưu lại')).toBeHidden();
});

test('only a deletion that the service accepts ends the session', async ({app, service}) => {
  const person = await service.newUser();
  // The second one is taken, and only its answer is lost.
  await app.calls.intercept('deleteAccount', route => route.fetch().then(() => route.abort()));
  await app.calls.refuse('deleteAccount', {times: 1});
  await app.openScreen(Screens.AccountAndSecurity, {}, {as: person});
  for (const outcome of ['Xóa tài khoản thất bại!', 'Xóa tài khoản thành công!']) {
    await app.press('Xóa tài khoản');
    await app.press('Xoá');
    await app.see(outcome);
    await app.press('Đã hiểu');
  }
  await app.reached(Screens.LogIn);
  await expect(app.page.getByRole('alertdialog')).toHaveCount(0);
  const {body} = await app.calls.sent('deleteAccount', 2);
  expect(body).toEqual({checkingUserId: person.id, appleAuthorizationCode: null});
  expect((await service.get('/api/conversations/list', person)).status).not.toBe(1);
});

test('bank details are kept on the device until logout', async ({app, page}) => {
  const number = fieldOf(app, 'Số tài khoản');
  const holder = fieldOf(app, 'Tên chủ tài khoản');
  const done = app.button('Hoàn thành');
  async function choose(shown: string | RegExp, bank: string) {
    await app.press(shown);
    await page.getByRole('radio', {name: bank}).click();
    await expect(page.getByRole('radio')).toHaveCount(0);
  }

  await app.openScreen(Screens.PaymentInfo);
  await choose('Chọn ngân hàng', 'ACB');
  await holder.press('Enter');
  await app.see('Vui lòng nhập đủ các trường thông tin');
  await number.fill('190333444555');
  await holder.fill('NGUYEN THU HA');
  await done.click();
  await app.see('Cập nhật thông tin thanh toán thành công!');
  expect((await app.calls.sent('POST /users/bank')).body).toEqual({
    bankId: 7,
    accountNumber: '190333444555',
    accountName: 'NGUYEN THU HA',
    branch: '',
  });
  await expect.poll(app.kept).toContain('190333444555');

  await app.openScreen(Screens.PaymentInfo);
  await expect(number).toHaveValue('190333444555');
  await expect(done).toBeDisabled();
  await choose(/Á Châu/, 'BIDV');
  await expect(number).toHaveValue('');
  await choose(/Đầu tư/, 'ACB');
  await expect(holder).toHaveValue('NGUYEN THU HA');

  await app.pressBack();
  await app.pressTab('Cá nhân');
  await page.evaluate(() => localStorage.setItem('onBoardingCate', '{"id":99}'));
  await app.press('Đăng xuất');
  await app.reached(Screens.LogIn);
  expect(await app.kept()).not.toContain('190333444555');
  expect(await page.evaluate(() => localStorage.getItem('onBoardingCate'))).toBeNull();
});

test('a change that was not saved says so, and keeps what was typed', async ({app}) => {
  const mend = await app.calls.cut(SETTINGS);
  await app.openScreen(Screens.Profile);
  await app.press(/^Tên/);
  await fieldOf(app, 'Tên người dùng').fill('Mẹ Hà');
  await save(app);
  await app.see('Cập nhật thất bại!');
  mend();
  app.calls.forget();
  await expect(fieldOf(app, 'Tên người dùng')).toHaveValue('Mẹ Hà');
  await app.pressBack();
  await app.press(/^Tên/);
  await expect(fieldOf(app, 'Tên người dùng')).toHaveValue('Mẹ Hà');
  await save(app);
  expect((await app.calls.sent(SETTINGS)).body).toEqual({name: 'Mẹ Hà'});
});

test('bank details that were refused say why, and stay as they were typed', async ({app}) => {
  await app.calls.reply('POST /users/bank', {status: 0, msg: 'Số tài khoản không đúng'});
  await app.openScreen(Screens.PaymentInfo);
  await app.press('Chọn ngân hàng');
  await app.tap(app.page.getByRole('radio', {name: 'ACB'}));
  await fieldOf(app, 'Số tài khoản').fill('190333444555');
  await fieldOf(app, 'Tên chủ tài khoản').fill('NGUYEN THU HA');
  await app.press('Hoàn thành');
  await app.see('Số tài khoản không đúng');
  await expect(fieldOf(app, 'Số tài khoản')).toHaveValue('190333444555');
});
