/*
 * Plays games through `startPlay` with plain objects in place of the drawn cells and tiles. `deal`
 * starts a game and records what each view is told, `opened` also runs the timers until the board
 * takes input, and `send` plays one digit. The tests then compare those records, the event mocks
 * and `solve`, the list into which the play writes.
 */
import {CELLS, cellsHolding, groupsOf, NINE, type SudokuBoard} from './cells';
import {startPlay} from './play';

/**
 * Stored as 0 to 8, so the leading 5 becomes 4.
 */
const SOLUTION = [
  ...'534678912672195348198342567859761423426853791713924856961537284287419635345286179',
].map(sign => Number(sign) - 1);
/** These cells hold 1, 3, 3 and 1, and may as well hold 3, 1, 1 and 3. */
const EXCHANGEABLE = [32, 35, 41, 44];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function deal(blanks: number[]) {
  const puzzle: SudokuBoard = SOLUTION.map((digit, cell) => (blanks.includes(cell) ? null : digit));
  // A copy, so that accepted digits leave the givens in `puzzle` untouched.
  const solve = [...puzzle];
  const shown: SudokuBoard = CELLS.map(() => null);
  const lit = new Set<number>();
  const spun = new Set<number>();
  const tiles = NINE.map(() => NINE.map(() => 'home'));
  const events = {
    onInit: jest.fn(),
    onErrorMove: jest.fn(),
    onFinish: jest.fn(),
    onSelect: jest.fn(),
  };
  const cells = CELLS.map(cell => ({
    setNumber: (digit: number) => void shown.splice(cell, 1, digit),
    setHighlight: (isOn: boolean) => void (isOn ? lit.add(cell) : lit.delete(cell)),
    animate: () => void spun.add(cell),
    reset: () => void shown.splice(cell, 1, null),
  }));
  const piles = tiles.map(pile =>
    NINE.map(position => {
      const to = (state: string) => () => void pile.splice(position, 1, state);
      return {moveTo: to('away'), moveBack: to('home'), setHide: to('hidden'), reset: to('home')};
    }),
  );
  const play = startPlay({puzzle, solve}, {cells, piles}, events);
  const count = (state: string) => tiles.flat().filter(own => own === state).length;
  /** Sends the digit, as the player reads it, and waits for the tile to land. */
  function send(cell: number, shownDigit: number) {
    play.onCellPress(cell);
    play.onStackPress(shownDigit - 1);
    // One flight, after which the digit is judged. A refused tile needs another 300 ms to get
    // back.
    jest.advanceTimersByTime(300);
  }
  return {play, solve, shown, lit, spun, events, count, send};
}

function opened(blanks: number[]) {
  const game = deal(blanks);
  jest.runAllTimers();
  return game;
}

it('deals a given every 150 ms, and takes no input before the last has landed', () => {
  const {play, solve, shown, lit, events, count} = deal([0]);
  // Tiles leave at 150, 300 and 450 ms. Only the first has landed by now, and cell 1 shows its 3,
  // stored as 2.
  jest.advanceTimersByTime(450);
  expect(count('away')).toBe(3);
  expect(shown.slice(0, 3)).toEqual([null, 2, null]);

  // The last of 80 tiles leaves at 12,000 ms and lands at 12,300; the board opens 150 ms later, at
  // 12,450, which is the 450 already passed plus 80 × 150.
  jest.advanceTimersByTime(80 * 150 - 1);
  play.onCellPress(0);
  expect([lit.size, events.onInit.mock.calls.length]).toEqual([0, 0]);
  jest.advanceTimersByTime(1);
  expect(events.onInit).toHaveBeenCalledTimes(1);
  expect(shown).toEqual(solve);
  expect([count('hidden'), count('home')]).toEqual([80, 1]);
});

it('lights the cells of a pressed digit, until its pile is pressed', () => {
  const {play, solve, lit} = opened([0]);
  play.onCellPress(0);
  // Cell 14 holds a 5, stored as 4. Pressing a filled cell drops the selection, so cell 0 goes
  // dark again.
  play.onCellPress(14);
  expect([...lit]).toEqual(cellsHolding(solve, 4));
  play.onStackPress(4);
  expect(lit.size).toBe(0);
});

it('shows a conflict and sends the tile back, without counting a wrong move', () => {
  // Cell 80 is blank to leave one 9 in its pile; a pile with all nine dealt ignores a press.
  const {solve, lit, events, count, send} = opened([0, 80]);
  send(0, 9);
  expect([...lit].sort((a, b) => a - b)).toEqual([0, 6, 19, 54]);
  jest.advanceTimersByTime(300);
  expect([[...lit], solve[0], count('home')]).toEqual([[0], null, 2]);
  expect(events.onErrorMove).not.toHaveBeenCalled();
});

it('counts a digit that fits but leaves no solution, once its tile is back', () => {
  // Nothing forbids a 3 in the corner, but then no digit is left for its neighbour.
  const {solve, events, send} = opened([0, 1, 72]);
  // Cell 1 could then take only a 5, which its column already has in cell 28.
  send(0, 3);
  expect(events.onErrorMove).not.toHaveBeenCalled();
  jest.advanceTimersByTime(300);
  expect(events.onErrorMove).toHaveBeenCalledTimes(1);
  expect(solve[0]).toBeNull();
});

it('accepts another solution than the one that the puzzle was made from', () => {
  const {shown, spun, lit, events, count, send} = opened(EXCHANGEABLE);
  // In each of the two rows and columns the 1 and the 3 change places, so every group stays valid.
  for (const [place, digit] of [3, 1, 1, 3].entries()) send(EXCHANGEABLE[place] ?? 0, digit);
  expect(EXCHANGEABLE.map(cell => shown[cell])).toEqual([2, 0, 0, 2]);
  expect(events.onFinish).toHaveBeenCalledTimes(1);
  expect([spun.size, lit.size, count('hidden')]).toEqual([81, 0, 81]);
});

it('spins what a digit completes: here its box, its row and all nine of its kind', () => {
  const {solve, spun, send} = opened([0, 72]);
  // Cell 72 is still empty, so column 0 is not full and the game is not solved, which would spin
  // all 81 cells.
  send(0, 5);
  const [box = [], row = []] = groupsOf(0);
  expect(spun).toEqual(new Set([...box, ...row, ...cellsHolding(solve, 4)]));
});

it('sends one tile at a time, and none from an empty pile', () => {
  const {play, solve, count} = opened(EXCHANGEABLE);
  play.onCellPress(32);
  // All nine 9s are dealt, so nothing flies. Next the 1 leaves, and the 3 pressed during its
  // flight is ignored: of four tiles at home, three remain.
  play.onStackPress(8);
  expect(count('away')).toBe(0);
  play.onStackPress(0);
  play.onStackPress(2);
  jest.runAllTimers();
  expect([solve[32], count('home')]).toEqual([0, 3]);
});

it('leaves no timer behind when it is stopped', () => {
  const {play, count} = deal([0]);
  // Stops in the middle of dealing, with some tiles in flight and most timers still waiting.
  jest.advanceTimersByTime(1000);
  play.stop();
  expect([jest.getTimerCount(), count('home')]).toEqual([0, 81]);
});
