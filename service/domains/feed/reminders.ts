// What the feed reminds a user of: a voucher for her cart, bought products to review, and experts.
import type {Account} from '../../accounts';
import {answer} from '../../envelope';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {piecesOf, worthOf} from '../cart/bill';
import {awaitingReview} from '../cart/purchases';
import {buyerOf} from '../cart/state';
import {imageOf} from '../shop/records';

type One = {Params: {id: string}};

/**
 * Sent as reminderCartId and used in the hide key, so the id that a client sends back to the hide
 * route must match it.
 */
const VOUCHER = 57;
/**
 * In seconds, because endTime is built from Unix seconds: 26 * 3600 = 93,600.
 */
const VOUCHER_LASTS = 26 * 3600;

/** Helpers, teachers and experienced mothers, by the type of their account. */
const EXPERTS = [3, 4, 6, 7, 9];

/**
 * What each account has dismissed, as keys such as "review 12" or "cart 57". The prefix keeps
 * equal ids of the two kinds apart. The map is keyed by the account object itself, not by its id,
 * and is held in memory.
 */
const hidden = new WeakMap<Account, Set<string>>();

/**
 * Stores the new set before returning it, so that what a hide route adds is found by the next
 * read.
 */
function hiddenBy(account: Account) {
  const known = hidden.get(account) ?? new Set<string>();
  hidden.set(account, known);
  return known;
}

export const addReminders: Domain = service => {
  const {api, accounts, community} = service;

  api.get('/api/users/suggest/oa', async request => {
    const reader = readerOf(service, request);
    // An expert is listed only if she has written at least one post.
    const experts = accounts
      .all()
      .filter(
        ({id, type}) => EXPERTS.includes(type) && community.posts().some(({by}) => by === id),
      );
    return answer(
      experts.map(({id, introduction}) => ({
        ...reader.person(id),
        introduction,
        statistic: {
          numberQuestion: community.posts().filter(({by}) => by === id).length,
          numberFollower: accounts.all().filter(({followedUsers}) => followedUsers.has(id)).length,
        },
      })),
    );
  });

  api.get('/api/reviews/feed', async request => {
    const account = accounts.require(request);
    // The id compared here is that of the purchased piece, not of its product. It goes out as
    // orderItemId, which is what the hide route for reviews has to receive.
    const piece = awaitingReview(buyerOf(service, account)).find(
      ({id}) => !hiddenBy(account).has(`review ${id}`),
    );
    if (!piece) return answer(null);
    const {id, name} = piece.product;
    const image = imageOf(piece.product, originOf(request));
    return answer({id, name, image, orderItemId: piece.id});
  });

  api.get('/api/reminders', async request => {
    const account = accounts.require(request);
    const {cartId, lines} = buyerOf(service, account);
    // An empty cart gives no reminder, and neither does a cart whose voucher was hidden before.
    if (lines.length === 0 || hiddenBy(account).has(`cart ${VOUCHER}`)) return answer(null);
    const origin = originOf(request);
    const pieces = lines.flatMap(piecesOf);
    const items = pieces.map(({product, quantity, price}) => ({
      image: imageOf(product, origin),
      name: product.name,
      quantity,
      price,
    }));
    return answer({
      reminder: {
        image: pictureUrl(origin, 'shopping-cart+sparkles', 'square'),
        description: 'Giỏ hàng của mẹ được giảm 10%, mẹ đặt ngay kẻo lỡ nhé!',
      },
      reminderCartId: VOUCHER,
      endTime: Math.floor(Date.now() / 1000) + VOUCHER_LASTS,
      products: {items, totalPrice: worthOf(pieces)},
      couponCode: 'MEYEU10',
      cartId,
    });
  });

  api.post<One>('/api/reminders/:id/hide', async request => {
    // Number() gives "57" and "057" the same key. Any other id is stored too but hides nothing,
    // since the reminder looks only for "cart 57".
    hiddenBy(accounts.require(request)).add(`cart ${Number(request.params.id)}`);
    return answer(null);
  });
  api.post<One>('/api/reviews/orderItem/:id/hide', async request => {
    // The id isn't compared with her orders. An unknown one only adds an unused key to her own
    // set.
    hiddenBy(accounts.require(request)).add(`review ${Number(request.params.id)}`);
    return answer(null);
  });
};
