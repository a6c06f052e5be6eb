// The study plan of a class.
import {expect, Screens, test} from '../fixtures';

test('moves between days and weeks, and opens a game', async ({app, page}) => {
  await app.openScreen(Screens.ClassPlan, {courseId: 31});
  const day = (number: number) => page.getByRole('radio', {name: `Ngày ${number}`});
  await expect(day(3)).toBeChecked();
  await expect(app.textInFront('Bữa sáng đủ chất cho mẹ bầu bận rộn')).toBeVisible();

  await day(5).click();
  await expect(day(5)).toBeChecked();
  // The closing & ends the number, so that day=5 can't match a longer one such as day=50. A new
  // day leaves the week at 12.
  await app.calls.sent('practiceData?week=12&day=5&');
  await app.press('Chọn tuần: 12');
  await app.press('Tuần 2');
  // The other way round, a new week keeps the chosen day: week 12, day 5 becomes week 2, day 5.
  await app.calls.sent('practiceData?week=2&day=5&');
  await expect(app.button('Tuần 3')).toBeHidden();

  await app.text('Ghép số vui cho mẹ tỉnh táo').click();
  await app.reached(Screens.DailyPracticeGame);
});

test('names the chosen item, and says when its practices could not be read', async ({app}) => {
  await app.openScreen(Screens.ClassPlan, {courseId: 41});
  await app.see('Chơi với ánh sáng');
  // The line is cut after the first practices have been shown, so only the change of week fails.
  // The returned function restores it.
  const mend = await app.calls.cut('practiceData');
  await app.press(/^Chọn tuần: Tuần \d+$/);
  await app.press('Tuần 3');
  await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');
  await expect(app.button('Chọn tuần: Tuần 3')).toBeVisible();
  // The practices of the former week must be gone, or they would pass for those of week 3, which
  // the button already names.
  await expect(app.text('Chơi với ánh sáng')).toHaveCount(0);
  mend();
  await app.press('Thử lại');
  await app.see('Chơi với ánh sáng');
});

test('says so when there are no practices', async ({app}) => {
  // The answer has to be in place before the screen opens, since the opening itself reads the
  // practices.
  await app.calls.answer('practiceData', {practices: []});
  await app.openScreen(Screens.ClassPlan, {courseId: 31});
  await app.see('Không có nội dung phù hợp');
});
