// The result of a test, and sharing it.
import sharp from 'sharp';
import {expect, Screens, test} from '../fixtures';

const POST = 'POST /api/posts?';
const UPLOAD = 'POST /image/upload';

test('a result is shown, and its rank is shared as a picture at the second try', async ({
  app,
  page,
}) => {
  await app.calls.refuse(POST, {times: 1});
  await app.openScreen(Screens.ResultTest);
  for (const text of [
    'Top 5',
    '70%',
    '7 câu đúng',
    '2 câu sai',
    '1 câu chưa trả lời',
    '7/10',
    '65%',
  ]) {
    await app.see(text);
  }
  expect((await app.calls.sent('/exercises/951/leaderboard')).query.limit).toBe('5');

  await app.button('Chia sẻ ngay').first().click();
  await app.see('TOP 5');
  const field = page.getByRole('textbox');
  const share = async () => {
    await app.tap(app.button('Chia sẻ ngay').filter({visible: true}).last());
  };
  await field.fill('  ');
  await share();
  await app.see('Vui lòng nhập nội dung chia sẻ!');
  await app.calls.none(UPLOAD);

  await field.fill(' Cố lên ');
  await share();
  await app.see('Đã xảy ra lỗi. Vui lòng thử lại sau!');
  const release = await app.calls.hold(UPLOAD);
  await share();
  await expect(field).not.toBeEditable();
  release();
  await app.events.logged('stats_share_submit', {share_type: 'test_leaderboard', unitId: '901'});
  const {body} = await app.calls.sent(POST, 2);
  expect(body).toMatchObject({type: 11, desc: ' Cố lên ', topicId: [], images: [{width: 1170}]});
  await expect(field).toBeHidden();

  const {data} = await app.calls.answered(UPLOAD, 2);
  const picture = sharp(await (await fetch(data.image_src)).arrayBuffer());
  expect((await picture.metadata()).format).toBe('jpeg');
  // A blank picture has no entropy.
  expect((await picture.stats()).entropy).toBeGreaterThan(3);
});

test('a refused result shows no zeros that could be shared', async ({app}) => {
  await app.calls.refuse('GET /exerciseUserLogs/');
  await app.openScreen(Screens.ResultTest);
  await app.see('Theo dõi tiến độ học tập của bạn mỗi ngày');
  await expect(app.button('Chia sẻ ngay')).toHaveCount(0);
});

test('the list of the whole course is loaded once, when it is opened', async ({app}) => {
  await app.openScreen(Screens.Exercises);
  await app.press('Danh sách bài tập của khoá học');
  await app.see('Bài tập cuối khoá');
  await app.events.logged('listing_all_test_view', {course_id: '9'});
  await app.press('Danh sách bài tập của khoá học');
  await expect(app.text('Bài tập cuối khoá')).toBeHidden();
  expect(app.calls.all('/allExercises')).toHaveLength(1);
});
