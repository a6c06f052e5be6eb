// The sudoku: how soon a game of the hardest level is there, and a move is judged.
import type {Page} from '@playwright/test';
import {solvePuzzle} from '@/components/sudoku/puzzles';
import {Screens} from '@/navigation/Screens';
import {type Bench, openPhone, type Row} from './phone';
import {median, ms} from './timing';

const GAMES = 5;
const MOVES = 9;
/** In milliseconds. A tile is judged when it has landed. */
const FLIGHT_TIME = 300;

const EMPTY_CELL = '[aria-label$=": trống"]';

/** From the tap on the level until the frame that shows the board, with its puzzle made. */
const timeNewGame = (page: Page) =>
  page.getByRole('button', {name: 'Khó'}).evaluate(async (level: HTMLElement) => {
    localStorage.removeItem('puzzle');
    const start = performance.now();
    level.click();
    do await new Promise(done => requestAnimationFrame(() => setTimeout(done)));
    while (!localStorage.getItem('puzzle'));
    return performance.now() - start;
  });

/** From the landing of the tile until its cell holds the digit. */
const timeVerdict = (page: Page, digit: number) =>
  page.evaluate(
    ({digit, emptyCell, flightTime}) =>
      new Promise<number>(done => {
        const cell = document.querySelector(emptyCell) as HTMLElement;
        const pile = document.querySelector(`[aria-label="Số ${digit + 1}"]`) as HTMLElement;
        let landedAt = 0;
        new MutationObserver(() => done(performance.now() - landedAt)).observe(cell, {
          attributeFilter: ['aria-label'],
        });
        // This timer runs just before the game's own.
        setTimeout(() => {
          landedAt = performance.now();
        }, flightTime);
        pile.click();
      }),
    {digit, emptyCell: EMPTY_CELL, flightTime: FLIGHT_TIME},
  );

export async function measureSudoku(bench: Bench): Promise<Row[]> {
  const {page, openScreen} = await openPhone(bench, await bench.service.newUser());
  await openScreen(Screens.DailyPracticeGame, {practiceId: 310875});
  const games: number[] = [];
  for (let count = 0; count < GAMES; count += 1) {
    if (count > 0) await page.getByRole('button', {name: 'Chơi lại'}).click();
    await page.getByRole('button', {name: 'Khó'}).waitFor();
    await page.waitForTimeout(count > 0 ? 500 : 5000);
    games.push(await timeNewGame(page));
  }

  await page.locator('[aria-label="Sudoku"][aria-busy="false"]').waitFor();
  const shown = await page.getByRole('button', {name: /^Hàng /}).allTextContents();
  const board = shown.map(text => (text ? Number(text) - 1 : null));
  const missing = solvePuzzle(board)?.filter((_digit, cell) => board[cell] === null) ?? [];
  const verdicts: number[] = [];
  for (const digit of missing.slice(0, MOVES)) {
    await page.locator(EMPTY_CELL).first().click();
    await page.waitForTimeout(1000);
    verdicts.push(await timeVerdict(page, digit ?? 0));
  }
  return [
    ['A new sudoku of the hardest level', ms(median(games)), '200 ms'],
    ['The verdict on a move in it', ms(median(verdicts)), '16 ms'],
  ];
}
