// Requests for the shop's pages: its home, categories, sales and rankings.

import {BANNER_LOCATION} from '@/config/constants/ads';
import {post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {answered} from '../envelope';
import {checkedPage, PAGE_SIZE} from '../paging';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {
  Banner,
  BannerPlace,
  Category,
  CategoryAdBox,
  FlashSale,
  HeaderBannerSet,
  HomeSale,
  Listing,
  ProductFilterOptions,
  ProductFilterRecord,
  ProductSort,
  TopMenuEntry,
} from './catalogueRecords';
import {pathId, readData, readListIn} from './reading';
import type {ProductRecord} from './records';

export const FLASH_SALE_PAGE = 10;
export const FEATURED_COURSES_PAGE = 10;
/**
 * Serves both as the slug of the tab that `fetchEcTop20Header` adds and as the default in
 * `fetchEcTop20Data`, so the first tab and a call without a slug ask for the same ranking.
 */
export const ALL_TOP_PRODUCTS = 'tat_ca';

const shopAddress = (partial: string, query?: Query) => getRequestUrl(url.shop, {partial}, query);
/**
 * `pathId` throws here at once, before a promise exists. Callers are async functions so that a bad
 * id reaches their own callers as a rejection.
 */
const categoryAddress = (id: Id, partial?: string, query?: Query) =>
  getRequestUrl(url.shopCategory, {parentId: pathId(id), partial}, query);
const bannerAddress = (location: number) => getRequestUrl(url.homeEcBanners, null, {location});

export const fetchMenuTopItems = () =>
  readListIn<TopMenuEntry>(getRequestUrl('v1/ecHome/getMenu'), 'items');

export const fetchEcHomeHeroBanners = () =>
  readData<BannerPlace>(bannerAddress(BANNER_LOCATION.homeEcHeroBanner));

/** A request that fails only leaves its own place empty, unless all do. */
export async function fetchEcHeaderBanners(): Promise<HeaderBannerSet> {
  const {homeEcLeftBanner, homeEcMidBanner, homeEcRightBanner} = BANNER_LOCATION;
  // `allSettled` keeps the order of the locations, whichever answer comes first. The names taken
  // from the result below must stay in that same order: left, middle, right.
  const places = await Promise.allSettled(
    [homeEcLeftBanner, homeEcMidBanner, homeEcRightBanner].map(location =>
      readData<BannerPlace>(bannerAddress(location)),
    ),
  );
  // Only failed requests count. An answer without data is read as null and counts as fulfilled, so
  // three of those give a set of three empty places and no error.
  if (places.every(({status}) => status === 'rejected')) throw new Error('No place could be read');
  const [leftBanner, middleBanner, rightBanner] = places.map(
    place => listOf(place.status === 'fulfilled' ? place.value?.banners : null)[0],
  );
  return {leftBanner, middleBanner, rightBanner};
}

export const fetchTopSearches = () =>
  readData<Category[]>(getRequestUrl(url.topSearches, null, {offset: 0, limit: 10}));

/**
 * The list is empty when the answer has data without `products`, but the call fails when there is
 * no data, so a refusal doesn't pass for an empty list.
 */
export const fetchBestSellingProducts = ({offset = 0, limit = PAGE_SIZE} = {}) =>
  readListIn<ProductRecord>(
    getRequestUrl(url.bestSellingProducts, null, {offset, limit}),
    'products',
  );

/** A page of the full list of best sellers, in its envelope. */
export const requestBestSellers = (query: {limit: number; offset: number; sort: string}) =>
  request<ApiResponse<{products?: ProductRecord[] | null} | null>>(
    getRequestUrl(url.bestSellingProducts, null, query),
  );

/** A page of the products that match a text, in its envelope. */
export const requestProductSearch = (query: Query) =>
  request<ApiResponse<ProductRecord[] | null>>(getRequestUrl(url.searchProduct, null, query));

export const fetchRunningSale = (offset = 0) =>
  readData<FlashSale>(shopAddress(url.flashSales, {limit: FLASH_SALE_PAGE, offset}));

export const fetchComingSale = (offset = 0) =>
  readData<FlashSale>(shopAddress(url.flashSalesComing, {limit: FLASH_SALE_PAGE, offset}));

/** The running flash sale, else the coming one. */
export async function fetchFlashSales(): Promise<HomeSale | null> {
  // The coming sale is asked for only after this answer, and only if it lacks a start or an end:
  // with start 5 and end 0 the coming one is returned, without `isRunning`. If this request itself
  // fails, the whole call fails and the coming sale is not tried.
  const running = await fetchRunningSale();
  return running?.startTime && running.endTime ? {...running, isRunning: true} : fetchComingSale();
}

export const fetchMenuCategories = () =>
  readData<Category[]>(shopAddress('menu', {offset: 0, limit: 20}));

/** The tree of all categories, in its envelope. */
export const requestCategories = () =>
  request<ApiResponse<Category[] | null> | null>(shopAddress('categories'));

/**
 * Gives what `readData` would, but goes through `requestCategories`, so that the address stands in
 * one place for callers with and without the envelope.
 */
export const fetchCategories = async () => answered(await requestCategories())?.data ?? null;

export const fetchCateAds = () => readData<CategoryAdBox[]>(shopAddress(url.cateAds));

export const fetchProductsByCategory = async (
  categoryId: Id,
  sort: string,
  offset = 0,
  limit = PAGE_SIZE,
) => readData<ProductRecord[]>(categoryAddress(categoryId, undefined, {limit, offset, sort}));

export async function fetchCategoryInformation(categoryId: Id) {
  // Both are read at the same time. The banners may fail and are null then, while a failure of the
  // details fails the whole call. A bad id throws while the first address is built, so neither
  // request is sent.
  const [cateInfo, banners] = await Promise.all([
    readData<Category>(categoryAddress(categoryId, 'detail')),
    readData<Banner[]>(categoryAddress(categoryId, 'ads')).catch(() => null),
  ]);
  return {cateInfo, banners};
}

/**
 * Stricter than `readData`: no answer at all is an error, while an answer without data still gives
 * null. That lets a caller tell a broken connection to the service from a listing that has nothing
 * to offer. The status is not looked at.
 */
async function postToShop<Data>(partial: string, body: object) {
  const answer = await post<ApiResponse<Data>>(shopAddress(partial), body);
  // The page of a gateway's error comes as nothing.
  if (!answer) throw new Error('There was no answer');
  return answer.data ?? null;
}

/**
 * The listing's own data is spread first, so filters, sorts, limit and offset win over fields of
 * the same name in it. The limit is fixed to PAGE_SIZE, so a caller moves on by raising the offset
 * by that much.
 */
export const fetchProducts = (
  type: Listing['type'],
  filters: ProductFilterRecord,
  sorts: ProductSort,
  options: Listing['data'],
  offset = 0,
) =>
  postToShop<ProductRecord[]>('searches', {
    type,
    data: {...options, filters, sorts, limit: PAGE_SIZE, offset},
  });

export const fetchFilterAttributes = ({type, data}: Listing) =>
  postToShop<ProductFilterOptions>(url.filters, {type, data});

/**
 * Being async turns the error of `pathId` into a rejection: "../users" is refused before a request
 * is made.
 */
export const fetchLandingPageBanners = async (pageId: Id) =>
  readData<string[]>(shopAddress(`landingPages/${pathId(pageId)}/images`));

/** The tabs of the rankings. The first lists all products, unless there are no tabs at all. */
export async function fetchEcTop20Header() {
  const address = shopAddress(`${url.top20}/tab`);
  const tabs = checkedPage(await readData<{name?: string; slug?: string}[]>(address));
  if (tabs.length === 0) return [];
  // The keys are counted after the added tab is in place, so it has "0" and the service's first
  // tab "1". A tab that comes without a slug falls back to the ranking of all products.
  return [{name: 'Tất cả', slug: ALL_TOP_PRODUCTS}, ...tabs].map((tab, index) => ({
    title: tab?.name ?? '',
    key: String(index),
    slug: tab?.slug ?? ALL_TOP_PRODUCTS,
  }));
}

/**
 * The check below also matches an empty slug, since it accepts zero dots. The default steps in
 * only when the slug is left out or undefined.
 */
export async function fetchEcTop20Data({offset = 0, limit = PAGE_SIZE, slug = ALL_TOP_PRODUCTS}) {
  // Dots lead out of a path even when they are encoded.
  if (/^\.*$/.test(slug)) throw new Error('The slug names no ranking');
  // Encoding keeps the slug within one segment of the path: "../a?b" becomes "..%2Fa%3Fb" and can
  // neither add a segment nor start a query.
  const path = `${url.top20}/products/${encodeURIComponent(slug)}`;
  return readData<ProductRecord[]>(shopAddress(path, {offset, limit}));
}

export const fetchFeaturedCourse = (offset = 0) =>
  readData<ProductRecord[]>(shopAddress('list-course', {offset, limit: FEATURED_COURSES_PAGE}));

export const fetchEcReview = (offset = 0) =>
  readData<unknown>(shopAddress(url.review, {offset, limit: 10}));

/**
 * The answer is typed `unknown`, so a caller has to check its shape before using it. The address
 * differs from that of `bannerAddress`, though both take a location.
 */
export const fetchEcHomeBanners = (location: number) =>
  readData<unknown>(getRequestUrl(url.shopBanner, null, {location}));

export const fetchTextLinksAds = () =>
  readData<unknown>(getRequestUrl(url.shopBanner, {partial: 'textLink'}));
