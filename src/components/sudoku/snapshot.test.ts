/*
 * Checks the stored game through its public calls, with one random puzzle shared by the whole run.
 * The save calls only queue their writes, so the tests see the result through loadGame, which
 * waits for that queue.
 */
import {AsyncStore} from '@/platform/keyValueStore';
import {CELLS, withDigit} from './cells';
import {makePuzzle, solvePuzzle} from './puzzles';
import {abandonGame, loadGame, saveNewGame, saveProgress} from './snapshot';

const puzzle = makePuzzle();
const blank = puzzle.indexOf(null);
const right = solvePuzzle(puzzle)?.[blank] ?? 0;
const solve = withDigit(puzzle, blank, right);

beforeEach(async () => {
  saveNewGame({gameId: 'trial 1', level: 50, puzzle}, puzzle);
  saveProgress(solve, 2);
  // Waits until the queued writes are done, so that none of them can replace the text a test
  // stores itself.
  await loadGame('trial 1');
});

it('gives a running game back to its own screen only', async () => {
  expect(await loadGame('trial 1')).toEqual({level: 50, puzzle, solve, error: 2});
  expect(await loadGame('trial 2')).toBeUndefined();
});

it('forgets a game that was left, and the progress of the one before a new game', async () => {
  abandonGame();
  expect(await loadGame('trial 1')).toBeUndefined();
  saveNewGame({gameId: 'trial 1', level: 30, puzzle}, puzzle);
  expect(await loadGame('trial 1')).toEqual({level: 30, puzzle, solve: puzzle, error: 0});
});

// The puzzle has one solution, so another digit at the blank spoils it. The remainder keeps that
// digit within 0 to 8: 8 becomes 0.
it.each([
  ['no JSON', '[1,'],
  ['no board', '[1,2,3]'],
  ['without the givens', JSON.stringify(CELLS.map(() => null))],
  ['not solvable', JSON.stringify(withDigit(puzzle, blank, (right + 1) % 9))],
])('does not resume a grid that is %s', async (_name, text) => {
  await AsyncStore.setItem('solve', text);
  expect(await loadGame('trial 1')).toBeUndefined();
});
