// Loads a post, its comments and replies, and what a question was asked from.
import {type ApiResponse, getRequestUrl, url} from '@/api';
import type {CommentRecord, PostRecord} from '@/api/posts/records';
import {wellFormedComment} from '@/api/posts/wellFormed';
import {listOf} from '@/api/records';
import {request} from '@/api/request';
import {reasonOf, serviceWorker} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';
import * as types from './actionTypes';

/**
 * The most that one request asks for. A screen gets further by raising `offset`, which the workers
 * pass on unchanged.
 */
const COMMENT_LIMIT = 10;
const REPLY_LIMIT = 20;

/**
 * The workers here share three parts: `send` makes the request from the action, `tell` answers the
 * callbacks of the screen, and `conclude` gives the action that ends the request in the store.
 */
const onLoadDataComments = serviceWorker({
  send: ({postId, offset, sortType}: ReturnType<typeof actions.getPostComments>) => {
    const query = {offset, limit: COMMENT_LIMIT, sortBy: sortType};
    const address = getRequestUrl(url.post, {parentId: postId, partial: url.comments}, query);
    return request<ApiResponse<CommentRecord[]>>(address);
  },
  tell: ({successCallback, errorCallback}, outcome) => {
    if (outcome.type === 'accepted') {
      // `map` needs an array and the data may be missing, hence `listOf` first. Each comment then
      // passes `wellFormedComment` before a screen sees it.
      successCallback?.(listOf(outcome.answer.data).map(wellFormedComment));
    } else errorCallback?.();
  },
  conclude: ({type}) =>
    type === 'accepted' ? actions.getPostCommentsSuccess() : actions.getPostCommentsError(),
});

const onLoadCommentReplies = serviceWorker({
  send: ({postId, commentId, offset}: ReturnType<typeof actions.getCommentReplies>) => {
    // Replies are addressed through both ids, the post's as parent and the comment's below it.
    const parts = {parentId: postId, partial: url.comments, subId: commentId, action: url.replies};
    const query = {offset, limit: REPLY_LIMIT};
    return request<ApiResponse<CommentRecord[]>>(getRequestUrl(url.post, parts, query));
  },
  tell: ({isLoadMore, successCallback, errorCallback}, outcome) => {
    // `isLoadMore` is taken from the action, not from the answer. The replies are handed over as
    // they came, so they may be undefined, which `CommentReplies` allows for.
    if (outcome.type === 'accepted') successCallback?.({replies: outcome.answer.data, isLoadMore});
    else errorCallback?.();
  },
  conclude: ({type}) =>
    type === 'accepted' ? actions.getCommentRepliesSuccess() : actions.getCommentRepliesError(),
});

const onLoadPostOnly = serviceWorker({
  send: ({postId}: ReturnType<typeof actions.getPostOnly>) =>
    request<ApiResponse<PostRecord>>(getRequestUrl(url.post, {parentId: postId})),
  // Refusal and failure are folded into one reason by `reasonOf`, whereas `loadOrigin` keeps them
  // apart.
  tell: ({callbackSuccess, callbackError}, outcome) => {
    if (outcome.type === 'accepted') callbackSuccess?.(outcome.answer.data ?? {});
    else callbackError?.(reasonOf(outcome));
  },
  conclude: ({type}) =>
    type === 'accepted' ? actions.getPostOnlySuccess() : actions.getPostOnlyError(),
});

/**
 * `satisfies` checks that the keys are known types, but not that all of them are here: one left
 * out still compiles and is then silently not asked for. The map is keyed by plain text because
 * the action takes a string of any kind.
 */
const origins = new Map<string, string>([
  ['lesson', url.lesson],
  ['practice', url.practices],
  ['exercise_item', url.exerciseItems],
] satisfies [actions.QuestionableType, string][]);

type OriginAsked = ReturnType<typeof actions.getPostExtraDataInfo>;

/**
 * Expects a type that `origins` knows, which `onGetPostExtraDataInfo` checks first. The fallback
 * in the address is there because `get` may return undefined as far as the compiler can tell.
 */
const loadOrigin = serviceWorker({
  send: ({payload: {questionableId, questionableType}}: OriginAsked) =>
    request(getRequestUrl(origins.get(questionableType) ?? '', {parentId: questionableId})),
  // A failure gives the error alone. A refusal gives its data as the reason and its text as the
  // message: `{status: 0, data: {productId: 9}}` is told as `{productId: 9}` and an empty message.
  tell: ({payload: {callbackSuccess, callbackError}}, outcome) => {
    if (outcome.type === 'accepted') callbackSuccess?.(outcome.answer.data ?? null);
    else if (outcome.type === 'failed') callbackError?.(outcome.error);
    else callbackError?.(outcome.answer?.data ?? null, outcome.answer?.msg ?? '');
  },
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getVideoRelatedSuccess(outcome.answer.data ?? null)
      : actions.getVideoRelatedError(),
});

/** Says nothing about an origin of an unknown type. */
function* onGetPostExtraDataInfo(action: OriginAsked) {
  // For an unknown type such as 'question' no request is made, neither callback runs and no
  // concluding action follows, so a screen must not wait for one.
  if (origins.has(action.payload.questionableType)) yield* loadOrigin(action);
}

const onGetSuggestTopicPosts = serviceWorker({
  send: ({payload}: ReturnType<typeof actions.getSuggestTopicPosts.request>) => {
    // The posts lie under the topic, and just the first ten are asked for: the action has no
    // offset to go further with.
    const parts = {parentId: payload.topicId, partial: url.getPostSourceEditor};
    return request(getRequestUrl(url.topic, parts, {offset: 0, limit: 10}));
  },
  // The reason is the whole answer after a refusal and the error otherwise. `conclude` puts the
  // same value into the failure action, so screen and store hear the same.
  tell: ({payload: {callbackSuccess, callbackError}}, outcome) => {
    if (outcome.type === 'accepted') callbackSuccess?.(outcome.answer.data ?? {});
    else callbackError?.(outcome.type === 'refused' ? outcome.answer : outcome.error);
  },
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getSuggestTopicPosts.success(outcome.answer.data ?? {})
      : actions.getSuggestTopicPosts.failure(
          outcome.type === 'refused' ? outcome.answer : outcome.error,
        ),
});

/**
 * Ties the type of each request to its worker. The success and error types that `conclude` gives
 * start nothing here.
 */
export const postDetailWorkers = {
  watchPostDetailLoadComments: on(types.LOAD_DATA_COMMENTS, onLoadDataComments),
  watchPostCommentReplies: on(types.LOAD_MORE_COMMENT_REPLIES, onLoadCommentReplies),
  watchPostOnly: on(types.LOAD_DATA_POST_ONLY, onLoadPostOnly),
  watchGetPostExtraDataInfo: on(types.GET_POST_EXTRA_DATA_INFO, onGetPostExtraDataInfo),
  watchGetSuggestTopicPosts: on(types.GET_SUGGEST_TOPIC_POSTS, onGetSuggestTopicPosts),
} satisfies Workers;
