import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useAnalytics} from '@/analytics';
import {type CommentRecord, likeComment, restartFetches, sendDeleteComment} from '@/api/posts';
import {showToast} from '@/navigation';
import {requireLogin} from '@/navigation/guards';
import {sendLike} from '../sendLike';
import {confirmDeletedComment, hideDeletedComment, showLikedComment} from './changes';
import {commentKeys} from './keys';
import {saveThread} from './thread';

const likesOf = ({id, isLike, numberLike}: CommentRecord) => ({
  id,
  isLiked: isLike === 1,
  numberLike: numberLike ?? 0,
});

/** A comment or reply on view. Of a reply, `parentId` names the top-level comment. */
export function useComment(comment: CommentRecord, postId: number) {
  const client = useQueryClient();
  const analytics = useAnalytics();
  // Until the service has answered, the tap holds, even against a fetch that began earlier.
  const [own, setOwn] = useState<ReturnType<typeof likesOf>>();
  const likes = own?.id === comment.id ? own : likesOf(comment);

  const toggleLiked = (parentId?: number | null) => requireLogin(() => changeLike(parentId));

  function changeLike(parentId?: number | null) {
    const isLiked = !likes.isLiked;
    const numberLike = likes.numberLike + (isLiked ? 1 : -1);
    const isLike = isLiked ? 1 : 0;
    setOwn({id: comment.id, isLiked, numberLike});
    showLikedComment(client, postId, comment.id, parentId, isLike);
    analytics.post?.('comment_like', {
      source_box_name: null,
      source_tab_name: null,
      source_position: null,
      ad_id: null,
      ad_type: null,
      action: '',
      post_id: postId || '',
    });
    const send = () => likeComment(comment.id, isLike);
    sendLike(comment.id, isLike, send, stored => {
      showLikedComment(client, postId, comment.id, parentId, stored);
      restartFetches(client, commentKeys.all(postId));
      setOwn(undefined);
    });
  }

  /** Resolves with whether the comment is gone. */
  async function deleteComment(parentId?: number | null): Promise<boolean> {
    const restore = saveThread(client, postId);
    hideDeletedComment(client, postId, comment.id, parentId);
    try {
      await sendDeleteComment(comment.id, {postId, parentId});
    } catch {
      showToast({message: 'Đã xảy ra lỗi khi xóa bình luận!'});
      restore();
      return false;
    }
    confirmDeletedComment(client, postId, comment.id, parentId);
    showToast({message: 'Đã xóa bình luận!'});
    return true;
  }

  return {
    ...comment,
    isLiked: likes.isLiked,
    numberLike: likes.numberLike,
    numberReply: comment.numberReply ?? 0,
    toggleLiked,
    deleteComment,
  };
}
