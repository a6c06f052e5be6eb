import type {CommentRecord} from '@/api/posts';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

/** Shows a comment with all its replies on a screen of its own. */
export const openThread = (postId: number, comment: CommentRecord) =>
  openTitled(Screens.DetailComment, 'Bình luận', {postId, comment});
