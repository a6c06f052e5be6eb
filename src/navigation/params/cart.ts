// The props of the screens of the cart, the checkout and orders.
import type {
  CartCustomer,
  CartSelection,
  CouponRecord,
  CreateOrderResult,
  DeliveryDistrict,
  DeliveryProvince,
  ShipmentAddress,
} from '@/api/cart/records';
import type {CouponContext} from '@/api/cart/requests';
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {NoParams, WebPage} from './shared';

/** With a message the order has failed. */
export type OrderResultProps = CreateOrderResult & {
  address?: CartCustomer | null;
  /** What is to be paid for it. */
  amount?: number | null;
  errorMessage?: string;
  /** The service didn't say whether it has taken the order. */
  isUnanswered?: boolean;
};

type PickerEntry = {id: number; name: string};

export type CartParams = {
  /** A checkout applies the coupon of a reminder, once. The cart reads nothing else. */
  [Screens.Cart]: Partial<WebPage> & {
    couponCode?: string;
    cartId?: number;
    enableCountNumberProductInCart?: boolean;
  };
  [Screens.ConfirmModal]: {title: string; confirm?: () => void; cancel?: () => void};
  /** With a code and the cart's id, the coupon is applied first. */
  [Screens.CartCheckout]: CartSelection & {
    couponCode?: string;
    cartId?: number;
    /** Called when the coupon is applied, or when she chooses or removes vouchers herself. */
    onCouponSettled?: () => void;
  };
  [Screens.ListCoupon]: CouponContext & {
    userId?: Id;
    /** What the coupons are for. */
    goods?: CartSelection;
    /** The coupons that are applied now. */
    couponIds?: number[];
    /** Called when the picker is gone, with the coupons that it asked the service to apply. */
    onCallback?: (confirmedIds: number[]) => void;
  };
  [Screens.ListVoucher]: {vouchers: CouponRecord[]};

  [Screens.ShipmentAddresses]: {
    cartId?: number | null;
    addressCurrentId?: number | null;
    /** Called when the book closes after the cart's address may have changed. */
    reLoadOrderData?: () => void;
  };
  [Screens.EditShipAddress]: {
    shipmentAddress?: ShipmentAddress;
    /** Takes nothing when the service has saved the entry without sending it back. */
    callbackUpdateAddress?: (saved?: ShipmentAddress) => void;
  };
  [Screens.ShipmentAddressSelection]: {
    prevProvince?: DeliveryProvince | null;
    prevDistrict?: DeliveryDistrict | null;
    onSelectComplete?: (province: DeliveryProvince, district: DeliveryDistrict) => void;
  };
  [Screens.DeliveryAddress]: NoParams;
  [Screens.ProvincePicker]: {
    title: string;
    data: PickerEntry[];
    selectedId?: number | null;
    onPressItem?: (entry: PickerEntry) => void;
  };

  [Screens.CartOrderResult]: OrderResultProps;
  [Screens.OrderList]: {initialTabIndex?: number};
  [Screens.OrderDetail]: {orderId: Id};
  /** The selection is 1 for a satisfied buyer and 0 otherwise. */
  [Screens.FeedBackCartModal]: {orderId: Id; selection?: number};
  [Screens.OrderProductReview]: {orderId: Id};
  [Screens.ModalReviewSuccess]: {
    title?: string;
    content?: string;
    btnTitle?: string;
    textNote?: string;
    textButtonBack?: string;
    onPressButton?: () => void;
    onBack?: () => void;
  };
};
