import {pushToProductDetail, showWebview} from '@/navigation/pushes';
import {backToTabRoot} from '@/navigation/tabs';
import {Storage} from '@/session/Storage';

export type Banner = {
  /** Address of the picture. */
  popupBanner?: string;
  /** The page that it leads to. */
  popupUrl?: string;
};

const STUDY_TAB = 2;

/**
 * Opens what a pop-up banner leads to. While the store reviews this version, that is the study tab
 * or the course's product in place of the banner's page.
 */
export function openBanner(
  banner: Banner | null | undefined,
  courseId?: number,
  onPageOpened?: () => void,
) {
  const version = Storage.deviceInfo?.version;
  if (version && Storage.configInterviewVersion === version) {
    if (!courseId) {
      backToTabRoot(STUDY_TAB);
      return;
    }
    const product = Storage.configCourseProducts?.find(entry => entry.courseId === courseId);
    if (product) pushToProductDetail(product.productId);
    return;
  }
  if (banner?.popupUrl) {
    showWebview(banner.popupUrl, '');
    onPageOpened?.();
  }
}
