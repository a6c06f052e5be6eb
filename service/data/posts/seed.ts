import type {ClipName} from '../clips';
import type {TopicName} from '../topics';

export type SeedComment = [by: number, text: string, replies?: [by: number, text: string][]];

/** A post as it is written down here; `postRecords.ts` makes the full record of it. */
export type Seed = {
  by: number;
  topic: TopicName;
  kind: 'question' | 'article' | 'confide' | 'review';
  title?: string;
  text: string;
  /** What cards show of a post whose text is markdown. */
  summary?: string;
  /** Each photo names the small pictures it is made of, joined by "+". */
  photos?: string[];
  /** Lie on the first photo, so many points from its corner; the codes are those of TAG_TYPE_MAP. */
  tags?: {type: number; id: number; name: string; x: number; y: number}[];
  clip?: ClipName;
  products?: number[];
  /** Paths of web pages that the post recommends. */
  links?: string[];
  /** What a question was asked from. */
  origin?: {
    type: 'lesson' | 'practice' | 'exercise_item';
    id: number;
    title: string;
    desc: string;
    icons: string;
    /** Where the item is found. */
    inCourse?: {courseId: number} & (
      | {exerciseId: number; exerciseType: number}
      | {courseVemaloId: number; unitId: number}
    );
  };
  /** Only its course shows it: no feed, topic or profile. */
  isInCourse?: boolean;
  /** Only the page of its product lists it. */
  isOnProductPage?: boolean;
  /** How long ago. */
  hours: number;
  likes: number;
  comments?: SeedComment[];
};
