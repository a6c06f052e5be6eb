// Every review of a product, under its rating summary and a row of filters.
import type {FlashListRef} from '@shopify/flash-list';
import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useMemo, useRef, useState} from 'react';
import {
  isShowable,
  reviewPagesQuery,
  useAllReviewsImages,
  useAllReviewsSummary,
} from '@/api/reviews/queries';
import type {ProductReview} from '@/api/reviews/records';
import {productKeys} from '@/api/shop/productQueries';
import {PagedList} from '@/components/lists/PagedList';
import {TrackReviewList} from '@/components/lists/tracked';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {REVIEWS_TITLE} from '@/components/products/reviews/openReviews';
import {ProductRates} from '@/components/products/reviews/ProductRates';
import {ReviewItem} from '@/components/products/reviews/ReviewItem';
import {NO_TRAITS} from '@/components/products/selection';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {BoxImages} from '../ReviewImages/BoxImages';
import {FilterReviews} from './FilterReviews';

/**
 * Made once outside the component, so the list gets the same object at each render.
 */
const STAYS_IN_PLACE = {disabled: true};

/**
 * Draws on three reads for one product: the rating summary, the images and the pages of reviews.
 * Only the pages depend on the filter, so choosing another chip leaves the summary and the images
 * as they are.
 */
export function ProductRatingReviews({product}: ScreenProps<typeof Screens.ProductRatingReviews>) {
  const id = product?.id;
  // Needed for marking queries as stale after a review. The match goes by the start of the key, so
  // it takes in each query whose key begins with productKeys.one(id).
  const client = useQueryClient();
  const [filter, setFilter] = useState('');
  const {data: summary} = useAllReviewsSummary(id);
  const {data: images} = useAllReviewsImages(id);
  // The filter is part of the query, so each chip has its own set of pages.
  const list = usePagedQuery(reviewPagesQuery(id, filter));
  // Drops the reviews that can't be shown. Paging goes on with the query's own, unfiltered items,
  // so a page of 10 with 2 dropped adds 8 rows.
  const reviews = useMemo(() => list.items.filter(isShowable), [list.items]);
  // Rebuilt only with the filter, so items and tracking get the same object between renders.
  // tab_name comes after the spread and wins over a value of that name in NO_TRAITS.
  const traits = useMemo(() => ({...NO_TRAITS, tab_name: filter}), [filter]);

  // The effect below runs after mounting and whenever isLoading turns, and does nothing while the
  // ref is still empty.
  const view = useRef<FlashListRef<ProductReview>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other reviews are read from their start
  useEffect(() => view.current?.scrollToOffset({offset: 0, animated: true}), [list.isLoading]);

  /** Nothing is read now. The next opening shows her review. */
  const onReviewed = () =>
    client.invalidateQueries({queryKey: productKeys.one(id), refetchType: 'none'});

  // The filtered reviews come after the spread, so they replace the query's items and keep the
  // rest of its state and methods. ProductRates waits for the summary, while the chips and images
  // in the header don't.
  return (
    <PagedList
      ref={view}
      list={{...list, items: reviews}}
      canRefresh={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={STAYS_IN_PLACE}
      ListHeaderComponent={
        <>
          {summary && (
            <ProductRates ratingData={summary} productData={product} callback={onReviewed} />
          )}
          <FilterReviews selectedFilter={filter} onSelectFilter={setFilter} />
          <BoxImages images={images} productId={id} />
        </>
      }
      renderItem={({item, index}) => (
        <ReviewItem
          post={item.post}
          star={item.star}
          index={index}
          listName={REVIEWS_TITLE}
          analyticsTraits={traits}
          hideProduct
        />
      )}
      renderList={props => (
        <TrackReviewList {...props} listName={REVIEWS_TITLE} analyticsTraits={traits} />
      )}
    />
  );
}
