// The page of a course of lessons, its folders, and the landing page of the advertised course.
import {handInUnfinished} from '../exercises/exercises';
import {expect, Screens, test} from '../fixtures';
import {signInWithCode} from '../support/signIn';

const course = (status: number) => ({
  name: 'Sơ sinh',
  status,
  vemaloId: 900,
  numberTest: 3,
  numberExercise: 0,
  units: [
    {
      id: 901,
      name: 'Tuần đầu',
      lessons: [
        {id: 7, lessonTrial: 1, post: {type: 10, title: 'Bài bảy', video: {videoTrial: 0}}},
        {id: 902, post: {type: 10, title: 'Bài tám', video: {videoTrial: 1}}},
      ],
    },
  ],
});

test('locks for a user in trial what the free edition opens', async ({app}) => {
  await app.calls.answer('course/9/unitV2', course(3));
  await app.openScreen(Screens.CourseShowcase);
  await expect(app.button('Bài bảy')).toBeEnabled();

  await app.calls.answer('course/9/unitV2', course(1));
  await app.openScreen(Screens.CourseShowcase);
  await expect(app.button('Bài bảy, đang khoá')).toBeDisabled();
  await app.see('Bài tập và kiểm tra cuối khoá');
  await expect(app.button(/ bài$/)).toHaveText('Kiểm tra3 bài');
  await app.press('Bài tám');
  await app.reached(Screens.CourseLessonVideo);
  await app.events.logged('lesson_thumb_click', {course_id: '9', lesson_id: '902', unit_id: '901'});
});

test('a guest who signs in over an exercise finds her course below it, and her earlier attempts', async ({
  app,
  page,
  service,
}) => {
  await app.openScreen(Screens.CourseShowcase, undefined, {as: 'guest'});
  await expect(app.button('Chăm sóc rốn, đang khoá')).toBeVisible();
  await app.tap(app.button('Bài tập').first());
  await app.tap(app.button('Bắt đầu').first());
  await app.tap(page.getByRole('radio').first());
  await handInUnfinished(app);
  await signInWithCode(app, service, '0900000001');
  await app.goBack();
  await expect(app.button('Kết quả')).toBeVisible();
  await app.pressBack();
  await expect(app.button('Chăm sóc rốn')).toBeVisible();
});

test('says so when the course is refused, and asks again', async ({app}) => {
  await app.calls.refuse('course/9/unitV2', {times: 1});
  await app.openScreen(Screens.CourseShowcase);
  await app.see("Đã xảy ra lỗi, vui lòng thử lại sau!'");
  await app.press('Thử lại');
  await app.see('Tuần đầu tiên ở nhà');
});

test('opens a folder of lectures', async ({app}) => {
  await app.openScreen(Screens.CourseFolders);
  await app.press(/^Dinh dưỡng/);
  await app.reached(Screens.DailyPracticeFolder);
});

test('presents the advertised course, with the featured unit open', async ({app}) => {
  await app.openScreen(Screens.FeedCourseDetail);
  await app.see('18 phần • 90 bài học');
  await expect(app.button(/^Tuần thai 5 - 6/i)).toHaveAttribute('aria-expanded', 'true');
  await expect(app.button(/^Tuần thai \d/i)).toHaveCount(15);
  await app.press('Xem tất cả học phần');
  await expect(app.button(/^Tuần thai \d/i)).toHaveCount(18);
  await app.see('Đánh giá của học viên');
  // Nothing covers the arrow.
  await app.button('Quay lại').click({trial: true});

  await app.press(/^Con đang lớn thế nào/i);
  await app.events.logged('Practice_item_click_trial_user', {Course_id: '31', practice_id: '3101'});
  await app.events.logged('webview_open', {page_title: 'Thai giáo 280 ngày'});
});
