// The queries of the shop's home. A pull reads all of them anew, by the start of their keys.
import {useQuery} from '@tanstack/react-query';
import {listOf} from '../records';
import type {Category, HomeSale} from './catalogueRecords';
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
import {untilNextReading} from './saleClock';

export const HOME_KEY = ['ecommerce', 'home'];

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

/** When a running sale ends or a coming one begins, in Unix seconds. */
export const changeOf = ({isRunning, startTime, endTime}: HomeSale) =>
  Number(isRunning ? endTime : startTime);

/** Nothing while there is no sale. One from an earlier run of the application may be over by now. */
export function useHomeEcFlashSale() {
  const {data, dataUpdatedAt, isLoading} = useQuery({
    ...homeQuery(['flashSale'], fetchFlashSales),
    refetchInterval: ({state: {data: sale, dataUpdatedAt, errorUpdatedAt}}) =>
      Boolean(sale?.startTime && sale.endTime) &&
      untilNextReading(changeOf(sale ?? {}), Math.max(dataUpdatedAt, errorUpdatedAt)),
  });
  const end = Number(data?.endTime) * 1000;
  const isOver = end <= Date.now() && dataUpdatedAt < end;
  return {sale: data?.startTime && end && !isOver ? data : undefined, isLoading};
}
