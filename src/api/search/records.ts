// What the search finds, and what it can be narrowed by.
import type {PostRecord} from '../posts/records';
import type {Sent} from '../records';

/** The topic that a search is made in. One without `isParent` is a child topic. */
export type SearchTopic = {id: number; name?: string; isParent?: number};

export type SuggestedTopic = Sent<{
  id: number;
  name?: string;
  image?: string;
  description?: string;
}>;

export type FilterTopic = Sent<{id: number; name?: string; images?: {bigger?: string}}>;

export type FilterStage = Sent<{
  id: number;
  name?: string;
  /** The heading over its values. */
  label?: string;
  values?: {id: number; name?: string}[];
}>;

export type FilterSource = Sent<{id: number; source?: string}>;

export type PostFilterSet = Sent<{
  topics?: FilterTopic[];
  stages?: FilterStage[];
  sources?: FilterSource[];
}>;

export type PostFilters = {
  topicIds?: number[];
  stageId?: number;
  valueIds?: number[];
  sourceId?: number;
};

export type FoundPosts = {posts?: PostRecord[] | null; total?: number | null};

export type FoundUser = Sent<{
  id: number;
  name?: string;
  avatar?: string;
  type?: number;
  isFollow?: number;
  statistic?: {numberQuestion?: number; numberFollower?: number};
}>;

export type FoundTopic = Sent<{
  id?: number;
  name?: string;
  /** Empty for an ordinary topic. */
  brand?: {name?: string};
  subImages?: {bigger?: string};
  countMembers?: number;
  countPosts?: number;
  /** 1 when the signed-in user follows the topic. */
  isUserLike?: number;
}>;
