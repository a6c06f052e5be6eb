/*
 * Checks the solver and the puzzle maker by the rules of sudoku instead of stored answers. `parse`
 * and `withDigit` build the boards, and `expectSolutionOf` tests that a result fills each group
 * with nine different digits and keeps the givens.
 */
import {CELLS, groupsOf, NINE, type SudokuBoard, withDigit} from './cells';
import {blankedSolution, findSolutions, makePuzzle, solvePuzzle} from './puzzles';

const parse = (text: string): SudokuBoard =>
  [...text].map(sign => (sign === '.' ? null : Number(sign) - 1));
const blanksOf = (board: SudokuBoard) => board.filter(digit => digit === null).length;
const EMPTY = CELLS.map(() => null);

/**
 * A missing solution becomes an empty list, whose undefined cells fail the first comparison.
 */
function expectSolutionOf(puzzle: SudokuBoard, solution: SudokuBoard = []) {
  for (const group of CELLS.flatMap(groupsOf)) {
    expect(group.map(cell => solution[cell]).sort()).toEqual(NINE);
  }
  expect(puzzle.map((digit, cell) => digit ?? solution[cell])).toEqual(solution);
}

it('solves a puzzle that needs guessing, and leaves it as it was', () => {
  const text = '8..........36......7..9.2...5...7.......457.....1...3...1....68..85...1..9....4..';
  const puzzle = parse(text);
  expectSolutionOf(puzzle, solvePuzzle(puzzle));
  expect(puzzle).toEqual(parse(text));
});

// In the third board no digit appears twice: cell 8 needs a 9 to finish its row, but cell 80 in
// the same column has it.
it.each([
  ['a digit twice in a column', withDigit(withDigit(EMPTY, 0, 4), 72, 4)],
  ['a digit twice in a box', withDigit(withDigit(EMPTY, 0, 4), 10, 4)],
  ['a cell that no digit fits', parse(`12345678.${'.'.repeat(71)}9`)],
])('finds no solution for %s', (_name, board) => {
  expect(solvePuzzle(board)).toBeUndefined();
});

it('makes different puzzles, each with exactly one solution', () => {
  expect(findSolutions(EMPTY, 2)).toHaveLength(2);
  const puzzles = Array.from({length: 10}, makePuzzle);
  for (const puzzle of puzzles) {
    // Asking for two is enough to tell a single solution from several.
    const [solution, other] = findSolutions(puzzle, 2);
    expectSolutionOf(puzzle, solution);
    expect(other).toBeUndefined();
    expect(blanksOf(puzzle)).toBeGreaterThan(40);
  }
  expect(new Set(puzzles.map(puzzle => String(solvePuzzle(puzzle)))).size).toBe(10);
});

it('empties a cell for each draw, and draws may repeat', () => {
  const puzzle = makePuzzle();
  const board = blankedSolution(puzzle, 30);
  expectSolutionOf(board, solvePuzzle(puzzle));
  expect(blanksOf(board)).toBeGreaterThan(1);
  expect(blanksOf(board)).toBeLessThanOrEqual(30);

  // A constant draw hits the same cell 30 times, so just one is emptied.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  expect(blanksOf(blankedSolution(puzzle, 30))).toBe(1);
  random.mockRestore();
});
