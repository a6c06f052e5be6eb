// The 81 cells of a sudoku, and the rows, columns and boxes that they form.

/** Row by row. A digit is 0 to 8 and is shown as 1 to 9; an empty cell is null. */
export type SudokuBoard = (number | null)[];

export const NINE = Array.from({length: 9}, (_, index) => index);
export const CELLS = Array.from({length: 81}, (_, index) => index);

export const toXY = (index: number) => ({x: index % 9, y: Math.floor(index / 9)});

/** The box of a cell. Boxes are counted row by row. */
export function toZ(index: number) {
  const {x, y} = toXY(index);
  return Math.floor(x / 3) + 3 * Math.floor(y / 3);
}

/** The cells of the box, the row and the column in which this cell lies. */
export function groupsOf(index: number): number[][] {
  const {x, y} = toXY(index);
  return [
    CELLS.filter(cell => toZ(cell) === toZ(index)),
    NINE.map(column => 9 * y + column),
    NINE.map(row => 9 * row + x),
  ];
}

export const cellsHolding = (board: SudokuBoard, digit: number | null) =>
  digit === null ? [] : CELLS.filter(cell => board[cell] === digit);

/** The cells that forbid the digit at this place. */
export const conflictsOf = (board: SudokuBoard, index: number, digit: number) =>
  [...new Set(groupsOf(index).flat())].filter(cell => board[cell] === digit);

export const withDigit = (board: SudokuBoard, index: number, digit: number): SudokuBoard =>
  board.map((own, cell) => (cell === index ? digit : own));

export const isBoard = (value: unknown): value is SudokuBoard =>
  Array.isArray(value) &&
  value.length === CELLS.length &&
  value.every(digit => digit === null || NINE.includes(digit));
