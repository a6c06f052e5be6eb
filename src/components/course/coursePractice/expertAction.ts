// What the button under a course's experts does: owners ask a question, others are led to buy.
import type {CourseExperts} from '@/api/courses/records';
import {toldReason} from '@/api/envelope';
import type {Id} from '@/api/records';
import {CONTENT_TYPES} from '@/config/constants/content';
import {requireLogin} from '@/navigation/guards';
import {pushModal, showToast} from '@/navigation/modals';
import {pushToProductDetail} from '@/navigation/pushes';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';

export function handlePushToPostPage({groupId}: CourseExperts) {
  if (!groupId) return showToast({message: 'Có lỗi xảy ra'});
  requireLogin(() =>
    openBare(Screens.Post, {
      contentType: CONTENT_TYPES.question,
      disableBackToTabRootAfterSubmitPost: true,
    }),
  );
}

async function onModalSubmitLead(opener: string | undefined, isSent: boolean, reason?: unknown) {
  const outcome = isSent
    ? {
        title:
          'Bạn đã đăng ký thành công!\nVemalo sẽ liên hệ qua điện thoại để hỗ trợ trong thời gian sớm nhất',
      }
    : {
        title: `${toldReason(reason, 'Đăng ký thất bại!')}\nXin vui lòng thử lại sau`,
        imgSource: require('@assets/imgs/practice/img_level_up_fail.webp'),
      };
  const dialog = {...outcome, desc: 'ĐÃ HIỂU'};
  const isShown = await showWhenFree(opener, Screens.ModalEnglishCompleted, dialog);
  // She has gone on, but a failure has to be told.
  if (!isShown && !isSent) showToast({message: outcome.title});
}

export type Enrolment = {
  courseId: Id;
  /** A code of PRACTICE_COURSE_STATUS. */
  courseStatus: number;
  /** The course's product in the shop. */
  productId?: number;
  /** Whole days of free access. */
  numberOfDayLeft?: number;
};

export function handleSubmitLead({leadProduct}: CourseExperts, {productId, ...course}: Enrolment) {
  if (leadProduct?.productId) {
    const lead = {...course, saleInfo: leadProduct, onSubmitLead: onModalSubmitLead};
    pushModal(Screens.ModalSubmitLead, lead);
  } else if (productId) pushToProductDetail(productId);
  else showToast({message: 'Không tìm thấy sản phẩm!'});
}
