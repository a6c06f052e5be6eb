// The queries about one product. Prices and stock change, so most are read at each opening.
import {queryOptions, useQueries, useQuery, useQueryClient} from '@tanstack/react-query';
import {isNullOrEmpty} from '@/utils/validators';
import {fetchCustomerService} from '../courses/folders';
import {Refusal} from '../envelope';
import {checkedPage, pagedQuery} from '../paging';
import type {PostRecord} from '../posts/records';
import type {Id} from '../records';
import {
  calculateBundlePrice,
  fetchCateLevel1Products,
  fetchCateLevel3Products,
  fetchProductsCouponsAvailable,
  fetchProductsQnA,
  getProduct,
  getPropertyVariants,
  QUESTIONS_PER_PAGE,
} from './productRequests';
import {isWholeId} from './reading';
import type {ProductRecord} from './records';
import {untilNextReading} from './saleClock';

type ProductId = Id | null | undefined;

// An id from a link is a text, and shares its entries with the same id as a number.
export const productKeys = {
  one: (id: ProductId) => ['product', Number(id)] as const,
  questions: (id: Id) => ['product', Number(id), 'QnA'] as const,
  similar: (id: Id, cateId?: number | null) => ['product', Number(id), 'category', {cateId}],
  suggested: (id: Id) => ['product', Number(id), 'category', 'level1'] as const,
  offers: (kind: 'infoVariants' | 'coupons' | 'vouchers', id: ProductId) =>
    ['productDetail', kind, Number(id)] as const,
};

const atEachOpening = (id: ProductId) =>
  ({enabled: isWholeId(id), refetchOnMount: 'always'}) as const;

/** Who or what has led the user to a product. */
export type Referral = Parameters<typeof getProduct> extends [Id, ...infer Rest] ? Rest : never;

const MINUTE = 60_000;

/** On a phone whose clock is fast, a sale ends before the service lets it: it is asked for a while. */
function untilReadAfterSale(product: ProductRecord | null | undefined, readAt: number) {
  const end = Number(product?.promotions?.infoBestPrice?.promotionElement?.endtAt);
  const late = readAt - end * 1000;
  return late >= 0 && late < 10 * MINUTE && untilNextReading(end, readAt);
}

const productQuery = (id: ProductId, ...referral: Referral) =>
  queryOptions({
    queryKey: productKeys.one(id),
    queryFn: async () => {
      const product = await getProduct(id ?? 0, ...referral);
      return isNullOrEmpty(product) ? null : product;
    },
    retry: false,
    refetchInterval: ({state: {data, dataUpdatedAt, errorUpdatedAt}}) =>
      untilReadAfterSale(data, Math.max(dataUpdatedAt, errorUpdatedAt)),
    ...atEachOpening(id),
  });

/** Null when the product is not on sale. Only without an answer does an earlier record stay. */
export const useProductRecord = (id: ProductId, ...referral: Referral) =>
  useQuery(productQuery(id, ...referral));

/** The same for a sheet over the product's page or a list, which needs no second read at once. */
export const useRecentProduct = (id: ProductId, enabled: boolean) =>
  useQuery({
    ...productQuery(id),
    enabled: enabled && isWholeId(id),
    refetchOnMount: true,
    staleTime: MINUTE,
  });

/** Reads a product and what is offered with it again, where they are on screen. */
export const useRenewProduct = (id: ProductId) => {
  const client = useQueryClient();
  return () => {
    client.invalidateQueries({queryKey: productKeys.one(id), exact: true});
    client.invalidateQueries({queryKey: ['productDetail']});
  };
};

/** The service refuses a product without variants. */
function noneIfRefused(error: unknown) {
  if (error instanceof Refusal) return null;
  throw error;
}

/** The product page and the quick-buy sheet share the entry. */
const variantsQuery = (id: ProductId) =>
  queryOptions({
    queryKey: productKeys.offers('infoVariants', id),
    queryFn: () => getPropertyVariants(id).catch(noneIfRefused),
    ...atEachOpening(id),
  });

export const useProductVariants = (id: ProductId) => useQuery(variantsQuery(id));

/** What is known about the variants of several products. Nothing is asked for. */
export const useKnownVariants = (ids: Id[]) =>
  useQueries({
    queries: ids.map(id => ({...variantsQuery(id), enabled: false})),
    combine: results => results.map(({data}) => data),
  });

/** What a deal costs with the chosen products. The answer holds only while it is shown. */
export const useBundlePrice = (deal: Parameters<typeof calculateBundlePrice>, enabled: boolean) =>
  useQuery({
    queryKey: ['productDetail', 'bundlePrice', ...deal],
    queryFn: () => calculateBundlePrice(...deal),
    enabled,
    retry: false,
    staleTime: 0,
    gcTime: 0,
  });

const couponsQuery = (kind: 'coupons' | 'vouchers', id: Id) => ({
  queryKey: productKeys.offers(kind, id),
  queryFn: () => fetchProductsCouponsAvailable(id),
  ...atEachOpening(id),
});

export const useProductCoupons = (id: Id) => useQuery(couponsQuery('coupons', id));
export const useProductVouchers = (id: Id) => useQuery(couponsQuery('vouchers', id));

/** The initial record counts as fresh, so the service is asked only once it has grown old. */
export const useFeedCustomerServices = (initialData: {link?: string}) =>
  useQuery({
    queryKey: ['customer', 'services'],
    queryFn: async () => (await fetchCustomerService()) ?? initialData,
    initialData,
  });

export const useProductsByCategory = (id: Id, categoryId?: number | null) =>
  useQuery({
    queryKey: productKeys.similar(id, categoryId),
    queryFn: async () => checkedPage(await fetchCateLevel3Products(categoryId ?? 0)),
    ...atEachOpening(categoryId),
  });

export const suggestedProductsQuery = (id: Id) =>
  pagedQuery({
    queryKey: productKeys.suggested(id),
    load: ({page}) => fetchCateLevel1Products(id, page),
    endsOn: 'emptyPage',
  });

export const productQuestionsQuery = (id: Id) => ({
  ...pagedQuery({
    queryKey: productKeys.questions(id),
    load: ({offset}) => fetchProductsQnA<PostRecord>(id, offset),
    pageSize: QUESTIONS_PER_PAGE,
    endsOn: 'emptyPage',
  }),
  ...atEachOpening(id),
});
