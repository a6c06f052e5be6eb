// One entry of the query cache holds a post that the user has opened or done something with. Lists
// hold records of their own; wherever a post is shown, the newer of the two counts.

import type {Query, QueryClient, QueryFilters, QueryKey} from '@tanstack/react-query';
import type {Id} from '../records';
import type {PostRecord} from './records';

/** A link brings the id as text: both forms mean the same post. */
export const postKeys = {
  detail: (postId: Id) => ['post', 'detail', Number(postId)] as const,
  /** Begins with the post that opened it. */
  videos: (postId: number) => ['post', postId, 'videos', 'related'] as const,
};

export const isVideoList = ({queryKey: [root, , list]}: Pick<Query, 'queryKey'>) =>
  root === 'post' && list === 'videos';

/** Changes the cached post, if there is one. */
export function patchPost(
  client: QueryClient,
  postId: Id,
  change: (post: PostRecord) => Partial<PostRecord>,
) {
  client.setQueryData<PostRecord>(
    postKeys.detail(postId),
    post => post && {...post, ...change(post)},
  );
}

const firstSights = new WeakMap<PostRecord, number>();

/** A record whose list doesn't say when it was read is as old as its first showing. */
function readTimeOf(post: PostRecord): number {
  if (post.readAt) return post.readAt;
  if (!firstSights.has(post)) firstSights.set(post, Date.now());
  return firstSights.get(post) ?? 0;
}

/** The cached post, if it is newer than this record of a list. */
export function newerPost(client: QueryClient, post: PostRecord): PostRecord | undefined {
  const readAt = readTimeOf(post);
  const state = client.getQueryState<PostRecord>(postKeys.detail(post.id));
  return state && state.dataUpdatedAt >= readAt ? state.data : undefined;
}

/** Changes a post for everybody who shows it; a list's record enters the cache for that. */
export function changePost(
  client: QueryClient,
  post: PostRecord,
  change: (post: PostRecord) => Partial<PostRecord>,
) {
  const current = newerPost(client, post) ?? post;
  client.setQueryData<PostRecord>(postKeys.detail(post.id), {...current, ...change(current)});
}

/**
 * A fetch that began before a change would undo it: it begins again. That of a further page goes on from
 * the pages as they are now, so the change has to be there already.
 */
export const restartFetches = (
  client: QueryClient,
  queryKey: QueryKey,
  predicate?: QueryFilters['predicate'],
) =>
  Promise.allSettled(
    client
      .getQueryCache()
      .findAll({queryKey, fetchStatus: 'fetching', predicate})
      .map(query =>
        query.fetch(undefined, {cancelRefetch: true, meta: query.state.fetchMeta ?? undefined}),
      ),
  );
