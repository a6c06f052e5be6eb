import type {QueryClient} from '@tanstack/react-query';
import {useSend} from '../useSend';
import {patchPost, postKeys, restartFetches} from './cache';
import type {PostRecord} from './records';
import {likePost} from './requests';

/** The state before the tap. */
type Likes = {isLiked: boolean; numberLiked: number};

/** Likes of one post that follow each other while the first is still on its way. */
type Row = {isWanted: boolean; isAccepted?: boolean; restore: () => void};

const rows = new Map<number, Row>();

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
  const row = rows.get(post.id);
  return row ? setLiked(post, row.isWanted) : post;
}

/** From now on the cached post says what the service knows. */
function endRow(client: QueryClient, postId: number) {
  const row = rows.get(postId);
  rows.delete(postId);
  if (!row) return;
  const {isAccepted, restore} = row;
  if (isAccepted === undefined) return restore();
  const key = postKeys.detail(postId);
  const post = client.getQueryData<PostRecord>(key);
  if (post && Boolean(post.isLikePost) !== isAccepted) {
    client.setQueryData(key, setLiked(post, isAccepted));
  }
  restartFetches(client, key);
}

/**
 * Sends likes of a post and keeps its cached copy in step, restored when the last attempt has failed.
 * The likes of one post go out one after the other, so that the last wish wins.
 */
export function useSendLike(postId: number, onSent?: (before: Likes) => void) {
  const mutationKey = ['post', postId, 'liked'];
  const isAlone = (client: QueryClient) => client.isMutating({mutationKey}) === 1;

  return useSend({
    mutationKey,
    scope: {id: `post-${postId}-liked`},
    retry: 3,
    mutationFn: ({isLiked}: Likes) => likePost(postId, isLiked),
    onMutate({isLiked, numberLiked}, {client}) {
      const restore = patchPost(client, postId, () => ({
        isLikePost: isLiked ? 0 : 1,
        numberLike: numberLiked + (isLiked ? -1 : 1),
      }));
      const row = isAlone(client) ? undefined : rows.get(postId);
      rows.set(postId, {restore, ...row, isWanted: !isLiked});
    },
    onSuccess(_answer, before, _saved, {client}) {
      const row = rows.get(postId);
      if (row) row.isAccepted = !before.isLiked;
      if (isAlone(client)) endRow(client, postId);
      onSent?.(before);
    },
    onError(_error, _before, _saved, {client}) {
      if (isAlone(client)) endRow(client, postId);
    },
  });
}
