import {useEffect} from 'react';
import {useAnalytics} from '@/analytics';
import type {Id} from '@/api/records';
import {type Referral, useProductRecord} from '@/api/shop/productQueries';
import {isWholeId} from '@/api/shop/reading';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {itemOf} from './selection';

/**
 * Reads a product, and reports each new record of it as viewed. The traits in the referral must
 * keep their identity. Nothing is read without an id.
 */
export function useProduct(productId: Id | null | undefined, ...referral: Referral) {
  const analytics = useAnalytics();
  const {data, isFetching, refetch} = useProductRecord(productId, ...referral);
  const product = data ?? undefined;
  const adTraits = referral[3];

  useEffect(() => {
    if (!product) return;
    const item = itemOf(product);
    analytics.product(FIREBASE_LOG_EVENT.viewItem, {
      ...adTraits,
      value: item.price,
      currency: 'vnd',
      items: [{...item, quantity: 1}],
    });
  }, [analytics, product, adTraits]);

  return {
    product,
    isLoading: !product && isFetching,
    isNotOnSale: data === null || !isWholeId(productId),
    refetch,
  };
}
