// Posts and the home tab when the service sends nulls, refuses, or can't be reached.
import {expect, Screens, test} from '../fixtures';
import {dateIn} from '../support/dates';
import {holdVideos} from '../support/videos';

/**
 * The question mark straight after the id keeps this to the read of the post itself:
 * /posts/3001/comments has a slash there and does not match, so a test can cut or change the post
 * and leave its comments alone.
 */
const POST = /^GET \/api\/v1\/posts\/3001\?/;
const NEW_COMMENT = 'POST /v1/posts/3001/comment';
const REFUSED = 'Đã xảy ra lỗi, xin hãy thử comment lại sau!';
const FIRST_WORDS = /^Hôm nay em nghe được tim thai/;

/** The record with null in every field but these, at any depth. */
const emptied = (value: unknown, kept: string[]): unknown =>
  JSON.parse(JSON.stringify(value), (key, field) =>
    typeof field === 'object' || kept.includes(key) ? field : null,
  );

test('the home tab stands with a day record full of nulls', async ({app, service}) => {
  const parent = await service.newUser();
  await service.post(
    '/api/users/assistance/baby/create',
    {birthday: dateIn(-200).replaceAll('/', '-'), gender: 2},
    parent,
  );
  // Objects, arrays and nulls pass through emptied as they are, so the shape stays and nulls land
  // in the leaves: {id: 1, title: 'a', user: {name: 'b'}} turns into {id: 1, title: null, user:
  // {name: null}}. The change has to be in place before the tab opens and asks for the day.
  await app.calls.change('/practiceDailyV2', day => emptied(day, ['id', 'content']));
  await app.open('/', {as: parent});
  const {data} = await app.calls.answered('/practiceDailyV2');
  // Shows that the nulls really reached the app; without this the test would also pass on an
  // untouched record.
  expect(data.description).toBeNull();
  await app.see(data.content);
});

test('a post full of nulls shows, and a nameless writer can be answered', async ({app}) => {
  await app.calls.change(POST, post => emptied(post, ['id']));
  // The content is kept here so that there are comments with text to answer, while the names of
  // their writers become null.
  await app.calls.change('/posts/3001/comments', page => emptied(page, ['id', 'content']));
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await app.button('Trả lời').first().click();
  // Matched by its beginning alone, since the name that would follow is null.
  await app.see(/^Đang trả lời/);
});

test('a post that can not be read is not called deleted, and can be tried again', async ({
  app,
  page,
}) => {
  const mend = await app.calls.cut(POST);
  // The fake clock goes in before the screen opens, so that timers the screen starts are moved by
  // fastForward and not by real time.
  await page.clock.install();
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  // count() reads once and does not wait, so the whole step is repeated: each round moves the
  // clock on by two seconds and looks again for the button.
  await expect(async () => {
    await page.clock.fastForward(2000);
    expect(await app.button('Thử lại').count()).toBe(1);
  }).toPass({intervals: [100]});
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');
  await expect(app.button('Quay lại')).toBeVisible();
  // The connection has to be back before the button is pressed, or the new attempt would be cut as
  // well.
  mend();
  await app.press('Thử lại');
  await app.see(FIRST_WORDS);
});

test('a refused reply comes back to the form, and goes to the same comment again', async ({
  app,
  page,
}) => {
  // One refusal is enough: the first sending fails, and the second, from the same form, gets
  // through.
  await app.calls.refuse(NEW_COMMENT, {times: 1});
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await app.button('Trả lời').first().click();
  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  await field.fill('Em cảm ơn chị');
  await app.pickFiles(() => app.press('Thêm ảnh'), 'assets/imgs/logo.png');
  await expect(app.button('Bỏ ảnh')).toBeVisible();
  await app.press('Gửi bình luận');
  await app.see(REFUSED);
  await expect(field).toHaveValue('Em cảm ơn chị');
  await expect(app.button('Bỏ ảnh')).toBeVisible();

  await app.press('Gửi bình luận');
  const [first, again] = [await app.calls.sent(NEW_COMMENT), await app.calls.sent(NEW_COMMENT, 2)];
  // Needed beside the next line, because two missing parents would count as equal there.
  expect(again.body.answerParentId).toBeGreaterThan(0);
  expect(again.body.answerParentId).toBe(first.body.answerParentId);
});

test('a card follows a like in the screen of its post, and takes a refused one back', async ({
  app,
}) => {
  await app.openScreen(Screens.TopicProfile, {topicId: 201}, {as: 'new'});
  // A locator is looked up anew at each use, so this one variable is the heart of the card in the
  // list, then the heart in the screen of the post, then the card's again after going back. The
  // filter on visible keeps it to the screen in front.
  const heart = app.button('Thích').filter({visible: true}).first();
  await app.see('Loại nội dung:');
  await app.tap(app.textInFront(FIRST_WORDS));
  await app.calls.answered(POST);
  await heart.click();
  await app.calls.answered('POST /posts/3001/like');
  await app.goBack();
  // Waits for the list to be in front again; before that, the heart could still be the one in the
  // post's screen, which is pressed anyway.
  await app.see('Loại nội dung:');
  await expect(heart).toHaveAttribute('aria-pressed', 'true');

  await app.calls.refuse('POST /posts/3001/like');
  // Holding the refusal leaves time to see the state in between: pressed goes from true to false
  // at the click, and back to true once the refusal is let through.
  const release = await app.calls.hold('POST /posts/3001/like');
  await heart.click();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
  release();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
});

test('the short caption of a video shows a mention by its name', async ({app, page}) => {
  await holdVideos(page);
  await app.calls.change(/v1\/posts\/3014\?/, (post: object) => ({
    ...post,
    content: 'Chào @[An]:user(12)',
  }));
  await app.openScreen(Screens.Videos);
  await app.see('Chào @An...Xem thêm');
});

// Each row gives a screen, the call to cut for it, and a text that appears once the call works
// again; the loop makes one test of each row.
for (const [screen, call, shows] of [
  [Screens.Videos, '/v1/posts/3014?', /^Tối nào hai mẹ con cũng đi bộ/],
  [Screens.TopicReview, '/v1/reviews/child', 'Danh mục review'],
] as const) {
  test(`${screen} says that it could not be read, and tries again`, async ({app, page}) => {
    await holdVideos(page);
    await page.clock.install();
    const reconnect = await app.calls.cut(call);
    await app.openScreen(screen);
    await expect(async () => {
      // Five seconds of the fake clock pass in each round, so waits set by timers end without the
      // test sitting through them.
      await page.clock.fastForward(5000);
      expect(await app.button('Thử lại').count()).toBe(1);
    }).toPass();
    reconnect();
    await app.press('Thử lại');
    await app.see(shows);
  });
}

test('a post that is slow to come can be left', async ({app}) => {
  // The release is not kept, so a matching read of the post stays unanswered to the end, and the
  // way back has to work while the screen is still waiting.
  await app.calls.hold(POST);
  await app.openScreen(Screens.PostDetail);
  await app.press('Quay lại');
  await expect(app.tab('Trang chủ', {selected: true})).toBeVisible();
});

test('a link to a product opens the application, whose fifth tab is spelt right', async ({app}) => {
  // Opened by its address and not through openScreen, so the link itself has to lead to the
  // product screen.
  await app.open('/ec/product/show/binh-sua-5101.html');
  await app.reached(Screens.ProductDetail);
  await app.open('/');
  await app.see('Cá nhân');
});
