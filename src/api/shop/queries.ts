// The queries of the catalogue's screens. Paged ones are options for `usePagedQuery`.
import {useQuery} from '@tanstack/react-query';
import {pagedQuery} from '../paging';
import {type Id, listOf} from '../records';
import type {Category, Listing, ProductFilterRecord, ProductSort} from './catalogueRecords';
import {isWholeId} from './reading';
import {
  FEATURED_COURSES_PAGE,
  fetchCategories,
  fetchCategoryInformation,
  fetchEcTop20Data,
  fetchEcTop20Header,
  fetchFeaturedCourse,
  fetchFilterAttributes,
  fetchLandingPageBanners,
  fetchProducts,
  fetchProductsByCategory,
} from './requests';

export const BEST_SELLERS_FIRST = 'best-seller';

/**
 * Makes a query read again whenever a component that uses it mounts, even while the cached data
 * still counts as fresh. The cached data stays on screen meanwhile.
 */
const readAtEachOpening = {refetchOnMount: 'always'} as const;

/** `key` is the position in the row of tabs. */
export type CategoryTab = {id: number; title: string; image?: string | null; key: string};

/**
 * The key is the index, so the third tab has "2", and two categories with one id still get
 * different keys. A key therefore names a place in the row and points to another category once the
 * order changes.
 */
export const categoryTabsOf = (categories: Category[] | null | undefined): CategoryTab[] =>
  listOf(categories).map(({id, name, image}, index) => ({
    id,
    title: name ?? '',
    image,
    key: String(index),
  }));

export const useCategoryTabs = () =>
  useQuery({
    queryKey: ['ecommerce', 'categories'],
    queryFn: fetchCategories,
    select: categoryTabsOf,
    ...readAtEachOpening,
  });

/**
 * The id enters the key as it came, so 7 and "7" have separate entries. While the id is no whole
 * number the query stays idle, where `pathId` would otherwise make it fail.
 */
export const useCategoryInformation = (categoryId: Id) =>
  useQuery({
    queryKey: ['category', categoryId],
    queryFn: () => fetchCategoryInformation(categoryId),
    enabled: isWholeId(categoryId),
    ...readAtEachOpening,
  });

export const useLandingPageBanners = (pageId: Id) =>
  useQuery({
    queryKey: ['product', 'landingPage', pageId],
    queryFn: () => fetchLandingPageBanners(pageId),
    enabled: isWholeId(pageId),
    ...readAtEachOpening,
  });

export const useFilterOptions = (listing: Listing) =>
  useQuery({
    queryKey: ['filters', listing],
    queryFn: () => fetchFilterAttributes(listing),
    ...readAtEachOpening,
  });

export const useTop20Tabs = () =>
  useQuery({queryKey: ['ecommerce', 'top20', 'menu'], queryFn: fetchEcTop20Header});

const categoryPages = (
  id: Id | undefined,
  queryKey: unknown[],
  endsOn: 'shortPage' | 'emptyPage',
) => ({
  ...pagedQuery({
    queryKey,
    // The 0 only fills in for a missing id. `isWholeId` is false then, so the query is off, and a
    // read forced by hand would be rejected by `pathId` before anything is sent.
    load: ({offset}) => fetchProductsByCategory(id ?? 0, BEST_SELLERS_FIRST, offset),
    endsOn,
  }),
  enabled: isWholeId(id),
  ...readAtEachOpening,
});

/** The best sellers of a category, which the shop's home and the top searches share. */
export const categoryBestSellers = (id?: Id) =>
  categoryPages(id, ['ecommerce', 'category', id], 'emptyPage');

/**
 * The word 'categories' keeps these pages apart from the best sellers, which end by another rule.
 * The key begins like that of `useCategoryTabs`, so invalidating that one without `exact` reaches
 * these pages too.
 */
export const categoryTabProducts = (id?: Id) =>
  categoryPages(id, ['ecommerce', 'categories', id, 'products'], 'shortPage');

/** `sortType` names the sort in the cache. */
export type ListingOrder = {sortType: string; querySort: ProductSort};

/**
 * Sort, filters and the listing's own data are all in the key, so changing one of them starts a
 * list of its own instead of adding pages to the old one.
 */
export const listingProducts = (
  {type, data}: Listing,
  {sortType, querySort}: ListingOrder,
  filters: ProductFilterRecord,
) => ({
  ...pagedQuery({
    queryKey: ['product', type, sortType, {filters, sorts: querySort, ...data}],
    load: ({offset}) => fetchProducts(type, filters, querySort, data, offset),
    endsOn: 'emptyPage',
  }),
  ...readAtEachOpening,
});

/** A ranking has one page only. */
export const top20Products = (slug: string) => ({
  ...pagedQuery({
    queryKey: ['ecommerce', 'top20Data', slug],
    load: ({offset}) => fetchEcTop20Data({offset, slug}),
    // Ends the list after its first page, whatever that page holds.
    endsOn: () => true,
  }),
  ...readAtEachOpening,
});

/**
 * The page size must equal the limit that `fetchFeaturedCourse` sends, which is 10 and not
 * PAGE_SIZE. Change both through the one constant.
 */
export const featuredCourses = pagedQuery({
  queryKey: ['ecommerce', 'featuredCourses'],
  load: ({offset}) => fetchFeaturedCourse(offset),
  pageSize: FEATURED_COURSES_PAGE,
  endsOn: 'emptyPage',
});
