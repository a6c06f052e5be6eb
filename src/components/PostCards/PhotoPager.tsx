/*
 * Lays photos out in a scroll view that stops at whole pages, with a row of dots to show the
 * place. The scroll offset drives the rest: `onScroll` turns it into `current`, and from that
 * follow the photos that are drawn, the marked dot and the spoken label.
 */
import {type ReactNode, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import type {PostImage} from '@/api/posts';
import {Colors} from '@/theme';

type PhotoPagerProps = {
  photos: readonly PostImage[];
  width: number;
  height: number;
  /**
   * A page keeps its size while its photo isn't drawn, so the offsets of the others don't shift.
   */
  renderPhoto: (photo: PostImage, index: number) => ReactNode;
  /** Below the photos, or over their lower edge. */
  dots?: 'below' | 'over';
};

/** Photos side by side, one at a time. Only the one in view and its neighbours are loaded. */
export function PhotoPager({photos, width, height, renderPhoto, dots = 'below'}: PhotoPagerProps) {
  // Nothing here sets it back when `photos` changes; a new `key` on the pager starts again at the
  // first photo.
  const [current, setCurrent] = useState(0);
  // Rounding changes the page halfway: at a width of 400, an offset of 190 gives 0 and one of 210
  // gives 1. `width` must not be 0, or the division yields no usable index.
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / width));
  // Later styles win. Below the photos the current dot grows from 4 to 6; over them the dots are 6
  // already, and only the colour marks it.
  const dot = [styles.dot, dots === 'over' && styles.dotOver];
  return (
    <View style={dots === 'over' ? styles.framed : [styles.spaced, {width, height: height + 8}]}>
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={64}
        onScroll={onScroll}
      >
        {photos.map((photo, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a photo is its place in the post
          <View key={index} style={{width, height}}>
            {Math.abs(index - current) <= 1 && renderPhoto(photo, index)}
          </View>
        ))}
      </ScrollView>
      <View
        aria-label={`Ảnh ${current + 1}/${photos.length}`}
        role="img"
        style={[styles.dots, dots === 'over' && styles.dotsOver]}
      >
        {photos.map((_photo, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <View key={index} style={[dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  spaced: {marginBottom: 5},
  framed: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
  },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  dotsOver: {bottom: 5, gap: 6, pointerEvents: 'none'},
  dot: {width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.primaryA100},
  dotOver: {
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.white500,
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.4)',
  },
  currentDot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.primaryA500},
});
