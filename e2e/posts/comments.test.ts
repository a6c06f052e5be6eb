// Two mothers talk under a post, each on her own phone.
import sharp from 'sharp';
import {type App, expect, Screens, test} from '../fixtures';
import {holdVideos} from '../support/videos';

/**
 * Open at the end and in the middle, so it takes a comment on a post whatever the id or the query.
 */
const NEW_COMMENT = /^POST .*\/comment/;

/**
 * Waits for nothing by itself; where two screens each have such a field, the caller has to pick
 * one.
 */
const fieldOf = ({page}: App) => page.getByRole('textbox', {name: 'Bình luận...'});
/** Once: while the post slides in, the feed behind it may show the same text. */
const shows = ({page}: App, text: string) =>
  expect(page.getByText(text).filter({visible: true})).toHaveCount(1);

/** Sends what the form holds and returns the body of the request. */
async function send(app: App) {
  // Counted before the button is pressed, so the wait is for this request and not an earlier one:
  // with one comment already sent, it waits for the second.
  const before = app.calls.all(NEW_COMMENT).length;
  await app.press('Gửi bình luận');
  return (await app.calls.sent(NEW_COMMENT, before + 1)).body;
}

/** The innermost row around a text: who wrote it, what can be done with it. */
const rowOf = ({page}: App, text: string) =>
  page
    .locator('div')
    .filter({has: page.getByText(text), hasText: 'Trả lời', visible: true})
    .last();

/**
 * Does not wait for the outcome, which may be a success or a refusal; the caller checks it.
 */
async function deleteComment(app: App, text: string) {
  const comment = app.page.getByText(text).filter({visible: true});
  await app.finger.hold(comment, () => shows(app, 'Báo cáo vi phạm'));
  await app.press('Xóa bình luận');
}

test('a conversation under a post, seen from both sides', async ({
  app: one,
  anotherApp,
  service,
}) => {
  const post = {postId: 3016, action: 'view-comments'};
  const first = await service.newUser();
  await service.post('/api/v1/users/8/follow', {isFollow: 1}, first);
  await one.openScreen(Screens.PostDetail, post, {as: first});

  // The photo is made in memory, 1600 by 1200, so the test needs no picture file of that size.
  const buffer = await sharp({create: {width: 1600, height: 1200, channels: 3, background: 'teal'}})
    .jpeg()
    .toBuffer();
  await one.pickFiles(() => one.press('Thêm ảnh'), {
    name: 'be.jpg',
    mimeType: 'image/jpeg',
    buffer,
  });
  await expect(one.button('Bỏ ảnh')).toBeVisible();
  // The name is typed without its marks, and yen still has to find Yến.
  await fieldOf(one).pressSequentially('Nhà em cũng thế @yen');
  await one.press('Đặng Hải Yến');
  await expect(fieldOf(one)).toHaveValue('Nhà em cũng thế @Đặng Hải Yến ');
  // What is sent has the id of the person in it, while the field showed the plain name; the image
  // must be there and not blank.
  expect(await send(one)).toMatchObject({
    answerContent: 'Nhà em cũng thế @[Đặng Hải Yến]:user(8) ',
    image: expect.stringMatching(/\S/),
  });
  await expect(one.page.getByRole('link', {name: '@Đặng Hải Yến'})).toBeVisible();
  await shows(one, '3 bình luận');
  // The comment shows before it is stored, so the second phone has to wait for the answer before
  // it opens the post.
  await one.calls.answered(NEW_COMMENT);

  const other = await anotherApp();
  const second = await service.newUser();
  await other.openScreen(Screens.PostDetail, post, {as: second});
  // Until the post has opened, its card in the feed shows the comment too.
  await shows(other, 'Phù hợp nhất');
  await rowOf(other, 'Nhà em cũng thế').getByText('Thích').click();
  await expect(rowOf(other, 'Nhà em cũng thế').getByText('Đã thích')).toBeVisible();
  await rowOf(other, 'Nhà em cũng thế').getByText('Trả lời').click();
  await shows(other, `Đang trả lời ${first.name}`);
  // Typed and not filled in: fill would replace the name that answering has put at the start of
  // the field.
  await fieldOf(other).pressSequentially('cố lên nhé');
  await expect(fieldOf(other)).toHaveValue(`@${first.name} cố lên nhé`);
  // Kept for later: when the first mother answers this reply, her request must carry the same
  // parent, so the talk stays one thread and does not nest deeper.
  const {answerParentId} = await send(other);
  expect(answerParentId).toBeGreaterThan(0);
  // The reply has to be stored before the first phone reloads to read it.
  await other.calls.answered(NEW_COMMENT);

  await one.page.reload();
  await shows(one, 'Phù hợp nhất');
  await rowOf(one, 'cố lên nhé').getByText('Trả lời').click();
  await shows(one, `Đang trả lời ${second.name}`);
  await fieldOf(one).fill('Em cảm ơn chị');
  expect(await send(one)).toMatchObject({answerParentId});

  // A longer conversation goes on on its own screen.
  await expect(rowOf(one, 'Em cảm ơn chị').getByText('Thích')).toBeVisible();
  await rowOf(one, 'cố lên nhé').getByText('Trả lời').click();
  await expect(one.page.getByRole('heading', {name: 'Bình luận'})).toBeVisible();
  await shows(one, `Đang trả lời ${second.name}`);
  // The post's screen behind has a field of its own, so the one on top is the last.
  await fieldOf(one).last().fill('Tối nay bé ngủ rồi ạ');
  await send(one);
  await one.goBack();
  await shows(one, 'Xem thêm 1 bình luận');
  await expect(one.page.getByRole('heading', {name: 'Bình luận'})).toHaveCount(0);

  // Refused once, which gives the two rounds below their outcomes: first the error, with the
  // comment still there to be pressed, then the success.
  await one.calls.refuse(/\/api\/comment\/[^/]+$/, {times: 1});
  for (const outcome of ['Đã xảy ra lỗi khi xóa bình luận!', 'Đã xóa bình luận!']) {
    await deleteComment(one, 'Nhà em cũng thế');
    await shows(one, outcome);
  }
  // Three replies had brought the count from 3 to 6; the comment goes with all three, and 6 - 4 =
  // 2.
  await shows(one, '2 bình luận');
  await other.page.reload();
  await shows(other, '2 bình luận');
  // The other phone sees the same after a reload, so the replies are gone from the service and not
  // just from the first screen.
  await expect(other.page.getByText('cố lên nhé')).toBeHidden();
});

test('the sheet over a video reads on to the end, and tells when a comment was not taken', async ({
  app,
  page,
}) => {
  const post = {id: 3020, numberComment: 30};
  await app.openScreen(Screens.ListCommentsVideo, {post}, {as: 'new'});
  await shows(app, 'Bình luận (30)');
  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 500);
  // Scrolls until the page from offset 20 is asked for, the last of 30 comments at ten a page.
  // Each page makes the list longer, so one turn of the wheel does not do.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    expect(app.calls.all('/posts/3020/comments?offset=20')).not.toHaveLength(0);
  }).toPass({intervals: [100], timeout: 60_000});

  await fieldOf(app).fill('Em lưu lại xem dần');
  await send(app);
  await shows(app, 'Bình luận (31)');
  await shows(app, 'Em lưu lại xem dần');

  // Stays in force to the end of the test, unlike a refusal with a number of times.
  await app.calls.refuse(NEW_COMMENT);
  await fieldOf(app).fill('Câu này không đến nơi');
  await send(app);
  await shows(app, 'Đã xảy ra lỗi, xin hãy thử comment lại sau!');
  // The count is 31 from the comment that was taken; the refused one must not leave it at 32.
  await shows(app, 'Bình luận (31)');
  await expect(fieldOf(app)).toHaveValue('Câu này không đến nơi');
  // The text is back in the field, so that is emptied first; a match after this could come only
  // from a comment left in the list.
  await fieldOf(app).clear();
  await expect(page.getByText('Câu này không đến nơi')).toHaveCount(0);
});

test('a video counts what is written and deleted in the sheet over it', async ({app, page}) => {
  await holdVideos(page);
  // Starts the screen with little more than an id, and asks it to load the rest of the post
  // itself.
  const props = {initialItem: {id: 3014}, shouldLoadPost: true};
  await app.openScreen(Screens.Videos, props, {as: 'new'});
  // The digit in the pattern ties it to the button that bears the count, and leaving the number
  // open lets the same locator work at 1 and at 2.
  const comments = app.button(/^Bình luận, \d/).first();
  await comments.click();
  await shows(app, 'Bình luận (1)');
  await fieldOf(app).fill('Mẹ giỏi quá');
  await send(app);
  await shows(app, 'Bình luận (2)');
  await app.press('Đóng bình luận');
  // The count in the sheet and the one on the video are separate displays, so the new number is
  // checked again once the sheet is closed.
  await expect(comments).toHaveAccessibleName('Bình luận, 2');

  // Opening it anew checks that the sheet starts from 2 and not from the count the video first
  // came with.
  await comments.click();
  await shows(app, 'Bình luận (2)');
  await deleteComment(app, 'Mẹ giỏi quá');
  await shows(app, 'Bình luận (1)');
  await app.press('Đóng bình luận');
  await expect(comments).toHaveAccessibleName('Bình luận, 1');
});
