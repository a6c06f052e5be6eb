// A class with its members and its pinned posts.
import type {Page} from '@playwright/test';
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

const cardOf = (page: Page, name: string) => page.getByRole('checkbox', {name});

test('lists the joined classes and leads to members and editor', async ({app}) => {
  await app.openScreen(Screens.Explore);
  await app.see('1.5K thành viên');
  // This follows a text of the loaded list, because an absent button also counts as hidden while
  // the list is still empty.
  await expect(app.button(/^Lớp Lấy lại vóc dáng sau sinh/)).toBeHidden();
  await app.press(/^Lớp Giáo dục sớm 1-2 tuổi/);
  await expect(app.tab('Bài học')).toBeVisible();

  await app.pressTab('Thành viên');
  await app.see('Học viên');
  await app.press(/^Bùi Thanh Tâm/);
  await app.reached(Screens.UserProfile);

  await app.openScreen(Screens.ClassProfile, {classId: 871});
  await app.see('Chưa có bài viết nào!');
  await expect(app.tab('Bài học')).toBeHidden();
  await expect(app.text('Đáng chú ý')).toBeHidden();
  await app.press('Viết bài');
  await app.events.logged('editor_open');
  await app.reached(Screens.Post);
});

test('pins six posts in the order of selection, and the class shows them', async ({app, page}) => {
  // Without pictures, the cards of a whole selection fit the list.
  await app.calls.change<{posts: object[]}>('groups/846/search', ({posts}) => ({
    posts: posts.map((post, index) => ({...post, title: `Bài ${index}`, images: [], videos: []})),
  }));
  await app.openScreen(Screens.ClassProfile, {classId: 846});
  await app.press('Quản lý');
  await app.pressTab('Thêm mới');
  const {data} = await app.calls.answered('groups/846/search');
  // The first two are swapped so that the order of selection differs from that of the list: the
  // ids sent must begin with posts[1], posts[0], posts[2].
  const order = [1, 0, 2, 3, 4, 5];
  // Index 6 is the seventh card. It calls forth the message about the limit and stays out of the
  // order that is compared later. The click lands on the text that unfolds a post, which has to
  // select the card as well.
  for (const index of [...order, 6])
    await cardOf(page, `Bài ${index}`).getByText('...Xem thêm').click();
  await app.see('Chỉ có thể ghim tối đa 6 bài viết!');

  // One refusal only: the first press fails and must leave all six selected, so that the second
  // press can send the same selection without choosing again.
  await app.calls.refuse('setStickyPost', {msg: 'Lớp đang khoá', times: 1});
  await app.press('Ghim bài mới');
  await app.see('Lớp đang khoá');
  await expect(app.button(/^Bỏ chọn/)).toHaveCount(6);

  await app.press('Ghim bài mới');
  await expect(app.tab('Đã ghim', {selected: true})).toBeVisible();
  const postIds = order.map(index => data.posts[index].id);
  expect((await app.calls.sent('setStickyPost', 2)).body).toEqual({postIds});
  // The third answer is the one that follows the pinning, so its first entry must be the post that
  // was selected first.
  const pinned = await app.calls.answered('stickyPosts', 3);
  expect(pinned.data[0].id).toBe(postIds[0]);

  await app.goBack();
  const card = page.getByRole('link', {name: pinned.data[0].title}).first();
  await expect(card).toBeInViewport();
  // Still three after going back: the class shows the new order without another reading.
  expect(app.calls.all('stickyPosts')).toHaveLength(3);
});

test('takes the last pinned posts down and offers to pin new ones', async ({app, page}) => {
  await app.openScreen(Screens.ClassStickyManager, {classId: 846});
  await expect(app.button('Bỏ ghim')).toBeDisabled();
  // The loop below takes the cards that are there at that moment, since all() does not wait. This
  // count makes sure that both have been drawn.
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  for (const card of await page.getByRole('checkbox').all()) await card.click();
  await app.press('Bỏ ghim');
  await app.see('Bạn chưa ghim bài viết nào!');
  await app.press('Ghim bài mới');
  await page.getByRole('textbox').fill('gấu hay cắn');
  await expect(cardOf(page, 'Gấu hay cắn bạn')).toBeInViewport();
  // The search goes on to its second page, so a filtered list is read in steps of twenty too.
  await app.calls.sent(/groups\/846\/search.*offset=20/);
});

test('keeps its place among the members after a refresh that failed', async ({app}) => {
  await app.openScreen(Screens.ClassMembers, {classId: 831});
  // The members' screen must have loaded before the line is cut, or the single cut would strike
  // the first reading instead of the refresh.
  await app.see(/^\d+ bài viết$/);
  await app.calls.cut(/member\?offset=0/, {times: 1});
  await app.finger.pullDown();
  await app.calls.sent(/member\?offset=0/, 2);
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  // One reading at the opening and one failed refresh make two. A third would mean that scrolling
  // had begun again at the top; instead the list goes on at offset 20.
  expect(app.calls.all(/member\?offset=0/)).toHaveLength(2);
  await app.calls.sent(/member\?offset=20/);
});
