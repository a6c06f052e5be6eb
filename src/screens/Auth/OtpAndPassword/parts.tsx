// What the entry of the code and that of the password have in common.
import type {ComponentProps} from 'react';
import {type LayoutChangeEvent, StyleSheet, Text, View} from 'react-native';
import {type FloatLabelTextField, ProgressBar} from '@/components/elements';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';

export type EntryProps = {
  /** What the screen has to do with the field. */
  field: Pick<
    ComponentProps<typeof FloatLabelTextField>,
    'ref' | 'onChangeText' | 'onFocus' | 'onBlur'
  > & {value: string; onSubmitEditing: () => void};
  /** The service is checking what was typed. */
  isChecking: boolean;
};

/** The parts stand side by side in one column, so the last one's place is that in the screen. */
type OutlinedButtonProps = {
  title: string;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function OutlinedButton({title, onPress, onLayout}: OutlinedButtonProps) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable onPress={() => press()} onLayout={onLayout} style={styles.outlined}>
      <Text style={styles.outlinedTitle}>{title}</Text>
    </Touchable>
  );
}

export const Checking = () => (
  <View role="status" aria-label="Đang kiểm tra" style={styles.checking}>
    <ProgressBar color={Colors.primaryA500} />
  </View>
);

export const entryStyles = StyleSheet.create({
  title: {...Typography['20b'], color: Colors.ink900},
  hint: {...Typography['14r'], color: Colors.black600, marginTop: 8},
  field: {backgroundColor: 'transparent'},
  box: {backgroundColor: Colors.white500, borderRadius: 30},
});

const styles = StyleSheet.create({
  outlined: {
    minHeight: 48,
    marginTop: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: Colors.primaryA500,
    backgroundColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlinedTitle: {...Typography['14m'], color: Colors.primaryA500, textAlign: 'center'},
  checking: {width: 24, height: 24, marginRight: 16},
});
