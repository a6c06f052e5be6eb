/*
 * Sends both steps of the phone check through a real store with `request` mocked, and looks at
 * which of the two callbacks hears what. The callbacks are shared by the tests, so they are reset
 * before each one.
 */
import {request} from '@/api/request';
import {initializeStore} from '..';
import {requestOtp, verifyPhoneNumber} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));
const answer = jest.mocked(request<unknown>);

const settle = () => new Promise(resolve => setTimeout(resolve));
const {dispatch} = initializeStore();
const accepted = jest.fn();
const refused = jest.fn();

beforeEach(() => jest.resetAllMocks());

// The last two values of a row are the reasons expected in order of dispatch: first for the
// request of a code, then for the code itself.
it.each([
  ['its message', {status: 0, msg: 'Số này đã có chủ'}, 'Số này đã có chủ', 'status = 0'],
  ['a set text without one', {status: 0}, 'status = 0', 'status = 0'],
])(
  'tells a refusal by %s, that of a code always by the text',
  async (_case, refusal, ...reasons) => {
    answer.mockResolvedValue(refusal);
    dispatch(requestOtp('0912345678', accepted, refused));
    dispatch(verifyPhoneNumber('0912345678', '123456', accepted, refused));
    await settle();
    expect(refused.mock.calls.flat()).toEqual(reasons);
    expect(accepted).not.toHaveBeenCalled();
  },
);

it('answers only the last of two requests', async () => {
  answer.mockResolvedValueOnce({status: 1, data: 'first'});
  answer.mockResolvedValueOnce({status: 1, data: 'second'});
  dispatch(requestOtp('0912345678', accepted, refused));
  // Dispatched before the first answer is dealt with, so "first" never reaches the callback.
  dispatch(requestOtp('0987654321', accepted, refused));
  await settle();
  expect(accepted.mock.calls).toEqual([['second']]);
});

it('takes a page for no answer, and not for a wrong code', async () => {
  // A text has no status, so the caller gets an error and not the text for a wrong code.
  answer.mockResolvedValue('<h1>Wi-Fi</h1>');
  dispatch(verifyPhoneNumber('0912345678', '123456', accepted, refused));
  await settle();
  expect(refused.mock.calls).toEqual([[new Error('There was no answer')]]);
});
