// Two mothers talk under a post, each on her own phone.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import sharp from 'sharp';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

type Person = Awaited<ReturnType<typeof newUser>>;

/** Opens a screen on the phone of somebody who follows Lan. */
async function openScreen(person: Person, screen: string, props: object): Promise<Page> {
  // The saved state is taken apart and put together again with one slice replaced. The version and
  // the other slices stay as newUser made them, so the person remains signed in as herself.
  const {version, slices} = JSON.parse(person.stored.CENTRAL_STORE);
  // The form can offer Lan for a mention because of this entry. Its id comes back in the text that
  // is sent, as user(2).
  const followingUsers = {data: [{id: 2, name: 'Ngọc Lan'}]};
  const stored = {CENTRAL_STORE: JSON.stringify({version, slices: {...slices, followingUsers}})};
  return app.open({path: `/?screen=${screen}&props=${JSON.stringify(props)}`, stored});
}

const fieldOf = (page: Page) => page.getByRole('textbox', {name: 'Bình luận...'});
/**
 * An exact name is needed because a name otherwise matches any button that contains it, and 'Ngọc
 * Lan' may well be part of a longer label.
 */
const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();

/** Sends what the form holds and returns the body of the request. */
async function send(page: Page) {
  // The waiting starts before the press and is awaited after it. Started later, it could miss a
  // request that had already left.
  const request = page.waitForRequest(
    request => request.method() === 'POST' && request.url().includes('/comment'),
  );
  await press(page, 'Gửi bình luận');
  return (await request).postDataJSON();
}

/** The innermost row around a text: who wrote it, what can be done with it. */
const rowOf = (page: Page, text: string) =>
  page
    .locator('div')
    .filter({has: page.getByText(text), hasText: 'Trả lời'})
    .last();

/** Holds a finger on a comment. */
async function openMenu(page: Page, text: string) {
  const comment = page.getByText(text);
  // Until the screen has come to rest.
  await comment.click({trial: true});
  // The box is null for an element that is not visible, hence the assertion before its corner is
  // used.
  const box = await comment.boundingBox();
  assert.ok(box);
  // A long press needs a touch that begins and does not end, so the two halves are sent separately
  // through the DevTools protocol of Chromium. The finger is lifted once the menu has appeared,
  // which makes the hold as long as the application needs and no guess of milliseconds.
  const device = await page.context().newCDPSession(page);
  const finger = {x: box.x + 5, y: box.y + 5};
  await device.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [finger]});
  await page.getByText('Báo cáo vi phạm').waitFor();
  await device.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

test('a conversation under a post, seen from both sides', async () => {
  const post = {postId: 3016, action: 'view-comments'};
  const [first, second] = [await newUser(app.origin), await newUser(app.origin)];
  const one = await openScreen(first, 'post_details', post);

  // As in send, the listener comes first, because the chooser opens during the press.
  const chooser = one.waitForEvent('filechooser');
  await press(one, 'Thêm ảnh');
  // The picture is drawn on the spot as a real JPEG of 1600 by 1200, so no file has to be kept
  // beside the test.
  const photo = await sharp({create: {width: 1600, height: 1200, channels: 3, background: 'teal'}})
    .jpeg()
    .toBuffer();
  await (await chooser).setFiles({name: 'be.jpg', mimeType: 'image/jpeg', buffer: photo});
  // The button to remove the picture shows that the form has taken it; sending earlier could leave
  // it out.
  await one.getByRole('button', {name: 'Bỏ ảnh'}).waitFor();
  await fieldOf(one).pressSequentially('Nhà em cũng thế @lan');
  await press(one, 'Ngọc Lan');
  assert.equal(await fieldOf(one).inputValue(), 'Nhà em cũng thế @Ngọc Lan ');
  const sent = await send(one);
  assert.equal(sent.answerContent, 'Nhà em cũng thế @[Ngọc Lan]:user(2) ');
  assert.match(sent.image, /\S/);
  await one.getByRole('link', {name: '@Ngọc Lan'}).waitFor();
  // Two comments were there before, and this is the third. The three answers below all hang under
  // it, so deleting it takes four of six away and leaves the 2 that both phones show at the end.
  await one.getByText('3 bình luận').waitFor();

  const other = await openScreen(second, 'post_details', post);
  await rowOf(other, 'Nhà em cũng thế').getByText('Thích').click();
  await rowOf(other, 'Nhà em cũng thế').getByText('Đã thích').waitFor();
  await rowOf(other, 'Nhà em cũng thế').getByText('Trả lời').click();
  await other.getByText(`Đang trả lời ${first.user.name}`).waitFor();
  // The form has put the name in already. Typing adds to it, whereas fill would replace the whole
  // text.
  await fieldOf(other).pressSequentially('cố lên nhé');
  assert.equal(await fieldOf(other).inputValue(), `@${first.user.name} cố lên nhé`);
  assert.ok((await send(other)).answerParentId > 0);

  // The first phone loaded the post before the answer was written, and reads it again here.
  await one.reload();
  await rowOf(one, 'cố lên nhé').getByText('Trả lời').click();
  // Although the press was in the row around the answer, the notice names the writer of the
  // comment above it.
  await one.getByText(`Đang trả lời ${first.user.name}`).waitFor();
  await fieldOf(one).fill('Em cảm ơn chị');
  await send(one);

  // A longer conversation goes on on its own screen.
  await rowOf(one, 'Em cảm ơn chị').getByText('Thích').waitFor();
  // The row of the comment can hold its answers too, each with the same word; the first one
  // belongs to the comment itself.
  await rowOf(one, 'Nhà em cũng thế').getByText('Trả lời').first().click();
  await one.getByRole('heading', {name: 'Bình luận'}).waitFor();
  // Two screens may each have such a field in the document; the last is that of the screen opened
  // on top.
  await fieldOf(one).last().fill('Tối nay bé ngủ rồi ạ');
  await send(one);
  await one.goBack();
  await one.getByText('Xem thêm 1 bình luận').waitFor();

  // The request succeeds as HTTP, and the status 0 in its body is what marks the failure. It holds
  // for one deletion, so the loop sees the error first and the success on its second round.
  await one.route('**/api/comment/*', route => route.fulfill({json: {status: 0, data: null}}), {
    times: 1,
  });
  for (const outcome of ['Đã xảy ra lỗi khi xóa bình luận!', 'Đã xóa bình luận!']) {
    await openMenu(one, 'Nhà em cũng thế');
    await press(one, 'Xóa bình luận');
    await one.getByText(outcome).waitFor();
  }
  await one.getByText('2 bình luận').waitFor();
  await other.reload();
  await other.getByText('2 bình luận').waitFor();
  await other.getByText('cố lên nhé').waitFor({state: 'hidden'});
  assert.deepEqual(app.errors, []);
});

test('the sheet over a video reads on to the end, and tells when a comment was not taken', async () => {
  const person = await newUser(app.origin);
  const page = await openScreen(person, 'list_comments_video', {
    post: {id: 3020, numberComment: 30},
  });
  await page.getByText('Bình luận (30)').waitFor();
  // The wheel turns whatever lies under the pointer, so the pointer must be over the list.
  await page.mouse.move(200, 500);
  const isLastAsked = page.waitForRequest('**/posts/3020/comments?offset=20*');
  // One turn may not reach the end while rows are still being added, so the wheel keeps turning
  // until the next page is asked for. It must be stopped then, or it would go on during the steps
  // below.
  const scroll = setInterval(() => page.mouse.wheel(0, 500), 100);
  await isLastAsked;
  clearInterval(scroll);

  await fieldOf(page).fill('Em lưu lại xem dần');
  await send(page);
  // The 30 comes from the props of the screen, and the comment just sent makes it 31. After the
  // one that is not taken it must still read 31.
  await page.getByText('Bình luận (31)').waitFor();
  await page.getByText('Em lưu lại xem dần').waitFor();

  await page.route('**/v1/posts/3020/comment?*', route =>
    route.fulfill({json: {status: 0, data: null, msg: ''}}),
  );
  await page.waitForTimeout(350); // A second tap within 300 ms counts as the first.
  await fieldOf(page).fill('Câu này không đến nơi');
  await send(page);
  await page.getByText('Đã xảy ra lỗi, xin hãy thử comment lại sau!').waitFor();
  await page.getByText('Bình luận (31)').waitFor();
  assert.equal(await page.getByText('Câu này không đến nơi').count(), 0);
});

test('a video counts what is written and deleted in the sheet over it', async () => {
  const props = {initialItem: {id: 3014}, shouldLoadPost: true};
  const page = await openScreen(await newUser(app.origin), 'video_post', props);
  const comments = page.getByRole('button', {name: /^Bình luận, \d/}).first();
  // This reads the heading of the sheet, while the label of the button belongs to the video below.
  // Both are checked, because the change made in the sheet has to reach the video: 1, then 2, then
  // 1 again.
  const isCounted = (count: number) => page.getByText(`Bình luận (${count})`).waitFor();
  await comments.click();
  await isCounted(1);
  await fieldOf(page).fill('Mẹ giỏi quá');
  await send(page);
  await isCounted(2);
  await press(page, 'Đóng bình luận');
  assert.equal(await comments.getAttribute('aria-label'), 'Bình luận, 2');

  await comments.click();
  await isCounted(2);
  await openMenu(page, 'Mẹ giỏi quá');
  await press(page, 'Xóa bình luận');
  await isCounted(1);
  await press(page, 'Đóng bình luận');
  assert.equal(await comments.getAttribute('aria-label'), 'Bình luận, 1');
});
