// Reads the data of a push notification. All of it arrives as texts, partly in the record itself
// and partly in the query of its `url`; older and newer senders put the same value in other places.
import type {NotificationData} from '@/platform/localNotifications';
import {pareUrl} from '@/utils/url';

export type NotificationPayload = NotificationData;

const firstOf = (...values: (string | undefined)[]) => values.find(value => value);
/** Not a number when the text is missing or holds none. */
const integer = (text?: string) => Number.parseInt(text ?? '', 10);

/** Throws when the address is malformed. */
export const readQuery = ({url}: NotificationPayload) =>
  url ? pareUrl(decodeURIComponent(url)).params : {};

export type PushContent = ReturnType<typeof readPayload>;

export function readPayload(record: NotificationPayload) {
  const query = readQuery(record);
  return {
    action: query.action,
    endPointType: integer(query.endPointType),
    endPointValue: integer(query.endPointValue),

    courseId: integer(
      firstOf(query.course_id, record.course_id, query.courseId, query.endPointValue),
    ),
    courseType: integer(firstOf(query.courseType, record.courseType, query.course_type)),
    courseVemaloId: integer(record.courseVemaloId),
    courseName: record.courseName,
    unitId: integer(record.unitId),
    lessonId: integer(record.lessonId),
    postType: integer(record.postType),

    practiceId: integer(firstOf(record.practice_id, query.practice_id, query.practiceId)),
    practiceType: integer(firstOf(record.practice_type, query.practice_type, query.practiceType)),
    exerciseId: integer(firstOf(record.exercise_id, record.exerciseId)),
    exerciseType: integer(firstOf(record.exerciseType, record.exercise_type)),
    articleUrl: record.url_webview,

    postId: integer(firstOf(record.post_id, query.post_id, query.endPointValue)),
    commentId: integer(firstOf(record.comment_id, query.comment_id)),
    /** "0" is a text that says no. */
    isVideo: Boolean(integer(firstOf(record.has_video, query.has_video))),

    userId: integer(firstOf(record.action_user, query.action_user)),
    conversationId: integer(query.conversation_id),
    couponCode: record.coupon,
    cartId: integer(record.cartId),
    webviewUrl: record.webviewUrl,
  };
}
