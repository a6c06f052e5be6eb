// Signing in: by phone with a code or a password, and with accounts of other providers.
import {setTimeout as wait} from 'node:timers/promises';
import type {FastifyRequest} from 'fastify';
import type {Account} from '../../accounts';
import {answer, refuse} from '../../envelope';
import {userRecord} from '../../records';
import {type Domain, originOf} from '../../service';
import {addConsentPage} from './consent';

type SignIn = {
  authType?: string;
  phone?: string;
  otp?: string;
  password?: string;
  accessToken?: string;
  apple_token?: string;
};

/** Sending a message takes a moment. */
const SENDING_TIME = 400;

export const isPhone = (phone?: string) => /^0[35789]\d{8}$/.test(phone ?? '');

export const addSignIn: Domain = service => {
  const {api, accounts} = service;
  const consentedAccount = addConsentPage(service);

  const signedIn = (request: FastifyRequest, account: Account, newUser = false) =>
    answer({
      user: userRecord(account, originOf(request)),
      token: accounts.openSession(account),
      newUser,
      isStudent: account.type === 5,
      groups: [],
      hasWaitingOrders: account.hasWaitingOrders,
      hasOnDeliveryOrders: false,
    });

  api.get<{Querystring: {phone?: string}}>('/api/v1/login/otp/createOtp', async ({query}) => {
    const {phone = ''} = query;
    if (!isPhone(phone)) return refuse('Số điện thoại không hợp lệ!');
    await wait(SENDING_TIME);
    const code = accounts.createCode(phone);
    return answer(null, `Đây là bản dùng thử nên không có tin nhắn. Mã của mẹ là ${code}`);
  });

  api.get('/dev/codes', async () => accounts.openCodes());

  api.post<{Body: SignIn}>('/api/users/auths', async request => {
    const {authType, phone = '', otp = '', password = '', accessToken = ''} = request.body;
    if (authType === 'phone_otp') {
      if (!accounts.takeCode(phone, otp)) return refuse('Mã xác thực không đúng hoặc đã hết hạn');
      const known = accounts.byPhone(phone);
      const account = known ?? accounts.add({phone, name: `Mẹ ${phone.slice(-4)}`});
      return signedIn(request, account, !known);
    }
    if (authType === 'phone_number') {
      const account = accounts.byPhone(phone);
      const matches = account?.password !== undefined && account.password === password;
      if (!account || !matches) return refuse('Số điện thoại hoặc mật khẩu không đúng');
      return signedIn(request, account);
    }
    const consented = consentedAccount(accessToken);
    if (!consented) return refuse('Không xác minh được tài khoản');
    return signedIn(request, consented.account, consented.isNew);
  });

  api.post<{Body: SignIn}>('/api/apple_validate', async request => {
    const consented = consentedAccount(request.body.apple_token ?? '');
    if (!consented) return refuse('Không xác minh được tài khoản');
    return signedIn(request, consented.account, consented.isNew);
  });

  // The phone that course orders were placed with.
  api.post<{Body: {phone?: string}}>('/api/users/verify/otpV2', async request => {
    const {phone = ''} = request.body;
    const user = accounts.require(request);
    if (!isPhone(phone)) return refuse('Số điện thoại không hợp lệ');
    if ([user.phone, user.verifiedPhone].includes(phone)) {
      return answer({phoneVerified: true, hasWaitingOrders: Number(user.hasWaitingOrders)});
    }
    accounts.createCode(phone);
    return answer({phoneVerified: false, hasWaitingOrders: 0});
  });

  api.post<{Body: {phone?: string; otp?: string}}>('/api/users/verify/phone', async request => {
    const {phone = '', otp = ''} = request.body;
    const user = accounts.require(request);
    if (!accounts.takeCode(phone, otp)) return refuse('Mã xác thực không đúng');
    const owner = accounts.byPhone(phone);
    if (owner && owner !== user) return refuse('Số điện thoại đã thuộc về tài khoản khác');
    user.verifiedPhone = phone;
    return answer({hasWaitingOrders: Number(user.hasWaitingOrders)});
  });
};
