// The comments over a video and the thread of one of them: paging, counts, menus and reports.
import {type App, boxOf, expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

const me = {id: 1, name: 'Nguyễn Thu Hà'};
const lan = {id: 2, name: 'Trần Ngọc Lan'};
/**
 * Ids run on from the given start and the text repeats them, so written(3, 501, me) makes 'Lời
 * 501' to 'Lời 503', and a test can find a comment by its number.
 */
const written = (count: number, from: number, user = lan) =>
  Array.from({length: count}, (_, index) => ({
    id: from + index,
    user,
    content: `Lời ${from + index}`,
  }));

/**
 * The press is held until the menu shows, so callers can choose an entry straight away.
 */
const openMenuOf = (app: App, text: string) =>
  app.finger.hold(app.text(text), () => app.see('Báo cáo vi phạm'));

/**
 * Ten comments fill the first page: her own, 500, with replies 501 to 503, then 600 to 608 by
 * someone else. The total of 12 is handed to the screen and not counted from the list. The answer
 * is set before the screen opens and asks for it.
 */
async function openSheet(app: App) {
  const own = {id: 500, user: me, content: 'Của em', numberReply: 3, replies: written(3, 501, me)};
  await app.calls.answer('/posts/3014/comments?offset=0', [own, ...written(9, 600)]);
  await app.openScreen(Screens.ListCommentsVideo, {post: {id: 3014, numberComment: 12}});
  await app.see('Xem thêm 1 bình luận');
}

test('a comment goes with its replies, and comes back when the service keeps it', async ({app}) => {
  await openSheet(app);
  const {query} = await app.calls.sent('/posts/3014/comments');
  expect(query).toMatchObject({offset: '0', limit: '10', sortBy: 'newest'});
  await app.calls.refuse('DELETE /comment/500');
  // The refusal waits, so that the lowered count can be seen before it is taken back.
  const release = await app.calls.hold('DELETE /comment/500');
  await openMenuOf(app, 'Của em');
  await app.see('Sao chép');
  await app.press('Xóa bình luận');
  // The comment takes its three replies along: 12 - 1 - 3 = 8.
  await app.see('Bình luận (8)');
  release();
  await app.see('Bình luận (12)');
  await app.see('Của em');
});

test('a deleted reply does not move the next page', async ({app}) => {
  await app.calls.answer('DELETE /comment/501', null);
  // Takes both the right offset and the one that is off by one, so a wrong request is caught and
  // compared and not just waited for in vain.
  const second = /posts\/3014\/comments\?offset=(9|10)/;
  const mend = await app.calls.fail(second);
  await openSheet(app);
  await openMenuOf(app, 'Lời 501');
  await app.press('Xóa bình luận');
  await app.see('Bình luận (11)');
  await scrollUntil(app, app.button('Thử lại'));
  mend();
  // The failed request for the same page is on record already; forgetting it makes sent() below
  // return the one made by the new try.
  app.calls.forget();
  await app.press('Thử lại');
  // The offset counts comments and not replies. Ten are loaded, and deleting reply 501 leaves them
  // ten; asking from 9 would bring the last one a second time.
  expect((await app.calls.sent(second)).query.offset).toBe('10');
});

test('two fast taps send one report of a comment', async ({app}) => {
  await app.calls.refuse('POST /reports');
  await openSheet(app);
  await openMenuOf(app, 'Lời 600');
  // This comment is by someone else, so deleting is not offered.
  await expect(app.button('Xóa bình luận')).toHaveCount(0);
  await app.press('Báo cáo vi phạm');
  await app.see('Báo cáo vi phạm của bình luận:');
  await app.button('Gửi đi').dblclick();
  await app.see('Báo cáo vi phạm thất bại!');
  // The list is compared with its length, so a second report from the double click would fail
  // here.
  expect(app.calls.all('POST /reports').map(({query}) => query)).toMatchObject([
    {objectType: 'comment', objectId: '600', note: ''},
  ]);
});

test('a thread reads on after a reply was sent, which answers its head and stands last', async ({
  app,
  page,
}) => {
  // One page of twenty, 700 to 719, and a second of five, 720 to 724.
  const replies = written(25, 700);
  await app.calls.answer('/replies?offset=0', replies.slice(0, 20));
  await app.calls.answer('/replies?offset=20', replies.slice(20));
  // With both held, the reply is sent before the second page arrives, and the page arrives before
  // the reply is stored: the case in which the order could go wrong.
  const releasePage = await app.calls.hold('/replies?offset=20');
  const releaseReply = await app.calls.hold('POST /comment');
  await app.openScreen(Screens.DetailComment);
  await app.see('Lời 700');
  await app.button('Trả lời').nth(1).click();
  await page.getByRole('textbox', {name: 'Bình luận...'}).fill('Em cũng vậy');
  await app.press('Gửi bình luận');
  expect((await app.calls.sent('POST /comment')).body.answerParentId).toBe(300100);

  releasePage();
  await scrollUntil(app, app.text('Lời 724'));
  const own = app.text('Em cũng vậy');
  await scrollUntil(app, own);
  // Further down the screen means a larger y, so her reply stands below the last one that came
  // from the service.
  expect((await boxOf(own)).y).toBeGreaterThan((await boxOf(app.text('Lời 724'))).y);
  // Until it is stored, the reply has no id that a like could name.
  const row = page.locator('div').filter({has: own, hasText: 'Trả lời'}).last();
  // Of the nested boxes that hold both the reply and its answer button, last() takes the
  // innermost, so the like button is that of this reply.
  await expect(row.getByRole('button', {name: 'Thích'})).toBeDisabled();
  releaseReply();
  await expect(row.getByRole('button', {name: 'Thích'})).toBeEnabled();
  // The added reply must not count towards the offset, which would give 21, nor make a page load
  // twice.
  expect(app.calls.all('/replies').map(({query}) => query.offset)).toEqual(['0', '20']);
});
