// Sample props for the screens of points and rewards.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies points, ranking and reward screens with props, many of them empty. In the wheel's
 * winning sample `referCouponId` equals `data.id`, 80006, while `saleCouponId`, 706, is a separate
 * number; keep the first two equal when the prize changes. `expiredAt` is UTC text, not a number.
 */
export const loyaltySamples = {
  [Screens.ModalReminderLoyalty]: {componentIdParent: 'lesson'},
  [Screens.ModalSuccessLoyalty]: {points: 10},
  [Screens.ExchangeGifts]: {},
  [Screens.PointsPolicy]: {uri: '{origin}/chinh-sach-tich-diem'},
  [Screens.ModalWheelSpinFail]: {},
  [Screens.ModalWheelSpinSuccess]: {
    referCouponId: 80006,
    data: {
      id: 80006,
      saleCouponId: 706,
      name: 'Giảm 10% đồ chơi và sách',
      image: '{origin}/pictures/avatar/books+drum.webp',
      expiredAt: '2030-01-01T00:00:00Z',
      redirect: {type: 'landingPage', id: 3, name: 'Chơi mà học'},
    },
  },
  [Screens.UserRankingMenu]: {},
  [Screens.UserLeaderboard]: {},
  [Screens.UserPointHistory]: {},
  [Screens.UserRankingGuide]: {},
  [Screens.UserPointExchange]: {},
  [Screens.UserExchangedCoupon]: {},
  [Screens.CouponDetail]: {couponId: 702, status: 'exchangeable'},
} satisfies SampleTable;
