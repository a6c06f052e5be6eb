// Where the banners of a course lead.
import {listOf} from '@/api/records';
import {pushToProductDetail, showWebview} from '@/navigation';
import {isChatLink} from '@/navigation/addresses';
import {Screens} from '@/navigation/Screens';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';

/** The shop's product that sells a course. */
export const productOf = (courseId: number) =>
  listOf(Storage.configCourseProducts).find(sold => sold?.courseId === courseId)?.productId;

export function openCourseProduct(courseId: number) {
  const productId = productOf(courseId);
  if (productId) pushToProductDetail(productId);
}

export function openCourseLink(link: string | null | undefined, title: string, courseId: number) {
  if (!link) return;
  if (isChatLink(link)) open(link).catch(() => {});
  else showWebview(link, title, Screens.WebViewRegisterTrialCourse, {courseId});
}
