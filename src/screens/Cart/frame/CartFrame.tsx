/*
 * Picks what a cart page shows: progress, a failure with a retry, an empty state, or the caller's
 * own drawing of the cart. The view passed in decides between them, while the item count comes
 * from the store and can differ from it. That difference tells a cart that is really empty from a
 * partial view that has just lost its goods. The header stays in place through all of these
 * states.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {CartRecord} from '@/api/cart/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {backToTabRoot, Navigation} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {selectItemInCart} from '@/store/cart/slices';
import {Colors, Typography} from '@/theme';
import type {CartView} from '../session/cartCopy';
import {isEmptyCart} from '../session/cartRecord';
import {MainButton} from './MainButton';
import {CART_HAS_CHANGED} from './messages';

type CartFrameProps = {
  view: CartView;
  onRetry: () => void;
  /** Leads to the whole cart, where the view holds only a part of it. */
  onPressCart?: () => void;
  /** Draws a cart that has something in it. */
  children: (cart: CartRecord) => ReactNode;
};

/** What the cart screen and the checkout share: the header, and the states without goods. */
export function CartFrame({view, onRetry, onPressCart, children}: CartFrameProps) {
  const {cart, isLoading} = view;
  const {componentId} = useNavigationContext();
  // Counts by the store, not by the view, so it can be true while the view's own cart is empty.
  const holdsMore = useSelector(selectItemInCart) > 0;
  // Applies only once loading has ended without a cart, so neither a running request nor a cart
  // already read is asked for again.
  useRetryOnReturn(!isLoading && !cart, onRetry);

  function continueShopping() {
    // The tab switch doesn't wait for the pop, and a rejected pop is ignored, so the buyer still
    // gets to the shop.
    Navigation.popToRoot(componentId).catch(() => {});
    backToTabRoot(APP_BOTTOM_TAB_INDEX.ecommerce);
  }

  // The order of the checks matters. Loading hides even a cart that is already there, and children
  // is called only with a cart that exists and isn't empty.
  function content() {
    if (isLoading) return <ProgressBar style={styles.loading} />;
    if (!cart) return <LoadFailed onRetry={onRetry} />;
    if (!isEmptyCart(cart)) return children(cart);
    // With 3 items in the store and an empty view, a caller that passed onPressCart gets the
    // notice of a changed cart and a button to it. With 0 items, or without that handler, the
    // button leads back to the shop.
    const [label, title, onPress] =
      onPressCart && holdsMore
        ? [CART_HAS_CHANGED, 'Xem giỏ hàng', onPressCart]
        : ['Bạn chưa có sản phẩm nào trong giỏ', 'Tiếp tục mua sắm', continueShopping];
    return (
      <EmptyList type="cart" label={label} labelStyle={styles.empty}>
        <MainButton title={title} onPress={onPress} style={styles.button} />
      </EmptyList>
    );
  }

  return (
    <View style={styles.screen}>
      <CartHeader
        isEmpty={cart !== undefined && isEmptyCart(cart)}
        onBack={() => goBack(componentId)}
      />
      {content()}
    </View>
  );
}

/** A count of 0 may only mean that nobody has counted yet, so it shows above an empty cart alone. */
function CartHeader({isEmpty, onBack}: {isEmpty: boolean; onBack: () => void}) {
  // At 0 the title is bare while the cart is unread and ends in "(0)" once it is known to be
  // empty. A count of 3 shows in both cases.
  const count = useSelector(selectItemInCart);
  const title = count === 0 && !isEmpty ? 'Giỏ hàng' : `Giỏ hàng (${count})`;
  return <ScreenHeader title={title} onBack={onBack} style={styles.header} />;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  header: {borderBottomWidth: 1, borderBottomColor: Colors.ink50},
  loading: {height: 350},
  empty: {...Typography['14r'], marginBottom: 24},
  button: {minWidth: 200},
});
