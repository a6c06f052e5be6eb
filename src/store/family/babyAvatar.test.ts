import {uploadImage} from '@/api';
import {request} from '@/api/request';
import {initializeStore} from '..';
import {uploadBabyAvatar} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({...jest.requireActual('@/api'), uploadImage: jest.fn()}));
jest.mock('@/api/request', () => ({request: jest.fn()}));

const photo = {uri: 'file:///a.jpg', width: 10, height: 10};
const {dispatch} = initializeStore();

it.each([
  ['stored', {data: {image_name: 'a.jpg'}}, {status: 1}, [[true]]],
  ['refused', {data: {image_name: 'a.jpg'}}, {status: 0}, [[false]]],
  ['not taken by the upload host', {isOk: 0}, {status: 1}, [[false]]],
])('tells that a photo was %s', async (_case, upload, answer, told) => {
  jest.mocked(uploadImage).mockResolvedValue(upload);
  jest
    .mocked(request<unknown>)
    .mockReset()
    .mockResolvedValue(answer);
  const callback = jest.fn();
  dispatch(uploadBabyAvatar(photo, 5, callback));
  await new Promise(resolve => setTimeout(resolve));
  expect(callback.mock.calls).toEqual(told);
  const sent = jest
    .mocked(request)
    .mock.calls.map(([url, , body]) => [url.split('/api/')[1], body]);
  const edit = ['users/assistance/baby/5/edit', {image: 'a.jpg'}];
  expect(sent).toEqual('data' in upload ? [edit] : []);
});
