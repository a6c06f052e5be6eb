// The card of a post: what is written from it, and its menu.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

async function openCards() {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: '/?gallery=WholePostCards', stored});
  await page.getByRole('heading', {name: 'WholePostCards'}).waitFor();
  return {page, user};
}

/**
 * The label and the card share a parent, so one step up from the name gives the whole sample.
 */
const card = (page: Page, name: string) => page.getByText(name, {exact: true}).locator('xpath=..');

/** The seconds between two attempts pass ten times as fast. */
const shortenWaits = (page: Page) =>
  page.evaluate(() => {
    // The original is kept, and bound to the window, because the replacement calls it and the
    // browser rejects it without its owner.
    const wait = window.setTimeout.bind(window);
    // Waits below one second stay as they are, so animations and taps keep their pace; a wait of
    // 5000 becomes 500. Timers already running are not affected.
    window.setTimeout = ((run: () => void, ms = 0) =>
      wait(run, ms < 1000 ? ms : ms / 10)) as typeof window.setTimeout;
  });

test('a comment with a photo leads the card at once, and goes when it can not be sent', async () => {
  const {page, user} = await openCards();
  const post = card(page, 'With a photo');
  const own = post.getByText(user.name);
  const sent: unknown[] = [];
  let isBroken = false;
  // The promise below puts its resolve function here as soon as it is created, and calling it lets
  // the held comment go on to the service.
  let answer = () => {};
  const isAnswered = new Promise<void>(resolve => {
    answer = resolve;
  });
  // Reading the comments passes untouched. A written one is recorded first, then fails with 500 or
  // waits for the test's word, depending on isBroken at that moment.
  await page.route('**/v1/posts/3001/comment?*', async route => {
    if (route.request().method() !== 'POST') return route.continue();
    sent.push(route.request().postDataJSON());
    if (isBroken) return route.fulfill({status: 500});
    await isAnswered;
    return route.continue();
  });
  const upload = page.waitForRequest(/image\/upload/);

  await post.getByRole('button', {name: 'Viết bình luận'}).click();
  const form = page.getByRole('dialog');
  await form.getByRole('textbox').fill('Chào mẹ');
  const chooser = page.waitForEvent('filechooser');
  await form.getByRole('button', {name: 'Chọn ảnh'}).click();
  // The path is relative to the working directory, so the tests have to be started from the root
  // of the project.
  await (await chooser).setFiles('assets/imgs/logo.png');
  await form.locator('img[src^="blob:"]').waitFor();
  await form.getByRole('button', {name: 'Gửi bình luận'}).click();

  // The comment is still held back here, so the user's name can only come from what the card shows
  // in advance.
  await own.waitFor();
  assert.match((await upload).postData() ?? '', /name="type"\s+question/);
  const bubble = post.getByRole('link', {name: 'Chào mẹ'});
  const colour = () => bubble.evaluate(element => getComputedStyle(element).backgroundColor);
  // The colour has to be read before the answer is let through, as it is compared with the colour
  // of the comment once it is sent.
  const waiting = await colour();
  answer();
  await bubble.locator('img').waitFor();
  assert.notEqual(await colour(), waiting);
  // There is exactly one comment, and its image is a plain file name instead of the blob address
  // of the preview, so the upload was finished before the comment was sent.
  assert.match(JSON.stringify(sent), /^\[{"answerContent":"Chào mẹ","image":"[\w-]+\.\w+"}\]$/);
  await post.getByText('28 bình luận').waitFor();

  isBroken = true;
  // The handler writes to this same array, so it is emptied in place.
  sent.length = 0;
  await shortenWaits(page);
  await post.getByRole('button', {name: 'Viết bình luận'}).click();
  await form.getByRole('textbox').fill('Lạc mất');
  await form.getByRole('button', {name: 'Gửi bình luận'}).click();
  await post.getByText('Lạc mất').waitFor();
  await post.getByText('Lạc mất').waitFor({state: 'detached'});
  // The first attempt and three repetitions make four; after that the comment is given up and
  // leaves the card.
  assert.equal(sent.length, 4);
  // The remaining one is the comment with the photo, which a later failure must not take along.
  assert.equal(await own.count(), 1);
});

test('the menu of a post offers what fits, and does it', async () => {
  const {page} = await openCards();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const openMenu = async (name: string) => {
    // The comments of a card can have buttons of the same name, and the first one belongs to the
    // post.
    await card(page, name).getByRole('button', {name: 'Thêm lựa chọn'}).first().click();
    await page.getByRole('button', {name: 'Chia sẻ bài viết'}).waitFor();
  };
  // The entries are found through the parent of one that every menu here has. The first character
  // of each is cut off, as it stands before the label.
  const entries = async () => {
    const all = await page
      .getByRole('button', {name: 'Chia sẻ bài viết'})
      .locator('xpath=..')
      .getByRole('button')
      .all();
    return Promise.all(all.map(async entry => (await entry.textContent())?.slice(1)));
  };
  // Waiting until the entry is gone keeps the next openMenu from finding the menu that is just
  // closing.
  const choose = async (name: string) => {
    const entry = page.getByRole('button', {name});
    await entry.click();
    await entry.waitFor({state: 'detached'});
  };
  const requests: [string, unknown][] = [];
  page.on('request', request => {
    // Only the matching part of the address is kept, such as "users/2/follow", so the comparison
    // does not depend on the host or the query.
    const path = /posts\/\d+\/hide|users\/\d+\/follow/.exec(request.url())?.[0];
    if (path && request.method() === 'POST') requests.push([path, request.postDataJSON()]);
  });

  await openMenu('With a photo');
  // The name is taken apart from the labels, which stand in the order of the menu and are used
  // again for the user's own post.
  const [lan, ...others] = [
    'Nguyễn Ngọc Lan',
    'Chia sẻ bài viết',
    'Sao chép liên kết',
    'Chặn người dùng này',
    'Ẩn bài viết này',
    'Báo cáo vi phạm',
  ];
  assert.deepEqual(await entries(), [`Theo dõi ${lan}`, `Nhắn tin với ${lan}`, ...others]);

  // The first attempt to follow is refused, the second reaches the service. The menu may offer to
  // unfollow only after that one.
  await page.route('**/follow?*', route => route.fulfill({json: {status: 0}}), {times: 1});
  await choose(`Theo dõi ${lan}`);
  await page.getByText('Theo dõi thất bại').waitFor();
  await openMenu('With a photo');
  await choose(`Theo dõi ${lan}`);
  await page.getByText(`Đã theo dõi ${lan}`).waitFor();
  await openMenu('With a photo');
  assert.equal((await entries())[0], `Huỷ theo dõi ${lan}`);

  await choose('Sao chép liên kết');
  await page.getByText('Đã sao chép link!').waitFor();
  assert.match(await page.evaluate(() => navigator.clipboard.readText()), /\/post\/3001$/);
  await openMenu('With a photo');
  const hidden = page.waitForResponse(/hide/);
  await choose('Ẩn bài viết này');
  assert.equal((await (await hidden).json()).status, 1);
  // The first entry is the refused attempt to follow and is left out; the successful one and the
  // hiding remain.
  assert.deepEqual(requests.slice(1), [
    ['users/2/follow', {userId: 2, isFollow: 1}],
    ['posts/3001/hide', {questionId: 3001, appId: '13', version: 2}],
  ]);

  await openMenu('With a photo');
  await choose('Báo cáo vi phạm');
  // The ampersand tests the encoding: unescaped, it would end the note after "Bán hàng " and the
  // comparison below would fail.
  await page.getByRole('textbox', {name: 'Mô tả thêm'}).fill('Bán hàng & lừa đảo');
  const report = page.waitForRequest(/reports/);
  await page.getByRole('button', {name: 'Gửi đi'}).click();
  assert.deepEqual(Object.fromEntries(new URL((await report).url()).searchParams), {
    objectType: 'question',
    objectId: '3001',
    note: 'Bán hàng & lừa đảo',
  });
  await page.getByText('Báo cáo vi phạm thành công!').waitFor();

  await openMenu('Of the signed-in user');
  // For her own post the entries to follow, to write to and to block the author are missing, and
  // one to delete it comes at the end.
  assert.deepEqual(await entries(), [...others.filter(entry => !entry.startsWith('Chặn')), 'Xóa']);
  assert.deepEqual(app.errors, []);
});

test('a double tap opens the menu, and does not close it again', async () => {
  const {page} = await openCards();
  const button = card(page, 'With a photo').getByRole('button', {name: 'Thêm lựa chọn'});
  // The position is taken once, before the menu opens, so both taps hit the same spot whatever
  // lies on it by then.
  const {x = 0, y = 0} = (await button.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 9, y + 9);
  // The second tap comes after 60 ms, when the menu is just opening, and would hit what closes it
  // if it were not ignored.
  await page.waitForTimeout(60);
  await page.touchscreen.tap(x + 9, y + 9);
  await page.waitForTimeout(600); // It would be gone by then.
  // Being able to press an entry, and to reach its form, shows that the menu is not merely visible
  // but still works.
  await page.getByRole('button', {name: 'Báo cáo vi phạm'}).click();
  await page.getByRole('textbox', {name: 'Mô tả thêm'}).waitFor();
});
