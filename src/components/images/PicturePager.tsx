import {type ReactNode, useDeferredValue, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {Colors} from '@/theme';

type PicturePagerProps<Picture> = {
  pictures: readonly Picture[];
  width: number;
  /** The height of a picture. */
  height: number;
  renderPicture: (picture: Picture, index: number) => ReactNode;
  /** Below the pictures, or over their lower edge. */
  dots?: 'below' | 'over' | 'none';
  initialIndex?: number;
  /** A swipe has come to rest, also on the picture where it began. */
  onRest?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

const DOTS_HEIGHT = 8;

/**
 * Pictures side by side, one at a time; dots tell which. Only the one in view and its neighbours are
 * loaded.
 */
export function PicturePager<Picture>({
  pictures,
  width,
  height,
  renderPicture,
  dots = 'below',
  initialIndex = 0,
  onRest,
  style,
}: PicturePagerProps<Picture>) {
  const [current, setCurrent] = useState(initialIndex);
  // The neighbours follow, so that the first picture doesn't wait for them.
  const reach = useDeferredValue(1, 0);
  const scrollView = useRef<ScrollView>(null);
  /** The picture at which the row stands; null while it moves. */
  const restsAt = useRef<number | null>(initialIndex);
  const isPlaced = useRef(initialIndex === 0);

  // A browser doesn't tell when a scroll has ended, but it ends only at a whole picture.
  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {x} = nativeEvent.contentOffset;
    const index = Math.round(x / width);
    const isAtRest = Math.abs(x - index * width) < 1;
    setCurrent(index);
    if (isAtRest && restsAt.current !== index) onRest?.(index);
    restsAt.current = isAtRest ? index : null;
  }

  function place(contentWidth: number) {
    if (isPlaced.current || !contentWidth) return;
    isPlaced.current = true;
    scrollView.current?.scrollTo({x: initialIndex * width, animated: false});
  }

  const hasDots = pictures.length > 1 && dots !== 'none';
  const dot = [styles.dot, dots === 'over' && styles.dotOver];
  return (
    <View style={[{paddingBottom: hasDots && dots === 'below' ? DOTS_HEIGHT : 0}, style]}>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={onRest ? 16 : 64}
        onMomentumScrollEnd={onScroll}
        onContentSizeChange={initialIndex > 0 ? place : undefined}
        onScroll={onScroll}
      >
        {pictures.map((picture, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place in the row
          <View key={index} style={{width, height}}>
            {Math.abs(index - current) <= reach && renderPicture(picture, index)}
          </View>
        ))}
      </ScrollView>
      {hasDots && (
        <View
          aria-label={`Ảnh ${current + 1}/${pictures.length}`}
          role="img"
          style={[styles.dots, dots === 'over' && styles.dotsOver]}
        >
          {pictures.map((_picture, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <View key={index} style={[dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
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
    pointerEvents: 'none',
  },
  dotsOver: {bottom: 5, gap: 6},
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
