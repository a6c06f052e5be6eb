// What lists of posts and lists of reviews share.
import type {ListTraits} from '@/analytics/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {Threshold, TrackedListProps} from './useSightings';

export type ListedPost = {
  id: number | string;
  user?: {id?: number | string | null} | null;
  ads?: {id?: number | string | null; type?: number | string | null} | null;
  /** Marks a question that is still being uploaded: its own id comes with the answer. */
  isDisable?: boolean;
};

export type PostListProps<Item> = TrackedListProps<Item> & {analyticsTraits?: ListTraits | null};

export const POST_EVENTS: Record<Threshold, {ad: string; post: string}> = {
  impression: {
    ad: FIREBASE_LOG_EVENT.vmlAdImpression,
    post: FIREBASE_LOG_EVENT.postImpression,
  },
  instantView: {ad: 'ad_view', post: FIREBASE_LOG_EVENT.postInstantView},
};
