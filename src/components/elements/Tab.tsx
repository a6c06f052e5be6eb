/*
 * Draws one tab of a row and leaves the choice of the active one to its parent, which passes
 * isActive and hears of presses and of the layout. A tab shows either its title, in a colour that
 * follows isActive, or the children it is given. The underline is drawn over either of them.
 */
import type {ReactNode} from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';

export type TabItem = {title?: string};

type TabProps = TabItem & {
  /**
   * It colours the title and is told to screen readers. Children get no styling from it and have
   * to show the state themselves.
   */
  isActive: boolean;
  /**
   * Independent of isActive: a parent that wants the line under the active tab alone has to pass
   * it for that tab alone.
   */
  hasUnderline: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  /** The tab's own drawing; without it the title shows, and taps are debounced. */
  children?: ReactNode;
};

export function Tab({
  title,
  isActive,
  hasUnderline,
  style,
  textStyle,
  underlineStyle,
  onPress,
  onLayout,
  children,
}: TabProps) {
  // The hook is called for drawn tabs too, since hooks must run in the same order at each render.
  const press = usePressDebounce(onPress);
  // Only undefined counts as no drawing. With null as children the tab shows neither a title nor
  // anything else but its underline.
  const isDrawn = children !== undefined;
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      activeOpacity={isDrawn ? 0.9 : 0.8}
      onPress={isDrawn ? onPress : () => press()}
      onLayout={onLayout}
      style={[styles.tab, style]}
    >
      {isDrawn ? (
        children
      ) : (
        <Text style={[styles.title, isActive && styles.activeTitle, textStyle]}>{title}</Text>
      )}
      {hasUnderline && <View style={[styles.underline, underlineStyle]} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {alignItems: 'center', justifyContent: 'center'},
  title: {
    ...Typography['16r'],
    color: Colors.ink400,
    textAlign: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  activeTitle: {color: Colors.ink900},
  underline: {
    position: 'absolute',
    bottom: 4,
    width: 48,
    height: 1.5,
    backgroundColor: Colors.brandB,
  },
});
