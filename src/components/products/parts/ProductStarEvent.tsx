import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors, Typography} from '@/theme';
import {Stars} from '../Stars';

type ProductStarEventProps = {
  productVoteCount?: number | null;
  /** The sum of the stars of all ratings. */
  productVoteTotal?: number | null;
  starSize?: number;
  starStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The room that is kept when there are no ratings. */
  emptyMargin?: number;
};

/** The rating of a product, and how many have given one. */
export const ProductStarEvent = memo(function ProductStarEvent({
  productVoteCount,
  productVoteTotal,
  starSize = 12,
  starStyle,
  textStyle,
  emptyMargin = 8,
}: ProductStarEventProps) {
  if (!productVoteCount) return <View style={{marginBottom: emptyMargin}} />;
  const rating = Math.round(((productVoteTotal ?? 0) * 10) / productVoteCount) / 10;
  return (
    <View style={[styles.row, starStyle]}>
      <Stars rating={rating} size={starSize} />
      <Text style={[styles.count, textStyle]}>({productVoteCount})</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4},
  count: {...Typography['12r'], color: Colors.ink400},
});
