// The screens of the community points: the hub with its levels, the leaderboard and the history.
import {type App, expect, Screens, test} from '../fixtures';

const RANKING = 'communityPoints/leaderboard';

// The test goes in both directions: pressing a tab must bring its page into view, and moving the
// pages must select the tab.
test('the strip of levels and their pager follow each other', async ({app}) => {
  await app.openScreen(Screens.UserRankingMenu);
  await app.pressTab('Hoa đào');
  await expect(app.text('Hoa đào')).toBeInViewport({ratio: 1});
  // The page is scrolled without touching the tabs, so a selected tab can only come from the
  // pager's own position.
  await app.text('Nụ hồng').evaluate(title => title.scrollIntoView({inline: 'center'}));
  await expect(app.tab('Nụ hồng', {selected: true})).toBeVisible();

  await app.press('Cách tích thêm điểm');
  await app.see('Tích điểm cộng đồng');
});

/** One for each row, and one for the user at the top. */
const points = (app: App) => app.text(/^\d+ điểm$/);

test('the leaderboard grows towards the user, and starts anew in another period', async ({app}) => {
  await app.openScreen(Screens.UserLeaderboard);
  await app.see('Xếp hạng 50');
  // The call for the second page fails once. The button must then keep its 38, and the same press
  // must ask for the same rows.
  await app.calls.cut(RANKING, {times: 1});
  await app.press('...Xem thêm 38 người dùng');
  await app.calls.sent(RANKING, 2);
  await app.press('...Xem thêm 38 người dùng');
  await expect(app.button('...Xem thêm 28 người dùng')).toBeAttached();
  // The offsets tell the story: 0 for the first page, 10 for the call that was cut, and 10 again
  // for its repetition. An offset of 20 would mean that the failure had skipped ten rows.
  expect(app.calls.all(RANKING).map(({query}) => query.offset)).toEqual(['0', '10', '10']);
  await expect(app.tab('Top tuần')).toBeInViewport();

  // The week is refused once, so that the rows of the former period can't be mistaken for its own:
  // not one line of points may remain until the second try.
  await app.calls.refuse('type=week', {times: 1});
  await app.pressTab('Top tuần');
  await expect(points(app)).toHaveCount(0);
  await app.press('Thử lại');
  await app.see('Xếp hạng 5');
  // With one line of points for the user at the top, 14 lines mean 13 rows.
  await expect(points(app)).toHaveCount(14);
});

test('both tabs of the history get their rows from a slow service', async ({app}) => {
  // Both lists are held back until each tab has asked, so the answers arrive for a tab in front
  // and one behind it.
  const release = await app.calls.hold('communityPoints/from');
  await app.openScreen(Screens.UserPointHistory);
  await app.calls.sent('fromPosts');
  await app.pressTab('Bình luận');
  await app.calls.sent('fromAnswers');
  release();
  await expect(app.button(/\d+ trả lời/).first()).toBeInViewport();

  await app.pressTab('Bài đăng');
  await app
    .button(/\d+ bình luận/)
    .first()
    .click();
  await app.reached(Screens.PostDetail);
  // Leaving the tab and opening a post must not load the comments again.
  expect(app.calls.all('fromAnswers')).toHaveLength(1);
});

test('a guide that did not come can be asked for again', async ({app}) => {
  // Without a limit on the times, the calls stay cut until mend is called, so automatic
  // repetitions can't bring the guide before the button is pressed.
  const mend = await app.calls.cut('communityPoints');
  await app.openScreen(Screens.UserRankingGuide);
  await app.see('Thử lại');
  mend();
  await app.press('Thử lại');
  await app.see('Tích điểm cộng đồng');
});
