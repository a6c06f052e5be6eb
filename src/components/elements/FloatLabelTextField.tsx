import {memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {openKeyboard} from '@/platform/keyboard';
import {Colors, Typography} from '@/theme';
import {FloatingLabel} from './FloatingLabel';
import {FontIcon} from './FontIcon';

export type FloatLabelTextFieldHandle = {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  /** Empties the input. */
  clear(): void;
};

type FloatLabelTextFieldProps = Omit<TextInputProps, 'style' | 'onPress'> & {
  ref?: Ref<FloatLabelTextFieldHandle>;
  showFloatLabel?: boolean;
  hasError?: string | false;
  borderRadius?: number;
  activeColor?: string;
  inactiveColor?: string;
  errorColor?: string;
  /** Takes every tap in place of the input (pickers). */
  onPress?: () => void;
  /** Draws clear buttons, drop-down glyphs and the like inside the box, after the input. */
  inputAccessory?: () => ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/**
 * The field of forms. It holds its own text; a `value` that differs from it replaces it whenever
 * the caller hands in new inputs, and a caller without `value` leaves it alone.
 */
export const FloatLabelTextField = memo(function FloatLabelTextField(
  props: FloatLabelTextFieldProps,
) {
  const {
    ref,
    value,
    placeholder,
    showFloatLabel = false,
    hasError,
    borderRadius = 30,
    activeColor = Colors.brandA,
    inactiveColor = Colors.ink300,
    errorColor = Colors.red500,
    onChangeText,
    onFocus,
    onBlur,
    onPress,
    inputAccessory,
    wrapperStyle,
    boxStyle,
    inputStyle,
    ...settings
  } = props;
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useState(value ?? '');
  const [seen, setSeen] = useState(props);
  if (seen !== props) {
    setSeen(props);
    if (value !== undefined && value !== text) setText(value ?? '');
  }

  useImperativeHandle(ref, () => ({
    focus: () => openKeyboard(input.current),
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
    clear() {
      input.current?.clear();
      setText('');
    },
  }));
  const focus = usePressDebounce(() => openKeyboard(input.current), 500);
  const press = usePressDebounce(onPress);

  const textColor = hasError ? errorColor : Colors.ink900;
  const borderColor = hasError ? errorColor : isFocused ? activeColor : inactiveColor;

  return (
    <View style={[styles.column, wrapperStyle]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => focus()}
        style={[styles.touchRow, boxStyle]}
      >
        <View style={[styles.box, {borderRadius, borderColor}]}>
          {showFloatLabel && <FloatingLabel text={text ? placeholder : ''} color={textColor} />}
          <TextInput
            aria-label={placeholder}
            aria-invalid={Boolean(hasError)}
            placeholder={placeholder}
            placeholderTextColor={Colors.ink400}
            underlineColorAndroid="transparent"
            tabIndex={onPress ? -1 : 0}
            {...settings}
            ref={input}
            value={text}
            onChangeText={newText => {
              setText(newText);
              quietly(() => onChangeText?.(newText));
            }}
            onFocus={event => {
              setIsFocused(true);
              quietly(() => onFocus?.(event));
            }}
            onBlur={event => {
              setIsFocused(false);
              quietly(() => onBlur?.(event));
            }}
            style={[styles.input, {color: textColor}, inputStyle]}
          />
          {inputAccessory?.()}
        </View>
        {onPress && (
          <Touchable
            aria-label={[placeholder, text].filter(Boolean).join(', ')}
            activeOpacity={1}
            onPress={() => press()}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Pressable>
      {hasError ? (
        <View role="alert" style={styles.error}>
          <FontIcon name="ic-caution" size={16} color={errorColor} style={styles.caution} />
          <Text numberOfLines={3} style={styles.message}>
            {hasError}
          </Text>
        </View>
      ) : null}
    </View>
  );
});

/** The field's own change stands, whatever its caller makes of it. */
function quietly(tellCaller: () => void) {
  try {
    tellCaller();
  } catch {}
}

const styles = StyleSheet.create({
  column: {backgroundColor: Colors.white500, marginTop: 16},
  touchRow: {height: 50},
  box: {flex: 1, flexDirection: 'row', alignItems: 'center', borderWidth: 1},
  input: {
    ...Typography['16r'],
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 12,
    paddingVertical: 0,
    marginLeft: 5,
    // A browser's ring is drawn unless both are set.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: {width: '100%', flexDirection: 'row', alignItems: 'flex-start', marginTop: 8},
  caution: {marginRight: 8},
  message: {...Typography['12r'], color: Colors.red500, flexShrink: 1},
});
