// The practices of the daily-practice courses, as the service sends them.
import type {CourseExperts, QnAGroup, RegisterAdvertise} from '../courses/records';
import type {PregnancyInfo} from '../family/records';
import type {PostRecord} from '../posts/records';
import type {Sent} from '../records';

/** Names a day, a week or a unit of a course. */
export type PracticeQuery = {week?: number; day?: number; unitId?: number};

/** A day of a practice course. */
export type PracticeDay = {
  title?: string;
  queryParam?: PracticeQuery;
  /** Set on today. */
  active?: boolean | number;
  /** The day does not suit the week of the pregnancy or the age of the child. */
  warn?: boolean;
  warnText?: string;
};

/** The strip of days; `active` is the index of today. */
export type PracticeDayTab = {active?: number | null; items?: PracticeDay[]};

/** A practice in the list of a day, a folder or a group. */
export type PracticeRecord = Sent<{
  id?: number;
  name?: string;
  shortDesc?: string;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  /** The page of an article with audio. */
  url?: string;
  /** 0 keeps the practice from those who don't own the course. */
  trial?: number;
  isCompleted?: boolean | number;
  /** From 0 to 100. */
  mark?: number;
  benefits?: {name?: string; image?: string}[];
  /** `type` is a code of EXERCISE_TYPE. */
  content?: {postId?: number; exerciseId?: number; type?: number};
}>;

/** What a day of a practice course brings. */
export type CoursePracticeDaily = Sent<{
  /** The headline of the week or the day. */
  title?: string;
  /** The unborn child in that week. */
  photo?: string;
  content?: string;
  /** How tall and heavy a child of that age is. */
  description?: string;
  /** Centimetres and grams. */
  pregnancyInfo?: {height?: number; weight?: number};
  course?: {
    id?: number;
    /** A code of COURSE_TYPE. */
    type?: number;
    /** A code of PRACTICE_COURSE_STATUS. */
    status?: number;
    productId?: number;
    /** The user's access begins at this Unix second, and lasts `duration` seconds. */
    startedAt?: number;
    duration?: number;
    totalStudent?: number;
    numberLike?: number;
    numberComment?: number;
    defaultPracticeCover?: string;
    babyImage?: string;
  };
  practices?: PracticeRecord[];
  qaTopic?: {id?: number; name?: string};
  experts?: CourseExperts;
  /** The percentage of a day's practices after which the next English session is offered. */
  threshold?: number;
  firstKnowledgePracticeId?: number;
}>;

/** The course that a practice belongs to. */
export type PracticeParentInfo = Sent<{
  courseId?: number;
  courseName?: string;
  courseBanner?: string;
  /** The id under which the course's videos are played. */
  vemaloId?: number;
  unitId?: number;
}>;

/** Type 1 holds Markdown, any other the address of a picture. */
export type ArticleBlock = {type?: number; content?: string};

/** Further fields go to the track player as they are. */
export type PracticeTrack = Sent<{url?: string; title?: string; id?: string; artist?: string}>;

/** Each type of practice reads fields of its own. */
export type PracticeFields = Sent<{
  tracks?: PracticeTrack[];
  video?: string;
  postId?: number;
  image?: string;
  /** Markdown. */
  text?: string;
  exerciseId?: number;
  /** A code of EXERCISE_TYPE. */
  type?: number;
}>;

/** An article is a list of blocks. */
export type PracticeContent = Sent<ArticleBlock>[] | PracticeFields;

export const blocksOf = (content?: PracticeContent | null) =>
  Array.isArray(content) ? content : undefined;

export const fieldsOf = (content?: PracticeContent | null): PracticeFields =>
  content && typeof content === 'object' && !Array.isArray(content) ? content : {};

export type PracticeDetailRecord = Sent<{
  id?: number;
  name?: string;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  /** 0 keeps the practice from those who don't own the course. */
  trial?: number;
  /** A code of PRACTICE_COURSE_STATUS. */
  courseStatus?: number;
  isComplete?: boolean | number;
  /** From 0 to 100. */
  mark?: number;
  /** The page of an article with audio. */
  url?: string;
  guide?: string;
  shortDescription?: string;
  courseCountPractice?: number;
  content?: PracticeContent;
  practicable?: {data?: PracticeParentInfo};
  configGroups?: QnAGroup[];
  registerAdvertise?: RegisterAdvertise;
}> & {post?: PostRecord | null};

export type PracticeRatings = Sent<{isShowBoxReview?: boolean | number}>;

/** One of the practices that go with another one. */
export type RecommendedPractice = {
  practiceId: number;
  name?: string;
  image?: string;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  /** 0 keeps the practice from those who don't own the course. */
  trial?: number;
  isCompleted?: number;
  exerciseId?: number;
  exerciseType?: number;
};

export type SuggestedPractices = {
  position?: number | null;
  title?: string | null;
  numberPracticeCompleted?: number | null;
  practices?: RecommendedPractice[];
};

/** The service's verdict on a completion. */
export type PracticeVerdict = Sent<{passed?: boolean}>;

/** Tells the list that opened a practice of its completion. The game gives no values. */
export type OnPracticeSubmit = (mark?: number, passed?: boolean | null) => void;

/** The practices of one kind in a week, and how many of them are done. */
export type PracticeGroupProgress = Sent<{
  name?: string;
  image?: string;
  totalPractice?: number;
  totalPracticeCompleted?: number;
  listPractices?: PracticeRecord[];
}>;

export type PregnancyPracticeProgress = Sent<{
  course?: {banner?: string; name?: string};
  progress?: PracticeGroupProgress[];
}>;

/** The pregnancy course as the pregnancy assistant knows it. */
export type AssistantCourse = Sent<{
  id?: number;
  name?: string;
  /** A code of COURSE_TYPE. */
  type?: number;
  /** A code of PRACTICE_COURSE_STATUS. */
  status?: number;
  practices?: PracticeRecord[];
  userPracticeToday?: number;
}> & {pregnancyInfo?: PregnancyInfo | null};

export type SubFolder = Sent<{
  id?: number;
  name?: string;
  image?: string;
  countItem?: number;
  countItemCompleted?: number;
  /** Its place among the practices, from 1. */
  position?: number;
}>;

export type PracticeFolderRecord = Sent<{
  name?: string;
  practices?: PracticeRecord[];
  children?: SubFolder[];
}>;

type SalesBanner = {image?: string; urlLandingPage?: string};

/** What the page that sells a course shows. */
export type CourseSalesInfo = Sent<{
  course?: {
    id?: number;
    name?: string;
    ecom_product_id?: number;
    sub_cta_url?: string;
    main_cta_url?: string;
  };
  desc?: string;
  trailer?: string;
  /** The web page to which a locked practice leads. */
  practiceConversionURL?: string;
  heroBanner?: SalesBanner[];
  secondBanner?: SalesBanner[];
}>;
