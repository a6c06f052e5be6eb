// Makes and solves sudokus. The search keeps the digits of each row, column and box as nine bits,
// and always goes on at the cell that has the fewest candidates.
import {CELLS, NINE, type SudokuBoard, toXY, toZ} from './cells';

const ALL_DIGITS = 0b111_111_111;

/** Below this, proving that a puzzle has one solution takes a slow phone too long. */
const FEWEST_GIVENS = 34;

/** For each cell, the places of its row, its column and its box in the list of used digits. */
const GROUPS = CELLS.map(cell => ({
  row: toXY(cell).y,
  column: 9 + toXY(cell).x,
  box: 18 + toZ(cell),
}));

/** How many digits each set of bits holds. */
const SIZES = new Uint8Array(ALL_DIGITS + 1);
for (let bits = 1; bits <= ALL_DIGITS; bits += 1)
  SIZES[bits] = (SIZES[bits >> 1] ?? 0) + (bits & 1);

function shuffled(numbers: number[]) {
  const left = [...numbers];
  return numbers.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}

/** Up to `most` solutions. `order` gives the order in which a cell's digits are tried. */
export function findSolutions(puzzle: SudokuBoard, most: number, order = () => NINE) {
  const board = [...puzzle];
  const used = new Uint16Array(27);
  const solutions: SudokuBoard[] = [];

  function candidatesAt(cell: number) {
    const {row, column, box} = GROUPS[cell] as (typeof GROUPS)[number];
    return ALL_DIGITS & ~((used[row] ?? 0) | (used[column] ?? 0) | (used[box] ?? 0));
  }

  /** Marks a digit as used, or as free again. */
  function toggle(cell: number, digit: number) {
    const {row, column, box} = GROUPS[cell] as (typeof GROUPS)[number];
    const bit = 1 << digit;
    used[row] = (used[row] ?? 0) ^ bit;
    used[column] = (used[column] ?? 0) ^ bit;
    used[box] = (used[box] ?? 0) ^ bit;
  }

  for (const cell of CELLS) {
    const digit = puzzle[cell] ?? null;
    if (digit === null) continue;
    if (!(candidatesAt(cell) & (1 << digit))) return [];
    toggle(cell, digit);
  }
  const open = CELLS.filter(cell => puzzle[cell] === null);

  function tightestCell() {
    let tightest: number | undefined;
    let fewest = Number.POSITIVE_INFINITY;
    for (const cell of open) {
      if (board[cell] !== null) continue;
      const size = SIZES[candidatesAt(cell)] ?? 0;
      if (size <= 1) return cell;
      if (size >= fewest) continue;
      tightest = cell;
      fewest = size;
    }
    return tightest;
  }

  function search() {
    const cell = tightestCell();
    if (cell === undefined) {
      solutions.push([...board]);
      return;
    }
    const candidates = candidatesAt(cell);
    for (const digit of order()) {
      if (!(candidates & (1 << digit))) continue;
      board[cell] = digit;
      toggle(cell, digit);
      search();
      if (solutions.length >= most) return;
      toggle(cell, digit);
      board[cell] = null;
    }
  }

  search();
  return solutions;
}

/** A complete board that keeps the given digits, if there is one. */
export const solvePuzzle = (puzzle: SudokuBoard): SudokuBoard | undefined =>
  findSolutions(puzzle, 1)[0];

/** A random puzzle with exactly one solution. */
export function makePuzzle(): SudokuBoard {
  const empty = CELLS.map(() => null);
  const [puzzle = []] = findSolutions(empty, 1, () => shuffled(NINE));
  let givens = CELLS.length;
  for (const cell of shuffled(CELLS)) {
    if (givens === FEWEST_GIVENS) break;
    const digit = puzzle[cell] ?? null;
    puzzle[cell] = null;
    if (findSolutions(puzzle, 2).length === 1) givens -= 1;
    else puzzle[cell] = digit;
  }
  return puzzle;
}

/**
 * What the player gets: the puzzle's solution, of which a cell is emptied `level` times. A draw may
 * hit an empty cell again, and the result may have several solutions.
 */
export function blankedSolution(puzzle: SudokuBoard, level: number): SudokuBoard {
  const board = solvePuzzle(puzzle) ?? [...puzzle];
  for (let draw = 0; draw < level; draw += 1)
    board[Math.floor(Math.random() * CELLS.length)] = null;
  return board;
}
