import {type ComponentProps, memo} from 'react';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {Colors} from '@/theme';
import {type GlyphName, glyphOf} from '@/theme/iconFont';

type FontIconProps = {
  name: GlyphName;
  size?: number;
  color?: string;
  /** Of the wrapper and of the glyph; both may be animated. */
  style?: ComponentProps<typeof Animated.View>['style'];
  iconStyle?: ComponentProps<typeof Animated.Text>['style'];
};

/** One glyph of the icon font. */
export const FontIcon = memo(function FontIcon({
  name,
  size = 24,
  color = Colors.ink900,
  style,
  iconStyle,
}: FontIconProps) {
  return (
    <Animated.View aria-hidden style={[styles.wrapper, style]}>
      <Animated.Text
        allowFontScaling={false}
        selectable={false}
        style={[styles.glyph, {fontSize: size, lineHeight: size, color}, iconStyle]}
      >
        {glyphOf(name)}
      </Animated.Text>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  wrapper: {alignItems: 'center', justifyContent: 'center', overflow: 'visible'},
  glyph: {fontFamily: 'icomoon', fontWeight: 'normal'},
});
