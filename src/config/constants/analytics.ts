// Names under which the reports know what users do. They are sent exactly as written.

export const FIREBASE_LOG_EVENT = {
  // Posts and the feed
  postImpression: 'post_impression',
  postInstantView: 'post_instant_view',
  postClick: 'post_click',
  postInstantEngage: 'post_instant_engage',
  postEngage: 'post_engage',
  postView: 'post_view',
  postLike: 'post_like',
  postComment: 'post_comment',
  postSave: 'post_save',
  postShare: 'post_share',
  postReportOpen: 'post_report_open',
  postCopyLink: 'post_copy_link',
  postReport: 'post_report',
  postDelete: 'post_delete',
  hidePost: 'hide_post',
  blockUser: 'block_user',
  commentDelete: 'comment_delete',
  commentReply: 'reply_comment',
  playPostVideo: 'play_post_video',
  nextPostVideo: 'next_post_video',
  feedReload: 'feed_reload',
  search: 'search',
  feedPregnancyImageViewButtonClick: 'feed_pregnancy_image_view_button_click',

  // Following and groups
  userFollow: 'user_follow',
  userUnFollow: 'user_unfollow',
  topicFollow: 'topic_follow',
  topicUnFollow: 'topic_unfollow',
  groupHomeView: 'group_home_view',
  groupFollow: 'group_follow',
  groupUnFollow: 'group_unfollow',

  // Ads
  vmlAdImpression: 'vml_ad_impression',
  vmlAdClick: 'vml_ad_click',
  adCtaClick: 'ad_cta_click',

  // Shop
  ecHomeView: 'ec_home_view',
  ecHomeCateClick: 'ec_home_cate_click',
  ecHomeAllCateClick: 'ec_home_all_cate_click',
  ecMenuCategoryView: 'ec_menu_category_view',
  ecMenuCategoryClick: 'ec_menu_category_click',
  viewSearchResults: 'view_search_results',
  viewItemList: 'view_item_list',
  flashSalePageView: 'flash_sale_page_view',
  viewItem: 'view_item',
  productDetailItemImpression: 'product_detail_item_impression',
  productDetailItemClick: 'product_detail_item_click',
  addToCart: 'add_to_cart',
  ecPurchase: 'ecommerce_purchase',
  ecMessageShop: 'ec_message_shop',
  ecProductRatingSubmit: 'ec_product_rating_submit',

  // Post composer
  editorOpen: 'editor_open',
  editorSubmitPost: 'editor_submit_post',
  editorSubmitSuccess: 'editor_submit_success',
  editorSubmitFailure: 'editor_submit_failure',
  editorEditMedia: 'editor_edit_media',
  editorTabSwitch: 'editor_tab_switch',
  editorDiscardDraft: 'editor_discard_draft',
  editorVideoTaken: 'editor_video_taken',
  editorPhotoTaken: 'editor_photo_taken',
  editorGalleryChoosePhoto: 'editor_gallery_choose_photo',
  editorGalleryChooseVideo: 'editor_gallery_choose_video',
  editorAddGroup: 'editor_add_group',
  editorAddTopic: 'editor_add_topic',

  // Assistants
  pregnancyAssistanceChangeTab: 'pregnancy_assistance_change_tab',
  pregnancyAssistanceView: 'pregnancy_assistance_view',
  updatePregnancyDate: 'update_pregnancy_date',

  // Sign-in, web views and notifications
  login: 'login',
  verifyPhoneNumberButtonClick: 'verify_phone_number_button_click',
  verifyPhoneNumberSuccess: 'verify_phone_number_success',
  verifyPhoneNumberError: 'verify_phone_number_error',
  webViewOpen: 'webview_open',
  notiScreenView: 'notif_screen_view',
  notiChatItemClick: 'notif_chat_item_click',
  notiLikedItemClick: 'notif_liked_item_click',
  notiMentionedItemClick: 'notif_mentioned_item_click',
  notiNewsItemClick: 'notif_news_item_click',
  notiAssistantItemClick: 'notif_assistant_item_click',

  // Courses, lessons and tests
  itemImpression: 'item_impression',
  itemClick: 'item_click',
  courseContentClick: 'course_content_click',
  courseStatisticClick: 'course_statistic_click',
  lessonThumbClick: 'lesson_thumb_click',
  lessonContentView: 'lesson_content_view',
  lessonWatch: 'lesson_watch',
  lessonCompleted: 'lesson_completed',
  lessonContentCommentCreated: 'lesson_content_comment_created',
  listingAllTestView: 'listing_all_test_view',
  listingAllTestButtonClick: 'listing_all_test_button_click',
  testStart: 'test_start',
  testRedo: 'test_redo',
  testPlay: 'test_play',
  testPause: 'test_pause',
  testSubmit: 'test_submit',
  courseStatsShareClick: 'course_stats_share_click',
  unitStatsShareClick: 'unit_stats_share_click',
  lessonStatsShareClick: 'lesson_stats_share_click',
  testLeaderboardShareClick: 'test_leaderboard_share_click',
  testResultShareClick: 'test_result_share_click',
  statsShareSubmit: 'stats_share_submit',
  feedCourseListButtonClick: 'feed_course_list_button_click',
  buyCourseWebviewButtonClick: 'buy_course_webview_button_click',
  submitLeadModalButtonClick: 'submit_lead_modal_button_click',
  courseLeadSubmit: 'course_lead_submit',

  // Daily practice
  practiceListView: 'practice_list_view',
  practiceListItemClick: 'practice_list_item_click',
  practiceSubmit: 'practice_submit',
  practiceFeedButtonClick: 'practice_feed_button_click',
  practiceTrialButtonClick: 'practice_trial_button_click',
  buyPracticeButtonClick: 'buy_practice_button_click',
  practiceVideoPlay: 'practice_video_play',
  practiceAudioPlay: 'practice_audio_play',
  practiceTimeStart: 'practice_time_start',
  practiceStatsView: 'practice_stats_view',
  practiceStatsButtonClick: 'practice_stats_button_click',
  practiceKnowledgeVideoUpdateTime: 'practice_knowledge_video_update_time',
} as const;

/** Screen views of tabs inside a screen; whole screens go by their screen id. */
export const FIREBASE_SET_SCREEN = {
  userSearch: 'user_search',
  postSearch: 'post_search',
  topicSearch: 'topic_search',
  groupSearch: 'group_search',
  userDiscover: 'user_discover',
  topicDiscover: 'topic_discover',
  groupDiscover: 'group_discover',
  editorCamera: 'editor_camera',
  editorVideoCamera: 'editor_video_camera',
  topicPost: 'topic_post',
  topicHighlight: 'topic_highlight',
  topicProduct: 'topic_product',
  accountListFollowingUser: 'account_list_following_user',
  accountListFollowingTopic: 'account_list_following_topic',
  accountListFollowingGroup: 'account_list_following_group',
} as const;

/** The `box_name` of item events, also used as the name of a tracked list. */
export const HOME_EC_BOX_NAME = {
  featuredCoursesBox: 'Khoá học nổi bật',
  top20Box: 'Top 20 sản phẩm nổi bật',
  dailySuggestBox: 'Hôm nay - có gì hay?',
  flashSales: 'Flash sale',
  productByCategoryBox: 'Danh mục sản phẩm',
  ecReview: 'Đánh giá sản phẩm',
  productDetailReview: 'Đánh giá của bạn',
  dailyPracticeSocial: 'Cộng đồng học tập',
  courseQnA: 'Hỏi đáp khoá học',
  pregnancyAssistantCommunity: 'Chia sẻ từ cộng đồng mang thai',
  infancyAssistantCommunity: 'Chia sẻ từ cộng đồng nuôi con',
  infancyAssistantKnowledge: 'Kiến thức sơ sinh',
  pregnancyAssistantKnowledge: 'Kiến thức thai kỳ',
  feedCourse: 'Feed trợ lý',
} as const;

/** The `ec_internal_source` of shop events. */
export const EC_INTERNAL_SOURCE = {
  homeEc: 'home_ec',
  category: 'category',
  searchEc: 'search_ec',
  postDetail: 'post_detail',
  feedAds: 'feed_ads',
  feedCourse: 'feed_course',
} as const;

/** The `type` of the event "select_loyalty", sent as text. */
export const LOG_EVENT_LOYALTY_WITH_SCREEN = {
  Feed: 1,
  Course: 2,
} as const;
