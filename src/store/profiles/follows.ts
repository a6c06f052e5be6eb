// Loads the signed-in user's followers, and the people and topics that she follows.
import type {UnknownAction} from '@reduxjs/toolkit';
import {type ApiResponse, get, getRequestUrl, url} from '@/api';
import {hearing} from '@/api/follows';
import type {FollowListUser} from '@/api/profiles/records';
import {fetchFollowers, fetchFollowing} from '@/api/profiles/requests';
import {listOf} from '@/api/records';
import type {AppDispatch} from '..';
import {askWorker} from '../askWorker';
import {
  FOLLOWING_SUCCESS,
  loadDataError,
  loadDataSuccess,
  loadingFollowedTopicData,
  refreshFollowedTopicData,
  type TopicListRecord,
} from './slices';

type OnList<Item> = (list: Item[]) => void;

/**
 * `failure` is a ready action, as it carries nothing of the answer, while `success` is made from
 * the list.
 */
type ListRead<Item> = {
  send: () => Promise<ApiResponse<Item[]>>;
  onSuccess?: OnList<Item>;
  onError?: () => void;
  success: (list: Item[]) => UnknownAction;
  failure: UnknownAction;
};

/**
 * Makes a thunk that calls the screen back first and dispatches second.
 */
const readList =
  <Item>({send, onSuccess, onError, success, failure}: ListRead<Item>) =>
  async (dispatch: AppDispatch) => {
    // A failed request becomes undefined and so takes the same path as a refusal.
    const answer = await send().catch(() => undefined);
    if (answer?.status === 1) {
      const list = listOf(answer.data);
      onSuccess?.(list);
      dispatch(success(list));
    } else {
      onError?.();
      dispatch(failure);
    }
  };

/**
 * As the last parameter has a default, `pageOfPeople` can use this load too, though it passes only
 * four arguments.
 */
export const loadListFollowingUserData = (
  offset: number,
  limit: number,
  onSuccess?: OnList<FollowListUser>,
  onError?: () => void,
  inputshowExpert = true,
) =>
  readList({
    send: () => fetchFollowing(offset, limit, inputshowExpert),
    onSuccess,
    onError,
    // Offset and limit travel with the page so that `followingUsers` can place it: offset 20 and
    // limit 10 replace places 20 to 29.
    success: data => ({type: FOLLOWING_SUCCESS, data, offset, limit}),
    failure: {type: 'LOAD_USER_LIST_FOLLOWING_DATA_ERROR'},
  });

export const loadListFollowerData = (
  offset: number,
  limit: number,
  onSuccess?: OnList<FollowListUser>,
  onError?: () => void,
) =>
  readList({
    send: () => fetchFollowers(offset, limit),
    onSuccess,
    onError,
    // Followers are not kept in the store. The list goes to `onSuccess` alone, so a caller without
    // one gets nothing.
    success: () => ({type: 'LOAD_USER_LIST_FOLLOWER_DATA_SUCCESS'}),
    failure: {type: 'LOAD_USER_LIST_FOLLOWER_DATA_ERROR'},
  });

/** One of the two loads above as a promise. */
export const pageOfPeople =
  (load: typeof loadListFollowerData, {offset, limit}: {offset: number; limit: number}) =>
  (dispatch: AppDispatch) =>
    askWorker<FollowListUser[]>(({callbackSuccess, callbackError}) =>
      dispatch(load(offset, limit, callbackSuccess, callbackError)),
    );

/**
 * `isRefresh` changes only which flag is raised in `topicFollowed`, not what is asked. The success
 * and the error each lower both flags.
 */
export const loadFollowedTopicData =
  (isRefresh = false, onSuccess?: OnList<TopicListRecord>, onError?: () => void) =>
  (dispatch: AppDispatch) => {
    dispatch(isRefresh ? refreshFollowedTopicData() : loadingFollowedTopicData());
    // The promise is returned so that a caller can wait until the read has ended.
    return dispatch(
      readList<TopicListRecord>({
        send: () => hearing('topic', get(getRequestUrl(url.topicFollowed))),
        onSuccess,
        onError,
        success: loadDataSuccess,
        failure: loadDataError(),
      }),
    );
  };
