// Asks the service about topics and their posts.
import {type ApiResponse, get, getRequestUrl, url} from '@/api';
import type {AdPlacement} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts/records';
import {request} from '@/api/request';
import {reasonOf, serviceWorker} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';
import * as types from './actionTypes';

/** The service counts the places of sponsored posts in pages of this size. */
const PAGE_SIZE = 20;

/**
 * An accepted answer without a list counts as an empty one. The error action carries no reason,
 * and `tell` does nothing, so the outcome shows in the store alone.
 */
const loadTrendingTopic = serviceWorker({
  send: () => request<ApiResponse<actions.Topic[]>>(getRequestUrl(url.topicTrending)),
  tell: () => {},
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.loadTrendingTopicsSuccess(outcome.answer.data ?? [])
      : actions.loadTrendingTopicsError(),
});

const getDataTopicHighlight = serviceWorker({
  send: ({id, offset, limit, courseId}: ReturnType<typeof actions.loadDataTopicHighlight>) => {
    // A falsy `courseId` spreads to nothing, so `getAds` goes along only with a course: offset 0,
    // limit 10 and course 5 give `{offset: 0, limit: 10, courseId: 5, getAds: 1}`, without the
    // course just the first two.
    const query = {offset, limit, ...(courseId && {courseId, getAds: 1})};
    const address = getRequestUrl(url.topic, {parentId: id, action: url.postHightLight}, query);
    return request<ApiResponse<PostRecord[]>>(address);
  },
  // The posts reach the caller through this callback; the success action below carries none.
  tell: ({callbackSuccess, callbackError}, outcome) => {
    if (outcome.type === 'accepted') callbackSuccess?.(outcome.answer.data ?? []);
    else callbackError?.(reasonOf(outcome));
  },
  conclude: ({type}) =>
    type === 'accepted'
      ? actions.loadDataTopicHighlightSuccess()
      : actions.loadDataTopicHighlightError(),
});

const getTopicInfo = serviceWorker({
  async send({payload: {topicId}}: ReturnType<typeof actions.getTopicProfileInfo.request>) {
    const filterPath = {parentId: topicId, partial: 'parent', action: 'filter'};
    // Both run at once, and a rejection of either rejects the whole. Of the two answers only the
    // topic's status is looked at; a filter answer without data becomes null filters.
    const [topic, filters] = await Promise.all([
      get(getRequestUrl(url.topic, {parentId: topicId})),
      get(getRequestUrl(url.topics, filterPath)),
    ]);
    // The topic's answer goes on unchanged, so that its reason can still be told, and the filters
    // are dropped.
    if (topic?.status !== 1) return topic as ApiResponse<actions.TopicInfo>;
    return {
      ...topic,
      data: {topicInfo: topic.data ?? null, topicFilters: filters?.data ?? null},
    };
  },
  tell: ({payload}, outcome) => {
    if (outcome.type !== 'accepted') return payload.callbackError?.(reasonOf(outcome));
    const {topicInfo, topicFilters} = outcome.answer.data as actions.TopicInfo;
    payload.callbackSuccess?.(topicInfo, topicFilters);
  },
  conclude: outcome => {
    const {success, failure} = actions.getTopicProfileInfo;
    if (outcome.type === 'accepted') return success(outcome.answer.data as actions.TopicInfo);
    // The store gets the whole refused answer, while the callback above gets what `reasonOf` makes
    // of it.
    return failure(outcome.type === 'refused' ? outcome.answer : outcome.error);
  },
});

/** Puts each sponsored post in its place of the page. */
function withAds(posts: PostRecord[], ads: unknown, offset: number) {
  // `offset` is a page number and `position` counts over the whole list: position 23 on page 1
  // gives 23 - 1 * 20 = index 3. Each insertion moves the later posts down, so the order of the
  // ads matters, and an index past the end appends. The copy leaves the caller's array as it was.
  const mixed = [...posts];
  for (const {position, post} of Array.isArray(ads) ? (ads as AdPlacement[]) : []) {
    if (post) mixed.splice((position ?? 0) - offset * PAGE_SIZE, 0, post);
  }
  return mixed;
}

const getTopicTab = serviceWorker({
  async send({payload}: ReturnType<typeof actions.getTopicProfileTabData.request>) {
    const {topicId, relative, offset = 0, limit, filters} = payload;
    const postPath = {parentId: topicId, partial: relative, action: 'post'};
    const adPath = {partial: url.topics, subId: topicId};
    // The ads are asked for with the fixed page size, which `withAds` reckons with, whatever
    // `limit` the posts have. An ad answer without a list leaves the posts unmixed, but a
    // rejection of either request fails the tab.
    const [posts, ads] = await Promise.all([
      request<ApiResponse<PostRecord[]>>(
        getRequestUrl(url.topics, postPath, {offset, limit, ...filters}),
      ),
      request(
        getRequestUrl(url.ads, adPath, {offset, limit: PAGE_SIZE}),
        'GET',
        undefined,
        {},
        true,
      ),
    ]);
    if (posts?.status !== 1) return posts;
    return {...posts, data: withAds(posts.data ?? [], ads?.data, offset)};
  },
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data ?? []);
    else payload.callbackError?.(reasonOfTab(outcome));
  },
  conclude: outcome => {
    const {success, failure} = actions.getTopicProfileTabData;
    return outcome.type === 'accepted'
      ? success(outcome.answer.data ?? [])
      : failure(reasonOfTab(outcome));
  },
});

/** Here a refusal without a message stays without one. */
const reasonOfTab = (outcome: Parameters<typeof reasonOf>[0]) =>
  outcome.type === 'refused' ? outcome.answer?.msg : outcome.error;

export const topicWorkers = {
  watchUserLoadTrendingTopics: on(types.LOAD_TRENDING_TOPICS, loadTrendingTopic),
  watchGetDataTopicHighlight: on(types.LOAD_DATA_TOPIC_HIGHLIGHT, getDataTopicHighlight),
  watchGetDataTopicInfo: on(types.LOAD_DATA_TOPIC_INFO, getTopicInfo),
  watchGetDataTopicTab: on(types.LOAD_DATA_TOPIC_TAB, getTopicTab),
} satisfies Workers;
