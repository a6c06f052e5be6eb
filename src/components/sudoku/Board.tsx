import {useCallback, useDeferredValue, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {NINE} from './cells';
import {Grid} from './Grid';
import {BOARD_COLOR, BorderWidth, CellSize, cellPlace, GRID_SIZE} from './layout';
import {type BoardViews, type Game, type Play, type PlayEvents, startPlay} from './play';
import {Stack} from './Stack';

/** The grid over the piles. Each new `game` is dealt from the start; without one the grid is empty. */
export function Board({game}: {game?: Game & PlayEvents}) {
  const [views] = useState<BoardViews>(() => ({cells: [], piles: NINE.map(() => [])}));
  const [selected, setSelected] = useState<number | null>(null);
  const [openGame, setOpenGame] = useState<Game>();
  const play = useRef<Play>(undefined);
  // The 72 covered tiles follow a moment after the first frame, which comes sooner without them.
  const hasAllTiles = useDeferredValue(true, false);

  useEffect(() => {
    if (!game || !hasAllTiles) return;
    play.current = startPlay(game, views, {
      ...game,
      onSelect: setSelected,
      onInit() {
        setOpenGame(game);
        game.onInit();
      },
    });
    return play.current.stop;
  }, [game, hasAllTiles, views]);

  const onCellPress = useCallback((index: number) => play.current?.onCellPress(index), []);
  const onStackPress = useCallback((digit: number) => play.current?.onStackPress(digit), []);

  const place = selected === null ? undefined : cellPlace(selected);
  return (
    <View
      role="group"
      aria-label="Sudoku"
      aria-busy={!game || openGame !== game}
      style={styles.board}
    >
      <View style={styles.grid}>
        <Grid cells={views.cells} onPress={onCellPress} />
        {place ? (
          <>
            <View style={[styles.band, styles.row, {top: place.top}]} />
            <View style={[styles.band, styles.column, {left: place.left}]} />
          </>
        ) : null}
      </View>
      <Stack piles={views.piles} isComplete={hasAllTiles} onPress={onStackPress} />
    </View>
  );
}

const EDGE = 2 * BorderWidth;

const styles = StyleSheet.create({
  board: {alignItems: 'center', marginTop: 16},
  grid: {width: GRID_SIZE, height: GRID_SIZE, borderRadius: 6, backgroundColor: BOARD_COLOR},
  band: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: 'peru',
    borderRadius: BorderWidth,
    pointerEvents: 'none',
  },
  row: {left: EDGE, right: EDGE, height: CellSize},
  column: {top: EDGE, bottom: EDGE, width: CellSize},
});
