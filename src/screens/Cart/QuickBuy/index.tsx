// The sheet in which a variant and a quantity are chosen. It puts them into the cart or, for a
// product of a bundle, hands them back to its opener.
import {useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {getBestPrice} from '@/analytics/records';
import {useProductVariants, useRecentProduct} from '@/api/shop/productQueries';
import {imagesOf} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {Thumbnail} from '@/components/images/Thumbnail';
import {BottomPanel} from '@/components/modals/BottomPanel';
import {closeModal} from '@/components/modals/closeModal';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {ADDED, additionOf, NOT_ADDED} from '@/components/products/addition';
import {SaleContent} from '@/components/products/parts/SaleContent';
import {discountOf} from '@/components/products/price';
import {type ScreenProps, showToast, whileBusy} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {addItemsToCart} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {MainButton} from '../frame/MainButton';
import {SOMETHING_FAILED} from '../frame/messages';
import {
  type Choice,
  combinationOf,
  groupsOf,
  isInStock,
  isOutOfStock,
  missingChoice,
} from './choice';
import {PropertyItem} from './PropertyItem';
import {QuantitySelector} from './QuantitySelector';

/**
 * The greatest height of the first and the second group when both are shown; what is longer
 * scrolls. A group on its own has no such limit.
 */
const GROUP_HEIGHTS = [150, 104];
const SOLD_OUT = 'Phân loại này đã hết hàng';

type SheetProps = ScreenProps<typeof Screens.ProductElementPickerModal>;

/**
 * Loads the product's variants, lets the buyer choose, and shows the price and picture that fit
 * the choice. submit then either adds to the cart through add or gives the combination to
 * onUpdateVariant.
 */
export function ProductElementPickerModal(given: Omit<SheetProps, 'data'> & Partial<SheetProps>) {
  // Only an address opens the sheet without a product.
  const props = {...given, data: given.data ?? {id: 0}};
  const {componentId, data} = props;
  const dispatch = useDispatch();
  const {height} = useWindowDimensions();
  const variants = useProductVariants(data.id);
  // The opener may have known the product for days. In a deal it has a price of its own.
  const product = useRecentProduct(data.id, !props.isUpdateVariant).data ?? data;
  // 0 and a missing quantity both become 1, and the steps below can't take it under 1: at 1, a
  // step of -1 gives max(0, 1) = 1.
  const [quantity, setQuantity] = useState(props.quantity || 1);
  const [choice, setChoice] = useState<Choice>([0, 0]);
  const [chosenImage, setChosenImage] = useState('');
  // A ref, because it changes at once; a second press before the next render would still read the
  // old value of a state.
  const isSubmitted = useRef(false);
  const isOpen = useIsOpen();

  // An empty answer counts as no matrix. The sheet then has no groups and works with the product
  // itself.
  const matrix = variants.data && !isNullOrEmpty(variants.data) ? variants.data : undefined;
  const groups = groupsOf(matrix);
  // Derived anew at each render, so a matrix that arrives later changes the combination and its
  // stock while the choice stays.
  const combination = combinationOf(matrix, choice);
  const missing = missingChoice(matrix, choice);
  const image = chosenImage || matrix?.image || imagesOf(data)[0] || '';
  // The most exact price wins: the combination's, the matrix's, then the product's. Since ??
  // passes over just null and undefined, a price of 0 stands.
  const price = combination?.price ?? matrix?.price ?? getBestPrice(product) ?? 0;
  // With a matrix, the product's own market price isn't used, even when the matrix has none; the
  // result is then 0.
  const marketPrice = combination?.priceMarket ?? (matrix ?? product).priceMarket ?? 0;

  const close = () => closeModal(componentId);

  // A tap on the chosen value drops it: with [12, 21], tapping 12 in the first group gives [0,
  // 21].
  function choose(group: 0 | 1, value: {id: number; image?: string | null}) {
    const id = choice[group] === value.id ? 0 : value.id;
    setChoice(group === 0 ? [id, choice[1]] : [choice[0], id]);
    // The picture follows the first group alone, and the last one stays when the value is dropped.
    if (group === 0 && id && value.image) setChosenImage(value.image);
  }

  async function add() {
    // The button is within reach again while the sheet fades away.
    if (isSubmitted.current) return;
    // Set before the wait. After success it stays set, so the closing sheet can't add the product
    // twice.
    isSubmitted.current = true;
    const params = additionOf(props, quantity, combination?.id);
    const reply = await whileBusy(() => perform(dispatch, addItemsToCart, {params}));
    if (reply.type === 'accepted') {
      // Who has closed the sheet meanwhile stays where she is.
      if (!isOpen()) return showToast({message: ADDED});
      // The opener gets the reply with the quantity chosen here, which overrides one in the reply.
      closeModal(componentId, () => props.addToCartSuccess?.({...reply.data, quantity}));
      return;
    }
    // Another try is possible after a reply that wasn't accepted.
    isSubmitted.current = false;
    if (reply.type === 'failed') showToast({message: reply.message ?? NOT_ADDED});
  }

  // The order of the checks matters: an incomplete choice usually finds no combination, so it
  // would be called sold out if stock came first. With no groups, neither check stops the buyer.
  function submit() {
    if (missing) showToast({message: missing});
    // It was sold out while the sheet was open.
    else if (groups.length > 0 && !isInStock(combination)) showToast({message: SOLD_OUT});
    else if (!props.isUpdateVariant) add();
    else if (!combination?.id) showToast({message: SOMETHING_FAILED});
    else closeModal(componentId, () => props.onUpdateVariant?.(combination, image, quantity));
  }

  return (
    <BottomPanel label={data.name ?? 'Chọn sản phẩm'} onClose={close}>
      {variants.isLoading ? (
        <ProgressBar style={{height: height / 2.5}} />
      ) : variants.isLoadingError ? (
        <LoadFailed onRetry={() => variants.refetch()} />
      ) : (
        <View style={styles.content}>
          <View style={styles.product}>
            <Thumbnail uri={image} size={96} />
            <SaleContent
              productName={matrix?.name ?? data.name}
              productPrice={price}
              containerStyle={styles.texts}
              productMarketPrice={marketPrice}
              pricePercentDiscount={discountOf(price, marketPrice)}
            />
          </View>
          {groups.map((item, index) => {
            // groupsOf yields two groups at most; this narrows the index to the 0 | 1 that choose
            // and isOutOfStock take.
            const group = index === 0 ? 0 : 1;
            return (
              <PropertyItem
                key={group}
                item={item}
                chosenId={choice[group]}
                maxHeight={groups.length === 2 ? GROUP_HEIGHTS[group] : undefined}
                isOutOfStock={valueId => isOutOfStock(matrix, choice, group, valueId)}
                onSelected={value => choose(group, value)}
              />
            );
          })}
          {!(matrix && props.hideUpdateQuantity) && (
            <QuantitySelector
              quantity={quantity}
              onPressProductQuantity={step => setQuantity(Math.max(quantity + step, 1))}
            />
          )}
          <MainButton
            title={props.type === 'addToCart' ? 'Thêm vào giỏ hàng' : 'Mua Ngay'}
            enabledColor={Colors.brandB}
            {...(missing && {enabledColor: '#D7D7D7', textStyle: styles.incomplete})}
            onPress={submit}
          />
        </View>
      )}
      <Button icon="ic-close" iconSize={20} onPress={close} style={styles.close} />
    </BottomPanel>
  );
}

/**
 * The close button floats over the top right corner. The product row's 28 on the right and the
 * content's 16 keep 44 free there, the button's width.
 */
const styles = StyleSheet.create({
  content: {flexShrink: 1, gap: 16, padding: 16},
  product: {
    flexDirection: 'row',
    gap: 12,
    paddingRight: 28,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  texts: {flex: 1},
  incomplete: {...Typography['14b'], color: Colors.ink900},
  close: {position: 'absolute', top: 4, right: 4, width: 44, height: 44},
});
