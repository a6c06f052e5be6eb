// A topic of the community; the service calls it a club.
import type {Sent} from '../records';

export type TopicRecord = Sent<{
  name?: string;
  image?: string;
  coverImage?: string;
  description?: string;
  countPost?: number;
  countMembers?: number;
  /** 1 when the signed-in user follows the topic. */
  isUserLiked?: number;
}>;
