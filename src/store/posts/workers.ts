// Sends what users do with posts.
import {call, put} from 'redux-saga/effects';
import {post, uri} from '@/api';
import {on} from '../workers';
import type {likePost} from './actions';
import {USER_LIKE_POST, USER_LIKE_POST_ERROR, USER_LIKE_POST_SUCCESS} from './actionTypes';

type Like = ReturnType<typeof likePost>['payload'];

/** Runs on when a newer like has replaced its worker, so that whoever asked always hears back. */
async function sendLike({postId, isLike, callback}: Like): Promise<boolean> {
  const answer = await post(uri.postLikes(postId), {isLike: isLike ? 1 : 0}).catch(() => undefined);
  const hasSucceeded = answer?.status === 1;
  callback?.(hasSucceeded);
  return hasSucceeded;
}

function* onLikePost({payload}: ReturnType<typeof likePost>) {
  const hasSucceeded: boolean = yield call(sendLike, payload);
  yield put({type: hasSucceeded ? USER_LIKE_POST_SUCCESS : USER_LIKE_POST_ERROR});
}

export const postWorkers = {
  watchUserLikePost: on(USER_LIKE_POST, onLikePost),
};
