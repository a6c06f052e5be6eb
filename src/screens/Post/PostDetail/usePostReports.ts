import {useCallback, useEffect, useRef} from 'react';
import {useAnalytics} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import type {PostRecord} from '@/api/posts';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {productListTraits, type SourceTraits, viewTraits} from './reports';

/** Who leaves sooner has not read the post. */
const READING_STARTS_AFTER = 3000;

type Reported = {
  post: PostRecord;
  /** In the list that opened it. */
  position?: unknown;
  source?: SourceTraits;
  engagement: Record<string, unknown>;
};

/** Reports that the post is read, and gives the ways to report what else happens on its screen. */
export function usePostReports({post, position, source, engagement}: Reported) {
  const analytics = useAnalytics();

  useEffect(() => {
    const timer = setTimeout(() => {
      logUserInfo(FIREBASE_LOG_EVENT.postView, viewTraits(post, position)).catch(() => {});
    }, READING_STARTS_AFTER);
    return () => clearTimeout(timer);
  }, [post, position]);

  const onEngage = useCallback(
    (action: string) => analytics.post?.(FIREBASE_LOG_EVENT.postEngage, {...engagement, action}),
    [analytics, engagement],
  );

  const reportProducts = useRef<() => void>(undefined);
  const hasShownProducts = useRef(false);
  useEffect(() => {
    reportProducts.current = () => {
      if (hasShownProducts.current || !post.products?.length) return;
      hasShownProducts.current = true;
      analytics.product?.(FIREBASE_LOG_EVENT.viewItemList, productListTraits(post, source));
    };
  });
  const onProductsSeen = useCallback(() => reportProducts.current?.(), []);
  return {onEngage, onProductsSeen};
}
