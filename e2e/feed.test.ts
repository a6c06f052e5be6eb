// The home tab: its two feeds, how they load, and the advertisements over them.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {CDPSession, Page} from 'playwright-core';
import {isStepBackDone, startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});
const selected = (page: Page, name: string) =>
  page.getByRole('tab', {name, exact: true, selected: true});
const loading = (page: Page) => page.getByRole('status', {name: 'Đang tải'}).first();

type Point = [x: number, y: number];

async function swipe(finger: CDPSession, [x, y]: Point, [toX, toY]: Point) {
  const STEPS = 10;
  for (let step = 0; step <= STEPS; step += 1) {
    const part = step / STEPS;
    await finger.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: [{x: x + (toX - x) * part, y: y + (toY - y) * part}],
    });
  }
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

const pullDown = (finger: CDPSession) => swipe(finger, [195, 200], [195, 480]);

/** The calls that load the feed, in their order. */
function watchFeed(page: Page) {
  const calls: string[] = [];
  page.on('request', request => {
    const {pathname, searchParams} = new URL(request.url());
    const name = pathname.match(/courseV5|scrollbarItems|discoveryV2/)?.[0];
    const tabAndOffset = ['tab', 'offset'].map(key => searchParams.get(key)).join(':');
    if (name) calls.push(name === 'discoveryV2' ? tabAndOffset : name);
  });
  return calls;
}

const firstPost = (page: Page) => page.getByText('#Mang thai').first();
const toEnd = (page: Page) => page.mouse.wheel(0, 60_000);

test('a feed that can not load says nothing, and comes when it is pulled', {
  timeout: 60_000,
}, async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/404', stored});
  const finger = await page.context().newCDPSession(page);
  const calls = watchFeed(page);
  await page.route('**/feed/courseV5*', route => route.fulfill({status: 500}));
  await page.goto(app.origin);
  await tab(page, 'Cộng đồng').waitFor();
  await page.getByText('Bạn đang nghĩ gì?').waitFor();
  await loading(page).waitFor({state: 'detached'});
  await page.mouse.move(195, 500);
  await toEnd(page);
  assert.deepEqual(calls, ['courseV5']);

  await page.unroute('**/feed/courseV5*');
  await pullDown(finger);
  await firstPost(page).waitFor({state: 'attached'});
  assert.deepEqual(calls.splice(0), ['courseV5', 'courseV5', 'scrollbarItems', '1:0']);

  // A page that is not full is the last one.
  await page.route('**/discoveryV2*offset=20*', async route => {
    const response = await route.fetch();
    const {data, ...answer} = await response.json();
    const posts = data.slice(0, 10);
    posts.at(-1).user.name = 'Người viết cuối';
    await route.fulfill({response, json: {...answer, data: posts}});
  });
  const end = page.getByText('Người viết cuối');
  while (!(await end.isVisible())) await toEnd(page);
  for (let times = 0; times < 5; times += 1) await toEnd(page);
  assert.deepEqual(calls, ['1:20']);
});

test('posts stay where they are when the course card above them gets its first day', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/404', stored});
  let answer = () => {};
  const isDue = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route('**/practiceDailyV2*', route => isDue.then(() => route.continue()));
  await page.goto(app.origin);
  const topOfPosts = async () => (await firstPost(page).boundingBox())?.y ?? assert.fail();
  await firstPost(page).waitFor({state: 'attached'});
  const before = await topOfPosts();
  answer();
  await page.getByText('Bài giảng hôm nay').waitFor();
  const moved = Math.abs((await topOfPosts()) - before);
  // A line more or less is not known beforehand.
  assert.ok(moved < 50, `They moved by ${moved}`);
});

test('the feed opens on what it knew, and a swipe leads to the experts', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  const finger = await page.context().newCDPSession(page);
  await firstPost(page).waitFor({state: 'attached'});
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('opening'));

  await page.route('**/courseV5*', () => {});
  await page.reload();
  await firstPost(page).waitFor({state: 'attached'});

  await swipe(finger, [330, 90], [60, 95]);
  await selected(page, 'Hỏi Chuyên gia').waitFor();
  await page.getByText('Bầu 20 tuần chưa thấy thai máy').waitFor();
  await swipe(finger, [60, 300], [330, 305]);
  await selected(page, 'Cộng đồng').waitFor();
  for (const _again of [1, 2]) {
    await swipe(finger, [330, 90], [60, 95]);
    await selected(page, 'Hỏi Chuyên gia').waitFor();
    await tab(page, 'Cộng đồng').click();
    await selected(page, 'Cộng đồng').waitFor();
  }
});

test('questions that were in view can be gone after a refresh', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored});
  const finger = await page.context().newCDPSession(page);
  const question = page.getByText('Bầu 20 tuần chưa thấy thai máy');
  await tab(page, 'Hỏi Chuyên gia').click();
  await question.waitFor();
  // What is in view counts from the first scroll on.
  await swipe(finger, [195, 500], [195, 400]);
  await swipe(finger, [195, 300], [195, 600]);

  await page.route('**/discoveryV2*', route => route.fulfill({status: 500}));
  await pullDown(finger);
  await question.waitFor({state: 'detached'});
  await page.unroute('**/discoveryV2*');
  await pullDown(finger);
  await question.waitFor();
});

test('the search can be pressed however narrow the window is', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({stored, context: {viewport: {width: 246, height: 437}}});
  await page.getByRole('button', {name: 'Tìm kiếm'}).click();
  await tab(page, 'Cộng đồng').waitFor({state: 'hidden'});
});

test('the bubble of the day closes by itself; the floating ad stays until it is closed', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const asked = () => page.waitForResponse(/shops\/ads\/bubble\?location=82/);
  const page = await app.open({path: '/404', stored, withDailyAd: true});
  const finger = await page.context().newCDPSession(page);
  const bubble = page.getByRole('button', {name: 'Quà chào mẹ mới'});
  const ad = page.getByRole('button', {name: 'Flash sale'});
  const marked = page.getByRole('tab', {name: 'Mua sắm, có nội dung mới'});

  await page.clock.install();
  await Promise.all([asked(), page.goto(app.origin)]);
  await bubble.waitFor();
  await page.clock.fastForward(12_000);
  await bubble.waitFor({state: 'detached'});
  await marked.waitFor();
  await page.clock.resume();
  await isStepBackDone(page);

  await Promise.all([asked(), page.reload()]);
  await ad.waitFor();
  assert.equal(await bubble.count(), 0);

  const {x, y} = (await ad.boundingBox()) ?? assert.fail();
  await swipe(finger, [x + 40, y + 40], [60, y + 40]);
  await page.waitForFunction(
    element => Math.abs((element?.getBoundingClientRect().left ?? 0) - 8) < 1,
    await ad.elementHandle(),
  );
  assert.equal(await selected(page, 'Cộng đồng').count(), 1);
  await page.getByRole('button', {name: 'Đóng'}).click();
  await ad.waitFor({state: 'detached'});
  assert.deepEqual(app.errors, []);
});

test('who has no course is offered one before she may ask the experts', async () => {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const banners = await (await fetch(`${app.origin}/api/feeds/ads/banner`)).json();
  const picture = banners.data[0].image;
  const page = `${app.origin}/cham-soc-thai-ky`;
  const offer = {banner: picture, ldpUrl: page, popupBanner: picture, popupUrl: page};
  const configure = (configQuestionExpertBanner: typeof offer | null) =>
    fetch(`${app.origin}/vendor/remoteConfig`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify({configQuestionExpertBanner}),
    });

  await configure(offer);
  const phone = await app.open({stored});
  await tab(phone, 'Hỏi Chuyên gia').click();
  await phone.getByRole('button', {name: 'Tìm hiểu khoá học'}).waitFor();
  const write = phone.getByRole('button', {name: 'Viết bài'}).last();
  await write.click();
  await phone.getByRole('button', {name: 'Xem chi tiết'}).click();
  await phone.frameLocator('iframe').getByRole('heading', {name: 'Chăm sóc thai kỳ'}).waitFor();

  await configure(null);
  await phone.reload();
  await tab(phone, 'Hỏi Chuyên gia').click();
  await write.click();
  await phone.getByText('editor_home').waitFor();
});
