/*
 * Opens the registration page of a course in the web view, choosing its link from the button
 * configuration held in Storage.
 */
import {FULL_PREGNANCY_COURSE_ID} from '@/config/constants/courses';
import {showWebview} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

/** Where one registers to try the course. */
export function openTrialPage(courseId: number | undefined, title: string | undefined) {
  // Without a configuration both entries are undefined, and the link falls back to an empty text.
  const {pregnant, children} = Storage.configFeedCourseButton ?? {};
  const page = courseId === FULL_PREGNANCY_COURSE_ID ? pregnant : children;
  showWebview(page?.link ?? '', title, Screens.WebViewRegisterTrialCourse, {courseId});
}
