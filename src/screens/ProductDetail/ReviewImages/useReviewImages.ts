// The photos of a product's reviews: those that a screen was given, and further pages of them.
import {useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {type Id, listOf} from '@/api/records';
import type {ReviewImage} from '@/api/reviews/records';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {askWorker} from '@/store/askWorker';
import {getListImageReview} from '@/store/reviews/actions';

const PAGE_SIZE = 30;

export function useReviewImages(productId?: Id, first?: ReviewImage[]) {
  const dispatch = useDispatch();
  const [images, setImages] = useState(() => listOf(first));
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const hasEnded = useRef(false);
  const read = useNewestRead();

  function loadMore() {
    if (!productId || hasEnded.current) return;
    const offset = images.length;
    setIsLoading(true);
    setHasFailed(false);
    const place = {productId, offset, limit: PAGE_SIZE};
    const asked = read(() =>
      askWorker<{page: ReviewImage[]; isLast: boolean}>(({callbackSuccess, callbackError}) =>
        dispatch(
          getListImageReview.request({
            ...place,
            callbackSuccess: (page, isLast) => callbackSuccess({page, isLast}),
            callbackError,
          }),
        ),
      ),
    );
    asked.then(
      ({page, isLast}) => {
        hasEnded.current = isLast;
        // The pager may have handed back a longer list meanwhile.
        setImages(held => (held.length === offset ? [...held, ...page] : held));
        setIsLoading(false);
      },
      () => {
        setIsLoading(false);
        setHasFailed(true);
      },
    );
  }

  function replace(all: ReviewImage[]) {
    setImages(held => (all.length > held.length ? all : held));
  }

  return {images, isLoading, hasFailed, loadMore, replace};
}
