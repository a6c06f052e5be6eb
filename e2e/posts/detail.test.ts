// A post on its own screen: opened from a notification, long reads, what is no longer there.
import {type App, boxOf, expect, Screens, test} from '../fixtures';

/** A photo and more than one page of comments. */
const BIRTH_STORY = 3009;
/**
 * Has five numbered headings, more than the list shows at first, and topics at its end.
 */
const GUIDE = 3101;
/** Links two pages of the service. */
const RECOMMENDATIONS = 3202;

/**
 * Without as const the value would be typed as any string and not as the exact word 'new'.
 */
const asNewUser = {as: 'new'} as const;

/** How far the comments begin below the upper edge of the list. */
const commentsTop = (app: App) =>
  app.button(/^Thứ tự bình luận/).evaluate(order => {
    // Climbs from the sort button to the nearest parent that scrolls, or to the root if there is
    // none.
    let list = order;
    while (list.parentElement && !/auto|scroll/.test(getComputedStyle(list).overflowY)) {
      list = list.parentElement;
    }
    // Both edges are measured in the window, so the difference is the place within the list: 116 -
    // 100 = 16. It falls below zero once the comments have been scrolled past the edge.
    return Math.round(order.getBoundingClientRect().top - list.getBoundingClientRect().top);
  });

test('a notification opens the post at its comments, once, with the comment first', async ({
  app,
}) => {
  // Comes to 300903, and must be asked for with the first page.
  const priorityCommentId = BIRTH_STORY * 100 + 3;
  await app.openScreen(
    Screens.PostDetail,
    {postId: String(BIRTH_STORY), priorityCommentId},
    asNewUser,
  );
  const more = app.button('Xem thêm bình luận');
  await expect(more).toBeVisible();
  // Polled, since the list may still be moving when the button appears; it has to come to rest 16
  // pixels below the edge.
  await expect.poll(() => commentsTop(app)).toBe(16);

  await more.click();
  const pages = new RegExp(`/v1/posts/${BIRTH_STORY}/comments.*sortBy=highlight`);
  await app.calls.answered(pages, 2);
  // The comment from the notification is named with the first page alone; the second starts at 10
  // and leaves it out.
  expect(app.calls.all(pages).map(({query}) => [query.offset, query.commentId])).toEqual([
    ['0', String(priorityCommentId)],
    ['10', undefined],
  ]);

  // Goes back up to the post, away from the comments. The like then changes the post on the
  // screen, and that must not send the list down to the comments a second time.
  await app.finger.scroll(-4000);
  await app.button('Thích').first().click();
  await app.calls.answered('/like');
  expect(await commentsTop(app)).toBeGreaterThan(100);

  const view = await app.events.logged('post_view');
  // The event carries text in every field compared here, so 'false' and 'null' are words and not
  // values; for the same reason a missing author would show as the word 'undefined'.
  expect(view).toMatchObject({post_id: String(BIRTH_STORY), is_ad: 'false', post_position: 'null'});
  expect(view.author_id).not.toBe('undefined');
});

test('a post that is gone says so, and leads back', async ({app}) => {
  // An id with no post behind it, which is another case than a post that could not be read.
  await app.openScreen(Screens.PostDetail, {postId: 999999}, asNewUser);
  await app.see('Không tìm thấy nội dung bài viết');
  await app.see('Bài viết không tồn tại hoặc đã bị xoá!');
  await app.press(/Quay lại/i);
  await expect(app.text('Không tìm thấy nội dung bài viết')).toBeHidden();
});

test('a long read starts with its headings, and stands above its topics', async ({app, page}) => {
  await app.openScreen(Screens.PostDetail, {postId: GUIDE}, asNewUser);
  // Gives the number at the start of each list item, or an empty text for an item without one,
  // such as the second here. The pattern takes one digit, enough for up to nine headings.
  const numbers = async () =>
    (await page.getByRole('listitem').allInnerTexts()).map(text => /^\d\./.exec(text)?.[0] ?? '');
  await expect.poll(numbers).toEqual(['1.', '', '2.', '3.', '4.']);
  await app.press('Xem thêm');
  // The button adds the fifth heading and then goes away, as there is nothing left to unfold.
  await expect.poll(numbers).toEqual(['1.', '', '2.', '3.', '4.', '5.']);
  await expect(app.button('Xem thêm')).toHaveCount(0);

  await expect(app.tab('Trang chủ')).toBeHidden();
  // The two places are measured one after the other, and content that is still loading can push
  // them apart or together, so the comparison is repeated until it holds.
  await expect(async () => {
    const text = await boxOf(page.getByRole('heading', {name: 'Khi nào cần đi khám ngay'}));
    const topic = await boxOf(page.getByText(/^#/).filter({visible: true}).first());
    expect(text.y).toBeLessThan(topic.y);
  }).toPass();
});

test('the answer goes to whom the form names', async ({app, page}) => {
  await app.openScreen(
    Screens.PostDetail,
    {postId: BIRTH_STORY, action: 'view-comments'},
    asNewUser,
  );
  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  // Starts empty, as the field does. Each round waits for the field to differ from this, then
  // stores the new name, so the second answer has to replace the first name with another.
  let named = '';
  await expect(field).toBeVisible();
  for (const place of [0, 1]) {
    await app
      .button(/^Trả lời/)
      .nth(place)
      .click();
    await expect(field).not.toHaveValue(named);
    named = await field.inputValue();
    await expect(page.getByText(`Đang trả lời ${named.slice(1).trim()}`)).toBeVisible();
  }
  await app.press('Thôi trả lời');
  await expect(page.getByText(/^Đang trả lời/)).toHaveCount(0);
  // Giving up the answer takes the name out of the field as well, so the next comment is not
  // addressed to anybody.
  await expect(field).toHaveValue('');

  await field.fill('Em cảm ơn\ncác chị nhiều ạ');
  await app.press('Gửi bình luận');
  // The new comment must be in view in full without scrolling by hand.
  await expect(app.textInFront('Vừa xong')).toBeInViewport({ratio: 1});
  await expect.poll(() => commentsTop(app)).toBe(16);
});

test('a recommended page is described by its card, and opens', async ({app, page}) => {
  await app.openScreen(Screens.PostDetail, {postId: RECOMMENDATIONS}, asNewUser);
  const name = 'Thai giáo 280 ngày';
  const card = page.getByRole('link', {name});
  // The card names the host of the page it leads to, here the local service.
  await expect(card.getByText('localhost')).toBeVisible();
  await card.click();
  // The page opens in a frame inside the app, so its heading has to be looked for within that
  // frame.
  await expect(page.frameLocator('iframe').getByRole('heading', {name})).toBeVisible();
  await app.events.logged('post_engage', {action: 'Press product link'});
});

test('pulling a post down brings the comments that it counts', async ({app, service}) => {
  await app.openScreen(Screens.PostDetail, {postId: BIRTH_STORY}, asNewUser);
  await app.see('16 bình luận');
  await app.see('Phù hợp nhất');
  const answerContent = 'Em vừa đọc xong';
  // Written by another user straight through the service, so the open screen knows nothing of it
  // until it is pulled down.
  await service.post(
    `/api/v1/posts/${BIRTH_STORY}/comment`,
    {answerContent},
    await service.newUser(),
  );
  await app.finger.pullDown();
  // The number and the list must move together: 16 becomes 17, and the new comment is there to
  // read.
  await app.see('17 bình luận');
  await app.see(answerContent);
});

test('what she deletes, hides or blocks on its own screen is gone there and from the feed', async ({
  app,
  page,
}) => {
  await app.open();
  const form = page.getByRole('textbox', {name: 'Bình luận...'});
  // Takes whichever post is first in the feed at that moment, so after each removal it opens the
  // next one.
  const openFirst = () => app.tap(app.button(/^(Bình luận|Trả lời)$/).first());
  async function choose(entry: string, outcome: string) {
    // Waits for the post's own screen, since the form is not in the feed; last() then takes the
    // menu on top and not one of a card behind.
    await expect(form).toHaveCount(1);
    await app.tap(page.getByRole('button', {name: 'Tuỳ chọn khác'}).last());
    await app.press(entry);
    await app.see(outcome);
  }
  const hidden = 'Bài viết đã được ẩn';
  // The order of the rows depends on the feed: deleting is offered on her own post and blocking is
  // not, so the first post has to be hers and the third someone else's.
  for (const [entry, shown, word] of [
    ['Xóa', 'Không tìm thấy nội dung bài viết', 'Đã xoá bài viết!'],
    ['Ẩn bài viết này', hidden, 'Đã ẩn bài viết này!'],
    ['Chặn người dùng này', hidden, 'Đã chặn người dùng này!'],
  ] as const) {
    await openFirst();
    await choose(entry, shown);
    await app.see(word);
    await expect(form).toHaveCount(0);
    await app.press('Quay lại');
  }

  await app.calls.refuse('POST /hide');
  // With the refusal held, the post is first seen as hidden; when it is let through, the form
  // returns and with it the post.
  const refuse = await app.calls.hold('POST /hide');
  await openFirst();
  await choose('Ẩn bài viết này', hidden);
  refuse();
  await app.see('Không thể ẩn bài viết này!');
  await expect(form).toHaveCount(1);
  const opened = app.calls.all(/posts\/\d+\/comments/).map(({path}) => path);
  // Four rounds must have opened four different posts. Had a removed one stayed in the feed, it
  // would have been opened again and the set would be smaller; repeated requests for one post
  // count once.
  expect(new Set(opened).size).toBe(4);
});
