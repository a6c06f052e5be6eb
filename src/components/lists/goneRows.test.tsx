import {act, render} from '@testing-library/react';
import {FlashList} from './FlashList';

let mockHeadHeight = 100;
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({x: 0, y: 0, width: 400, height: 900}),
  measureFirstChildLayout: () => ({x: 0, y: mockHeadHeight, width: 400, height: 0}),
  measureItemLayout: () => ({x: 0, y: 0, width: 400, height: 100}),
}));

it('counts only rows in view as seen after its head has grown', () => {
  jest.useFakeTimers();
  const seen = jest.fn();
  const rows = Array.from({length: 20}, (_, index) => index);
  const list = (head: string) => (
    <FlashList
      data={rows}
      renderItem={() => <br />}
      ListHeaderComponent={<p>{head}</p>}
      viewabilityConfig={{itemVisiblePercentThreshold: 50, minimumViewTime: 1000}}
      onViewableItemsChanged={({viewableItems}) => seen(viewableItems.length)}
    />
  );
  const {rerender} = render(list('before it is measured'));
  mockHeadHeight = 700;
  rerender(list('whole'));
  act(() => jest.advanceTimersByTime(2000));
  expect(seen.mock.lastCall).toEqual([2]);
});
