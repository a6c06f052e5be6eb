// The comments of a post in the query cache: a paged list for each order. What a user does with a
// comment shows in both lists, and in the cached post, before the service has answered.
import {type InfiniteData, infiniteQueryOptions, type QueryClient} from '@tanstack/react-query';
import {
  type CommentOrder,
  type CommentRecord,
  fetchPostComments,
  type NewComment,
  type PostRecord,
  patchPost,
  postKeys,
  restartFetches,
} from '@/api/posts';
import {fakeANewComment} from '@/utils/helpers/optimistic';

/** `isLast` tells how the service answered: the comments are changed here. */
type Page = {comments: CommentRecord[]; isLast: boolean};
type Thread = InfiniteData<Page, number>;
type ChangeComments = (comments: CommentRecord[]) => CommentRecord[];

export type SentComment = {comment: NewComment; fakeId: number; parentCommentId?: number | null};

const PAGE_SIZE = 10;
const ORDERS: CommentOrder[] = ['newest', 'highlight'];

export const commentKeys = {
  all: (postId: number) => ['post', postId, 'comments'] as const,
  thread: (postId: number, order: CommentOrder) => ['post', postId, 'comments', order] as const,
};

const threadOf = (client: QueryClient, postId: number, order: CommentOrder) =>
  client.getQueryData<Thread>(commentKeys.thread(postId, order));

export const threadQuery = (
  postId: number,
  order: CommentOrder,
  priorityCommentId?: number | null,
) =>
  infiniteQueryOptions({
    queryKey: commentKeys.thread(postId, order),
    initialPageParam: 0,
    async queryFn({pageParam: offset}): Promise<Page> {
      const comments = await fetchPostComments(postId, offset, order, priorityCommentId);
      const isLast = comments.length < PAGE_SIZE;
      return {comments: offset === 0 ? withUnsent(postId, comments) : comments, isLast};
    },
    getNextPageParam: (last, pages) => (last.isLast ? undefined : pages.length * PAGE_SIZE),
  });

/** Comments on their way to the service, which a fetch doesn't bring yet. */
const unsent = new Map<number, {postId: number; sent: SentComment}>();

const withUnsent = (postId: number, comments: CommentRecord[]) =>
  [...unsent.values()]
    .filter(one => one.postId === postId)
    .reduce((page, {sent}) => addPlaceholder(page, sent), comments);

/** New comments push older ones to the next page, so that one may come twice: the first one counts. */
export function joinPages({pages}: Thread): CommentRecord[] {
  const byId = new Map<number, CommentRecord>();
  for (const comment of pages.flatMap(page => page.comments)) {
    if (!byId.has(comment.id)) byId.set(comment.id, comment);
  }
  return [...byId.values()];
}

/** A change leaves the list as old as it was: one that is new here is fetched at the next look. */
const writeThread = (client: QueryClient, postId: number, order: CommentOrder, thread: Thread) => {
  const key = commentKeys.thread(postId, order);
  client.setQueryData(key, thread, {updatedAt: client.getQueryState(key)?.dataUpdatedAt ?? 0});
};

/** Returns the way back; whatever else changed meanwhile is fetched anew. */
export function saveThread(client: QueryClient, postId: number): () => void {
  const postKey = postKeys.detail(postId);
  const post = client.getQueryData<PostRecord>(postKey);
  const threads = ORDERS.map(order => [order, threadOf(client, postId, order)] as const);
  return () => {
    for (const [order, thread] of threads) {
      const queryKey = commentKeys.thread(postId, order);
      if (thread) client.setQueryData(queryKey, thread);
      else client.resetQueries({queryKey, exact: true});
    }
    if (post) client.setQueryData(postKey, post);
    client.invalidateQueries({queryKey: commentKeys.all(postId)});
    client.invalidateQueries({queryKey: postKey});
  };
}

function changePages(
  client: QueryClient,
  postId: number,
  order: CommentOrder,
  change: ChangeComments,
) {
  const thread = threadOf(client, postId, order);
  if (!thread) return;
  const pages = thread.pages.map(page => ({...page, comments: change(page.comments)}));
  writeThread(client, postId, order, {...thread, pages});
}

/** Creates a list that isn't cached yet. */
function changeFirstPages(client: QueryClient, postId: number, change: ChangeComments) {
  for (const order of ORDERS) {
    const {pages, pageParams} = threadOf(client, postId, order) ?? {pages: [], pageParams: [0]};
    const [first = {comments: [], isLast: true}, ...others] = pages;
    const changed = {...first, comments: change(first.comments)};
    writeThread(client, postId, order, {pages: [changed, ...others], pageParams});
  }
}

/** Changes the replies of one comment. */
const inReplies =
  (parentId: number, change: ChangeComments): ChangeComments =>
  comments =>
    comments.map(comment =>
      comment.id === parentId && comment.replies
        ? {...comment, replies: change(comment.replies)}
        : comment,
    );

function addPlaceholder(comments: CommentRecord[], sent: SentComment): CommentRecord[] {
  const {comment, fakeId, parentCommentId} = sent;
  const image = comment.image?.uri;
  const placeholder = fakeANewComment(fakeId, {
    content: comment.content,
    ...(image && {image, imageRatio: comment.image?.ratio ?? 1}),
  });
  if (!parentCommentId) return [placeholder, ...comments];
  return comments.map(parent =>
    parent.id === parentCommentId && parent.replies
      ? {
          ...parent,
          replies: [...parent.replies, placeholder],
          numberReply: (parent.numberReply ?? 0) + 1,
        }
      : parent,
  );
}

export function showSentComment(client: QueryClient, postId: number, sent: SentComment) {
  unsent.set(sent.fakeId, {postId, sent});
  restartFetches(client, commentKeys.all(postId));
  changeFirstPages(client, postId, comments => addPlaceholder(comments, sent));
  if (!sent.parentCommentId) {
    patchPost(client, postId, ({comments, numberComment = 0}) => ({
      comments: addPlaceholder(comments ?? [], sent),
      numberComment: numberComment + 1,
    }));
  }
}

/** Whether it was stored or refused: fetches tell the truth from now on. */
export const endSending = ({fakeId}: SentComment) => unsent.delete(fakeId);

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
  if (parentCommentId) return fetchMissingReply(client, postId, parentCommentId, stored.id);
  patchPost(client, postId, ({comments}) => ({comments: confirm(comments ?? [])}));
  fetchMissedComment(client, postId, stored.id);
}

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
      comment.id === commentId
        ? {...comment, isLike, numberLike: (comment.numberLike ?? 0) + (isLike ? 1 : -1)}
        : comment,
    );
  for (const order of ORDERS) {
    changePages(client, postId, order, parentId ? inReplies(parentId, change) : change);
  }
}

/** Takes the comment out of both lists; returns what each of them held. */
export function removeFromThreads(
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
  patchPost(client, postId, ({comments, numberComment = 0}) => ({
    comments: (comments ?? []).filter(({id}) => !gone.has(id)),
    numberComment: Math.max(numberComment - count, 0),
  }));
}
