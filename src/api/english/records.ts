// The practices and the statistics of an English course, as the service sends them.
import type {Id, Sent} from '../records';

/** A picture and a video that show how the mouth forms a text. */
type MouthShape = {mouthShapeImage?: string | null; mouthShapeVideo?: string | null};

/** The form of `content` depends on the type of the practice. */
export type EnglishPractice<Content> = MouthShape & {content?: Content | null};

export type VocabularyCard = MouthShape &
  Sent<{
    word?: string;
    wordImage?: string;
    wordPhonetic?: string;
    meaningShort?: string;
    meaningLong?: string;
    meaningExampleText?: string;
  }>;

/** A WebVTT file. The language is "en-US" or "vi-VN". */
export type SubtitleSource = {url: string; language: string};

export type ListenAndRepeatContent = Sent<{
  video?: string;
  /** The one track of a speak-along practice. */
  subtitle?: SubtitleSource;
  /** The tracks of a listening practice. */
  subtitles?: SubtitleSource[];
}>;

export type SentLine = MouthShape &
  Sent<{
    messageText?: string;
    messageTranslated?: string;
    messageAudio?: string;
    subjectId?: Id;
    /** The learner must speak this line. */
    isQuestion?: boolean;
    /** The prompt that she sees meanwhile. */
    askProblem?: string;
  }>;

/** `isYou` marks the learner's own part. */
export type DialogueSubject = Sent<{avatar?: string; isYou?: boolean}>;

export type ConversationContent = {
  dialogue?: SentLine[] | null;
  subjects?: Record<Id, DialogueSubject | null> | null;
};

export type PracticeCounts = Sent<{totalPractice?: number; totalPracticeCompleted?: number}>;

/** A skill, and how many of the practices that serve it are done. */
export type BenefitProgress = PracticeCounts & Sent<{name?: string; image?: string}>;

export type EnglishLessonProgress = PracticeCounts &
  Sent<{id?: number; name?: string; image?: {bigger_url?: string}[]}>;

export type EnglishUnitProgress = PracticeCounts &
  Sent<{id?: number; name?: string; lessons?: EnglishLessonProgress[]}>;

export type EnglishPracticeProgress = Sent<{
  /** A code of PRACTICE_COURSE_STATUS. */
  status?: number;
  course?: {name?: string; banner?: string};
  progress?: {
    benefits?: BenefitProgress[];
    units?: EnglishUnitProgress[];
    current?: {unitId?: number};
  };
}>;
