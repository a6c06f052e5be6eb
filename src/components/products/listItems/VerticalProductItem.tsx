/*
 * Draws a product as an upright card: a square picture with an optional promotion mark, the
 * seller, name and prices, rating, and optional bundle and gift lines. The caller can add content
 * at the foot through `children`, as `ProductFlashSaleItem` does with its stock bar. The whole
 * card is one pressable, and a press logs, navigates and reports back in a fixed order. Props not
 * named here travel as `place` into both the log and the navigation.
 */
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useAnalytics} from '@/analytics';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {BundleContent, GiftContent, ImageWithBadge, ProductStarEvent, SaleContent} from '../parts';
import {type CardPlace, openLandingPageOrDetail, selectionOf} from '../selection';
import {saleOf} from './saleOf';

/**
 * A prop added here must also be destructured in the component, or it slips into `place` and
 * reaches the log and the navigation.
 */
export type VerticalProductItemProps = CardPlace & {
  data: ProductRecord;
  /**
   * Sets the card's width and both sides of the picture. The default halves what is left after 24
   * is taken off: a `Dimens.width` of 390 gives (390 - 24) / 2 = 183.
   */
  containerWidth?: number;
  /**
   * Replaces the default margins and is not merged with them, so a caller that passes a style must
   * bring its own spacing.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of a view around the card. */
  shadowStyle?: StyleProp<ViewStyle>;
  /**
   * Off by default here, while `ProductFlashSaleItem` turns it on unless told otherwise.
   */
  showPromotion?: boolean;
  /** Runs first on a tap. */
  logEngagementEvent?: () => void;
  /** Runs after the product has been opened. */
  onPress?: () => void;
  /**
   * Drawn last within the padded text area and inside the pressable.
   */
  children?: ReactNode;
};

/** A card for grids that names the seller. Most grids take the card of the folder above. */
export const VerticalProductItem = memo(function VerticalProductItem({
  data,
  containerWidth: width = (Dimens.width - 24) / 2,
  containerStyle = styles.margins,
  shadowStyle,
  showPromotion = false,
  logEngagementEvent,
  onPress,
  children,
  ...place
}: VerticalProductItemProps) {
  const analytics = useAnalytics();
  const {partner, promotions} = data;
  // The selection is logged before navigation starts, and `onPress` comes last, so a caller's
  // handler can count on the opening having been requested.
  const press = usePressDebounce(() => {
    logEngagementEvent?.();
    analytics.product('select_item', selectionOf(data, place));
    openLandingPageOrDetail(data, place);
    onPress?.();
  });
  return (
    <View style={[styles.fill, shadowStyle]}>
      <Touchable role="link" onPress={() => press()} style={[styles.card, {width}, containerStyle]}>
        <ImageWithBadge
          imgUrl={imagesOf(data)[0]}
          imgFlashSale={promotions?.infoBestPrice?.promotionElement?.waterMark}
          style={{width, height: width}}
        />
        <View style={styles.texts}>
          <View style={styles.seller}>
            <FontIcon name="ic-shop" size={16} color={Colors.ink300} />
            <Text numberOfLines={1} style={styles.sellerName}>
              {partner?.shop?.name || partner?.name}
            </Text>
          </View>
          <SaleContent {...saleOf(data)} />
          <ProductStarEvent
            productVoteCount={data.productVoteCount}
            productVoteTotal={data.productVoteTotal}
          />
          {showPromotion && <BundleContent data={promotions?.infoBundle} showMultiple={false} />}
          {showPromotion && <GiftContent data={promotions?.infoGift} showMultiple={false} />}
          {children}
        </View>
      </Touchable>
    </View>
  );
});

/**
 * `fill`, `card` and `texts` all grow, so a card with little text still fills the height that its
 * parent gives it.
 */
const styles = StyleSheet.create({
  fill: {flexGrow: 1},
  card: {flexGrow: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white500},
  margins: {marginBottom: 8, marginRight: 8},
  texts: {flexGrow: 1, padding: 8},
  seller: {flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 2},
  sellerName: {...Typography['12r'], flex: 1, color: Colors.ink400},
});
