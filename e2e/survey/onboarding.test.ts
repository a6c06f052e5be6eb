import {type App, expect, Screens, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';
import {signInWithCode} from '../support/signIn';
import {inWebView, postFromPage, servePage} from '../support/webPages';

const TIMELINE = 'Bài học thử dành cho mẹ';
const WELCOME = /^Chào mừng mẹ đến với khóa học Thai giáo/;

async function enterDueDate(app: App) {
  await app.openScreen(Screens.OnBoardingCheckingCourse, {courseId: 31}, {as: 'new'});
  await app.see(/^Vui lòng nhập ngày dự sinh của con bạn/);
  await expect(app.button('Quay lại')).toBeVisible();
  await app.press('Nhập thông tin thai nhi');
  await app.press(/^Nhập ngày dự sinh/);
  await pickDate(app, dateIn(100));
  await app.press('Cập nhật');
}

test('the first due date on an installation starts the guided tour', async ({app, page}) => {
  const reconnect = await app.calls.cut('/trialExercises');
  await enterDueDate(app);
  await app.see('Thử lại');
  reconnect();
  await app.press('Thử lại');
  await app.see(WELCOME);
  await app.press('ĐÃ HIỂU');
  await app.see(/^Mẹ bấm vào bài học dưới đây/);
  await app
    .button(/^Hồ sơ sức khỏe/)
    .last()
    .click();
  await app.see('Đây là lần mang thai thứ mấy của mẹ?');
  expect(await page.evaluate(() => localStorage.KEY_SHOW_MODAL_TOOLTIP_ASYNC_STORAGE)).toBe('show');

  await enterDueDate(app);
  await app.see(TIMELINE);
  await app.press(/^Trò chuyện cùng con/);
  await app.see('Đặt câu hỏi cho Chuyên gia');
  await expect(app.text(WELCOME)).toHaveCount(0);
});

test('a guest who signs in over a trial lesson finds the landing as it was', async ({
  app,
  service,
}) => {
  const userAssistant = {children: [], pregnant: {dueDate: '2030-01-01'}};
  const landing = {courseId: 31};
  const guest = {as: 'guest', slices: {userAssistant}} as const;
  await app.openScreen(Screens.CourseOnboarding, landing, guest);
  await app.press(/^Trò chuyện cùng con/);
  await app.page.getByRole('textbox').fill('Con nghe được từ tuần nào?');
  await app.press('Hoàn thành');
  await signInWithCode(app, service, '0900000001');
  await app.pressBack();
  await expect(app.button(/^Hồ sơ sức khỏe/)).toBeVisible();
  await expect(app.page.getByLabel('Giới thiệu khóa học 1')).toBeVisible();
});

test('a link leads the owner to her daily practice', async ({app}) => {
  await app.openScreen(Screens.OnBoardingCheckingCourse, {courseId: 31});
  await app.see('Thực hành mỗi ngày');
  await app.calls.none('trialExercises');
});

test('all lesson groups open together, and lead to their practices', async ({app}) => {
  await app.openScreen(Screens.CourseOnboarding, {courseId: 31});
  await app.see('VIP');
  await app.button('Xem thêm').first().click();
  await expect(app.button('Xem thêm')).toHaveCount(0);
  await app.button('Chơi với ánh sáng').first().click();
  await app.reached(Screens.DailyPracticeDetail);
});

test('without an answer a course shows its own stored timeline, never that of another', async ({
  app,
}) => {
  await app.openScreen(Screens.CourseOnboarding, {courseId: 31});
  await app.see('Trò chuyện cùng con');
  await expect.poll(async () => (await app.saved())?.courses?.trailCourseId).toBe(31);
  await app.calls.cut('/trialExercises');

  await app.openScreen(Screens.CourseOnboarding, {courseId: 31});
  await app.see('Trò chuyện cùng con');
  await app.openScreen(Screens.CourseOnboarding, {courseId: 41});
  await app.see(TIMELINE);
  await expect(app.button(/^Hồ sơ sức khỏe/)).toHaveCount(0);
});

test('who comes from the landing page is offered the gift before she leaves', async ({
  app,
  page,
  service,
}) => {
  const uri = `${service.origin}/khoa-hoc`;
  await servePage(page, uri, '<h1>Khoá học</h1>');
  await app.openScreen(Screens.OnBoardingLandingPage, {uri, courseId: 31, courseType: 2});
  await expect(inWebView(page).getByRole('heading')).toBeVisible();
  await postFromPage(page, {type: 'navigateToCourseDetail', data: {url: uri}});
  await app.see(TIMELINE);

  await app.press('Quay lại');
  await app.see(/^Mẹ hãy hoàn thành khảo sát/);
  await app.press('TIẾP TỤC');
  await expect(app.button('THOÁT')).toHaveCount(0);
  await app.goBack();
  await app.press('TIẾP TỤC');
  await expect(app.button('THOÁT')).toHaveCount(0);
  await app.press('Quay lại');
  await app.press('THOÁT');
  await expect(app.text(TIMELINE)).toHaveCount(0);
  await expect(app.button('THOÁT')).toHaveCount(0);
});

test('a link whose course was refused can be tried again', async ({app}) => {
  const mend = await app.calls.refuse('41/practiceDailyV2');
  await app.openScreen(Screens.OnBoardingCheckingCourse, {courseId: 41});
  await app.see('Thử lại');
  mend();
  await app.press('Thử lại');
  await app.see(TIMELINE);
});
