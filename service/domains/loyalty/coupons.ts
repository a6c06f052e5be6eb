// The coupons that community points buy, and the wallet that they go into.
import {answer, refuse} from '../../envelope';
import {inDong} from '../../numbers';
import type {Shape} from '../../pictures';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {categories, findReward, type Reward} from './data/rewards';
import {standingsOf} from './standings';
import {COUPON_DAYS, ownedRecord, walletsOf} from './wallet';

/**
 * Builds the conditions as Markdown from the reward's own fields. Parts that don't apply become
 * falsy and are dropped when the list is joined. The weaning voucher, for example, states a
 * minimum of 150,000, a cap of 100,000, the category limit and the 30 days.
 */
function termsOf({method, value, maxValue, minOrder, categoryId}: Reward) {
  // For free shipping the value itself is the cap. A fixed discount has no maxValue, so its line
  // about the maximum is left out.
  const most = method === 'free_ship' ? value : maxValue;
  const terms = [
    minOrder > 0
      ? `Áp dụng cho đơn từ **${inDong(minOrder)}**.`
      : 'Không cần giá trị đơn tối thiểu.',
    most && `Giảm tối đa **${inDong(most)}**.`,
    categoryId && 'Chỉ dùng cho nhóm sản phẩm ghi trên mã.',
    `Dùng một lần, trong ${COUPON_DAYS} ngày kể từ khi nhận.`,
  ];
  return [
    '### Điều kiện',
    terms.flatMap(term => (term ? `- ${term}` : [])).join('\n'),
    '### Cách dùng',
    'Khi đặt hàng, mẹ bấm “Chọn voucher” rồi chọn mã này.',
  ].join('\n\n');
}

const offerRecord = ({id, name, icons, price}: Reward, origin: string, shape: Shape) => ({
  id,
  name,
  image: pictureUrl(origin, icons, shape),
  point: price,
});

export const addRewardCoupons: Domain = service => {
  const {api, accounts} = service;
  const wallets = walletsOf(service);
  const standings = standingsOf(service);

  api.get('/api/communityCoupons/exchangable', async request => {
    const {id} = accounts.require(request);
    // The two numbers have different bases: `point` drops when she spends, `userRank` is ranked by
    // what she has earned.
    return answer({
      communityLevel: {point: standings.balanceOf(id), userRank: standings.rankOf(id, 'total')},
      exchangableCoupons: categories.map(({rewards, ...category}) => ({
        ...category,
        coupons: rewards.map(reward => offerRecord(reward, originOf(request), 'tile')),
      })),
    });
  });

  // `list` must be one of the wallet's statuses: active, used or expired. Anything else, or
  // leaving it out, matches no coupon and gives an empty list.
  api.get<{Querystring: {list?: string}}>('/api/communityCoupons/list', async request =>
    answer(
      wallets
        .list(accounts.require(request), request.query.list)
        .map(owned => ownedRecord(owned, originOf(request))),
    ),
  );

  api.get<{Params: {id: string}}>('/api/communityCoupons/:id/detail', async request => {
    const reward = findReward(request.params.id);
    // An unknown id is answered with an empty record here, while the exchange below refuses it.
    if (!reward) return answer({});
    return answer({...offerRecord(reward, originOf(request), 'square'), desc: termsOf(reward)});
  });

  api.post<{Querystring: {saleCouponId?: string}}>(
    '/api/communityCoupons/exchange',
    async request => {
      const account = accounts.require(request);
      const reward = findReward(request.query.saleCouponId);
      if (!reward) return refuse('Ưu đãi này hiện không còn khả dụng');
      // With a price of 250 and a balance of 180, 70 points are lacking. A balance equal to the
      // price gives 0 and is enough.
      const lacking = reward.price - standings.balanceOf(account.id);
      if (lacking > 0) return refuse(`Bạn cần thêm ${lacking} điểm để đổi ưu đãi này`);
      // `spend` doesn't look at the balance, so the check above has to come first. Nothing is
      // awaited between check and payment, so another request can't spend the same points in
      // between.
      standings.spend(account.id, reward.price);
      wallets.give(account, reward);
      return answer(null);
    },
  );
};
