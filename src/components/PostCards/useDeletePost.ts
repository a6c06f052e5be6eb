import type {QueryClient} from '@tanstack/react-query';
import {
  changePost,
  deletePost,
  type PostRecord,
  patchPost,
  postKeys,
  restartFetches,
} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {showToast} from '@/navigation';

/** Deletes a post. It counts as deleted from the tap on, unless that fails. */
export function useDeletePost(post: PostRecord | null | undefined, onDeleted?: () => void) {
  const postId = post?.id ?? 0;
  const restore = (client: QueryClient) => {
    patchPost(client, postId, () => ({hasDeleted: false}));
    showToast({message: 'Không thể xoá bài viết!'});
  };
  const send = useSend({
    mutationKey: ['post', postId, 'delete'],
    mutationFn: ({id}: PostRecord) => deletePost(id),
    onMutate: (deleted, {client}) => changePost(client, deleted, () => ({hasDeleted: true})),
    onSuccess: (answer, deleted, _saved, {client}) => {
      if (answer?.status !== 1) return restore(client);
      // A fetch that began earlier may have brought it back.
      changePost(client, deleted, () => ({hasDeleted: true}));
      restartFetches(client, postKeys.detail(postId));
      showToast({message: 'Đã xoá bài viết!'});
      onDeleted?.();
    },
    onError: (_error, _post, _saved, {client}) => restore(client),
  });
  return {deletePost: () => post && send(post)};
}
