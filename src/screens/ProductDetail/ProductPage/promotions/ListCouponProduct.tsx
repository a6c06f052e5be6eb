// The coupons that apply to a product, in a row of cards.
import {Image} from 'expo-image';
import {memo} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CouponRecord} from '@/api/cart/records';
import type {Id} from '@/api/records';
import {useProductCoupons} from '@/api/shop/productQueries';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useGradualCount} from '@/components/hooks/useGradualCount';
import {discountSentence, expiryLine} from '@/components/products/Voucher/couponTexts';
import {pushToProductDetail} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';

/**
 * Shared by the cards and the loading row, so that both take the same room.
 */
const CARD_HEIGHT = 80;

export const ListCouponProduct = memo(function ListCouponProduct({id}: {id: Id}) {
  // Without data the list is empty, so once loading is over the row is left out, whether there are
  // no coupons or the request failed.
  const {data: coupons = [], isLoading} = useProductCoupons(id);
  // Caps how many cards are drawn, so a long list need not be mounted in one go. The hook stands
  // above the early returns because hooks must run on every render.
  const count = useGradualCount(coupons.length, 20);
  if (isLoading) return <ProgressBar style={[styles.row, styles.loading]} />;
  if (coupons.length === 0) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.cards}
    >
      {coupons.slice(0, count).map(coupon => (
        <ListCouponItem key={coupon.id} item={coupon} />
      ))}
    </ScrollView>
  );
});

/** A coupon that names no place is good for this product too. */
function goWhereUsable({redirect}: CouponRecord) {
  // A landing page or product without an id is opened with 0, and a missing name gives an empty
  // title.
  if (redirect?.type === 'landingPage') {
    openTitled(Screens.LandingPage, redirect.name ?? '', {pageId: redirect.id ?? 0});
  } else if (redirect?.type === 'product') {
    pushToProductDetail(redirect.id ?? 0);
  } else {
    // Reached with no `redirect` at all and with any type other than the two above. The message
    // tells the buyer to pick the coupon when ordering.
    showAlert({
      title: 'Thông báo',
      message: 'Bạn hãy chọn ưu đãi này ở mục "Chọn voucher" khi đặt hàng.',
    });
  }
}

/**
 * `memo` keeps the cards already shown from being drawn again each time the gradual count lets in
 * more.
 */
const ListCouponItem = memo(function ListCouponItem({item}: {item: CouponRecord}) {
  // The result is not read. The call can only serve to draw the card again, which `memo` would
  // prevent while the coupon stays the same, and `expiryLine` is worked out anew on each drawing.
  useToday();
  // When this is empty the clock is left out, but the text element stays: it takes the free width
  // and so keeps the button at the right end.
  const expiry = expiryLine(item.endTime);
  return (
    <View role="group" aria-label={item.name ?? undefined} style={styles.card}>
      <Image
        source={require('@assets/imgs/products/img_new_coupon.webp')}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
      <Text numberOfLines={2} style={styles.discount}>
        {discountSentence(item)}
      </Text>
      <View style={styles.footer}>
        {expiry ? <FontIcon name="ic-time" size={12} color={Colors.red700} /> : null}
        <Text numberOfLines={1} style={styles.expiry}>
          {expiry}
        </Text>
        <Button
          label="Dùng ngay"
          onPress={() => goWhereUsable(item)}
          style={styles.use}
          labelStyle={styles.useText}
        />
      </View>
    </View>
  );
});

/**
 * The loading row is 80 + 12 = 92 high, the least height of a card plus the padding below, so the
 * page does not jump when cards of that height arrive. In a card `discount` grows to fill spare
 * height and holds the footer at the bottom.
 */
const styles = StyleSheet.create({
  row: {flexGrow: 0, backgroundColor: Colors.white500},
  loading: {height: CARD_HEIGHT + 12},
  cards: {gap: 8, paddingHorizontal: 12, paddingBottom: 12},
  card: {width: 216, minHeight: CARD_HEIGHT, paddingVertical: 8, paddingLeft: 16, paddingRight: 14},
  name: {...Typography['12b'], color: Colors.red700},
  discount: {...Typography['10r'], flexGrow: 1, color: Colors.ink900},
  footer: {flexDirection: 'row', alignItems: 'center', gap: 3},
  expiry: {...Typography['10r'], flex: 1, color: Colors.red700},
  use: {height: 20, paddingHorizontal: 8, borderRadius: 10, backgroundColor: Colors.brandB},
  useText: {...Typography['10m'], color: Colors.white500},
});
