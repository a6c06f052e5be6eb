import {uploadImage} from '@/api';
import {sendChildEdit} from '@/api/family/requests';
import {initializeStore} from '..';
import {uploadBabyAvatar} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// The rest of the module stays real; the store's other code may need it.
jest.mock('@/api', () => ({...jest.requireActual('@/api'), uploadImage: jest.fn()}));
jest.mock('@/api/family/requests');

/**
 * Jest lifts mock factories above the imports and lets them use outer variables whose names begin
 * with "mock".
 */
const mockPublish = jest.fn();
jest.mock('../uploads/workers', () => ({
  uploadWorkers: {
    watchUserUploadBabyAvatar: {
      types: ['ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR_SUCCESS'],
      // The arrow function puts off reading mockPublish, which has no value yet when the factory
      // runs.
      handler: () => mockPublish(),
    },
  },
}));

const photo = {uri: 'file:///a.jpg', width: 10, height: 10};
const {dispatch} = initializeStore();

beforeEach(() => mockPublish.mockClear());

// A row holds the upload's answer, the answer to the edit, and the expected calls of the callback.
it.each([
  ['stored', {data: {image_name: 'a.jpg'}}, {status: 1}, [[true]]],
  ['refused', {data: {image_name: 'a.jpg'}}, {status: 0}, [[false]]],
  ['not answered', {data: {image_name: 'a.jpg'}}, undefined, [[false]]],
  ['not taken by the upload host', {isOk: 0}, {status: 1}, [[false]]],
])(
  'tells that a photo was %s, and publishes only a stored one',
  async (_case, upload, answer, told) => {
    jest.mocked(uploadImage).mockResolvedValue(upload);
    // The reset drops the calls of the row before, which the last check would otherwise count.
    jest.mocked(sendChildEdit).mockReset().mockResolvedValue(answer);
    const callback = jest.fn();
    dispatch(uploadBabyAvatar(photo, 5, callback));
    // A timer fires after the pending promise steps, so the worker has finished by then.
    await new Promise(resolve => setTimeout(resolve));
    expect(callback.mock.calls).toEqual(told);
    expect(mockPublish).toHaveBeenCalledTimes(told[0]?.[0] ? 1 : 0);
    // Without an image name from the host there is nothing to store, so no edit may be sent.
    expect(jest.mocked(sendChildEdit).mock.calls).toEqual(
      'data' in upload ? [[5, {image: 'a.jpg'}]] : [],
    );
  },
);
