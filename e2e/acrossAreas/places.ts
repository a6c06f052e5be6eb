// Where links and notifications lead, and what shows there once the screen has loaded its record.
import type {RegisteredId} from '@/navigation/Screens';
import {Screens} from '../fixtures';

/**
 * Pairs destinations with the screen that has to come up and with something seen there once the
 * record has loaded. The `places` table is held to this shape by `satisfies`, which checks the
 * entries yet keeps their own keys, so a misspelt key such as `places.prodct` doesn't compile. The
 * makers in ways.ts put a place into the way that leads to it, and TAGS in starts.ts names three
 * of them. Fields other than the screen are optional: `narration`, for example, has a `pageShows`
 * and no `shows`.
 */
export type Place = {
  /**
   * The screen alone doesn't tell places apart. `lessonCourse` and `schoolCourse` are both
   * CourseShowcase, `orders` and `deliveredOrders` are both OrderList, so a wrong record on the
   * right screen is noticed by its text. An advertisement's name in ways.ts is built from this
   * value too.
   */
  screen: RegisteredId;
  /**
   * A string is plain text and a RegExp is a pattern: '/red/' for `vocabulary` includes the two
   * slashes, while /red/ for `listening` matches the bare word. Patterns serve where part of the
   * text varies or is long: /^-\d+%$/ takes '-15%' and '-5%', but not '15%'. It is left out where
   * the text belongs to a web page, as in `webPage` and `website`; those two share one
   * `pageShows`, and there the screen makes the difference.
   */
  shows?: string | RegExp;
  /** A text of the web page that the screen holds. */
  pageShows?: string;
  /** A button that it needs from its opener's top bar. */
  button?: string;
  /** The button that agrees to leave when the screen asks first, or that takes the points it gives. */
  leaveBy?: string;
};

// biome-ignore format: a table
export const places = {
  home: {screen: Screens.Feed, shows: 'Bạn đang nghĩ gì?'},
  shop: {screen: Screens.Shopping, shows: 'Đồ đi sinh'},
  signIn: {screen: Screens.LogIn, shows: 'TIẾP TỤC'},
  post: {screen: Screens.PostDetail, shows: 'Chọn sách cho bé theo từng độ tuổi'},
  video: {screen: Screens.Videos, shows: /Tối nào hai mẹ con cũng đi bộ/},
  topic: {screen: Screens.TopicProfile, shows: 'Ăn dặm'},
  reviews: {screen: Screens.TopicReview, shows: /^Góc ăn dặm/},
  member: {screen: Screens.UserProfile, shows: 'Mẹ bé Bắp 8 tháng', button: 'Quay lại'},
  ownProfile: {screen: Screens.UserProfile, shows: 'Mẹ bầu lần hai ở Hà Nội'},
  chat: {screen: Screens.Chat, shows: 'Trần Ngọc Lan'},
  pregnancyHelp: {screen: Screens.PregnantAssistant, shows: /tuần/i},
  newbornHelp: {screen: Screens.NewbornAssistant, shows: /11 tháng/},

  product: {screen: Screens.ProductDetail, shows: 'Bột yến mạch ăn dặm hữu cơ 250 g'},
  campaign: {screen: Screens.LandingPage, shows: /Đã bán/},
  flashSale: {screen: Screens.FlashSale, shows: /^-\d+%$/},
  cart: {screen: Screens.Cart, shows: 'Nhiệt kế điện tử đo trán'},
  orders: {screen: Screens.OrderList, shows: 'Đơn hàng của tôi'},
  deliveredOrders: {screen: Screens.OrderList, shows: /VM240896/},

  myCourses: {screen: Screens.CourseV2, shows: 'Tiếng Anh cho bé'},
  lessonCourse: {screen: Screens.CourseShowcase, shows: 'Tuần đầu tiên ở nhà'},
  schoolCourse: {screen: Screens.CourseShowcase, shows: 'Toán lớp 1'},
  pregnancyCourse: {screen: Screens.DailyPracticeCourse, shows: 'Chú gấu và vầng trăng'},
  pregnancyGate: {screen: Screens.OnBoardingCheckingCourse, shows: '1.240'},
  englishCourse: {screen: Screens.DailyPracticeCourse, shows: 'Luyện phản xạ', button: 'Vượt cấp'},
  infancyCourse: {screen: Screens.DailyPracticeCourse, shows: 'Bài giảng của bác sĩ'},
  infancyOffer: {screen: Screens.DailyPracticeCourseV2, shows: '(12,868 mẹ đang học)'},
  pregnancyOffer: {screen: Screens.DailyPracticeCourseV2, shows: 'Chú gấu và vầng trăng'},
  englishOffer: {screen: Screens.DailyPracticeCourseV2, shows: 'Luyện phản xạ'},
  videoLesson: {screen: Screens.CourseLessonVideo, shows: /^Nước ấm 37 độ/},
  article: {screen: Screens.CourseLessonPost, shows: 'Giữ rốn khô và thoáng', leaveBy: 'Thoát'},
  exercise: {screen: Screens.MultipleResourceLayout, shows: /^Mẹ đọc, nhìn và nghe/},
  trialExercise: {screen: Screens.CheckingExerciseV2, shows: /^Đây là lần mang thai/, leaveBy: 'THOÁT'},

  lecture: {screen: Screens.DailyPracticeDetail, shows: 'Hít thở chậm để mẹ ngủ ngon'},
  music: {screen: Screens.DailyPracticeDetail, shows: 'Khúc ru trước giờ ngủ'},
  light: {screen: Screens.DailyPracticeDetail, shows: 'Chơi với ánh sáng'},
  story: {screen: Screens.DailyPracticeDetail, shows: /^Vịt con mải đuổi theo/},
  reading: {screen: Screens.DailyPracticeDetail, shows: /^Thiếu sắt khiến mẹ mệt/},
  narration: {screen: Screens.DailyPracticeArticleAudio, pageShows: 'Hạt mầm dũng cảm'},
  game: {screen: Screens.DailyPracticeGame, shows: 'Chọn độ khó cho game mẹ nhé', leaveBy: 'Để sau'},
  vocabulary: {screen: Screens.EnglishVocabulary, shows: '/red/', leaveBy: 'Bỏ qua'},
  listening: {screen: Screens.ListenAndRepeat, shows: /red/, leaveBy: 'Để sau'},
  reflexes: {screen: Screens.EnglishExercisesChatBox, shows: /colou?r/, leaveBy: 'Bỏ qua'},

  webPage: {screen: Screens.BaseWebView, pageShows: 'Tính chỉ số BMI'},
  website: {screen: Screens.WebViewScreen, pageShows: 'Tính chỉ số BMI'},
  questionPage: {screen: Screens.BaseWebView, pageShows: 'Đặt câu hỏi'},
  topicPage: {screen: Screens.BaseWebView, pageShows: 'Trợ lý của mẹ'},
  booking: {screen: Screens.WebViewTutorSchedule, pageShows: 'Tư vấn với bác sĩ'},
} satisfies Record<string, Place>;
