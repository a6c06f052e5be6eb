/*
 * Wraps the shared `Button` in a full-width look with a chevron, letting the caller's styles
 * override its own because they come later in each style array.
 */
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

type ButtonSeeMoreProps = {
  label: string;
  onPressSeeMore?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Separate from `labelStyle`: a caller that recolours the label must set this too, or the
   * chevron keeps the default colour.
   */
  iconColor?: string;
};

/** The wide button under a section, which leads to all that the section has. */
export const ButtonSeeMore = ({
  label,
  onPressSeeMore,
  containerStyles,
  labelStyle,
  iconColor = Colors.brandB,
}: ButtonSeeMoreProps) => (
  <Button
    label={label}
    icon="ic-chevron-right"
    iconSize={16}
    iconColor={iconColor}
    onPress={onPressSeeMore}
    hitSlop={{}}
    style={[styles.button, containerStyles]}
    labelStyle={[styles.label, labelStyle]}
  />
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row-reverse',
    width: '100%',
    minHeight: 44,
    backgroundColor: Colors.white500,
  },
  label: {...Typography['14m'], marginRight: 4, color: Colors.brandB},
});
