// Profiles, and the lists of whom and what the user follows.
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';
import {signInWithCode} from '../support/signIn';

const FOLLOW = /^POST .*users\/\d+\/follow/;

test('the own profile shows its counts, and its posts by kind', async ({app}) => {
  const counts = {numberFollower: 1250, numberLikeAnswer: 30, numberLikeQuestion: 12};
  await app.calls.change<{statistic: object}>('getUserProfile', profile => ({
    ...profile,
    statistic: {...profile.statistic, ...counts},
  }));
  await app.open();
  await app.pressTab('Học tập');
  await app.press('Trang cá nhân');
  await app.see('1.2K');
  await app.see('42');
  await app.press(/^19\s*Theo dõi$/);
  await app.press('Theo dõi Phan Thuỳ Dương');
  await app.calls.answered(FOLLOW);
  await app.pressBack();
  await expect(app.button(/^20\s*Theo dõi$/)).toBeVisible();

  await app.text('Hỏi đáp').click();
  await app.calls.sent('user/1/posts?contentType=2&offset=0&limit=20');
  await app.textInFront('Chia sẻ').first().click();
  await app.see('Chưa có bài viết nào!');
  await app.press('Cài đặt');
  await app.reached(Screens.UserSetting);
});

test('a shop reads its products when their tab is first shown', async ({app}) => {
  await app.openScreen(Screens.UserProfile, {user: {id: '12'}});
  await app.calls.answered('user/12/posts?offset=0&limit=12');
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  await app.calls.sent('user/12/posts?offset=12&limit=12');
  await app.calls.none('user/12/products');
  await app.pressTab('Sản phẩm');
  await app.calls.sent('user/12/products?offset=0&limit=12&sort=best-seller');
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang').last());
  await app.calls.sent('user/12/products?offset=12&limit=12');
  await expect(app.tab('Sản phẩm')).toBeInViewport();
  await expect(app.button('Nhắn tin')).not.toBeInViewport();
});

test('a row takes over the follow of a profile, unless that was refused or never shown', async ({
  app,
}) => {
  await app.openScreen(Screens.ProfileListFollower);
  const row = app.button(/^Trần Ngọc Lan/);
  const state = row.locator('xpath=..');
  await row.click();
  await app.calls.refuse(FOLLOW, {times: 1});
  await app.press('Theo dõi');
  await app.calls.answered(FOLLOW);
  await app.press('Theo dõi');
  await app.calls.answered(FOLLOW, 2);
  await app.see('Đang theo dõi');
  await app.pressBack();
  await expect(state).toContainText('Đã theo dõi');

  await app.calls.cut('getUserProfile');
  await row.click();
  await app.see('Không lấy được thông tin người dùng. Vui lòng thử lại sau!');
  await app.pressBack();
  await expect(app.text('Trang cá nhân')).toHaveCount(0);
  await expect(state).toContainText('Đã theo dõi');
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  await app.calls.sent('listFollower?offset=20&limit=20');
});

test('a guest who wants to follow someone signs in, and sees that she does already', async ({
  app,
  service,
}) => {
  await app.openScreen(Screens.UserProfile, {user: {id: 30}}, {as: 'guest'});
  await app.press('Theo dõi');
  await signInWithCode(app, service, '0900000001');
  await app.see('Đang theo dõi');
});

test('a profile whose posts were overtaken by another asks again', async ({app, page}) => {
  await app.calls.hold('user/1/posts', {times: 1});
  await app.openScreen(Screens.UserProfile, {user: {id: 1}});
  await app.press(/Người theo dõi/);
  await app.press(/^Trần Ngọc Lan/);
  await app.calls.answered('user/2/posts');
  await app.pressBack();
  await expect(app.button('Nhắn tin')).toHaveCount(0);
  await app.pressBack();
  await expect(
    page.getByText(/Hôm nay em nghe được tim thai/).filter({visible: true}),
  ).toBeVisible();
});

test('followed people and topics', async ({app, page}) => {
  await app.openScreen(Screens.ProfileListFollow);
  await app.see('Có thể bạn biết');
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  expect(app.calls.all('listFollowing')).toHaveLength(1);
  await expect.poll(async () => (await app.saved()).followingUsers?.data.length).toBe(19);

  await app.pressTab('Chủ đề');
  await app.events.logged('screen_view', {screen_name: 'account_list_following_group'});
  const row = app.button(/^Sau sinh/).locator('xpath=..');
  await row.getByText('Đã theo dõi').click();
  await app.press('Hủy');
  await expect(app.button('Hủy')).toBeHidden();
  await app.tap(row.getByText('Đã theo dõi'));
  await app.press('Đồng ý');
  await expect(row.getByText('Theo dõi', {exact: true})).toBeVisible();
  expect(app.calls.all('updateFollow').map(({body}) => body)).toMatchObject([
    {clubId: [213], isFollow: 0},
  ]);

  await app.pressTab('Người dùng');
  await app.pressTab('Chủ đề');
  await expect(page.getByRole('heading', {name: 'Khám phá'})).toBeVisible();
  expect(app.calls.all(/clubs\/(followed|features)/)).toHaveLength(2);
});

test('"@" in a comment offers the people whom she follows', async ({app, page}) => {
  await app.openScreen(Screens.PostDetail, {postId: 3016});
  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  await field.pressSequentially('@Oanh');
  await app.press('Trịnh Kim Oanh');
  await expect(field).toHaveValue(/Trịnh Kim Oanh/);
});

test('topics that did not come can be asked for again', async ({app}) => {
  const mend = await app.calls.cut(/clubs\/(followed|features)/);
  await app.openScreen(Screens.ProfileListFollow);
  await app.pressTab('Chủ đề');
  await app.see('Thử lại');
  mend();
  await app.press('Thử lại');
  await app.see('Khám phá');
  await app.see('Sau sinh');
});
