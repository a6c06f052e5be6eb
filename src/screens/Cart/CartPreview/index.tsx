// The cart: the buyer chooses what to buy now, and the service bills that choice.
import {useCallback, useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import type {CartRecord, CartSelection} from '@/api/cart/records';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {pushSingleScreen, type ScreenProps, showToast} from '@/navigation';
import {useComponentReturned} from '@/navigation/hooks';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {Colors, Typography} from '@/theme';
import {BoxPayment} from '../frame/BoxPayment';
import {CartFrame} from '../frame/CartFrame';
import {useSignInFirst} from '../frame/useSignInFirst';
import {CartBundleList} from '../lines/CartBundleList';
import {CartProductList} from '../lines/CartProductList';
import {TICK_COLOR} from '../lines/CheckBoxV2';
import {everythingIn, holdsAll, isEmptyCart, narrowed} from '../session/cartRecord';
import {logCartEvent} from '../session/events';
import {useCartSession} from '../session/useCartSession';
import {VoucherBanner} from './VoucherBanner';

const NOTHING: CartSelection = {selectedProductIds: [], selectedBundleIds: []};

const logView = (cart?: CartRecord) => cart && logCartEvent('view_cart', cart);

export function CartPreview({componentId, couponCode, cartId}: ScreenProps<typeof Screens.Cart>) {
  useSignInFirst(componentId);
  // It is applied only once, and never over what the buyer has chosen herself.
  const promisedCoupon = useRef<{couponCode?: string; cartId?: number}>({couponCode, cartId});
  const onCouponSettled = () => {
    promisedCoupon.current = {};
  };
  const {session, view} = useCartSession({
    selection: NOTHING,
    quantityFailure: 'Cập nhật số lượng sản phẩm thất bại',
  });
  const {copy} = session;

  const load = useCallback(() => void copy.refresh().then(logView), [copy]);
  useEffect(load, [load]);

  // The checkout and the product page can change the cart.
  useComponentReturned(() => void copy.refresh(), componentId);

  const toggle = useCallback(
    (list: keyof CartSelection, id: number) => {
      const {selection} = copy.get();
      const ids = selection[list] ?? [];
      const next = ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
      copy.select({...selection, [list]: next}).then(logView);
    },
    [copy],
  );
  const toggleLine = useCallback((id: number) => toggle('selectedProductIds', id), [toggle]);
  const toggleBundle = useCallback((id: number) => toggle('selectedBundleIds', id), [toggle]);

  const isAllSelected = view.cart !== undefined && holdsAll(view.selection, view.cart);
  const toggleAll = (cart: CartRecord) =>
    copy.select(isAllSelected ? NOTHING : everythingIn(cart)).then(logView);

  async function buy(cart: CartRecord) {
    const chosen = narrowed(cart, view.selection);
    if (isEmptyCart(chosen)) {
      showToast({message: 'Vui lòng chọn sản phẩm', position: 'center'});
    } else if ((await session.flush()) && (await host.whenFree(componentId))) {
      const props = {...everythingIn(chosen), ...promisedCoupon.current, onCouponSettled};
      pushSingleScreen(componentId, Screens.CartCheckout, '', props, false);
    }
  }

  return (
    <CartFrame view={view} onRetry={load}>
      {cart => (
        <>
          <Touchable
            role="checkbox"
            aria-checked={isAllSelected}
            onPress={() => toggleAll(cart)}
            style={styles.all}
          >
            <TickMark checked={isAllSelected} borderRadius={3} color={TICK_COLOR} />
            <Text style={styles.allLabel}>{isAllSelected ? 'Bỏ chọn tất cả' : 'Chọn tất cả'}</Text>
          </Touchable>
          <ScrollView style={styles.body}>
            <CartProductList view={view} session={session} onToggleSelection={toggleLine} />
            <CartBundleList view={view} session={session} onToggleSelection={toggleBundle} />
          </ScrollView>
          <VoucherBanner />
          <BoxPayment
            total={cart.invoice?.subtotal}
            discount={cart.invoice?.discount}
            isUnknown={view.isBillUnknown}
            textBtnBuy="Mua hàng"
            onPressBuy={() => buy(cart)}
          />
        </>
      )}
    </CartFrame>
  );
}

const styles = StyleSheet.create({
  all: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  allLabel: {...Typography['14m'], color: Colors.ink900},
  body: {flex: 1, backgroundColor: Colors.gray6},
});
