/*
 * Drives the flash sale through a real store, with the requests of the shop replaced by mocks. A
 * test sets the answers, dispatches an action and reads the state that the workers and the reducer
 * have left. The cases cover the first load with its fallback to a coming sale, a further page
 * that fails, and one that arrives too late. The last test checks that the selector of the
 * category tabs keeps its identity.
 */
import type {FlashSale} from '@/api/shop/catalogueRecords';
import {fetchComingSale, fetchRunningSale} from '@/api/shop/requests';
import {aPage, deferred} from '@/testing/builders';
import {initializeStore} from '..';
import {
  CATEGORY_TYPES,
  loadFlashSaleData,
  loadMoreFlashSaleData,
  refreshFlashSaleData,
} from './actions';
import {ecHomeCategoriesTabDataSelector} from './slices';

// The reducer imports `FLASH_SALE_PAGE` from this module too, so the mock has to supply it. With
// 10, a page of ten leaves `noMoreData` false and a page of three sets it.
jest.mock('@/api/shop/requests', () => ({
  FLASH_SALE_PAGE: 10,
  fetchRunningSale: jest.fn(),
  fetchComingSale: jest.fn(),
}));

const running = jest.mocked(fetchRunningSale);
const coming = jest.mocked(fetchComingSale);
const aSale = (count: number, from = 1): FlashSale => ({
  id: 1,
  name: 'Giờ vàng',
  startTime: 10,
  endTime: 20,
  products: aPage(count, from),
});
const fails = () => Promise.reject(new Error('offline'));
const gives = (sale: FlashSale | null) => async () => sale;

let store: ReturnType<typeof initializeStore>;
/**
 * The timer fires after the promise callbacks already queued, so the worker has handled its mocked
 * answers before the state is read.
 */
async function saleAfter(action: {type: string}) {
  store.dispatch(action);
  await new Promise(resolve => setTimeout(resolve));
  return store.getState().flashSale;
}
beforeEach(() => {
  jest.resetAllMocks();
  store = initializeStore();
});

// The empty sale has no `startTime`, which is what sends the worker on to the coming one. Where
// the first request fails, the second is never made, so the type stays 1.
it.each([
  [
    'a running sale',
    gives(aSale(10)),
    fails,
    {type: 1, offset: 10, noMoreData: false, hasFailed: false},
  ],
  ['a coming sale', gives({}), gives(aSale(3)), {type: 2, offset: 3, noMoreData: true}],
  [
    'a failure, which is not "only a coming sale"',
    fails,
    gives(aSale(3)),
    {type: 1, hasFailed: true},
  ],
  ['no sale', gives(null), gives(null), {startTime: 0, hasFailed: false}],
  ['a failure, which is not "no sale"', fails, gives(null), {hasFailed: true}],
  ['a failure of the coming sale', gives(null), fails, {hasFailed: true}],
])('loads %s', async (_, first, second, state) => {
  running.mockImplementation(first);
  coming.mockImplementation(second);
  expect(await saleAfter(loadFlashSaleData())).toMatchObject({isLoading: false, ...state});
});

it('keeps the sale when a further page fails, and can ask for that page again', async () => {
  running
    .mockResolvedValueOnce(aSale(10))
    .mockImplementationOnce(fails)
    .mockResolvedValueOnce(aSale(4, 11));
  await saleAfter(loadFlashSaleData());
  const kept = {name: 'Giờ vàng', endTime: 20, isLoadMore: false};
  expect(await saleAfter(loadMoreFlashSaleData(10, 1))).toMatchObject({
    ...kept,
    offset: 10,
    noMoreData: false,
  });
  // The same offset is accepted again because the failure left ten products in place, and the
  // worker compares their number with the offset. Then 10 + 4 gives 14, and 4 < 10 ends the list.
  expect(await saleAfter(loadMoreFlashSaleData(10, 1))).toMatchObject({
    ...kept,
    data: aPage(14),
    noMoreData: true,
  });
});

it('drops a further page that a refresh has overtaken', async () => {
  const late = deferred<FlashSale>();
  running
    .mockResolvedValueOnce(aSale(10))
    .mockReturnValueOnce(late.promise)
    .mockResolvedValueOnce(aSale(10, 101));
  await saleAfter(loadFlashSaleData());
  await saleAfter(loadMoreFlashSaleData(10, 1));
  await saleAfter(refreshFlashSaleData());
  // The refresh has already cleared `isLoadMore`, so the worker returns without putting anything.
  // The next action matches no case of the reducer and merely gives the late answer time to come
  // through.
  late.resolve(aSale(10, 11));
  expect(await saleAfter({type: 'later'})).toMatchObject({data: aPage(10, 101), isLoadMore: false});
});

it('gives the same tabs while the first four categories say the same', () => {
  const tabsOf = (count: number) => {
    store.dispatch({type: CATEGORY_TYPES.success, data: aPage(count)});
    return ecHomeCategoriesTabDataSelector(store.getState());
  };
  expect(tabsOf(2).map(({key}) => key)).toEqual(['0', '1']);
  // `toBe` compares identity: five and six categories arrive as different arrays, but their first
  // four tabs are equal, so the earlier result is returned.
  expect(tabsOf(5)).toBe(tabsOf(6));
});
