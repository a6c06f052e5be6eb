// Where the banners of a course lead.
import {listOf} from '@/api/records';
import {pushToProductDetail, showToast, showWebview} from '@/navigation';
import {isChatLink} from '@/navigation/addresses';
import {Screens} from '@/navigation/Screens';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';

const ownCourses = () => Storage.CentralStore?.getState().courses.inventory;

/** The shop's product that sells a course, where the configuration or the user's courses name one. */
export const productOf = (courseId: number) =>
  listOf(Storage.configCourseProducts).find(sold => sold?.courseId === courseId)?.productId ||
  listOf(ownCourses()).find(({id}) => id === courseId)?.productId;

export function openCourseProduct(courseId: number) {
  const productId = productOf(courseId);
  if (productId) pushToProductDetail(productId);
}

/** For who would ask and doesn't have the course. */
export const inviteToRegister = () =>
  showToast({
    message: 'Đăng ký khóa học ngay để được hỏi đáp cùng các bác sĩ, chuyên gia tư vấn!',
  });

export function openCourseLink(link: string | null | undefined, title: string, courseId: number) {
  if (!link) return;
  if (isChatLink(link)) open(link).catch(() => {});
  else showWebview(link, title, Screens.WebViewRegisterTrialCourse, {courseId});
}
