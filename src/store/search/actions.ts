// Action creators of the search. No slice keeps the answers: they go to the screen that asked.
import type {CommissionProductRecord} from '@/api/composer/records';
import type {FoundPosts, FoundUser, PostFilterSet, SuggestedTopic} from '@/api/search/records';
import type {
  Page,
  PostSearch,
  SuggestionSearch,
  TextSearch,
  UserSearch,
} from '@/api/search/requests';
import {requestAction} from '../requestWorker';

/**
 * The first type is what `callbackSuccess` takes, the second what the request sends;
 * `requestAction` adds the callbacks and derives the `_SUCCESS` and `_ERROR` types from the one
 * given.
 */
export const getSuggestTopicForSearch = requestAction<SuggestedTopic[], SuggestionSearch>(
  'SEARCH/GET_SUGGEST_CHILD_TOPIC_FOR_SEARCH',
);
export const getHighlightTopicForSearch = requestAction<SuggestedTopic[], Page>(
  'SEARCH/GET_SUGGEST_HOT_TOPIC_FOR_SEARCH',
);
export const getSearchPostFilter = requestAction<PostFilterSet, {search: string}>(
  'SEARCH/GET_SEARCH_POST_FILTER',
);
/**
 * Yields the same kind of filters as `getSearchPostFilter`, but has its own type and watcher, so
 * neither request replaces the other.
 */
export const getSearchPostFilterByTopicId = requestAction<PostFilterSet, {topicId: number}>(
  'SEARCH/GET_SEARCH_POST_FILTER_BY_TOPIC_ID',
);
export const getSearchPosts = requestAction<FoundPosts, PostSearch>('SEARCH/GET_SEARCH_POSTS');
export const getSearchUsers = requestAction<FoundUser[], UserSearch>('SEARCH/GET_SEARCH_USERS');
/**
 * Undefined is allowed because the worker hands over missing data as it is, without an empty list
 * in its place.
 */
export const getSearchProductsWithCommission = requestAction<
  CommissionProductRecord[] | undefined,
  TextSearch
>('SEARCH/GET_SEARCH_PRODUCTS_WITH_COMMISSION');
