// The ways from one screen of points and rewards to another, and on into the shop.
import type {CouponRedirect} from '@/api/loyalty/records';
import {logCouponId} from '@/api/loyalty/requests';
import type {Id} from '@/api/records';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {backToTabRoot, type ParamsOf, pushToProductDetail} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {isNullOrEmpty} from '@/utils/validators';

const MINE = 'Ưu đãi của tôi';

export const openMyCoupons = () => openTitled(Screens.UserExchangedCoupon, MINE);

export const openCouponDetail = (props: ParamsOf<typeof Screens.CouponDetail>) =>
  openTitled(Screens.CouponDetail, props.status === 'exchangeable' ? 'Đổi ưu đãi' : MINE, props);

/** Leads to where a coupon can be used. `beforeShopTab` runs when that is the shop as a whole. */
export function hardcodedLandingPage(
  redirect: CouponRedirect | null | undefined,
  referCouponId: Id,
  beforeShopTab?: () => void,
) {
  if (!isNullOrEmpty(redirect)) logCouponId(referCouponId);
  const id = redirect?.id ?? 0;
  if (redirect?.type === 'landingPage') {
    openTitled(Screens.LandingPage, redirect.name ?? '', {pageId: id, referCouponId});
  } else if (redirect?.type === 'product') {
    pushToProductDetail(id, {referCouponId});
  } else {
    beforeShopTab?.();
    backToTabRoot(APP_BOTTOM_TAB_INDEX.ecommerce);
  }
}
