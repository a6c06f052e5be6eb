// How every form sends the review of a product, and thanks for it.
import type {Dispatch} from '@reduxjs/toolkit';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {askWorker} from '@/store/askWorker';
import {type NewReview, postReviewProduct} from '@/store/reviews/actions';

const DELIVERED_TAB = 2;

/** Resolves with the number of bought products that still wait for a review. */
export const postProductReview = (dispatch: Dispatch, review: Omit<NewReview, 'title'>) =>
  askWorker<number>(callbacks =>
    dispatch(postReviewProduct.request({...review, title: 'Đánh giá sản phẩm', ...callbacks})),
  );

export const openDeliveredOrders = () =>
  openTitled(Screens.OrderList, 'Đơn hàng đã mua', {initialTabIndex: DELIVERED_TAB});

/** Thanks at `place`, the form's screen. With products left, the thanks lead on to them. */
export function thankForReview(
  place: string,
  productsLeft = 0,
  onReviewMore = openDeliveredOrders,
) {
  const more = {
    btnTitle: 'ĐÁNH GIÁ NGAY',
    textNote: `*Bạn còn ${productsLeft} sản phẩm chưa đánh giá`,
    textButtonBack: 'Quay lại',
    onPressButton: onReviewMore,
  };
  showWhenFree(place, Screens.ModalReviewSuccess, {
    title: 'Đánh giá của bạn đã được ghi nhận',
    content:
      'Chúng tôi sẽ không ngừng cải tiến sản phẩm để cho khách hàng có trải nghiệm hoàn hảo nhất!',
    ...(Number.isFinite(productsLeft) && productsLeft > 0 ? more : {btnTitle: 'TRỞ LẠI'}),
  });
}
