import {type RefObject, useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalytics} from '@/analytics';
import {listOf} from '@/api/records';
import type {Banner} from '@/api/shop/catalogueRecords';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {BANNER_LOCATION} from '@/config/constants/ads';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';
import {adTraitsOf} from '../openTargets';
import {BannerItem} from '../widgets/BannerItem';
import {useIsSeen} from './seenSections';

type HeroBannersProps = {
  banners?: Banner[] | null;
  /** One picture behind all banners, in place of their own. */
  backdrop?: string | null;
  isDisappear: RefObject<boolean>;
};

const SIZE = {width: scale(375), height: scale(125)};
const LOCATION = BANNER_LOCATION.homeEcHeroBanner;

/** The large banners at the top of the home. Each place is reported once. */
export function HeroBanners({backdrop, isDisappear, ...props}: HeroBannersProps) {
  const banners = listOf(props.banners);
  const analytics = useAnalytics();
  const position = useRef(0);
  const reported = useRef(new Set<number>());
  const isSeen = useIsSeen('hero');
  // The banners count as visible only while the menu under them is.
  const isVisible = useIsSeen('topMenu');

  function recordInteraction() {
    const banner = banners[position.current];
    if (!banner || !isVisible || isDisappear.current || reported.current.has(position.current))
      return;
    reported.current.add(position.current);
    const place = {
      tab_name: null,
      position: String(position.current + 1),
      box_name: `banner_${LOCATION}`,
    };
    analytics.ads(FIREBASE_LOG_EVENT.vmlAdImpression, adTraitsOf(banner, place));
  }
  const recordSighting = useEffectEvent(recordInteraction);
  const hasBanners = banners.length > 0;
  useEffect(() => {
    if (isSeen && isVisible && hasBanners) recordSighting();
  }, [isSeen, isVisible, hasBanners]);

  return (
    <View style={styles.block}>
      {banners.length > 1 && <LinkedPicture url={backdrop} style={styles.layer} />}
      <BannerCarousel
        {...SIZE}
        banners={banners}
        interval={5000}
        dotSize={4}
        onChange={index => {
          position.current = index;
          recordInteraction();
        }}
        renderBanner={(banner, index) => (
          <HeroBannerItem banner={banner} index={index} disabledBackground={Boolean(backdrop)} />
        )}
      />
    </View>
  );
}

type HeroBannerItemProps = {banner: Banner; index: number; disabledBackground: boolean};

const HeroBannerItem = ({banner, index, disabledBackground}: HeroBannerItemProps) => (
  <BannerItem
    data={banner}
    bannerStyle={SIZE}
    analyticsTraits={{
      tab_name: null,
      ad_type: banner.endPointType,
      position: index + 1,
      box_name: `banner ${LOCATION}`,
    }}
  >
    {!disabledBackground && (
      <LinkedPicture url={banner.displayData?.backgroundImage?.url} style={styles.layer} />
    )}
    <LinkedPicture url={banner.displayData?.image?.url} style={styles.layer} />
  </BannerItem>
);

const styles = StyleSheet.create({
  block: {...SIZE, backgroundColor: Colors.primaryB50},
  layer: {...SIZE, position: 'absolute', bottom: 0, left: 0},
});
