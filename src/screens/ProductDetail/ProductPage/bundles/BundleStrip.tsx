// A deal at a glance. A tile opens its product, and the rest of the strip unfolds the deal.
import {StyleSheet, Text, View} from 'react-native';
import type {BundleLine} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {priceText} from '@/components/products/price';
import {pushToProductDetail} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {section} from '../section';
import {quantityOf, unitMarketPriceOf, unitPriceOf} from './lines';

/**
 * `lines` holds the companions without the main product, ticked or not.
 */
type BundleStripProps = {main: BundleLine; lines: BundleLine[]; onPress: () => void};

/**
 * How many companions get a full tile with a price. The one after them shows only its picture.
 */
const TILES = 2;

/**
 * Shared with the unfolded rows, where it also sets the height of the tick's area, so that the
 * tick stands centred beside the picture.
 */
export const LINE_PICTURE = {width: scale(56), height: scale(56), borderRadius: 6};

/**
 * The tap area that unfolds the deal comes first and fills the strip, so the tiles lie above it
 * and keep their own taps. The icons and the last picture take no taps, so a press on them unfolds
 * the deal too.
 */
export function BundleStrip({main, lines, onPress}: BundleStripProps) {
  // Undefined with two companions or fewer. With three, the third shows as a plain picture; with
  // five, a veil over it reads "Xem 3 sản phẩm", as 5 - 2 = 3 counts the pictured one as well.
  const next = lines[TILES];
  return (
    <View style={styles.strip}>
      <TapArea aria-label="Chọn sản phẩm mua kèm" onPress={onPress} style={styles.ground}>
        <FontIcon name="ic-chevron-down" size={20} color={Colors.ink400} style={styles.sign} />
      </TapArea>
      <BundleVerticalItem product={main} showBadge={false} />
      <FontIcon name="ic-bunus" size={16} color={Colors.ink400} style={styles.sign} />
      {lines.slice(0, TILES).map(line => (
        <BundleVerticalItem key={line.id} product={line} />
      ))}
      {next && (
        <View style={styles.further}>
          <LinkedPicture url={next.image} style={LINE_PICTURE} />
          {lines.length > TILES + 1 && (
            <View style={section.veil}>
              <Text
                style={[section.veilText, Typography['10m']]}
              >{`Xem ${lines.length - TILES} sản phẩm`}</Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * One product of the folded deal. The main product goes without the badge, because the badge marks
 * what is bought along with it.
 */
const BundleVerticalItem = ({
  product,
  showBadge = true,
}: {
  product: BundleLine;
  showBadge?: boolean;
}) => {
  // Multiplies both prices and shows in the badge from 2 up: quantity 2 gives "Mua kèm x2",
  // quantity 1 just "Mua kèm".
  const quantity = quantityOf(product);
  // Zero when neither the line nor its variant gives a usable market price, and then no struck
  // price is drawn.
  const marketPrice = unitMarketPriceOf(product);
  return (
    <TapArea role="link" onPress={() => pushToProductDetail(product.id)} style={styles.tile}>
      <View style={LINE_PICTURE}>
        <View role="img" aria-label={product.name ?? undefined}>
          <LinkedPicture url={product.image} style={LINE_PICTURE} />
        </View>
        {showBadge && (
          <Text style={styles.badge}>{quantity > 1 ? `Mua kèm x${quantity}` : 'Mua kèm'}</Text>
        )}
      </View>
      {marketPrice > 0 && (
        <Text style={[section.struck, styles.market]}>{priceText(marketPrice * quantity)}</Text>
      )}
      <Text style={styles.price}>{priceText(unitPriceOf(product) * quantity)}</Text>
    </TapArea>
  );
};

/**
 * Tiles may shrink on a narrow screen, but `minWidth` stops them at the width of their picture.
 * The badge's top right corner repeats the picture's radius of 6.
 */
const styles = StyleSheet.create({
  strip: {flexDirection: 'row', alignItems: 'flex-start', gap: scale(8), paddingRight: 20},
  tile: {flexShrink: 1, minWidth: LINE_PICTURE.width},
  ground: {...StyleSheet.absoluteFill, alignItems: 'flex-end'},
  sign: {height: LINE_PICTURE.height, pointerEvents: 'none'},
  further: {pointerEvents: 'none'},
  badge: {
    ...Typography['8m'],
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 3,
    borderTopRightRadius: 6,
    borderBottomLeftRadius: 6,
    color: Colors.white500,
    backgroundColor: Colors.red500,
  },
  market: {...Typography['10r'], marginTop: 4},
  price: {...Typography['12m'], fontSize: scale(12), color: Colors.brandB},
});
