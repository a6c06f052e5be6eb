import type {ClipName} from '../clips';
import type {TopicName} from '../topics';

/** A post as it is written down here; the feed makes the full record of it. */
export type Seed = {
  by: number;
  topic: TopicName;
  kind: 'question' | 'article' | 'confide' | 'review';
  title?: string;
  text: string;
  /** Each photo names the small pictures it is made of, joined by "+". */
  photos?: string[];
  clip?: ClipName;
  products?: number[];
  /** How long ago. */
  hours: number;
  likes: number;
  comments?: [by: number, text: string][];
};
