/*
 * Checks which value `getText` prefers, and that one outcome, good or bad, holds for the minimum
 * interval. The module keeps its values and its last outcome from test to test, so the clock moves
 * on before each one.
 */
import {fetchAndActivate, getText, setDefaults, setFetchSettings} from './index';

const INTERVAL = 3000;
const respond = (values: Record<string, string>) =>
  Promise.resolve({ok: true, json: async () => values});
const request = jest.fn();
let now = Date.now();

beforeEach(async () => {
  // Each test begins long after the answer of the one before.
  now += 60_000;
  jest.useFakeTimers({now});
  request.mockReset();
  globalThis.fetch = request;
  await setFetchSettings({minimumFetchIntervalMillis: INTERVAL, fetchTimeoutMillis: 3000});
});
afterEach(() => jest.useRealTimers());

it('prefers the fetched value to the default, and fetches once an interval', async () => {
  await setDefaults({colour: 'pink', size: 'small'});
  request.mockImplementation(() => respond({colour: 'green'}));
  // The second call finds the first still running and shares its promise.
  await Promise.all([fetchAndActivate(), fetchAndActivate()]);
  expect(['colour', 'size', 'unknown'].map(getText)).toEqual(['green', 'small', '']);
  await fetchAndActivate();
  expect(request).toHaveBeenCalledTimes(1);
  // The outcome is now exactly 3000 ms old; 3000 < 3000 is false, so the next call fetches again.
  jest.advanceTimersByTime(INTERVAL);
  await fetchAndActivate();
  expect(request).toHaveBeenCalledTimes(2);
});

it('gives up in time, and answers the next callers at once', async () => {
  // Never answers by itself: only the abort after the time-out ends it, as with a real `fetch`.
  request.mockImplementation(
    (_address, {signal}: {signal: AbortSignal}) =>
      new Promise((_resolve, reject) =>
        signal.addEventListener('abort', () => reject(signal.reason)),
      ),
  );
  const first = fetchAndActivate();
  jest.advanceTimersByTime(3000);
  await expect(first).rejects.toBeTruthy();
  // No time has passed since the failure, so the kept rejection comes back without a second
  // request.
  await expect(fetchAndActivate()).rejects.toBeTruthy();
  expect(request).toHaveBeenCalledTimes(1);
});
