/*
 * Draws one product of a video post as a small card with its picture, prices and number of buyers,
 * and opens the product on a press. The press first reports the choice with the post and the
 * index, then navigates with the same traits, so both steps speak of the same list.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {getBestPrice, type ListTraits} from '@/analytics/records';
import type {PostProduct, PostRecord} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {priceText} from '@/components/products/price';
import {pushToProductDetail} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {reportChosenProduct} from './reports';

type ListProductItemProps = {
  data: PostProduct;
  index: number;
  postId: number;
  post: PostRecord;
  analyticsTraits: ListTraits;
  style?: StyleProp<ViewStyle>;
};

/**
 * `images` is either one string or a list of records, of which the first counts. A missing or
 * empty list gives undefined.
 */
const pictureOf = ({images}: PostProduct) =>
  typeof images === 'string' ? images : images?.[0]?.url;

/**
 * `memo` compares the props by identity, so the card is spared a render only while the parent
 * passes the same product, post, traits and style objects.
 */
export const ListProductItem = memo(function ListProductItem({
  data,
  index,
  postId,
  post,
  analyticsTraits,
  style,
}: ListProductItemProps) {
  const press = usePressDebounce(() => {
    reportChosenProduct({post, product: data, index, traits: analyticsTraits});
    // The post is named as referrer only together with a user: with a `referId` of 12 and a
    // `postId` of 903 both are sent, without a `referId` the post is left out too. A failed
    // opening is swallowed, so it causes no unhandled rejection.
    pushToProductDetail(data.id, {
      referUserId: data.referId,
      referPostId: data.referId ? postId : undefined,
      analyticsTraits,
    })?.catch(() => {});
  });
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.card, style]}>
      <Image source={pictureOf(data)} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {priceText(getBestPrice(data))}
          {'  '}
          <Text style={styles.market}>{priceText(data.priceMarket ?? data.price)}</Text>
        </Text>
        <Text style={styles.count}>{`(${data.productBuy ?? 0} đã mua) `}</Text>
      </View>
      <View style={styles.button}>
        <Text style={styles.buy}>Mua ngay</Text>
      </View>
    </Touchable>
  );
});

/**
 * The height of 77 less the padding of 8 on both sides leaves 61 for the picture of 60. The button
 * lies over the lower right corner and takes no width from the texts. The caller's style comes
 * after `card` and can replace its width.
 */
const styles = StyleSheet.create({
  card: {
    width: 289,
    height: 77,
    padding: 8,
    flexDirection: 'row',
    borderRadius: 6,
    backgroundColor: Colors.white500,
  },
  picture: {
    width: 60,
    height: 60,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 4,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 8},
  name: {...Typography['12r'], color: '#333333'},
  price: {...Typography['14m'], color: '#FF1400'},
  market: {...Typography['12m'], color: '#828282', textDecorationLine: 'line-through'},
  count: {...Typography['10r'], color: Colors.ink400},
  button: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    height: 25,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#FD5E79',
  },
  buy: {...Typography['12m'], color: Colors.white500},
});
