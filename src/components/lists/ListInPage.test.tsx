/*
 * Follows one list through the states that decide whether its rows count as seen: its screen
 * covered, its tab turned away, its place below the window, and at last partly inside it. The
 * window, the list's place and the clock are all faked, so each step sets a place, lets time pass
 * and reads the events logged meanwhile.
 */
import '@/testing/listSizes';
import {act, render} from '@testing-library/react';
import {Dimensions} from 'react-native';
import {AnalyticsClient, AnalyticsProvider} from '@/analytics';
import {NavigationContext} from '@/navigation/NavigationContext';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Dimens} from '@/utils/scaling';
import {TabPages} from './TabPages';
import {PostsInPage} from './tracked/inPage';

jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

const client = new AnalyticsClient();
const posts = [1, 2, 3, 4].map(id => ({id}));
const tabs = [
  {key: 'posts', title: '1'},
  {key: 'questions', title: '2'},
];
const screenOf = (id: string) => ({kind: 'screen', name: 'page', id}) as const;

it('reports the rows that have stood in the window for their time, while its screen and page were in view', async () => {
  host.registerScreen('page', () => () => null);
  await host.setRoot({kind: 'stack', children: [screenOf('page')]});
  // The second screen covers the first, whose id the rendered pages carry in their context.
  await host.push('page', screenOf('product'));
  // The clock is faked before the render, so that the list's interval runs on it.
  jest.useFakeTimers();
  jest.spyOn(Dimensions, 'get').mockReturnValue({width: 400, height: 800, scale: 1, fontScale: 1});
  jest.replaceProperty(Dimens, 'width', 400);
  let top = 0;
  jest
    .spyOn(HTMLElement.prototype, 'getBoundingClientRect')
    .mockImplementation(() => ({left: 0, top}) as DOMRect);
  const seenAt = (place: number, time: number) => {
    // Taking the calls out with splice leaves each step only its own events. The 5000 ms used
    // below leave room for ten looks, one every 500 ms.
    top = place;
    act(() => jest.advanceTimersByTime(time));
    const calls = jest.mocked(logEvent).mock.calls.splice(0);
    return calls.map(([name, params]) => `${name} ${params?.post_id}`);
  };

  const pages = (index: number) => (
    <AnalyticsProvider client={client}>
      <NavigationContext value={{componentId: 'page'}}>
        <TabPages
          tabs={tabs}
          index={index}
          onIndexChange={() => {}}
          renderPage={({key}) =>
            key === 'posts' && <PostsInPage listName="L" data={posts} renderItem={() => <br />} />
          }
        />
      </NavigationContext>
    </AnalyticsProvider>
  );
  const {rerender} = render(pages(0));
  expect(seenAt(0, 5000)).toEqual([]);
  await act(() => host.pop('product'));
  // No time passes between the pop and this, so the first tab's short moment in view logs nothing.
  rerender(pages(1));
  expect(seenAt(0, 5000)).toEqual([]);
  rerender(pages(0));
  // At 800 the list begins just where the window of height 800 ends.
  expect(seenAt(800, 5000)).toEqual([]);
  // The first row, and 40 of the 100 points of the second.
  expect(seenAt(660, 5000)).toEqual([
    'post_impression 1',
    'post_impression 2',
    'post_instant_view 1',
  ]);
});
