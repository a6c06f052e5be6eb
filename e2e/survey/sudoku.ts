// Reads and plays the sudoku on a page.
import {
  CELLS,
  conflictsOf,
  NINE,
  type SudokuBoard,
  toXY,
  withDigit,
} from '@/components/sudoku/cells';
import {solvePuzzle} from '@/components/sudoku/puzzles';
import {type App, expect} from '../fixtures';

export const cellOf = (app: App, index: number) =>
  app.button(new RegExp(`^Hàng ${toXY(index).y + 1}, cột ${toXY(index).x + 1}:`));

/** Skips the dealing of the givens, and reads the board. The page's clock must be installed. */
export async function dealtBoard(app: App): Promise<SudokuBoard> {
  const board = app.page.getByRole('group', {name: 'Sudoku'});
  await expect(async () => {
    await app.page.clock.fastForward(15_000);
    expect(await board.getAttribute('aria-busy')).toBe('false');
  }).toPass({intervals: [50]});
  const shown = await app.button(/^Hàng /).allTextContents();
  return shown.map(text => (text ? Number(text) - 1 : null));
}

export async function send(app: App, index: number, digit: number) {
  await cellOf(app, index).click();
  await app.button(`Số ${digit + 1}`).click();
}

/** A move that no digit forbids, and that leaves no solution. */
export function deadEndOf(board: SudokuBoard) {
  const moves = CELLS.filter(cell => board[cell] === null).flatMap(cell =>
    NINE.map(digit => [cell, digit] as const),
  );
  const move = moves.find(
    ([cell, digit]) =>
      conflictsOf(board, cell, digit).length === 0 && !solvePuzzle(withDigit(board, cell, digit)),
  );
  if (!move) throw new Error('This board has no dead end');
  return move;
}
