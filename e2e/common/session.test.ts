// What every feature stands on: the start, the session, and what reaches the device from outside.
import {demoAccount} from '../../service/data/people';
import {expect, Screens, test} from '../fixtures';
import {createApp} from '../support/app';
import {tapPush} from '../support/push';
import {seeSignIn, signInByHand} from '../support/signIn';

const starts = {
  'a new phone': undefined,
  'half a session': {app: {isLogin: true, accessToken: 't', user: {}}},
};
for (const [name, slices] of Object.entries(starts)) {
  test(`${name} starts at the sign-in, and connects nobody`, async ({app}) => {
    await app.open('/', {as: 'guest', slices});
    await seeSignIn(app);
    await app.reached(Screens.LogIn);
    // An array given to toMatchObject must also match in length, so a second screen view would
    // fail here.
    expect(app.events.all()).toMatchObject([
      {name: 'screen_view', params: {screen_name: 'login', screen_class: 'login'}},
    ]);
    await app.calls.none('socket.io');
  });
}

test('leaves nothing of one user to the next in the same run', async ({app, page, service}) => {
  const first = await service.newUser();
  // Two groups of saved data: what belongs to the phone and outlives a sign-out, and what belongs
  // to the user and has to be emptied.
  const kept = {toolTip: {seen: 1}, productBrowsingHistory: {data: [{id: 8}]}};
  const hers = {followingUsers: {data: [{id: 7}]}, cart: {itemInCart: 3}};
  await app.openGallery('Session', {as: first, slices: {...kept, ...hers}});
  // The cart page names its owner, so the name in the frame tells whose session the web site
  // holds, not merely that a page came up.
  async function seeCartOf({id, name}: {id: number; name: string}) {
    await tapPush(app, service, id, {
      url: '?action=push_notification&endPointType=15',
      webviewUrl: `${service.origin}/ec/cart/show`,
    });
    await expect(page.frameLocator('iframe').getByText(`Giỏ hàng của ${name}`)).toBeVisible();
  }

  await seeCartOf(first);
  await app.goBack();
  // Without a connection the web site can't sign her out: that is made up for.
  await app.calls.cut('DELETE /sso', {times: 1});
  await app.press('ĐĂNG XUẤT');
  await seeSignIn(app);
  // The whole of what is saved is searched as text, so the token or the name would be found in
  // whichever slice it had stayed behind.
  await expect.poll(app.kept).not.toContain(first.token);
  await expect.poll(app.kept).not.toContain(first.name);
  // The session must equal its empty form exactly, so a leftover field fails. The other slices are
  // matched in part and may hold more than is listed.
  const {app: session, ...others} = await app.saved();
  expect(session).toEqual({user: {}, isLogin: false, accessToken: ''});
  expect(others).toMatchObject({
    ...kept,
    followingUsers: {data: []},
    cart: {itemInCart: 0},
  });

  await signInByHand(app);
  await seeCartOf({id: demoAccount.id, name: 'Nguyễn Thu Hà'});
  // The first ticket request was the first user's and this second one is the next user's. A cookie
  // sent along could tie it to the session that the cut DELETE left open on the web site.
  const {request} = await app.calls.sent('GET /sso?ticket', 2);
  expect(await request.allHeaders()).not.toHaveProperty('cookie');
});

test('signs her in and out in all tabs of the browser, and sends a push to each', async ({
  app,
  context,
  service,
}) => {
  await app.open('/', {as: 'new'});
  await expect(app.tab('Trang chủ')).toBeVisible();
  // A page of the same context shares storage with the first one, as two tabs of one browser do.
  // That is what lets a sign-out in one reach the other.
  const other = await createApp(await context.newPage(), service);
  await other.page.goto('/?gallery=Session');
  await other.press('ĐĂNG XUẤT');
  await Promise.all([app, other].map(seeSignIn));

  await app.page.bringToFront();
  await signInByHand(app);
  await expect(other.button('ĐĂNG XUẤT')).toBeVisible();
  // The two tabs connect each in its own time, and one that isn't there yet misses the message.
  await expect(async () => {
    await service.push(demoAccount.id, {title: 'Có tin mới', message: 'Chào mẹ'});
    for (const tab of [app, other]) {
      // Each round sends the message anew, so a tab may show it several times and the first is
      // enough. The short timeout ends a round early enough for another to follow.
      await expect(tab.button('Có tin mới Chào mẹ').first()).toBeVisible({timeout: 2000});
    }
  }).toPass();
});

test('vibrates once for a chat message, and for nothing else', async ({app, page, service}) => {
  const person = await service.newUser();
  await app.open('/', {as: person});
  const patterns = await page.evaluateHandle(() => {
    const felt: unknown[] = [];
    navigator.vibrate = pattern => Boolean(felt.push(pattern));
    return felt;
  });
  const data = {id: 7, chat: {sender: {name: 'Lan', image: 'a.png'}}, members: []};
  // The other type goes first: had it vibrated, its pattern would stand before the chat's, and
  // [[50]] would not match.
  for (const type of ['other', 'chat']) {
    await service.broadcast(`user.${person.id}`, 'SKPushUser', {type, data});
  }
  await expect.poll(() => patterns.jsonValue()).toEqual([[50]]);
});

test('replaces a screen that fails, keeps the others alive, and restarts', async ({
  app,
  page,
  service,
}) => {
  await app.openGallery('Session', {as: 'new', slices: {followingUsers: {data: [{id: 7}]}}});
  const countReports = async () => (await service.get('/vendor/crashes')).length;
  // The message checked here has to be on show before the next step, so each call stands for one
  // finished failure.
  async function fail() {
    await app.press('GÂY LỖI');
    await expect(page.getByRole('heading', {name: 'Đã có lỗi xảy ra!'})).toBeVisible();
    await app.see('Error: x.');
  }
  await fail();
  await app.goBack();
  await app.pressTab('Học tập');
  await expect(app.tab('Học tập', {selected: true})).toBeVisible();
  // One failure makes two reports, so the count goes 2 after the first, 4 after the second and 5
  // after the restart.
  await expect.poll(countReports).toBe(2);

  await page.reload();
  await fail();
  await expect.poll(countReports).toBe(4);
  await app.press('Khởi động lại');
  await expect(app.button('GÂY LỖI')).toBeVisible();
  await expect.poll(countReports).toBe(5);
  // Once the saved queue is empty nothing is left to send, so a count that is still 5 means that
  // no report went out twice.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('CRASH_REPORTS'))).toBe('[]');
  expect(await countReports()).toBe(5);
  const {app: session, followingUsers} = await app.saved();
  // The first restart keeps what was saved. This is the state that the next failure, following at
  // once, is compared with.
  expect(followingUsers.data).toHaveLength(1);

  // What fails so soon again may fail on what was saved. Only the sign-in stays.
  await fail();
  await app.press('Khởi động lại');
  await expect(app.button('GÂY LỖI')).toBeVisible();
  await expect.poll(async () => (await app.saved()).followingUsers.data).toEqual([]);
  // Token and user id are compared with those from before the second restart, so a fresh sign-in
  // would not pass for the kept one.
  expect((await app.saved()).app).toMatchObject({
    isLogin: true,
    accessToken: session.accessToken,
    user: {id: session.user.id},
  });
});

test('sends a photo to the upload host, without the token', async ({app, page}) => {
  await app.openScreen(Screens.NewUserInfoUpdate, {}, {as: 'new'});
  const photo = 'service/data/media/icons/bear.webp';
  await app.pickFiles(() => app.press('Chọn ảnh đại diện'), photo);
  await expect(app.button('Đổi ảnh đại diện')).toBeVisible();
  await page.getByRole('textbox').first().fill('Mẹ Gấu');
  await app.press('TIẾP TỤC');
  const {request} = await app.calls.sent('POST /image/upload');
  expect(await request.allHeaders()).not.toHaveProperty('authorization');
  // latin1 turns each byte into one character, so the head of the form can be matched as text
  // although a binary picture follows it.
  expect(request.postDataBuffer()?.toString('latin1')).toMatch(
    /name="image"; filename="photo.png"\r\nContent-Type: image\/jpeg\r\n/,
  );
  const {data} = await app.calls.answered('POST /image/upload');
  const stored = Buffer.from(await (await fetch(data.image_src)).arrayBuffer());
  // The picture is fetched back from the address in the answer and its bytes are looked for in the
  // request, which shows that what is stored is exactly what was sent.
  expect(request.postDataBuffer()?.includes(stored)).toBe(true);
  // The profile is given the name of the stored image, not the address it was just fetched from.
  expect((await app.calls.sent(/^PUT .*\/settings/)).body.avatar).toBe(data.image_name);
});
