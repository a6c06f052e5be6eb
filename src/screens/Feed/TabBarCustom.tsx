/*
 * Draws the bar above the feeds: a logo, one tab for each route and a search button. The routes
 * supply keys and titles, while the selected tab comes from the shared index in `tabIndex`, which
 * a press writes through `setTabIndex`. The underlines follow the pager's animated position
 * instead, so they fade gradually during a swipe, whereas the bold title jumps over when the
 * shared index changes.
 */
import {Image} from 'expo-image';
import {memo} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import type {NavigationState, Route, SceneRendererProps} from 'react-native-tab-view';
import {Touchable} from '@/components/elements/Touchable';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {Images} from '@/theme/images';
import {setTabIndex, useTabIndex} from './tabIndex';

/**
 * `position` is an animated number that passes through the fractions between two pages during a
 * swipe: at 0.25 the line of tab 0 has an opacity of 0.75 and that of tab 1 has 0.25.
 */
type TabBarCustomProps = {
  navigationState: NavigationState<Route>;
  position: SceneRendererProps['position'];
};

/**
 * The stack id is read from `Storage` at the press and not when the module loads, so the screen
 * goes onto the stack that is current by then.
 */
const search = () =>
  pushSingleScreen(Storage.currentScreenStackId, Screens.SearchSuggestion, '', undefined, false);

/** The names of the feeds, with a line under the one in view that moves along with a swipe. */
export const TabBarCustom = memo(function TabBarCustom({
  navigationState: {routes},
  position,
}: TabBarCustomProps) {
  // Subscribes the bar to the shared index. `memo` skips a redraw while the props stay the same,
  // so without this the bold title would not follow an index that was set elsewhere.
  const tabIndex = useTabIndex();
  return (
    <View style={styles.bar}>
      <View style={styles.logo}>
        <Image source={Images.logo2 as number} contentFit="contain" style={styles.picture} />
      </View>
      <View role="tablist" style={styles.tabs}>
        {routes.map(({key, title}, index) => (
          <Touchable
            key={key}
            role="tab"
            aria-selected={index === tabIndex}
            onPress={() => setTabIndex(index)}
            style={styles.tab}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.05}
              style={index === tabIndex ? styles.shownTitle : styles.title}
            >
              {title}
            </Text>
            <Animated.View style={[styles.line, {opacity: nearness(position, index)}]} />
          </Touchable>
        ))}
      </View>
      <Touchable aria-label="Tìm kiếm" onPress={search} style={styles.search}>
        <IconAssets.search width={20} height={20} fill={Colors.ink900} />
      </Touchable>
    </View>
  );
});

/** 1 while the pager rests on the page, 0 from the next one on. */
const nearness = (position: TabBarCustomProps['position'], index: number) =>
  position.interpolate({
    inputRange: [index - 1, index, index + 1],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });

/**
 * With two tabs the bar asks for 50 + 240 + 50 = 340 points. In a narrower window the shrink
 * factor of 100 takes nearly the whole shortage from the logo and the search, until they reach 36
 * and 44; the tabs give way noticeably only below 36 + 240 + 44 = 320.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    backgroundColor: Colors.white500,
    borderBottomWidth: 3,
    borderBottomColor: '#D9D9D9',
  },
  // In a narrow window the names of the feeds are the last to give way, and the search can always be pressed.
  logo: {width: 50, height: 50, flexShrink: 100, minWidth: 36, padding: 8},
  picture: {flex: 1},
  tabs: {flexDirection: 'row', alignSelf: 'stretch', flexShrink: 1},
  tab: {width: 120, flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
  title: {...Typography['16r'], color: Colors.ink900},
  shownTitle: {...Typography['16b'], color: Colors.ink900},
  line: {position: 'absolute', bottom: 0, width: 40, height: 2, backgroundColor: '#181717'},
  search: {
    width: 50,
    height: 50,
    flexShrink: 100,
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
