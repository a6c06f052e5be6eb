/*
 * Lists the lines of a cart, each with its picture, name, quantity and price. One or two lines are
 * laid out as plain rows that take the height they need. A longer cart goes into a list of limited
 * height that scrolls by itself, and an empty one draws nothing. Both ways use the same row
 * component, so a change to the row shows in both.
 */
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {Image} from '@/components/images/Image';
import {priceText} from '@/components/products/price';
import type {CartLine} from '@/store/feed/reminder';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

/** More lines than this scroll in a list of their own. */
const FEW = 2;
/**
 * Rows in the first render and in each batch after it. A row is at least 76 high, 60 for the
 * picture and 16 of padding, so where `scale` leaves 215 as it is, fewer than three rows are in
 * view and the first four fill the list.
 */
const BATCH = 4;

/** What waits in the cart. */
export function CartVoucherProducts({products}: {products?: readonly CartLine[] | null}) {
  // The type is no guarantee at run time: anything but an array would fail at `map`, so it counts
  // as an empty cart.
  if (!Array.isArray(products) || products.length === 0) return null;
  if (products.length <= FEW) {
    return products.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line of the cart has no id
      <CartVoucherProductItem key={index} data={line} />
    ));
  }
  // Android needs `nestedScrollEnabled` to scroll a list within another one. The separator comes
  // between rows only, so the footer draws the same line after the last.
  return (
    <FlatList
      bounces={false}
      nestedScrollEnabled
      data={products}
      keyExtractor={(_line, index) => String(index)}
      initialNumToRender={BATCH}
      maxToRenderPerBatch={BATCH}
      updateCellsBatchingPeriod={10}
      ItemSeparatorComponent={Line}
      ListFooterComponent={Line}
      renderItem={({item}) => <CartVoucherProductItem data={item} />}
      style={styles.list}
    />
  );
}

const Line = () => <View style={styles.line} />;

/**
 * A source that is no link becomes null, yet the picture keeps its size and border, so the texts
 * of all rows stay in one column. A missing quantity is shown as 0.
 */
const CartVoucherProductItem = ({data}: {data: CartLine}) => (
  <View style={styles.row}>
    <Image source={isLink(data.image) ? {uri: data.image} : null} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {data.name}
      </Text>
      <View style={styles.amounts}>
        <Text style={styles.quantity}>{`${data.quantity ?? 0} sản phẩm`}</Text>
        <Text style={styles.price}>{priceText(data.price)}</Text>
      </View>
    </View>
  </View>
);

/**
 * `minWidth: 0` lets the texts shrink beside the picture, so a long name is cut after two lines
 * instead of widening the row.
 */
const styles = StyleSheet.create({
  list: {maxHeight: scale(215)},
  line: {height: StyleSheet.hairlineWidth, backgroundColor: Colors.ink100},
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8},
  picture: {
    width: 60,
    height: 60,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  name: {...Typography['14r'], color: Colors.ink900},
  amounts: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: 4,
  },
  quantity: {...Typography['12r'], color: Colors.ink400},
  price: {...Typography['14m'], color: Colors.ink900},
});
