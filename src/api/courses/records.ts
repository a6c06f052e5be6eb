// Courses with their units, lessons, questions and offers, as the service sends them.
import type {PostImage, PostRecord} from '../posts/records';
import type {Sent} from '../records';

type CompletionKind = 'video' | 'exercise' | 'test' | 'practice';
export type CompletionCount = Sent<{total?: number; done?: number}>;

export type CourseExpert = Sent<{
  id?: number;
  avatar?: string;
  /** A code of USER_TYPES. */
  type?: number;
  /** The expert's position. */
  label?: string;
  name?: string;
  desc?: string;
  /** "online" while the expert is there. */
  status?: string;
  numberFollower?: number;
  numberLikeAnswer?: number;
}>;

/** The team of a course. */
export type CourseExperts = Sent<{
  title?: string;
  lectures?: CourseExpert[];
  /** The community group that takes the questions. */
  groupId?: number;
  groupName?: string;
  numberDiscuss?: number;
  leadProduct?: LeadProduct;
}>;

type QnATopic = Sent<{
  /** A code of QA_TOPIC_TYPE. */
  type?: number;
  name?: string;
  description?: string;
  images?: {larger?: string};
  countMembers?: number;
}>;

/** The community group that takes the questions about a lesson or a practice. */
export type QnAGroup = Sent<{groupId?: number; topics?: QnATopic[]}>;

export type LessonPost = Sent<{
  id?: number;
  /** `lessonVideo` or `lessonPost` of POST_TYPE. */
  type?: number;
  title?: string;
  /** The article in markdown, or the description of the video. */
  content?: string;
  images?: PostImage[];
  video?: {
    image?: string;
    /** The second at which the user last left it. */
    position?: number;
    duration?: number;
    /** From 1 on, the video is open to those who don't own the course. */
    videoTrial?: number;
  };
  isLike?: number;
  statistic?: {numberLike?: number};
}>;

export type CourseLessonRecord = Sent<{
  id?: number;
  isCompleted?: boolean;
  /** From 1 on, the lesson is open to those who don't own the course. */
  lessonTrial?: number;
  numberExercise?: number;
  numberTest?: number;
  configGroups?: QnAGroup[];
  /** Only in the list of next lessons. */
  unitId?: number;
  post?: LessonPost;
}>;

export type CourseUnitRecord = Sent<{
  id?: number;
  name?: string;
  lessons?: CourseLessonRecord[];
  numberExercise?: number;
  numberTest?: number;
}>;

export type CourseRecord = Sent<{
  id?: number;
  name?: string;
  /** A code of COURSE_TYPE. */
  type?: number;
  /** A code of PRACTICE_COURSE_STATUS. */
  status?: number;

  // The inventory sends these.
  /** Stands for `status` when a pinned course of lessons is opened. */
  trial?: number;
  banner?: string;
  groupId?: number;
  productId?: number;
  topic?: {id?: number; name?: string};
  completion?: {[Kind in CompletionKind]?: CompletionCount};
  /** 1 when the course may be pinned. */
  stickable?: number;

  // The showcase sends these.
  /** The id under which its videos are played. */
  vemaloId?: number;
  image?: string;
  videoCount?: number;
  videoCompleted?: number;
  numberExercise?: number;
  numberTest?: number;
  units?: CourseUnitRecord[];
  lecture?: CourseExpert[];
}> & {posts?: PostRecord[] | null};

export type CourseInventory = {courses?: CourseRecord[] | null; stickyCourse?: CourseRecord | null};

/** A course as the shop sells it. */
export type CourseCategoryProductRecord = Sent<{
  productId?: number;
  courseId?: number;
  courseName?: string;
  courseImage?: string;
  courseType?: number;
  courseStatus?: number;
  product_cat_id?: number;
  /** The sum of all stars given. */
  productVoteTotal?: number;
  productVoteCount?: number;
  /** How many learn it. */
  productBuyed?: number;
  landingPageUrl?: string;
  /** The label of the button of a course that is not bought yet. */
  productCategoryCTA?: string;
}>;

export type CourseFolder = Sent<{id: number; name?: string; description?: string; image?: string}>;

/** The report of how long a video was watched. Times are in seconds. */
export type WatchingVideoTimes = {
  courseId?: number;
  postId: number;
  duration: number;
  lastPosition: number;
  videoDuration: number;
  unitId?: number;
  practiceId?: number;
};

export type CourseTrialRequest = {
  name?: string;
  phone?: string;
  message?: string;
  postId?: number | string;
  practiceId?: number | string;
  disableLead?: boolean;
};

export type CourseTrial = Sent<{product?: {id?: number}; status?: {status?: number}}>;

/** The product that a practice course offers through a sales lead. */
export type LeadProduct = Sent<{
  productId?: number;
  originalPrice?: number;
  salePrice?: number;
  gift?: unknown[];
}>;

export type LeadAddress = {
  address?: string;
  districtId?: number;
  districtName?: string;
  provinceId?: number;
  provinceName?: string;
};

export type CourseSaleLead = LeadAddress & {
  name: string;
  phone: string;
  originalPrice: number;
  salePrice: number;
  productId: number;
  gifts: unknown[];
};

/** What questions are asked about. */
export type QnAObjectType = 'lesson' | 'practice' | 'exercise_item';

export type QnAPage = Sent<{
  /** The number of posts on all pages together. */
  numberPost?: number;
  numberUser?: number;
  /** Those who asked. */
  users?: {id?: number; name?: string; avatar?: string}[];
}> & {posts?: PostRecord[] | null};

/** The topics and the group into which a new question goes. */
export type QnAExtraData = Sent<{topics?: number[]; group_id?: number}>;

/** The offer of a course that its practices carry. */
export type RegisterAdvertise = Sent<{
  urlLandingPage?: string;
  vemaloProductId?: number;
  backgroundImage?: string;
  /** Height divided by width. */
  backgroundImageRatio?: number;
  /** Unix seconds. */
  endTime?: number;
  textTitleButtonRegister?: string;
  textDescriptionButtonRegister?: string;
  title?: string;
  price?: number;
  priceMarket?: number;
  productVoteTotal?: number;
  productVoteCount?: number;
  numberQna?: number;
  feature?: {title?: string; availableToFreeUser?: boolean; availableToBoughtUser?: boolean}[];
  coverBanner?: string;
}>;

export type CourseBannerAd = Sent<{image?: string; endPointUrl?: string; name?: string}>;

/** The post that a practice was published with. */
export type PracticePost = {id?: number; images?: {url?: string}[]};

export type CourseQuestion = Sent<{question?: string; answer?: string; active?: boolean}>;

/** The course that the feed advertises, with the lesson that it features. */
export type FeedCourseRecord = {
  course?: {
    id?: number;
    name?: string;
    desc?: string;
    banner?: string;
    brand?: {logo?: string; name?: string};
    userBought?: boolean | number;
    totalStudent?: number;
    /** The shop product that sells the course. */
    ecomProductId?: number;
    trailer?: string;
    feedAdTitle?: string;
    feedAdCta?: string;
    feed_button_url?: string;
    /** Opened by the contact button. */
    subCtaUrl?: string;
    /** Opened by the VIP button. */
    mainCtaUrl?: string;
    /** Opened by a lesson of the programme. */
    practiceConversionUrl?: string;
    questionCourse?: CourseQuestion[];
  };
  post?: PracticePost & {title?: string; numberLike?: number; numberComment?: number};
};

/** Somebody who is in the course now, and what she is doing there. */
export type UserWatchingItem = {id: number; name?: string; action?: string};

export type PracticeQuestion = {user?: {avatar?: string; name?: string}; content?: string};
