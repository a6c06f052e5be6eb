import {LinearGradient} from 'expo-linear-gradient';
import {createContext, use} from 'react';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';

const ORANGES = ['#FFB878', '#FF8315'] as const;

/**
 * Makes the press of a button. A pager guards all its pages together: after a page is turned, the
 * next button lies where the finger still taps.
 */
export const PressGuard = createContext((press?: () => void) => press?.());

type OrangeButtonProps = {
  label: string;
  disabled?: boolean;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
};

/** The button that leads on from a question. Its owner gives it a size. */
export function OrangeButton({label, disabled = false, onPress, style}: OrangeButtonProps) {
  const guarded = use(PressGuard);
  return (
    <TapArea
      disabled={disabled}
      onPress={() => guarded(onPress)}
      style={[style, disabled && styles.disabled]}
    >
      <LinearGradient colors={ORANGES} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.pill}>
        <Text style={styles.label}>{label}</Text>
      </LinearGradient>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  pill: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 100},
  disabled: {opacity: 0.4},
  label: {...Typography['14b'], color: Colors.white500},
});
