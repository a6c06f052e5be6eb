import {memo} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import type {FeedBanner} from '@/api/feed/records';
import {ActionButton} from '@/components/elements';
import {PicturePager} from '@/components/images/PicturePager';
import {requireLogin} from '@/navigation';
import {Typography} from '@/theme';
import {BannerCardItem} from './BannerCardItem';
import {logAdClick, openTarget} from './openTarget';

type BannerCardProps = {
  banners: FeedBanner[];
  /** The place of the group in the feed, for the reports. */
  position: string;
};

/** The banners that share a row of the feed, and one button for all of them. */
export const BannerCard = memo(function BannerCard({banners, position}: BannerCardProps) {
  const {width} = useWindowDimensions();
  if (banners.length === 0) return null;

  const title = banners.findLast(banner => banner.title)?.title;
  const press = () =>
    requireLogin(() => {
      logAdClick({position, boxName: 'CTA banner trên feed'});
      // The last address may belong to another banner than the type.
      openTarget({
        title,
        endPointType: banners.at(-1)?.endPointType,
        endPointUrl: banners.findLast(banner => banner.endPointUrl)?.endPointUrl,
      });
    });

  return (
    <>
      <PicturePager
        key={banners.map(({id}) => id).join()}
        pictures={banners}
        width={width}
        height={width / 3}
        renderPicture={banner => <BannerCardItem data={banner} position={position} />}
      />
      <ActionButton
        title={title || 'ĐẶT CÂU HỎI CÙNG CHUYÊN GIA'}
        onPress={press}
        style={[styles.button, {width: width - 32}]}
        textStyle={Typography['16m']}
      />
    </>
  );
});

const styles = StyleSheet.create({
  button: {marginLeft: 16, marginTop: 12, marginBottom: 12, borderRadius: 8},
});
