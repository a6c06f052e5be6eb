import {anAnswer, aPost, deferred} from '@/testing/builders';
import {request} from '../request';
import {sendPost} from './requests';

jest.mock('../request');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it("takes no other post on its way for the one whose answer didn't come", async () => {
  const stored = [aPost({id: 1})];
  const silent = deferred<never>();
  jest.mocked(request).mockImplementation(async (_address, method, body) => {
    if (method !== 'POST') return anAnswer([...stored]);
    if ((body as {desc: string}).desc === 'một') return silent.promise;
    stored.unshift(aPost({id: 2}));
    return anAnswer(stored[0]);
  });
  const outcome = sendPost({desc: 'một'}).catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(0);
  expect(await sendPost({desc: 'hai'})).toEqual(anAnswer(aPost({id: 2})));
  silent.reject('Bad Gateway');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toBe('failed');
});
