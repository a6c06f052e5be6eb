/*
 * Checks which addresses the shop's requests ask for, what they make of refusals, failures and
 * missing data, and how long a sale waits for its next reading. A mock in place of `request`
 * records the addresses and gives the answer that a test has set, so a test sets its answer before
 * it calls the function. What is sent with `post` doesn't pass through that mock and ends at the
 * stubbed `transfer`, which gives a gateway's error page.
 */
import {anAnswer, aRefusal} from '@/testing/builders';
import {API_BASE} from '../config';
import {request} from '../request';
import * as product from './productRequests';
import * as shop from './requests';
import {untilNextReading} from './saleClock';

jest.mock('../request', () => ({request: jest.fn()}));
jest.mock('@/platform/http', () => ({
  transfer: async () => ({status: 502, text: '502 Server Error', headers: {}}),
}));
const send = jest.mocked(request);
const paths = () => send.mock.calls.map(([address]) => address.replace(API_BASE, ''));
// The reset also drops recorded calls and unused `Once` answers, so no test sees those of the one
// before. Without an answer of its own, a test gets an empty list.
beforeEach(() => send.mockReset().mockResolvedValue(anAnswer([])));

it.each<[() => Promise<unknown>, string]>([
  [
    () => product.getProduct(5),
    'shops/products/v2/5?referUserId=0&referPostId=0&referCouponId=0&adId=0&sourceScreen=',
  ],
  [
    () => product.getProductReviews(5, ''),
    'shops/products/5/reviews?offset=0&limit=20&objectType=product',
  ],
  [
    () => product.getProductReviews(5, 'star|4', 20),
    'shops/products/5/reviews?offset=20&limit=20&objectType=product&filter=star%7C4',
  ],
  [
    () => product.fetchCateLevel1Products(5, 1),
    'shops/products/5/productsSameCategoryLevel1?offset=20&limit=20',
  ],
  [() => product.getPropertyVariants(5), 'shops/products/variant/productItem/5'],
  [() => shop.fetchEcTop20Data({}), 'shops/top20/products/tat_ca?offset=0&limit=20'],
  [
    () => shop.fetchEcTop20Data({slug: '../a?b'}),
    'shops/top20/products/..%2Fa%3Fb?offset=0&limit=20',
  ],
])('asks for the right address (%#)', async (ask, path) => {
  await ask();
  expect(paths()).toEqual([path]);
});

// The bad ids must come out as rejections and not as errors thrown at the call, which holds
// because these functions are async. The slug ".." is refused by a check of its own, as encoding
// leaves dots alone.
it.each<() => Promise<unknown>>([
  () => shop.fetchLandingPageBanners('../users'),
  () => shop.fetchCategoryInformation('7?x='),
  () => shop.fetchEcTop20Data({slug: '..'}),
  () => product.getPropertyVariants(0),
])('sends nothing where the address would be another one (%#)', async ask => {
  await expect(ask()).rejects.toThrow();
  expect(send).not.toHaveBeenCalled();
});

it('fails on a refusal only where the caller must know of it', async () => {
  send.mockResolvedValue(aRefusal(''));
  await expect(product.getProductRatingSummary(5)).rejects.toThrow('status = 0');
  await expect(product.likeProduct(5, 1)).rejects.toThrow();
  await expect(shop.fetchBestSellingProducts()).rejects.toThrow();
  // `getProduct` reads the same refusal as having no data and gives null.
  // `fetchBestSellingProducts` fails above because `readListIn` insists on data, not because it
  // looks at the status.
  await expect(product.getProduct(5)).resolves.toBeNull();
});

it('leaves a place without its banner, and fails when no place could be read', async () => {
  send.mockRejectedValue(undefined);
  await expect(shop.fetchEcHeaderBanners()).rejects.toThrow();
  // The single good answer goes to the first request, which is the one for the left place; the
  // other two still fail. `toEqual` ignores the keys that are undefined.
  send.mockResolvedValueOnce(anAnswer({banners: [{id: 1}]}));
  await expect(shop.fetchEcHeaderBanners()).resolves.toEqual({leftBanner: {id: 1}});
});

// The answers are used in order: the running sale first, then the coming one. An end time of 0
// counts as missing, and the result carries no `isRunning`.
it('takes the coming sale when the running one lacks a time', async () => {
  send
    .mockResolvedValueOnce(anAnswer({startTime: 5, endTime: 0}))
    .mockResolvedValueOnce(anAnswer({id: 2}));
  await expect(shop.fetchFlashSales()).resolves.toEqual({id: 2});
});

it('puts the tab of all products first, unless there are no tabs', async () => {
  await expect(shop.fetchEcTop20Header()).resolves.toEqual([]);
  send.mockResolvedValue(anAnswer([{name: 'Bỉm', slug: 'bim'}]));
  await expect(shop.fetchEcTop20Header()).resolves.toEqual([
    {title: 'Tất cả', key: '0', slug: 'tat_ca'},
    {title: 'Bỉm', key: '1', slug: 'bim'},
  ]);
});

// The change is in seconds and the clock in milliseconds, here at second 100. A change at 160 is
// 60 s ahead, so the wait is 60,000; one at 60 is 40 s late, so the wait is 40,000. The far-off
// and the hours-late cases show the upper limits of 5 minutes and 1 minute.
it.each([
  ['when it changes, soon', 160, 60_000],
  ['now and then until a change that is far off', 10_000, 300_000],
  ['2 seconds after a change that has not come yet', 100, 2000],
  ['later each time while it does not come', 60, 40_000],
  ['each minute on a clock that is hours fast', -20_000, 60_000],
])('reads a sale again %s', (_, changesAt, wait) => {
  expect(untilNextReading(changesAt, 100_000)).toBe(wait);
});

it('takes the error of a gateway for no answer, and not for a shop without filters', async () => {
  const asking = shop.fetchFilterAttributes({type: 'category', data: {categoryId: 5}});
  await expect(asking).rejects.toThrow('There was no answer');
});
