import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {theme} from '@/theme';
import {glyphOf} from '@/theme/iconFont';

const ROW = glyphOf('ic-star').repeat(5);

/** Five stars that are filled up to a rating. They are two texts, since every card draws them. */
export const Stars = memo(function Stars({rating, size}: {rating: number; size: number}) {
  const filled = Math.min(Math.max(rating || 0, 0), 5);
  return (
    <View role="img" aria-label={`${filled} sao`} style={[styles.clip, {width: 5 * size}]}>
      <Row size={size} />
      <View style={[styles.clip, styles.over, {width: filled * size}]}>
        <Row size={size} isFilled />
      </View>
    </View>
  );
});

/** It stays as it is when a list draws another product into its card. */
const Row = memo(function Row({size, isFilled}: {size: number; isFilled?: boolean}) {
  const sized = {fontSize: size, lineHeight: size, width: 6 * size};
  return (
    <Text allowFontScaling={false} style={[styles.stars, isFilled && styles.filled, sized]}>
      {ROW}
    </Text>
  );
});

const styles = StyleSheet.create({
  clip: {overflow: 'hidden'},
  over: {position: 'absolute', top: 0, left: 0},
  stars: {fontFamily: 'icomoon', color: theme.EMPTY_COLOR},
  filled: {color: theme.STAR_COLOR},
});
