import {useSend} from '../useSend';
import {patchPost} from './cache';
import {likePost} from './requests';

/** The state before the tap. */
type Likes = {isLiked: boolean; numberLiked: number};

/**
 * Sends likes of a post and keeps its cached copy in step, restored when the last attempt has failed.
 * The likes of one post go out one after the other, so that the last wish wins.
 */
export function useSendLike(postId: number, onSent?: (before: Likes) => void) {
  return useSend({
    mutationKey: ['post', postId, 'liked'],
    scope: {id: `post-${postId}-liked`},
    retry: 3,
    mutationFn: ({isLiked}: Likes) => likePost(postId, isLiked),
    onMutate: ({isLiked, numberLiked}, {client}) =>
      patchPost(client, postId, () => ({
        isLikePost: isLiked ? 0 : 1,
        numberLike: numberLiked + (isLiked ? -1 : 1),
      })),
    onSuccess: (_answer, before) => onSent?.(before),
    onError: (_error, _before, restore) => restore?.(),
  });
}
