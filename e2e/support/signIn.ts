import {expect} from '@playwright/test';
import {demoAccount} from '../../service/data/people';
import type {App} from './app';
import type {LocalService} from './service';

export const phoneField = ({page}: App) =>
  page.getByPlaceholder('Nhập số điện thoại').filter({visible: true});
export const passwordField = ({page}: App) => page.getByPlaceholder('Nhập mật khẩu');

export const seeSignIn = (app: App) => expect(phoneField(app)).toBeVisible();
export const seeHome = (app: App) => expect(app.tab('Trang chủ', {selected: true})).toBeVisible();

/** From the sign-in screen up to the known account's password, which is typed but not yet sent. */
export async function typeKnownAccount(app: App) {
  await phoneField(app).fill(demoAccount.phone);
  await app.press('TIẾP TỤC');
  await app.press('Đăng nhập với mật khẩu');
  await passwordField(app).fill(demoAccount.password);
}

/** From the sign-in screen to the home tab. */
export async function signInByHand(app: App) {
  await typeKnownAccount(app);
  await passwordField(app).press('Enter');
  await seeHome(app);
}

/** From the sign-in screen to whatever follows it, with the code that the service has sent. */
export async function signInWithCode(app: App, service: LocalService, phone: string) {
  await phoneField(app).fill(phone);
  await app.press('TIẾP TỤC');
  await app.see('Nhập mã gồm 6 chữ số');
  await app.calls.answered(`createOtp?phone=${phone}`);
  await app.page.getByPlaceholder('Mã xác thực...').fill(await service.codeFor(phone));
}
