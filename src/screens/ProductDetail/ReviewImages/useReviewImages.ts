// The photos of a product's reviews: those that a screen was given, and further pages of them.
import {useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {type Id, listOf} from '@/api/records';
import type {ReviewImage} from '@/api/reviews/records';
import {getListImageReview} from '@/store/reviews/actions';

const PAGE_SIZE = 30;

/** A request replaces the one that is running, also of another screen, which is never answered. */
let endLastWait = () => {};

export function useReviewImages(productId?: Id, first?: ReviewImage[]) {
  const dispatch = useDispatch();
  const [images, setImages] = useState(() => listOf(first));
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const hasEnded = useRef(false);

  function loadMore() {
    if (!productId || hasEnded.current) return;
    const offset = images.length;
    endLastWait();
    endLastWait = () => setIsLoading(false);
    setIsLoading(true);
    setHasFailed(false);
    dispatch(
      getListImageReview.request({
        productId,
        offset,
        limit: PAGE_SIZE,
        callbackSuccess(page, isLast) {
          hasEnded.current = isLast;
          // The pager may have handed back a longer list meanwhile.
          setImages(held => (held.length === offset ? [...held, ...page] : held));
          setIsLoading(false);
        },
        callbackError() {
          setIsLoading(false);
          setHasFailed(true);
        },
      }),
    );
  }

  function replace(all: ReviewImage[]) {
    setImages(held => (all.length > held.length ? all : held));
  }

  return {images, isLoading, hasFailed, loadMore, replace};
}
