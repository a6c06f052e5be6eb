// The checkout: the selected goods with their address, vouchers, bill and method of payment.
import {useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {METHOD_PAYMENT} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {validateCoupon} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {Colors} from '@/theme';
import {BoxPayment} from '../frame/BoxPayment';
import {CartFrame} from '../frame/CartFrame';
import {CartBundleList} from '../lines/CartBundleList';
import {CartProductList} from '../lines/CartProductList';
import {everythingIn, isEmptyCart} from '../session/cartRecord';
import {logCartEvent, logEngagement} from '../session/events';
import {useCartSession} from '../session/useCartSession';
import {Bill} from './Bill';
import {CouponBox} from './CouponBox';
import {openAddressBook, openVoucherPicker, removeCoupon} from './detours';
import {PaymentMethodBox} from './PaymentMethodBox';
import {placeOrder} from './placeOrder';
import {ShipAddressBox} from './ShipAddressBox';

export function CartCheckout({
  selectedProductIds,
  selectedBundleIds,
  couponCode,
  cartId,
  onCouponSettled,
  componentId,
}: ScreenProps<typeof Screens.CartCheckout>) {
  const {session, view} = useCartSession({
    selection: {selectedProductIds, selectedBundleIds},
    narrows: true,
    quantityFailure: 'Cập nhật số lượng thất bại',
    // The cart below may hold more than was chosen for this order.
    onRemoved: left => left && isEmptyCart(left) && goBack(componentId),
  });
  const [note, setNote] = useState('');
  const [chosenMethod, setChosenMethod] = useState<number>();
  const {cod, credit} = METHOD_PAYMENT;
  const method = chosenMethod ?? (view.cart?.paymentMethod === cod ? cod : credit);

  async function load() {
    const {copy, dispatch} = session;
    const coupon =
      couponCode && cartId
        ? await perform(dispatch, validateCoupon, {couponCode, cartId})
        : undefined;
    if (coupon?.type === 'accepted') onCouponSettled?.();
    let cart = await copy.refresh();
    // A list that isn't given selects all of its kind, and the bill has to cover them.
    if (cart && !(selectedProductIds && selectedBundleIds))
      cart = await copy.select(everythingIn(cart));
    if (!cart) return;
    logCartEvent('view_cart', cart);
    if (coupon?.type === 'accepted') logEngagement('Apply coupon', cart);
  }
  const loadOnOpening = useEffectEvent(load);
  useEffect(() => void loadOnOpening(), []);

  return (
    <CartFrame view={view} onRetry={load} onPressCart={() => goBack(componentId)}>
      {cart => (
        <>
          <ScrollView
            {...dragHidesKeyboard}
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.body}
            contentContainerStyle={styles.blocks}
          >
            <ShipAddressBox
              customerAddress={cart.customer}
              estimateDate={cart.invoice?.date}
              onPress={() => openAddressBook(session, cart, cart.customer?.noteBookAddressId)}
            />
            <View>
              <CartProductList view={view} session={session} />
              <CartBundleList view={view} session={session} />
            </View>
            <CouponBox
              coupons={cart.coupons}
              note={note}
              onChangeNote={setNote}
              onPressAddCoupon={() => {
                onCouponSettled?.();
                openVoucherPicker(session, cart);
              }}
              onPressDeleteCoupon={id => {
                onCouponSettled?.();
                removeCoupon(session, cart, id);
              }}
            />
            <Bill cart={cart} isUnknown={view.isBillUnknown} />
            <PaymentMethodBox methodPayment={method} onSelect={setChosenMethod} />
          </ScrollView>
          <BoxPayment
            total={cart.invoice?.total}
            discount={cart.invoice?.discount}
            isUnknown={view.isBillUnknown}
            textBtnBuy="Đặt hàng"
            onPressBuy={() => placeOrder(session, componentId, {note, method})}
          />
        </>
      )}
    </CartFrame>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1, backgroundColor: Colors.gray6},
  blocks: {gap: 8, paddingBottom: 8},
});
