import {StyleSheet, Text} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Typography, theme} from '@/theme';

/** A word of the list, or of the sentence that is being made. */
export type Chip = {
  /** Repeated words are told apart by it. */
  id: number;
  text: string;
  /** Stands in the sentence; its place in the list is then blank. */
  selected: boolean;
  /** This is the one in the sentence. */
  inOrdered: boolean;
};

type WordProps = {word: Chip; disabled: boolean; onPress: (word: Chip) => void};

export function Word({word, disabled, onPress}: WordProps) {
  const {text, selected, inOrdered} = word;
  return (
    <Touchable
      aria-pressed={selected}
      disabled={disabled}
      onPress={() => onPress(word)}
      style={[styles.chip, inOrdered && styles.ordered, selected && styles.blank]}
    >
      <Text style={[styles.text, selected && styles.blankText]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 48,
    justifyContent: 'center',
    marginVertical: 8,
    marginHorizontal: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.BACKGROUND_COLOR,
    backgroundColor: '#FFFFFF',
  },
  ordered: {borderColor: theme.PRIMARY_COLOR},
  blank: {backgroundColor: theme.BACKGROUND_COLOR},
  text: {...Typography['14r'], color: theme.PRIMARY_TEXT_COLOR},
  blankText: {color: theme.BACKGROUND_COLOR},
});
