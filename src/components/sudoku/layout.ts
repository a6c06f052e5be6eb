// The measures of the board, the places of cells and tiles, and the times of their moves.
import {Dimens} from '@/utils/scaling';
import {toXY} from './cells';

export const BoardWidth = Dimens.width - 80;
export const CellSize = Math.floor(BoardWidth / 10);
export const BorderWidth = 4;
export const BOARD_COLOR = '#009FE0';

export const GRID_SIZE = 9 * CellSize + 8 * BorderWidth;
const PILE_WIDTH = BoardWidth / 9;
/** The room between the grid and the piles. */
export const PILES_GAP = 20;

/** In milliseconds. */
export const FLIGHT_TIME = 300;
export const DEAL_INTERVAL = 150;
export const SPIN_TIME = 1000;

export type Place = {left: number; top: number};

const offsetOf = (line: number) => CellSize * line + 2 * BorderWidth * (Math.floor(line / 3) + 1);

/** Measured from the corner of the grid. */
export function cellPlace(index: number): Place {
  const {x, y} = toXY(index);
  return {left: offsetOf(x), top: offsetOf(y)};
}

/** Measured from the corner of the piles, as is `tileTarget`. */
export const tileHome = (digit: number, position: number): Place => ({
  left: PILE_WIDTH * digit + (PILE_WIDTH - CellSize) / 2,
  top: position,
});

export function tileTarget(index: number): Place {
  const {left, top} = cellPlace(index);
  return {left: left + (BoardWidth - GRID_SIZE) / 2, top: top - GRID_SIZE - PILES_GAP};
}
