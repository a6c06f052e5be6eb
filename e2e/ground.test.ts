// What every feature stands on: the start, the session, the ways to a screen, and what is measured.
import assert from 'node:assert/strict';
import {readFile} from 'node:fs/promises';
import {it} from 'node:test';
import type {Page} from 'playwright-core';
import {demoAccount} from '../service/data/people';
import {collectEvents} from './events';
import {startApplication} from './harness';
import {newUser, signInAsDemoUser} from './newUser';

/**
 * The errors of all pages opened in this file gather here, and the last test reads them.
 */
const app = startApplication();

type Slices = Record<string, unknown>;

/**
 * The application keeps its slices as JSON text in a single entry of the local storage. readSaved
 * takes them out of that same entry.
 */
const saved = (slices: Slices) => ({CENTRAL_STORE: JSON.stringify({version: 2, slices})});
const readSaved = (page: Page): Promise<Record<string, Slices>> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('CENTRAL_STORE') ?? '{}').slices);
const deviceTexts = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const seeLogin = (page: Page) => page.getByPlaceholder('Nhập số điện thoại').waitFor();

/** With a real mouse, which presses whatever lies on top. */
async function goToTab(page: Page, name: string) {
  await tab(page, name).click();
  await page.getByRole('tab', {name, selected: true}).waitFor();
}

const tell = async (path: string, body: object) => {
  const headers = {'Content-Type': 'application/json'};
  const reply = await fetch(app.origin + path, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return reply.json();
};

/** Sends a push message as soon as the user's device is known, and taps it. */
async function tapPush(page: Page, userId: number, url: string, data: Record<string, string> = {}) {
  const message = {userId, title: 'Có tin mới', message: url, data: {url, ...data}};
  // The reply tells how many devices the message reached. Zero means that the page hasn't
  // connected yet, and such a message is lost, so it is sent again until one arrives.
  while ((await tell('/dev/push', message)).devices === 0) await page.waitForTimeout(50);
  // The button is found by title and text together, and the text is the link itself, which tells
  // two messages with the same title apart.
  await page.getByRole('button', {name: `Có tin mới ${url}`}).click();
}

it('starts at the sign-in, and connects nobody', async () => {
  // A login flag and a token without a user's id don't make a session, so this state has to end at
  // the sign-in just like an empty phone.
  const halfSignedIn = {app: {isLogin: true, accessToken: 't', user: {}}};
  for (const stored of [undefined, saved(halfSignedIn)]) {
    // The first page is only a place to stand: the collectors have to be attached before the
    // application's own start, or its first event and connection would be missed.
    const page = await app.open({path: '/dev/codes', stored});
    const {events, next} = collectEvents(page);
    const connections: string[] = [];
    page.on('request', request => {
      if (request.url().includes('socket.io')) connections.push(request.url());
    });
    await page.goto(app.origin);
    await seeLogin(page);
    assert.deepEqual(await next('screen_view'), {screen_name: 'login', screen_class: 'login'});
    // The sign-in's screen view must be the only event, and no request may have gone to the
    // socket.
    assert.equal(events.length, 1);
    assert.deepEqual(connections, []);
  }
});

it('leaves nothing of one user to the next in the same run', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const {slices} = JSON.parse(stored.CENTRAL_STORE);
  // These slices have to outlive the sign-out, unlike the cart, whose count goes from 3 back to 0.
  const kept = {
    followingUsers: {data: [{id: 7}]},
    productBrowsingHistory: [{id: 8}],
    toolTip: {seen: 1},
  };
  Object.assign(slices, kept, {cart: {itemCount: 3}});
  const page = await app.open({path: '/?gallery=Session', stored: saved(slices)});
  const seeCartOf = (name: string) =>
    page.frameLocator('iframe').getByText(`Giỏ hàng của ${name}`).waitFor();
  // As a constant tuple this can be spread into the last two parameters of tapPush, which an
  // ordinary array could not.
  const cartPush = [
    '?action=push_notification&endPointType=15',
    {webviewUrl: `${app.origin}/ec/cart/show`},
  ] as const;

  await tapPush(page, user.id, ...cartPush);
  await seeCartOf(user.name);
  await page.goBack();
  await button(page, 'ĐĂNG XUẤT').click();
  await seeLogin(page);
  // The whole storage is searched as text, so a token or name left in any entry is found, not just
  // one in the central store. On failure the text itself is the message.
  const texts = await deviceTexts(page);
  assert.ok(!texts.includes(slices.app.accessToken) && !texts.includes(user.name), texts);
  const {app: session, cart: savedCart, ...others} = await readSaved(page);
  assert.deepEqual(session, {user: {}, isLogin: false, accessToken: ''});
  assert.equal(savedCart?.itemCount, 0);
  for (const [name, value] of Object.entries(kept)) assert.deepEqual(others[name], value);

  // The page isn't reloaded between the two users. Whatever the first left in memory would show
  // now, when the same push must open the cart of the second.
  await signInAsDemoUser(page);
  await tapPush(page, demoAccount.id, ...cartPush);
  await seeCartOf('Nguyễn Thu Hà');
});

it('signs her in and out in all tabs of the browser, and sends a push to each', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  await tab(page, 'Trang chủ').waitFor();
  // A page of the same context shares the storage of the first, as two tabs of one browser do.
  const other = await page.context().newPage();
  await other.goto(`${app.origin}/?gallery=Session`);
  await button(other, 'ĐĂNG XUẤT').click();
  await Promise.all([page, other].map(seeLogin));

  await page.bringToFront();
  await signInAsDemoUser(page);
  // Nothing is pressed or reloaded in the other tab: the sign-in has to reach it from the first.
  await button(other, 'ĐĂNG XUẤT').waitFor();
  await tapPush(page, demoAccount.id, '?action=comment&post_id=5');
  // The push was tapped in one tab only, and must be on show in the other too.
  await button(other, 'Có tin mới ?action=comment&post_id=5').waitFor();
});

it('takes touches in a tab that is shown again', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  for (const name of ['Mua sắm', 'Trang chủ', 'Học tập', 'Trang chủ']) await goToTab(page, name);
  await goToTab(page, 'Thông báo');
  // Going back from a tab leads to the home tab here, not out of the application.
  await page.goBack();
  await page.getByRole('tab', {name: 'Trang chủ', selected: true}).waitFor();
});

it('vibrates once for a chat message, and for nothing else', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  // The handle points to the array inside the page, so reading it later gives what was added
  // since. push returns the new length, which is at least 1, so the replacement answers true, as
  // the browser does for a pattern it accepts.
  const patterns = await page.evaluateHandle(() => {
    const felt: unknown[] = [];
    navigator.vibrate = pattern => Boolean(felt.push(pattern));
    return felt;
  });
  const emit = async (type: string) => {
    const data = {id: 7, chat: {sender: {name: 'Lan', image: 'a.png'}}, members: []};
    const event = {channel: `user.${user.id}`, event: 'SKPushUser', data: {type, data}};
    return (await tell('/dev/broadcast', event)).devices;
  };
  // Repeating the other type until a device gets it serves two ends: the connection is known to
  // stand before the chat message goes out, and a message that must not vibrate has been
  // delivered.
  while ((await emit('other')) === 0) await page.waitForTimeout(50);
  await emit('chat');
  await page.waitForFunction(felt => felt.length > 0, patterns);
  // One call with the pattern [50] gives [[50]]. A second vibration, or one for the other type,
  // would add an entry.
  assert.deepEqual(await patterns.jsonValue(), [[50]]);
});

it('replaces a screen that fails, keeps the others alive, and restarts', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=Session', stored});
  // The service keeps reports from page to page, so they are cleared for the counts below to start
  // at 0.
  await fetch(`${app.origin}/vendor/crashes`, {method: 'DELETE'});
  const countReports = async () =>
    (await (await fetch(`${app.origin}/vendor/crashes`)).json()).length;
  const fail = async () => {
    await button(page, 'GÂY LỖI').click();
    await page.getByRole('heading', {name: 'Đã có lỗi xảy ra!'}).waitFor();
    await page.getByText('Error: x.').waitFor();
  };
  await fail();
  await page.goBack();
  await goToTab(page, 'Học tập');
  // The first failure is expected to bring two reports, the second brings the count to 4, and a
  // fifth follows the press on restart.
  while ((await countReports()) < 2) await page.waitForTimeout(50);

  await page.reload();
  await fail();
  while ((await countReports()) < 4) await page.waitForTimeout(50);
  await button(page, 'Khởi động lại').click();
  await button(page, 'GÂY LỖI').waitFor();
  while ((await countReports()) < 5) await page.waitForTimeout(50);
  // The loop above ends as soon as the fifth report is there. This pause gives a surplus one time
  // to arrive, which the exact count would then show.
  await page.waitForTimeout(300);
  assert.equal(await countReports(), 5);
});

it('opens a screen from a link in a text, and nothing from a broken one', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=Html', stored});
  const {events, next} = collectEvents(page);
  const press = (path: string) => page.getByText(path, {exact: true}).click();
  // Neither of these two may open anything: the first has a percent sign without two hex digits
  // after it, and the second lacks the .html of the address that works below. The list of views at
  // the end proves it, as it has no entry for them.
  await press('/giam-50%');
  await press('/question/show/123');
  for (const path of [
    '/question/show/123.html',
    '/club/view/Ten_cau_lac_bo/10196.html',
    '/answer/show/55/77',
  ]) {
    await press(path);
    // The link's text is hidden once the new screen covers the gallery, so going back can't come
    // too early.
    await page.getByText(path, {exact: true}).waitFor({state: 'hidden'});
    await page.goBack();
  }
  await press('/question/create');
  await page.getByRole('heading', {name: 'Hỏi đáp', exact: true}).waitFor();
  // The list below is complete only when this last view has been reported.
  await next('screen_view', {screen_name: 'web_view'});

  const views = events.filter(({name}) => name === 'screen_view');
  // After the home feed's own view, the three addresses of the loop give post_details,
  // topic_profile and post_details, and the question form gives web_view. Views of the gallery are
  // left out.
  assert.deepEqual(
    views.map(({params}) => params.screen_name).filter(name => name !== 'gallery'),
    ['feed_zuzider', 'post_details', 'topic_profile', 'post_details', 'web_view'],
  );
  assert.deepEqual(await next('webview_open'), {
    page_title: 'Hỏi đáp',
    page_url: `${app.origin}/question/create`,
    user_id: String(user.id),
  });
});

it('shows a post to whoever opens its copied link, also after a reload', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/question/show/3001.html', stored});
  // The copied address has already been replaced by the short one, and it is this one that the
  // reload has to understand.
  assert.equal(page.url(), `${app.origin}/post/3001`);
  const {next} = collectEvents(page);
  await page.reload();
  await next('screen_view', {screen_name: 'post_details'});
  // The page was entered at the post, yet a step back must find the home tab beneath it.
  await page.goBack();
  await tab(page, 'Trang chủ').waitFor();

  // A percent sign that can't be decoded must not stop the start.
  await page.goto(`${app.origin}/post/giam-50%`);
  await tab(page, 'Trang chủ').waitFor();
});

it('starts from a push with its screen over the home tab, also when the push is broken', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const url = 'https://own.example/?action=chat&conversation_id=9&action_user=12';
  // The link has its own question mark and ampersands, so it is encoded as a whole. Otherwise the
  // notification would end at the first ampersand.
  const address = (link: string) =>
    `/?notification=${encodeURIComponent(JSON.stringify({url: link}))}`;
  const page = await app.open({path: address(url), stored});
  const {next} = collectEvents(page);
  await next('screen_view', {screen_name: 'chat_conversation'});
  await page.goBack();
  await tab(page, 'Trang chủ').waitFor();

  await tapPush(page, user.id, '?action=comment&post_id=5');
  await next('screen_view', {screen_name: 'post_details'});

  // The value 50%25 travels as 50%2525. Reading the notification gives 50%25 again, and reading
  // the link's own query gives 50%, on which one more decoding would throw. The home tab has to
  // appear all the same.
  await page.goto(app.origin + address(`${url}&t=50%25`));
  await tab(page, 'Trang chủ').waitFor();
});

it('sends a photo to the upload host, without the token', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?screen=new_user_info_update', stored});
  const photo = 'service/data/media/icons/bear.webp';
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Chọn ảnh đại diện').click();
  await (await chooser).setFiles(photo);
  await button(page, 'Đổi ảnh đại diện').waitFor();
  // Asking for POST passes over a preflight request, which would go to the same address with
  // OPTIONS.
  const upload = page.waitForRequest(
    request => /image.upload$/.test(request.url()) && request.method() === 'POST',
  );
  await page.getByRole('textbox').first().fill('Mẹ Gấu');
  await button(page, 'TIẾP TỤC').click();
  // allHeaders also holds what the browser adds on sending, with names in lower case, so undefined
  // means that no such header went out.
  assert.equal((await (await upload).allHeaders()).authorization, undefined);
  // In latin1 each byte becomes one character, so the part's headers can be searched although the
  // image around them is binary.
  const parts = (await upload).postDataBuffer()?.toString('latin1') ?? '';
  assert.match(parts, /name="image"; filename="bear.webp"\r\nContent-Type: image\/png\r\n/);
  const reply = await (await upload).response();
  const file = await fetch((await reply?.json())?.data.image_src);
  // The photo is fetched from the address in the reply and must match the chosen file byte for
  // byte.
  assert.deepEqual(Buffer.from(await file.arrayBuffer()), await readFile(photo));
});

it('reports what was seen in a list once, after one and after three seconds', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=Lists', stored});
  const {events, next} = collectEvents(page);
  // This event comes with the later of the two moments, so the earlier ones are in the list once
  // it has arrived.
  await next('post_instant_view', {post_id: 1});
  // Other lists report events as well, so only those of post 1 and of the gallery's own list are
  // compared.
  const logged = events.filter(
    ({params}) => params.post_id === 1 || params.item_list_name === 'gallery',
  );
  assert.deepEqual(
    logged.map(({name}) => name),
    [
      ...['vml_ad_impression', 'view_item_list', 'post_impression'],
      ...['ad_view', 'view_item_list', 'post_instant_view'],
    ],
  );
});

// Tests of a file run in the order they are written, so this one has to stay last to cover them
// all.
it('raised no error on the way', () => assert.deepEqual(app.errors, []));
