// The id of every screen of the application. Screens are always named through this table.
// The ids are also the screen names in the analytics reports, so their spelling is fixed.
// Plain data: scripts and tests outside the application load this file as it is.
export const Screens = {
  // UI foundation and media
  BusyBox: 'modal_busy_box',
  Toast: 'toast',
  BaseWebView: 'web_view',
  ModalVideo: 'modal_video',
  ImageViewModal: 'modal_image_view',
  WebViewScreen: 'webview_screen',
  WebViewLandingPage: 'WebViewLandingPage',

  // Sign-in and onboarding
  LogIn: 'login',
  NewUserInfoUpdate: 'new_user_info_update',
  VerifyPhoneNumber: 'verify_phone_number',
  OnBoardingLandingPage: 'onboarding_landing_page',
  OnBoardingSelectCategories: 'onboarding_select_categories',
  OnBoardingSelectStatusV1: 'onboarding_select_status_v1',
  OtpAndPassword: 'otp_and_password',
  PopUpAlertLoginFail: 'popup_alert_login_fail',
  ModalLoginSuccess: 'modal_login_success',

  // Home feed and post cards
  Feed: 'feed_zuzider',
  BubbleAds: 'bubble_ads',

  // Post detail, comments, videos and topics
  TopicProfile: 'topic_profile',
  UnfollowModal: 'modal_unfollow_topic',
  PickerModal: 'post_report',
  CommentModal: 'modal_comment_post',
  Report: 'modal_report_user_post',
  CommentEditModal: 'post_comment_edit',
  ModalCommentsFilter: 'modal_comments_filter',
  PostDetail: 'post_details',
  ListCommentsVideo: 'list_comments_video',
  DetailComment: 'post_comment',
  VideoProductsModal: 'modal_video_products',
  VideoAds: 'video_ads',
  Videos: 'video_post',
  Suggestion: 'suggestion',
  TopicReview: 'topic_review',

  // Courses and lessons
  CourseList: 'my_course',
  CourseV2: 'course_v2',
  ModalVideoContextLandscape: 'video_context_fullscreen',
  CourseShowcase: 'course_content',
  CourseLessonVideo: 'lesson_content',
  CourseLessonPost: 'lesson_post',
  StudentQnASupport: 'student_qna_support',
  CourseFolders: 'course_folders',
  WebViewRegisterTrialCourse: 'webview_register_trial_course',
  WebViewTutorSchedule: 'webview_tutor_schedule',
  FeedCourseDetail: 'feed_course_detail',

  // Daily practice listing
  PregnancyPracticeStatistic: 'pregnancy_practice_stats',
  DailyPracticeCourse: 'daily_practice_course_listing',
  DailyPracticeCourseV2: 'daily_practice_course_listing_v2',

  // Practice detail
  PracticeResults: 'practice_results',
  SharePractice: 'share_practice',
  DailyPracticeArticleAudio: 'practice_article_audio',
  ModalConfirmCompletePractice: 'modal_confirm_complete_practice',
  ModalWarningPregnancyPractice: 'modal_warning_pregnancy_practice',
  DailyPracticeFolder: 'daily_practice_folder',
  DailyPracticeDetail: 'daily_practice_detail',
  ModalPracticeSuccessAd: 'modal_practice_success_ad',
  CommentaryPostShowcase: 'commentary_posts_listing',
  CommentShowcase: 'comment_listing',

  // Exercises and tests
  CourseActivateSuccess: 'modal_active_course_success',
  MultipleResourceLayout: 'multiple_resource_layout',
  MultiplePracticeLayout: 'multiple_practice_layout',
  Exercises: 'listing_test',
  ModalStopTest: 'modal_stop_test',
  ModalSubmitTest: 'modal_submit_test',
  ResultTest: 'test_result',
  ShareCourse: 'share_course',
  ModalSubmitLead: 'modal_submit_lead',
  ModalOrderSuccess: 'modal_order_success',

  // Shop home and catalogue
  Shopping: 'ec_home',
  ShopCategory: 'ec_menu_category',
  TopTwentyProduct: 'ec_top20_page',
  FeaturedCourses: 'ec_top_courses_page',
  ProductsByCategory: 'ec_cate',
  ProductCateByLevel: 'ec_cate_by_level',
  BestSelling: 'ec_best_selling',
  LandingPage: 'ec_landing_page',
  FlashSale: 'ec_flash_sale_page',
  ProductSearch: 'product_search',
  ViewedProducts: 'ec_product_view_history',
  ProductFilter: 'ec_product_filter',
  SearchesCategories: 'ec_searches_categories',

  // Product detail and reviews
  ProductDetail: 'ec_product_details',
  ProductGifts: 'product_gifts',
  WriteReview: 'ec_new_product_rating',
  ProductElementPickerModal: 'ec_quick_buy_input',
  ProductRatingReviews: 'product_rating_reviews',
  ListImageReview: 'list_image_review',
  DetailListImage: 'detail_list_image',
  ModalReviewProductEc: 'modal_review_product_ec',

  // Cart, checkout and orders
  Cart: 'ec_cart_preview',
  CartCheckout: 'ec_cart_checkout',
  ListCoupon: 'ec_list_coupon',
  EditShipAddress: 'ec_update_address',
  ProvincePicker: 'ec_province_district_picker_modal',
  CartOrderResult: 'ec_order_success',
  ListVoucher: 'ec_list_voucher',
  DeliveryAddress: 'ec_delivery_address',
  ShipmentAddresses: 'ec_shipment_addresses',
  ShipmentAddressSelection: 'ec_shipment_address_select',
  ConfirmModal: 'modal_ec_cart_confirm',
  FeedBackCartModal: 'ec_rating_order',
  ModalReviewSuccess: 'modal_review_success',
  OrderList: 'ec_my_orders',
  OrderDetail: 'ec_order_details',
  OrderProductReview: 'ec_order_product_review',

  // English practice and speech scoring
  EnglishExcessLevel: 'english_practice_excess_level',
  EnglishPracticeStatistic: 'english_practice_stats',
  EnglishVocabulary: 'practice_vocabulary',
  ListenAndRepeat: 'practice_listen_and_repeat',
  EnglishExercisesChatBox: 'practice_reflect',
  ModalEndEnglishChatBox: 'modal_end_english_practice',
  ModalEnglishCompleted: 'modal_english_practice_completed',
  WordScoreList: 'Word_score_list',

  // Family profiles and assistants
  InfoBaby: 'info_babies',
  CreateNewChild: 'create_new_child',
  PregnantAssistant: 'pregnancy_assistance',
  ModalInputDatetime: 'pregnancy_update_date',
  ModalPregnantFirstUpdateInfo: 'pregnancy_first_update',
  NewbornAssistant: 'baby_assistance',
  ModalUpdateInfoBaby: 'baby_update_info',
  UpdateInfoChild: 'children_update_info',
  ModalInputDueDate: 'modal_input_due_date',

  // Profiles, settings and messaging
  Notify: 'notif_home',
  Inbox: 'inbox',
  Profile: 'account_info',
  ProfileListFollow: 'account_list_following',
  ProfileListFollower: 'account_list_follower',
  MyProfile: 'user_account_home',
  UserProfile: 'user_profile',
  UserSetting: 'account_setting',
  AccountAndSecurity: 'account_security',
  ChangePassword: 'account_change_password',
  EditName: 'account_edit_name',
  EditIntroduction: 'account_edit_introduction',
  EditPhone: 'account_edit_phone',
  Chat: 'chat_conversation',
  ListUserChat: 'chat_home',
  PaymentInfo: 'payment_info',
  SelectBanks: 'select_banks',

  // Post composer and upload
  Post: 'editor_home',
  PostSearchTopics: 'post_search_topics',
  PostAddProduct: 'editor_add_product',
  PostSelectContentType: 'modal_select_post_content_type',
  Picker: 'modal_post_upload_picker',

  // Search and classes
  Explore: 'class_explore',
  SearchSuggestion: 'search_suggestion',
  SearchResults: 'search_results',
  ClassProfile: 'class_profile',
  ClassMembers: 'class_members',
  ClassPlan: 'class_plan',
  ClassStickyManager: 'class_sticky_manager',

  // Loyalty points and rewards
  UserLeaderboard: 'user_leaderboard',
  UserRankingMenu: 'user_ranking_menu',
  UserRankingGuide: 'user_ranking_guide',
  UserPointHistory: 'user_point_history',
  UserPointExchange: 'user_point_exchange',
  UserExchangedCoupon: 'user_exchanged_coupon',
  CouponDetail: 'coupon_detail',
  ExchangeGifts: 'Exchange_Gifts',
  ModalWheelSpinFail: 'Modal_Wheel_Spin_Fail',
  ModalWheelSpinSuccess: 'Modal_Wheel_Spin_Success',
  PointsPolicy: 'points_policy',
  ModalReminderLoyalty: 'modal_reminder_loyalty',
  ModalSuccessLoyalty: 'modal_success_loyalty',

  // Course trial flow, surveys and games
  OnBoardingCheckingCourse: 'onboarding_checking_course',
  DailyPracticeGame: 'practice_sudoku',
  SurveyScreen: 'survey_screen',
  SurveyQuestion: 'survey_question',
  SurveyGame: 'survey_game',
  SurveyExercises: 'survey_exercises',
  CourseOnboarding: 'course_onboarding',
  ModalGameSurvey: 'modal_game_survey',
  ModalSurveyLinkZalo: 'modal_survey_linh_zalo',
  ModalTooltipSurvey: 'modal_tooltip_survey',
  ModalWelcomeSurvey: 'modal_welcome_survey',
  ModalDoneSurveyQuestion: 'modal_done_survey_question',
  ModalBackSurveyQuestion: 'modal_back_survey_question',
  ModalBackSurveyGame: 'modal_back_survey_game',
  CheckingExerciseV2: 'checking_exercise_v2',

  // Named, but without a component: nothing shows it
  ModalAlertLockTest: 'modal_alert_lock_test',
} as const;

/**
 * The union of the ids, not of the keys: 'login' fits, 'LogIn' doesn't. It rests on the `as const`
 * above; without that the values would widen to `string`, and a misspelt id given to
 * `Navigation.push` would compile. A new entry in the table joins this type by itself, and
 * `RegisteredId` with it, so an entry that has no component must also be excluded there. Two keys
 * with the same id would merge into one member without an error, so uniqueness has to be kept by
 * hand.
 */
export type ScreenId = (typeof Screens)[keyof typeof Screens];

/** The ids that have a screen. */
export type RegisteredId = Exclude<ScreenId, typeof Screens.ModalAlertLockTest>;
