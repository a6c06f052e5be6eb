// The bubble of the day: a short ad that points at one of the tabs, over the dimmed screen.
import {useEffect} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {shallowEqual, useDispatch, useSelector} from 'react-redux';
import {useAnalytics} from '@/analytics';
import {Touchable} from '@/components/elements/Touchable';
import {useBackKey} from '@/components/hooks/useBackKey';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {closeModal} from '@/components/modals/closeModal';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation/params';
import {directAds} from '@/navigation/routing';
import type {Screens} from '@/navigation/Screens';
import type {RootState} from '@/store';
import {markBubbleAsDisplayed, type TabKey} from '@/store/feed/bubble';
import {scale} from '@/utils/scaling';
import {BUBBLE_HEIGHT, BUBBLE_WIDTH, Bubble} from './Bubble';
import {useBounce} from './useBounce';

/** Where the bubble stands, and where in it the tip of its tail is, so that it points at the tab. */
function placeOf(tab: TabKey, tabWidth: number) {
  if (tab === 'ecommerce') {
    // The middle of the second of five equal tabs. On a screen 390 wide a tab takes 78, so the
    // middle is 117, the bubble starts at 17 and its tip is at 100. On one 320 wide the start
    // would be -4: it is held at 8, and the tip moves to 88 to stay over the tab.
    const middle = 1.5 * tabWidth;
    const left = Math.max(8, middle - BUBBLE_WIDTH / 2);
    return {left, tip: middle - left};
  }
  // For the feed the two `scale(8)` cancel out, so the tip lands on the middle of the first tab.
  // Any other key puts the bubble at the left edge.
  return {left: tab === 'feed' ? tabWidth / 2 - scale(8) : 0, tip: scale(8)};
}

export function BubbleAds({
  componentId,
  position = 'feed',
  location,
}: ScreenProps<typeof Screens.BubbleAds>) {
  const dispatch = useDispatch();
  const {ads} = useAnalytics();
  const {width} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  // An equal ad in a new object keeps the old reference here, so the impression below isn't logged
  // again for it.
  const ad = useSelector(({bubble}: RootState) => bubble.bubbleAds.data, shallowEqual);
  const isVisible = useSelector(({bubble}: RootState) => bubble.bubbleAds.visible);
  const boxName = `bubble_${position}`;

  // Both callers check `ad` first: without one, the type and the id would be logged as the text
  // "undefined".
  const log = (event: string) =>
    ads(event, {
      tab_name: null,
      box_name: boxName,
      position: String(location),
      ad_type: String(ad?.endPointType),
      ad_id: String(ad?.id),
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: seen once for each ad
  useEffect(() => {
    if (ad && isVisible) log(FIREBASE_LOG_EVENT.vmlAdImpression);
  }, [ad, isVisible]);

  // The backdrop, the back key, the end of the bounce and a press on the bubble all end here. Only
  // the press names a tab.
  const leave = (pressedTab?: TabKey) => {
    dispatch(markBubbleAsDisplayed(pressedTab));
    closeModal(componentId);
  };
  const close = usePressDebounce(() => leave());
  const press = usePressDebounce(() => {
    // Without an ad the press still closes the bubble, but logs and opens nothing.
    if (ad) {
      log(FIREBASE_LOG_EVENT.vmlAdClick);
      directAds({
        type: ad.endPointType ?? 0,
        targetId: ad.endPointId,
        adName: ad.content,
        url: ad.endPointUrl,
        passProps: {
          analyticsTraits: {
            source_tab_name: null,
            source_position: null,
            source_box_name: boxName,
            ad_id: ad.id,
            ad_type: ad.endPointType,
          },
        },
      });
    }
    leave(position);
  });
  useBackKey(leave);
  // Leaves after 8 legs of 1.5 seconds, 12 in all. The timer keeps the `leave` of the render in
  // which the bubble became visible, so `leave` must not come to rely on values that change later.
  const bounce = useBounce(isVisible, leave);

  const {left, tip} = placeOf(position, width / 5);
  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng"
        activeOpacity={1}
        onPress={() => close()}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.strip, {bottom: bottom + 50}]}>
        <Animated.View style={[{marginLeft: left}, bounce]}>
          <Touchable aria-label={ad?.content || 'Quảng cáo'} onPress={() => press()}>
            <Bubble text={ad?.content ?? ''} tip={tip} />
          </Touchable>
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The strip spans the whole width over the closing area. With `box-none` it takes no touches
 * itself, so a tap beside the bubble still closes it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BUBBLE_HEIGHT,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
});
