import {deletePost, type PostRecord, patchPost} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {showToast} from '@/navigation';

/** Deletes a post. Its cached copy counts as deleted from the tap on, unless that fails. */
export function useDeletePost(post: PostRecord | null | undefined, onDeleted?: () => void) {
  const postId = post?.id ?? 0;
  const send = useSend({
    mutationKey: ['post', postId, 'delete'],
    // Fails without a connection: nobody expects a post to go later, unasked.
    networkMode: 'always',
    mutationFn: (_: undefined) => deletePost(postId),
    onMutate: (_, {client}) => patchPost(client, postId, () => ({hasDeleted: true})),
    onSuccess: ({status}, _, restore) => {
      if (status !== 1) {
        restore();
        showToast({message: 'Không thể xoá bài viết!'});
        return;
      }
      showToast({message: 'Đã xoá bài viết!'});
      onDeleted?.();
    },
    onError: (_error, _, restore) => restore?.(),
  });
  return {deletePost: () => post && send(undefined)};
}
