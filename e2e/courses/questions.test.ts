// What students ask under a lesson, and the list in which their teachers answer.
import type {QnAPage} from '@/api/courses/records';
import {expect, Screens, test} from '../fixtures';

const QUESTION = 'Mùa đông có cần tắm cho con mỗi ngày không ạ?';

test('takes back a like that is refused, and hides a question only when the service does', async ({
  app,
}) => {
  await app.calls.refuse('/like');
  await app.calls.refuse('/hide', {times: 1});
  await app.openScreen(Screens.CourseLessonVideo);
  await app.see('Xem thêm 1 câu hỏi khác');
  await app.button('Thích').last().click();
  await app.calls.answered('/like');
  await expect(app.button('Đã thích')).toBeHidden();

  for (const attempt of [1, 2]) {
    await app.finger.hold(app.text(QUESTION), () => app.see('Ẩn bài viết này'));
    await app.text('Ẩn bài viết này').click();
    await app.calls.answered('/hide', attempt);
  }
  await expect(app.text(QUESTION)).toBeHidden();
  await app.see('1 thảo luận');
  await app.see('Xem thêm 1 câu hỏi khác');
});

test('shows under the lesson a like that was taken back on the screen of the question', async ({
  app,
  page,
}) => {
  await app.openScreen(Screens.CourseLessonVideo);
  await app.see(QUESTION);
  await app.button('Thích').last().click();
  await app.calls.answered('/like');
  await expect(app.button('Đã thích')).toBeVisible();

  await app.text(QUESTION).click();
  await app.reached(Screens.PostDetail);
  await page.getByRole('button', {name: 'Thích', pressed: true}).click();
  expect((await app.calls.sent('/like', 2)).body).toMatchObject({isLike: 0});
  await app.goBack();
  await app.see('Bài tiếp theo');
  await expect(app.button('Đã thích')).toHaveCount(0);
});

test('lets a buyer ask in the list of all questions', async ({app}) => {
  await app.openScreen(Screens.CourseLessonVideo);
  await app.press(/Xem thêm 1 câu hỏi khác/);
  await app.press(/Viết bình luận/);
  await app.reached(Screens.Post);
});

test("says that a teacher's list got no answer, and asks again", async ({app}) => {
  await app.calls.cut('getPostsNeedAnswer', {times: 1});
  await app.openScreen(Screens.StudentQnASupport);
  await app.press('Thử lại');
  await app.calls.sent('getPostsNeedAnswer', 2);
  await expect(app.button('Thử lại')).toHaveCount(0);
});

test('offers no chat with a teacher, and reports her question once', async ({app}) => {
  await app.calls.change<QnAPage>('lesson/902/q_a', page => ({
    ...page,
    posts: [{...page.posts?.[0], user: {id: 7, name: 'Cô Linh', type: 6}}],
  }));
  await app.openScreen(Screens.CourseLessonVideo);
  await app.finger.hold(app.text(QUESTION), () => app.see('Báo cáo vi phạm'));
  for (const entry of [
    'Theo dõi Cô Linh',
    'Chia sẻ bài viết',
    'Sao chép liên kết',
    'Chặn người dùng này',
  ]) {
    await app.see(entry);
  }
  await expect(app.text(/^Nhắn tin với|^Xóa/)).toHaveCount(0);
  await app.text('Báo cáo vi phạm').click();
  await app.button('Gửi đi').dblclick();
  await app.see('Báo cáo vi phạm thành công!');
  expect(app.calls.all('POST reports')).toMatchObject([
    {query: {objectType: 'question', note: ''}},
  ]);
});

test('joins the challenge of a lesson with a question, which then heads its box', async ({
  app,
  page,
}) => {
  const OWN = 'Rốn con hơi ướt thì làm sao ạ?';
  const release = await app.calls.hold(/^POST \/api\/posts(\?|$)/);
  await app.openScreen(Screens.CourseLessonPost);
  await app.press('THAM GIA THỬ THÁCH');
  await app.events.logged('item_click', {item_name: 'lesson_challenge_box', content_id: '903'});
  await page.getByRole('textbox').last().fill(OWN);
  await app.text('Bé sơ sinh').last().click();
  await app.press('Đăng');
  await app.see('Đang tải lên...');
  release();
  await expect(app.text('Đang tải lên...')).toHaveCount(0);
  await app.see(OWN);
  await app.see('Xem thêm 2 câu hỏi khác');

  await app.openScreen(Screens.CourseLessonPost);
  await app.see('Xem thêm 3 câu hỏi khác');
  await app.see(OWN);
});

test("answers both of a teacher's tabs when they load together", async ({app}) => {
  const release = await app.calls.hold('getPostsNeedAnswer');
  await app.openScreen(Screens.StudentQnASupport);
  await app.calls.sent('getPostsNeedAnswer');
  await app.pressTab('Đã trả lời');
  release();
  await app.see('Con em 10 ngày, em bế vác lên vai được chưa ạ?');
  await app.pressTab('Chưa trả lời');
  await app.see('Em bế lâu bị đau cổ tay, có cách nào đỡ không ạ?');
  expect(app.calls.all('getPostsNeedAnswer')).toHaveLength(1);
});
