// The comments of a post in the query cache: a paged list for each order. She may write while one is being
// read, so a fetch adds what it can't bring yet (`underWay`) or would put elsewhere (`storedMeanwhile`).
import {type InfiniteData, infiniteQueryOptions, type QueryClient} from '@tanstack/react-query';
import {
  type CommentOrder,
  type CommentRecord,
  fetchPostComments,
  type PostRecord,
  patchPost,
  postKeys,
} from '@/api/posts';
import {onUserLeft} from '@/session/owner';
import {addPage, addUnsent, findComment, type SentComment} from '../edits';
import {commentKeys} from './keys';

/** `isLast` tells how the service answered: the comments are changed here. */
type Page = {comments: CommentRecord[]; isLast: boolean};
type Thread = InfiniteData<Page, number>;
export type ChangeComments = (comments: CommentRecord[]) => CommentRecord[];

const PAGE_SIZE = 10;
export const ORDERS: CommentOrder[] = ['newest', 'highlight'];

export const threadOf = (client: QueryClient, postId: number, order: CommentOrder) =>
  client.getQueryData<Thread>(commentKeys.thread(postId, order));

export const threadQuery = (
  postId: number,
  order: CommentOrder,
  priorityCommentId?: number | null,
) =>
  infiniteQueryOptions({
    queryKey: commentKeys.thread(postId, order),
    initialPageParam: 0,
    async queryFn({pageParam: offset, client}): Promise<Page> {
      const comments = await fetchPostComments(postId, offset, order, priorityCommentId);
      const isLast = comments.length < PAGE_SIZE;
      if (offset > 0) return {comments, isLast};
      const stored = addPage(justStored(client, postId, order), comments);
      return {comments: withThoseUnderWay(postId, stored), isLast};
    },
    getNextPageParam: (last, pages) => (last.isLast ? undefined : pages.length * PAGE_SIZE),
  });

/** Comments on their way to the service, which a fetch doesn't bring yet. */
export const underWay = new Map<number, {postId: number; sent: SentComment}>();
onUserLeft(() => underWay.clear());

/** Comments that were stored while a list was being read again. */
export const storedMeanwhile = new Set<number>();

/** They stay first, where she saw them. Before its first read, a list holds only what she has written. */
function justStored(client: QueryClient, postId: number, order: CommentOrder) {
  const {data, dataUpdatedAt} =
    client.getQueryState<Thread>(commentKeys.thread(postId, order)) ?? {};
  const shown = data?.pages[0]?.comments ?? [];
  return shown.filter(({id, isDisabled}) =>
    dataUpdatedAt ? storedMeanwhile.has(id) : !isDisabled,
  );
}

const withThoseUnderWay = (postId: number, comments: CommentRecord[]) =>
  [...underWay.values()]
    .filter(({postId: id, sent: {fakeId, parentCommentId}}) => {
      // A reply to a comment that was just stored came with it.
      return id === postId && !findComment(comments, fakeId, parentCommentId);
    })
    .reduce((page, {sent}) => addUnsent(page, sent), comments);

/** New comments push older ones to the next page, so that one may come twice. */
export const joinPages = ({pages}: Thread): CommentRecord[] =>
  addPage(
    [],
    pages.flatMap(({comments}) => comments),
  );

/** What each of the lists holds, as far as they are cached. */
export const cachedComments = (client: QueryClient, postId: number) =>
  ORDERS.map(order => {
    const thread = threadOf(client, postId, order);
    return thread ? joinPages(thread) : [];
  });

/** A change leaves the list as old as it was: one that is new here is fetched at the next look. */
const writeThread = (client: QueryClient, postId: number, order: CommentOrder, thread: Thread) => {
  const key = commentKeys.thread(postId, order);
  client.setQueryData(key, thread, {updatedAt: client.getQueryState(key)?.dataUpdatedAt ?? 0});
};

export function readAgain(client: QueryClient, postId: number) {
  client.invalidateQueries({queryKey: commentKeys.all(postId)});
  client.invalidateQueries({queryKey: postKeys.detail(postId)});
}

/** Returns the way back; whatever else changed meanwhile is fetched anew. */
export function saveThread(client: QueryClient, postId: number): () => void {
  const post = client.getQueryData<PostRecord>(postKeys.detail(postId));
  const threads = ORDERS.map(order => [order, threadOf(client, postId, order)] as const);
  return () => {
    for (const [order, thread] of threads) {
      const queryKey = commentKeys.thread(postId, order);
      if (thread) client.setQueryData(queryKey, thread);
      else client.resetQueries({queryKey, exact: true});
    }
    if (post)
      patchPost(client, postId, () => ({
        comments: post.comments,
        numberComment: post.numberComment,
      }));
    readAgain(client, postId);
  };
}

/** Changes both lists, as far as they are cached. */
export function changePages(client: QueryClient, postId: number, change: ChangeComments) {
  for (const order of ORDERS) {
    const thread = threadOf(client, postId, order);
    if (!thread) continue;
    const pages = thread.pages.map(page => ({...page, comments: change(page.comments)}));
    writeThread(client, postId, order, {...thread, pages});
  }
}

/** Creates a list that isn't cached yet. */
export function changeFirstPages(client: QueryClient, postId: number, change: ChangeComments) {
  for (const order of ORDERS) {
    const {pages, pageParams} = threadOf(client, postId, order) ?? {pages: [], pageParams: [0]};
    const [first = {comments: [], isLast: true}, ...others] = pages;
    const changed = {...first, comments: change(first.comments)};
    writeThread(client, postId, order, {pages: [changed, ...others], pageParams});
  }
}
