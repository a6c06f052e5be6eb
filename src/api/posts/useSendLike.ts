// The like of a post lives in its cached record, which every card and screen follows.
import type {QueryClient} from '@tanstack/react-query';
import {onUserLeft} from '@/session/owner';
import {Refusal} from '@/utils/refusal';
import {useSend} from '../useSend';
import {changePost, patchPost, postKeys, restartFetches} from './cache';
import type {PostRecord} from './records';
import {likePost} from './requests';

/** The likes of a post that are on their way: the last wish, and what the service holds so far. */
const underWay = new Map<number, {isWanted: boolean; isStored: boolean}>();
onUserLeft(() => underWay.clear());

const setLiked = (post: PostRecord, isLiked: boolean): PostRecord =>
  Boolean(post.isLikePost) === isLiked
    ? post
    : {
        ...post,
        isLikePost: isLiked ? 1 : 0,
        numberLike: Math.max((post.numberLike ?? 0) + (isLiked ? 1 : -1), 0),
      };

/** A fetch may bring a post that doesn't know yet of a like on its way. */
export function withOwnLike(post: PostRecord): PostRecord {
  const likes = underWay.get(post.id);
  return likes ? setLiked(post, likes.isWanted) : post;
}

/** From now on the cached post says what the service holds. */
function settle(client: QueryClient, postId: number) {
  const likes = underWay.get(postId);
  underWay.delete(postId);
  if (!likes) return;
  patchPost(client, postId, post => setLiked(post, likes.isStored));
  restartFetches(client, postKeys.detail(postId));
}

/**
 * Likes a post, or takes the like back. It shows at once, and is undone when the service refuses it or
 * the last attempt has failed. The likes of one post go out one after the other: the last wish wins.
 */
export function useSendLike(post: PostRecord, onStored?: (isLiked: boolean) => void) {
  const mutationKey = ['post', post.id, 'liked'];
  const isAlone = (client: QueryClient) => client.isMutating({mutationKey}) === 1;

  return useSend({
    mutationKey,
    scope: {id: `post-${post.id}-liked`},
    retry: (failures, error) => failures < 3 && !(error instanceof Refusal),
    mutationFn: (isLiked: boolean) => likePost(post.id, !isLiked),
    onMutate(isWanted, {client}) {
      const earlier = isAlone(client) ? undefined : underWay.get(post.id);
      underWay.set(post.id, {isWanted, isStored: earlier?.isStored ?? !isWanted});
      changePost(client, post, withOwnLike);
    },
    onSettled(answer, _error, isLiked, _saved, {client}) {
      const likes = underWay.get(post.id);
      const isAccepted = answer?.status === 1;
      if (likes && isAccepted) likes.isStored = isLiked;
      if (isAlone(client)) settle(client, post.id);
      if (isAccepted) onStored?.(isLiked);
    },
  });
}
