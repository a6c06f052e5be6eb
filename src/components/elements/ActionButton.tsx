/*
 * Draws a wide button that shows its title or, while loading, a progress bar, and sends presses
 * through a debounce. Both `disabled` and `loading` block presses, but just `disabled` changes the
 * colour.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {ProgressBar} from './ProgressBar';

type ActionButtonProps = {
  /**
   * Also the name for screen readers, so the button keeps it while the progress bar stands in for
   * the text.
   */
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  disabledColor?: string;
  /**
   * The background while loading too, unless the button is also disabled.
   */
  enabledColor?: string;
  loading?: boolean;
  /**
   * Applied last, so it can replace the default width, height, margin and even the background.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The call to action of forms, cards and dialogs. */
export const ActionButton = memo(function ActionButton({
  title,
  onPress,
  disabled = false,
  disabledColor = Colors.ink300,
  enabledColor = Colors.primaryB300,
  loading = false,
  style,
  textStyle,
}: ActionButtonProps) {
  // Called below without the press event, since `onPress` takes no arguments.
  const press = usePressDebounce(onPress);
  return (
    <Touchable
      aria-label={title}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={() => press()}
      style={[styles.button, {backgroundColor: disabled ? disabledColor : enabledColor}, style]}
    >
      {loading ? (
        <ProgressBar color={Colors.white500} />
      ) : (
        <Text adjustsFontSizeToFit numberOfLines={2} style={[styles.title, textStyle]}>
          {title}
        </Text>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 44,
    marginTop: 32,
    borderRadius: 23,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {...Typography['12b'], lineHeight: 21, color: Colors.white500, textAlign: 'center'},
});
