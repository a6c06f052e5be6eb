/** The `type` of a course. */
export const COURSE_TYPE = {
  normal: 1,
  pregnancyPractice: 2,
  englishPractice: 3,
  earlyChildhood: 4,
  k12: 5,
} as const;

/** The `status` of a course: how the user is enrolled in it. */
export const PRACTICE_COURSE_STATUS = {
  none: 0,
  trial: 1,
  own: 2,
  freemium: 3,
} as const;

export const FULL_PREGNANCY_COURSE_ID = 31;
export const INFANCY_COURSE_IDS: readonly number[] = [41, 46];
export const WEIGHT_LOSS_COURSE_ID = 63;

/** Where a trial registration was started; the `source` of its analytics events. */
export const REGISTER_TRIAL_COURSE_SOURCE = {
  feedCourseLandingPageButton: 'feed_course_landing_page_button',
  practicePostDetailText: 'practice_post_detail_text',
  practicePostDetailMedia: 'practice_post_detail_media',
  practicePostDetailQnA: 'practice_post_detail_qna',
  practicePostDetailChecklist: 'practice_post_detail_checklist',
  practiceSuccessPopup: 'practice_success_popup',
  productDetail: 'product_detail',
  onBoardingLandingPage: 'onboarding_landing_page',
  practiceDetailBanner: 'practice_detail_banner',
} as const;

/** How a sales lead names the source to the people who call back. */
export const REGISTER_TRIAL_COURSE_SOURCE_DEFINITION: Readonly<Record<string, string>> = {
  product_detail: 'trang chi tiết sản phẩm',
  feed_course_landing_page_button: 'nút học thử sang landing page trên feed',
  practice_post_detail_text: 'nội dung bài học dạng text bị khoá',
  practice_post_detail_media: 'nội dung bài học dạng video và audio bị khoá',
  practice_post_detail_qna: 'phần hỏi đáp với bác sĩ trong trang chi tiết bài học',
  practice_post_detail_checklist: 'bài học được gợi ý trong trang chi tiết bài học',
  practice_success_popup: 'pop up khi học viên success',
};

/** Result cards that can be shared. */
export const COURSE_SHARE_TYPE = {
  courseStats: 'course_stats',
  unitStats: 'unit_stats',
  lessonStats: 'lesson_stats',
  testResult: 'test_result',
  testLeaderboard: 'test_leaderboard',
  dailyPracticeChart: 'daily_practice_chart',
} as const;
