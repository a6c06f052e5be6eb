/*
 * Shows a short text in a small chip that becomes a button only when it has something to do. The
 * caller's styles are laid over the chip's own and the text's own.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

type UserLabelProps = Omit<TouchableProps, 'style' | 'children'> & {
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The kind of a user, in a small chip beside the name. */
export function UserLabel({label, containerStyle, textStyle, ...touchable}: UserLabelProps) {
  const chip = [styles.chip, containerStyle];
  const text = <Text style={[styles.text, textStyle]}>{label}</Text>;
  // A Touchable is announced as a button, so a chip without a press handler is a plain view. The
  // other touchable props, such as a test id, are dropped in that case.
  if (!touchable.onPress && !touchable.onLongPress) return <View style={chip}>{text}</View>;
  return (
    <Touchable {...touchable} style={chip}>
      {text}
    </Touchable>
  );
}

/**
 * By alignSelf the chip stays as wide as its text in a column, where it would stretch otherwise.
 * The line height follows the scaled size: 12 gives 14.4.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    borderRadius: 4,
    backgroundColor: Colors.primaryA50,
    paddingHorizontal: 4,
    paddingVertical: 2,
  },
  text: {
    ...Typography['12r'],
    lineHeight: scale(12) * 1.2,
    letterSpacing: -0.25,
    color: Colors.primaryA500,
  },
});
