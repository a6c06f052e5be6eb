/*
 * Runs the profile workers in a real store over a mocked request. Each test sets the answer,
 * dispatches a read with its own callbacks, waits for the promises and checks which callback was
 * called and with what.
 */
import {request} from '@/api/request';
import {initializeStore} from '@/store';
import {someCallbacks} from '@/testing/builders';
import {getAllUserPosts, getUserProfileInfo} from './actions';

jest.mock('@/api/request', () => ({request: jest.fn()}));

const settle = () => new Promise(resolve => setTimeout(resolve));

beforeEach(() => jest.resetAllMocks());

// Success without data gives the screen null, and a refusal gives it a text made from the status.
it.each([
  [{status: 1}, 'callbackSuccess', null],
  [{status: 0}, 'callbackError', 'status = 0'],
] as const)('answers %j through %s', async (answer, callback, value) => {
  jest.mocked(request).mockResolvedValue(answer);
  const callbacks = someCallbacks();
  initializeStore().dispatch(getUserProfileInfo.request({userId: 7, ...callbacks}));
  await settle();
  expect(callbacks[callback].mock.calls).toEqual([[value]]);
});

it('answers only the latest of two reads of posts', async () => {
  jest.mocked(request).mockResolvedValue({status: 1, data: []});
  const {dispatch} = initializeStore();
  const [first, second] = [someCallbacks(), someCallbacks()];
  // Both reads are sent, yet only the second is answered. A content type of 0 is left out of the
  // address, while 2 is sent.
  dispatch(getAllUserPosts.request({userId: 7, offset: 0, limit: 12, contentType: 0, ...first}));
  dispatch(getAllUserPosts.request({userId: 8, offset: 0, limit: 20, contentType: 2, ...second}));
  await settle();
  expect(jest.mocked(request).mock.calls.map(([address]) => address.split('/api/')[1])).toEqual([
    'user/7/posts?offset=0&limit=12',
    'user/8/posts?contentType=2&offset=0&limit=20',
  ]);
  expect(first.callbackSuccess).not.toHaveBeenCalled();
  expect(second.callbackSuccess).toHaveBeenCalledWith([]);
});
