// Placing an order, and what follows: the list, the detail and the buyer's feedback.
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {bestSellers} from '../shop/finding';
import {isValidCoupon} from '../shop/offers';
import {productRecord} from '../shop/records';
import {billOf, linesNamed} from './bill';
import {buyerAsking} from './query';
import {orderRecord} from './records';
import {type Buyer, chosenAddress, nextId, type OrderedPiece} from './state';

/**
 * Quantity and price may be absent in a request. `areAsNamed` compares them strictly, so a piece
 * that is named by its id alone doesn't match.
 */
type Named = {id: number; quantity?: number; price?: number};
/**
 * A plain item is named by the id of its line, a bundle by the bundle's own id, with its pieces
 * listed under `products`.
 */
type Submission = {
  items?: Named[];
  bundle?: {id: number; products?: Named[]}[];
  customer_note?: string;
  methodPayment?: number;
};
type Feedback = {orderId?: number; type?: number; comment?: string};

/** The statuses of the orders under each tab. */
const TABS: Record<string, number[]> = {
  notYetDone: [0, 1],
  process: [2],
  complete: [6, 9],
  cancel: [-9, -8, -5],
  back: [-1, -3, -4],
};
/**
 * Caps the whole list before it is cut into pages, so paging ends here too.
 */
const SIMILAR_PRODUCTS = 45;

/** Whether an order names each piece with the quantity and the price that the cart holds. */
const areAsNamed = (pieces: OrderedPiece[], named: Named[]) =>
  pieces.every(({id, quantity, price}) =>
    named.some(one => one.id === id && one.quantity === quantity && one.price === price),
  );

const transferInfo = (origin: string) => ({
  bank: {
    image: pictureUrl(origin, 'sparkles', 'wide'),
    shortname: 'Sao Mai Bank',
    fullname: 'Ngân hàng TMCP Sao Mai',
    branchname: 'Hà Nội',
  },
  recipient: {name: 'CÔNG TY CP VEMALO', accountNumber: '0123 4567 8910'},
});

/**
 * Takes the id as text from a path or as a number from a body. A missing id becomes NaN, which
 * equals nothing. Only this buyer's orders are searched, so somebody else's order looks the same
 * as one that doesn't exist.
 */
export const orderOf = ({orders}: Buyer, id: unknown) => orders.find(one => one.id === Number(id));

export const addOrders: Domain = service => {
  const {api} = service;

  /** Bills the named lines, if the cart still holds them as the buyer saw them. */
  api.post<{Body: Submission}>('/api/carts/v3/submitCart', async request => {
    const buyer = buyerAsking(service, request);
    const {items = [], bundle = [], customer_note: note, methodPayment} = request.body;
    const [lineIds, bundleIds] = [items.map(({id}) => id), bundle.map(({id}) => id)];
    const lines = linesNamed(buyer, lineIds, bundleIds);
    const address = chosenAddress(buyer);
    // A line that has left the cart makes the list shorter than what was named: two items and a
    // bundle with only two lines found is 2 < 3, and the whole order is refused. An empty
    // submission ends here as well.
    if (lines.length === 0 || lines.length < items.length + bundle.length) {
      return refuse('Có sản phẩm không còn trong giỏ hàng');
    }
    if (!address) return refuse('Mẹ chưa chọn địa chỉ giao hàng');

    // The amounts that the order keeps come from this fresh bill of the cart. What the client sent
    // is only compared with it.
    const {pieces, fee, discount, usedCoupons} = billOf(buyer, lines);
    // The pieces of bundles join the single items in one flat list, as `areAsNamed` looks each
    // billed piece up by its id.
    const named = [...items, ...bundle.flatMap(({products = []}) => products)];
    // One changed price or quantity, or one used coupon that is no longer valid, stops the order.
    // Nothing has been altered up to here, so the buyer finds her cart as it was.
    if (!areAsNamed(pieces, named) || !usedCoupons.every(isValidCoupon)) {
      return refuse('Giỏ hàng vừa được cập nhật, mẹ xem lại trước khi đặt hàng nhé');
    }
    // Any method other than 1, a missing one included, is kept as 2, a bank transfer.
    const [id, method] = [nextId(service), methodPayment === 1 ? 1 : 2];
    const createdAt = Math.floor(Date.now() / 1000);
    const order = {id, createdAt, status: 0, method, pieces, fee, discount, note};
    // Goes to the front because the list of orders and the review proposal count on the newest
    // being first. The address is copied, so that a later edit of the buyer's entry doesn't change
    // where this order went.
    buyer.orders.unshift({...order, address: {...address}});
    // Takes out just the ordered lines. What the buyer didn't submit stays in the cart.
    buyer.lines = buyer.lines.filter(line => !lines.includes(line));
    buyer.ownCoupons = buyer.ownCoupons.filter(coupon => !usedCoupons.includes(coupon));
    // Empties the whole list, including a coupon that was applied but had no part in this bill.
    buyer.appliedCoupons = [];
    return answer({
      orderId: id,
      methodPayment: method,
      transferInfo: transferInfo(originOf(request)),
    });
  });

  api.get<{Querystring: PageQuery & {tab?: string}}>('/api/order/listOrder', async request => {
    const {tab = ''} = request.query;
    // Without the check of own keys, a tab called `toString` would find the inherited function
    // instead of a list. An unknown or missing tab gives no orders.
    const statuses = Object.hasOwn(TABS, tab) ? TABS[tab] : [];
    const orders = buyerAsking(service, request).orders.filter(one =>
      statuses?.includes(one.status),
    );
    return answer(
      pageOf(orders, request.query, 10).map(one => orderRecord(one, originOf(request))),
    );
  });

  api.get<{Params: {id: string}}>('/api/order/detail/:id', async request => {
    const order = orderOf(buyerAsking(service, request), request.params.id);
    return order ? answer(orderRecord(order, originOf(request))) : notFound;
  });

  /** The best sellers, those of the order's categories first. */
  api.get<{Querystring: PageQuery & {orderId?: string}}>(
    '/api/orders/created/similarProducts',
    async request => {
      const order = orderOf(buyerAsking(service, request), request.query.orderId);
      if (!order) return notFound;
      const bought = order.pieces.map(({product}) => product);
      // Products are compared as objects here, while the categories below are compared by id.
      const others = bestSellers.filter(product => !bought.includes(product));
      const alike = others.filter(({category}) =>
        bought.some(one => one.category.id === category.id),
      );
      // `alike` is a part of `others`, and a Set keeps the first place of a repeated entry: with B
      // alike and A, B, C as the others, the result is B, A, C.
      const similar = [...new Set([...alike, ...others])].slice(0, SIMILAR_PRODUCTS);
      return answer(
        pageOf(similar, request.query).map(one => productRecord(one, originOf(request))),
      );
    },
  );

  api.post<{Body: Feedback}>('/api/shoppingCarts/rate', async request => {
    const {orderId, type, comment} = request.body;
    const order = orderOf(buyerAsking(service, request), orderId);
    if (!order) return notFound;
    // Only type 0 means dissatisfied, and a missing type counts as satisfied. Rating again
    // replaces the earlier feedback.
    order.feedback = {isSatisfied: type !== 0, comment};
    return answer(null);
  });
};
