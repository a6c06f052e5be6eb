// What a buyer looks at first: the name, the price, what others think, and the shop's promises.
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {Picture} from '@/components/images/Picture';
import {LikeButton} from '@/components/products/LikeButton';
import {numberToNotation} from '@/components/products/numberToNotation';
import {priceText} from '@/components/products/price';
import {Stars} from '@/components/products/Stars';
import {useProductItem} from '@/components/products/useProductItem';
import {PROMOTION_TYPE} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';
import {type Engaging, section} from './section';
import {useLikeProduct} from './useLikeProduct';

/**
 * Scrolling is left to the parent, which owns the list; this section only reports that the count
 * of reviews was pressed.
 */
type ProductInfoProps = Engaging & {product: ProductRecord; onPressScrollToReview: () => void};

/**
 * The const assertion keeps each entry a pair, so that the label and the picture have their own
 * types when taken apart. The label is also the React key, so no two may be equal.
 */
const POLICIES = [
  ['100% chính hãng', require('@assets/imgs/products/policy_shield.webp')],
  ['Giao nhanh toàn quốc', require('@assets/imgs/products/policy_delivery.webp')],
  ['Đổi trả linh hoạt', require('@assets/imgs/products/policy_return.webp')],
] as const;

export const ProductInfo = memo(function ProductInfo({
  product,
  onPressScrollToReview,
  logEngagementEvent,
}: ProductInfoProps) {
  const {priceSale, priceStock, discountPercent} = useProductItem(product);
  const {isLiked, toggleLiked} = useLikeProduct(product);
  // Only a missing or null count becomes 10; a real 0 stays 0 and is handled in the next line.
  const votes = product.productVoteCount ?? 10;
  // Rounds the mean to one decimal by multiplying by 10 before the division and dividing by 10
  // after the rounding. A total of 100 over 23 votes gives 43.48, then 43, then 4.3; with both
  // figures missing it is 4.5. No votes gives 0 instead of a division by zero.
  const rating = votes > 0 ? Math.round(((product.productVoteTotal ?? 45) * 10) / votes) / 10 : 0;
  // The strip of a flash sale shows the prices itself.
  const isInFlashSale =
    product.promotions?.infoBestPrice?.promotionElement?.type === PROMOTION_TYPE.flashSale;

  // The event goes out before the toggle, so it is logged without regard to what the toggle does.
  function like() {
    logEngagementEvent('Like product');
    toggleLiked();
  }

  // The struck price and the percentage come only with a discount above 0; otherwise the sale
  // price stands alone. The brand uses a ternary because with && an empty name would be left in
  // the View as a bare string, which React Native does not allow outside a Text.
  return (
    <View style={styles.block}>
      <Text role="heading" style={section.title}>
        {product.name}
      </Text>
      {!isInFlashSale && (
        <View style={[section.row, styles.prices]}>
          <Text style={styles.price}>{priceText(priceSale)}</Text>
          {discountPercent > 0 && (
            <>
              <Text style={[section.struck, Typography['14r']]}>{priceText(priceStock)}</Text>
              <Text style={styles.discount}>{`-${discountPercent}%`}</Text>
            </>
          )}
        </View>
      )}
      {product.brand?.name ? (
        <Text style={[styles.note, styles.brand]}>
          Thương hiệu: <Text style={styles.link}>{product.brand.name}</Text>
        </Text>
      ) : null}
      <View style={[section.row, styles.figures]}>
        <Stars rating={rating} size={16} />
        <Button
          label={`${votes} đánh giá`}
          labelStyle={styles.link}
          onPress={onPressScrollToReview}
        />
        <View style={styles.separator} />
        <Text numberOfLines={1} style={[styles.note, section.fill]}>
          {`Đã bán ${numberToNotation(product.productBuy ?? 15)}`}
        </Text>
        <LikeButton size={24} isLike={isLiked} onPress={like} />
      </View>
      <Policy />
    </View>
  );
});

/**
 * Declared below the component that uses it, which works because it is looked up only at render,
 * when the whole module has run. It takes no props: the promises are the same for each product.
 */
const Policy = () => (
  <View style={styles.policies}>
    {POLICIES.map(([label, picture]) => (
      <View key={label} style={styles.policy}>
        <Picture source={picture} style={styles.policyPicture} />
        <Text style={styles.policyText}>{label}</Text>
      </View>
    ))}
  </View>
);

/**
 * The prices may wrap, so a long price moves the percentage to a second line instead of pushing it
 * off the screen. The policies and their texts may shrink, which lets three labels share a narrow
 * row of fixed height. The row of figures has a fixed height too, and there the sales text takes
 * the space that is left.
 */
const styles = StyleSheet.create({
  block: {paddingTop: 12, paddingHorizontal: 12, backgroundColor: Colors.white500},
  prices: {flexWrap: 'wrap', columnGap: 8, rowGap: 0, marginTop: 6},
  price: {...Typography['24b'], color: Colors.brandB},
  discount: {
    ...Typography['12b'],
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 4,
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  brand: {marginTop: 4},
  note: {...Typography['14r'], color: Colors.ink400},
  link: {...Typography['14r'], color: Colors.primaryA500},
  figures: {height: 40, gap: 8},
  separator: {width: 1, height: 14, backgroundColor: Colors.ink100},
  policies: {
    height: 32,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 6,
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
  },
  policy: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4},
  policyPicture: {width: 16, height: 16},
  policyText: {...Typography['10r'], flexShrink: 1, color: Colors.ink900},
});
