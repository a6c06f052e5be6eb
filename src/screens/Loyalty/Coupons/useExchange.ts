import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import {toldReason} from '@/api/envelope';
import type {Id} from '@/api/records';
import {showToast} from '@/navigation';
import {onUserLeft} from '@/session/owner';
import {
  exchangeCoupon,
  getCommunityPoint,
  getExchangeableCoupons,
  getUserCoupons,
} from '@/store/loyalty/communityActions';
import {readAgain} from '../shared/useRead';

type Result = {title: string; message: string};

export const EXCHANGED: Result = {
  title: 'Đổi thưởng thành công',
  message:
    'Chúc mừng bạn đã đổi mã giảm giá thành công. Hãy sử dụng để mua cho mình nhiều sản phẩm hữu ích nhé!',
};

const notExchanged = (reason: unknown): Result => ({
  title: 'Thông báo',
  message: toldReason(reason, 'Đã xảy ra lỗi, vui lòng thử lại sau'),
});

/** The coupons whose exchange goes on, also when their screen was left. */
const underWay = new Set<string>();
/** What shows the result of each coupon's exchange. */
const screens = new Map<string, (result: Result) => void>();

onUserLeft(() => underWay.clear());

const tell = ({message}: Result) => showToast({message});

/** Buys a coupon with community points, once at a time however often its screen is opened. */
export function useExchange(couponId: Id) {
  const dispatch = useDispatch();
  const key = String(couponId);
  const [isBusy, setIsBusy] = useState(() => underWay.has(key));
  const [result, setResult] = useState<Result>();

  useEffect(() => {
    function show(outcome: Result) {
      setIsBusy(false);
      setResult(outcome);
    }
    screens.set(key, show);
    return () => {
      if (screens.get(key) === show) screens.delete(key);
    };
  }, [key]);

  function exchange() {
    function end(outcome: Result) {
      // The points may be spent although no answer has told so.
      readAgain(getCommunityPoint, getExchangeableCoupons, getUserCoupons);
      underWay.delete(key);
      (screens.get(key) ?? tell)(outcome);
    }
    underWay.add(key);
    setIsBusy(true);
    dispatch(
      exchangeCoupon.request({
        saleCouponId: couponId,
        callbackSuccess: () => end(EXCHANGED),
        callbackError: reason => end(notExchanged(reason)),
      }),
    );
  }

  return {isBusy, result, exchange, clearResult: () => setResult(undefined)};
}
