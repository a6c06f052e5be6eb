// One entry of the query cache holds a post, for every screen that shows it; lists of videos hold copies.

import type {Query, QueryClient, QueryKey} from '@tanstack/react-query';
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

/** Changes the cached post, if there is one, and returns the way back. */
export function patchPost(
  client: QueryClient,
  postId: Id,
  change: (post: PostRecord) => Partial<PostRecord>,
): () => void {
  const key = postKeys.detail(postId);
  const saved = client.getQueryData<PostRecord>(key);
  if (!saved) return () => {};
  client.setQueryData<PostRecord>(key, {...saved, ...change(saved)});
  return () => client.setQueryData(key, saved);
}

/** A fetch that began before a change would undo it: it begins again. */
export const restartFetches = (client: QueryClient, queryKey: QueryKey) =>
  client.invalidateQueries({queryKey, fetchStatus: 'fetching', refetchType: 'all'});
