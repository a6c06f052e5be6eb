// What the service sends about the trial of a course.
import type {Sent} from '../records';

export type TrialExercise = Sent<{
  id: number;
  /** A code of EXERCISE. */
  type?: number;
  title?: string;
  description?: string;
  thumbnail?: string;
  /** Anything but "image" marks a video. */
  thumbnailType?: string;
  /** 1 once the user has completed the exercise. */
  status?: number;
  /** The user is to take this exercise next. */
  isActive?: boolean;
  /** Only the read of one exercise names it. */
  nextExercise?: {id?: number; type?: number};
}>;

type SurveyChoice = Sent<{id: number; title?: string; image?: string}>;

export type SurveyQuestionRecord = Sent<{
  id: number;
  title?: string;
  /** "image", "video" or "hls". */
  mediaType?: string;
  media?: string;
}> & {
  /** A question without choices is answered with a text. */
  choices?: SurveyChoice[] | null;
};

export type LessonContent = Sent<{
  media?: string;
  /** "video" and "hls" play; anything else is a picture. */
  mediaType?: string;
  /** Markdown. */
  content?: string;
}>;

export type DoctorLink = Sent<{link?: string}>;

export type TrialExerciseDetail = {
  exercise?: TrialExercise | null;
  /** The exercise's type tells which of these it is. A game has none. */
  content?: SurveyQuestionRecord[] | LessonContent | DoctorLink | null;
};

/** `answer` is the id of a choice, or a typed text. */
export type SurveyAnswer = {surveyQuestionId: number; answer: number | string};

/** A survey sends its answers, a lesson the question to the expert, and a game the empty text. */
export type DataAnswer = SurveyAnswer[] | string;

export type CourseBanner = Sent<{image?: string; urlLandingPage?: string}>;

export type CourseInfoRecord = {
  heroBanner?: CourseBanner[] | null;
  secondBanner?: CourseBanner[] | null;
};

export type LessonGroupRecord = Sent<{title?: string; practices?: {id: number; name?: string}[]}>;
