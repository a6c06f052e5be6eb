/*
 * Checks that a screen mounted later does not read the saved query cache over the one in memory.
 */
import {act, render} from '@testing-library/react';
import {queryClient} from '@/session/queryCache';
import {QueryCacheProvider} from './QueryCacheProvider';

const mountScreen = () => act(async () => render(<QueryCacheProvider>{null}</QueryCacheProvider>));

it('brings back no removed entry when another screen mounts', async () => {
  jest.useFakeTimers();
  await mountScreen();
  queryClient.setQueryData(['cart'], 'gone');
  // Gives a delayed save time to write the entry before it is removed from memory.
  jest.advanceTimersByTime(1000);
  queryClient.removeQueries({queryKey: ['cart']});
  await mountScreen();
  expect(queryClient.getQueryData(['cart'])).toBeUndefined();
});
