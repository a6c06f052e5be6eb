// The calls of the search.
import {get} from '../client';
import type {CommissionProductRecord} from '../composer/records';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {hearing} from '../follows';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {
  FoundPosts,
  FoundTopic,
  FoundUser,
  PostFilterSet,
  PostFilters,
  SuggestedTopic,
} from './records';

export type Page = {offset: number; limit: number};
export type TextSearch = Page & {search: string};
export type SuggestionSearch = TextSearch & {topicId?: number};
/**
 * `searchPosts` splits this again: the text and the page go into the address, the filters into the
 * body.
 */
export type PostSearch = TextSearch & PostFilters;
/** The `type` "oa" finds only experts. */
export type UserSearch = Page & {userName: string; type?: string};

/**
 * Topic 0, which is also the default, stands for no topic, and `topicId` is then left out of the
 * query.
 */
export const fetchSuggestedTopics = ({limit, offset, search, topicId = 0}: SuggestionSearch) =>
  request<ApiResponse<SuggestedTopic[]>>(
    getRequestUrl(
      url.search,
      {partial: 'topicChildSuggest'},
      {limit, offset, search, ...(topicId > 0 && {topicId})},
    ),
  );

export const fetchHighlightedTopics = ({limit, offset}: Page) =>
  request<ApiResponse<SuggestedTopic[]>>(
    getRequestUrl(url.search, {partial: 'topicChildHot'}, {limit, offset}),
  );

/**
 * Sent as a POST, yet the text travels in the query and no body is passed.
 */
export const fetchFiltersOfText = ({search}: {search: string}) =>
  request<ApiResponse<PostFilterSet>>(
    getRequestUrl(url.post, {partial: url.searchFilter}, {search}),
    'POST',
  );

/**
 * Gives the same kind of filter set as for a text, but the topic is named in the path.
 */
export const fetchFiltersOfTopic = ({topicId}: {topicId: number}) =>
  request<ApiResponse<PostFilterSet>>(
    getRequestUrl(url.topics, {parentId: topicId, partial: 'parent/filter'}),
  );

/** Only the filters that are set. A source may have the id 0; a stage may not. */
const bodyOf = ({topicIds, stageId = -1, valueIds, sourceId = -1}: PostFilters) => ({
  ...(!!topicIds?.length && {topicIds}),
  ...(stageId > 0 && {stage: stageId}),
  ...(!!valueIds?.length && {value: valueIds}),
  ...(sourceId >= 0 && {source: sourceId}),
});

/**
 * What remains beside the text and the page goes to `bodyOf`, which picks the filters it knows and
 * renames some of them. With `topicIds: []`, `stageId: 0` and `sourceId: 0` the body is `{source:
 * 0}`; without filters it is an empty object. A new filter has to be added to `bodyOf` too, or it
 * is dropped without an error.
 */
export const searchPosts = ({search, offset, limit, ...filters}: PostSearch) =>
  request<ApiResponse<FoundPosts>>(
    getRequestUrl(url.post, {partial: url.search}, {search, offset, limit}),
    'POST',
    bodyOf(filters),
  );

/**
 * `hearing` is handed the promise of the request, not its answer. An empty `type` is left out, so
 * the search isn't narrowed.
 */
export const searchUsers = ({userName, offset, limit, type}: UserSearch) =>
  hearing(
    'user',
    request<ApiResponse<FoundUser[]>>(
      getRequestUrl(url.searchAllUser, null, {userName, offset, limit, ...(type && {type})}),
    ),
  );

export const searchTopics = ({limit, offset, search}: TextSearch) =>
  hearing(
    'topic',
    get<ApiResponse<FoundTopic[]>>(getRequestUrl(url.searchClub, null, {limit, offset, search})),
  );

/** The service wants a blank in place of an empty text. */
export const fetchProductsWithCommission = ({search, ...page}: TextSearch) =>
  request<ApiResponse<CommissionProductRecord[]>>(
    getRequestUrl(url.searchProductWithCommissionRate, null, {search: search || ' ', ...page}),
  );
