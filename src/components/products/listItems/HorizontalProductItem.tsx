/*
 * Shows one product as a wide card: picture, name, prices and rating in a pressable row, a buy
 * button over the row's corner, and hints below. Row and button both lead to `open`, which logs
 * the selection, opens the landing page or detail and then tells the parent. Props that the card
 * does not name itself are gathered in `place`, which goes unchanged to both the log and the
 * navigation.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {logEvent} from '@/platform/analytics';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {LinkedPicture} from '../LinkedPicture';
import {ProductStarEvent, SaleContent} from '../parts';
import {type CardPlace, openLandingPageOrDetail, selectionOf} from '../selection';
import {Hints} from './Hints';
import {saleOf} from './saleOf';

type HorizontalProductItemProps = CardPlace & {
  /**
   * Null or missing data draws nothing, so a caller may render the card before it has a product.
   */
  data?: ProductRecord | null;
  /** The post that shows the product. */
  postId?: Id;
  /** Runs after the product has been opened. */
  onPressItem?: (product: ProductRecord) => void;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** The wide card of the product that a review is about. */
export const HorizontalProductItem = memo(function HorizontalProductItem({
  data,
  postId,
  onPressItem,
  containerStyle,
  labelStyle,
  ...place
}: HorizontalProductItemProps) {
  function open() {
    // `open` is created before the render check on `data`, so it needs a check of its own.
    if (!data) return;
    // The log is not awaited and its failure is dropped, so analytics can neither delay nor stop
    // the opening.
    logEvent('select_item', selectionOf(data, place)).catch(() => {});
    // The post is sent only along with a referring user. Without `referId` the referral is an
    // empty object, even when `postId` is set.
    const referral = data.referId ? {referUserId: data.referId, referPostId: postId} : {};
    openLandingPageOrDetail(data, place, referral);
    onPressItem?.(data);
  }
  // Hooks must run in the same order on each render, so this one stays above the early return.
  const press = usePressDebounce(open);
  if (!data || isNullOrEmpty(data)) return null;
  return (
    <View style={[styles.card, containerStyle]}>
      <View>
        <Touchable role="link" onPress={() => press()} style={styles.row}>
          <LinkedPicture url={imagesOf(data)[0]} style={styles.picture} />
          <View style={styles.texts}>
            <SaleContent {...saleOf(data)} labelStyle={labelStyle} />
            <ProductStarEvent
              productVoteCount={data.numberReview}
              productVoteTotal={data.numberStar}
            />
          </View>
        </Touchable>
        <Button label="Mua ngay" onPress={open} style={styles.button} labelStyle={styles.buy} />
      </View>
      <Hints product={data} />
    </View>
  );
});

/**
 * `button` is positioned against the inner view that holds only the row, so it stays at the row's
 * lower right corner however tall the hints grow.
 */
const styles = StyleSheet.create({
  card: {
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.08)',
  },
  row: {flexDirection: 'row', gap: 8},
  picture: {width: 108, height: 108, borderRadius: 6},
  texts: {flex: 1, paddingBottom: 4},
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minWidth: 80,
    minHeight: 24,
    borderRadius: 12,
    backgroundColor: Colors.brandB,
  },
  buy: {color: Colors.white500},
});
