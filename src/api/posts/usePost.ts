import {useQuery} from '@tanstack/react-query';
import {isNullOrEmpty} from '@/utils/validators';
import type {Id} from '../records';
import {postKeys} from './cache';
import type {PostRecord} from './records';
import {fetchPost} from './requests';
import {withOwnLike} from './useSendLike';

class NoSuchPost extends Error {}

const RETRIES = 3;

/** An answer without a post must not replace the one that the cache holds. */
async function readPost(postId: Id, sourceScreen: string): Promise<PostRecord> {
  const post = await fetchPost(postId, sourceScreen);
  if (!post || isNullOrEmpty(post)) throw new NoSuchPost();
  return withOwnLike(post);
}

const query = (postId: Id, sourceScreen = '') => ({
  queryKey: postKeys.detail(postId),
  queryFn: () => readPost(postId, sourceScreen),
  retry: (failures: number, error: Error) => !(error instanceof NoSuchPost) && failures < RETRIES,
});

/** The post of a screen: shown from the cache at once, and fetched anew whenever the screen opens. */
export function usePostDetail(postId: Id, sourceScreen?: string) {
  const {data, isPending, isFetching, refetch, isError} = useQuery({
    ...query(postId, sourceScreen),
    refetchOnMount: 'always',
  });
  // Without a connection the first load waits, which is no answer yet.
  return {post: data, isLoading: isPending, isFetching, refetch, isError};
}

/** The freshest copy of a post that a list holds; it starts the cache entry and never fetches. */
export function usePostCard(post: PostRecord) {
  const {data} = useQuery({...query(post.id), enabled: false, initialData: post});
  return {post: data};
}
