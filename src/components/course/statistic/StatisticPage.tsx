import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {clipped} from '@/components/elements/clipped';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Colors, theme} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {
  MAX_HEADER_HEIGHT,
  MIN_HEADER_HEIGHT,
  StatisticHeader,
  type StatisticHeaderProps,
} from './StatisticHeader';

type StatisticPageProps = Omit<StatisticHeaderProps, 'scrollValue'> & {
  /** The room between the header and the content. */
  margin: number;
  isLoading?: boolean;
  children: ReactNode;
};

/** A screen that scrolls under a `StatisticHeader`. It is always long enough to collapse it. */
export function StatisticPage({margin, isLoading, children, ...header}: StatisticPageProps) {
  const {top, bottom} = useSafeAreaInsets();
  const scrollValue = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollValue.value = contentOffset.y;
  });
  const room = {
    minHeight: Dimens.height + MAX_HEADER_HEIGHT - MIN_HEADER_HEIGHT,
    paddingTop: MAX_HEADER_HEIGHT + margin,
    paddingBottom: bottom + 16,
  };
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <View style={[styles.page, clipped]}>
        {isLoading ? (
          <ProgressBar />
        ) : (
          <Animated.ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            contentContainerStyle={room}
          >
            {children}
          </Animated.ScrollView>
        )}
        <StatisticHeader {...header} scrollValue={scrollValue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  page: {flex: 1, backgroundColor: theme.BORDER_COLOR},
});
