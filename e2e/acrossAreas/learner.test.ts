// A lesson, its exercise and its test, the questions and the feed: a learner shows how she did.
import {atPage, choice, handInUnfinished} from '../exercises/exercises';
import {expect, test} from '../fixtures';
import {tapPush} from '../support/push';
import {holdVideos, playsAt} from '../support/videos';
import {backTo, fieldOf, openTab} from './steps';

/**
 * Also the beginning of the button's name once the lesson is done: ', đã hoàn thành' is then
 * added, and the steps back look for that longer name.
 */
const LESSON = 'Tắm cho con từng bước';
const QUESTION = 'Không có nhiệt kế thì thử nước thế nào ạ?';
const SHARED = 'Em vừa làm xong bài kiểm tra đầu tiên';

test('a learner watches, asks, takes the test and shares its result', async ({
  app,
  page,
  service,
}) => {
  test.slow();
  await holdVideos(page);
  // The clock has to be in place before the application opens, or timers started at loading would
  // run on real time and miss the jump below.
  await page.clock.install();
  await app.open();
  await openTab(app, 'Học tập');
  await app.press(/Chăm sóc bé sơ sinh/);
  await app.press(LESSON);
  await app.press('Hiện nút điều khiển');
  await app.button('Phát').first().click();
  await playsAt(page.locator('video').last(), 0);
  // Fifty seconds pass on the page's clock at once. The check before it makes sure that the lesson
  // has begun to play, so that the jump counts as watching.
  await page.clock.fastForward(50_000);
  await app.press('Hiện nút điều khiển');
  await app.press('Quay lại');
  await app.see('Tổng điểm 1.250');
  await app.press('OK');
  await expect(app.button(`${LESSON}, đã hoàn thành`)).toBeVisible();

  // Only an exercise tells the answer at once, and so only there can she ask about it.
  await app.button('Bài tập').first().click();
  await app
    .button(/^(Bắt đầu|Làm lại)$/)
    .first()
    .click();
  await choice(app, '42 độ').click();
  await app.press('Để lại câu hỏi nếu bạn chưa hiểu đáp án');
  await fieldOf(app).fill(QUESTION);
  await app.press('Gửi bình luận');
  await app.see('Đặt câu hỏi thành công');
  await app.press(/^Hỏi đáp \(\d+\)$/);
  await app.see(QUESTION);
  await backTo(app, 'Nộp bài');
  await handInUnfinished(app);
  await expect(app.button('Danh sách bài tập của khoá học')).toBeVisible();
  await backTo(app, `${LESSON}, đã hoàn thành`);

  // Another course, opened over this one and left again, has no part in what she shares.
  const url = '?action=push_notification&endPointType=10&endPointValue=13';
  // The push arrives while the first lesson is open, which puts the second course on top of it.
  // The way back must end at the first lesson again.
  await tapPush(app, service, 1, {url, courseType: '1'});
  await app.see('Ăn dặm không nước mắt');
  await backTo(app, `${LESSON}, đã hoàn thành`);

  await app.button('Kiểm tra').first().click();
  await app.press('Làm lại');
  await choice(app, '37 độ').click();
  await app.press('Tiếp tục');
  await atPage(app, 2);
  // One question is answered and page 2 is left empty, which gives the 1/10 expected below.
  await handInUnfinished(app);
  await app.events.logged('test_submit', {test_id: '951'});
  await app.press('Kết quả');
  await app.see('1/10');

  // Two buttons share this name in turn: the one here leads to the text field, and the one pressed
  // after filling it sends the post.
  await app.button('Chia sẻ ngay').last().click();
  await fieldOf(app).fill(SHARED);
  await app.press('Chia sẻ ngay');
  await expect(app.button('Xem đáp án')).toBeVisible();
  const {body} = await app.calls.sent(/^POST \/api\/posts\?/, 2);
  // The ids must belong to the course whose test was taken, not to the one the push opened. Only
  // the listed keys are compared, but each list must match whole: a second topic beside 203 would
  // fail.
  expect(body).toMatchObject({topicId: [203], products: [209], groupId: 809});
  // Three screens lie on top of each other here, so the names follow the order in which they are
  // uncovered, from the result down to the tab.
  for (const under of ['Kết quả', `${LESSON}, đã hoàn thành`, 'Đổi quà']) await backTo(app, under);
  await app.see('1.250');
  await openTab(app, 'Trang chủ');
  // Being in the viewport is more than being visible: her post must show in the feed without
  // scrolling.
  await expect(page.getByRole('link', {name: SHARED})).toBeInViewport();
  await expect(page.getByRole('link', {name: /^Chăm sóc bé sơ sinh .*Mua ngay$/})).toBeVisible();
});
