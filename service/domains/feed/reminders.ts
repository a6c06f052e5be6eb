// What the feed reminds a user of: a voucher for her cart, bought products to review, and experts.
import type {Account} from '../../accounts';
import {answer, notFound, refuse} from '../../envelope';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {type Product, products} from '../shop/data/products';

type One = {Params: {id: string}};
type Review = {star?: number; productId?: number; desc?: string; images?: unknown[]};

const VOUCHER = 57;
const VOUCHER_LASTS = 26 * 3600;
const inCart = products.slice(0, 3);
const bought = products.slice(1, 4);
/** Each bought product is a line of an order. */
const ORDER_LINE = 9000;

const criteria = [
  {
    id: 1,
    option: ['Chất lượng sản phẩm', 'Đóng gói và giao hàng'].map(title => ({
      title,
      option: [{value: 'Hài lòng'}, {value: 'Chưa hài lòng'}],
    })),
  },
];

/** Helpers, teachers and experienced mothers, by the type of their account. */
const EXPERTS = [3, 4, 6, 7, 9];

export const addReminders: Domain = service => {
  const {api, accounts, community} = service;
  const hidden = new WeakMap<Account, Set<string>>();
  const hiddenBy = (account: Account) => {
    const known = hidden.get(account) ?? new Set<string>();
    hidden.set(account, known);
    return known;
  };
  const waiting = (account: Account) =>
    bought.filter(({id}) => !hiddenBy(account).has(`review ${id}`));
  const priceOf = ({bestPrice, price}: Product) => bestPrice ?? price;

  api.get('/api/users/suggest/oa', async request => {
    const reader = readerOf(service, request);
    const experts = accounts.all().filter(({type}) => EXPERTS.includes(type));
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
    const [product] = waiting(accounts.require(request));
    if (!product) return answer(null);
    const {id, name, icon} = product;
    const image = pictureUrl(originOf(request), icon, 'square');
    return answer({id, name, image, orderItemId: ORDER_LINE + id});
  });

  api.get('/api/reminders', async request => {
    if (hiddenBy(accounts.require(request)).has(`cart ${VOUCHER}`)) return answer(null);
    const origin = originOf(request);
    const items = inCart.map(product => ({
      image: pictureUrl(origin, product.icon, 'square'),
      name: product.name,
      quantity: 1,
      price: priceOf(product),
    }));
    return answer({
      reminder: {
        image: pictureUrl(origin, 'shopping-cart+sparkles', 'square'),
        description: 'Giỏ hàng của mẹ được giảm 10%, mẹ đặt ngay kẻo lỡ nhé!',
      },
      reminderCartId: VOUCHER,
      endTime: Math.floor(Date.now() / 1000) + VOUCHER_LASTS,
      products: {items, totalPrice: items.reduce((sum, {price}) => sum + price, 0)},
      couponCode: 'MEYEU10',
      cartId: 1,
    });
  });

  api.post<One>('/api/reminders/:id/hide', async request => {
    hiddenBy(accounts.require(request)).add(`cart ${Number(request.params.id)}`);
    return answer(null);
  });
  api.post<One>('/api/reviews/orderItem/:id/hide', async request => {
    hiddenBy(accounts.require(request)).add(`review ${Number(request.params.id) - ORDER_LINE}`);
    return answer(null);
  });

  api.get<{Querystring: {objectType?: string}}>('/api/reviews/show', async ({query}) =>
    answer(query.objectType === 'product' ? criteria : []),
  );

  api.post<{Body: Review}>('/api/reviews', async request => {
    const account = accounts.require(request);
    const {star = 0, productId, desc = ''} = request.body;
    if (!products.some(({id}) => id === productId)) return notFound;
    if (!(star >= 1 && star <= 5) || !desc.trim())
      return refuse('Mẹ chọn số sao và viết vài lời nhé');
    hiddenBy(account).add(`review ${productId}`);
    return answer({number: waiting(account).length});
  });
};
