/*
 * Draws a product as a wide card: picture, price and stars, then three counters with a buy button
 * beside them, and the deal and gifts below. Tapping the card reports the selection and opens the
 * product. The button does the same, except on Android phones, where it starts the quick purchase
 * from `useQuickBuy`. `saleOf` supplies the price texts and decides whether the sale ribbon can
 * appear.
 */
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useAnalytics} from '@/analytics';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Constants, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {scale} from '@/utils/scaling';
import {LinkedPicture} from '../LinkedPicture';
import {ProductStarEvent, SaleContent} from '../parts';
import {Ribbon} from '../Ribbon';
import {type CardPlace, openDetail, selectionOf} from '../selection';
import {Hints} from './Hints';
import {saleOf} from './saleOf';
import {useQuickBuy} from './useQuickBuy';

/**
 * Fields of `CardPlace` are gathered by `...place` and reach the event, the opened page and the
 * quick purchase. A prop meant only for drawing has to be destructured by name to stay out of
 * them.
 */
type HorizontalCourseItemProps = CardPlace & {
  data: ProductRecord;
  /**
   * Hides just the ribbon. `SaleContent` still receives the same sale figures.
   */
  hideDiscountBadge?: boolean;
  /** Drawn over the card. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const SALE_PICTURE = require('@assets/imgs/ecommerce/image_sale.webp');

/** The wide card of courses and rankings, with counters and a button to buy. */
export const HorizontalCourseItem = memo(function HorizontalCourseItem({
  data,
  hideDiscountBadge,
  children,
  style,
  ...place
}: HorizontalCourseItemProps) {
  const analytics = useAnalytics();
  const sale = saleOf(data);
  // Called on every platform, since a hook can't depend on a condition. Only the choice of the
  // button's handler does.
  const quickBuy = useQuickBuy(data, place);
  // One debounced function serves the card, the hints and, outside Android phones, the button, so
  // a quick burst across them goes through the same guard.
  const press = usePressDebounce(() => {
    analytics.product('select_item', selectionOf(data, place));
    openDetail(data, place);
  });
  // The inner `View` ends above the hints, so the button's `bottom: 0` puts it level with the
  // counters however tall the hints are. The hints repeat the card's link for touch only: they are
  // kept from screen readers and from the tab order, which leaves a single link to announce.
  return (
    <View style={[styles.card, style]}>
      <View>
        <Touchable role="link" onPress={() => press()} style={styles.content}>
          <View style={styles.row}>
            <LinkedPicture url={imagesOf(data)[0]} style={styles.picture} />
            <View style={styles.texts}>
              <SaleContent {...sale} noDiscountMargin={19} />
              <ProductStarEvent
                productVoteCount={data.productVoteCount}
                productVoteTotal={data.productVoteTotal}
                starSize={16}
                emptyMargin={0}
              />
            </View>
          </View>
          <View style={styles.counters}>
            <BoxItem value={data.productVoteCount} label="Đánh giá" />
            <View style={styles.divider} />
            <BoxItem value={data.numberQa} label="Hỏi đáp" />
            <View style={styles.divider} />
            <BoxItem value={data.productBuy} label="Mẹ đã mua" />
          </View>
        </Touchable>
        <Button
          label="Mua ngay"
          onPress={Constants.isAndroidPhone ? quickBuy : press}
          style={styles.button}
          labelStyle={styles.buy}
        />
      </View>
      <Touchable role="none" accessible={false} tabIndex={-1} onPress={() => press()}>
        <Hints product={data} />
      </Touchable>
      {sale.pricePercentDiscount > 0 && !hideDiscountBadge && (
        <Ribbon source={SALE_PICTURE} style={styles.sale} />
      )}
      {children}
    </View>
  );
});

/**
 * `flex: 1` in its style gives the three counters equal widths, whatever the length of their
 * numbers. Missing counts are passed on as they are, so the formatter has to accept null and
 * undefined.
 */
const BoxItem = ({value, label}: {value?: number | null; label: string}) => (
  <View style={styles.counter}>
    <Text style={styles.count}>{formatNumberInSingleLetterNotation(value)}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const PADDING = 8;
const PICTURE = scale(121);
/**
 * Shared by the button and the counters row. The row takes its minimum height from here and keeps
 * the button's width plus `PADDING` free on the right, so changing the size here keeps the
 * counters from sliding under the button.
 */
const BUTTON = {width: scale(104), height: scale(32)};

/**
 * `card` sets no `overflow`, and the ribbon and `children` are drawn last so that they lie above
 * the content.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: 8, padding: PADDING, borderRadius: 8, backgroundColor: Colors.white500},
  content: {gap: PADDING},
  row: {flexDirection: 'row', gap: 12},
  picture: {width: PICTURE, height: PICTURE, borderRadius: 6},
  texts: {flex: 1},
  counters: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BUTTON.height,
    marginRight: BUTTON.width + PADDING,
  },
  counter: {flex: 1, alignItems: 'center'},
  count: {...Typography['12b'], color: Colors.ink900},
  label: {...Typography['12r'], color: Colors.ink400},
  divider: {width: 1, height: 24, backgroundColor: Colors.ink50},
  // It lies over the card, since one control can't stand inside another.
  button: {
    ...BUTTON,
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 1,
    borderColor: Colors.brandA,
    borderRadius: BUTTON.height / 2,
  },
  buy: {...Typography['14m'], color: Colors.brandA},
  sale: {left: 12, width: 36, height: 50},
});
