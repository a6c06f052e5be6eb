// What each screen reads from whoever opens it. The operations that open a screen check against
// this map; a screen that is not in it takes any record.
import type {CommentOrder, CommentRecord, NewComment, PostRecord} from '@/api/posts/records';
import type {CommentMenuEntry} from '@/config/constants/menus';
import type {RemoteConfig} from '@/config/remoteConfigDefaults';
import type {UserRecord} from '@/session/Storage';
import type {ScreenId, Screens} from './Screens';

/** Ids come as numbers from records and as texts from links. */
export type Id = number | string;

/** What a list says about the item that opens a screen; the screen reports it with its events. */
export type Traits = Record<string, unknown>;

type UserReference = Pick<UserRecord, 'name' | 'avatar'> & {id?: Id};
type WebPage = {uri: string};
type CoursePractice = {courseId?: Id; practiceId?: Id; [parameter: string]: unknown};
type Lesson = {lessonId: Id; courseId: Id; postType?: number; unitId?: Id; courseName?: string};

/** The place in a video, in seconds, at which the next player of the same post goes on. */
export type SharedPosition = {
  timeVideo?: {current: number};
  /** Hears how far the video has played. */
  getTimeVideo?: (seconds: number) => void;
};

export type ScreenParams = {
  [Screens.Toast]: {
    message: React.ReactNode;
    position?: 'top' | 'center' | 'bottom';
    positionValue?: number;
    fadeInDuration?: number;
    fadeOutDuration?: number;
    opacity?: number;
    style?: object;
    textStyle?: object;
  };
  [Screens.BaseWebView]: WebPage;
  [Screens.WebViewScreen]: WebPage;
  [Screens.WebViewLandingPage]: Partial<WebPage>;
  [Screens.WebViewTutorSchedule]: WebPage;
  [Screens.ImageViewModal]: {images?: {url: string}[]; index?: number; urlGif?: string};
  [Screens.ModalVideo]: {videoUrl: string};

  [Screens.OtpAndPassword]: {
    phoneNumber: string;
    messageOTPSendToZaloOrPhone?: string;
    onBoardingVersion: number;
    recaptcha?: RemoteConfig['loginScreenConfig']['recaptcha'];
  };
  [Screens.PopUpAlertLoginFail]: {message: string};
  [Screens.ModalLoginSuccess]: {type?: string};
  [Screens.OnBoardingLandingPage]: Partial<WebPage> & {courseId?: Id; courseType?: number};
  /** `focus` is the stage that is chosen at first, a value of USER_BEARING_STATUS. */
  [Screens.OnBoardingSelectStatusV1]: {focus?: number};

  [Screens.Videos]: SharedPosition & {
    /** A link or a notification knows only the id. */
    initialItem: Partial<Omit<PostRecord, 'id'>> & {id: Id};
    /** Shows the item at once, while what belongs to it is loading. */
    shouldLoadPost?: boolean;
    /** The post whose comments open with it. */
    openCommentPostId?: Id;
    analyticsTraits?: Traits;
  };
  [Screens.VideoAds]: SharedPosition & {post: PostRecord};
  [Screens.PostDetail]: {
    postId: Id;
    /** Of a short text; the list that shows the post has chosen it. */
    color?: string;
    /** "view-comments" opens the post at its comments. */
    action?: string;
    /** Comes first among them, and opens the post there too. */
    priorityCommentId?: Id;
    isValidLocationToAnswerStudentQuestion?: boolean;
    post_position?: number;
    analyticsTraits?: Traits;
    [parameter: string]: unknown;
  };
  [Screens.DetailComment]: {postId: number; comment?: CommentRecord};
  [Screens.ListCommentsVideo]: {
    post?: Partial<PostRecord>;
    onPressClose?: () => void;
    analyticsTraits?: Traits;
    isValidLocationToAnswerStudentQuestion?: boolean;
  };
  [Screens.CommentModal]: {
    onSendComment?: (comment: NewComment) => void;
    placeholder?: string;
    onTextChange?: (text: string) => void;
  };
  [Screens.CommentEditModal]: {
    options?: readonly CommentMenuEntry[];
    postUser?: {id?: number} | null;
    onPressOption?: (key: string) => void;
  };
  [Screens.ModalCommentsFilter]: {
    selectedFilter?: CommentOrder;
    onSelectFilter?: (order: CommentOrder) => void;
  };
  [Screens.TopicProfile]: {topicId: Id};
  /** `type` 0 opens the people, anything above it the topics. */
  [Screens.Suggestion]: {type?: number};
  [Screens.UnfollowModal]: {name?: string; type?: 'group' | 'topic'; callback?: () => void};

  [Screens.CourseShowcase]: {courseId: Id; courseType: number};
  [Screens.CourseLessonPost]: Lesson & {courseVemaloId?: Id};
  [Screens.CourseLessonVideo]: Lesson & {courseVemaloId: Id};
  [Screens.DailyPracticeCourse]: {courseId: Id; courseType?: number};
  [Screens.DailyPracticeCourseV2]: {courseId: Id; courseType: number; practiceId?: Id};
  [Screens.DailyPracticeDetail]: CoursePractice;
  [Screens.DailyPracticeArticleAudio]: CoursePractice & WebPage;
  [Screens.DailyPracticeGame]: CoursePractice;
  [Screens.EnglishVocabulary]: CoursePractice;
  [Screens.EnglishExercisesChatBox]: CoursePractice;
  [Screens.ListenAndRepeat]: CoursePractice & {withRepeat?: boolean};
  [Screens.MultipleResourceLayout]: CoursePractice & {exerciseId: Id; exerciseType: number};
  [Screens.OnBoardingCheckingCourse]: {courseId: Id};
  [Screens.CheckingExerciseV2]: {exerciseId: Id};

  [Screens.ProductDetail]: {productId: Id; [parameter: string]: unknown};
  [Screens.LandingPage]: {pageId: Id; pageName?: string};
  [Screens.FlashSale]: {isCallData: boolean; [parameter: string]: unknown};
  [Screens.Cart]: Partial<WebPage> & {
    couponCode?: string;
    cartId?: number;
    enableCountNumberProductInCart?: boolean;
  };
  [Screens.ModalReviewSuccess]: {
    title: string;
    content: string;
    btnTitle?: string;
    textNote?: string;
    textButtonBack?: string;
    onPressButton?: () => void;
    onBack?: () => void;
  };
  [Screens.OrderList]: {initialTabIndex?: number};

  [Screens.UserSetting]: {user?: UserRecord};
  [Screens.MyProfile]: {user: UserReference};
  [Screens.UserProfile]: {
    user: UserReference;
    updateFollowUser?: (isFollowed: boolean) => void;
  };
  [Screens.Chat]: {
    conversationId?: Id;
    receivers: {id: Id; name: string; image: string}[];
    title?: string;
  };
};

/** The parameters of one screen, as its openers give them. */
export type ParamsOf<Screen extends ScreenId> = Screen extends keyof ScreenParams
  ? ScreenParams[Screen]
  : Record<string, unknown>;

/** The props of one screen's component. */
export type ScreenProps<Screen extends ScreenId> = ParamsOf<Screen> & {
  componentId: string;
  screenName?: string;
};
