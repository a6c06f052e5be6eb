// The running game on the device, so that it goes on at the next visit and after a restart. Play never
// waits for a write, and a failed one is ignored.
import {RUNNING_SUDOKU_KEY as RUNNING} from '@/config/constants/storedKeys';
import {isBoard, type SudokuBoard} from './cells';
import type {Game} from './play';
import {solvePuzzle} from './puzzles';
import {Store} from './Store';

const PROGRESS = ['puzzle', 'solve', 'error', 'elapsed'];

type Running = {gameId: string; level: number; puzzle: SudokuBoard};

type SavedGame = Game & {level: number; error: number};

let writes: Promise<unknown> = Promise.resolve();

/** Writes go one after the other: a late removal must not take the next game's entries. */
function inTurn(write: () => Promise<unknown>) {
  writes = writes.then(write).catch(() => {});
}

/** `base` is the puzzle with one solution from which the displayed one was made. */
export const saveNewGame = (running: Running, base: SudokuBoard) =>
  inTurn(async () => {
    await Store.multiRemove(...PROGRESS);
    await Promise.all([Store.set('puzzle', base), Store.set(RUNNING, running)]);
  });

export const saveProgress = (solve: SudokuBoard, error: number) =>
  inTurn(() => Promise.all([Store.set('solve', solve), error > 0 && Store.set('error', error)]));

/** The player wants another game. */
export const abandonGame = () => inTurn(() => Store.remove(RUNNING));

export const removeSolvedGame = () => inTurn(() => Store.multiRemove(RUNNING, ...PROGRESS));

/** The unsolved game of this id, if it can still be played. */
export async function loadGame(gameId: string): Promise<SavedGame | undefined> {
  await writes;
  const saved = await Store.multiGet(RUNNING, 'solve', 'error').catch(() => undefined);
  const {gameId: savedId, level, puzzle}: Partial<Running> = saved?.[RUNNING] ?? {};
  if (savedId !== gameId || typeof level !== 'number' || !isBoard(puzzle)) return;
  const solve = saved?.solve ?? [...puzzle];
  if (!isBoard(solve) || !solve.includes(null) || !solvePuzzle(solve)) return;
  if (puzzle.some((digit, cell) => digit !== null && digit !== solve[cell])) return;
  return {level, puzzle, solve, error: Number(saved?.error) || 0};
}
