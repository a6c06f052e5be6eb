import {QueryClient} from '@tanstack/react-query';
import {renderScreenHook} from '@/testing/renderScreen';
import {commentKeys} from './cache/keys';
import {useRefreshedThread} from './useRefreshedThread';

it('has the thread read anew once its screen is left, and for what is stored later', () => {
  const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
  const thread = commentKeys.thread(7, 'highlight');
  const isOutdated = () => queryClient.getQueryState(thread)?.isInvalidated;
  const read = () => void queryClient.setQueryData(thread, {pages: [], pageParams: []});
  read();
  const {result, unmount} = renderScreenHook(() => useRefreshedThread(7), {queryClient});
  result.current();
  expect(isOutdated()).toBe(false);
  unmount();
  expect(isOutdated()).toBe(true);
  read();
  result.current();
  expect(isOutdated()).toBe(true);
});
