/*
 * Builds the actions behind a question's menu and returns a function that opens the picker modal;
 * the key that the modal reports selects the action. Actions that change something on the service
 * are dispatched with a callback, and its result decides what follows. The caller learns of the
 * outcome through onEngage and onGone.
 */
import {useDispatch} from 'react-redux';
import {logTargetUserEvent} from '@/analytics/events';
import {followOf} from '@/api/follows';
import type {PostRecord} from '@/api/posts/records';
import {chatWith} from '@/components/people/chatWith';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {copyText} from '@/platform/clipboard';
import type {AppDispatch} from '@/store';
import {deletePost, hidePost} from '@/store/posts/actions';
import {blockUser, followUser} from '@/store/users/actions';
import {shareContent} from '@/utils/helpers/display';

type Listeners = {
  onEngage: () => void;
  /** The service has deleted the question, or hides it from the user. */
  onGone: () => void;
};

const warn = (message: string) => showAlert({title: 'Thông báo', message});

/** Gives the function that opens the menu of a question. */
export function useQuestionMenu(post: PostRecord, listeners: Listeners) {
  const {id, title, url, user} = post;
  const dispatch = useDispatch<AppDispatch>();
  const {onEngage, onGone} = listeners;
  // A missing user gets the id 0, which startChat and block refuse with an alert.
  const author = {id: user?.id ?? 0, name: user?.name ?? '', type: user?.type ?? undefined};

  // Shared by delete and hide. A failure calls neither listener, so the question keeps its place
  // in the list.
  function leaveList(hasSucceeded: boolean) {
    if (!hasSucceeded) return;
    onEngage();
    onGone();
  }

  const {isFollowed, toggle} = followOf('user', author.id, user?.isFollow === 1);
  // Serves both follow and unfollow, with isWanted giving the direction. The result goes back
  // through `tell` on success and failure alike, but the toast appears only on success.
  const toggleFollow = () =>
    toggle((isWanted, tell) => {
      const done = `${isWanted ? 'Đã theo dõi' : 'Đã huỷ theo dõi'} ${author.name}`;
      const end = (hasSucceeded: boolean) => {
        tell(hasSucceeded);
        if (hasSucceeded) showToast({message: done});
      };
      dispatch(followUser(author, isWanted ? 1 : 0, end));
    });

  // A missing url and a rejected copyText both leave isCopied falsy, so they end in the same
  // failure toast without an unhandled rejection.
  async function copyLink() {
    const isCopied =
      url &&
      (await copyText(url).then(
        () => true,
        () => false,
      ));
    if (isCopied) onEngage();
    showToast({message: isCopied ? 'Đã sao chép link!' : 'Không sao chép được link!'});
  }

  function startChat() {
    if (author.id <= 0) return warn('Không tìm thấy người dùng này!');
    chatWith({...author, avatar: user?.avatar});
  }

  function share() {
    if (!url) return warn('Không thể chia sẻ bài viết này!');
    onEngage();
    shareContent('Vemalo', '', url, url);
  }

  function block() {
    if (author.id <= 0) return warn('Không thể chặn người dùng này!');
    const content = {content_title: title, content_id: String(id)};
    // Runs once the request has ended. Unlike leaveList, it logs the block and calls onGone
    // without onEngage.
    function tell(hasSucceeded: boolean) {
      if (!hasSucceeded) return;
      logTargetUserEvent(FIREBASE_LOG_EVENT.blockUser, author, content);
      onGone();
    }
    dispatch(blockUser(author.id, 1, tell));
  }

  // The keys have to match those that the modal reports. An unknown key does nothing, because the
  // lookup is followed by an optional call.
  const actions: Record<string, (() => unknown) | undefined> = {
    follow: toggleFollow,
    unfollow: toggleFollow,
    'copy-link': copyLink,
    message: startChat,
    delete: () => (id > 0 ? dispatch(deletePost(id, leaveList)) : warn('Không thể xoá bài viết!')),
    report: () => pushModal(Screens.Report, {id, title, type: 'question'}).catch(() => {}),
    share,
    block,
    hide: () => (id > 0 ? dispatch(hidePost(id, leaveList)) : warn('Không thể ẩn bài viết này!')),
  };

  // isFollowed is called when the menu opens, not when the hook renders, so the modal gets the
  // follow state of that moment.
  return () =>
    pushModal(Screens.PickerModal, {
      post,
      isFollowed: isFollowed(),
      onModalSelected: ({key}) => actions[key]?.(),
    }).catch(() => {});
}
