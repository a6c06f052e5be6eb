// A row of an unfolded deal: its tick, the product, its variant and its price.
import {StyleSheet, Text, View} from 'react-native';
import {useAnalytics} from '@/analytics';
import type {Id} from '@/api/records';
import type {BundleLine} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {priceText} from '@/components/products/price';
import {pushModal, pushToProductDetail} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {section} from '../section';
import {LINE_PICTURE} from './BundleStrip';
import {quantityOf, unitMarketPriceOf, unitPriceOf} from './lines';

/**
 * The row keeps no state of its own. Ticks and variants come in as props, and changes go back
 * through the two callbacks to `useBundle`.
 */
type BundleHorizontalItemProps = {
  item: BundleLine;
  isTicked: boolean;
  /**
   * Only handed on to the variant picker; null when the page has no ad.
   */
  adId: Id | null;
  /**
   * Takes the whole line with its changes merged in, since `useBundle` stores the line and finds
   * it again by `id`.
   */
  onUpdateVariant: (changed: BundleLine) => void;
  /** The main product has none: it is always bought, and only its quantity can be changed. */
  onSelectBundleProduct?: (line: BundleLine) => void;
};

/**
 * The link to the product is the first child and fills the row, so it lies under everything else.
 * The tick and the variant button take their own taps; the picture, name and price let theirs
 * through to the link.
 */
export function BundleHorizontalItem({
  item,
  isTicked,
  adId,
  onUpdateVariant,
  onSelectBundleProduct,
}: BundleHorizontalItemProps) {
  const analytics = useAnalytics();
  const {id, name, image, variants} = item;
  // A missing tick handler is what marks the main product. Its tick is disabled and grey, and its
  // picker is the one that offers the quantity.
  const isMainProduct = !onSelectBundleProduct;
  // `useBundle` has already multiplied this by the number of times the deal is bought. A missing
  // or zero number counts as 1.
  const quantity = quantityOf(item);
  // Both are prices for one piece and are multiplied below: a price of 50 in quantity 3 shows as
  // 150. The market price is struck through only when it is higher than the price.
  const [price, marketPrice] = [unitPriceOf(item), unitMarketPriceOf(item)];

  // Opens the picker with the line's present state. Nothing changes here until the picker calls
  // back.
  function chooseVariant() {
    pushModal(Screens.ProductElementPickerModal, {
      adId,
      sourceScreen: analytics.properties().source_screen ?? null,
      data: {id, name, images: image, price: item.price, priceMarket: item.originPrice},
      isUpdateVariant: true,
      quantity: item.number,
      hideUpdateQuantity: !isMainProduct,
      // The parameters shadow the row's own `variants` and `image`. For a companion `useBundle`
      // takes over just these two and works out its number anew; for the main product `number`
      // becomes the quantity of the whole deal.
      onUpdateVariant: (variants, image, number) =>
        onUpdateVariant({...item, variants, image, number}),
    }).catch(() => {});
  }

  // The quantity and variant line is left out for a single piece without a named variant. With
  // quantity 2 and no variant it shows only "x2".
  return (
    <View style={styles.row}>
      <TapArea
        role="link"
        aria-label={name ?? undefined}
        onPress={() => pushToProductDetail(id)}
        style={StyleSheet.absoluteFill}
      />
      <Touchable
        role="checkbox"
        aria-label={`Chọn ${name}`}
        aria-checked={isTicked}
        disabled={isMainProduct}
        hitSlop={{left: 12}}
        onPress={() => onSelectBundleProduct?.(item)}
        style={styles.tick}
      >
        <TickMark checked={isTicked} size={16} color={isMainProduct ? Colors.ink300 : undefined} />
      </Touchable>
      <View style={styles.passive}>
        <LinkedPicture url={image} style={LINE_PICTURE} />
      </View>
      <View style={styles.texts}>
        <View style={styles.passive}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        {variants?.name || quantity > 1 ? (
          <View style={styles.choice}>
            <Text style={styles.small}>{`x${quantity}`}</Text>
            {variants?.name ? (
              <TapArea hitSlop={6} onPress={chooseVariant} style={styles.variant}>
                <Text numberOfLines={1} style={styles.small}>
                  {variants.name}
                </Text>
                <FontIcon name="ic-chevron-down" size={14} color={Colors.ink400} />
              </TapArea>
            ) : null}
          </View>
        ) : null}
        <View style={[section.row, styles.passive]}>
          <Text style={styles.price}>{priceText(price * quantity)}</Text>
          {marketPrice > price && (
            <Text style={section.struck}>{priceText(marketPrice * quantity)}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `none` shuts out a view with all its children, while `box-none` shuts out only the view itself.
 * `texts` and `choice` need the latter, or the variant button inside them could not be pressed.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  /** Taps go through to the link that lies under the row. */
  passive: {pointerEvents: 'none'},
  tick: {width: 28, height: LINE_PICTURE.height, justifyContent: 'center'},
  texts: {flex: 1, gap: 2, marginLeft: 10, pointerEvents: 'box-none'},
  name: {...Typography['14r'], color: Colors.ink900},
  choice: {flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none'},
  variant: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.gray6,
  },
  small: {...Typography['12r'], flexShrink: 1, color: Colors.ink900},
  price: {...Typography['14m'], color: Colors.brandB},
});
