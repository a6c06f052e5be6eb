// The people that users are invited to follow, each with a few posts.

import {get, getRequestUrl, url} from '@/api';
import {hearing} from '@/api/follows';
import type {PostRecord} from '@/api/posts/records';
import type {Sent} from '@/api/records';
import {request} from '@/api/request';
import type {AppDispatch} from '..';
import {createListSlice, type PageCallbacks} from './listSlice';

export type SuggestedUserRecord = Sent<{
  id: number;
  name?: string;
  avatar?: string;
  /** 1 when the signed-in user follows this one. */
  isFollow?: number;
  /** The same, as the suggestions of a profile name it. */
  isFollowed?: number;
  statistic?: {numberQuestion?: number; numberFollower?: number};
}> & {posts?: PostRecord[] | null};

const list = createListSlice<'data', SuggestedUserRecord>('data', {
  load: 'LOADING_SUGGEST_USER',
  refresh: 'REFRESH_SUGGEST_USER',
  loadMore: 'LOAD_MORE_SUGGEST_USER',
  success: 'LOAD_SUGGEST_USER_DATA_SUCCESS',
  error: 'LOAD_SUGGEST_USER_DATA_ERROR',
});

export const suggestUsers = list.reducer;
export const {loadData, refreshData, loadMoreData, loadDataSuccess, loadDataError} = list.actions;

/** Mind the order of the flags: that of the topics is the other way round. */
export const loadSuggestUser =
  (
    offset = 0,
    limit = 10,
    isLoadMore = false,
    isRefresh = false,
    onSuccess?: PageCallbacks<SuggestedUserRecord>['onSuccess'],
    onError?: () => void,
    limitPost = 6,
  ) =>
  (dispatch: AppDispatch) =>
    list.readPage(dispatch, {
      start: isLoadMore ? loadMoreData() : isRefresh ? refreshData() : loadData(),
      isLoadMore,
      send: () =>
        hearing('user', get(getRequestUrl(url.suggestUser, null, {limit, offset, limitPost}))),
      onSuccess,
      onError,
    });

/** A few people for the lists of a profile. */
export const loadRecommendUser =
  (offset = 0, limit = 10, limitPost = 1) =>
  (dispatch: AppDispatch) =>
    list.readPage(dispatch, {
      start: loadData(),
      send: () =>
        hearing('user', request(getRequestUrl(url.suggestUser, null, {limit, offset, limitPost}))),
    });
