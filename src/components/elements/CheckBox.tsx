/*
 * Draws a box from `checked` alone and keeps no state of its own. A press goes through a debounce
 * to the caller, and the picture changes when a new `checked` comes back.
 */
import {Image} from 'expo-image';
import {memo} from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors} from '@/theme';

type CheckBoxProps = {
  checked?: boolean;
  /**
   * The side of the box. With the default radius of 8, a side of 16 gives a circle; a larger box
   * needs a larger radius to stay round.
   */
  size?: number;
  borderRadius?: number;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/** Shows the state that it is given; the caller flips `checked`. */
export const CheckBox = memo(function CheckBox({
  checked = false,
  size = 16,
  borderRadius = 8,
  disabled = false,
  onPress,
  style,
  ...name
}: CheckBoxProps) {
  const press = usePressDebounce(onPress);
  // Shared by the touchable and the mark inside it, so that their outlines match. `style` reaches
  // the touchable alone, so change the size through `size`.
  const box = {width: size, height: size, borderRadius};
  return (
    <Touchable
      {...name}
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      onPress={press}
      hitSlop={8}
      style={[styles.box, box, style]}
    >
      {checked ? (
        <Image source={require('@assets/icons/ic_checked.webp')} style={[styles.checked, box]} />
      ) : (
        <View style={[styles.unchecked, box]} />
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white500},
  checked: {backgroundColor: Colors.primaryA500, borderWidth: 1.5, borderColor: Colors.white500},
  unchecked: {backgroundColor: Colors.ink400, borderWidth: 2, borderColor: Colors.white500},
});
