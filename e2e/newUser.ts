// A user who has just signed in by phone, as the application keeps her on the device; and the way in
// for the one whom the service knows from the start.
import type {Page} from 'playwright-core';
import {demoAccount} from '../service/data/people';

let count = 0;

type Answer<Data> = {data: Data};
const read = async <Data>(address: string, options?: RequestInit): Promise<Data> =>
  (await fetch(address, options)).json();

export const nextPhone = () => `09120${String(++count).padStart(5, '0')}`;

/** `onBoarding` is laid over the slice of a user whose onboarding is due. */
export async function newUser(origin: string, onBoarding: Record<string, unknown> = {}) {
  const phone = nextPhone();
  await read(`${origin}/api/v1/login/otp/createOtp?phone=${phone}`);
  const codes = await read<Record<string, string>>(`${origin}/dev/codes`);
  const {data} = await read<Answer<{user: {id: number; name: string}; token: string}>>(
    `${origin}/api/users/auths`,
    {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify({authType: 'phone_otp', phone, otp: codes[phone]}),
    },
  );
  const {user, token} = data;
  const slices = {
    app: {user: {...user, authType: 'phone_otp'}, accessToken: token, isLogin: true},
    onBoarding: {version: 1, status: 'idle', selectedCategory: null, ...onBoarding},
  };
  return {phone, user, stored: {CENTRAL_STORE: JSON.stringify({version: 2, slices})}};
}

/** From the sign-in screen to the home tab. */
export async function signInAsDemoUser(page: Page) {
  const press = (name: string) => page.getByRole('button', {name, exact: true}).click();
  await page.getByPlaceholder('Nhập số điện thoại').fill(demoAccount.phone);
  await press('TIẾP TỤC');
  await press('Đăng nhập với mật khẩu');
  await page.getByPlaceholder('Nhập mật khẩu').fill(demoAccount.password);
  await page.getByPlaceholder('Nhập mật khẩu').press('Enter');
  await page.getByRole('tab', {name: 'Trang chủ', selected: true}).waitFor();
}
