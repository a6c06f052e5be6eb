/*
 * Seeds a real query client by hand and counts how many pages stay cached as screens close. One
 * test moves a single mounted hook from key to key; the other lets two mounted screens share one
 * key and closes them in turn.
 */
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {renderHook} from '@testing-library/react';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {useFirstPageOnly} from './useFirstPageOnly';

it('cuts the pages of every key that a list has had, once its screen closes', () => {
  // No component observes these queries, so an infinite `gcTime` keeps them from being collected
  // before they are counted.
  const client = new QueryClient({defaultOptions: {queries: {gcTime: Number.POSITIVE_INFINITY}}});
  const orders = ['rising', 'falling', 'unseen'];
  for (const order of orders) client.setQueryData([order], {pages: [[1], [2]], pageParams: [0, 1]});
  const counts = () => orders.map(order => client.getQueryData<{pages: []}>([order])?.pages.length);

  const {rerender, unmount} = renderHook(order => useFirstPageOnly([order]), {
    initialProps: 'rising',
    wrapper: ({children}) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  rerender('falling');
  // A new key is only remembered; the cutting waits for the unmount.
  expect(counts()).toEqual([2, 2, 2]);
  unmount();
  // The hook never had the key 'unseen', so that query keeps its two pages.
  expect(counts()).toEqual([1, 1, 2]);
});

it('leaves a list whole that another screen still shows', () => {
  // The infinite `staleTime` keeps the seeded pages fresh, so that mounting need not replace them
  // through `queryFn`.
  const client = new QueryClient({
    defaultOptions: {
      queries: {gcTime: Number.POSITIVE_INFINITY, staleTime: Number.POSITIVE_INFINITY},
    },
  });
  client.setQueryData(['products'], {pages: [[{id: 1}], [{id: 2}]], pageParams: [0, 1]});
  const count = () => client.getQueryData<{pages: []}>(['products'])?.pages.length;
  const open = () =>
    renderHook(
      () => {
        const list = usePagedQuery({
          queryKey: ['products'],
          queryFn: () => [],
          initialPageParam: 0,
          getNextPageParam: () => undefined,
        });
        useFirstPageOnly(['products']);
        return list;
      },
      {
        wrapper: ({children}) => (
          <QueryClientProvider client={client}>{children}</QueryClientProvider>
        ),
      },
    );
  const below = open();
  const above = open();
  above.unmount();
  // The lower screen still observes the query, which is therefore not inactive and is passed over.
  expect(count()).toBe(2);
  below.unmount();
  expect(count()).toBe(1);
});
