import {setSourceEvent, useAnalytics} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import type {AdRecord} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {isChatLink} from '@/navigation/addresses';
import {directAds} from '@/navigation/routing';
import {open} from '@/platform/opener';
import type {CardTraits} from './types';

type Sponsor = {
  ad: AdRecord;
  post?: PostRecord;
  /** Where the post stands. */
  analyticsTraits?: CardTraits;
  /** Further values of the event that reports the sponsor's page. */
  landingTraits?: Record<string, string>;
};

const logLandingPage = (
  {id, ads, title, topics, user, source}: PostRecord,
  extra: Sponsor['landingTraits'],
) =>
  logUserInfo('landing_page_open', {
    post_id: String(id),
    ad_id: String(ads?.id),
    url: String(ads?.url),
    content_title: String(title),
    content_topic: String(topics?.[0]?.name),
    author_name: String(user?.name),
    source_box_name: String(source),
    ...extra,
  }).catch(() => {});

/** Goes where the sponsor of a post leads, and reports it. */
export function useOpenSponsor({ad, post, analyticsTraits, landingTraits}: Sponsor) {
  const analytics = useAnalytics();
  return () => {
    analytics.ads?.(FIREBASE_LOG_EVENT.vmlAdClick, analyticsTraits);
    if (post) logLandingPage(post, landingTraits);
    const address = post?.ads?.url ?? '';
    if (isChatLink(address)) {
      open(address).catch(() => {});
      return;
    }
    directAds({
      type: ad.targetType ?? 0,
      targetId: ad.targetId,
      adName: ad.content,
      url: ad.url,
      passProps: {analyticsTraits: setSourceEvent(analyticsTraits)},
    });
  };
}
