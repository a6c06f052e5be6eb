import {CELLS, withDigit} from '@/components/sudoku/cells';
import {solvePuzzle} from '@/components/sudoku/puzzles';
import {boxOf, expect, Screens, test} from '../fixtures';
import {cellOf, deadEndOf, dealtBoard, send} from './sudoku';

const practice = {courseId: 31, practiceId: 310875, courseStatus: 2};
const MENU = 'Chọn độ khó cho game mẹ nhé';
const QUESTION = 'Bạn đã hoàn thành bài tập chưa?';

test('a game goes on after a restart, with its digits and its wrong moves', async ({app, page}) => {
  test.slow();
  await page.clock.install();
  await app.openScreen(Screens.DailyPracticeGame, practice);
  await app.press('Khó');
  const givens = await dealtBoard(app);
  const cell = givens.indexOf(null);
  const digit = solvePuzzle(givens)?.[cell] ?? 0;
  await send(app, cell, digit);
  await expect(cellOf(app, cell)).toHaveText(`${digit + 1}`);
  const board = withDigit(givens, cell, digit);

  async function err(message: string, choice = 'Đã rõ') {
    await send(app, ...deadEndOf(board));
    await app.see(message);
    await app.press(choice);
  }
  const warning = (count: number) => `Chọn sai ${count} lần, mẹ sẽ thua nếu chọn sai hơn 3 lần`;
  await err(warning(1));

  await app.openScreen(Screens.DailyPracticeGame, practice);
  expect(await dealtBoard(app)).toEqual(board);
  await err(warning(2));
  await err(warning(3));
  await err('Mẹ đã thua trò chơi vì chọn sai hơn 3 lần', 'Ván mới');

  await expect(page.getByRole('group', {name: 'Sudoku'})).toHaveAttribute('aria-busy', 'true');
  await send(app, ...deadEndOf(await dealtBoard(app)));
  await app.see(warning(1));
  await app.press('Đã rõ');

  await app.press('Chơi lại');
  await app.see(MENU);
  await app.openScreen(Screens.DailyPracticeGame, practice);
  await app.see(MENU);
});

test('a board is solved to its end, and "Chơi lại" deals another', async ({app, page}) => {
  test.slow();
  await page.clock.install();
  await app.openScreen(Screens.SurveyGame);
  const givens = await dealtBoard(app);
  const solution = solvePuzzle(givens) as number[];
  const isSaved = () => page.evaluate(() => 'sudokuGame' in localStorage);
  await expect.poll(isSaved).toBe(true);

  for (const cell of CELLS.filter(cell => givens[cell] === null)) {
    const digit = solution[cell] as number;
    await send(app, cell, digit);
    await expect(cellOf(app, cell)).toHaveText(`${digit + 1}`);
  }
  await expect.poll(isSaved).toBe(false);
  // No tile is left beside the digits of the cells, and the cells take no more taps.
  const board = page.getByRole('group', {name: 'Sudoku'});
  await expect(board).toHaveText(solution.map(digit => digit + 1).join(''));
  await cellOf(app, 0).click();
  await expect(board.getByRole('button', {pressed: true})).toHaveCount(0);

  await app.press('Chơi lại');
  await expect(board).toHaveAttribute('aria-busy', 'true');
  expect(solvePuzzle(await dealtBoard(app))).not.toEqual(solution);
});

test('scrolling moves the rules away, but never the game', async ({app, page}) => {
  await app.openScreen(Screens.DailyPracticeGame, practice);
  await app.button('Khó').hover();
  await page.mouse.wheel(0, 3000);
  await expect(app.text(/^Sudoku gồm một lưới vuông/)).not.toBeInViewport();
  await expect(app.text('Chơi game Sudoku')).toBeInViewport();
  const header = await boxOf(app.text('Chơi game Sudoku'));
  expect((await boxOf(app.text(MENU))).y).toBeGreaterThan(header.y);
});

test('leaving asks whether the practice is done, and completing it earns points', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeGame, practice);
  await app.see(/\+10/);
  await app.press('Dễ');
  await app.press('Quay lại');
  await app.see(QUESTION);
  await app.press('Đã hoàn thành');

  await app.see('+10 điểm thưởng');
  await expect(app.text('Chơi game Sudoku')).toHaveCount(0);
  expect((await app.calls.sent('POST practices/310875/complete')).query.mark).toBe('100');
  expect((await app.calls.sent('POST loyalty/complete')).body).toEqual({practiceId: 310875});
  await app.events.logged('practice_submit', {
    course_id: '31',
    practice_id: '310875',
    status: '2',
    percent_complete: '100',
  });
});

test('the question is asked only once', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeGame, practice);
  await app.press('Quay lại');
  await app.press('Đóng');
  await expect(app.text(QUESTION)).toHaveCount(0);
  await app.press('Quay lại');
  await expect(app.text(MENU)).toHaveCount(0);
  await app.calls.none('POST /complete');
});

test('a practice done before earns nothing, and a refusal is told', async ({app}) => {
  await app.calls.refuse('POST practices/310875/complete');
  await app.openScreen(Screens.DailyPracticeGame, {...practice, isCompleted: true});
  await app.press('Hoàn thành');
  await app.see('Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau');
  await expect(app.text(MENU)).toHaveCount(0);
  await app.calls.none('loyalty/complete');
});

test('a locked practice offers only the upgrade and the way back', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeGame, {...practice, isPremiumLocked: true});
  await expect(app.button('Nâng cấp khoá học')).toBeVisible();
  await expect(app.button(/Dễ|Hoàn thành/)).toHaveCount(0);
  await app.press('Quay lại');
  await expect(app.button('Nâng cấp khoá học')).toHaveCount(0);
});
