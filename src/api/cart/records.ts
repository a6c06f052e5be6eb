// The cart, its coupons, addresses and orders as the service sends them. Amounts are whole đồng,
// and all of them are the service's: the application adds nothing up.
import type {Id, Sent} from '../records';

type GiftItem = {
  id: number;
  name?: string;
  image?: string;
  numberItem?: number;
  originPrice?: number;
};

export type CartGifts = Sent<{
  id?: number;
  name?: string;
  gifts?: {productGift?: {package?: number; item?: GiftItem[]}};
}>;

/** A line of the cart, or a product of a bundle. */
export type CartItem = Sent<{
  /** The id of the line, which selections and changes name. */
  id: number;
  productId: number;
  productName?: string;
  cat_id?: number;
  quantity?: number;
  price?: number;
  priceMarket?: number;
  /** The chosen variant. */
  sku?: {name?: string; price?: number; priceMarket?: number};
  images?: ({url?: string} | string)[];
  /** The end is in Unix seconds. */
  flashSale?: {endtAt?: number};
  gifts?: CartGifts;
  promotionBulk?: {name?: string};
  adId?: Id;
  sourceScreen?: string;
  /** The key product holds the quantity of its bundle, and every change names its line. */
  isProductKey?: boolean;
}>;

export type CartBundle = {id: number; name?: string | null; products: CartItem[]};

export type CartInvoice = Sent<{
  subtotal?: number;
  discount?: number;
  fee?: number;
  total?: number;
  /** When the order is expected, in the service's words. */
  date?: string;
}>;

export type DeliveryProvince = {id: number; name: string};
export type DeliveryDistrict = {id: number; name: string; provinceId?: number | null};

export type PlaceIds = {provinceId: number; districtId: number};
/** What delivery to a place costs and how long it takes, in the service's own form. */
export type DeliveryEstimate = {fee?: unknown; time?: unknown};

/** Where the cart's order goes. */
export type CartCustomer = Sent<{
  fullname?: string;
  phone?: string;
  address?: string;
  province?: DeliveryProvince;
  district?: DeliveryDistrict;
  /** The entry of the address book that it was taken from. */
  noteBookAddressId?: number;
}>;

/** A coupon that is applied to the cart. Its `type` is "free_ship", or anything else for a discount. */
export type CartCoupon = Sent<{
  id: number;
  code?: string;
  name?: string;
  description?: string;
  type?: string;
}>;

type CartDiscount = Sent<{name?: string; value?: number}>;

/** Holds every line and bundle; `invoice` and `discounts` cover only those that the request named. */
export type CartRecord = {
  id?: number | null;
  items: CartItem[];
  bundle: CartBundle[];
  coupons: CartCoupon[];
  discounts: CartDiscount[];
  invoice?: CartInvoice | null;
  customer?: CartCustomer | null;
  /** A code of METHOD_PAYMENT, or 0. */
  paymentMethod?: number | null;
};

export type CartSelection = {selectedProductIds?: number[]; selectedBundleIds?: number[]};

export type CouponRecord = Sent<{
  id: number;
  code?: string;
  name?: string;
  image?: string;
  /** A date and time as text, or milliseconds. */
  endTime?: string | number;
  /** 0 when it can't be used here. */
  available?: number;
  /** How much more must be bought before it can be used. */
  buyExtra?: number;
  number_use_per_user?: number;
  meta_data?: {
    /** The method is "free_ship", "discount_percent" or "discount_value". */
    discount?: {method?: string; value?: number; max_value?: number};
    min_amount_order?: number;
  };
  /** Where it is used: a "landingPage" or a "product". */
  redirect?: {type?: string; id?: number; name?: string};
}>;

export type AddToCartParams = {
  productId: Id;
  numberProductIncrement: number;
  adId?: Id | null;
  sourceScreen?: string | null;
  /** The id of the chosen combination. */
  productVariant?: number;
  promotionGiftId?: number;
  /** The id of the chosen gift package, or 0. */
  giftPackage?: number;
  referPostId?: Id;
  referUserId?: Id;
  referCouponId?: Id;
  // The rest is only for bundles.
  promotionType?: number;
  promotionId?: number;
  promotionVariant?: {productId: number; variantId?: number | null}[];
  selectedProduct?: number[];
};

export type CartAddResult = Sent<{cart_id?: number; quantity?: number}>;

export type TransferInfo = Sent<{
  bank?: {image?: string; shortname?: string; fullname?: string; branchname?: string};
  recipient?: {name?: string; accountNumber?: string};
}>;

export type CreateOrderResult = Sent<{
  orderId?: number;
  methodPayment?: number;
  transferInfo?: TransferInfo;
}>;

export type OrderProduct = Sent<{
  id: number;
  name?: string;
  image?: string;
  numberItem?: number;
  price?: number;
  total?: number;
  variant?: string;
}>;

export type OrderRecord = Sent<{
  id: number;
  /** The code that the buyer sees. */
  vemaloId?: Id;
  /** Unix seconds. */
  createdAt?: number;
  /** A code of ORDER_STATUS. */
  status?: number;
  payment?: string;
  address?: string;
  productPrice?: number;
  fee?: number;
  totalPrice?: number;
  user?: {name?: string; phone?: string};
  products?: OrderProduct[];
}>;

/** A bought product that the shop would like reviewed. */
export type ReviewProposal = Sent<{
  id?: number;
  name?: string;
  image?: string;
  orderItemId?: number;
}>;

/** An entry of the address book. */
export type ShipmentAddress = Sent<{
  id: number;
  name?: string;
  phone?: string;
  address?: string;
  note?: string;
  province?: DeliveryProvince;
  district?: DeliveryDistrict;
  /** 1 for the entry that the service holds as chosen. */
  selected?: number;
}>;

export type AddressFields = {
  name: string;
  phone: string;
  address: string;
  provinceId: number;
  districtId: number;
  note: string;
};
