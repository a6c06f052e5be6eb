// The queries of the shop's home. A pull reads all of them anew, by the start of their keys.
import {useQuery} from '@tanstack/react-query';
import {listOf} from '../records';
import type {Category, FlashSale} from './catalogueRecords';
import {categoryTabsOf} from './queries';
import {
  fetchBestSellingProducts,
  fetchCateAds,
  fetchCategories,
  fetchEcHeaderBanners,
  fetchEcHomeHeroBanners,
  fetchFlashSales,
  fetchMenuCategories,
  fetchMenuTopItems,
  fetchTopSearches,
} from './requests';

export const HOME_KEY = ['ecommerce', 'home'];

/** A timer that is set for weeks fires at once. */
const LONGEST_WAIT = 12 * 3_600_000;

const homeQuery = <Data>(key: string[], load: () => Promise<Data>) => ({
  queryKey: [...HOME_KEY, ...key],
  queryFn: () => load(),
  refetchOnMount: 'always' as const,
});

export const useHomeEcHeroBanners = () =>
  useQuery(homeQuery(['banners', 'hero'], fetchEcHomeHeroBanners));

export const useHomeEcTopMenu = () =>
  useQuery({...homeQuery(['top-menu'], fetchMenuTopItems), select: listOf});

export const useHomeEcHeaderBanners = () =>
  useQuery(homeQuery(['banners', 'header'], fetchEcHeaderBanners));

export const useHomeEcTopSearchesCategory = () =>
  useQuery({...homeQuery(['top-searches'], fetchTopSearches), select: listOf<Category>});

export const useHomeEcBestSelling = () =>
  useQuery({...homeQuery(['best-selling'], fetchBestSellingProducts), select: listOf});

export const useHomeEcSuggestProductPages = () =>
  useQuery({...homeQuery(['cateAds'], fetchCateAds), select: listOf});

export const useHomeEcCategories = () =>
  useQuery({
    ...homeQuery(['menu'], fetchMenuCategories),
    refetchOnMount: true,
    select: listOf<Category>,
  });

export const useHomeEcCategoriesSuggestion = () =>
  useQuery({...homeQuery(['categories'], fetchCategories), select: categoryTabsOf});

export const hasSaleStarted = ({startTime}: FlashSale, now = Date.now()) =>
  Number(startTime) <= Math.floor(now / 1000);

/** The milliseconds until a sale starts or ends; false when it will do neither. */
export function untilSaleChanges(sale: FlashSale | null | undefined, now = Date.now()) {
  if (!sale?.startTime || !sale.endTime) return false;
  const wait = (hasSaleStarted(sale, now) ? sale.endTime : sale.startTime) * 1000 - now;
  return wait > 0 && Math.min(wait, LONGEST_WAIT);
}

/** It reads again by itself when a coming sale starts and when a running one ends. */
export const useHomeEcFlashSale = () =>
  useQuery({
    ...homeQuery(['flashSale'], fetchFlashSales),
    refetchInterval: ({state}) => state.status !== 'error' && untilSaleChanges(state.data),
  });
