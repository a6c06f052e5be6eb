// What the shop keeps for each buyer: her cart, her own coupons, her addresses and her orders.
import type {Account} from '../../accounts';
import {demoAccount} from '../../data/people';
import {type Service, statePerService} from '../../service';
import type {Product} from '../shop/data/products';
import type {Coupon} from '../shop/data/promotions';
import type {Variant} from '../shop/offers';
import {knownBuyer} from './data/knownBuyer';

export type Piece = {id: number; product: Product; variant?: Variant};

export type Line = Piece & {
  quantity: number;
  /** The chosen package of the product's gift. */
  giftPackageId?: number;
  adId?: number | null;
  sourceScreen?: string | null;
  /** Makes the line the key product of a bundle. Its companions come with each of its pieces. */
  bundle?: {id: number; name: string; companions: Piece[]};
};

export type Address = {
  id: number;
  name: string;
  phone: string;
  address: string;
  provinceId: number;
  districtId: number;
  note: string;
};

export type Review = {
  star: number;
  text: string;
  /** The addresses of its photos. */
  images: string[];
  selectedCriteriaOption?: unknown;
};

export type OrderedPiece = Piece & {quantity: number; price: number};

export type Order = {
  id: number;
  /** Unix seconds. */
  createdAt: number;
  status: number;
  /** 1 is cash on delivery, 2 a bank transfer. */
  method: number;
  address: Address;
  pieces: OrderedPiece[];
  fee: number;
  discount: number;
  note?: string;
  feedback?: {isSatisfied: boolean; comment?: string};
};

export type Buyer = {
  cartId: number;
  lines: Line[];
  /** Won or exchanged. They are offered beside the shop's coupons, and an order uses them up. */
  ownCoupons: Coupon[];
  appliedCoupons: Coupon[];
  paymentMethod: number;
  addresses: Address[];
  addressId?: number;
  /** The newest comes first. */
  orders: Order[];
  /** By product id. */
  reviews: Map<number, Review>;
  /** The pieces of orders that she doesn't want to be asked about. */
  hiddenProposals: Set<number>;
};

const stateOf = statePerService(() => ({buyers: new Map<number, Buyer>(), lastId: 10_000}));

/** A new id for a line, a bundle, an address or an order. */
export const nextId = (service: Service) => ++stateOf(service).lastId;

export function buyerOf(service: Service, {id}: Account): Buyer {
  const {buyers} = stateOf(service);
  const buyer = buyers.get(id) ?? {
    cartId: id,
    lines: [],
    ownCoupons: [],
    appliedCoupons: [],
    paymentMethod: 0,
    addresses: [],
    orders: [],
    reviews: new Map(),
    hiddenProposals: new Set(),
    ...(id === demoAccount.id && knownBuyer()),
  };
  buyers.set(id, buyer);
  return buyer;
}

export const chosenAddress = ({addresses, addressId}: Buyer) =>
  addresses.find(({id}) => id === addressId);
