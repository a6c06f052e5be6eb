/*
 * Sends a product review through the store and tells the form how far it is. The state goes from
 * writing to sending, and the callbacks of the action take it on: to sent after a success, or back
 * to writing after an error. A success also opens a modal of thanks, which invites to another
 * review while products are left.
 */
import {useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch} from 'react-redux';
import {pushModal, showToast} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {type NewReview, postReviewProduct} from '@/store/reviews/actions';

/** The tab of the delivered orders. */
const DELIVERED = 2;

/** Thanks for the review, and leads to the products that still wait for one. */
function thank(productsLeft: number) {
  const thanks = {
    title: 'Đánh giá của bạn đã được ghi nhận',
    content:
      'Chúng tôi sẽ không ngừng cải tiến sản phẩm để cho khách hàng có trải nghiệm hoàn hảo nhất!',
  };
  // Replaces the plain button of the modal when products are left, and leads to the order list at
  // its tab of delivered orders.
  const more = {
    btnTitle: 'ĐÁNH GIÁ NGAY',
    textNote: `*Bạn còn ${productsLeft} sản phẩm chưa đánh giá`,
    textButtonBack: 'Quay lại',
    onPressButton: () =>
      openTitled(Screens.OrderList, 'Đơn hàng đã mua', {initialTabIndex: DELIVERED}),
  };
  // A count that is missing or NaN is treated as none left. With 3 the modal names the number and
  // offers the order list; with 0 it has just the button to go back.
  const hasMore = Number.isFinite(productsLeft) && productsLeft > 0;
  pushModal(Screens.ModalReviewSuccess, {
    ...thanks,
    ...(hasMore ? more : {btnTitle: 'TRỞ LẠI'}),
  }).catch(() => {});
}

/**
 * What the form supplies; `send` adds the product and the fixed fields.
 */
type Written = Pick<NewReview, 'star' | 'desc' | 'images' | 'selectedCriteriaOptions'>;

export function useSendReview(productId: number) {
  const dispatch = useDispatch<AppDispatch>();
  const [state, setState] = useState<'writing' | 'sending' | 'sent'>('writing');

  // Each call starts a request; `isSending` lets the form hold its button until a callback has
  // run.
  const send = (review: Written) => {
    Keyboard.dismiss();
    setState('sending');
    dispatch(
      postReviewProduct.request({
        ...review,
        productId,
        title: 'Đánh giá sản phẩm',
        numberProductReview: 1,
        callbackSuccess(productsLeft) {
          thank(productsLeft);
          setState('sent');
        },
        // Back to writing, so the user can send again. An empty message is replaced by the general
        // one, which is why this is `||` and not `??`.
        callbackError(message) {
          setState('writing');
          showToast({message: message || 'Đã xảy ra lỗi khi tạo đánh giá!'});
        },
      }),
    );
  };
  // Both flags come from one state, so they are never true together.
  return {isSending: state === 'sending', isSent: state === 'sent', send};
}
