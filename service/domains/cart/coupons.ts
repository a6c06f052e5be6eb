// The coupons that a cart can use: the shop's, and the buyer's own.
import type {FastifyRequest} from 'fastify';
import {answer, refuse} from '../../envelope';
import {type Domain, originOf} from '../../service';
import {findProduct} from '../shop/data/products';
import {type Coupon, coupons} from '../shop/data/promotions';
import {isCouponFor, isValidCoupon} from '../shop/offers';
import {couponRecord} from '../shop/records';
import {buyerAsking, idsIn} from './query';
import type {Buyer} from './state';

type Asking = {Querystring: {code?: string; amountOrder?: string; couponId?: string}};

const offeredTo = ({ownCoupons}: Buyer) => [...ownCoupons, ...coupons].filter(isValidCoupon);
const isFreeShipping = ({method}: Coupon) => method === 'free_ship';

/** Whether a coupon fits the order that the request describes, and how much more would make it fit. */
function fitOf(coupon: Coupon, request: FastifyRequest<Asking>) {
  const products = idsIn(request, 'products').flatMap(id => findProduct(id) ?? []);
  const {amountOrder = coupon.minOrder} = request.query;
  if (products.length > 0 && !products.some(product => isCouponFor(coupon, product))) {
    return {available: 0};
  }
  const buyExtra = coupon.minOrder - Number(amountOrder);
  return buyExtra > 0 ? {available: 0, buyExtra} : {available: 1};
}

export const addCartCoupons: Domain = service => {
  const {api} = service;

  api.get<Asking>('/api/coupon', async request => {
    const listCoupon = offeredTo(buyerAsking(service, request))
      .map(coupon => ({...couponRecord(coupon, originOf(request)), ...fitOf(coupon, request)}))
      .sort((one, other) => other.available - one.available);
    return answer({listCoupon});
  });

  /** Applies the code, in place of an applied coupon of the same kind. */
  api.get<Asking>('/api/coupon/filterCoupon', async request => {
    const buyer = buyerAsking(service, request);
    const coupon = offeredTo(buyer).find(({code}) => code === request.query.code?.toUpperCase());
    if (!coupon) return refuse('Mã giảm giá không tồn tại');
    if (!fitOf(coupon, request).available) return refuse('Đơn hàng chưa đủ điều kiện dùng mã này');
    const others = buyer.appliedCoupons.filter(
      one => isFreeShipping(one) !== isFreeShipping(coupon),
    );
    buyer.appliedCoupons = isFreeShipping(coupon) ? [coupon, ...others] : [...others, coupon];
    return answer(null);
  });

  api.post<Asking>('/api/coupon/deleteCouponCart/:cartId', async request => {
    const buyer = buyerAsking(service, request);
    const couponId = Number(request.query.couponId);
    buyer.appliedCoupons = buyer.appliedCoupons.filter(({id}) => id !== couponId);
    return answer(null);
  });
};
