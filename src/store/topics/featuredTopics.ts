// The topics that users are invited to follow.

import {get, getRequestUrl, url} from '@/api';
import {hearing} from '@/api/follows';
import type {Sent} from '@/api/records';
import type {AppDispatch} from '..';
import {createListSlice, type PageCallbacks} from './listSlice';

export type FeaturedTopicRecord = Sent<{
  id: number;
  name?: string;
  /** Empty when the topic belongs to no brand. */
  brand?: {name?: string};
  subImages?: {bigger?: string};
  countMembers?: number;
  countPosts?: number;
  /** 1 when the signed-in user follows the topic. */
  isUserLiked?: number;
}>;

/**
 * The name is both the field of the state and the field of the success action. All requests made
 * through this one `list` share its counter, so a newer one makes the older ones stale.
 */
const list = createListSlice<'topicFeatureData', FeaturedTopicRecord>('topicFeatureData', {
  load: 'LOADING_GROUP_FEATURE',
  refresh: 'REFRESH_GROUP_FEATURE',
  loadMore: 'LOAD_MORE_GROUP_FEATURE_DATA',
  success: 'LOAD_GROUP_FEATURE_DATA_SUCCESS',
  error: 'LOAD_GROUP_FEATURE_DATA_ERROR',
});

export const topicFeature = list.reducer;
export const {loadData, refreshData, loadMoreData, loadDataSuccess, loadDataError} = list.actions;

/**
 * `isLoadMore` alone decides whether the page is appended or replaces the list; the start action
 * looks at `isRefresh` first. `onError` is also called when a newer request has overtaken this
 * one.
 */
export const loadTopicFeatureData =
  (
    offset = 0,
    limit = 20,
    isRefresh = false,
    isLoadMore = false,
    onSuccess?: PageCallbacks<FeaturedTopicRecord>['onSuccess'],
    onError?: () => void,
  ) =>
  (dispatch: AppDispatch) =>
    list.readPage(dispatch, {
      start: isRefresh ? refreshData() : isLoadMore ? loadMoreData() : loadData(),
      isLoadMore,
      // A function, so that the request goes out only after `readPage` has numbered it and
      // dispatched the start action.
      send: () => hearing('topic', get(getRequestUrl(url.topicFeature, null, {limit, offset}))),
      onSuccess,
      onError,
    });
