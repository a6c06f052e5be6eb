// The reward coupons that users own. The cart offers them, and an order uses them up.
import type {Account} from '../../accounts';
import {demoAccount} from '../../data/people';
import {pictureUrl} from '../../records';
import {statePerService} from '../../service';
import {buyerOf} from '../cart/state';
import {findLandingPage} from '../shop/data/campaigns';
import type {Coupon} from '../shop/data/promotions';
import {isValidCoupon} from '../shop/offers';
import {knownWallet, type Reward} from './data/rewards';

export const COUPON_DAYS = 30;
/**
 * In milliseconds, because endsAt is built from Date.now().
 */
const DAY = 24 * 60 * 60 * 1000;
/**
 * Ids count up from here by the length of `owned`, so entries must never be removed from it, or an
 * id would be given twice.
 */
const FIRST_ID = 80_001;

type Owned = {ownerId: number; reward: Reward; coupon: Coupon & {endsAt: number}};

export const walletsOf = statePerService(service => {
  const owned: Owned[] = [];

  function give(owner: Account, reward: Reward, {days = COUPON_DAYS, isUsed = false} = {}): Owned {
    const id = FIRST_ID + owned.length;
    // The new id replaces the reward's, so two copies of one voucher stay distinct: the first
    // coupon is 80001 with the code QUA80001. Negative days give one that has already run out.
    const coupon = {...reward, id, code: `QUA${id}`, endsAt: Date.now() + days * DAY};
    const given = {ownerId: owner.id, reward, coupon};
    owned.push(given);
    // The same object goes to the buyer, not a copy, because statusOf looks it up by identity. A
    // used coupon is never handed over.
    if (!isUsed) buyerOf(service, owner).ownCoupons.push(coupon);
    return given;
  }

  function statusOf(owner: Account, {coupon}: Owned) {
    // Checked first, so a used coupon that is no longer valid reads as expired.
    if (!isValidCoupon(coupon)) return 'expired';
    return buyerOf(service, owner).ownCoupons.includes(coupon) ? 'active' : 'used';
  }

  // The known account must exist before the wallets are first asked for.
  const known = service.accounts.get(demoAccount.id) as Account;
  for (const {reward, ...state} of knownWallet) give(known, reward, state);

  return {
    give,
    /** The oldest comes first. */
    list: (owner: Account, status: unknown) =>
      owned.filter(one => one.ownerId === owner.id && statusOf(owner, one) === status),
  };
});

/**
 * A landing page takes precedence over a product. A reward with neither, such as the 20,000
 * voucher, has no redirect.
 */
function redirectOf({landingPageId, productId, name}: Reward) {
  const landingPage = findLandingPage(landingPageId);
  if (landingPage) return {type: 'landingPage', id: landingPage.id, name: landingPage.title};
  return productId ? {type: 'product', id: productId, name} : undefined;
}

/**
 * `id` is this one coupon, `saleCouponId` the reward it was made from.
 */
export const ownedRecord = ({reward, coupon}: Owned, origin: string) => ({
  id: coupon.id,
  saleCouponId: reward.id,
  name: reward.name,
  image: pictureUrl(origin, reward.icons),
  expiredAt: new Date(coupon.endsAt).toISOString(),
  redirect: redirectOf(reward),
});
