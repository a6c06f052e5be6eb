// The bundles of the cart. Each is selected, counted and removed as one, through its key product.
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CartBundle, CartItem} from '@/api/cart/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {keyProductOf, pictureOf, quantityOf} from '../session/cartRecord';
import type {LineListProps} from './CartProductList';
import {CheckBoxV2} from './CheckBoxV2';
import {LineProduct} from './LineProduct';

/**
 * Draws nothing while there is no cart. Selection is looked up by the bundle's id but the count by
 * its key product's id, so the two must not be mixed up.
 */
export function CartBundleList({view, session, onToggleSelection}: LineListProps) {
  return view.cart?.bundle.map(bundle => {
    // The count in the view wins over the quantity in the record: with a quantity of 2 and a count
    // of 3 under the key product's id, 3 is shown. A count of 0 also wins, since ?? gives way only
    // to null and undefined. Without a key product the count stays undefined.
    const key = keyProductOf(bundle);
    return (
      <CartBundleItem
        key={bundle.id}
        bundle={bundle}
        count={key && (view.counts[key.id] ?? quantityOf(key))}
        selected={Boolean(view.selection.selectedBundleIds?.includes(bundle.id))}
        session={session}
        onToggleSelection={onToggleSelection}
      />
    );
  });
}

type CartBundleItemProps = Omit<LineListProps, 'view'> & {
  bundle: CartBundle;
  /**
   * Belongs to the key product's line alone. The other products of the bundle are drawn without a
   * count.
   */
  count?: number;
  selected: boolean;
};

/**
 * The memo compares props by identity. A change to one bundle leaves the others undrawn only as
 * long as their records, session and onToggleSelection remain the same objects.
 */
const CartBundleItem = memo(function CartBundleItem({
  bundle,
  count,
  selected,
  session,
  onToggleSelection,
}: CartBundleItemProps) {
  // The lines below compare their item with this by identity, so it has to be an element of
  // bundle.products. A copy would match no line and the count would vanish. A variant change
  // passes this product's id to name the bundle, and the item to name which product changes;
  // without a key product the choice is dropped.
  const key = keyProductOf(bundle);
  return (
    <View style={styles.bundle}>
      <Text numberOfLines={1} style={styles.name}>
        {bundle.name}
      </Text>
      <View style={styles.row}>
        <CheckBoxV2
          label={`Chọn ${bundle.name ?? ''}`}
          checked={selected}
          onPress={onToggleSelection && (() => onToggleSelection(bundle.id))}
        />
        <View style={styles.products}>
          {bundle.products.map(item => (
            <LineProduct
              key={item.id}
              item={item}
              session={session}
              count={item === key ? count : undefined}
              price={item.price}
              priceMarket={item.priceMarket}
              variant={
                <VariantChip
                  item={item}
                  onChange={variantId => key && session.changeVariant(key.id, item, variantId)}
                />
              }
            />
          ))}
        </View>
      </View>
    </View>
  );
});

/**
 * Shows the chosen variant of one product and opens the picker for another. It stores nothing
 * itself: the new variant's id goes to onChange, and the chip changes when a new item comes in.
 */
function VariantChip({item, onChange}: {item: CartItem; onChange: (variantId: number) => void}) {
  const {productId: id, productName: name, price, priceMarket, sku} = item;
  // The picker gets the line's current price, pictures and quantity, with the quantity control
  // hidden because a bundle is counted as a whole. A failed push is ignored and leaves the variant
  // as it was.
  const openSheet = usePressDebounce(() =>
    pushModal(Screens.ProductElementPickerModal, {
      data: {id, name, images: pictureOf(item), price, priceMarket},
      isUpdateVariant: true,
      hideUpdateQuantity: true,
      quantity: item.quantity,
      adId: item.adId,
      sourceScreen: item.sourceScreen,
      // Closing the choice without a combination, or with one that has no id, changes nothing.
      onUpdateVariant: combination => combination?.id && onChange(combination.id),
    }).catch(() => {}),
  );
  // Has to stay below the hook, which must run on every render even for a product without a named
  // variant.
  if (!sku?.name) return null;
  return (
    <Touchable
      aria-label={`Phân loại ${name ?? ''}: ${sku.name}`}
      hitSlop={6}
      onPress={() => openSheet()}
      style={styles.chip}
    >
      <Text numberOfLines={1} style={styles.variant}>
        {sku.name}
      </Text>
      <FontIcon name="ic-chevron-down" size={10} color={Colors.ink400} />
    </Touchable>
  );
}

/**
 * The limited width of the chip and the shrinking text cut a long variant name short, so the
 * chevron beside it stays visible.
 */
const styles = StyleSheet.create({
  bundle: {marginTop: 8, backgroundColor: Colors.white500},
  name: {
    ...Typography['14m'],
    paddingVertical: 8,
    paddingHorizontal: 12,
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  row: {flexDirection: 'row'},
  products: {flex: 1},
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: 2,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.ink50,
  },
  variant: {...Typography['12r'], flexShrink: 1, color: Colors.ink900},
});
