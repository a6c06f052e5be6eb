import type {CommentRecord} from '@/api/posts';
import {COMMENT_EDIT_ACTION, USER_FEED_ACTIONS_KEY} from '@/config/constants/menus';
import {pushModal, requireLogin, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {copyText} from '@/platform/clipboard';
import {readableText} from './mentions/markup';

const {DELETE, CopyContent, REPORT} = USER_FEED_ACTIONS_KEY;

/** Opens the menu of a comment: delete, copy, report. */
export function openCommentMenu(
  comment: Pick<CommentRecord, 'id' | 'user' | 'content'>,
  onDelete: () => void,
) {
  const {id, user} = comment;
  const content = comment.content ?? '';
  const actions: Record<string, () => unknown> = {
    [DELETE]: onDelete,
    [CopyContent]: () =>
      copyText(readableText(content)).then(
        () => showToast({message: 'Đã sao chép!'}),
        () => {},
      ),
    [REPORT]: () =>
      pushModal(Screens.Report, {id, title: content, type: 'comment'}).catch(() => {}),
  };
  requireLogin(() => {
    pushModal(Screens.CommentEditModal, {
      options: COMMENT_EDIT_ACTION,
      postUser: user,
      onPressOption: (key: string) => actions[key]?.(),
    }).catch(() => {});
  });
}
