import type {FlashListProps, FlashListRef} from '@shopify/flash-list';
import {act, render} from '@testing-library/react';
import {createRef, type ReactElement, useImperativeHandle} from 'react';
import {AnalyticsClient, AnalyticsProvider, Context} from '@/analytics';
import {leaveLists} from '@/api/posts/hidden';
import {logEvent} from '@/platform/analytics';
import type {FlashList} from '../FlashList';
import type {ListedPost} from './posts';
import {withPostImpression} from './withPostImpression';
import {withProductImpression} from './withProductImpression';
import {withReviewImpression} from './withReviewImpression';

jest.mock('@/platform/analytics');
const logged = jest.mocked(logEvent);

// Stands in for the drawing list, so that a test can say what is on screen.
let shown: FlashListProps<unknown>;
const handle = {recomputeViewableItems: jest.fn()};
const List = (({ref, ...props}: Parameters<typeof FlashList>[0]) => {
  shown = props;
  useImperativeHandle(ref, () => handle as unknown as FlashListRef<unknown>);
  return null;
}) as unknown as typeof FlashList;

const PostList = withPostImpression(List);
const ProductList = withProductImpression(List);
const ReviewList = withReviewImpression(List);

/** Reports entries at the first (30 %, 1 s) or second (50 %, 3 s) threshold. */
function see(threshold: 0 | 1, ...indexes: number[]) {
  const changed = indexes.map(index => ({
    item: shown.data?.[index],
    index,
    isViewable: true,
    key: String(index),
    timestamp: 0,
  }));
  shown.viewabilityConfigCallbackPairs?.[threshold]?.onViewableItemsChanged?.({
    viewableItems: changed,
    changed,
  });
}

const draw = (list: ReactElement, client = new AnalyticsClient()) =>
  render(<AnalyticsProvider client={client}>{list}</AnalyticsProvider>);
const names = () => logged.mock.calls.map(([name]) => name);
const renderItem = () => null;

beforeEach(() => {
  logged.mockReset();
  logged.mockResolvedValue();
});

const SPONSORED = {
  id: 7,
  ads: {id: 3, type: 1},
  products: [
    {id: 1, name: 'Tã', price: 10},
    {id: 2, name: 'Sữa', price: 20},
  ],
};

describe('a post list', () => {
  const posts = (data: ListedPost[] = [SPONSORED, {id: 8}]) => (
    <PostList
      listName="L"
      analyticsTraits={{box_name: 'B', tab_name: 'T', ad_id: 'list'}}
      data={data}
      renderItem={renderItem}
    />
  );

  it('watches both thresholds, with the caller’s settings over them', () => {
    draw(
      <PostList
        listName=""
        data={[]}
        renderItem={renderItem}
        viewAbilityConfig={{waitForInteraction: true}}
      />,
    );
    expect(shown.viewabilityConfigCallbackPairs?.map(pair => pair.viewabilityConfig)).toEqual([
      {itemVisiblePercentThreshold: 30, minimumViewTime: 1000, waitForInteraction: true},
      {itemVisiblePercentThreshold: 50, minimumViewTime: 3000, waitForInteraction: true},
    ]);
  });

  it('logs ad, products and post in this order, once per threshold', () => {
    const {rerender} = draw(posts());
    see(0, 0);
    see(1, 0);
    see(0, 0, 1);
    expect(names()).toEqual([
      'vml_ad_impression',
      'view_item_list',
      'post_impression',
      'ad_view',
      'view_item_list',
      'post_instant_view',
      'post_impression',
    ]);
    expect(logged.mock.calls[1]?.[1]).toMatchObject({
      item_list_name: 'L>>B>>T',
      ad_id: 3,
      items: [{index: 0}, {index: 1}],
    });
    expect(logged.mock.calls[6]?.[1]).toMatchObject({post_id: 8, position: 2, ad_id: null});

    // A new client and refreshed data change nothing for posts that were logged.
    handle.recomputeViewableItems.mockClear();
    rerender(
      <AnalyticsProvider client={new AnalyticsClient()}>
        {posts([{id: 9}, {id: 8}])}
      </AnalyticsProvider>,
    );
    expect(handle.recomputeViewableItems).toHaveBeenCalled();
    see(0, 0, 1);
    expect(names().slice(7)).toEqual(['post_impression']);
  });

  it('drops a post that has been hidden, and all posts of a blocked writer', () => {
    draw(posts([{id: 10}, {id: 11}, {id: 12, user: {id: 10}}, {id: 13, user: {id: 10}}]));
    act(() => leaveLists('post 10'));
    expect(shown.data).toHaveLength(3);
    act(() => leaveLists('user 10'));
    expect(shown.data).toEqual([{id: 11}]);
  });

  it('logs a question only once it has been uploaded', () => {
    draw(posts([{id: 1798438723635, isDisable: true}, {id: 8}]));
    see(0, 0, 1);
    expect(logged.mock.calls.map(([, params]) => params?.post_id)).toEqual([8]);
  });

  it('remembers nothing while there is no client', () => {
    const {rerender} = render(<Context value={null}>{posts()}</Context>);
    see(0, 1);
    expect(logged).not.toHaveBeenCalled();
    rerender(<Context value={new AnalyticsClient()}>{posts()}</Context>);
    see(0, 1);
    expect(names()).toEqual(['post_impression']);
  });
});

it('logs products that come into view together as one event', () => {
  const ref = createRef<FlashListRef<{id: number}>>();
  const data = [
    {id: 1, price: 10, category: {id: 4}, promotions: {infoBestPrice: {bestPrice: 8}}},
    {id: 2, price: 20},
    {id: 3, price: 30},
  ];
  draw(
    <ProductList
      ref={ref}
      listName="L"
      traits={{box_name: 'B'}}
      extraPosition={1}
      data={data}
      renderItem={renderItem}
    />,
  );
  expect(ref.current).toBe(handle);
  see(0, 0, 1);
  see(0, 0, 1, 2);
  see(1, 0);
  expect(names()).toEqual(['view_item_list', 'view_item_list', 'view_item_list']);
  expect(logged.mock.calls.map(([, params]) => params?.items)).toMatchObject([
    [
      {item_id: '1', item_category: '4', price: 8, index: 2},
      {item_id: '2', item_category: 'undefined', price: 20, index: 3},
    ],
    [{item_id: '3', index: 4}],
    [{item_id: '1', index: 2}],
  ]);
  expect(logged.mock.calls[0]?.[1]).toMatchObject({item_list_name: 'L>>B', box_name: 'B'});
});

it('describes the post of a review in texts', () => {
  const data = [{post: {id: 5, title: 'Tốt', user: {id: 2, name: 'Lan'}, products: [{id: 1}]}}];
  draw(<ReviewList listName="L" data={data} renderItem={renderItem} />);
  see(0, 0);
  see(1, 0);
  expect(names()).toEqual(['post_impression', 'post_instant_view']);
  expect(logged.mock.calls[0]?.[1]).toMatchObject({
    post_id: '5',
    position: '1',
    ad_id: 'null',
    ad_type: 'null',
    content_title: 'Tốt',
    author_name: 'Lan',
    author_id: '2',
    content_topic: 'undefined',
  });
});
