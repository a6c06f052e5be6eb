// The props of the screens of points and rewards.
import type {CouponRedirect, CouponStatus, SpinWheelResult, UserLevel} from '@/api/loyalty/records';
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {NoParams, WebPage} from './shared';

export type LoyaltyParams = {
  [Screens.ModalReminderLoyalty]: {
    /** The component id of the lesson, which "Thoát" closes. */
    componentIdParent: string;
    /** Called when she goes on with the lesson. */
    onStay?: () => void;
  };
  [Screens.ModalSuccessLoyalty]: {points: number};
  [Screens.ExchangeGifts]: NoParams;
  [Screens.PointsPolicy]: WebPage;
  [Screens.ModalWheelSpinFail]: NoParams;
  [Screens.ModalWheelSpinSuccess]: {data?: SpinWheelResult; referCouponId: Id};
  [Screens.UserRankingMenu]: {
    /** Hears of the user's level whenever the screen is covered or closed. */
    callbackUpdateRank?: (level: UserLevel | null) => void;
  };
  [Screens.UserLeaderboard]: NoParams;
  [Screens.UserPointHistory]: NoParams;
  [Screens.UserRankingGuide]: NoParams;
  [Screens.UserPointExchange]: NoParams;
  [Screens.UserExchangedCoupon]: NoParams;
  [Screens.CouponDetail]: {
    /** The id of the offer, also for a coupon that is owned. */
    couponId: Id;
    status?: CouponStatus;
    redirectInfo?: CouponRedirect | null;
  };
};
