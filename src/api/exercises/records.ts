// Questions of exercises and tests, as the service sends them. Any field but the id may be missing.
import type {CONTEXT_TYPE, EXPLAIN_TYPE, RESOURCE_TYPE} from '@/config/constants/practices';
import type {SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import type {CourseLessonRecord} from '../courses/records';
import type {Sent} from '../records';

type CodeOf<Table> = Table[keyof Table];
type ContextCode = typeof CONTEXT_TYPE;

/** A word to learn. */
export type FlashCard = Sent<{
  term?: string;
  phonetic?: string;
  meaningShort?: string;
  meaningLong?: string;
  image?: string;
  /** Takes the place of the image. */
  video?: string;
  audio?: string;
}>;

/** What is read, looked at or listened to before answering. */
export type QuestionContext =
  | {
      /** The content is the text, or the address of the picture, video or sound. */
      type: ContextCode['text' | 'image' | 'video' | 'audio'];
      content?: string | null;
    }
  | {type: ContextCode['multiple']; content?: QuestionContext[] | null}
  | {type: ContextCode['flashCard']; content?: FlashCard | null};

/** The content is the text, or the address of the picture, video or sound. */
export type ExplanationItem = Sent<{type?: CodeOf<typeof EXPLAIN_TYPE>; content?: string}>;

export type ExerciseQuestion = Sent<{
  id: number;
  type?: CodeOf<typeof RESOURCE_TYPE>;
  /** What is to be done. */
  problem?: string;
  formatSolution?: {
    /** Texts, or the addresses of pictures. */
    choices?: string[];
    answer?: string;
    /** To be put in order. */
    words?: string[];
    explanation?: ExplanationItem[];
    mouthShapeImage?: string;
    mouthShapeVideo?: string;
  };
}> & {context?: QuestionContext | null};

export type ExerciseRecord = Sent<{
  id?: number;
  name?: string;
  /** A code of EXERCISE_TYPE. */
  type?: number;
  /** In minutes. */
  timeLimit?: number;
  /** Only in lists: the ids of the user's attempts. The first one is the result to show. */
  logs?: number[];
}> & {items?: ExerciseQuestion[] | null};

export type LessonExercises = Sent<{id?: number; post?: {title?: string}}> & {
  exercises?: ExerciseRecord[] | null;
};

export type UnitExercises = Sent<{id?: number; name?: string}> & {
  lessons?: LessonExercises[] | null;
  exercises?: ExerciseRecord[] | null;
};

/** All exercises of a course; `exercises` are those at its end. */
export type CourseExerciseTree = {
  units?: UnitExercises[] | null;
  lessons?: LessonExercises[] | null;
  exercises?: ExerciseRecord[] | null;
};

export type ExerciseAnswer = {
  /** The question's id. */
  id: number;
  /** The choice, the ordered words, the written text or the recognised speech. */
  submit?: string | null;
  voiceResponse?: SpeechScoreResult | null;
};

/** One attempt at an exercise or a test. */
export type ExerciseLogRecord = Sent<{
  id?: number;
  passed?: boolean;
  amountCorrect?: number;
  amountWrong?: number;
  amountEmpty?: number;
  amountQuestion?: number;
  /** In seconds. */
  duration?: number;
  exercise?: {
    timeLimit?: number;
    /** What the exercise belongs to. */
    exercisable?: {
      type?: 'course' | 'unit' | 'lesson';
      id?: number;
      unitId?: number;
      courseId?: number;
    };
  };
}> & {detail?: ExerciseAnswer[] | null};

export type TestLeaderboard = Sent<{
  top?: {id?: number; name?: string; avatar?: string; score?: number}[];
  /** The rank counts from 0. */
  myPosition?: {rank?: number; score?: number};
}>;

/** The place of an exercise in its course, as events report it: "0" where a level doesn't apply. */
export type ExerciseContainerInfo = {lessonId: string; unitId: string; courseId: string};

type Tally = {total?: number; done?: number};

/** How much of a course, a unit or a lesson the user has done. */
export type ExerciseStatistic = Sent<{exercise?: Tally; test?: Tally}>;

/** One page of a lesson in a school subject. */
export type LessonPractice = Sent<{
  id?: number;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  name?: string;
  /** The page of an article with audio. */
  url?: string;
  content?: {exerciseId?: number};
  practicable?: {data?: {unitId?: number}};
}>;

/** The lesson whose video a knowledge practice plays. */
export type PracticeLessonRecord = CourseLessonRecord &
  Sent<{
    post?: {video?: {id?: number}};
    course?: {id?: number; name?: string; banner?: string; vemaloId?: number};
  }>;
