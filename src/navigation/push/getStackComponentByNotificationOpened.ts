// Which screen an opened push notification leads to. A new kind needs its place in
// ../routing/directNotify.ts too, for its row in the notification list.
import {POST_TYPE} from '@/config/constants/content';
import {COURSE_TYPE} from '@/config/constants/courses';
import {NOTIFY_ACTIONS, NOTIFY_TYPE} from '@/config/constants/notifications';
import type {ScreenLayout} from '@/platform/navigation/types';
import {openApart} from '@/platform/webView/openApart';
import {standsApart, webPageAddress} from '../addresses';
import {component} from '../layouts';
import {defaultPushComponentOptions, noBottomTabs, noTopBar, whitePage} from '../options';
import type {ParamsOf} from '../params';
import {type ScreenId, Screens} from '../Screens';
import {type NotificationPayload, type PushContent, readPayload} from './payload';

/**
 * Undefined means that there is nothing to push: the kind is unknown, an id is missing, or the
 * page has already been opened apart.
 */
type Route = (push: PushContent) => ScreenLayout | undefined;

/**
 * Shows neither top bar nor tabs, so a way back has to come from the screen itself. The type
 * parameter ties the props to the screen, and a wrong pair doesn't compile.
 */
const plain = <Screen extends ScreenId>(screenId: Screen, props: ParamsOf<Screen>) =>
  component(screenId, {layout: whitePage, topBar: noTopBar, bottomTabs: noBottomTabs}, props);

/**
 * Keeps the default options of a pushed screen, with a title in the bar if there is one.
 */
const titled = <Screen extends ScreenId>(
  screenId: Screen,
  props?: ParamsOf<Screen>,
  title?: string,
) => component(screenId, defaultPushComponentOptions(title ? {text: title} : undefined), props);

/** On Android any web page can start the application as if she had tapped a notification. */
function openPage(address: string | undefined, screenOf: (uri: string) => ScreenLayout) {
  // An address that is no web page, such as one that starts with "javascript:", comes back empty,
  // and the screen then gets an empty `uri`. A page that stands apart is opened right here and
  // nothing is returned. Looking up the layout can therefore have an effect of its own, and should
  // happen once for a tap.
  const uri = webPageAddress(address);
  if (!standsApart(uri)) return screenOf(uri);
  openApart(uri);
}

/**
 * `openCommentPostId` takes the id of the post, not of the comment; the comment's id only decides
 * whether the comments open. A missing one is NaN, which is not above 0, so the video opens
 * without them. The post's screen gets the id as it is, NaN included.
 */
const openPost: Route = ({isVideo, postId, commentId}) =>
  isVideo
    ? plain(Screens.Videos, {
        initialItem: {id: postId},
        shouldLoadPost: true,
        openCommentPostId: commentId > 0 ? postId : undefined,
      })
    : plain(Screens.PostDetail, {postId, priorityCommentId: commentId});

const openExercise: Route = ({courseId, practiceId, exerciseId, exerciseType}) =>
  plain(Screens.MultipleResourceLayout, {courseId, practiceId, exerciseId, exerciseType});

const openCourse: Route = ({courseId, courseType}) =>
  plain(Screens.CourseShowcase, {courseId, courseType});

const openPracticeCourse: Route = ({courseId, courseType}) =>
  plain(Screens.DailyPracticeCourse, {courseId, courseType});

/**
 * Full courses and courses of daily practice have different screens: type 5 opens the showcase,
 * type 3 the practice course. A type that isn't listed here opens nothing.
 */
const coursesByType = new Map<number, Route>([
  [COURSE_TYPE.normal, openCourse],
  [COURSE_TYPE.k12, openCourse],
  [COURSE_TYPE.pregnancyPractice, openPracticeCourse],
  [COURSE_TYPE.englishPractice, openPracticeCourse],
  [COURSE_TYPE.earlyChildhood, openPracticeCourse],
]);

/** Whether she may do it, and on which screen, is up to the service's record first. */
const openPractice: Route = push => {
  const {practiceId, courseId, practiceType: type, exerciseId, exerciseType} = push;
  // Unlike `openPage`, this doesn't open an address that stands apart. It only leaves it out of
  // what is announced, and the practice still opens.
  const url = standsApart(webPageAddress(push.articleUrl)) ? undefined : push.articleUrl;
  const announced = {type, exerciseId, exerciseType, url};
  // A missing id is NaN, which fails this test just as 0 does.
  return practiceId > 0
    ? plain(Screens.DailyPracticeDetail, {practiceId, courseId, announced})
    : undefined;
};

/**
 * Picks the props by name, so that the rest of the payload doesn't reach the lesson's screen.
 */
const lesson = ({unitId, courseName, lessonId, courseId, courseVemaloId}: PushContent) => ({
  unitId,
  courseName,
  lessonId,
  courseId,
  courseVemaloId,
});

/**
 * The lesson's kind comes from `postType`: 10 opens the video and 12 the written lesson. Any other
 * value finds no route, and nothing opens.
 */
const lessonsByType = new Map<number, Route>([
  [POST_TYPE.lessonVideo, push => plain(Screens.CourseLessonVideo, lesson(push))],
  [POST_TYPE.lessonPost, push => plain(Screens.CourseLessonPost, lesson(push))],
]);

/** The targets of the action "push_notification", by `endPointType`. */
const endPoints = new Map<number, Route>([
  [NOTIFY_TYPE.push.post, openPost],
  [
    NOTIFY_TYPE.push.product,
    ({endPointValue}) => plain(Screens.ProductDetail, {productId: endPointValue}),
  ],
  [
    NOTIFY_TYPE.push.brand,
    ({endPointValue}) => plain(Screens.TopicProfile, {topicId: endPointValue}),
  ],
  [
    NOTIFY_TYPE.push.landingPage,
    ({endPointValue}) => titled(Screens.LandingPage, {pageId: endPointValue}, 'Khuyến mãi'),
  ],
  [NOTIFY_TYPE.push.flashSale, () => titled(Screens.FlashSale, {isCallData: true}, 'Flash Sale')],
  [NOTIFY_TYPE.push.courseListing, push => coursesByType.get(push.courseType)?.(push)],
  [NOTIFY_TYPE.push.userCourseList, () => titled(Screens.CourseV2, undefined, 'Khóa học của tôi')],
  [NOTIFY_TYPE.push.coursePracticeDetail, openPractice],
  [NOTIFY_TYPE.push.courseLesson, push => lessonsByType.get(push.postType)?.(push)],
  [NOTIFY_TYPE.push.courseExercise, openExercise],
  [
    NOTIFY_TYPE.push.webview,
    ({webviewUrl}) => openPage(webviewUrl, uri => titled(Screens.BaseWebView, {uri})),
  ],
]);

/** A profile draws no way back of its own. */
const openUser: Route = ({userId}) =>
  titled(Screens.UserProfile, {user: {id: userId}}, 'Trang cá nhân');

/**
 * Takes the title first and returns the route, because the schedule actions differ only in their
 * title. The address goes through `openPage`, so a page that stands apart doesn't land in the
 * schedule's screen.
 */
const openSchedule =
  (title: string): Route =>
  ({webviewUrl}) =>
    openPage(webviewUrl, uri => titled(Screens.WebViewTutorSchedule, {uri}, title));

/**
 * The first step of the lookup. Most actions name their screen directly, while "push_notification"
 * goes on to `endPoints`. With `action=comment&post_id=3&comment_id=4`, `openPost` gives the
 * post's screen with post 3 and comment 4. A map finds only its own entries, so an action named
 * like a member of every object leads nowhere.
 */
const actions = new Map<string | undefined, Route>([
  [NOTIFY_ACTIONS.actionPushNotification, push => endPoints.get(push.endPointType)?.(push)],
  [
    NOTIFY_ACTIONS.actionRemindForgetOrder,
    ({couponCode, cartId}) => plain(Screens.Cart, {couponCode, cartId}),
  ],
  [
    NOTIFY_ACTIONS.actionRemindReviewOrder,
    () => titled(Screens.OrderList, {initialTabIndex: 2}, 'Đơn hàng đã mua'),
  ],
  [NOTIFY_ACTIONS.actionJoinClass, openUser],
  [NOTIFY_ACTIONS.actionFollow, openUser],
  [NOTIFY_ACTIONS.actionCreateQuestion, openPost],
  [NOTIFY_ACTIONS.actionComment, openPost],
  [NOTIFY_ACTIONS.actionLikePost, openPost],
  [NOTIFY_ACTIONS.actionReply, openPost],
  [NOTIFY_ACTIONS.actionLikeComment, openPost],
  [NOTIFY_ACTIONS.actionLikeReply, openPost],
  [NOTIFY_ACTIONS.actionPregnancyAssistance, openPost],
  [NOTIFY_ACTIONS.actionNewBornAssistance, openPost],
  [NOTIFY_ACTIONS.actionQA, openPost],
  [
    NOTIFY_ACTIONS.actionChat,
    ({conversationId, userId}) =>
      plain(Screens.Chat, {conversationId, receivers: [{id: userId, name: '', image: ''}]}),
  ],
  [NOTIFY_ACTIONS.actionUserBookSchedule, openSchedule('Lịch khám trực tuyến')],
  [NOTIFY_ACTIONS.actionUserCancelSchedule, openSchedule('Lịch khám trực tuyến')],
  [NOTIFY_ACTIONS.actionRemindDoctorSchedule, openSchedule('Lịch khám trực tuyến')],
  [NOTIFY_ACTIONS.actionRemindUserSchedule, openSchedule('Tư vấn trực tuyến với bác sĩ')],
]);

/** Throws when the notification's address is malformed. */
export function getStackComponentByNotificationOpened(data?: NotificationPayload) {
  if (!data) return undefined;
  const push = readPayload(data);
  // An action without an entry ends here with undefined, and so does a route that finds no target.
  // Callers have to check for it before they push.
  return actions.get(push.action)?.(push);
}
