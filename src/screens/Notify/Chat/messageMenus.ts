// What a long press on a message offers.
import {readableText} from '@/components/comments/mentions/markup';
import {type CommentMenuEntry, USER_FEED_ACTIONS_KEY} from '@/config/constants/menus';
import {pushModal, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {copyText} from '@/platform/clipboard';
import {savePhoto} from '@/platform/savePhoto';

/**
 * Opens the modal with a single option. The handler can ignore the key it is given, as there is
 * nothing else to pick. A failed action and a failed push both end silently.
 */
function offer(option: CommentMenuEntry, act: () => Promise<unknown>) {
  const onPressOption = () => act().catch(() => {});
  pushModal(Screens.CommentEditModal, {options: [option], onPressOption}).catch(() => {});
}

export const openPhotoMenu = (address: string) =>
  offer({key: 'save-to-camera-roll', icon: 'ic-download', title: 'Lưu'}, () => savePhoto(address));

export const openTextMenu = (text: string) =>
  offer({key: USER_FEED_ACTIONS_KEY.CopyContent, icon: 'ic-check-list', title: 'Sao chép'}, () =>
    copyText(readableText(text)).then(() => showToast({message: 'Đã sao chép!'})),
  );
