// Routes a tapped row of the notification list. A new kind needs its place in
// ../push/getStackComponentByNotificationOpened.ts too, for the push itself.
import {NOTIFY_GROUP, NOTIFY_TYPE} from '@/config/constants/notifications';
import {pushToPostDetail, pushToProductDetail, pushToUserProfile, showWebview} from '../pushes';
import {Screens} from '../Screens';
import {directNormalCourseLesson, directToCourseExercise, directToCourseListing} from './courses';
import {openBare, openTitled} from './open';

/**
 * A value may come as a text or as a number, so openPush reads them through its two helpers and
 * not directly.
 */
type Content = Record<string, string | number | null | undefined>;

/** The `type` and `group` are codes of NOTIFY_TYPE and NOTIFY_GROUP. */
export function directNotify(objectId: number, type: number, group: number, content: Content = {}) {
  // The group decides what objectId means, since it is a user in one branch and a post in another.
  // An unknown group opens nothing.
  switch (group) {
    case NOTIFY_GROUP.PUSH:
      return openPush(objectId, type, content);
    case NOTIFY_GROUP.SOCIAL:
      // Follower is the one social type that names a user; whatever else comes in this group is
      // opened as a post.
      return type === NOTIFY_TYPE.social.follower
        ? pushToUserProfile({id: objectId})
        : pushToPostDetail(objectId);
    case NOTIFY_GROUP.ECOMMERCE:
      return openTitled(Screens.OrderList, 'Đơn hàng của tôi');
    case NOTIFY_GROUP.PREGNANCY_ASSISTANCE:
    case NOTIFY_GROUP.NEW_BORN_ASSISTANCE:
      return pushToPostDetail(objectId);
  }
}

function openPush(objectId: number, type: number, content: Content) {
  // A missing or null value becomes '', and Number('') is 0, not NaN. So an absent key reads as 0
  // and fails the "greater than 0" tests, as does 'abc', which gives NaN; '12' gives 12.
  const text = (key: string) => String(content[key] ?? '');
  const number = (key: string) => Number(text(key));
  const {push} = NOTIFY_TYPE;

  switch (type) {
    case push.post:
      return pushToPostDetail(objectId);
    case push.product:
      return pushToProductDetail(objectId);
    case push.brand:
      return openBare(Screens.TopicProfile, {topicId: objectId});
    case push.landingPage:
      return openTitled(Screens.LandingPage, 'Khuyến mãi', {pageId: objectId, pageName: ''});
    case push.flashSale:
      return openTitled(Screens.FlashSale, 'Flash Sale', {isCallData: true});
    case push.courseListing:
      // Both are needed: {courseId: '31'} alone gives a type of 0, and nothing opens.
      if (number('courseId') > 0 && number('courseType') > 0) {
        directToCourseListing(number('courseId'), number('courseType'));
      }
      return;
    case push.userCourseList:
      return openTitled(Screens.CourseV2, 'Khóa học của tôi');
    case push.coursePracticeDetail:
      // The keys must be spelled as the content has them: with underscores for a practice, in
      // camel case for lessons and exercises. A misspelled key raises no error and just reads as 0
      // or ''.
      return openBare(Screens.DailyPracticeDetail, {
        practiceId: number('practice_id'),
        courseId: number('course_id'),
        announced: {
          type: number('practice_type'),
          exerciseId: number('exercise_id'),
          exerciseType: number('exercise_type'),
          url: text('url_webview'),
        },
      });
    case push.courseLesson:
      // directNormalCourseLesson does the checking: a missing courseVemaloId arrives as 0, which
      // keeps a video lesson from opening.
      return directNormalCourseLesson(
        number('postType'),
        number('lessonId'),
        number('courseId'),
        number('courseVemaloId'),
        {unitId: number('unitId'), courseName: text('courseName')},
      );
    case push.courseExercise:
      // Missing values arrive as 0 and end in that function's toast.
      return directToCourseExercise(number('exerciseId'), number('exerciseType'));
    case push.webview:
      if (text('webviewUrl')) showWebview(text('webviewUrl'));
  }
}
