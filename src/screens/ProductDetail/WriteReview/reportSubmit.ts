import {logUserInfo} from '@/analytics/events';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';

/** `source` tells where the user found the form. */
export function reportSubmit(productId: number, source?: string) {
  const traits = {product_id: productId, ec_internal_source: source};
  logUserInfo(FIREBASE_LOG_EVENT.ecProductRatingSubmit, traits).catch(() => {});
}
