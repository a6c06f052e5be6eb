/*
 * Draws a round button in the upper right corner, 12 points below the top inset so that it keeps
 * clear of a notch or status bar. What closing means is left to the parent's onPress.
 */
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Button} from '@/components/elements/Button';
import {theme} from '@/theme';

type CloseButtonProps = {iconSize: number; onPress: () => void};

/** Closes a picture or a video shown over the screens. */
export const CloseButton = ({iconSize, onPress}: CloseButtonProps) => (
  <Button
    icon="ic-close"
    iconSize={iconSize}
    iconColor={theme.PRIMARY_TEXT_COLOR}
    onPress={onPress}
    style={[styles.circle, {top: useSafeAreaInsets().top + 12}]}
  />
);

/**
 * The radius is half of the side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    right: 12,
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: theme.LIGHT_COLOR,
  },
});
