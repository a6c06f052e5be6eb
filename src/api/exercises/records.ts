// Questions of exercises and tests, as the service sends them. Any field but the id may be missing.
import type {CONTEXT_TYPE, EXPLAIN_TYPE, RESOURCE_TYPE} from '@/config/constants/practices';

type CodeOf<Table> = Table[keyof Table];
type ContextCode = typeof CONTEXT_TYPE;

/** A word to learn. */
export type FlashCard = {
  term?: string;
  phonetic?: string;
  meaningShort?: string;
  meaningLong?: string;
  image?: string;
  /** Takes the place of the image. */
  video?: string;
  audio?: string;
};

/** What is read, looked at or listened to before answering. */
export type QuestionContext =
  | {
      /** The content is the text, or the address of the picture, video or sound. */
      type: ContextCode['text' | 'image' | 'video' | 'audio'];
      content?: string | null;
    }
  | {type: ContextCode['multiple']; content?: QuestionContext[] | null}
  | {type: ContextCode['flashCard']; content?: FlashCard | null};

export type ExerciseQuestion = {
  id: number;
  type?: CodeOf<typeof RESOURCE_TYPE>;
  /** What is to be done. */
  problem?: string;
  context?: QuestionContext | null;
  formatSolution?: {
    /** Texts, or the addresses of pictures. */
    choices?: string[];
    answer?: string;
    /** To be put in order. */
    words?: string[];
    /** The content is the text, or the address of the picture, video or sound. */
    explanation?: {type: CodeOf<typeof EXPLAIN_TYPE>; content: string}[];
    mouthShapeImage?: string;
    mouthShapeVideo?: string;
  } | null;
};
