/*
 * Draws one row of a track list, numbered and marked when active. The row hands its own index to
 * onPressItem, so a parent can give one function to all rows and memo can skip those whose props
 * are unchanged.
 */
import {memo} from 'react';
import {StyleSheet, Text} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';

type MusicExerciseItemProps = {
  title?: string | null;
  /**
   * Counted from 0, while the row shows one more: index 0 reads "1.".
   */
  index: number;
  isActive: boolean;
  disabled?: boolean;
  /**
   * Needs a stable identity between renders, or memo has no effect.
   */
  onPressItem: (index: number) => void;
};

export const MusicExerciseItem = memo(function MusicExerciseItem({
  title,
  index,
  isActive,
  disabled,
  onPressItem,
}: MusicExerciseItemProps) {
  return (
    <TapArea
      aria-pressed={isActive}
      disabled={disabled}
      onPress={() => onPressItem(index)}
      style={[styles.row, isActive && styles.active]}
    >
      <Text style={styles.title}>{`${index + 1}.  ${title ?? ''}`}</Text>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRightWidth: 4,
    borderColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  active: {borderColor: Colors.primaryA500, backgroundColor: Colors.primaryB50},
  title: {...Typography['14m'], color: Colors.ink900},
});
