// The page of one topic: what it is, following it, and its posts.
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

const POSTS = '/topics/201/post';

test('pages through the posts of a topic, and narrows them to one kind', async ({app}) => {
  await app.openScreen(Screens.TopicProfile, {topicId: 201});
  await app.see(/^\d+ bài viết$/);
  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  const offsets = app.calls.all(POSTS).map(({query}) => Number(query.offset));
  // An empty list would pass the comparison below as well, so several pages are demanded first.
  expect(offsets.length).toBeGreaterThan(3);
  // Request number i has to ask for offset i * 20: four requests give 0, 20, 40, 60. A page that
  // is skipped or read twice breaks the row.
  expect(offsets).toEqual(offsets.map((_offset, index) => index * 20));
  await app.events.logged('post_impression', {topic_id: 201});

  await app.press('Mang thai');
  await app.pressTab('Hỏi đáp');
  // The requests so far are already counted, so one more than that is the first with the chosen
  // kind. After four pages it is the fifth call, and it starts at offset 0 again.
  const asked = await app.calls.sent(POSTS, offsets.length + 1);
  expect(asked.query).toMatchObject({contentType: '2', offset: '0', limit: '20'});
  await expect(app.tab('Hỏi đáp', {selected: true})).toBeVisible();

  // The answer changes while the tab is already selected, so pressing it once more must read the
  // posts anew to show the empty text.
  await app.calls.answer(POSTS, []);
  await app.pressTab('Hỏi đáp');
  await app.see('Chưa có bài viết nào!');
});

test('follows a topic only when the service agrees, and asks before it stops', async ({app}) => {
  await app.calls.refuse('POST /clubs/updateFollow', {times: 1});
  await app.openScreen(Screens.TopicProfile, {topicId: 201}, {as: 'new'});
  await app.press('Theo dõi');
  // The second press has to wait for the refusal, or it could fall into the first call while that
  // is still under way.
  await app.calls.answered('POST /clubs/updateFollow');
  await app.press('Theo dõi');
  const {body} = await app.calls.sent('POST /clubs/updateFollow', 2);
  expect(body).toEqual({clubId: [201], isFollow: 1});

  await app.press('Đã theo dõi');
  await app.see('Bạn có chắc chắn muốn bỏ theo dõi chủ đề Mang thai ?');
  await app.press('Hủy');
  await app.press('Đã theo dõi');
  await app.press('Đồng ý');
  await expect(app.button('Theo dõi')).toBeVisible();
  const wishes = app.calls.all('POST /clubs/updateFollow').map(call => call.body.isFollow);
  // The refused follow, the accepted one, and a single unfollow: the dialog that was cancelled
  // leaves no entry.
  expect(wishes).toEqual([1, 1, 0]);
});

test('shows the whole description in a sheet that the back key closes', async ({app, page}) => {
  await app.openScreen(Screens.TopicProfile, {topicId: 201});
  await app.press(/^Nơi các bố mẹ/);
  // One match is the text on the page, the other the sheet over it; Escape must take away only the
  // second.
  await expect(app.text(/^Nơi các bố mẹ/)).toHaveCount(2);
  await page.keyboard.press('Escape');
  await expect(app.text(/^Nơi các bố mẹ/)).toHaveCount(1);
  await app.press('Tìm kiếm');
  await app.reached(Screens.SearchSuggestion);
});

test('lists the posts of a topic that can not be read', async ({app}) => {
  // Only the reading of the topic is refused. Its posts come from another address, so they show
  // without a name or a count of members above them.
  await app.calls.refuse('GET /clubs/201');
  await app.openScreen(Screens.TopicProfile, {topicId: 201});
  await app.see('Chủ đề');
  await expect(app.textInFront(/^Hôm nay em nghe được tim thai/)).toBeVisible();
  await expect(app.text(/thành viên$/)).toHaveCount(0);
});
