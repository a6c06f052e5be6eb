import {configureStore} from '@reduxjs/toolkit';
import {showAlert} from '@/platform/alert';
import {checkPermission, type PermissionStatus, requestPermission} from '@/platform/permissions';
import {pickMedia} from '@/platform/photoPicker';
import {rootReducer} from '@/store/reducer';
import {updatePermissionsStatus} from '@/store/uploads/actions';
import {chooseMedia} from './chooseMedia';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));
jest.mock('@/platform/photoPicker', () => ({pickMedia: jest.fn()}));

const nothing = {currentAssetsCount: 0, isVideo: false};
const titles = () => jest.mocked(showAlert).mock.calls.map(([{title}]) => title);

function storeWith(status: PermissionStatus) {
  jest.resetAllMocks();
  jest.mocked(pickMedia).mockResolvedValue({items: []});
  jest.mocked(checkPermission).mockResolvedValue(status);
  const store = configureStore({reducer: rootReducer});
  store.dispatch(
    updatePermissionsStatus({cameraPermissionStatus: status, galleryPermissionStatus: status}),
  );
  return store;
}

it.each([
  ['granted', 2, []],
  ['limited', 2, []],
  ['denied', 0, []],
  ['blocked', 0, ['Norelo không có quyền truy cập vào thư viện ảnh của bạn!']],
  ['unavailable', 0, ['Đã có lỗi xảy ra!']],
] as const)(
  'after the answer %s, two presses open the library %d times',
  async (answer, times, alerts) => {
    const {dispatch} = storeWith('denied');
    jest.mocked(requestPermission).mockResolvedValue(answer);
    jest.mocked(checkPermission).mockResolvedValueOnce('denied').mockResolvedValue(answer);
    await dispatch(chooseMedia('photo', nothing));
    await dispatch(chooseMedia('photo', nothing));
    expect(pickMedia).toHaveBeenCalledTimes(times);
    expect(titles()).toEqual(alerts);
  },
);

it.each([
  ['granted', 'blocked', 'granted', 0],
  ['reset', 'granted', 'denied', 1],
] as const)(
  'believes a permission that was %s in the settings',
  async (_, known, status, questions) => {
    const {dispatch} = storeWith(known);
    jest.mocked(checkPermission).mockResolvedValue(status);
    jest.mocked(requestPermission).mockResolvedValue('granted');
    await dispatch(chooseMedia('photo', nothing));
    expect(requestPermission).toHaveBeenCalledTimes(questions);
    expect(pickMedia).toHaveBeenCalledTimes(1);
    expect(titles()).toEqual([]);
  },
);

it.each([
  ['photo', 4, false, [['photo', 2]], []],
  ['photo', 1, true, [['photo', 5]], []],
  ['video', 6, false, [['video', 1]], []],
  ['camera', 6, false, [], ['Chỉ được đăng tối đã 6 ảnh!']],
  ['video', 1, true, [], ['Chỉ được đăng tối đã 1 video!']],
] as const)(
  'keeps the limits: %s beside %d items',
  async (source, count, isVideo, picks, alerts) => {
    await storeWith('granted').dispatch(chooseMedia(source, {currentAssetsCount: count, isVideo}));
    expect(jest.mocked(pickMedia).mock.calls).toEqual(picks);
    expect(titles()).toEqual(alerts);
  },
);
