import {openCourseProduct} from '@/components/course/banners/targets';
import {isStoreReview} from '@/components/course/isStoreReview';
import {showWebview} from '@/navigation/pushes';
import {backToTabRoot} from '@/navigation/tabs';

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
  if (isStoreReview()) {
    if (courseId) openCourseProduct(courseId);
    else backToTabRoot(STUDY_TAB);
    return;
  }
  if (banner?.popupUrl) {
    showWebview(banner.popupUrl, '');
    onPageOpened?.();
  }
}
