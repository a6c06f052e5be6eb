import {pushToProductDetail} from '@/navigation';
import {Storage} from '@/session/Storage';
import {openTrialPage} from '../FeedCourse/openTrialPage';
import {reportRegistration} from '../FeedCourse/reports';
import type {FeedCourseDay} from './types';

/** Opens the page of the trial; in a version that Apple is reviewing, the course in the shop. */
export function register(courseId: number | undefined, {course, postDetail}: FeedCourseDay) {
  reportRegistration({courseId: course?.id, postId: postDetail?.id}, String);
  const {configInterviewVersion, configCourseProducts, deviceInfo} = Storage;
  if (configInterviewVersion && configInterviewVersion === deviceInfo.version) {
    const product = configCourseProducts?.find(({courseId: id}) => id === course?.id);
    if (product) pushToProductDetail(product.productId);
  } else openTrialPage(courseId, Storage.configFeedCourseButton?.cta);
}
