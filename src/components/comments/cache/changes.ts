// What a user does with a comment shows in both lists, and in the cached post, before the service has
// answered.
import type {QueryClient, QueryFilters} from '@tanstack/react-query';
import {
  type CommentRecord,
  type PostRecord,
  patchPost,
  postKeys,
  restartFetches,
} from '@/api/posts';
import {
  addUnsent,
  confirmSent,
  countReplies,
  findComment,
  removeComment,
  type SentComment,
  setLiked,
} from '../edits';
import {commentKeys} from './keys';
import {
  type ChangeComments,
  cachedComments,
  changeFirstPages,
  changePages,
  ORDERS,
  readAgain,
  storedMeanwhile,
  threadOf,
  underWay,
} from './thread';

export function showSentComment(client: QueryClient, postId: number, sent: SentComment) {
  underWay.set(sent.fakeId, {postId, sent});
  changeFirstPages(client, postId, comments => addUnsent(comments, sent));
  // A first read undoes nothing: it adds what is under way.
  restartFetches(client, commentKeys.all(postId), ({state}) => state.dataUpdatedAt > 0);
  patchPost(client, postId, ({comments, numberComment}) => ({
    comments: addUnsent(comments ?? [], sent),
    numberComment: (numberComment ?? 0) + 1,
  }));
}

/** Whether it was stored or refused: fetches tell the truth from now on. */
export const endSending = ({fakeId}: SentComment) => underWay.delete(fakeId);

/** Puts the stored comment in place of its placeholder; a fetch may have brought it already. */
export function confirmSentComment(
  client: QueryClient,
  postId: number,
  sent: SentComment,
  stored: CommentRecord,
) {
  const confirm: ChangeComments = comments => confirmSent(comments, sent, stored);
  changeFirstPages(client, postId, confirm);
  patchPost(client, postId, ({comments}) => ({comments: confirm(comments ?? [])}));
  storedMeanwhile.add(stored.id);
  restartFetches(client, commentKeys.all(postId)).finally(() => storedMeanwhile.delete(stored.id));
  fetchMissingThreads(client, postId);
  const {parentCommentId} = sent;
  if (!parentCommentId) return fetchMissedComment(client, postId, stored.id);
  restartFetches(client, postKeys.detail(postId));
  fetchMissingReply(client, postId, parentCommentId, stored.id);
}

/** A list that could not be loaded before holds nothing but the new comment. */
const missingThreads = (postId: number): QueryFilters => ({
  queryKey: commentKeys.all(postId),
  predicate: ({state}) => state.dataUpdatedAt === 0,
});

const fetchMissingThreads = (client: QueryClient, postId: number) =>
  client.invalidateQueries({...missingThreads(postId), fetchStatus: 'idle'});

/** A post that was read before the comment was stored doesn't count it. */
function fetchMissedComment(client: QueryClient, postId: number, commentId: number) {
  const queryKey = postKeys.detail(postId);
  const post = client.getQueryData<PostRecord>(queryKey);
  const isCounted = post?.comments?.some(({id}) => id === commentId);
  if (!isCounted || client.isFetching({queryKey})) client.invalidateQueries({queryKey});
}

/** A reply to a comment behind the first page had no placeholder there. */
function fetchMissingReply(client: QueryClient, postId: number, parentId: number, replyId: number) {
  for (const order of ORDERS) {
    const first = threadOf(client, postId, order)?.pages[0];
    const parent = first?.comments.find(({id}) => id === parentId);
    if (parent?.replies?.some(({id}) => id === replyId)) continue;
    client.invalidateQueries({queryKey: commentKeys.thread(postId, order)});
  }
}

export function showLikedComment(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId: number | null | undefined,
  isLike: number,
) {
  changePages(client, postId, comments => setLiked(comments, commentId, isLike, parentId));
}

const removeFromThreads = (
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) => changePages(client, postId, comments => removeComment(comments, commentId, parentId));

export function hideDeletedComment(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) {
  const deleted = cachedComments(client, postId)
    .map(comments => findComment(comments, commentId, parentId))
    .findLast(Boolean);
  removeFromThreads(client, postId, commentId, parentId);
  const count = deleted ? 1 + countReplies(deleted) : 0;
  patchPost(client, postId, ({comments, numberComment}) => ({
    comments: removeComment(comments ?? [], commentId, parentId),
    numberComment: Math.max((numberComment ?? 0) - count, 0),
  }));
}

/** For a comment that was not stored. Others may be on their way, so only this one goes. */
export function takeBackComment(
  client: QueryClient,
  postId: number,
  {fakeId, parentCommentId}: SentComment,
) {
  hideDeletedComment(client, postId, fakeId, parentCommentId);
  client.resetQueries(missingThreads(postId));
  readAgain(client, postId);
}

/** For a comment that the service has deleted. */
export function confirmDeletedComment(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) {
  // A fetch meanwhile may have brought it back, or may still do so.
  removeFromThreads(client, postId, commentId, parentId);
  restartFetches(client, postKeys.detail(postId));
  for (const order of ORDERS) {
    const queryKey = commentKeys.thread(postId, order);
    // The others have moved up: the next page would begin behind one that no page has shown.
    const hasMore = !parentId && threadOf(client, postId, order)?.pages.at(-1)?.isLast === false;
    if (hasMore) client.invalidateQueries({queryKey});
    else restartFetches(client, queryKey);
  }
}
