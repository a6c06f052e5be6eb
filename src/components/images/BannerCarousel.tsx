import {type ReactElement, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Carousel, type CarouselPanGesture} from 'react-native-reanimated-carousel';
import {DragArea} from '@/components/elements/DragArea';
import {usePageInView} from '@/components/hooks/usePageInView';
import {Colors, theme} from '@/theme';

type BannerCarouselProps<Banner> = {
  banners: Banner[];
  width: number;
  height: number;
  renderBanner: (banner: Banner, index: number) => ReactElement;
  /** The milliseconds for which a banner stays. */
  interval?: number;
  /** Whether the first banner follows the last. */
  loop?: boolean;
  /** No dots show when it is 0. */
  dotSize?: number;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Leaves a finger that moves up or down to the list around the banners. */
function onlySideways(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}

/** Banners that turn by themselves while they are in view. A single one stands still. */
export function BannerCarousel<Banner>({
  banners,
  width,
  height,
  renderBanner,
  interval = 4000,
  loop = true,
  dotSize = 6,
  onChange,
  style,
}: BannerCarouselProps<Banner>) {
  const [current, setCurrent] = useState(0);
  const isInView = usePageInView();
  const [first, second] = banners;
  if (first === undefined) return null;
  if (second === undefined)
    return <View style={[{width, height}, style]}>{renderBanner(first, 0)}</View>;

  const dot = {width: dotSize, height: dotSize, borderRadius: dotSize / 2};
  return (
    <DragArea style={[{width, height}, styles.clip, style]}>
      <Carousel
        data={banners}
        autoplay={isInView && (loop || current < banners.length - 1)}
        autoplayInterval={interval}
        loop={loop}
        overscrollEnabled={false}
        itemSize={width}
        renderItem={({item, index}) => renderBanner(item, index)}
        onConfigurePanGesture={onlySideways}
        onSnapToItem={index => {
          setCurrent(index);
          onChange?.(index);
        }}
        style={{width, height}}
      />
      {dotSize > 0 && (
        <View role="img" aria-label={`Ảnh ${current + 1}/${banners.length}`} style={styles.dots}>
          {banners.map((_banner, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
            <View key={index} style={[dot, index === current ? styles.current : styles.other]} />
          ))}
        </View>
      )}
    </DragArea>
  );
}

const styles = StyleSheet.create({
  clip: {overflow: 'hidden'},
  dots: {
    position: 'absolute',
    bottom: 5,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
    padding: 3,
    borderRadius: 8,
    // Banners have any colour: the dots bring their own ground.
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
    pointerEvents: 'none',
  },
  current: {backgroundColor: Colors.white500},
  other: {backgroundColor: Colors.white300},
});
