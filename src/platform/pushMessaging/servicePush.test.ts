/*
 * Follows the token through the store and the module's own memory of what it listens to, which can
 * drift apart.
 */
import {AsyncStore} from '@/platform/keyValueStore';
import {postToService} from '@/platform/serviceLink';
import {listenToEvents} from './listenToEvents';
import {getPushToken} from './servicePush';

jest.mock('@/platform/serviceLink', () => ({
  postToService: jest.fn(),
  serviceUrl: (path: string) => path,
}));
jest.mock('./listenToEvents', () => ({listenToEvents: jest.fn()}));

it('listens to the new token after another tab has ended the old one', async () => {
  const stops = [jest.fn(), jest.fn()];
  for (const [index, stop] of stops.entries()) {
    jest.mocked(postToService).mockResolvedValueOnce({token: `token ${index}`});
    jest.mocked(listenToEvents).mockReturnValueOnce(stop);
  }
  await getPushToken();
  // Finds the stored token already listened to, so it opens no second stream.
  await getPushToken();
  // Clears the store alone, as another tab would; the module still listens to "token 0".
  await AsyncStore.removeItem('PUSH_TOKEN');
  expect(await getPushToken()).toBe('token 1');
  expect(jest.mocked(listenToEvents).mock.calls.map(([address]) => address)).toEqual([
    'push?token=token%200',
    'push?token=token%201',
  ]);
  // The old stream is stopped once, the new one stays open.
  expect(stops.map(stop => stop.mock.calls.length)).toEqual([1, 0]);
});
