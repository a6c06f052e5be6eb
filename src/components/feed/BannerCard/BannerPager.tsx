/*
 * Lays the banners out in a horizontal scroll view that stops at each page, and derives the marked
 * dot from the scroll offset.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import type {FeedBanner} from '@/api/feedRecords';
import {Colors} from '@/theme';
import {BannerCardItem} from './BannerCardItem';

type BannerPagerProps = {banners: FeedBanner[]; position: string};

/** Banner pictures side by side, one to a page; the dots under them tell which one is shown. */
export function BannerPager({banners, position}: BannerPagerProps) {
  // Items take the same window width, so one page holds exactly one banner and offset / width
  // gives its index.
  const {width} = useWindowDimensions();
  // Rounding moves the mark at the middle of a page: at width 390, an offset of 180 gives 0 and
  // 200 gives 1.
  const [shown, setShown] = useState(0);
  // A single banner gets no dots, and no height is kept for them: 130 instead of 138 at width 390.
  const hasDots = banners.length > 1;
  return (
    <View style={{height: width / 3 + (hasDots ? DOTS_HEIGHT : 0)}}>
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={64}
        onScroll={({nativeEvent}) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {banners.map(banner => (
          <BannerCardItem key={banner.id} data={banner} position={position} />
        ))}
      </ScrollView>
      {hasDots && (
        <View style={styles.dots}>
          {banners.map(({id}, index) => (
            <View key={id} style={[styles.dot, index === shown && styles.shownDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Serves both the outer height and the row of dots, which must agree or the dots would be cut or
 * leave a gap.
 */
const DOTS_HEIGHT = 8;

const styles = StyleSheet.create({
  dots: {
    height: DOTS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 6,
  },
  dot: {width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.primaryA100},
  shownDot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.primaryA500},
});
