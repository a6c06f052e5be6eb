import {type ComponentProps, memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Colors} from '@/theme';
import {type GlyphName, glyphOf} from '@/theme/iconFont';

type FontIconProps = {
  name: GlyphName;
  size?: number;
  color?: string;
  /** The styles of the wrapper and of the glyph. */
  style?: ComponentProps<typeof Animated.View>['style'];
  iconStyle?: ComponentProps<typeof Animated.Text>['style'];
  /** Lets both styles be animated, which makes an icon dearer to draw. */
  isAnimated?: boolean;
};

const STILL = {View, Text} as unknown as Pick<typeof Animated, 'View' | 'Text'>;

/** One glyph of the icon font. */
export const FontIcon = memo(function FontIcon({
  name,
  size = 24,
  color = Colors.ink900,
  style,
  iconStyle,
  isAnimated,
}: FontIconProps) {
  const {View: Wrapper, Text: Glyph} = isAnimated ? Animated : STILL;
  return (
    <Wrapper aria-hidden style={[styles.wrapper, style]}>
      <Glyph
        allowFontScaling={false}
        selectable={false}
        style={[styles.glyph, {fontSize: size, lineHeight: size, color}, iconStyle]}
      >
        {glyphOf(name)}
      </Glyph>
    </Wrapper>
  );
});

const styles = StyleSheet.create({
  wrapper: {alignItems: 'center', justifyContent: 'center', overflow: 'visible'},
  glyph: {fontFamily: 'icomoon', fontWeight: 'normal'},
});
