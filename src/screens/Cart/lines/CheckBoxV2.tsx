import {StyleSheet} from 'react-native';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';

export const TICK_COLOR = '#0198E0';

type CheckBoxProps = {label: string; checked: boolean; onPress?: () => void};

/** The check box of a line. Without a handler it only shows its state. */
export const CheckBoxV2 = ({label, checked, onPress}: CheckBoxProps) => (
  <Touchable
    role="checkbox"
    aria-label={label}
    aria-checked={checked}
    disabled={!onPress}
    onPress={onPress}
    style={styles.reach}
  >
    <TickMark checked={checked} borderRadius={3} color={TICK_COLOR} />
  </Touchable>
);

const styles = StyleSheet.create({
  // As high as the picture beside it, with its margins.
  reach: {width: 44, height: 104, alignItems: 'center', justifyContent: 'center'},
});
