// Every long-running worker of the application, and what it does with an action that arrives while
// a run of its handler is still under way:
//   latest   the old run is cancelled
//   every    both go on
//   leading  the new action is ignored
export type Policy = 'latest' | 'every' | 'leading';

export const WATCHERS = {
  // Sign-in
  watchUserRequestLogin: 'leading',
  watchUserLoginSuccess: 'latest',
  watchUserRequestSignup: 'leading',
  watchCheckUserExist: 'leading',
  watchVerifyOTP: 'leading',

  // Onboarding
  watchUserOnBoardingSuccess: 'latest',
  watchGetLinkOnboarding: 'latest',
  watchAutoFollowGroupFBCampaign: 'leading',

  // Phone verification
  watchVerifyPhoneNumberToActivateCourse: 'latest',
  watchRequestOtpToVerifyPhoneNumber: 'latest',

  // Feed reminders
  watchGetFeedReminder: 'latest',
  watchHideFeedReminder: 'latest',

  // Bubble ads
  onBubbleFinished: 'latest',
  onfetchBubble: 'latest',

  // Posts, comments and topic follow
  watchUserLikePost: 'latest',
  watchUserDeletePost: 'latest',
  watchUserHidePost: 'latest',
  watchUserLikeComment: 'latest',
  watchUserDeleteComment: 'latest',
  watchUserSendComment: 'latest',
  watchUserFollowTopic: 'latest',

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
  watchUserRequestCourseTrial: 'latest',
  watchGetDataBoxCoursePost: 'latest',
  watchGetCoursePostInGroupTopic: 'latest',
  watchFetchPostLessonComments: 'latest',
  watchVideoStateChange: 'every',
  watchLessonDurationChane: 'every',
  watchGetDataCourseUnit: 'latest',
  watchUpdateWatchingVideoTimes: 'latest',
  watchGetDataCourseLesson: 'latest',
  watchUserGetFeedCourse: 'latest',
  watchPinCourseRequest: 'leading',
  watchGetCourseMultiplePractice: 'leading',
  watchGetAllCourseExercises: 'every',
  watchGetDataCourseExercises: 'latest',
  watchGetDataUnitExercises: 'latest',
  watchGetDataLessonExercises: 'latest',
  watchGetDataExerciseResult: 'latest',
  watchSubmitLessonComplete: 'every',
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
  watchSubmitPracticeRequest: 'leading',
  watchGetCourseQnAForTeacher: 'leading',
  watchGetPracticesInSameLesson: 'latest',
  watchGetNextLessonShowcase: 'latest',
  watchGetCoursePremiumSale: 'latest',
  watchSubmitCourseSaleLead: 'latest',
  watchGetCoursePractices: 'latest',
  watchGetCoursePracticeAndDate: 'latest',

  // Exercises and tests
  watchUserGetExerciseQuestion: 'latest',
  watchUserSubmitTest: 'every',
  watchUserGetResultTestQuestion: 'latest',
  watchUserSubmitPlacementTest: 'latest',

  // Course categories
  watchGetCourseCategory: 'latest',

  // Practices
  watchSetCompletePractice: 'every',
  watchGetPregnantPracticeStatistic: 'latest',
  watchGetPracticeExerciseContent: 'latest',
  watchUserGetPracticeVideoLesson: 'latest',
  watchGetListDailyLesson: 'latest',
  watchGetAssistantCommunity: 'latest',
  watchGetSuggestsPractice: 'latest',
  watchGetCourseFolder: 'latest',

  // Shop tab
  onTabECommerceHasDisplayed: 'latest',

  // Flash sale
  watchFetchFlashSaleData: 'latest',
  watchLoadMoreFlashSaleData: 'latest',

  // Product reviews
  watchPostReviewProduct: 'latest',
  watchGetListingProductReview: 'latest',
  watchGetRatingProductReview: 'latest',
  watchGetListImageReview: 'latest',
  watchGetDataFilterReview: 'every',

  // Cart and coupons
  watchOnGetDataCart: 'latest',
  watchOnGetListCoupon: 'latest',
  watchValidateCoupon: 'latest',
  watchValidateMultipleCoupons: 'latest',
  watchDeleteCoupon: 'latest',
  watchDeleteMultipleCoupon: 'latest',
  watchOnUpdateQualityProduct: 'latest',
  watchOnUpdateMethodPayment: 'latest',
  watchCreateCartOrder: 'latest',
  watchAddItemsToCart: 'latest',
  watchGetInfoDelivery: 'latest',
  watchOnCountProduct: 'latest',
  watchUpdateCartItemVariant: 'latest',
  watchUpdateBundleCartItemVariant: 'latest',
  watchGetReviewProductEcom: 'latest',
  watchHideReviewProductEcom: 'latest',
  watchClearReminderAfterUpdateCart: 'latest',

  // Order success
  watchOrderSuccessSimilarProducts: 'latest',
  watchOrderSuccessAdBanner: 'latest',

  // Delivery and addresses
  watchSetDeliveryLocation: 'latest',
  watchGetDeliveryLocation: 'latest',
  watchGetShipmentAddresses: 'latest',
  watchSelectShipmentAddress: 'latest',
  watchCreateShipmentAddress: 'latest',
  watchUpdateShipmentAddress: 'latest',
  watchDeleteShipmentAddress: 'latest',
  watchGetGeoProvinces: 'latest',

  // English statistics
  watchGetEnglishPracticeStatistic: 'latest',

  // Children and pregnancy
  watchCreateNewChildAssistant: 'latest',
  watchGetListChild: 'latest',
  watchEditInfoBaby: 'latest',
  watchRemoveBaby: 'latest',
  watchGetListTopicNewBorn: 'latest',
  watchGetListKnowLedge: 'latest',
  watchBabyAvatarChange: 'latest',
  watchGetInFoBaby: 'latest',
  watchSetUpPregnancyDueDate: 'latest',
  watchDeletePregnancyInfo: 'latest',

  // Profile lists
  watchGetListUserPosts: 'latest',
  watchGetListUserProducts: 'latest',
  watchGetUserProfileInfo: 'latest',

  // Conversations
  watchGetConversations: 'latest',
  watchUpdateConversations: 'latest',

  // Uploads
  watchUserUploadBabyAvatar: 'leading',
  watchUserUploadPost: 'leading',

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
  watchExchangeUserCoupon: 'every',
  watchGetExchangeableCoupons: 'latest',
  watchGetExchangeableCouponDetail: 'latest',

  // Learning-point users
  watchGetLoyaltyListUser: 'latest',
} as const satisfies Record<string, Policy>;

export type WatcherName = keyof typeof WATCHERS;
