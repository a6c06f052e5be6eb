// The calls about the cart, its coupons, addresses and orders. Each resolves with the envelope.
import {get, post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {acceptedList} from '../envelope';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFind} from '../sendOrFind';
import {type NewOrder, orderBody} from './orderBody';
import type {
  AddressFields,
  AddToCartParams,
  CartAddResult,
  CartSelection,
  CouponRecord,
  CreateOrderResult,
  DeliveryDistrict,
  DeliveryEstimate,
  DeliveryProvince,
  OrderRecord,
  PlaceIds,
  ReviewProposal,
  ShipmentAddress,
} from './records';

/**
 * `read` names no method, and `send` makes a POST whose body may be left out when the address says
 * it all.
 */
const read = <Data>(address: string) => request<ApiResponse<Data>>(address);
const send = <Data>(address: string, body?: object) =>
  request<ApiResponse<Data>>(address, 'POST', body);

/**
 * An empty selection is left out of the address just as a missing one is: a length of 0 or
 * undefined spreads to nothing. A caller who passes [] therefore gets the same answer as one who
 * selects nothing.
 */
export const fetchCart = ({selectedBundleIds, selectedProductIds}: CartSelection) =>
  read(
    getRequestUrl(
      url.carts,
      {partial: 'v4'},
      {
        ...(selectedBundleIds?.length && {selectedBundleIds}),
        ...(selectedProductIds?.length && {selectedProductIds}),
      },
    ),
  );

export const fetchCartCount = () => read<number>(getRequestUrl(url.countProduct));

/**
 * The referring coupon goes out twice: in the address, as 0 when there is none, and in the body
 * just as the caller gave it.
 */
export const sendCartAddition = (params: AddToCartParams) =>
  send<CartAddResult>(
    getRequestUrl(
      url.carts,
      {partial: url.addProductVariantToCart},
      {referCouponId: params.referCouponId ?? 0},
    ),
    params,
  );

export type QuantityChange = {
  /**
   * The id of the cart line, not of the product.
   */
  cartItemId: number;
  /** The signed difference. */
  numberProductIncrement: number;
  /**
   * The lines that are selected on the screen. `changeQuantityOnce` reads the cart with the same
   * ones when the answer is lost, so that its sums cover the same goods.
   */
  selectedCartItemIds?: number[];
};
export type VariantChange = {cartItemId: number; variantId: number};
/** Names the line of the bundle's key product, and the product whose variant changes. */
export type BundleVariantChange = VariantChange & {productId: number};

/**
 * Changes to existing lines share this address and differ only in `partial`; reading and adding go
 * through `url.carts`.
 */
const changeCart = (partial: string, body: object) =>
  send(getRequestUrl(url.cartsV3, {partial}), body);

export const sendQuantityChange = (change: QuantityChange) =>
  changeCart(url.updateCartItem, change);

/**
 * Picks the fields by name, since an object with more of them also fits the type and would
 * otherwise be sent whole.
 */
export const sendVariantChange = ({cartItemId, variantId}: VariantChange) =>
  changeCart(url.updateCartItemVariant, {cartItemId, variantId});

export const sendBundleVariantChange = ({cartItemId, variantId, productId}: BundleVariantChange) =>
  changeCart(url.updateCartItemVariantInBundle, {cartItemId, variantId, productId});

export const sendPaymentMethod = ({cartId, method}: {cartId: number; method: number}) =>
  send(getRequestUrl(url.updateMethodPayment, null, {cartId, method}));

/**
 * Rejects when the answer is lost, without looking for the order. `orderOnce` does that, so
 * placing an order through this alone could end in a second one.
 */
export const sendOrder = (order: NewOrder) =>
  post<ApiResponse<CreateOrderResult>>(getRequestUrl(url.createCartOrder), orderBody(order));

/** What the service needs to tell whether a coupon fits. */
export type CouponContext = {
  cartId: number;
  amountOrder?: number;
  products?: number[];
  phone?: string;
};

/**
 * Missing values are sent as 0 or an empty list here, whereas `sendCouponCode` leaves them out;
 * only the phone is omitted in both. It asks for a single page, so no more than the first 50
 * coupons are requested.
 */
export const fetchCartCoupons = ({phone, ...cart}: CouponContext & {userId?: Id}) =>
  read<{listCoupon?: CouponRecord[] | null}>(
    getRequestUrl(url.coupon, null, {
      cartId: cart.cartId,
      userId: cart.userId ?? 0,
      amountOrder: cart.amountOrder ?? 0,
      products: cart.products ?? [],
      offset: 0,
      limit: 50,
      ...(phone && {phone}),
    }),
  );

/** Applies the code to the cart, although it is a GET. */
export const sendCouponCode = (code: string, {cartId, ...cart}: CouponContext) =>
  read(
    getRequestUrl(url.validateCoupon, null, {
      code,
      idCart: cartId,
      ...(cart.amountOrder && {amountOrder: cart.amountOrder}),
      ...(cart.phone && {phone: cart.phone}),
      ...(cart.products?.length && {products: cart.products}),
    }),
  );

export const sendCouponRemoval = (cartId: number, couponId: number) =>
  send(getRequestUrl(url.deleteCouponCart, {parentId: cartId}, {couponId}));

export type SimilarProductsPage = {orderId: Id; offset: number; limit: number};

export const fetchSimilarProducts = ({orderId, offset, limit}: SimilarProductsPage) =>
  read(getRequestUrl(url.orderCreated, {partial: 'similarProducts'}, {orderId, offset, limit}));

export const fetchOrderBanners = ({location}: {location: number}) =>
  read(getRequestUrl(url.shopBanner, null, {location}));

/**
 * `findOrder` asks for one order at offset 0 and takes it for the newest, so it depends on the
 * order in which the service lists them.
 */
export const fetchOrders = (page: {tab: string; offset: number; limit: number}) =>
  get<ApiResponse<OrderRecord[]>>(getRequestUrl(url.order, {partial: 'listOrder'}, page));

export const fetchOrder = (orderId: Id) =>
  get<ApiResponse<OrderRecord>>(getRequestUrl(url.order, {partial: 'detail', subId: orderId}));

export const sendOrderFeedback = (feedback: {orderId: Id; type: number; comment?: string}) =>
  post(getRequestUrl(url.feedbackOrder), feedback);

export const fetchReviewProposal = () => read<ReviewProposal>(getRequestUrl(url.reviewsEcom));

export const sendProposalDismissal = (orderItemId: Id) =>
  send(
    getRequestUrl(url.reviewsEcom, {partial: url.orderItems, subId: orderItemId, action: url.hide}),
  );

export const fetchProvinces = () => read<DeliveryProvince[]>(getRequestUrl(url.provinces));
export const fetchDistricts = () => read<DeliveryDistrict[]>(getRequestUrl(url.districts));

/**
 * A POST, although it only asks for an estimate and is given just the place.
 */
export const fetchDeliveryEstimate = (place: PlaceIds) =>
  send<DeliveryEstimate>(getRequestUrl(url.shopProduct, {partial: url.estimateTimeFee}), place);

export const fetchAddresses = () => read<ShipmentAddress[]>(getRequestUrl(url.bookAddresses));

/**
 * Without a cart the service is sent 0 in its place.
 */
export const sendAddressChoice = (addressId: number, cartId?: number | null) =>
  send(
    getRequestUrl(url.bookAddresses, {parentId: addressId, subId: cartId ?? 0, action: 'selected'}),
  );

export type NewAddress = AddressFields & {isSelected?: number; cartId?: number};

/**
 * Joining compares the values as text and makes null or undefined equal to an empty string. The
 * book nests its places while the form holds bare ids, so province {id: 1} and district {id: 11}
 * match 1 and 11. The note is left to the caller.
 */
const isAddressOf = (
  {name, phone, address, province, district}: ShipmentAddress,
  fields: AddressFields,
) =>
  [name, phone, address, province?.id, district?.id].join() ===
  [fields.name, fields.phone, fields.address, fields.provinceId, fields.districtId].join();

/** When the answer is lost, the entry is looked for in the book. */
const sendOrFindAddress = (
  address: string,
  body: NewAddress,
  isIt: (entry: ShipmentAddress) => boolean,
) =>
  sendOrFind(
    () => send<ShipmentAddress>(address, body),
    async () => {
      // The entry is wrapped like an answer of the service, so callers can't tell the two apart;
      // undefined means that it was not found.
      const data = listOf((await fetchAddresses()).data).find(isIt);
      return data && {status: 1, data};
    },
  );

/**
 * `cartId` is split off so that it is sent only when it is a positive number: undefined, NaN and 0
 * are all dropped. A new entry has no known id, so it is recognised by its fields.
 */
export const sendNewAddress = ({cartId, ...fields}: NewAddress) =>
  sendOrFindAddress(
    getRequestUrl(url.bookAddresses, {partial: 'create'}),
    Number.isFinite(cartId) && Number(cartId) > 0 ? {cartId, ...fields} : fields,
    entry => isAddressOf(entry, fields),
  );

/**
 * The id is compared too, as another entry may hold the same address. A note that the book has as
 * null equals the form's empty one; without that, a change that clears the note would never be
 * found.
 */
export const sendAddressChange = (addressId: number, fields: AddressFields) =>
  sendOrFindAddress(
    getRequestUrl(url.bookAddresses, {parentId: addressId, partial: 'update'}),
    fields,
    entry =>
      entry.id === addressId && isAddressOf(entry, fields) && (entry.note ?? '') === fields.note,
  );

/**
 * Here the absence of the entry is the proof, so the list has to be an accepted one: a failed read
 * must not look like an empty book.
 */
export const sendAddressRemoval = (addressId: number) =>
  sendOrFind(
    () => send(getRequestUrl(url.bookAddresses, {partial: 'delete', subId: addressId})),
    async () =>
      acceptedList(await fetchAddresses()).some(({id}) => id === addressId)
        ? undefined
        : {status: 1},
  );
