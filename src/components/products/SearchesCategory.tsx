/*
 * Draws one tile in a ranking of categories: a picture, the rank on a ribbon over it, the name and
 * the number sold. The tile does no navigation of its own. A tap passes through the debounced
 * press and hands the category and its index to the parent's `onPress`.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import type {Category} from '@/api/shop/catalogueRecords';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {LinkedPicture} from './LinkedPicture';
import {numberToNotation} from './numberToNotation';
import {Ribbon} from './Ribbon';

type SearchesCategoryProps = {
  category: Category;
  /** Counts from 0. */
  index: number;
  /**
   * Both this and `style` should keep their identity between renders, since `memo` compares props
   * shallowly and a new function or object redraws the tile.
   */
  onPress: (category: Category, index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** One of the most searched categories, with its rank. */
export const SearchesCategory = memo(function SearchesCategory({
  category,
  index,
  onPress,
  style,
}: SearchesCategoryProps) {
  const press = usePressDebounce(() => onPress(category, index));
  // The rank is `index + 1`, so index 0 shows 1. A category without `productBuy` shows a count of
  // 0.
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.tile, style]}>
      <LinkedPicture url={category.image} style={styles.picture} />
      <Ribbon style={styles.ribbon}>
        <Text allowFontScaling={false} style={styles.rank}>
          {index + 1}
        </Text>
      </Ribbon>
      <Text numberOfLines={2} style={styles.name}>
        {category.name}
      </Text>
      <Text numberOfLines={1} style={styles.sold}>
        {`${numberToNotation(category.productBuy ?? 0)} Đã bán`}
      </Text>
    </Touchable>
  );
});

/**
 * The picture is as wide as the tile, and `overflow` clips it to the rounded corners. `flexGrow`
 * on the name pushes the number sold to the bottom, so tiles of equal height line up whether a
 * name takes one line or two.
 */
const styles = StyleSheet.create({
  tile: {
    width: 108,
    minHeight: 162,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.white500,
    boxShadow: `0 0 0 1px ${Colors.ink50}`,
  },
  picture: {width: 108, height: 108},
  ribbon: {top: 2, left: 2},
  rank: {...Typography['16b'], color: Colors.white500},
  name: {
    ...Typography['12m'],
    flexGrow: 1,
    paddingTop: 4,
    paddingHorizontal: 6,
    color: Colors.ink900,
  },
  sold: {...Typography['10r'], paddingHorizontal: 6, paddingBottom: 4, color: Colors.ink400},
});
