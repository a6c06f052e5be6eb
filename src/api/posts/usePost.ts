import {notifyManager, useQuery, useQueryClient} from '@tanstack/react-query';
import {useCallback, useMemo, useSyncExternalStore} from 'react';
import {isNullOrEmpty} from '@/utils/validators';
import {Refusal} from '../envelope';
import {hearFollows} from '../follows';
import type {Id} from '../records';
import {newerPost, postKeys} from './cache';
import type {PostRecord} from './records';
import {fetchPost} from './requests';
import {withOwnLike} from './useSendLike';
import {wellFormed} from './wellFormed';

class NoSuchPost extends Refusal {}

/** An answer without a post must not replace the one that the cache holds. */
async function readPost(postId: Id, sourceScreen: string): Promise<PostRecord> {
  const askedAt = Date.now();
  const post = await fetchPost(postId, sourceScreen);
  if (!post || isNullOrEmpty(post)) throw new NoSuchPost();
  hearFollows('user', [post.user], askedAt);
  return withOwnLike(wellFormed(post));
}

/** The post of a screen: shown from the cache at once, and fetched anew whenever the screen opens. */
export function usePostDetail(postId: Id, sourceScreen = '') {
  const {data, isPending, isFetching, refetch, isError, error} = useQuery({
    queryKey: postKeys.detail(postId),
    queryFn: () => readPost(postId, sourceScreen),
    refetchOnMount: 'always',
  });
  return {
    post: data,
    isLoading: isPending,
    isFetching,
    refetch,
    isError,
    /** The service has said that there is no such post. */
    isMissing: error instanceof NoSuchPost,
  };
}

/** The record of a list as it is now: it follows what the user does with the post, anywhere. */
export function usePostCard<Post extends PostRecord | null | undefined>(post: Post) {
  const client = useQueryClient();
  const subscribe = useCallback(
    (listener: () => void) => client.getQueryCache().subscribe(notifyManager.batchCalls(listener)),
    [client],
  );
  const newer = useSyncExternalStore(subscribe, () => (post ? newerPost(client, post) : undefined));
  return useMemo(() => {
    if (!post) return {post};
    // These belong to the post's place in its list.
    const {ads, source, colorBackground} = post;
    const current = newer ? {...post, ...newer, ads, source, colorBackground} : post;
    return {post: withOwnLike(wellFormed(current))};
  }, [post, newer]);
}
