// The rules of one game: dealing the givens, selecting, and the verdict on a tile. It draws nothing
// itself, and tells each cell and tile what to show.
import type {CellHandle} from './Cell';
import {
  CELLS,
  cellsHolding,
  conflictsOf,
  groupsOf,
  NINE,
  type SudokuBoard,
  withDigit,
} from './cells';
import {DEAL_INTERVAL, FLIGHT_TIME} from './layout';
import {solvePuzzle} from './puzzles';
import type {StackCellHandle} from './StackCell';

export type BoardViews = {
  cells: (CellHandle | null)[];
  /** By digit, and then by position in the pile; the last one lies on top. */
  piles: (StackCellHandle | null)[][];
};

export type PlayEvents = {
  /** The givens are dealt, and the board takes input. */
  onInit: () => void;
  onMove?: () => void;
  onErrorMove: () => void;
  onFinish: () => void;
};

export type Game = {
  /** The givens. */
  puzzle: SudokuBoard;
  /** The working grid: the player's digits are written into this very list. */
  solve: SudokuBoard;
};

export type Play = ReturnType<typeof startPlay>;

export function startPlay(
  {puzzle, solve}: Game,
  {cells, piles}: BoardViews,
  events: PlayEvents & {onSelect: (index: number | null) => void},
) {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  const movedStacks = NINE.map(() => 0);
  /** Off while tiles are dealt, and once the board is solved. */
  let isOpen = false;
  let isTileAway = false;
  let selected: number | null = null;
  let hightlightNumber: number | null = null;
  let conflicts: number[] = [];
  let lit = new Set<number>();

  function after(milliseconds: number, run: () => void) {
    const timer = setTimeout(() => {
      timers.delete(timer);
      run();
    }, milliseconds);
    timers.add(timer);
  }

  /** Lights the selected cell, the cells of the marked digit and those in conflict, and no other. */
  function light() {
    const wanted = new Set([...cellsHolding(solve, hightlightNumber), ...conflicts]);
    if (selected !== null) wanted.add(selected);
    for (const cell of CELLS) {
      if (wanted.has(cell) !== lit.has(cell)) cells[cell]?.setHighlight(wanted.has(cell));
    }
    lit = wanted;
  }

  function mark(cell: number | null, digit: number | null) {
    selected = cell;
    hightlightNumber = digit;
    events.onSelect(cell);
    light();
  }

  function showConflicts(indexes: number[]) {
    conflicts = indexes;
    light();
  }

  const topTile = (digit: number) => piles[digit]?.[8 - (movedStacks[digit] ?? 0)];

  function takeTile(digit: number) {
    const tile = topTile(digit);
    movedStacks[digit] = (movedStacks[digit] ?? 0) + 1;
    return tile;
  }

  function deal() {
    const givens = CELLS.filter(cell => solve[cell] !== null);
    const flown: ReturnType<typeof takeTile>[] = [];
    givens.forEach((cell, order) => {
      const digit = solve[cell] as number;
      after((order + 1) * DEAL_INTERVAL, () => {
        const tile = takeTile(digit);
        flown.push(tile);
        tile?.moveTo(cell);
        after(FLIGHT_TIME, () => {
          cells[cell]?.setNumber(digit, puzzle[cell] === digit);
          if (cell === givens.at(-1)) open();
        });
      });
    });

    function open() {
      for (const tile of flown) tile?.setHide(true);
      after(DEAL_INTERVAL, () => {
        isOpen = true;
        events.onInit();
      });
    }
  }

  function sendBack(digit: number, done: () => void) {
    topTile(digit)?.moveBack();
    after(FLIGHT_TIME, () => {
      isTileAway = false;
      done();
    });
  }

  function accept(index: number, digit: number) {
    isTileAway = false;
    solve[index] = digit;
    cells[index]?.setNumber(digit, false);
    takeTile(digit)?.setHide(true);
    events.onMove?.();

    const isFull = (group: number[]) => group.filter(cell => solve[cell] !== null).length >= 9;
    const completed = [...groupsOf(index), cellsHolding(solve, digit)].filter(isFull).flat();
    const isSolved = !solve.includes(null);
    for (const cell of isSolved ? CELLS : completed) cells[cell]?.animate();
    // The player may have selected the next cell while the tile flew.
    if (!isSolved) return mark(selected === index ? null : selected, digit);
    isOpen = false;
    mark(null, null);
    events.onFinish();
  }

  /** A digit is wrong only when no solution is left, not when it differs from the one made. */
  function judge(index: number, digit: number) {
    const inTheWay = conflictsOf(solve, index, digit);
    if (inTheWay.length > 0) {
      showConflicts(inTheWay);
      sendBack(digit, () => showConflicts([]));
    } else if (solvePuzzle(withDigit(solve, index, digit))) accept(index, digit);
    else sendBack(digit, events.onErrorMove);
  }

  deal();

  return {
    onCellPress(index: number) {
      const digit = solve[index] ?? null;
      if (isOpen) mark(digit === null ? index : null, digit);
    },

    onStackPress(digit: number) {
      if (!isOpen || isTileAway || movedStacks[digit] === 9) return;
      const index = selected;
      if (index === null) return mark(null, hightlightNumber === digit ? null : digit);
      isTileAway = true;
      topTile(digit)?.moveTo(index);
      after(FLIGHT_TIME, () => judge(index, digit));
    },

    /** Ends the game wherever it stands, and clears the board. */
    stop() {
      for (const timer of timers) clearTimeout(timer);
      isOpen = false;
      events.onSelect(null);
      for (const view of [...cells, ...piles.flat()]) view?.reset();
    },
  };
}
