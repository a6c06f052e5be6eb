import {Image} from 'expo-image';
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {formatNumber} from '@/utils/numbers';
import {isLink} from '@/utils/validators';
import {numberToNotation} from './numberToNotation';
import {type ProductInPost, type ProductPlace, useOpenProduct} from './useOpenProduct';
import {useProductItem} from './useProductItem';

export type {ProductInPost} from './useOpenProduct';

type PostProductItemProps = ProductPlace & {
  product: ProductInPost;
  /** Its place among the post's products. */
  index: number;
  style?: StyleProp<ViewStyle>;
};

const priceText = (price: number) => `${formatNumber(price, 0)}đ`;

/** A product linked in a post. */
export const PostProductItem = memo(function PostProductItem({
  product,
  index,
  listName,
  postId,
  analyticsTraits,
  onPressItem,
  style,
}: PostProductItemProps) {
  const {image, priceSale, priceStock, discountPercent} = useProductItem(product);
  const open = useOpenProduct({listName, postId, analyticsTraits, onPressItem});
  const press = usePressDebounce(() => open(product, index));
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.card, style]}>
      <Image source={isLink(image) ? {uri: image} : null} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
        <View style={styles.row}>
          <Text style={styles.price}>{priceText(priceSale)}</Text>
          {discountPercent > 0 && <Text style={styles.discount}>-{discountPercent}%</Text>}
        </View>
        <Text style={styles.struck}>{priceText(priceStock)}</Text>
        <View style={[styles.row, styles.foot]}>
          <Text numberOfLines={1} style={styles.sold}>
            {product.productBuy ? `(Đã bán ${numberToNotation(product.productBuy)})` : ''}
          </Text>
          <View style={styles.button}>
            <Text style={styles.buy}>Mua ngay</Text>
          </View>
        </View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  picture: {width: 98, height: 98, borderRadius: 8, backgroundColor: Colors.ink50},
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  // Cards side by side are of one height.
  name: {...Typography['14r'], minHeight: 2 * Typography['14r'].lineHeight, color: Colors.ink900},
  row: {flexDirection: 'row', alignItems: 'center'},
  price: {...Typography['14b'], color: Colors.brandB},
  discount: {
    ...Typography['10b'],
    marginLeft: 8,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.brandB,
    backgroundColor: Colors.primaryB50,
  },
  struck: {...Typography['12r'], color: Colors.ink400, textDecorationLine: 'line-through'},
  foot: {marginTop: 'auto'},
  sold: {...Typography['10r'], flex: 1, color: Colors.ink400},
  button: {
    minWidth: 76,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.brandB,
  },
  buy: {...Typography['12m'], color: Colors.white500},
});
