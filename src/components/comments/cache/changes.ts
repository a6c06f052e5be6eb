// What a user does with a comment shows in both lists, and in the cached post, before the service has
// answered.
import type {QueryClient} from '@tanstack/react-query';
import {
  type CommentOrder,
  type CommentRecord,
  type PostRecord,
  patchPost,
  postKeys,
  restartFetches,
} from '@/api/posts';
import {
  addPlaceholder,
  type ChangeComments,
  changeFirstPages,
  changePages,
  commentKeys,
  ORDERS,
  type SentComment,
  threadOf,
  underWay,
} from './thread';

/** Changes the replies of one comment. */
const inReplies =
  (parentId: number, change: ChangeComments): ChangeComments =>
  comments =>
    comments.map(comment =>
      comment.id === parentId && comment.replies
        ? {...comment, replies: change(comment.replies)}
        : comment,
    );

export function showSentComment(client: QueryClient, postId: number, sent: SentComment) {
  underWay.set(sent.fakeId, {postId, sent});
  restartFetches(client, commentKeys.all(postId));
  changeFirstPages(client, postId, comments => addPlaceholder(comments, sent));
  patchPost(client, postId, ({comments, numberComment}) => ({
    comments: sent.parentCommentId ? comments : addPlaceholder(comments ?? [], sent),
    numberComment: (numberComment ?? 0) + 1,
  }));
}

/** Whether it was stored or refused: fetches tell the truth from now on. */
export const endSending = ({fakeId}: SentComment) => underWay.delete(fakeId);

/** Puts the stored comment in place of its placeholder; a fetch may have brought it already. */
export function confirmSentComment(
  client: QueryClient,
  postId: number,
  {fakeId, parentCommentId}: SentComment,
  stored: CommentRecord,
) {
  const confirm: ChangeComments = comments =>
    comments.some(({id}) => id === stored.id)
      ? comments.filter(({id}) => id !== fakeId)
      : comments.map(comment => (comment.id === fakeId ? stored : comment));
  changeFirstPages(client, postId, parentCommentId ? inReplies(parentCommentId, confirm) : confirm);
  restartFetches(client, commentKeys.all(postId));
  fetchMissingThreads(client, postId);
  if (parentCommentId) {
    restartFetches(client, postKeys.detail(postId));
    return fetchMissingReply(client, postId, parentCommentId, stored.id);
  }
  patchPost(client, postId, ({comments}) => ({comments: confirm(comments ?? [])}));
  fetchMissedComment(client, postId, stored.id);
}

/** A list that could not be loaded before holds nothing but the new comment. */
const fetchMissingThreads = (client: QueryClient, postId: number) =>
  client.invalidateQueries({
    queryKey: commentKeys.all(postId),
    fetchStatus: 'idle',
    predicate: ({state}) => state.dataUpdatedAt === 0,
  });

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
  const change: ChangeComments = comments =>
    comments.map(comment =>
      comment.id === commentId && (comment.isLike ?? 0) !== isLike
        ? {...comment, isLike, numberLike: (comment.numberLike ?? 0) + (isLike ? 1 : -1)}
        : comment,
    );
  for (const order of ORDERS) {
    changePages(client, postId, order, parentId ? inReplies(parentId, change) : change);
  }
}

/** Takes the comment out of both lists; returns what each of them held. */
function removeFromThreads(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) {
  const removed: Partial<Record<CommentOrder, CommentRecord>> = {};
  for (const order of ORDERS) {
    const remove: ChangeComments = comments => {
      const found = comments.find(({id}) => id === commentId);
      if (!found) return comments;
      removed[order] = found;
      return comments.filter(comment => comment !== found);
    };
    changePages(client, postId, order, parentId ? inReplies(parentId, remove) : remove);
  }
  return removed;
}

export function hideDeletedComment(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) {
  const {newest, highlight} = removeFromThreads(client, postId, commentId, parentId);
  const topLevel = parentId ? undefined : (highlight ?? newest);
  const gone = new Set([commentId, ...(topLevel?.replies ?? []).map(({id}) => id)]);
  const replyCount = parentId && newest ? 1 : 0;
  const count = topLevel ? (topLevel.numberReply ?? 0) + 1 : replyCount;
  patchPost(client, postId, ({comments, numberComment}) => ({
    comments: (comments ?? []).filter(({id}) => !gone.has(id)),
    numberComment: Math.max((numberComment ?? 0) - count, 0),
  }));
}

/** For a comment that the service has deleted. */
export function confirmDeletedComment(
  client: QueryClient,
  postId: number,
  commentId: number,
  parentId?: number | null,
) {
  // A fetch meanwhile may have brought it back.
  removeFromThreads(client, postId, commentId, parentId);
  restartFetches(client, postKeys.detail(postId));
  if (parentId) return;
  for (const order of ORDERS) {
    // The others have moved up: the next page would begin behind one that no page has shown.
    const hasMore = threadOf(client, postId, order)?.pages.at(-1)?.isLast === false;
    if (hasMore) client.invalidateQueries({queryKey: commentKeys.thread(postId, order)});
  }
}
