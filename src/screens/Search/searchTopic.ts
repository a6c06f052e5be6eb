import type {SearchTopic} from '@/api/search/records';
import {isNullOrEmpty} from '@/utils/validators';

/** A child topic has no topics under it: there is nothing to suggest, and it filters the posts. */
export const isChildTopic = (topic?: SearchTopic | null): topic is SearchTopic =>
  !isNullOrEmpty(topic) && !topic?.isParent;
