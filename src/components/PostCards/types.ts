// What the blocks read of the service's records. Any field may be missing.
import type {ListTraits} from '@/analytics';

export type Id = number | string;

export type Topic = {id: number; name: string};

export type CommentRecord = {
  id: Id;
  user?: {id?: Id; name?: string; avatar?: string | null; type?: number} | null;
  /** With mention markup. */
  content?: string | null;
  image?: string | null;
  /** Only of a comment that this user has just written: true while it is being sent. */
  isDisabled?: boolean;
};

export type AdRecord = {
  id?: Id;
  content?: string;
  action?: string;
  /** A code of ADS_TYPE. */
  targetType?: number;
  targetId?: number;
  url?: string;
};

export type SponsoredPost = {
  id?: Id;
  title?: string;
  topics?: readonly Topic[] | null;
  user?: {name?: string} | null;
  source?: string;
  ads?: AdRecord | null;
};

/** The lesson, practice or exercise that a question was asked from. */
export type QuestionOrigin = {
  courseId?: number;
  /** The course's id in the service's own numbering. */
  courseVemaloId?: number;
  unitId?: number;
  title?: string;
  desc?: string;
  image?: string;
  exerciseId?: number;
  exerciseType?: number;
};

/** Where the card stands, and what it holds. */
export type CardTraits = ListTraits & Record<string, unknown>;
