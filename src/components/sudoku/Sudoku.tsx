import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Board} from './Board';
import {BOARD_COLOR} from './layout';
import {abandonGame} from './snapshot';
import {useGame} from './useGame';

type SudokuProps = {
  /** Names the practice or exercise. Only that one resumes the saved game. */
  gameId: string;
  /** How often a cell is drawn to be emptied. A change counts from the next game on. */
  level: number;
  resetGame: () => void;
};

/** The whole game. It tells its screen nothing when the board is solved. */
export const Sudoku = memo(function Sudoku({gameId, level, resetGame}: SudokuProps) {
  const game = useGame(gameId, level);
  return (
    <View style={styles.game}>
      <Board game={game} />
      <ActionButton
        title="Chơi lại"
        enabledColor={BOARD_COLOR}
        onPress={() => {
          abandonGame();
          resetGame();
        }}
        style={styles.again}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  game: {alignItems: 'center'},
  again: {width: 120, height: 40, marginTop: 16},
});
