/*
 * Draws a bar of three tabs whose look follows two shared values owned by the caller. The scroll
 * value fades in the bar's background, while the section value slides the underline and blends the
 * title colours, all in animated styles and so without a new render. A press only reports the
 * tab's index; nothing moves until the caller changes the section value.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  clamp,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {PRACTICE_INFO_BOX_HEIGHT} from './DailyPracticeInfo';
import {PAGE_COLOR} from './look';

/**
 * The position in this list carries meaning: it is the index reported on a press, the one compared
 * with EXPERTS and the underline's stop. The count of three is repeated in the tab width and in
 * the clamp's upper bound, so a further tab means changing those too.
 */
const ROUTES = [
  {key: '0', title: 'Bài thực hành'},
  {key: '1', title: 'Chuyên gia'},
  {key: '2', title: 'Cộng đồng'},
];
const EXPERTS = 1;
const TAB_WIDTH = Dimens.width / 3;
export const NAVIGATOR_HEIGHT = 48;

type DailyPracticeNavigatorProps = {
  /** How far the page is scrolled. */
  scrollValue: SharedValue<number>;
  /** The section in view, from 0 to 2. */
  tabStateValue: SharedValue<number>;
  onChangeTab: (index: number) => void;
  isShowHighlight?: boolean;
};

/** The three sections of a course's page. The page moves both values; the bar only draws them. */
export const DailyPracticeNavigator = memo(function DailyPracticeNavigator({
  scrollValue,
  tabStateValue,
  onChangeTab,
  isShowHighlight = true,
}: DailyPracticeNavigatorProps) {
  // The bar is transparent at the top of the page and reaches the page colour once the info box's
  // height has been scrolled. Beyond that the colour stays, since interpolateColor does not
  // extrapolate.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      scrollValue.value,
      [0, PRACTICE_INFO_BOX_HEIGHT],
      ['rgba(255, 255, 255, 0)', PAGE_COLOR],
    ),
  }));
  // Clamping keeps the underline inside the bar if the value overshoots. On a screen 360 wide a
  // tab is 120, so a value of 1.5 puts the underline 180 to the right, midway between the last two
  // tabs.
  const shift = useAnimatedStyle(() => ({
    transform: [{translateX: clamp(tabStateValue.value, 0, 2) * TAB_WIDTH}],
  }));
  return (
    <Animated.View style={[styles.bar, ground]}>
      {ROUTES.map((tab, index) => (
        <TabBar
          key={tab.key}
          tab={tab}
          index={index}
          progress={tabStateValue}
          active={isShowHighlight && index === EXPERTS}
          onPressTab={onChangeTab}
        />
      ))}
      <Animated.View style={[styles.underline, shift]} />
    </Animated.View>
  );
});

type TabBarProps = {
  tab: {title: string};
  index: number;
  progress: SharedValue<number>;
  /** Shows the green dot. */
  active: boolean;
  onPressTab: (index: number) => void;
};

const {primaryA500, ink900} = Colors;

function TabBar({tab, index, progress, active, onPressTab}: TabBarProps) {
  // The colour depends on the distance between the section value and this tab. At 1.25 tab 1 is
  // 0.25 away and mostly in the active colour, tab 2 is 0.75 away and mostly dark, and tab 0 is
  // beyond 1 and fully dark.
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(Math.abs(progress.value - index), [0, 1], [primaryA500, ink900]),
  }));
  return (
    <TapArea onPress={() => onPressTab(index)} style={styles.tab}>
      <Animated.Text style={[styles.title, color]}>{tab.title}</Animated.Text>
      {active && <View style={styles.dot} />}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  bar: {height: NAVIGATOR_HEIGHT, flexDirection: 'row'},
  tab: {width: TAB_WIDTH, alignItems: 'center', justifyContent: 'center'},
  title: Typography['14m'],
  dot: {
    position: 'absolute',
    top: 12,
    // On a narrow screen it would lie on the title.
    right: TAB_WIDTH < 120 ? 4 : 12,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.green700,
  },
  underline: {
    position: 'absolute',
    bottom: 8,
    left: (TAB_WIDTH - scale(48)) / 2,
    width: scale(48),
    height: 2,
    backgroundColor: primaryA500,
  },
});
