// What the reminder strip promises, from the remote configuration.
import {useEffect, useState} from 'react';
import {type Id, listOf} from '@/api/records';
import {LOYALTY_BANNER_DEFAULTS, type LoyaltyBannerConfig} from '@/config/loyaltyBannerDefaults';
import {fetchRemoteValue} from '@/config/remoteConfig';

function useLoyaltyBannerConfig() {
  const [config, setConfig] = useState<Partial<LoyaltyBannerConfig> | null>(null);
  useEffect(() => {
    fetchRemoteValue({key: 'loyaltyBannerConfig', fallback: LOYALTY_BANNER_DEFAULTS})
      .catch(() => LOYALTY_BANNER_DEFAULTS)
      .then(setConfig);
  }, []);
  return config;
}

/** The text for the page of a course; empty when the course has none. */
export function useCourseBannerContent(courseId?: Id | null): string {
  const courses = listOf(useLoyaltyBannerConfig()?.courseParent);
  return courses.find(course => course?.id === Number(courseId))?.parrentBanner ?? '';
}

/** The text for a lesson or practice. `type` is its POST_TYPE or PRACTICE_TYPE. */
export function useDetailBannerContent(courseId?: Id | null, type?: number | null): string {
  const courses = listOf(useLoyaltyBannerConfig()?.courseDetail);
  const banners = listOf(courses.find(course => course?.id === Number(courseId))?.banner);
  return banners.findLast(banner => banner?.type === type)?.detailBanner ?? '';
}
