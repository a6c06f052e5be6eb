// Where somebody without the course gets it.
import {useLoaded} from '@/components/hooks/useLoaded';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {
  requestConfigCourseProducts,
  requestConfigUpgradePremiumCourse,
} from '@/config/remoteConfig';
import {Storage} from '@/session/Storage';
import {isStoreReview} from '../isStoreReview';
import {openCourseLink, openCourseProduct, productOf} from './targets';

const readConfigs = () =>
  Promise.allSettled([requestConfigUpgradePremiumCourse(), requestConfigCourseProducts()]);

/** Only the pregnancy course and the early-childhood courses have a picture and a link. */
function offerOf(courseId: number) {
  const config = Storage.configUpgradePremiumCourse;
  if (courseId === FULL_PREGNANCY_COURSE_ID) {
    return {...config?.pregnant, title: 'Đăng ký Khóa học Thai giáo'};
  }
  if (INFANCY_COURSE_IDS.includes(courseId)) {
    return {...config?.children, title: 'Đăng ký Khóa học giáo dục sớm'};
  }
}

/** `upgrade` leads to the course's page, or else to its product. It is missing without either. */
export function useUpgrade(courseId: number) {
  // A link may lead here before the feed has read them.
  useLoaded(readConfigs);
  const offer = offerOf(courseId);
  const mayOpenLink = Storage.configUpgradePremiumCourse?.enableOpenLink && !isStoreReview();
  let upgrade: (() => void) | undefined;
  if (mayOpenLink && offer?.link) {
    upgrade = () => openCourseLink(offer.link, offer.title, courseId);
  } else if (productOf(courseId)) upgrade = () => openCourseProduct(courseId);
  return {upgrade, picture: offer?.upgradeBannerImageUrl};
}
