// The deals of a product: others that cost less when they are bought with it.
import {memo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {SourceTraits} from '@/analytics';
import {listOf} from '@/api/records';
import type {BundleLine, BundlePrice, ProductBundle, ProductRecord} from '@/api/shop/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {FontIcon} from '@/components/elements/FontIcon';
import {priceText} from '@/components/products/price';
import {Colors, Constants, Typography} from '@/theme';
import {type Engaging, section} from '../section';
import {BundleHorizontalItem} from './BundleHorizontalItem';
import {BundleStrip} from './BundleStrip';
import {mainLineOf} from './lines';
import {useBundle} from './useBundle';

type DealProps = Engaging & {
  analyticsTraits: Partial<SourceTraits>;
  /**
   * `selected` leaves out the main product, which is passed apart, and follows the order of the
   * ticks rather than that of the deal.
   */
  onPressBuyBundle: (main: BundleLine, bundleId: number, selected: BundleLine[]) => void;
};

/**
 * `memo` compares props shallowly, so it saves a render only while the parent passes the same
 * product, traits and handlers.
 */
export const PromotionBundle = memo(function PromotionBundle({
  product,
  ...props
}: DealProps & {product: ProductRecord}) {
  // Apple lets an application sell courses only through its own store.
  if (!Constants.isAndroid && product.course) return null;
  // Each deal is a component of its own, so its ticks, variants, quantity and unfolding stay apart
  // from those of the others. `mainLineOf` makes a new object on each render, which does no harm
  // because `useBundle` matches lines by `id`.
  return listOf(product.promotions?.infoBundle).map(bundle => (
    <BundleProducts key={bundle.id} mainProduct={mainLineOf(product)} bundle={bundle} {...props} />
  ));
});

function BundleProducts({
  mainProduct,
  bundle,
  analyticsTraits,
  onPressBuyBundle,
  logEngagementEvent,
}: DealProps & {mainProduct: BundleLine; bundle: ProductBundle}) {
  // `main` and `lines` carry the buyer's variants and quantities, so use them and not the props
  // from here on. The entries of `selected` are the very objects in `lines`; the `includes` check
  // for the ticks below relies on that identity.
  const {main, lines, selected, ...deal} = useBundle(mainProduct, bundle);
  // Goes only from folded to unfolded; nothing here folds the deal again.
  const [isExpanded, setIsExpanded] = useState(false);
  const adId = analyticsTraits.ad_id ?? null;

  // Runs only from the strip, which is gone once the deal is unfolded, so the event is logged when
  // the deal opens and not on later ticks.
  function expand() {
    logEngagementEvent('Click view bundle');
    setIsExpanded(true);
  }

  // The footer stays in both states, so a deal can be bought without unfolding it. Buying needs at
  // least one ticked companion, and the button shows as loading while the service is quoting a
  // price.
  return (
    <View role="group" aria-label={bundle.name ?? undefined} style={[section.box, styles.box]}>
      <Text role="heading" style={styles.title}>
        {bundle.name}
      </Text>
      {isExpanded ? (
        <View style={styles.checklist}>
          <BundleHorizontalItem item={main} isTicked adId={adId} onUpdateVariant={deal.change} />
          <FontIcon name="ic-bunus" size={16} color={Colors.ink400} style={styles.plus} />
          {lines.map(line => (
            <BundleHorizontalItem
              key={line.id}
              item={line}
              isTicked={selected.includes(line)}
              adId={adId}
              onUpdateVariant={deal.change}
              onSelectBundleProduct={deal.toggle}
            />
          ))}
        </View>
      ) : (
        <BundleStrip main={main} lines={lines} onPress={expand} />
      )}
      <View style={styles.footer}>
        <Totals {...deal.totals} />
        <ActionButton
          title="MUA NGAY"
          disabled={selected.length === 0}
          loading={deal.isQuoting}
          onPress={() => onPressBuyBundle(main, bundle.id ?? 0, selected)}
          style={styles.buy}
        />
      </View>
    </View>
  );
}

/**
 * Gets sums for the whole selection with quantities already applied, so nothing is multiplied
 * here.
 */
const Totals = ({totalPrice, totalpriceMarket, saveMoney}: BundlePrice) => (
  <View role="status" style={section.fill}>
    <Text style={styles.sum}>
      Tổng tiền: <Text style={styles.total}>{priceText(totalPrice)}</Text>
      {'  '}
      <Text style={section.struck}>{priceText(totalpriceMarket)}</Text>
    </Text>
    <Text style={styles.sum}>{`Tiết kiệm: ${priceText(saveMoney)}`}</Text>
  </View>
);

/**
 * The plus sign's margin of -12 takes back most of the checklist's gap of 16, which leaves 4 above
 * and below it.
 */
const styles = StyleSheet.create({
  box: {gap: 12, padding: 12},
  title: {...Typography['14m'], color: Colors.ink900, textTransform: 'uppercase'},
  checklist: {gap: 16},
  plus: {marginVertical: -12},
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
  },
  sum: {...Typography['12r'], lineHeight: 20, color: Colors.ink900},
  total: {...Typography['14b'], color: Colors.brandB},
  buy: {width: 108, height: 36, marginTop: 0},
});
