// What the service does with posts and their comments.

import {onUserLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {isNullOrEmpty} from '@/utils/validators';
import {post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, acceptedList, answered} from '../envelope';
import {hearFollows} from '../follows';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFind, sendOrRepeat} from '../sendOrFind';
import {upLoadChatImage} from '../uploads';
import {uri} from '../uri';
import type {CommentOrder, CommentRecord, NewComment, PostRecord} from './records';
import {wellFormed, wellFormedComment} from './wellFormed';

const V1_POSTS = `v1/${url.post}`;
const V1_COMMENTS = `v1/${url.comments}`;
const PAGE_SIZE = 10;
const VIDEO_PAGE_SIZE = 20;
const REPLY_PAGE_SIZE = 20;

/** Gives the data of any answer: none when there is no such post. */
export async function fetchPost(postId: Id, sourceScreen = ''): Promise<PostRecord | undefined> {
  const address = getRequestUrl(V1_POSTS, {parentId: postId}, {srcScreen: sourceScreen});
  return answered(await request<ApiResponse<PostRecord | undefined>>(address)).data;
}

export async function fetchPostSuggestByTopic(topicId: Id, exceptPostId: Id): Promise<unknown> {
  const address = getRequestUrl(
    url.topic,
    {parentId: topicId, partial: url.getPostSourceEditor},
    {offset: 0, limit: 10, postIdExcept: exceptPostId},
  );
  return (await request(address)).data;
}

/** A refusal has status 0 and must not pass for a like. */
export const likePost = async (postId: Id, wasLiked: boolean): Promise<ApiResponse> =>
  answered(await request(uri.postLikes(postId), 'POST', {isLike: wasLiked ? 0 : 1}));

export async function updatePostLikedStatus(postId: Id, wasLiked: boolean): Promise<unknown> {
  return (await post(uri.postLikes(postId), {isLike: wasLiked ? 0 : 1}))?.data;
}

/** Returns the stored comment; `infoPoint` tells what it earned. */
export async function sendComment(
  comment: NewComment,
  postId: Id,
  parentCommentId?: Id | null,
  isValidLocation?: boolean,
): Promise<(CommentRecord & {infoPoint?: {point?: number}}) | undefined> {
  const {content, image} = comment;
  const body: Record<string, unknown> = {answerContent: content};
  if (image?.uri) body.image = await storePhoto(image.uri);
  if (Number(parentCommentId) > 0) body.answerParentId = parentCommentId;
  if (isValidLocation === true) body.isValidLocation = 1;
  return accepted(
    await storeComment(postId, comment, body, () =>
      request(uri.postComments(postId), 'POST', body),
    ),
  );
}

async function storePhoto(photo: string): Promise<string> {
  const name = (await upLoadChatImage({uri: photo}))?.data?.image_name;
  if (!name) throw new Error('The photo was not stored');
  return name;
}

/**
 * A refusal has status 0 and must not pass for a deletion. When the answer is lost, the post is looked
 * for: a second deletion of one that has gone would be refused.
 */
export const deletePost = (
  postId: Id,
  send = (address: string): Promise<ApiResponse | undefined> => request(address, 'DELETE'),
): Promise<ApiResponse | undefined> =>
  sendOrFind(
    () => send(uri.deletePost(postId)),
    async () => (isNullOrEmpty(await fetchPost(postId)) ? {status: 1} : undefined),
  );

export async function fetchPostRelated(postId: Id, offset = 0): Promise<PostRecord[]> {
  const parts = {parentId: postId, partial: url.related};
  return acceptedList(await request(getRequestUrl(url.post, parts, {limit: PAGE_SIZE, offset})));
}

/** The first page starts with the priority comment, when one is given. */
export async function fetchPostComments(
  postId: Id,
  offset = 0,
  order: CommentOrder = 'highlight',
  priorityCommentId?: Id | null,
): Promise<CommentRecord[]> {
  const isPriorityAsked = Number(priorityCommentId) > 0 && offset === 0;
  const address = getRequestUrl(
    V1_POSTS,
    {parentId: postId, partial: url.comments},
    {
      offset,
      limit: PAGE_SIZE,
      sortBy: order,
      ...(isPriorityAsked && {commentId: priorityCommentId}),
    },
  );
  return acceptedList<CommentRecord>(await request(address)).map(wellFormedComment);
}

/** Replies come oldest first. */
async function fetchReplies(postId: Id, parentId: Id, place: {offset: number; limit: number}) {
  const parts = {parentId: postId, partial: url.comments, subId: parentId, action: url.replies};
  const replies = await request<ApiResponse<CommentRecord[]>>(
    getRequestUrl(url.post, parts, place),
  );
  return acceptedList(replies).map(wellFormedComment);
}

/** The newest comments of a post, or the newest replies to one of them. */
async function fetchNewest(postId: Id, parentId: number): Promise<CommentRecord[]> {
  const comments = await fetchPostComments(postId, 0, 'newest', parentId);
  if (!parentId) return comments;
  const count = comments.find(({id}) => id === parentId)?.numberReply ?? 0;
  const offset = Math.max(0, count - REPLY_PAGE_SIZE);
  return fetchReplies(postId, parentId, {offset, limit: REPLY_PAGE_SIZE});
}

type Body = {answerContent?: string; image?: string; answerParentId?: Id};

/** Her comments may be on their way side by side. These tell one of them from the others. */
const answeredIds = new Set<number>();
const sentPhotos = new Set<string>();
onUserLeft(() => {
  answeredIds.clear();
  sentPhotos.clear();
});

const hasOtherPhoto = (comment: CommentRecord, photo?: string) =>
  [...sentPhotos].some(other => other !== photo && comment.image?.includes(other));

/** Sends a comment. When the answer is lost, the comment is looked for under its post. */
export async function storeComment<Stored extends CommentRecord>(
  postId: Id,
  {newestId = 0}: NewComment,
  {answerContent = '', image, answerParentId}: Body,
  send: () => Promise<ApiResponse<Stored> | undefined>,
) {
  const isIt = (comment: CommentRecord) =>
    comment.id > newestId &&
    Number(comment.user?.id) === Number(Storage.user?.id) &&
    (comment.content ?? '').trim() === answerContent.trim() &&
    Boolean(comment.image) === Boolean(image) &&
    !answeredIds.has(comment.id) &&
    !hasOtherPhoto(comment, image);

  if (image) sentPhotos.add(image);
  const answer = await sendOrFind(send, async () => {
    const data = (await fetchNewest(postId, Number(answerParentId) || 0)).find(isIt);
    return data && {status: 1, data: data as Stored};
  });
  if (answer?.data) answeredIds.add(answer.data.id);
  return answer;
}

export async function likeComment(commentId: Id, isLike: number): Promise<unknown> {
  const address = getRequestUrl(V1_COMMENTS, {parentId: commentId, action: 'like'});
  return accepted(await sendOrRepeat(() => post(address, {isLike})));
}

/** Where a comment stands. A reply has the id of its top-level comment too. */
export type CommentPlace = {postId: Id; parentId?: number | null};

async function isCommentGone(commentId: number, {postId, parentId}: CommentPlace) {
  const headId = parentId || commentId;
  const page = await fetchPostComments(postId, 0, 'newest', headId);
  const head = page.find(({id}) => id === headId);
  if (!head || !parentId) return !head;
  const limit = (head.numberReply ?? 0) + 1;
  const replies = await fetchReplies(postId, parentId, {offset: 0, limit});
  // A service that sends fewer than it was asked for may have left this one out.
  return replies.length === head.numberReply && replies.every(({id}) => id !== commentId);
}

/** A refusal has status 0. When the answer is lost, the comment is looked for in its place. */
export function deleteComment(commentId: number, place?: CommentPlace): Promise<ApiResponse> {
  const send = () =>
    request<ApiResponse>(getRequestUrl(url.comment, {parentId: commentId}), 'DELETE');
  if (!place) return send();
  return sendOrFind(send, async () =>
    (await isCommentGone(commentId, place)) ? {status: 1} : undefined,
  );
}

export const sendDeleteComment = async (
  ...comment: Parameters<typeof deleteComment>
): Promise<unknown> => accepted(await deleteComment(...comment));

/** Each page starts with the post itself. */
export async function fetchPostVideos(postId: Id, offset = 0): Promise<PostRecord[]> {
  const readAt = Date.now();
  const [own, others] = await Promise.all([
    request<ApiResponse<PostRecord | undefined>>(getRequestUrl(V1_POSTS, {parentId: postId})),
    request<ApiResponse<PostRecord[]>>(
      getRequestUrl(
        url.post,
        {parentId: postId, partial: 'postWithVideoInSameClub'},
        {limit: VIDEO_PAGE_SIZE, offset},
      ),
    ),
  ]);
  const videos = [
    ...(isNullOrEmpty(answered(own).data) ? [] : [own.data as PostRecord]),
    ...listOf(answered(others).data),
  ];
  hearFollows(
    'user',
    videos.map(({user}) => user),
    readAt,
  );
  return videos.map(video => ({...wellFormed(video), readAt}));
}
