// The screens of points and rewards.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The callback parameters are destructured by export name, and the compiler checks them against
 * the module: an export renamed in a screen's file shows up here as a type error, not first when
 * the screen is opened.
 */
export const loyaltyScreens = {
  [Screens.ModalReminderLoyalty]: () =>
    import('@/screens/Loyalty/ModalReminderLoyalty').then(
      ({ModalReminderLoyalty}) => ModalReminderLoyalty,
    ),
  [Screens.ModalSuccessLoyalty]: () =>
    import('@/screens/Loyalty/ModalSuccessLoyalty').then(
      ({ModalSuccessLoyalty}) => ModalSuccessLoyalty,
    ),
  // The path is also the folder of the two wheel modals below, so moving it changes three imports.
  [Screens.ExchangeGifts]: () =>
    import('@/screens/Loyalty/ExchangeGifts').then(({ExchangeGifts}) => ExchangeGifts),
  [Screens.PointsPolicy]: () =>
    import('@/screens/Loyalty/PointsPolicy').then(({PointsPolicy}) => PointsPolicy),
  // The failed and the successful spin have separate modules, so loading one modal does not by
  // itself load the other.
  [Screens.ModalWheelSpinFail]: () =>
    import('@/screens/Loyalty/ExchangeGifts/ModalWheelSpinFail').then(
      ({ModalWheelSpinFail}) => ModalWheelSpinFail,
    ),
  [Screens.ModalWheelSpinSuccess]: () =>
    import('@/screens/Loyalty/ExchangeGifts/ModalWheelSpinSuccess').then(
      ({ModalWheelSpinSuccess}) => ModalWheelSpinSuccess,
    ),
  [Screens.UserRankingMenu]: () =>
    import('@/screens/Loyalty/UserRankingMenu').then(({UserRankingMenu}) => UserRankingMenu),
  [Screens.UserLeaderboard]: () =>
    import('@/screens/Loyalty/UserLeaderboard').then(({UserLeaderboard}) => UserLeaderboard),
  [Screens.UserPointHistory]: () =>
    import('@/screens/Loyalty/UserPointHistory').then(({UserPointHistory}) => UserPointHistory),
  [Screens.UserRankingGuide]: () =>
    import('@/screens/Loyalty/UserRankingGuide').then(({UserRankingGuide}) => UserRankingGuide),
  [Screens.UserPointExchange]: () =>
    import('@/screens/Loyalty/UserPointExchange').then(({UserPointExchange}) => UserPointExchange),
  // UserExchangedCoupon opens UserCoupons, so a search for the id's name does not lead to the
  // component's file.
  [Screens.UserExchangedCoupon]: () =>
    import('@/screens/Loyalty/Coupons/UserCoupons').then(({UserCoupons}) => UserCoupons),
  [Screens.CouponDetail]: () =>
    import('@/screens/Loyalty/Coupons/CouponDetail').then(({CouponDetail}) => CouponDetail),
} satisfies ScreenTable;
