/*
 * Shows a banner from the stored configuration and follows it to a product page or a web page. The
 * advertisement is read from `Storage` on each render, and without one nothing is drawn. A press
 * needs a target first, is then logged, and prefers the product over the link.
 */
import {StyleSheet} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {pushToProductDetail} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import type {OfferPlace} from './offer';

/**
 * The stored value is cast to this type without a check at run time, so each field is optional.
 */
type StudentAd = {
  banner?: string;
  productId?: number;
  urlLandingPage?: string;
  vemaloProductId?: number;
};

/** The shop credits what is sold through this advertisement to these. */
const REFERRAL = {referUserId: 3278, referPostId: 380043};

/** Advertises a further product to a user who owns the course. */
export function CourseStatusOwnAd({
  practiceId,
  courseId,
  source,
}: Omit<OfferPlace, 'courseStatus'>) {
  const ad = Storage.courseRegisterAdConfig?.studentAdConfig as StudentAd | null | undefined;
  if (!ad) return null;
  const {banner, productId = 0, urlLandingPage: uri = '', vemaloProductId} = ad;

  function follow() {
    if (!(productId > 0 || isLink(uri))) return;
    // Fixed, since the props leave out `courseStatus`; the log and the web page both get it.
    const courseStatus = PRACTICE_COURSE_STATUS.own;
    logEvent('course_ad_click', {
      course_id: String(courseId),
      status: String(courseStatus),
      source,
    });
    // With `productId` 5 and a valid link, the product page opens and the link is ignored. The
    // referral goes along on this path alone.
    if (productId > 0) return pushToProductDetail(productId, REFERRAL);
    const page = {uri, practiceId, vemaloProductId, courseStatus, courseId, source};
    openTitled(Screens.WebViewRegisterTrialCourse, 'Đăng ký', page);
  }

  return (
    <TapArea aria-label="Ưu đãi dành cho học viên" onPress={follow} style={styles.block}>
      <Image source={banner} style={styles.picture} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  block: {marginTop: 16},
  picture: {width: Dimens.width, height: Dimens.width / 2},
});
