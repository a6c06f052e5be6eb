// The notification centre, and the deeds of others that fill it.
import {type App, expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

/**
 * The text becomes a regular expression that may match anywhere in a button's name, so special
 * characters in it act as a pattern. Where several rows match, the one that comes first in the
 * document is taken.
 */
const rowOf = (app: App, text: string) => app.button(new RegExp(text)).first();

/**
 * The pattern for the tab has no end mark, so the label still matches when something follows it,
 * such as a count.
 */
async function openCentre(app: App) {
  await app.open();
  await app.pressTab(/^Thông báo/);
}

test('a row is marked as read once, and leads to its follower', async ({app}) => {
  await openCentre(app);
  // A locator looks its element up anew at each use, so this same constant serves again after the
  // way back.
  const row = rowOf(app, 'Cô Vũ Thuỳ Linh đã bắt đầu theo dõi bạn');
  await expect(row.getByLabel('Chưa đọc')).toBeVisible();
  await app.calls.none(/notifications\/(comm|likes|high|foll)/);
  await row.click();
  await app.calls.sent('users/7/getUserProfile');
  // Values of a query are text, hence '0' and not 0.
  expect((await app.calls.sent('POST /tickRead/')).query.notifyGroup).toBe('0');
  await app.see('Giảng viên');
  await expect(app.button('Nhắn tin')).toBeHidden();

  await app.pressBack();
  expect((await app.calls.sent('lastTimeOpenNotification', 2)).query.tab).toBe('all');
  await expect(row.getByLabel('Chưa đọc')).toBeHidden();
  await app.tap(row);
  // Waiting for the second reading of the profile gives the second tap time to take effect.
  // Counted right after the tap, the single tickRead would say nothing yet about whether another
  // one follows.
  await app.calls.sent('users/7/getUserProfile', 2);
  expect(app.calls.all('POST /tickRead/')).toHaveLength(1);
});

test('likes, comments, mentions and follows each lead to their screen', async ({app, service}) => {
  // Each row is looked up by the name of this new user together with the deed, so that an older
  // row about a like or a follow by somebody else does not match.
  const other = await service.newUser();
  await service.post('/api/v1/posts/3006/like', {isLike: 1}, other);
  await service.post('/api/v1/posts/3012/comment', {answerContent: 'Hay quá'}, other);
  await service.post('/api/v1/posts/3016/comment', {answerContent: '@[Hà]:user(1) xem này'}, other);
  await service.post('/api/v1/users/1/follow', {isFollow: 1}, other);
  await openCentre(app);

  for (const [tab, deed, call] of [
    ['Thích', 'đã thích bài viết', '/posts/3006'],
    ['Bình luận', 'đã bình luận', '/posts/3012'],
    ['Tất cả', 'đã nhắc đến bạn', '/posts/3016'],
    ['Theo dõi', 'đã bắt đầu theo dõi', `/users/${other.id}/getUserProfile`],
  ] as const) {
    await app.pressTab(tab);
    // Forgetting comes after the tab has been pressed and before the row is, so that an earlier
    // request for the same path can't stand for the one that this row sends.
    app.calls.forget();
    await rowOf(app, `${other.name} ${deed}`).click();
    await app.calls.sent(call);
    await app.pressBack();
  }

  await app.pressTab('Tất cả');
  await app.pressTab('Trang chủ');
  // The comment is written while the home tab is in front and after the centre has loaded its
  // rows, so its row has to come from something read later.
  await service.post('/api/v1/posts/3006/comment', {answerContent: 'Em mới đọc'}, other);
  await app.pressTab(/^Thông báo/);
  await expect(rowOf(app, 'Em mới đọc')).toBeVisible();
});

test('each kind of announcement has a screen of its own', async ({app, service}) => {
  test.slow();
  // The expected rows come from the service itself, so the loop follows whatever announcements of
  // group 2 it holds.
  const {data} = await service.get('/api/notifications/highlight', await service.knownUser());
  const pushes = data.filter(({group}: {group: number}) => group === 2);
  await openCentre(app);
  await app.pressTab('Nổi bật');
  // Events leave a second later: this one must not be taken for that of the first row.
  await app.reached(Screens.Notify);
  // A set keeps equal names once. Were two of five rows to lead to the same screen, its size would
  // be 4 and the comparison with the 5 pushes would not hold.
  const screens = new Set<unknown>();
  for (const {data: content} of pushes) {
    // In the expression that rowOf builds, a question mark would make the letter before it
    // optional instead of matching itself. A title that ends in one is still found without it.
    const row = rowOf(app, content.title.replace('?', ''));
    await expect(row).toBeAttached();
    app.events.forget();
    await row.click();
    screens.add((await app.events.logged('screen_view')).screen_name);
    await app.goBack();
    await app.reached(Screens.Notify);
  }
  expect(screens.size).toBe(pushes.length);
});

test('far down, she finds the rows that she left for another tab', async ({app}) => {
  await openCentre(app);
  await scrollUntil(app, rowOf(app, 'Ôn lại kiến thức'));
  // The count is taken after scrolling. It includes the page at offset 20, and it must be the same
  // after both returns: the rows and the place are kept, not read again.
  const reads = app.calls.all('notifications/total').length;
  expect(reads).toBeGreaterThan(1);
  await app.calls.sent('notifications/total?offset=20');
  for (const _look of ['once', 'again']) {
    await app.pressTab('Trang chủ');
    await app.pressTab(/^Thông báo/);
    await expect(rowOf(app, 'Ôn lại kiến thức')).toBeInViewport();
  }
  expect(app.calls.all('notifications/total')).toHaveLength(reads);
});

test('a refused refresh keeps the rows', async ({app}) => {
  await openCentre(app);
  await expect(rowOf(app, 'đã bắt đầu theo dõi')).toBeVisible();
  // The refusal is set up after the first rows have been seen, so it strikes the refresh and not
  // the opening.
  await app.calls.refuse('notifications/total');
  await app.finger.pullDown();
  // Without waiting for this second answer, the check below could look at the rows before the
  // refusal had any chance to remove them.
  await app.calls.answered('notifications/total?offset=0', 2);
  await expect(rowOf(app, 'đã bắt đầu theo dõi')).toBeVisible();
});

test('a course that she owns is not offered to her', async ({app}) => {
  await openCentre(app);
  await app.pressTab('Nổi bật');
  await rowOf(app, 'Thai giáo mỗi ngày').filter({visible: true}).click();
  // A button that has not been drawn yet counts as hidden too, so the content of the course must
  // be there before the absence of the VIP button means anything.
  await app.see('Bài thực hành hôm nay');
  await expect(app.button('Kích hoạt VIP')).toBeHidden();
});
