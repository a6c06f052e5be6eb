/*
 * Wraps ActionButton with the colours and measures of the main button, filled or outlined. Props
 * of the caller are spread after the default colour and text style and so replace them, whereas
 * style is merged last, key by key. That is how BoxPayment squares the corners and keeps the
 * height of 48.
 */
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Colors, Typography} from '@/theme';

type MainButtonProps = ComponentProps<typeof ActionButton> & {isOutlined?: boolean};

/** The call to action on the way from the cart to the order. */
export const MainButton = ({isOutlined, style, ...button}: MainButtonProps) => (
  <ActionButton
    enabledColor={isOutlined ? Colors.white500 : Colors.primaryA500}
    textStyle={[Typography['14b'], isOutlined && styles.outlinedText]}
    {...button}
    style={[styles.button, isOutlined && styles.outlined, style]}
  />
);

const styles = StyleSheet.create({
  button: {width: 'auto', height: 48, marginTop: 0, borderRadius: 6},
  outlined: {borderWidth: 1, borderColor: Colors.primaryA500},
  outlinedText: {color: Colors.primaryA500},
});
