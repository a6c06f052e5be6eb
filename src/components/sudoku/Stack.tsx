/*
 * Draws the nine piles and puts the handle of each mounted tile into the `piles` lists it was
 * given, so that a later move reaches a tile by a direct call instead of a new render. The tiles
 * form one layer that takes no touches; beside it in the row stand nine equal buttons, which
 * report a digit from 0 to 8.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {NINE} from './cells';
import {BoardWidth, CellSize, PILES_GAP} from './layout';
import type {BoardViews} from './play';
import {StackCell} from './StackCell';

type StackProps = {
  piles: BoardViews['piles'];
  /** Until then, each pile is only its top tile. */
  isComplete: boolean;
  onPress: (digit: number) => void;
};

/** Nine piles of nine tiles. A whole pile is the button: a tile alone is small for a thumb. */
export const Stack = memo(function Stack({piles, isComplete, onPress}: StackProps) {
  // `NINE.slice(-1)` is [8], the position that the play takes from first, so each pile has a tile
  // to send even before the rest is mounted.
  const positions = isComplete ? NINE : NINE.slice(-1);
  return (
    <View style={styles.piles}>
      <View aria-hidden style={styles.tiles}>
        {NINE.flatMap(digit =>
          positions.map(position => (
            <StackCell
              key={digit * 9 + position}
              ref={tile => {
                // React passes null here when a tile unmounts, which clears its entry.
                const pile = piles[digit];
                if (pile) pile[position] = tile;
              }}
              digit={digit}
              position={position}
            />
          )),
        )}
      </View>
      {NINE.map(digit => (
        <Touchable
          key={digit}
          aria-label={`Số ${digit + 1}`}
          onPress={() => onPress(digit)}
          style={styles.pile}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  piles: {width: BoardWidth, height: CellSize + 8 + PILES_GAP, flexDirection: 'row'},
  tiles: {...StyleSheet.absoluteFill, top: PILES_GAP, pointerEvents: 'none'},
  pile: {flex: 1},
});
