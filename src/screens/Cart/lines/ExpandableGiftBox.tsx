/*
 * Draws a header with the total worth of a cart line's gifts and, once it is tapped open, one row
 * for each gift. The worth is summed anew on each drawing from the gifts passed in, while the open
 * state lives here and starts closed. Nothing goes back to the cart from here.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CartGifts} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Thumbnail} from '@/components/images/Thumbnail';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isNullOrEmpty} from '@/utils/validators';

const BLUE = '#0198E0';

/** What the gifts of a line are worth; a tap lists them. */
export function ExpandableGiftBox({gifts}: {gifts?: CartGifts | null}) {
  const [expanded, setExpanded] = useState(false);
  const toggleExpansion = usePressDebounce(() => setExpanded(!expanded));
  // This return has to stay below the two hooks: React needs the same hooks in the same order on
  // each drawing, also when the gifts come or go between two of them.
  if (isNullOrEmpty(gifts)) return null;
  // The gifts can pass the check above and still hold no items. The header then shows a worth of 0
  // and opens to no rows.
  const items = listOf(gifts?.gifts?.productGift?.item);
  // Price times count, summed: two pieces at 50000 and one at 20000 give 120000. A gift without a
  // price or a count adds 0 instead of turning the sum into NaN.
  const worth = items.reduce((sum, one) => sum + (one.originPrice ?? 0) * (one.numberItem ?? 0), 0);

  return (
    <View style={styles.box}>
      <Touchable aria-expanded={expanded} onPress={() => toggleExpansion()} style={styles.header}>
        <Icon source={IconAssets.gif} width={20} height={20} fill={BLUE} />
        <Text style={styles.worth}>{`Quà tặng trị giá ${priceText(worth)}`}</Text>
        <FontIcon name={expanded ? 'ic-chevron-up' : 'ic-chevron-down'} size={16} color={BLUE} />
      </Touchable>
      {expanded &&
        items.map(({id, name, image, numberItem}) => (
          <View key={id} style={styles.gift}>
            <Thumbnail uri={image} size={40} />
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text style={styles.count}>{`x${numberItem ?? 0}`}</Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {marginTop: 8, borderTopWidth: 1, borderTopColor: Colors.ink50},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 10, paddingBottom: 2},
  worth: {...Typography['12m'], flex: 1, color: BLUE},
  gift: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    padding: 6,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
  },
  name: {...Typography['12r'], flex: 1, color: Colors.ink900},
  count: {...Typography['12m'], color: Colors.ink400},
});
