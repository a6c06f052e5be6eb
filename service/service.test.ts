/** @jest-environment node */
import dayjs from 'dayjs';
import {io} from 'socket.io-client';
import {allowRequestsTo} from '@/testing/network';
import {demoAccount} from './data/people';
import {startService} from './server';

/**
 * The service takes this port for the API and the next one for uploads. The test that starts a
 * second service uses 8252 and 8253, so these four must be free.
 */
const PORT = 8242;
const API = `http://localhost:${PORT}`;
const UPLOAD = `http://localhost:${PORT + 1}`;
/**
 * Several tests sign in with this number, and the first of them expects a new user. A test that
 * uses it must therefore not be put before that one.
 */
const PHONE = '0912345678';

/**
 * One service runs for the whole file and keeps its accounts, carts and posts between tests. Tests
 * that need an untouched person take a phone number of their own.
 */
let service: {close(): Promise<void>};
beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  service = await startService({port: PORT});
  allowRequestsTo(API);
  allowRequestsTo(UPLOAD);
});
afterAll(() => service.close());

type Options = {method?: string; token?: string; body?: unknown};

/**
 * Takes a path below the API, without a leading slash, or a whole address, as for the upload host.
 * It returns the parsed body and drops the HTTP status, so the status that tests compare is the
 * field in the reply. Tests that need headers or the HTTP status call fetch themselves.
 */
async function call(address: string, {method = 'GET', token, body}: Options = {}) {
  const reply = await fetch(address.startsWith('http') ? address : `${API}/${address}`, {
    method,
    headers: {'Content-Type': 'application/json', ...(token && {Authorization: `Bearer ${token}`})},
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return reply.json();
}

/**
 * Asks for a code, reads it from dev/codes, where codes are kept by phone number, and exchanges it
 * for a session. The body is returned too, so that a test can send the same code again.
 */
async function signIn(phone = PHONE) {
  await call(`api/v1/login/otp/createOtp?phone=${phone}`);
  const otp = (await call('dev/codes'))[phone];
  const body = {authType: 'phone_otp', phone, otp};
  return {body, reply: await call('api/users/auths', {method: 'POST', body})};
}

describe('signing in', () => {
  it('takes a code once, and knows the person the next time', async () => {
    const {body, reply} = await signIn();
    expect(reply).toMatchObject({status: 1, data: {newUser: true, user: {phone: PHONE}}});
    // The same body carries a code that is already used up. The signIn after it asks for a new
    // code and must find the same user.
    const again = await call('api/users/auths', {method: 'POST', body});
    expect(again).toMatchObject({status: 0, data: null});
    expect((await signIn()).reply.data).toMatchObject({newUser: false, user: reply.data.user});
  });

  it('refuses a code after five wrong attempts', async () => {
    // A number of its own, so that the wrong attempts touch no other test.
    const phone = '0987654321';
    await call(`api/v1/login/otp/createOtp?phone=${phone}`);
    const otp = (await call('dev/codes'))[phone];
    const attempt = (text: string) =>
      call('api/users/auths', {method: 'POST', body: {authType: 'phone_otp', phone, otp: text}});
    // Awaited one by one, so that all five have been counted before the right code is tried as the
    // sixth attempt.
    for (let count = 0; count < 5; count += 1) await attempt('wrong');
    expect((await attempt(otp)).status).toBe(0);
  });

  it.each([
    ['a password that nobody set', {authType: 'phone_number', phone: PHONE}],
    ['an account token that no provider gave', {authType: 'google', accessToken: 'made up'}],
  ])('refuses %s', async (_case, body) => {
    expect(await call('api/users/auths', {method: 'POST', body})).toMatchObject({status: 0});
  });

  it('keeps a person signed in when the service is started anew', async () => {
    const {token} = (await signIn('0912345670')).reply.data;
    // The second service creates its own empty accounts, so the token alone has to carry the
    // person over.
    const next = await startService({port: PORT + 10});
    const nextApi = `http://localhost:${PORT + 10}`;
    allowRequestsTo(nextApi);
    const open = (headers: Record<string, string>) =>
      fetch(`${nextApi}/api/sso/backward`, {headers});
    // In order: the real token, an account's data merely encoded, the real token with its last
    // four characters replaced, a short made-up one, and no header at all. Only the first may be
    // accepted, and the statuses below are compared in this order.
    const replies = await Promise.all([
      open({Authorization: `Bearer ${token}`}),
      open({
        Authorization: `Bearer ${Buffer.from(JSON.stringify(demoAccount)).toString('base64url')}`,
      }),
      open({Authorization: `Bearer ${token.slice(0, -4)}made`}),
      open({Authorization: 'Bearer e30'}),
      open({}),
    ]);
    // Closed before the comparison, so that a failing one doesn't leave the second service
    // running.
    await next.close();
    expect(replies.map(({status}) => status)).toEqual([200, 401, 401, 401, 401]);
  });

  it('lets a person who has verified another number sign in with her own', async () => {
    const {token, user} = (await signIn('0912345671')).reply.data;
    const other = '0912345672';
    // The step otpV2 asks for a code and the step phone hands it in. Without an otp the field is
    // undefined, and JSON.stringify leaves it out of the body.
    const verify = (step: string, otp?: string) =>
      call(`api/users/verify/${step}`, {method: 'POST', token, body: {phone: other, otp}});
    await verify('otpV2');
    expect(await verify('phone', (await call('dev/codes'))[other])).toMatchObject({status: 1});
    // Asking again for a number that is now verified reports phoneVerified. The sign-in after it
    // uses the first number and must still lead to the same account id.
    expect((await verify('otpV2')).data).toMatchObject({phoneVerified: true});
    expect((await signIn('0912345671')).reply.data).toMatchObject({
      newUser: false,
      user: {id: user.id},
    });
  });

  it("changes nobody else's account", async () => {
    const {data} = (await signIn()).reply;
    const change = (id: number) =>
      call(`api/users/${id}/settings`, {method: 'PUT', token: data.token, body: {name: 'Lan'}});
    // The same change is sent twice with the same token, first for account 2 and then for her own,
    // so the id alone makes the difference between refusal and success.
    expect(await change(2)).toMatchObject({status: 0});
    expect(await change(data.user.id)).toMatchObject({status: 1, data: {name: 'Lan'}});
  });
});

// The first origin differs from the service just by its port, 8080 against 8242, and is allowed
// because the host name is the same. For the foreign one null stands for a header that is absent,
// and null && 'true' stays null for the credentials header as well.
it.each([
  ['http://localhost:8080', 'http://localhost:8080'],
  ['https://foreign.example', null],
])('answers a page of %s for the origin %s', async (origin, allowed) => {
  const {headers} = await fetch(`${API}/dev/codes`, {headers: {origin}});
  expect(headers.get('access-control-allow-origin')).toBe(allowed);
  expect(headers.get('access-control-allow-credentials')).toBe(allowed && 'true');
});

it('carries a sign-in over to its own web pages, once', async () => {
  const {data} = (await signIn()).reply;
  // The address handed over already has a query, which is why the target is appended with an
  // ampersand. Redirects aren't followed, since the test reads the location and the cookie from
  // the redirect itself.
  const handOver = (await call('api/sso/backward', {token: data.token})).data;
  const open = (target: string) =>
    fetch(`${handOver}&target_url=${encodeURIComponent(target)}`, {redirect: 'manual'});

  const opened = await open(`${API}/ec/cart/show`);
  expect(opened.headers.get('location')).toBe(`${API}/ec/cart/show`);
  // Keeps the name and value before the first semicolon; the attributes after it don't belong in a
  // request's cookie header.
  const cookie = String(opened.headers.get('set-cookie')).split(';')[0] ?? '';
  const cart = await fetch(`${API}/ec/cart/show`, {headers: {cookie}});
  expect(await cart.text()).toContain(`Giỏ hàng của ${data.user.name}`);

  // Opens the same address a second time, now with a foreign target: the redirect must lead to the
  // service's own start and set no cookie.
  const foreign = await open('https://elsewhere.example/');
  expect(foreign.headers.get('location')).toBe(API);
  expect(foreign.headers.get('set-cookie')).toBeNull();
});

describe('uploads', () => {
  // No content type is set, because fetch has to write the multipart boundary into it by itself.
  const send = async (path: string, fields: Record<string, string | Blob>) => {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    return (await fetch(UPLOAD + path, {method: 'POST', body})).json();
  };

  it('serves a photo back, and refuses what is none', async () => {
    // Ten hex digits make five bytes, the length that is compared after the photo is fetched back.
    const photo = new Blob([Buffer.from('ffd8ffe000', 'hex')]);
    const path = '/api/light/v1/image/upload';
    const {isOk, data} = await send(path, {image: photo, type: 'question'});
    expect(isOk).toBe(1);
    const stored = await fetch(data.image_src);
    expect([stored.headers.get('content-type'), (await stored.arrayBuffer()).byteLength]).toEqual([
      'image/jpeg',
      5,
    ]);
    expect(await send(path, {image: new Blob(['<script>'])})).toMatchObject({isOk: 0});
  });

  it('puts a video together from parts that carry the right marks', async () => {
    const video = `${UPLOAD}/api/light/v1/video/chunkedUpload`;
    // Announces a video of two parts. The reply gives the file name and one hash for each part,
    // under the part's number as text.
    const {data} = await call(`${video}/metadata`, {method: 'POST', body: {cto: 2, ext: 'mp4'}});
    const sendPart = (prt: string, hash: string, text: string) =>
      send('/api/light/v1/video/chunkedUpload/partUpload', {
        data: new Blob([text]),
        filename: data.filename,
        prt,
        hash,
      });
    // Sends part 1 with the hash of part 2, which must be refused without spoiling the upload: the
    // right part 1 follows. The flag allUploaded turns to 1 with the second part.
    expect(await sendPart('1', data.hashes['2'], 'wrong')).toMatchObject({isOk: 0});
    expect((await sendPart('1', data.hashes['1'], 'first ')).data.allUploaded).toBe(0);
    expect((await sendPart('2', data.hashes['2'], 'second')).data.allUploaded).toBe(1);
    // The text "first " is six bytes long, counted from 0 to 5, so a range from byte 6 must return
    // exactly "second", with status 206 for partial content.
    const part = await fetch(`${UPLOAD}/files/${data.filename}`, {headers: {Range: 'bytes=6-'}});
    expect([part.status, await part.text()]).toEqual([206, 'second']);
  });
});

it('tells the age of a child, and how far a pregnancy is, alike on every screen', async () => {
  const {token, user} = (await signIn('0912000022')).reply.data;
  const read = async (path: string) => (await call(`api/${path}`, {token})).data;
  // Both dates are counted from today, so the expected texts hold on whatever day the test runs.
  const birthday = dayjs().subtract(22, 'month').format('DD-MM-YYYY');
  // A pregnancy is reckoned as 280 days. With 193 left, 87 have passed, and 87 = 12 * 7 + 3 gives
  // the week 12 and day 3 expected at the end.
  const dueDate = dayjs().add(193, 'day').format('DD-MM-YYYY');
  const post = (path: string, body: object) => call(`api/${path}`, {method: 'POST', token, body});
  await post('users/assistance/baby/create', {birthday, gender: 1});
  await post(`users/${user.id}/dueDate`, {date: dueDate});

  // The age is read from three different addresses, each with its own wording around the same 22
  // months.
  const [child] = await read('users/assistance/baby/list');
  const course = await read('courses/41/practiceDailyV2');
  const question = await read(`v1/onboarding/infoBearingStatus?type=infancy&date=${birthday}`);
  expect([child.info.age, course.title, question.title]).toEqual([
    '22 tháng tuổi',
    'Con được 22 tháng tuổi',
    'Bé đã được 22 tháng tuổi',
  ]);
  // The weeks and sizes end with the first year.
  const {weight, assistance} = await read('users/assistance/baby/me');
  const days = await read('courses/41/scrollbarItems');
  expect([
    assistance.topic.name,
    days.items[days.active].title,
    weight,
    course.description,
  ]).toEqual(['Bé 22 tháng tuổi', '22 tháng tuổi', undefined, undefined]);
  const {week, day} = await read('users/assistance/me');
  // Here active is an index into items, so the entry marked as current must carry the same week
  // and day as the person's own page.
  const {active, items} = await read('courses/31/scrollbarItems');
  expect([{week, day}, items[active].queryParam]).toEqual([
    {week: 12, day: 3},
    {week: 12, day: 3},
  ]);
});

it('sends a push to every device of a user, also one that comes back later', async () => {
  const {data} = (await signIn()).reply;
  // The token names a device. It has to be tied to the user through fcmTokens before the push, or
  // the push would find no device of hers to count.
  const {token} = await call('vendor/push', {method: 'POST', body: {}});
  await call('api/fcmTokens', {method: 'POST', token: data.token, body: {token, user_app_id: 0}});
  const push = {userId: data.user.id, title: 'Chào mẹ'};
  expect(await call('dev/push', {method: 'POST', body: push})).toEqual({devices: 1});

  // The stream is opened after the push was sent, so what arrives is a message that was kept for
  // the device.
  const stream = (await fetch(`${API}/vendor/push?token=${token}`)).body?.getReader();
  let received = '';
  // A stream may deliver other text first, so chunks are gathered until a data line shows up.
  while (!received.includes('data:')) {
    received += new TextDecoder().decode((await stream?.read())?.value);
  }
  expect(received).toContain('data: {"title":"Chào mẹ"}');
  await stream?.cancel();
});

it('broadcasts to those who joined the channel', async () => {
  const socket = io(API);
  const received: unknown[] = [];
  // onAny hands over the event's name followed by its arguments, which is why the expected entry
  // reads event, channel, data.
  socket.onAny((...message) => received.push(message));
  await new Promise<void>(resolve => socket.on('connect', resolve));
  socket.emit('subscribe', {channel: 'user.42'});
  // Joining a channel isn't acknowledged, so the test gives the service 50 ms before it
  // broadcasts, and again afterwards for the delivery.
  await new Promise(resolve => setTimeout(resolve, 50));
  // The channel that nobody joined goes first, so a message wrongly delivered from it would also
  // be in the list by the time the right one arrives.
  for (const channel of ['user.43', 'user.42']) {
    await call('dev/broadcast', {method: 'POST', body: {channel, event: 'SKPushUser', data: 1}});
  }
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(received).toEqual([['SKPushUser', 'user.42', 1]]);
  socket.disconnect();
});

it('pages through each feed without repeating or losing a post', async () => {
  for (const tab of [1, 2]) {
    const ids: number[] = [];
    // Five pages of 20, from offset 0 to 80, reach the first 100 posts; pages beyond the end add
    // nothing. A repeated post would make the set smaller than the list, and the lower bound keeps
    // an empty feed from passing.
    for (let offset = 0; offset < 100; offset += 20) {
      const page = await call(`api/v1/feed/discoveryV2?offset=${offset}&limit=20&tab=${tab}`);
      ids.push(...page.data.map(({id}: {id: number}) => id));
    }
    expect(new Set(ids).size).toBe(ids.length);
    expect(ids.length).toBeGreaterThan(10);
  }
});

it('has every picture and clip that the feed names', async () => {
  const text = JSON.stringify([
    await call('api/v1/feed/discoveryV2?limit=50&tab=1'),
    await call('api/v1/feed/discoveryV2?limit=50&tab=2'),
    await call('api/feeds/ads?limit=50'),
    await call('api/feeds/ads/banner'),
    await call('api/shops/ads/bubble'),
  ]);
  // Searching the whole text of the replies finds addresses in whatever field they stand, and the
  // set fetches each of them once.
  const addresses = new Set(text.match(/http:[^"]+\.(webp|mp4)/g));
  const replies = await Promise.all([...addresses].map(address => fetch(address)));
  // Compares the addresses that failed rather than their number, so a failure names them. The
  // count below guards against a search that finds hardly anything. The longer time limit allows
  // for pictures that are drawn when first asked for.
  expect(replies.filter(({ok}) => !ok).map(({url}) => url)).toEqual([]);
  expect(addresses.size).toBeGreaterThan(60);
}, 60_000);

it('takes a coupon until it expires, also one that is in the cart', async () => {
  const {token} = (await signIn(demoAccount.phone)).reply.data;
  const {listCoupon} = (await call('api/coupon', {token})).data;
  const {code} = listCoupon.find(({name}: {name: string}) => name === 'Voucher giảm 20.000đ');
  // Applying the coupon also puts it into the cart that the service keeps, as the reading of the
  // cart below shows.
  const apply = () => call(`api/coupon/filterCoupon?code=${code}`, {token});
  const readCart = async () =>
    (await call('api/carts/v4?selectedProductIds[]=101', {token})).data as {
      items: {id: number}[];
      coupons: {code: string}[];
    };
  expect((await apply()).status).toBe(1);
  const {items, coupons} = await readCart();
  expect(coupons).toMatchObject([{code}]);

  const inFourDays = Date.now() + 4 * 24 * 3600 * 1000;
  // The service runs in the same process, so replacing Date.now moves its clock too. Code that
  // calls new Date() without arguments still gets the real time.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inFourDays);
  const body = {items: items.filter(({id}) => id === 101)};
  const order = () => call('api/carts/v3/submitCart', {method: 'POST', token, body});
  // The order names no coupon, so the refusal comes from the expired one in the cart. Reading the
  // cart then shows it gone, and the same order goes through.
  expect((await order()).status).toBe(0);
  expect((await apply()).status).toBe(0);
  expect((await readCart()).coupons).toEqual([]);
  expect((await order()).status).toBe(1);
  // Gives the real clock back, so that tests added after this one don't run four days ahead.
  clock.mockRestore();
});
