import {Image} from 'expo-image';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {Images} from '@/theme/images';
import {Dimens} from '@/utils/scaling';
import {isStoreReview} from '../isStoreReview';
import {openCourseLink, openCourseProduct} from './targets';

const LABEL = 'Nâng cấp khoá học';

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
  const picture = upgradeOf(courseId)?.upgradeBannerImageUrl;

  function upgrade() {
    if (!Storage.configUpgradePremiumCourse?.enableOpenLink) return;
    if (isStoreReview()) return openCourseProduct(courseId);
    const target = upgradeOf(courseId);
    if (target) openCourseLink(target.link, target.title, courseId);
  }

  return (
    <TapArea aria-label={LABEL} activeOpacity={1} onPress={upgrade} style={[styles.block, style]}>
      <Image
        source={picture || Images.upgradePremium}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      {/* A configured picture has its own words. */}
      {picture ? null : <Text style={styles.label}>{LABEL}</Text>}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  block: {width: Dimens.width, height: Dimens.width * 0.5625, backgroundColor: Colors.black},
  label: {
    ...Typography['16b'],
    marginTop: 'auto',
    marginBottom: 8,
    textAlign: 'center',
    color: Colors.white500,
  },
});
