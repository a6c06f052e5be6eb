// From a choice in the menu to the picked items: permission first, then the limits, then the picker.
import {showToast} from '@/navigation';
import {showAlert} from '@/platform/alert';
import {checkPermission, openSettings, requestPermission} from '@/platform/permissions';
import {
  type MediaPick,
  type MediaSource,
  type PickedMedia,
  pickMedia,
} from '@/platform/photoPicker';
import type {AppDispatch, RootState} from '@/store';
import {updatePermissionsStatus} from '@/store/uploads/actions';

const MOST_PHOTOS = 6;

const CAMERA = {permission: 'camera', field: 'cameraPermissionStatus', name: 'máy ảnh'} as const;
const GALLERY = {
  permission: 'gallery',
  field: 'galleryPermissionStatus',
  name: 'thư viện ảnh',
} as const;

/** What the editor holds already. */
export type HeldMedia = {currentAssetsCount: number; isVideo: boolean};

const pointToSettings = (name: string) =>
  showAlert({
    title: `Norelo không có quyền truy cập vào ${name} của bạn!`,
    message:
      'Hãy vào phần cài đặt trong máy của bạn và cấp quyền truy cập ảnh để gắn ảnh vào bài viết nhé',
    buttons: [
      {text: 'Từ chối', style: 'destructive'},
      {text: 'Cấp quyền', onPress: openSettings},
    ],
  });

const mayUse =
  (source: MediaSource) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const {permission, field, name} = source === 'camera' ? CAMERA : GALLERY;
    // She may have changed it in the system's settings since it was stored.
    const status = await checkPermission(permission).catch(() => getState().permissions[field]);
    if (status === 'unavailable') {
      showAlert({
        title: 'Đã có lỗi xảy ra!',
        message: 'Tính năng này hiện không khả dụng trên thiết bị của bạn',
      });
      return false;
    }
    if (status === 'blocked') {
      pointToSettings(name);
      return false;
    }
    if (status !== 'denied') return true;
    const answer = await requestPermission(permission).catch(() => 'denied' as const);
    if (answer !== 'denied') dispatch(updatePermissionsStatus({[field]: answer}));
    return answer === 'granted' || answer === 'limited';
  };

function limitReached(source: MediaSource, {currentAssetsCount, isVideo}: HeldMedia) {
  if (source === 'video' && isVideo) {
    return {title: 'Chỉ được đăng tối đã 1 video!', message: 'Hãy xoá video bạn đã chọn trước đó'};
  }
  if (source !== 'video' && currentAssetsCount >= MOST_PHOTOS) {
    return {
      title: 'Chỉ được đăng tối đã 6 ảnh!',
      message: 'Hãy xoá bớt 1 trong các ảnh bạn đã chọn',
    };
  }
}

function explain({code, message}: NonNullable<MediaPick['error']>) {
  if (code === 'permission') return pointToSettings('máy ảnh hoặc thư viện ảnh');
  const hasNoCamera = code === 'camera_unavailable';
  showToast({
    message: hasNoCamera ? 'Không thể sử dụng máy ảnh trên thiết bị của bạn!' : message || code,
  });
}

/** Gives the picked items. When there are none, the user has cancelled or has been told why. */
export const chooseMedia =
  (source: MediaSource, held: HeldMedia) =>
  async (dispatch: AppDispatch): Promise<PickedMedia[]> => {
    if (!(await dispatch(mayUse(source)))) return [];
    const limit = limitReached(source, held);
    if (limit) {
      showAlert(limit);
      return [];
    }
    const room = source === 'photo' ? MOST_PHOTOS - held.currentAssetsCount : 1;
    const {items, error} = await pickMedia(source, room);
    if (error) explain(error);
    return items;
  };
