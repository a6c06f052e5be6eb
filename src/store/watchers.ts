// Every long-running worker of the application, and what it does with an action that arrives while
// a run of its handler is still under way:
//   latest   the old run is cancelled
//   every    both go on
//   leading  the new action is ignored
export type Policy = 'latest' | 'every' | 'leading';

/** These only read, so one that was cut short can be sent again for whoever waits for it. */
const READS = {
  // Sign-in
  watchCheckUserExist: 'leading',

  // Onboarding
  watchGetLinkOnboarding: 'latest',

  // Feed reminders
  watchGetFeedReminder: 'latest',

  // Bubble ads
  onfetchBubble: 'latest',

  // Post detail
  watchPostDetailLoadComments: 'latest',
  watchPostCommentReplies: 'latest',
  watchPostOnly: 'latest',
  watchGetPostExtraDataInfo: 'latest',
  watchGetSuggestTopicPosts: 'latest',

  // Trending topics
  watchUserLoadTrendingTopics: 'latest',

  // Topics
  watchGetDataTopicHighlight: 'latest',
  watchGetDataTopicTab: 'latest',
  watchGetDataTopicInfo: 'latest',

  // Courses
  watchGetDataBoxCoursePost: 'latest',
  watchGetCoursePostInGroupTopic: 'latest',
  watchFetchPostLessonComments: 'latest',
  watchGetDataCourseUnit: 'latest',
  watchGetDataCourseLesson: 'latest',
  watchUserGetFeedCourse: 'latest',
  watchGetCourseMultiplePractice: 'leading',
  watchGetAllCourseExercises: 'every',
  watchGetDataCourseExercises: 'latest',
  watchGetDataUnitExercises: 'latest',
  watchGetDataLessonExercises: 'latest',
  watchGetDataExerciseResult: 'latest',
  watchGetCourseExerciseStatistic: 'latest',
  watchGetLessonExerciseStatistic: 'latest',
  watchGetUnitExerciseStatistic: 'latest',
  watchGetCourseShowcase: 'latest',
  watchGetSuggestPracticesProgress: 'latest',
  watchGetCoursePracticeContent: 'leading',
  watchGetCourseCommentaryPosts: 'leading',
  watchGetCourseCommentaryInfo: 'leading',
  watchGetCourseExpertsData: 'latest',
  watchGetSuggestCourseProducts: 'latest',
  watchGetCourseLessonVideo: 'every',
  watchGetCourseQnAForTeacher: 'leading',
  watchGetPracticesInSameLesson: 'latest',
  watchGetNextLessonShowcase: 'latest',
  watchGetCoursePremiumSale: 'latest',
  watchGetCoursePractices: 'latest',
  watchGetCoursePracticeAndDate: 'latest',

  // Exercises and tests
  watchUserGetExerciseQuestion: 'latest',
  watchUserGetResultTestQuestion: 'latest',

  // Course categories
  watchGetCourseCategory: 'latest',

  // Practices
  watchGetPregnantPracticeStatistic: 'latest',
  watchGetPracticeExerciseContent: 'latest',
  watchUserGetPracticeVideoLesson: 'latest',
  watchGetListDailyLesson: 'latest',
  watchGetAssistantCommunity: 'latest',
  watchGetSuggestsPractice: 'latest',
  watchGetCourseFolder: 'latest',

  // Flash sale
  watchFetchFlashSaleData: 'latest',
  watchLoadMoreFlashSaleData: 'latest',

  // Product reviews
  watchGetListingProductReview: 'latest',
  watchGetRatingProductReview: 'latest',
  watchGetListImageReview: 'latest',
  watchGetDataFilterReview: 'every',

  // Cart and coupons
  watchOnGetDataCart: 'latest',
  watchOnGetListCoupon: 'latest',
  watchGetInfoDelivery: 'latest',
  watchOnCountProduct: 'latest',
  watchGetReviewProductEcom: 'latest',

  // Order success
  watchOrderSuccessSimilarProducts: 'latest',
  watchOrderSuccessAdBanner: 'latest',

  // Delivery and addresses
  watchGetDeliveryLocation: 'latest',
  watchGetShipmentAddresses: 'latest',
  watchGetGeoProvinces: 'latest',

  // English statistics
  watchGetEnglishPracticeStatistic: 'latest',

  // Children and pregnancy
  watchGetListChild: 'latest',
  watchGetListTopicNewBorn: 'latest',
  watchGetListKnowLedge: 'latest',
  watchGetInFoBaby: 'every',

  // Profile lists
  watchGetListUserPosts: 'latest',
  watchGetListUserProducts: 'latest',
  watchGetUserProfileInfo: 'latest',

  // Conversations
  watchGetConversations: 'latest',

  // Search
  watchGetSearchSuggestChildTopics: 'latest',
  watchGetSearchSuggestHighlightTopics: 'latest',
  watchGetSearchPostFilterByTopicId: 'latest',
  watchGetSearchPostFilter: 'latest',
  watchGetSearchPosts: 'latest',
  watchGetSearchUsers: 'latest',
  watchGetSearchProducts: 'latest',

  // Community points and coupons
  watchGetCommunityLeaderboard: 'every',
  watchGetCommunityPointHistory: 'latest',
  watchGetCommunityGuide: 'latest',
  watchGetCommunityPoint: 'latest',
  watchGetUserCoupons: 'latest',
  watchGetExchangeableCoupons: 'latest',
  watchGetExchangeableCouponDetail: 'latest',

  // Learning-point users
  watchGetLoyaltyListUser: 'latest',
} as const satisfies Record<string, Policy>;

/**
 * These change something, and are never sent a second time. Where one has nothing to do with the next,
 * as two comments, both go on: in a line the second would wait for the first.
 */
const WRITES = {
  // Sign-in
  watchUserRequestLogin: 'leading',
  watchUserLoginSuccess: 'latest',
  watchUserRequestSignup: 'leading',
  watchVerifyOTP: 'leading',

  // Onboarding
  watchUserOnBoardingSuccess: 'latest',
  watchAutoFollowGroupFBCampaign: 'leading',

  // Phone verification
  watchVerifyPhoneNumberToActivateCourse: 'latest',
  watchRequestOtpToVerifyPhoneNumber: 'latest',

  // Feed reminders
  watchHideFeedReminder: 'latest',

  // Bubble ads
  onBubbleFinished: 'latest',

  // Posts, comments and topic follow
  watchUserLikePost: 'latest',
  watchUserDeletePost: 'latest',
  watchUserHidePost: 'latest',
  watchUserLikeComment: 'latest',
  watchUserDeleteComment: 'latest',
  watchUserSendComment: 'every',
  watchUserFollowTopic: 'latest',

  // Courses
  watchUserRequestCourseTrial: 'latest',
  watchVideoStateChange: 'every',
  watchLessonDurationChane: 'every',
  watchUpdateWatchingVideoTimes: 'latest',
  watchPinCourseRequest: 'leading',
  watchSubmitLessonComplete: 'every',
  watchSubmitPracticeRequest: 'every',
  watchSubmitCourseSaleLead: 'latest',

  // Exercises and tests
  watchUserSubmitTest: 'every',
  watchUserSubmitPlacementTest: 'latest',

  // Practices
  watchSetCompletePractice: 'every',

  // Shop tab
  onTabECommerceHasDisplayed: 'latest',

  // Product reviews
  watchPostReviewProduct: 'every',

  // Cart and coupons
  watchValidateCoupon: 'latest',
  watchValidateMultipleCoupons: 'latest',
  watchDeleteCoupon: 'latest',
  watchDeleteMultipleCoupon: 'latest',
  watchOnUpdateQualityProduct: 'latest',
  watchOnUpdateMethodPayment: 'latest',
  watchCreateCartOrder: 'latest',
  watchAddItemsToCart: 'every',
  watchUpdateCartItemVariant: 'latest',
  watchUpdateBundleCartItemVariant: 'latest',
  watchHideReviewProductEcom: 'latest',
  watchClearReminderAfterUpdateCart: 'latest',

  // Delivery and addresses
  watchSetDeliveryLocation: 'latest',
  watchSelectShipmentAddress: 'latest',
  watchCreateShipmentAddress: 'latest',
  watchUpdateShipmentAddress: 'latest',
  watchDeleteShipmentAddress: 'latest',

  // Children and pregnancy
  watchCreateNewChildAssistant: 'every',
  watchEditInfoBaby: 'latest',
  watchRemoveBaby: 'every',
  watchBabyAvatarChange: 'latest',
  watchSetUpPregnancyDueDate: 'latest',
  watchDeletePregnancyInfo: 'latest',

  // Conversations
  watchUpdateConversations: 'latest',

  // Uploads
  watchUserUploadBabyAvatar: 'leading',
  watchUserUploadPost: 'every',

  // Community points and coupons
  watchExchangeUserCoupon: 'every',
} as const satisfies Record<string, Policy>;

export const WATCHERS = {...READS, ...WRITES};

export type WatcherName = keyof typeof WATCHERS;

export const isRead = (name: WatcherName) => name in READS;
