// The delivered products that wait for the buyer's review.
import {answer, notFound} from '../../envelope';
import {type Domain, originOf} from '../../service';
import {imageOf} from '../shop/records';
import {orderOf} from './orders';
import {buyerAsking} from './query';
import type {Buyer} from './state';

type One = {Params: {id: string}};

/**
 * The `complete` tab of the orders also holds status 9, but its products are not proposed for
 * review.
 */
const DELIVERED = 6;

/**
 * Keeps the order of `orders`, so pieces of the newest delivered order lead. Reviews are kept by
 * product: a product bought twice stands here twice, and one review removes both.
 */
export const awaitingReview = ({orders, reviews}: Buyer) =>
  orders
    .filter(({status}) => status === DELIVERED)
    .flatMap(({pieces}) => pieces)
    .filter(({product}) => !reviews.has(product.id));

export const addPurchases: Domain = service => {
  const {api} = service;

  /** Only the latest purchase is proposed: who declines it is not asked about the next. */
  api.get('/api/reviews/ecom', async request => {
    const buyer = buyerAsking(service, request);
    const [piece] = awaitingReview(buyer);
    if (!piece || buyer.hiddenProposals.has(piece.id)) return answer(null);
    const {id, name} = piece.product;
    const image = imageOf(piece.product, originOf(request));
    // `orderItemId` is the piece's id, which the hide route below expects, and not the product's.
    return answer({id, name, image, orderItemId: piece.id});
  });

  api.post<One>('/api/reviews/ecom/orderItem/:id/hide', async request => {
    // The id arrives as text and must become a number, or `has` would never find it. Hiding the
    // same piece twice changes nothing.
    buyerAsking(service, request).hiddenProposals.add(Number(request.params.id));
    return answer(null);
  });

  api.get<One>('/api/reviews/order/:id', async request => {
    const buyer = buyerAsking(service, request);
    const order = orderOf(buyer, request.params.id);
    if (!order) return notFound;
    // Two variants of one product are two pieces but share one review, so the product is listed
    // once.
    const products = new Set(order.pieces.map(({product}) => product));
    return answer(
      [...products].map(product => {
        const review = buyer.reviews.get(product.id);
        // Without a review the field is undefined and drops out of the JSON. The photos are kept
        // as plain addresses and wrapped in objects only here.
        return {
          id: product.id,
          name: product.name,
          image: imageOf(product, originOf(request)),
          review: review && {...review, images: review.images.map(url => ({url}))},
        };
      }),
    );
  });
};
