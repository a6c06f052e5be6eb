// The three small banners under the menu. A place without a banner is left out.
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useAnalytics} from '@/analytics';
import type {HeaderBannerSet} from '@/api/shop/catalogueRecords';
import {FontIcon} from '@/components/elements/FontIcon';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {BANNER_LOCATION} from '@/config/constants/ads';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {adTraitsOf} from '../openTargets';
import {BannerItem} from '../widgets/BannerItem';

const PLACES = [
  {name: 'leftBanner', location: BANNER_LOCATION.homeEcLeftBanner, width: 96, height: 88},
  {name: 'middleBanner', location: BANNER_LOCATION.homeEcMidBanner, width: 144, height: 96},
  {name: 'rightBanner', location: BANNER_LOCATION.homeEcRightBanner, width: 96, height: 88},
] as const;

/** Reports all three places as soon as they are known, and again when they change. */
export function useHeaderBannerImpressions(banners: HeaderBannerSet | undefined) {
  const analytics = useAnalytics();
  useEffect(() => {
    if (!banners) return;
    for (const {name, location} of PLACES) {
      const position = String(banners[name]?.position ?? null);
      const place = {tab_name: null, position, box_name: `banner ${location}`};
      analytics.ads(FIREBASE_LOG_EVENT.vmlAdImpression, adTraitsOf(banners[name], place));
    }
  }, [banners, analytics]);
}

export const HeaderBanners = ({theme, ...banners}: HeaderBannerSet & {theme?: string | null}) => (
  <View style={[styles.row, {backgroundColor: theme || Colors.white500}]}>
    {PLACES.filter(({name}) => banners[name]).map(({name, location, width, height}) => (
      <BannerItem
        key={name}
        data={banners[name]}
        bannerStyle={styles.item}
        analyticsTraits={{
          tab_name: null,
          ad_type: banners[name]?.endPointType ?? null,
          position: banners[name]?.position ?? null,
          box_name: `banner ${location}`,
        }}
      >
        <LinkedPicture
          url={banners[name]?.image}
          style={[styles.picture, {width: scale(width), height: scale(height)}]}
        />
        <View style={styles.pill}>
          <Text style={styles.label}>Xem ngay</Text>
          <FontIcon name="ic-chevron-right" size={12} color={Colors.orange500} />
        </View>
      </BannerItem>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
    paddingVertical: 8,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  item: {alignItems: 'center'},
  picture: {borderRadius: 8, backgroundColor: Colors.ink50},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -8,
    paddingVertical: 2,
    paddingLeft: 8,
    paddingRight: 4,
    borderRadius: 10,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
  label: {...Typography['10b'], color: Colors.orange500, textTransform: 'uppercase'},
});
