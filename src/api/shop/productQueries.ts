// The queries about one product. Prices and stock change, so most are read at each opening.
import {useQuery} from '@tanstack/react-query';
import {isNullOrEmpty} from '@/utils/validators';
import {fetchCustomerService} from '../courses/folders';
import {Refusal} from '../envelope';
import {checkedPage, pagedQuery} from '../paging';
import type {PostRecord} from '../posts/records';
import type {Id} from '../records';
import {
  fetchCateLevel1Products,
  fetchCateLevel3Products,
  fetchProductsCouponsAvailable,
  fetchProductsQnA,
  getProduct,
  getPropertyVariants,
  QUESTIONS_PER_PAGE,
} from './productRequests';
import {isWholeId} from './reading';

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

/** It fails with a `Refusal` when the service has no such product. An earlier record stays. */
export const useProductRecord = (id: ProductId, ...referral: Referral) =>
  useQuery({
    queryKey: productKeys.one(id),
    queryFn: async () => {
      const product = await getProduct(id ?? 0, ...referral);
      if (!product || isNullOrEmpty(product)) throw new Refusal('The product is not on sale');
      return product;
    },
    retry: false,
    ...atEachOpening(id),
  });

/** The product page and the quick-buy sheet share the entry. */
export const useProductVariants = (id: ProductId) =>
  useQuery({
    queryKey: productKeys.offers('infoVariants', id),
    queryFn: () => getPropertyVariants(id),
    // The service refuses a product without variants, and the buyer must not wait for repeats.
    retry: (failures, error) => !(error instanceof Refusal) && failures < 3,
    ...atEachOpening(id),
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
    retry: 3,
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
