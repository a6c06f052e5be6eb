import type {CommentRecord} from '@/api/posts';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

/** Shows a comment with all its replies on a screen of its own, where she may answer one of them. */
export const openThread = (postId: number, comment: CommentRecord, answered?: CommentRecord) =>
  openTitled(Screens.DetailComment, 'Bình luận', {postId, comment, answered});
