import type {CommentRecord} from '@/api/posts';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

/** Shows a comment with all its replies on a screen of its own. */
export const openThread = (postId: number, comment: CommentRecord) =>
  pushSingleScreen(Storage.currentScreenStackId, Screens.DetailComment, 'Bình luận', {
    postId,
    comment,
  });
