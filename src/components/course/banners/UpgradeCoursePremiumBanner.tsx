import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {Images} from '@/theme/images';
import {Dimens} from '@/utils/scaling';
import {useUpgrade} from './useUpgrade';

const LABEL = 'Nâng cấp khoá học';

type UpgradeBannerProps = {data?: {courseId?: Id | null} | null; style?: StyleProp<ViewStyle>};

/** Stands in place of content that is locked for the user. */
export function UpgradeCoursePremiumBanner({data, style}: UpgradeBannerProps) {
  const {upgrade, picture} = useUpgrade(Number(data?.courseId));
  const image = (
    <Image
      source={picture || Images.upgradePremium}
      contentFit="contain"
      style={StyleSheet.absoluteFill}
    />
  );
  const isSwitchedOn = Storage.configUpgradePremiumCourse?.enableOpenLink;
  if (!upgrade || !isSwitchedOn) return <View style={[styles.block, style]}>{image}</View>;
  return (
    <TapArea aria-label={LABEL} activeOpacity={1} onPress={upgrade} style={[styles.block, style]}>
      {image}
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
