// Sends what users do with posts, comments and topics.
import {type ApiResponse, getRequestUrl, post, postDelete, upLoadChatImage, uri, url} from '@/api';
import {Refusal, refusalOf} from '@/api/envelope';
import {leaveLists, returnToLists} from '@/api/posts/hidden';
import type {CommentRecord} from '@/api/posts/records';
import {deleteComment, deletePost, storeComment} from '@/api/posts/requests';
import {sendOrRepeat} from '@/api/sendOrFind';
import {sendFollow} from '@/api/topics/requests';
import {showToast} from '@/navigation';
import {Storage} from '@/session/Storage';
import {type Outcome, reasonOf, serviceWorker} from '../serviceCall';
import {sendAsUser, tellFailure} from '../users/asUser';
import {on, type Workers} from '../workers';
import * as actions from './actions';
import * as types from './actionTypes';

/**
 * What the actions with a single yes-or-no callback have in common, so that liking, deleting and
 * hiding can share `tellWhether`.
 */
type Told = {payload: {callback?: actions.HasSucceeded}};

/**
 * A refusal and a failure both count as false; the callback can't tell them apart.
 */
const tellWhether = ({payload}: Told, {type}: Outcome) => payload.callback?.(type === 'accepted');

/**
 * A failed request has no answer to take a reason from, so `tellFailure` gets undefined along with
 * the message.
 */
const tellWhyNot = (outcome: Outcome, message: string) =>
  tellFailure(outcome.type === 'failed' ? undefined : outcome.answer, message);

const onLikePost = serviceWorker({
  send: ({payload}: ReturnType<typeof actions.likePost>) =>
    post(uri.postLikes(payload.postId), {isLike: payload.isLike ? 1 : 0}),
  tell: tellWhether,
  conclude: ({type}) => (type === 'accepted' ? actions.likePostSuccess() : actions.likePostError()),
});

const onDeletePost = serviceWorker({
  send: ({payload}: ReturnType<typeof actions.deletePost>) =>
    deletePost(payload.postId, postDelete),
  tell: tellWhether,
  // The toast is shown here and not in `tell`, so that of several deletions in a row only the last
  // shows one, while `tell` still answers each callback. The success action carries the id of the
  // post that is gone.
  conclude: ({type}, {payload}) => {
    const isDeleted = type === 'accepted';
    showToast({message: isDeleted ? 'Đã xoá bài viết!' : 'Không thể xoá bài viết!'});
    return isDeleted ? actions.deletePostSuccess(payload.postId) : actions.deletePostError();
  },
});

const onHidePost = serviceWorker({
  send: ({payload: {postId}}: ReturnType<typeof actions.hidePost>) => {
    // The post leaves the lists before the request goes out, so the user doesn't wait for the
    // answer. `tell` has to undo this with exactly the same key, for example `post 7`.
    leaveLists(`post ${postId}`);
    return sendAsUser(() => {
      const address = getRequestUrl(`v1/${url.post}`, {parentId: postId, action: 'hide'});
      // The request is passed as a function and not as a started promise, so that it can be made
      // afresh.
      return sendOrRepeat(() => post(address, {questionId: postId}));
    });
  },
  tell: (action, outcome) => {
    tellWhether(action, outcome);
    // Returning here keeps the post hidden. Past this line the service hasn't confirmed the
    // change, so the post goes back to the lists before the reason is shown.
    if (outcome.type === 'accepted') return showToast({message: 'Đã ẩn bài viết này!'});
    returnToLists(`post ${action.payload.postId}`);
    tellWhyNot(outcome, 'Không thể ẩn bài viết này!');
  },
  conclude: ({type}) => (type === 'accepted' ? actions.hidePostSuccess() : actions.hidePostError()),
});

const onLikeComment = serviceWorker({
  send: ({payload: {commentId, isLike}}: ReturnType<typeof actions.likeComment>) => {
    // The like lies under the user and not under the post: user 42 liking comment 9 gives
    // `users/42/comment/9/like`. The action's `postId` isn't needed for it.
    const parts = {parentId: Storage.user?.id, partial: url.comment, subId: commentId};
    const address = getRequestUrl(url.users, {...parts, action: 'like'});
    return sendOrRepeat(() => post(address, {isLike}));
  },
  tell: tellWhether,
  conclude: ({type}) =>
    type === 'accepted' ? actions.likeCommentSuccess() : actions.likeCommentError(),
});

const onDeleteComment = serviceWorker({
  send: ({payload}: ReturnType<typeof actions.deleteComment>) =>
    deleteComment(payload.commentId, payload.place),
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data ?? null);
    else payload.callbackError?.(reasonOf(outcome));
  },
  conclude: ({type}) =>
    type === 'accepted' ? actions.deleteCommentSuccess() : actions.deleteCommentError(),
});

const onSendComment = serviceWorker({
  // A comment whose photo is refused goes on as text, so that the text isn't lost.
  async send({payload}: ReturnType<typeof actions.sendComment>, run) {
    const {postId, comment, commentId} = payload;
    const photo = comment.image?.uri;
    // Without a photo nothing is uploaded and `image` stays undefined. An upload that rejects
    // makes `send` reject too, before anything is posted.
    const image = photo && (await upLoadChatImage({uri: photo})).data?.image_name;
    // A comment that a later one has overtaken doesn't show this toast, though it is still sent.
    if (photo && !image && run.isLatest) showToast({message: 'Không thể tải ảnh lên'});
    // A photo alone or a text alone is enough; this ends the sending only when both are missing.
    if (!image && !comment.content) return Promise.reject(new Error('The comment is empty'));
    // The optional keys are left out rather than sent empty. `Number` lets an id given as text be
    // compared as well: 12 adds `answerParentId`, 0 adds nothing.
    const body = {
      answerContent: comment.content,
      ...(image && {image}),
      ...(Number(commentId) > 0 && {answerParentId: commentId}),
    };
    return storeComment(postId, comment, body, () =>
      post<ApiResponse<CommentRecord>>(uri.postComments(postId), body),
    );
  },
  // An error is passed on as it is, while a refusal is wrapped in a `Refusal`, from which
  // `toldReason` can read what the service said.
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data ?? null);
    else if (outcome.type === 'failed') payload.callbackError?.(outcome.error);
    else payload.callbackError?.(new Refusal(refusalOf(outcome.answer ?? {})));
  },
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.sendCommentSuccess(outcome.answer.data ?? null)
      : actions.sendCommentError(),
});

const onFollowTopic = serviceWorker({
  // `flat` makes a list of either form: 7 becomes [7], and [7, 8] stays as it is. `isFollow` is
  // the present state, so its opposite is sent: 0 for topics followed now, 1 for the others.
  send: ({payload: {clubId, isFollow}}: ReturnType<typeof actions.followTopic>) =>
    sendFollow([clubId].flat(), isFollow ? 0 : 1, post),
  // The screen's callback runs before the message, so it can take back its own change first.
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') return payload.callbackSuccess?.();
    payload.callbackError?.();
    tellWhyNot(outcome, 'Theo dõi thất bại');
  },
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.followTopicSuccess(outcome.answer.data ?? {})
      : actions.followTopicError(),
});

/**
 * Only the requests are listed; the actions from `conclude` start no worker here.
 */
export const postWorkers = {
  watchUserLikePost: on(types.USER_LIKE_POST, onLikePost),
  watchUserDeletePost: on(types.USER_DELETE_POST, onDeletePost),
  watchUserHidePost: on(types.USER_HIDE_POST, onHidePost),
  watchUserLikeComment: on(types.USER_LIKE_COMMENT, onLikeComment),
  watchUserDeleteComment: on(types.USER_DELETE_COMMENT, onDeleteComment),
  watchUserSendComment: on(types.USER_SEND_COMMENT, onSendComment),
  watchUserFollowTopic: on(types.USER_FOLLOW_TOPIC, onFollowTopic),
} satisfies Workers;
