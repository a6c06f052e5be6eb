/*
 * Shows one banner across the full window width and turns a tap into a report followed by the
 * opening of its target.
 */
import {useWindowDimensions} from 'react-native';
import type {FeedBanner} from '@/api/feed/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {requireLogin} from '@/navigation';
import {Colors} from '@/theme';
import {logAdClick, openTarget} from './openTarget';

type BannerCardItemProps = {data: FeedBanner; position: string};

/** One picture of a banner card; a tap opens what it advertises. */
export function BannerCardItem({data, position}: BannerCardItemProps) {
  // The height is a third of the width, 130 for a window of 390. The containers reserve the same
  // height, so change them together.
  const {width} = useWindowDimensions();
  // The login check encloses both steps: a guest's tap is not counted as an ad click.
  const press = usePressDebounce(() =>
    requireLogin(() => {
      logAdClick({banner: data, position, boxName: 'Banner trên feed'});
      openTarget(data);
    }),
  );
  return (
    <Touchable
      aria-label={data.title || 'Quảng cáo'}
      activeOpacity={0.9}
      onPress={() => press()}
      style={{width, height: width / 3, backgroundColor: Colors.ink50}}
    >
      <Image source={data.image} recyclingKey={data.image} style={{width, height: width / 3}} />
    </Touchable>
  );
}
