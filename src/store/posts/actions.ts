// Action creators of what users do with posts, comments and topics.

import type {CommentRecord, NewComment} from '@/api/posts/records';
import type {CommentPlace} from '@/api/posts/requests';
import type {Id} from '@/api/records';
import type {Callbacks} from '../serviceCall';
import * as types from './actionTypes';

/** Hears, exactly once, whether the service took the change. */
export type HasSucceeded = (hasSucceeded: boolean) => void;

export const likePost = (postId: Id, isLike: boolean, callback?: HasSucceeded) => ({
  type: types.USER_LIKE_POST,
  payload: {postId, isLike, callback},
});
export const likePostSuccess = () => ({type: types.USER_LIKE_POST_SUCCESS});
export const likePostError = () => ({type: types.USER_LIKE_POST_ERROR});

export const deletePost = (postId: Id, callback?: HasSucceeded) => ({
  type: types.USER_DELETE_POST,
  payload: {postId, callback},
});
export const deletePostSuccess = (postId: Id) => ({type: types.USER_DELETE_POST_SUCCESS, postId});
export const deletePostError = () => ({type: types.USER_DELETE_POST_ERROR});

export const hidePost = (postId: Id, callback?: HasSucceeded) => ({
  type: types.USER_HIDE_POST,
  payload: {postId, callback},
});
export const hidePostSuccess = () => ({type: types.USER_HIDE_POST_SUCCESS});
export const hidePostError = () => ({type: types.USER_HIDE_POST_ERROR});

/** `isLike` is 1 to like and 0 to take it back. */
export const likeComment = (
  commentId: Id,
  postId: Id,
  isLike: number,
  callback?: HasSucceeded,
) => ({type: types.USER_LIKE_COMMENT, payload: {postId, commentId, isLike, callback}});
export const likeCommentSuccess = () => ({type: types.USER_LIKE_COMMENT_SUCCESS});
export const likeCommentError = () => ({type: types.USER_LIKE_COMMENT_ERROR});

/** `place` is where it is looked for when the answer is lost. */
export const deleteComment = (
  commentId: number,
  callbackSuccess?: Callbacks['callbackSuccess'],
  callbackError?: Callbacks['callbackError'],
  place?: CommentPlace,
) => ({
  type: types.USER_DELETE_COMMENT,
  payload: {commentId, callbackSuccess, callbackError, place},
});
export const deleteCommentSuccess = () => ({type: types.USER_DELETE_COMMENT_SUCCESS});
export const deleteCommentError = () => ({type: types.USER_DELETE_COMMENT_ERROR});

type SentComment = CommentRecord | null;

/** `commentId` names the comment that is replied to; 0 for none. */
export const sendComment = (
  postId: Id,
  comment: NewComment,
  commentId: Id = 0,
  callbackSuccess?: Callbacks<SentComment>['callbackSuccess'],
  callbackError?: Callbacks['callbackError'],
) => ({
  type: types.USER_SEND_COMMENT,
  payload: {postId, comment, commentId, callbackSuccess, callbackError},
});
export const sendCommentSuccess = (comment: SentComment) => ({
  type: types.USER_SEND_COMMENT_SUCCESS,
  payload: {comment},
});
export const sendCommentError = () => ({type: types.USER_SEND_COMMENT_ERROR});

/** `isFollow` tells whether the user follows the topics now, before the change. */
export const followTopic = (
  clubId: Id | Id[],
  isFollow: boolean,
  callbackSuccess?: () => void,
  callbackError?: () => void,
) => ({
  type: types.USER_FOLLOW_TOPIC,
  payload: {clubId, isFollow, callbackSuccess, callbackError},
});
export const followTopicSuccess = (data: {numberFollowTopic?: number}) => ({
  type: types.USER_FOLLOW_TOPIC_SUCCESS,
  payload: {data},
});
export const followTopicError = () => ({type: types.USER_FOLLOW_TOPIC_ERROR});
