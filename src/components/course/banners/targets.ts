// Where the banners of a course lead.
import {listOf} from '@/api/records';
import {pushToProductDetail, showWebview} from '@/navigation';
import {isChatLink} from '@/navigation/addresses';
import {Screens} from '@/navigation/Screens';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';

export function openCourseProduct(courseId: number) {
  const entry = listOf(Storage.configCourseProducts).find(sold => sold?.courseId === courseId);
  if (entry) pushToProductDetail(entry.productId);
}

export function openCourseLink(link: string | null | undefined, title: string) {
  if (!link) return;
  if (isChatLink(link)) open(link).catch(() => {});
  else showWebview(link, title, Screens.WebViewRegisterTrialCourse);
}
