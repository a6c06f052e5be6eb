// What the English course opens: a practice that reports back, and the test that skips a level.
import {handInUnfinished} from '../exercises/exercises';
import {expect, Screens, test} from '../fixtures';
import type {App, OpenOptions} from '../support/app';
import {guided, sentMark} from './english';

/** In milliseconds. */
const LONGER_THAN_BETWEEN_BEEPS = 1200;

const openCourse = (app: App, as: OpenOptions['as'] = 'known') =>
  app.openScreen(Screens.DailyPracticeCourse, {courseId: 52, courseType: 3}, {...guided, as});

/** Hands in the test of today's unit with one answer of five. */
async function takeLevelTest(app: App) {
  await openCourse(app);
  await app.press('Vượt cấp');
  await app.press('Bắt đầu');
  await app.page.getByRole('radio', {name: 'yellow'}).click();
  await handInUnfinished(app);
}

test('hears the microphone, and tells the course of the practice', async ({app, page, service}) => {
  const person = await service.knownUser();
  await openCourse(app, person);
  await app.press(/^Học từ vựng/);
  // No score is set, so the scorer takes only a recording with sound. The browser's made-up
  // microphone beeps now and then, and a recording may fall between two beeps.
  await expect(async () => {
    await app.press('Ghi âm');
    await expect(app.button('Dừng ghi âm')).toBeVisible();
    await page.waitForTimeout(LONGER_THAN_BETWEEN_BEEPS);
    const scored = page.waitForResponse(
      response =>
        response.url().includes('/vendor/speech') && response.request().method() === 'POST',
    );
    await app.press('Dừng ghi âm');
    expect(await (await scored).json()).toMatchObject({textScore: {text: 'red'}});
  }).toPass({timeout: 60_000});
  await expect(app.button('THỬ LẠI')).toBeVisible();

  // With this one, enough of the session is done to open the next. Its mark doesn't pass.
  for (const id of [520011, 520012])
    await service.post(`/api/practices/${id}/complete?mark=80`, {}, person);
  await app.press('Quay lại');
  await app.press('Nộp');
  expect(await sentMark(app)).toBe('25');
  await expect(page.getByRole('meter', {name: 'Bài thực hành hôm nay'})).toHaveAttribute(
    'aria-valuenow',
    '20',
  );
  await app.tab('Buổi 3').click({position: {x: 10, y: 10}});
  await app.see('Fruit');
  await expect(app.button(/^Học từ vựng/)).toContainText('Bắt đầu');
});

test('offers only the result of a level test that was failed', async ({app}) => {
  await takeLevelTest(app);
  await app.see('Tiếc quá! Bạn chưa thể vượt cấp được!');
  await expect(app.page.getByRole('img', {name: /\/3 sao/})).toBeHidden();
  await app.press('HỌC TIẾP');
  await expect(app.button('Kết quả')).toBeVisible();
  await expect(app.button('Làm lại')).toBeHidden();
});

test('goes back to the reloaded course after a pass, also by the back key', async ({app, page}) => {
  await app.calls.answer('POST /api/exerciseUserLogs', {id: 900, passed: true});
  await takeLevelTest(app);
  await app.see('Chúc mừng bạn đã vượt cấp thành công');
  app.calls.forget();
  await page.keyboard.press('Escape');
  await app.calls.sent(/courses\/52\/practice/);
  await expect(app.button('Lộ trình học')).toBeVisible();
  await expect(app.text('Kiểm tra: Colours')).toBeHidden();
});
