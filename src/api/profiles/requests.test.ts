import {transfer} from '@/platform/http';
import {Storage} from '@/session/Storage';
import {request} from '../request';
import {requestAccountDeletion} from './requests';

jest.mock('@/platform/http', () => ({transfer: jest.fn()}));
jest.mock('../request', () => ({request: jest.fn()}));

const signInAnswers = async (status: number) => ({status, text: '', headers: {}});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const [taken, turnedAway] = [() => signInAnswers(200), () => signInAnswers(401)];
const noAnswer = () => Promise.reject();

it.each([
  ['ends with it', taken, turnedAway, {status: 1}],
  ['had ended before', turnedAway, turnedAway, 'failed'],
  ['may have ended before', noAnswer, turnedAway, 'failed'],
  ['is still taken', taken, taken, 'failed'],
  ['can not be asked about', taken, noAnswer, 'failed'],
])('a deletion without an answer, when the sign-in %s', async (_case, before, after, outcome) => {
  Storage.accessToken = 'hers';
  jest.mocked(request).mockRejectedValue(undefined);
  jest.mocked(transfer).mockImplementationOnce(before).mockImplementation(after);
  const deletion = requestAccountDeletion({checkingUserId: 7, appleAuthorizationCode: null});
  const result = deletion.catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await result).toEqual(outcome);
  expect(jest.mocked(transfer).mock.lastCall?.[0].headers?.Authorization).toBe('Bearer hers');
});
