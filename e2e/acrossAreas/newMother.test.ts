// Sign-in, onboarding, the trial, daily practice and the points: a new mother's first evening.
import {type App, expect, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';
import {signInWithCode} from '../support/signIn';
import {holdVideos, playsAt} from '../support/videos';
import {inWebView} from '../support/webPages';
import {backTo, fieldOf, openTab} from './steps';

/**
 * Used twice: to sign in, and again in the web form that asks for the trial.
 */
const PHONE = '0912345678';
const LECTURE = 'Hít thở chậm để mẹ ngủ ngon';

/**
 * A locator is looked up anew at each check, so the same call can be expected to find one, then
 * two, then three marks as the exercises are finished.
 */
const doneMarks = (app: App) => app.page.getByRole('img', {name: 'Đã hoàn thành'});

async function doTrialExercises(app: App) {
  await app.press(/^Hồ sơ sức khỏe/);
  for (const number of ['1', '2', '3', '4']) {
    // The wait for the numbered tab comes first because each question has radio buttons: without
    // it the click could fall on those of the question before.
    await expect(app.tab(number, {selected: true})).toBeVisible();
    await app.page.getByRole('radio').first().click();
    await app.press('TIẾP TỤC');
  }
  await fieldOf(app).fill('Em hay mỏi lưng');
  await app.press('HOÀN THÀNH');
  // The search stays inside the dialog because the questions behind it have a button of the same
  // name.
  await app.page.getByRole('dialog').getByRole('button', {name: 'TIẾP TỤC'}).click();
  await expect(doneMarks(app)).toHaveCount(1);

  await app.press(/^Trò chuyện cùng con/);
  await fieldOf(app).fill('Con nghe được từ tuần nào?');
  await app.press('Hoàn thành');
  await expect(doneMarks(app)).toHaveCount(2);

  await app.press(/^Giải trí cùng Sudoku/);
  await app.see('Chơi game Sudoku');
  await app.press('HOÀN THÀNH');
  await app.see('Mẹ đã xuất sắc vượt qua thử thách!!!');
  await app.press('TIẾP TỤC');
  await expect(app.button('KẾT NỐI BÁC SĨ')).toBeVisible();
  await app.finger.tapAt([10, 100]);
  await expect(doneMarks(app)).toHaveCount(3);
}

test('a new mother starts her trial, and earns her first points', async ({app, page, service}) => {
  test.slow();
  await holdVideos(page);
  // Installed before the application opens, so that its timers follow the clock which is moved
  // forward later.
  await page.clock.install();
  await app.open('/', {as: 'guest'});
  await signInWithCode(app, service, PHONE);

  await app.press(/^CHĂM SÓC THAI KỲ/);
  await app.press(/^Ngày dự sinh,/);
  // Ninety-nine days before the due date, a pregnancy of 280 days has lasted 181, which is 25
  // weeks and 6 days. The selected tab near the end of the test must say just that.
  await pickDate(app, dateIn(99));
  await app.press('KHÁM PHÁ NGAY');
  await inWebView(page).getByRole('textbox').fill(PHONE);
  await inWebView(page).getByRole('button', {name: 'Học thử miễn phí'}).click();
  // The trial has to be granted before she enters the application, or the course could still
  // appear without it.
  await app.calls.answered('POST courses/31/requestTrial');
  await inWebView(page).getByRole('button', {name: 'Vào ứng dụng'}).click();
  await app.see(`Dự sinh: ${dateIn(99)}`);

  await openTab(app, 'Học tập');
  await app.press(/^Học thử Thai giáo 280 ngày/);
  await doTrialExercises(app);
  await backTo(app, 'Đổi quà');

  await openTab(app, 'Trang chủ');
  await app.press(LECTURE);
  await app.see('Khoá học thai giáo');
  await playsAt(page.locator('video').last(), 0);
  // Moves the page's clock on by fifty seconds, as the lecture earns its points by being watched.
  await page.clock.fastForward(50_000);
  await app.press('Quay lại');
  await app.see('+10 điểm thưởng');
  await app.press('OK');
  await app.press('ĐÓNG');

  await expect(app.tab('25 tuần 6 ngày', {selected: true})).toBeInViewport();
  await app.see('Con ở tuần thai thứ 25');
  await openTab(app, 'Học tập');
  // The sum equals the ten points announced after the lecture, since a new user starts with none.
  await app.see('10');
});
