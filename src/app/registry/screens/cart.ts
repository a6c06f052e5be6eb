// The screens of the cart, the checkout and orders.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Maps cart, checkout and order ids to loaders that bring in a screen's module when first called.
 * Each resolves to one named export, so the caller gets a component and not a module. Later calls
 * are cheap, as a module already imported is not evaluated again. Moving a screen's file means
 * changing its path here, while the id stays the same for navigation.
 */
export const cartScreens = {
  // The id `Cart` opens `CartPreview`; the id is the name to navigate by, not the component's.
  [Screens.Cart]: () => import('@/screens/Cart/CartPreview').then(({CartPreview}) => CartPreview),
  [Screens.ConfirmModal]: () =>
    import('@/screens/Cart/ConfirmModal').then(({ConfirmModal}) => ConfirmModal),
  [Screens.CartCheckout]: () =>
    import('@/screens/Cart/CartCheckout').then(({CartCheckout}) => CartCheckout),
  [Screens.ListCoupon]: () =>
    import('@/screens/Cart/Vouchers/ListCoupon').then(({ListCoupon}) => ListCoupon),
  [Screens.ListVoucher]: () =>
    import('@/screens/Cart/Vouchers/ListVoucher').then(({ListVoucher}) => ListVoucher),
  [Screens.ShipmentAddresses]: () =>
    import('@/screens/Cart/AddressBook/ShipmentAddresses').then(
      ({ShipmentAddresses}) => ShipmentAddresses,
    ),
  [Screens.EditShipAddress]: () =>
    import('@/screens/Cart/AddressBook/EditShipAddress').then(
      ({EditShipAddress}) => EditShipAddress,
    ),
  [Screens.ShipmentAddressSelection]: () =>
    import('@/screens/Cart/Places/ShipmentAddressSelection').then(
      ({ShipmentAddressSelection}) => ShipmentAddressSelection,
    ),
  [Screens.DeliveryAddress]: () =>
    import('@/screens/Cart/Places/DeliveryAddress').then(({DeliveryAddress}) => DeliveryAddress),
  [Screens.ProvincePicker]: () =>
    import('@/screens/Cart/Places/ProvincePicker').then(({ProvincePicker}) => ProvincePicker),
  // The file is `OrderResult` but its export is `CartOrderResult`; the destructured name must
  // match the export, or the loader resolves to undefined.
  [Screens.CartOrderResult]: () =>
    import('@/screens/Cart/OrderResult').then(({CartOrderResult}) => CartOrderResult),
  [Screens.OrderList]: () => import('@/screens/Cart/OrderList').then(({OrderList}) => OrderList),
  [Screens.OrderDetail]: () =>
    import('@/screens/Cart/OrderDetail').then(({OrderDetail}) => OrderDetail),
  // Here too file and export differ: `OrderFeedback` holds `FeedBackCartModal`.
  [Screens.FeedBackCartModal]: () =>
    import('@/screens/Cart/OrderFeedback').then(({FeedBackCartModal}) => FeedBackCartModal),
  [Screens.OrderProductReview]: () =>
    import('@/screens/Cart/OrderProductReview').then(({OrderProductReview}) => OrderProductReview),
  [Screens.ModalReviewSuccess]: () =>
    import('@/screens/Cart/ModalReviewSuccess').then(({ModalReviewSuccess}) => ModalReviewSuccess),
} satisfies ScreenTable;
