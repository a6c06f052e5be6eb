import {type ReactNode, type Ref, useState} from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {snapping} from '@/components/lists/snapping';
import {Storage} from '@/session/Storage';
import {theme} from '@/theme';

type CloseOnDragModalProps = {
  /** The sheet's content. */
  children?: ReactNode;
  /** Closes the screen that shows the sheet. */
  dismissModal: () => void;
  scrollViewProps?: ScrollViewProps;
  setScrollViewRef?: (scrollView: ScrollView | null) => void;
};

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

/**
 * The body of a bottom sheet. A clear area as high as the window lies above the content in one
 * scroll view: the sheet slides up by scrolling to the end, and closes when it is dragged down.
 */
export function CloseOnDragModal({
  children,
  dismissModal,
  scrollViewProps,
  setScrollViewRef,
}: CloseOnDragModalProps) {
  const {width, height} = useWindowDimensions();
  const window = {width, height};
  const scrollView = useAnimatedRef<ScrollView>();
  const [sheetHeight, setSheetHeight] = useState(window.height / 2);
  const bottomOffset = Storage.deviceInfo?.hasNotch ? 24 : 16;
  // Snapping would hold the sheet back on its way up.
  const [isUp, setIsUp] = useState(false);
  const offset = useSharedValue(0);
  const isArmed = useSharedValue(false);
  const close = usePressDebounce(dismissModal);
  useBackKey(close);

  const onScroll = useAnimatedScrollHandler({
    onScroll({contentOffset: {y}}) {
      offset.value = y;
      if (y >= Math.floor(sheetHeight) && !isUp) scheduleOnRN(setIsUp, true);
      if (y > bottomOffset) {
        isArmed.value = true;
      } else if (isArmed.value) {
        isArmed.value = false;
        scheduleOnRN(close);
      }
    },
  });
  // A browser has no lower place to snap to: the sheet would close whenever it scrolls by itself.
  const closeFromHalfWay = () => {
    if (offset.value < sheetHeight / 2) close();
  };
  const dim = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [0, sheetHeight], [0, 1], 'clamp'),
  }));

  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.dim, window, dim]} />
      <AnimatedScrollView
        {...scrollViewProps}
        ref={joined(scrollView, setScrollViewRef)}
        onScroll={onScroll}
        onTouchEnd={!snapping.followsProps && isUp ? closeFromHalfWay : undefined}
        scrollEventThrottle={16}
        snapToOffsets={[bottomOffset, sheetHeight]}
        snapToEnd
        decelerationRate="fast"
        bounces={false}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        style={[StyleSheet.absoluteFill, isUp && snapping.list('y')]}
      >
        <Touchable aria-label="Đóng" activeOpacity={1} onPress={() => close()} style={window} />
        <View
          style={snapping.item('end')}
          onLayout={({nativeEvent}) => {
            setSheetHeight(nativeEvent.layout.height);
            scrollView.current?.scrollToEnd({animated: true});
          }}
        >
          {children}
        </View>
      </AnimatedScrollView>
    </View>
  );
}

const joined =
  <Instance,>(ref: Ref<Instance>, callback?: (instance: Instance | null) => void) =>
  (instance: Instance | null) => {
    if (typeof ref === 'function') ref(instance);
    else if (ref) ref.current = instance;
    callback?.(instance);
  };

const styles = StyleSheet.create({
  dim: {position: 'absolute', backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
});
