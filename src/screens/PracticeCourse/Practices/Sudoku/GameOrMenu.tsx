import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Sudoku} from '@/components/sudoku/Sudoku';
import {loadGame} from '@/components/sudoku/snapshot';
import {Colors, Typography} from '@/theme';

const DIFFICULTIES = [
  {label: 'Dễ', level: 30},
  {label: 'Trung bình', level: 50},
  {label: 'Khó', level: 60},
];

/** The menu of difficulties, and then the game. A game that was left needs no menu. */
export function GameOrMenu({gameId, disabled}: {gameId: string; disabled: boolean}) {
  // It is null while the menu shows, and undefined until the device has been asked for a game.
  const [level, setLevel] = useState<number | null>();
  const resetGame = useCallback(() => setLevel(null), []);
  useEffect(() => {
    loadGame(gameId).then(saved => setLevel(saved?.level ?? null));
  }, [gameId]);

  if (level === undefined) return null;
  if (level !== null) return <Sudoku gameId={gameId} level={level} resetGame={resetGame} />;
  return (
    <View style={styles.menu}>
      <Text role="heading" style={styles.title}>
        Chọn độ khó cho game mẹ nhé
      </Text>
      {DIFFICULTIES.map(({label, level}) => (
        <Button
          key={level}
          label={label}
          disabled={disabled}
          hitSlop={{}}
          onPress={() => setLevel(level)}
          style={styles.choice}
          labelStyle={Typography['16m']}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {gap: 12, paddingTop: 20, paddingHorizontal: 16},
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  choice: {height: 48, borderWidth: 1, borderRadius: 8, borderColor: Colors.ink100},
});
