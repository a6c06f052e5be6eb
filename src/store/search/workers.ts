// Sends searches to the service. Only the latest search of each kind is answered.
import {
  fetchFiltersOfText,
  fetchFiltersOfTopic,
  fetchHighlightedTopics,
  fetchProductsWithCommission,
  fetchSuggestedTopics,
  searchPosts,
  searchUsers,
} from '@/api/search/requests';
import {dataOr, requestWorker} from '../requestWorker';
import type {Workers} from '../workers';
import {
  getHighlightTopicForSearch,
  getSearchPostFilter,
  getSearchPostFilterByTopicId,
  getSearchPosts,
  getSearchProductsWithCommission,
  getSearchUsers,
  getSuggestTopicForSearch,
} from './actions';

/**
 * For answers that are lists: missing data becomes `[]`, where the default of `requestWorker`
 * would give the screen `{}`.
 */
const AS_LIST = {open: dataOr([])};

/**
 * Each fetch function receives the fields of its action without the callbacks. Every kind of
 * search has its own watcher, so a search for users doesn't cut off one for posts. The product
 * search differs twice: missing data stays undefined, and with `tellsReason` off its
 * `callbackError` gets undefined as the reason, though still with `isRefusal`.
 */
export const searchWorkers = {
  watchGetSearchSuggestChildTopics: requestWorker(
    getSuggestTopicForSearch,
    fetchSuggestedTopics,
    AS_LIST,
  ),
  watchGetSearchSuggestHighlightTopics: requestWorker(
    getHighlightTopicForSearch,
    fetchHighlightedTopics,
    AS_LIST,
  ),
  watchGetSearchPostFilter: requestWorker(getSearchPostFilter, fetchFiltersOfText),
  watchGetSearchPostFilterByTopicId: requestWorker(
    getSearchPostFilterByTopicId,
    fetchFiltersOfTopic,
  ),
  watchGetSearchPosts: requestWorker(getSearchPosts, searchPosts),
  watchGetSearchUsers: requestWorker(getSearchUsers, searchUsers, AS_LIST),
  watchGetSearchProducts: requestWorker(
    getSearchProductsWithCommission,
    fetchProductsWithCommission,
    {open: dataOr(undefined), tellsReason: false},
  ),
} satisfies Workers;
