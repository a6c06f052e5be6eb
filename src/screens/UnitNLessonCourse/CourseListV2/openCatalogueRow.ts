import {logUserInfo} from '@/analytics/events';
import type {CourseCategoryProductRecord} from '@/api/courses/records';
import {isStoreReview} from '@/components/course/isStoreReview';
import {FULL_PREGNANCY_COURSE_ID, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {pushToProductDetail} from '@/navigation';
import {directToCourseListing} from '@/navigation/routing/courses';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {isLink} from '@/utils/validators';
import {openOnboarding} from '../openCourse';

const {none, trial, own, freemium} = PRACTICE_COURSE_STATUS;

function offer(row: CourseCategoryProductRecord) {
  const {courseId, courseName, courseType, landingPageUrl: uri} = row;
  const productId = row.productId ?? 0;
  if (isStoreReview()) return pushToProductDetail(productId);

  // The reports of the analytics service know these names as they are spelt here.
  const id = String(courseId);
  logUserInfo('coure_register_click', {course_id: id});
  if (uri && isLink(uri)) {
    logUserInfo('landing_page_open', {course_id: id, url: uri});
    const page = {uri, courseId: courseId ?? undefined, courseType: courseType ?? undefined};
    return openTitled(Screens.OnBoardingLandingPage, courseName ?? '', page);
  }
  logUserInfo('select_item', {
    item_name: courseName,
    item_id: id,
    soure_box_name: 'course_list_tab',
  });
  pushToProductDetail(productId);
}

/** Opens a course that the user has, and offers one that she doesn't. */
export function openCatalogueRow(row: CourseCategoryProductRecord) {
  const status = row.courseStatus;
  const courseId = row.courseId ?? 0;
  if (status === none) return offer(row);
  if (status !== trial && status !== freemium && status !== own) {
    return showAlert({title: 'Khoá học này hiện chưa khả dụng!'});
  }
  if (status !== own && courseId === FULL_PREGNANCY_COURSE_ID) return openOnboarding(courseId);
  directToCourseListing(courseId, row.courseType ?? 0, undefined, status);
}
