import '@/testing/listSizes';
import {act, render} from '@testing-library/react';
import {AnalyticsClient, AnalyticsProvider} from '@/analytics';
import {logEvent} from '@/platform/analytics';
import {TrackPostList} from '.';

jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

const client = new AnalyticsClient();
const listOf = (...ids: number[]) => (
  <AnalyticsProvider client={client}>
    <TrackPostList listName="L" data={ids.map(id => ({id}))} renderItem={() => <br />} />
  </AnalyticsProvider>
);

it('reports what stands in the place of another after a refresh, also in a shorter list', () => {
  jest.useFakeTimers();
  const seen = () => {
    act(() => jest.advanceTimersByTime(1500));
    const calls = jest.mocked(logEvent).mock.calls.splice(0);
    return calls.flatMap(([name, params]) => (name === 'post_impression' ? params?.post_id : []));
  };
  const {rerender} = render(listOf(1, 2, 3));
  expect(seen()).toEqual([1, 2, 3]);
  for (const ids of [[4], [], [5, 6]]) {
    rerender(listOf(...ids));
    expect(seen()).toEqual(ids);
  }
});
