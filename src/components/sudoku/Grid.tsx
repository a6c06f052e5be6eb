import {memo} from 'react';
import {Cell} from './Cell';
import {CELLS} from './cells';
import type {BoardViews} from './play';

type GridProps = {cells: BoardViews['cells']; onPress: (index: number) => void};

/** The 81 cells. They are drawn once; every change reaches a cell by a direct call. */
export const Grid = memo(function Grid({cells, onPress}: GridProps) {
  return CELLS.map(index => (
    <Cell
      key={index}
      ref={cell => {
        cells[index] = cell;
      }}
      index={index}
      onPress={onPress}
    />
  ));
});
