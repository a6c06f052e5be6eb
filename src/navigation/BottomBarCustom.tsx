// The five tabs at the bottom edge of each tab's first screen. The host's own bar stays hidden.
import {Image} from 'expo-image';
import {memo, useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {requestConfigBottomBarIcon} from '@/config/remoteConfig';
import {useBottomTab} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme/Colors';
import {IconAssets} from '@/theme/IconAssets';
import {Typography} from '@/theme/Typography';
import {isGuest} from './guards';
import {pushSingleScreen} from './pushes';
import {Screens} from './Screens';
import {backToTabRoot, getStackIdFromStackIndex} from './tabs';

/**
 * `index` is the identity of a tab: overrides are matched by it, the active tab is found by it,
 * and both the stack and the target of a press derive from it.
 */
export type TabItem = {
  index: number;
  title: string;
  iconSVG: keyof typeof IconAssets;
  selectedIcon: keyof typeof IconAssets;
  /** The address of an image that replaces both icons. */
  icon?: string;
};

const COLOR = '#3E3E3E';
const ACTIVE_COLOR = '#E8517E';
const TITLE = Typography['12r'];

/**
 * The order here is the order on the screen, and the number of entries sets the width that `Tab`
 * reckons with for one cell. Remote entries can't add, remove or move a tab.
 */
const BUILT_IN_TABS: TabItem[] = [
  {
    index: APP_BOTTOM_TAB_INDEX.feed,
    title: 'Trang chủ',
    iconSVG: 'home',
    selectedIcon: 'home_filled',
  },
  {
    index: APP_BOTTOM_TAB_INDEX.ecommerce,
    title: 'Mua sắm',
    iconSVG: 'ecom',
    selectedIcon: 'ecom_filled',
  },
  {
    index: APP_BOTTOM_TAB_INDEX.study,
    title: 'Học tập',
    iconSVG: 'study',
    selectedIcon: 'study_filled',
  },
  {
    index: APP_BOTTOM_TAB_INDEX.notification,
    title: 'Thông báo',
    iconSVG: 'notify',
    selectedIcon: 'notify_filled',
  },
  {
    index: APP_BOTTOM_TAB_INDEX.profile,
    title: 'Cá nhân',
    iconSVG: 'user',
    selectedIcon: 'user_filled',
  },
];

/** The built-in tabs with what the remote configuration says about them laid over. */
function useTabs(): TabItem[] {
  // Starting from the built-in tabs makes the bar complete and usable before the configuration
  // answers.
  const [tabs, setTabs] = useState(BUILT_IN_TABS);
  // Runs once for each mounted bar. The fetcher keeps its answer for the rest of the run, so bars
  // mounted later get it without another fetch. It also falls back to the default when the fetch
  // settings are refused, which is why no rejection is handled here.
  useEffect(() => {
    requestConfigBottomBarIcon().then(overrides => {
      // The first entry with a tab's index wins, and the fields it lacks stay built-in. Without a
      // match `find` gives undefined, and spreading that adds nothing. The `?.` lets a null entry
      // in the remote list pass. For example, {index: 2, title: 'Lớp học'} renames the third tab
      // and leaves its icons, while an entry with index 7 has no effect.
      setTabs(
        BUILT_IN_TABS.map(tab => ({
          ...tab,
          ...overrides.find(entry => entry?.index === tab.index),
        })),
      );
    });
  }, []);
  return tabs;
}

/**
 * A guest who presses the notifications stays on the current tab, and the sign-in screen opens on
 * top of that tab's stack. Every other press goes to the first screen of the chosen tab.
 */
function goTo({index}: TabItem) {
  if (index === APP_BOTTOM_TAB_INDEX.notification && isGuest()) {
    pushSingleScreen(Storage.currentScreenStackId, Screens.LogIn, '', {}, false);
  } else {
    backToTabRoot(index);
  }
}

type Props = {activeTabIndex?: number; onPressTab?: (tab: TabItem) => void};

/**
 * `memo` compares the props by identity, so a parent that passes a new `onPressTab` function each
 * time makes the bar render each time. Without `activeTabIndex` no tab is marked as selected.
 */
export const BottomBarCustom = memo(function BottomBarCustom({activeTabIndex, onPressTab}: Props) {
  const tabs = useTabs();
  // The inset is added below the row of fixed height, so the tabs keep their 54 points and the
  // bar's background reaches down to the screen edge.
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      <View style={styles.row} role="tablist">
        {tabs.map(tab => (
          <Tab
            key={tab.index}
            tab={tab}
            isActive={tab.index === activeTabIndex}
            onPress={() => {
              // Called before the navigation, and also when `goTo` sends a guest to sign in, so a
              // call doesn't mean that the tab was switched.
              onPressTab?.(tab);
              goTo(tab);
            }}
          />
        ))}
      </View>
    </View>
  );
});

/** How wide the longest built-in title is at its usual size. */
const LONGEST_TITLE = 58;

type TabProps = {tab: TabItem; isActive: boolean; onPress: () => void};

function Tab({tab, isActive, onPress}: TabProps) {
  const color = isActive ? ACTIVE_COLOR : COLOR;
  // A remote `icon` takes the place of this choice: the same picture then serves both states, and
  // only the colour of the title shows which tab is active.
  const Icon = IconAssets[isActive ? tab.selectedIcon : tab.iconSVG];
  // The optional steps make a stack without tab state or without an indicator count as having no
  // dot. The result also extends the spoken label, since the dot itself says nothing to a screen
  // reader.
  const hasDot = useBottomTab(getStackIdFromStackIndex(tab.index))?.dotIndicator?.visible;
  // Where the user wants larger letters, a title grows as far as its cell allows.
  const room = useWindowDimensions().width / BUILT_IN_TABS.length / LONGEST_TITLE;
  // `room` is the share of the longest title that fits in a cell. At a width of 375 it is 375 / 5
  // / 58, about 1.29: the title keeps its usual size and may grow by that factor with the user's
  // letter size. At 280 it is about 0.97: the title shrinks by that factor and the multiplier is
  // held at 1. The turning point is a width of 290.
  const fontSize = TITLE.fontSize * Math.min(room, 1);

  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      aria-label={hasDot ? `${tab.title}, có nội dung mới` : tab.title}
      onPress={onPress}
      style={({pressed}) => [styles.tab, pressed && styles.pressed]}
    >
      {tab.icon ? (
        <Image source={tab.icon} style={styles.image} contentFit="contain" />
      ) : (
        <Icon width={24} height={24} fill={color} />
      )}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={Math.max(room, 1)}
        style={[styles.title, {color, fontSize}]}
      >
        {tab.title}
      </Text>
      {hasDot && <View style={styles.dot} />}
    </Pressable>
  );
}

/**
 * The dot is placed from the middle of the cell and spans 9 to 17 points to the right of it. A
 * drawn icon, 24 wide, ends at 12, so the two overlap by 3. Changing the size of the icon means
 * moving the dot. The `fontSize` in `title` is overridden by the one that `Tab` computes.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  row: {flexDirection: 'row', height: 54},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  image: {width: 64, height: 24},
  pressed: {opacity: 0.6},
  title: {...TITLE, marginTop: 3},
  dot: {
    position: 'absolute',
    top: 6,
    left: '50%',
    marginLeft: 9,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.red500,
  },
});
