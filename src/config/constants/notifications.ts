/** The `action` of a notification. */
export const NOTIFY_ACTIONS = {
  actionFollow: 'follow',
  actionComment: 'comment',
  actionReply: 'reply',
  actionLikePost: 'like_post',
  actionLikeComment: 'like_comment',
  actionLikeReply: 'like_reply',
  actionPushNotification: 'push_notification',
  actionPregnancyAssistance: 'pregnancyAssistance',
  actionNewBornAssistance: 'newBornAssistance',
  actionChat: 'chat',
  actionCreateQuestion: 'create_question',
  actionRemindForgetOrder: 'notify_remind_forget_order',
  actionRemindReviewOrder: 'notify_remind_review',
  actionUserBookSchedule: 'user_book_schedule',
  actionUserCancelSchedule: 'user_cancel_schedule',
  actionRemindUserSchedule: 'remind_user_schedule',
  actionRemindDoctorSchedule: 'remind_doctor_schedule',
  actionJoinClass: 'join_class',
  actionQA: 'create_qa',
} as const;

/** The group of an item in the notification list. */
export const NOTIFY_GROUP = {
  SOCIAL: 0,
  ECOMMERCE: 1,
  PUSH: 2,
  PREGNANCY_ASSISTANCE: 3,
  NEW_BORN_ASSISTANCE: 4,
} as const;

/** The type of an item within its group. */
export const NOTIFY_TYPE = {
  social: {
    follower: 0,
    like: 3,
  },
  push: {
    post: 2,
    product: 3,
    brand: 4,
    shop: 5,
    landingPage: 6,
    flashSale: 8,
    courseListing: 10,
    userCourseList: 11,
    coursePracticeDetail: 12,
    courseLesson: 13,
    courseExercise: 14,
    webview: 15,
  },
  pregnancyAssistance: 7,
  babyAssistance: 8,
  chat: 9,
} as const;

/** Everything below `UNAuthorizationStatusAuthorized` counts as not granted. */
export const IOS_NOTIFICATION_AUTHORIZATION_STATUS = {
  UNAuthorizationStatusNotDetermined: 0,
  UNAuthorizationStatusDenied: 1,
  UNAuthorizationStatusAuthorized: 2,
  UNAuthorizationStatusProvisional: 3,
} as const;

/** Android channels. A notification names its channel by `id`, which may differ from the key. */
export const NOTIFY_CHANNEL = {
  default: {id: 'default', name: 'Vemalo', desc: 'Vemalo notification'},
  chat: {id: 'chat', name: 'Chat', desc: 'Vemalo chat notification'},
  follow: {id: 'follow', name: 'Follow', desc: 'Vemalo follow user notification'},
  like_share: {
    id: 'like_share',
    name: 'Like and share',
    desc: 'Vemalo like and share notification',
  },
  comment_tag: {
    id: 'comment_tag',
    name: 'Comment and tag',
    desc: 'Vemalo comment and tag notification',
  },
  social: {id: 'social', name: 'Social', desc: 'Vemalo social notification'},
  assistant: {id: 'assistant', name: 'Assistant', desc: 'Vemalo pregnantAssistant notification'},
  business: {id: 'business', name: 'Ecommerce', desc: 'Vemalo ecommerce notification'},
  influence: {
    id: 'register_oa_success',
    name: 'Đăng ký Official Account',
    desc: 'Vemalo Official Account notification',
  },
  remind: {
    id: 'remind_forget_order',
    name: 'Remind forget order',
    desc: 'Remind forget order notification',
  },
  review: {
    id: 'remind_review',
    name: 'Remind review order',
    desc: 'Remind review order notification',
  },
  remindDoctorSchedule: {
    id: 'remind_doctor_open_app',
    name: 'Remind doctor schedule',
    desc: 'Remind doctor schedule notification',
  },
} as const;
