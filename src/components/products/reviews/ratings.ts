// The figures of a rating summary.
import type {RatingSummary} from '@/api/shop/records';
import {sumOf} from '../price';

export const ratingCountOf = (summary?: RatingSummary | null) =>
  sumOf(Object.values(summary?.detail ?? {}), count => count);

/** The mean as it is shown: 4.666 is "4.7". */
export const meanText = (summary?: RatingSummary | null) =>
  (Number(summary?.average) || 0).toFixed(1);

/** The label of the way to all reviews. The number is there once it is known. */
export const allReviewsLabel = (summary?: RatingSummary | null) =>
  `Xem tất cả đánh giá${summary ? ` (${ratingCountOf(summary)})` : ''}`;

/** How much of a star is filled, by the tenths that it stands for: there are seven drawings. */
const FILLS = [0, 0.15, 0.15, 0.35, 0.35, 0.5, 0.65, 0.65, 0.85, 0.85, 1];

/** The fill of each of the five stars, from 0 to 1. */
export const starFillsOf = (rate: number) =>
  [0, 1, 2, 3, 4].map(star => {
    // 4.05 - 4 is a little less than 0.05 in floating point.
    const tenths = Math.round(Number(((rate - star) * 10).toFixed(6)));
    return FILLS[Math.min(tenths, 10)] ?? 0;
  });
