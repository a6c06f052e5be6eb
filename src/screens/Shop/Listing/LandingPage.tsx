// A collection of products that the shop has put together, under banners of its own.
import {useMemo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {useLandingPageBanners} from '@/api/shop/queries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {SortedProducts} from './SortedProducts';

const PICTURE = {width: Dimens.width - 16, height: (Dimens.width - 16) / 2};

export function LandingPage({
  pageId,
  pageName = 'LandingPage',
  referCouponId,
}: ScreenProps<typeof Screens.LandingPage>) {
  const {data, isLoading} = useLandingPageBanners(pageId);
  const listing = useMemo(
    () => ({type: 'landingPage' as const, data: {landingPageId: pageId, referCouponId}}),
    [pageId, referCouponId],
  );
  if (isLoading) return <ProgressBar />;
  const banners = listOf(data);
  return (
    <SortedProducts
      listing={listing}
      listId={Number(pageId)}
      listName={pageName}
      header={banners.length > 0 && <LandingPageHeader banners={banners} />}
      placeholder={<ProgressBar />}
      pullThreshold={150}
      overscrollLimit={300}
    />
  );
}

const LandingPageHeader = ({banners}: {banners: string[]}) => (
  <BannerCarousel
    banners={banners}
    width={Dimens.width}
    height={PICTURE.height + 16}
    dotSize={0}
    style={styles.header}
    renderBanner={(banner, index) => (
      <View style={styles.slide}>
        <LinkedPicture url={banner} contentFit="fill" style={styles.picture} />
        {banners.length > 1 && <Text style={styles.badge}>{`${index + 1}/${banners.length}`}</Text>}
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  header: {backgroundColor: Colors.white500},
  slide: {padding: 8},
  picture: {...PICTURE, borderRadius: 8},
  badge: {
    ...Typography['12m'],
    position: 'absolute',
    right: 16,
    bottom: 16,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    color: Colors.white500,
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
});
