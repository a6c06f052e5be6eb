import type {KeyboardEvent} from 'react';
import {type Insets, StyleSheet, type TextProps, View} from 'react-native';

/** A browser's touchable ignores `hitSlop`; a clear child that reaches beyond it takes those taps. */
export function HitArea({hitSlop}: {hitSlop: Insets | number}) {
  const slop =
    typeof hitSlop === 'number'
      ? {top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop}
      : hitSlop;
  const reach = {
    top: -(slop.top ?? 0),
    right: -(slop.right ?? 0),
    bottom: -(slop.bottom ?? 0),
    left: -(slop.left ?? 0),
  };
  return <View style={[styles.area, reach]} />;
}

/** A browser's touchable answers the space key only as a button; check boxes and tabs need it too. */
export const spaceKeyPress = (onPress: ((event: never) => void) | null | undefined) => ({
  onKeyDown(event: KeyboardEvent) {
    const role = event.currentTarget.getAttribute('role');
    if (event.key !== ' ' || event.target !== event.currentTarget || role === 'button') return;
    event.preventDefault();
    if (!event.repeat) onPress?.(event as never);
  },
});

/** Set on a view: the enter key presses the links among its texts, which listen to clicks alone. */
export const enterKeyLinks = {
  onKeyDown({key, target}: KeyboardEvent) {
    const isLink = target instanceof HTMLElement && target.getAttribute('role') === 'link';
    if (key === 'Enter' && isLink) target.click();
  },
};

/** Set on a text with `onPress`: the keyboard reaches it, and presses nothing around it. */
export const textLink = {
  role: 'link',
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== 'Enter') return;
    event.stopPropagation();
    event.currentTarget.click();
  },
} as TextProps;

const styles = StyleSheet.create({area: {position: 'absolute'}});
