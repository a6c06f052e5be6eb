// Tells how many options a product has, and previews those of the first group.
import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {listOf} from '@/api/records';
import type {ProductVariantMatrix} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {Colors, Typography} from '@/theme';
import {section} from './section';

type ProductSelectVariantProps = {
  /**
   * May be missing or null while the variants load, and then nothing is drawn.
   */
  data?: ProductVariantMatrix | null;
  onPressVariant: (action: string) => void;
};

/**
 * Both the number of tiles shown and the divisor for their width.
 */
const TILES = 6;

export const ProductSelectVariant = memo(function ProductSelectVariant({
  data,
  onPressVariant,
}: ProductSelectVariantProps) {
  // A width of 392 gives (392 - 32) / 6 - 8 = 52. Six tiles and the five gaps of 8 between them
  // then take 312 + 40 = 352, which is the width less 40.
  const side = (useWindowDimensions().width - 32) / TILES - 8;
  const groups = listOf(data?.variant).map(group => ({
    name: group?.name ?? '',
    items: listOf(group?.items),
  }));
  // Stands after the hook above, which must run on each render, whether or not there are groups.
  if (!groups[0]) return null;

  // An empty array adds nothing to a flatMap, so groups without items drop out of the heading.
  const counts = groups.flatMap(({name, items}) => (items.length ? `${items.length} ${name}` : []));
  const {items} = groups[0];
  // The first item decides for the whole row between pictures and names, so the two are not mixed.
  const hasPictures = Boolean(items[0]?.image);
  // The last tile counts itself among the rest, as its own item is covered: of 9 items five are
  // plain to see, and the sixth tile says +4.
  const more = `+${items.length - (TILES - 1)}`;
  const square = {width: side, height: side, borderRadius: 6};

  // The whole box is a single press target; the tiles only preview, and pressing one does not
  // choose it.
  return (
    <Touchable
      onPress={() => onPressVariant('View product variants')}
      style={[section.box, styles.box]}
    >
      <View style={section.row}>
        <Text style={styles.heading}>
          CHỌN LOẠI HÀNG <Text style={styles.counts}>{`(${counts.join(', ')})`}</Text>
        </Text>
        <FontIcon name="ic-chevron-right" size={18} color={Colors.ink400} />
      </View>
      <View style={styles.tiles}>
        {items.slice(0, TILES).map(({id, name, image}, index) => (
          <View key={id} style={[styles.tile, square]}>
            {hasPictures ? (
              <LinkedPicture url={image} style={square} />
            ) : (
              <Text numberOfLines={2} style={styles.name}>
                {index === TILES - 1 ? more : name}
              </Text>
            )}
            {hasPictures && index === TILES - 1 && items.length > TILES && (
              <View style={section.veil}>
                <Text style={section.veilText}>{more}</Text>
              </View>
            )}
          </View>
        ))}
      </View>
    </Touchable>
  );
});

/**
 * The gap between the tiles is the 8 taken off in the width of a tile, so change both together.
 */
const styles = StyleSheet.create({
  box: {gap: 8, padding: 12},
  heading: {...Typography['14m'], flex: 1, color: Colors.ink900},
  counts: {...Typography['14r'], color: Colors.ink400},
  tiles: {flexDirection: 'row', gap: 8},
  tile: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.gray6},
  name: {...Typography['12r'], textAlign: 'center', color: Colors.ink900},
});
