// Sample props for the screens of the cart, the checkout and orders.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies props that agree with one another wherever screens meet the same record. Product 102 is
 * both selected for checkout and listed for the coupon screen, cart 1 serves coupons and
 * addresses, and order 896 serves the detail, feedback and review screens. The two vouchers cover
 * different shapes: one has a minimum order of 199000 and no `available` field, the other has
 * `available: 0` and `buyExtra: 150000`. `selectedId: 1` matches the first province in `data`;
 * keep the two in step when the list changes.
 */
export const cartSamples = {
  [Screens.Cart]: {},
  [Screens.ConfirmModal]: {title: 'Xóa sản phẩm khỏi giỏ hàng?'},
  [Screens.CartCheckout]: {selectedProductIds: [101, 102], selectedBundleIds: [201]},
  [Screens.ListCoupon]: {cartId: 1, userId: 1, amountOrder: 567000, products: [102], couponIds: []},
  [Screens.ListVoucher]: {
    vouchers: [
      {
        id: 41,
        name: 'Miễn phí vận chuyển',
        image: '{origin}/pictures/avatar/delivery-truck.webp',
        number_use_per_user: 120,
        meta_data: {discount: {method: 'free_ship'}, min_amount_order: 199000},
      },
      {
        id: 44,
        name: 'Giảm 150.000đ',
        image: '{origin}/pictures/avatar/label.webp',
        available: 0,
        buyExtra: 150000,
        meta_data: {discount: {method: 'discount_value', value: 150000}},
      },
    ],
  },
  [Screens.ShipmentAddresses]: {cartId: 1, addressCurrentId: 61},
  [Screens.EditShipAddress]: {},
  [Screens.ShipmentAddressSelection]: {},
  [Screens.DeliveryAddress]: {},
  [Screens.ProvincePicker]: {
    title: 'Chọn tỉnh / thành phố',
    selectedId: 1,
    data: [
      {id: 1, name: 'Hà Nội'},
      {id: 2, name: 'Hồ Chí Minh'},
      {id: 3, name: 'Đà Nẵng'},
    ],
  },
  [Screens.CartOrderResult]: {orderId: 900, methodPayment: 1},
  [Screens.OrderList]: {initialTabIndex: 2},
  [Screens.OrderDetail]: {orderId: 896},
  [Screens.FeedBackCartModal]: {orderId: 896, selection: 1},
  [Screens.OrderProductReview]: {orderId: 896},
  [Screens.ModalReviewSuccess]: {title: 'Cảm ơn mẹ!', content: 'Đánh giá của mẹ đã được gửi.'},
} satisfies SampleTable;
