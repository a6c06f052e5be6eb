/*
 * Lays out children, an icon and a label in one row, each of them optional, inside a touchable
 * that debounces its presses. The same props also settle what a screen reader says, so an icon
 * alone can still have a name.
 */
import {memo, type ReactNode} from 'react';
import {
  type Insets,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import type {GlyphName} from '@/theme/iconFont';
import {FontIcon} from './FontIcon';
import {glyphMeanings} from './glyphMeanings';

type ButtonProps = {
  onPress?: () => void;
  icon?: GlyphName;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * Stands to the right of the icon, which then gets a margin of 4. Without a label the icon has
   * no margin and stays centred.
   */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  /**
   * Drawn before the icon and the label.
   */
  children?: ReactNode;
  /** What a screen reader says; by default the label, else the meaning of the icon. */
  'aria-label'?: string;
  'aria-pressed'?: boolean;
};

/**
 * Widens the touch area without changing the layout: a bare icon of 24 can be pressed within 40 by
 * 40.
 */
const REACH: Insets = {top: 8, right: 8, bottom: 8, left: 8};

/** The light button for icons and short labels in headers, toolbars and rows. */
export const Button = memo(function Button({
  onPress,
  icon,
  iconSize = 24,
  iconColor = Colors.ink900,
  iconStyle,
  label,
  labelStyle,
  disabled = false,
  hitSlop = REACH,
  style,
  children,
  ...state
}: ButtonProps) {
  // `state` holds the aria props that the caller gave. They are spread after the default name, so
  // that a given `aria-label` replaces it.
  const press = usePressDebounce(onPress);
  return (
    <Touchable
      aria-label={label ?? (icon && glyphMeanings[icon])}
      {...state}
      disabled={disabled}
      onPress={() => press()}
      hitSlop={hitSlop}
      activeOpacity={0.85}
      style={[styles.row, style]}
    >
      {children}
      {icon ? (
        <FontIcon
          name={icon}
          size={iconSize}
          color={iconColor}
          style={label ? [styles.gap, iconStyle] : iconStyle}
        />
      ) : null}
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  gap: {marginRight: 4},
  label: {...Typography['12b'], color: Colors.ink900},
});
