/*
 * Draws a banner as a pressable area that logs an ad click and then hands the banner to the shop's
 * routing. The log and the routing start from the same traits. A missing banner still draws, under
 * a general label.
 */
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type ListTraits, useAnalytics} from '@/analytics';
import type {Banner} from '@/api/shop/catalogueRecords';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {adTraitsOf, openBanner} from '../openTargets';

type BannerItemProps = {
  data?: Banner;
  /** Gives the size. */
  bannerStyle?: StyleProp<ViewStyle>;
  analyticsTraits: ListTraits;
  disabled?: boolean;
  /** Drawn in place of the banner's `image`. */
  children?: ReactNode;
};

/** A banner that reports a tap and opens its target. */
export const BannerItem = memo(function BannerItem({
  data,
  bannerStyle,
  analyticsTraits,
  disabled,
  children,
}: BannerItemProps) {
  const analytics = useAnalytics();
  // The click is logged first and without a condition. With no banner it carries the text 'null'
  // as id and kind, and `openBanner` then returns without opening a screen.
  const press = usePressDebounce(() => {
    analytics.ads(FIREBASE_LOG_EVENT.vmlAdClick, adTraitsOf(data, analyticsTraits));
    openBanner(data, analyticsTraits);
  });
  return (
    <Touchable
      role={disabled ? 'img' : 'link'}
      aria-label={data?.name || 'Quảng cáo'}
      disabled={disabled}
      onPress={() => press()}
      style={bannerStyle}
    >
      {children ?? <LinkedPicture url={data?.image} contentFit="fill" style={styles.picture} />}
    </Touchable>
  );
});

/**
 * The picture takes its size from the parent, so `bannerStyle` has to give a height.
 */
const styles = StyleSheet.create({picture: {width: '100%', height: '100%', borderRadius: 8}});
