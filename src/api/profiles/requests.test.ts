import {transfer} from '@/platform/http';
import {Storage} from '@/session/Storage';
import {request} from '../request';
import {requestAccountDeletion} from './requests';

jest.mock('@/platform/http', () => ({transfer: jest.fn()}));
jest.mock('../request', () => ({request: jest.fn()}));

const signInAnswers = async (status: number) => ({status, text: '', headers: {}});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['is no longer taken', () => signInAnswers(401), {status: 1}],
  ['is still taken', () => signInAnswers(200), 'failed'],
  ['can not be asked about', () => Promise.reject(), 'failed'],
])('without an answer to the deletion, when the sign-in %s', async (_case, ask, outcome) => {
  Storage.accessToken = 'hers';
  jest.mocked(request).mockRejectedValue(undefined);
  jest.mocked(transfer).mockImplementation(ask);
  const deletion = requestAccountDeletion({checkingUserId: 7, appleAuthorizationCode: null});
  const result = deletion.catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await result).toEqual(outcome);
  expect(jest.mocked(transfer).mock.lastCall?.[0].headers?.Authorization).toBe('Bearer hers');
});
