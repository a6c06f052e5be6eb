import {openCourseProduct} from '@/components/course/banners/targets';
import {isStoreReview} from '@/components/course/isStoreReview';
import {Storage} from '@/session/Storage';
import {openTrialPage} from '../FeedCourse/openTrialPage';
import {reportRegistration} from '../FeedCourse/reports';
import type {FeedCourseDay} from './types';

/** Opens the page of the trial; in a version that Apple is reviewing, the course in the shop. */
export function register(courseId: number | undefined, {course, postDetail}: FeedCourseDay) {
  reportRegistration({courseId: course?.id, postId: postDetail?.id}, String);
  if (!isStoreReview()) openTrialPage(courseId, Storage.configFeedCourseButton?.cta);
  else if (course?.id) openCourseProduct(course.id);
}
