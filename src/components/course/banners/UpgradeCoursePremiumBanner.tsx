import {Image} from 'expo-image';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {Images} from '@/theme/images';
import {Dimens} from '@/utils/scaling';
import {isStoreReview} from '../isStoreReview';
import {openCourseLink, openCourseProduct} from './targets';

type UpgradeBannerProps = {data?: {courseId?: Id | null} | null; style?: StyleProp<ViewStyle>};

/** Only the pregnancy course and the early-childhood courses have a picture and a link. */
function upgradeOf(courseId: number) {
  const config = Storage.configUpgradePremiumCourse;
  if (courseId === FULL_PREGNANCY_COURSE_ID) {
    return {...config?.pregnant, title: 'Đăng ký Khóa học Thai giáo'};
  }
  if (INFANCY_COURSE_IDS.includes(courseId)) {
    return {...config?.children, title: 'Đăng ký Khóa học giáo dục sớm'};
  }
}

/** Stands in place of content that is locked for the user. */
export function UpgradeCoursePremiumBanner({data, style}: UpgradeBannerProps) {
  const courseId = Number(data?.courseId);

  function upgrade() {
    if (!Storage.configUpgradePremiumCourse?.enableOpenLink) return;
    if (isStoreReview()) return openCourseProduct(courseId);
    const target = upgradeOf(courseId);
    if (target) openCourseLink(target.link, target.title);
  }

  return (
    <TapArea
      aria-label="Nâng cấp khoá học"
      activeOpacity={1}
      onPress={upgrade}
      style={[styles.block, style]}
    >
      <Image
        source={upgradeOf(courseId)?.upgradeBannerImageUrl || Images.upgradePremium}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  block: {width: Dimens.width, height: Dimens.width * 0.5625, backgroundColor: Colors.black},
});
