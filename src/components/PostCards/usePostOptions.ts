import {useDispatch} from 'react-redux';
import {useAnalytics} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {chatWith} from '@/components/people/chatWith';
import type {USER_FEED_ACTIONS} from '@/config/constants/menus';
import {pushModal, requireLogin, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {copyText} from '@/platform/clipboard';
import type {AppDispatch} from '@/store';
import {hidePost} from '@/store/posts/actions';
import {blockUser as sendBlock} from '@/store/users/actions';
import {shareContent} from '@/utils/helpers/display';
import {useDeletePost} from './useDeletePost';
import {useFollowUser} from './useFollowUser';

type MenuEntry = (typeof USER_FEED_ACTIONS)[number];

const OPEN_TO_GUESTS: readonly MenuEntry['key'][] = ['share', 'copy-link', 'report'];

const warn = (message: string) => showAlert({title: 'Thông báo', message});

/** What a user may do with a post and its writer, from the menu of the post or on its own. */
export function usePostOptions(
  post: PostRecord | null | undefined,
  eventName: string,
  traits?: Record<string, unknown>,
) {
  const dispatch = useDispatch<AppDispatch>();
  const analytics = useAnalytics();
  const {isFollowed, toggleFollow} = useFollowUser(post?.user);
  const {deletePost} = useDeletePost(post);
  const record = (action: string) => analytics.post?.(eventName, {...traits, action});

  const copyLink = async () => {
    try {
      if (!post?.url) throw new Error('No address');
      await copyText(post.url);
      record('Copy link');
      showToast({message: 'Đã sao chép link!'});
    } catch {
      showToast({message: 'Không sao chép được link!'});
    }
  };

  const startChat = () => {
    if (!post?.user) return warn('Không tìm thấy người dùng này!');
    chatWith({...post.user, id: post.user.id ?? 0});
    record('Chat with writer');
  };

  const sharePost = () => {
    if (!post?.url) return warn('Không thể chia sẻ bài viết này!');
    record('Share post');
    shareContent('Vemalo', '', post.url, post.url);
  };

  const blockUser = () => {
    if (!post?.user?.id) return warn('Không thể chặn người dungg này!');
    dispatch(sendBlock(post.user.id, 1, isBlocked => isBlocked && record('Block writer')));
  };

  const blockPost = () => {
    if (!post?.id) return warn('Không thể ẩn bài viết này!');
    dispatch(hidePost(post.id, isHidden => isHidden && record('Hide post')));
  };

  const report = () => {
    pushModal(Screens.Report, {
      id: post?.id,
      title: post?.title,
      type: 'question',
      onReportSuccess: () => record('Report'),
    }).catch(() => {});
  };

  const actions: Record<MenuEntry['key'], () => void> = {
    unfollow: () => {
      record('Unfollow writer');
      toggleFollow();
    },
    follow: () => {
      record('Follow writer');
      toggleFollow();
    },
    message: startChat,
    share: sharePost,
    'copy-link': copyLink,
    block: blockUser,
    hide: blockPost,
    report,
    delete: () => (post?.id ? deletePost() : warn('Không thể xoá bài viết này!')),
  };

  const openOptionsMenu = () => {
    record('Open post menu');
    pushModal(Screens.PickerModal, {
      post: post ?? undefined,
      isFollowed: isFollowed(),
      onModalSelected: ({key}: MenuEntry) =>
        OPEN_TO_GUESTS.includes(key) ? actions[key]() : requireLogin(actions[key]),
    }).catch(() => {});
  };

  return {
    openOptionsMenu,
    sharePost,
    blockPost,
    deletePost,
    startChat,
    blockUser,
    copyLink,
    report,
  };
}
