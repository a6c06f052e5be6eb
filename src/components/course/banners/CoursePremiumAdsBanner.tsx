import {useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {userTraits} from '@/analytics/userTraits';
import {getBannerCourseAds} from '@/api/courses/requests';
import {type Id, listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {useLoaded} from '@/components/hooks/useLoaded';
import {Image} from '@/components/images/Image';
import {logEvent} from '@/platform/analytics';
import {useSignIns} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {Dimens} from '@/utils/scaling';
import {isStoreReview} from '../isStoreReview';
import {openCourseLink, openCourseProduct} from './targets';

type AdsBannerProps = {
  data?: {courseId?: Id | null} | null;
  style?: StyleProp<ViewStyle>;
  disable?: boolean;
};

/** The advertisement that the service has for a course. It is read once for each user. */
export function CoursePremiumAdsBanner({data, style, disable = false}: AdsBannerProps) {
  const [courseId] = useState(Number(data?.courseId));
  const {data: ad} = useLoaded(async () => {
    const response = courseId ? await getBannerCourseAds(courseId) : undefined;
    return listOf(response?.data?.data)[0];
  }, useSignIns());
  if (disable || !ad) return null;

  function follow() {
    if (!Storage.configCourseAdsBanner?.enableOpenLink) return;
    if (isStoreReview()) return openCourseProduct(courseId);
    logEvent('practice_detail_banner_ad_click', {...userTraits(), course_id: String(courseId)});
    openCourseLink(ad?.endPointUrl, ad?.name ?? '', courseId);
  }

  return (
    <TapArea
      aria-label={ad.name || 'Quảng cáo'}
      activeOpacity={1}
      onPress={follow}
      style={[styles.block, style]}
    >
      <Image source={ad.image} contentFit="contain" style={StyleSheet.absoluteFill} />
    </TapArea>
  );
}

const styles = StyleSheet.create({block: {height: Dimens.width / 3, marginBottom: 20}});
