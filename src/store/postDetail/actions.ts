// Action creators of the post detail and of the lists of comments.

import type {CommentOrder, CommentRecord, PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';
import * as types from './actionTypes';

// The first three carry their fields beside the type, not in a payload.
export const getPostComments = (
  postId: Id,
  offset = 0,
  successCallback?: (comments: CommentRecord[]) => void,
  errorCallback?: () => void,
  sortType: CommentOrder = 'highlight',
) => ({type: types.LOAD_DATA_COMMENTS, postId, offset, sortType, successCallback, errorCallback});
export const getPostCommentsSuccess = () => ({type: types.LOAD_DATA_COMMENTS_SUCCESS});
export const getPostCommentsError = () => ({type: types.LOAD_DATA_COMMENTS_ERROR});

type CommentReplies = {replies?: CommentRecord[]; isLoadMore: boolean};

/** `isLoadMore` comes back with the replies. */
export const getCommentReplies = (
  postId: Id,
  commentId: Id,
  successCallback?: (page: CommentReplies) => void,
  errorCallback?: () => void,
  offset = 0,
  isLoadMore = false,
) => ({
  type: types.LOAD_MORE_COMMENT_REPLIES,
  postId,
  commentId,
  successCallback,
  errorCallback,
  offset,
  isLoadMore,
});
export const getCommentRepliesSuccess = () => ({type: types.LOAD_MORE_COMMENT_REPLIES_SUCCESS});
export const getCommentRepliesError = () => ({type: types.LOAD_MORE_COMMENT_REPLIES_ERROR});

/** An accepted answer without a post gives an empty record. */
export const getPostOnly = (
  postId: Id,
  callbackSuccess?: (post: Partial<PostRecord>) => void,
  callbackError?: Callbacks['callbackError'],
) => ({type: types.LOAD_DATA_POST_ONLY, postId, callbackSuccess, callbackError});
export const getPostOnlySuccess = () => ({type: types.LOAD_DATA_POST_ONLY_SUCCESS});
export const getPostOnlyError = () => ({type: types.LOAD_DATA_POST_ONLY_ERROR});

/** What a question was asked from. */
export type QuestionableType = 'lesson' | 'practice' | 'exercise_item';

/** The data of a refusal may name what to offer instead. */
type OnError = (reason?: unknown, message?: string) => void;

export const getPostExtraDataInfo = <Data = unknown>(
  questionableId: Id,
  questionableType: string,
  callbackSuccess?: Callbacks<Data | null>['callbackSuccess'],
  callbackError?: OnError,
) => ({
  type: types.GET_POST_EXTRA_DATA_INFO,
  payload: {questionableId, questionableType, callbackSuccess, callbackError},
});
export const getPostExtraDataInfoSuccess = (data: unknown) => ({
  type: types.GET_POST_EXTRA_DATA_INFO_SUCCESS,
  payload: {data},
});
export const getPostExtraDataInfoError = () => ({type: types.GET_POST_EXTRA_DATA_INFO_ERROR});

export const getVideoRelatedSuccess = (posts: unknown) => ({
  type: types.GET_RELATED_POST_VIDEO_SUCCESS,
  payload: {posts},
});
export const getVideoRelatedError = () => ({type: types.GET_RELATED_POST_VIDEO_ERROR});

type SuggestedPosts = Callbacks & {topicId: Id};

export const getSuggestTopicPosts = asyncAction<SuggestedPosts>(
  types.GET_SUGGEST_TOPIC_POSTS,
  types.GET_SUGGEST_TOPIC_POSTS_SUCCESS,
  types.GET_SUGGEST_TOPIC_POSTS_ERROR,
);

/** What the comment thread screen takes bound to the store. */
export const postDetailActions = {
  getCommentReplies,
  getCommentRepliesSuccess,
  getCommentRepliesError,
  getPostComments,
  getPostCommentsSuccess,
  getPostCommentsError,
  getPostExtraDataInfo,
  getPostExtraDataInfoSuccess,
  getPostExtraDataInfoError,
  getPostOnly,
  getPostOnlySuccess,
  getPostOnlyError,
};
