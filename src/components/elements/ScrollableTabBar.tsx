import {memo, type ReactNode, useEffect, useRef} from 'react';
import {ScrollView, type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {isNullOrEmpty} from '@/utils/validators';
import {Tab, type TabItem} from './Tab';
import {type TabPlace, tabScrollTarget} from './tabScroll';

type ScrollableTabBarProps<Item extends TabItem> = {
  data?: readonly Item[] | null;
  activeTabIndex: number;
  onChangeTab?: (item: Item, index: number) => void;
  /** Draws a tab's content in place of its title. */
  renderTab?: (item: Item, index: number, isActive: boolean) => ReactNode;
  showActiveUnderline?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The row of tabs above tabbed lists. It keeps the active tab, which its caller sets, in view. */
function TabBar<Item extends TabItem>({
  data,
  activeTabIndex,
  onChangeTab,
  renderTab,
  showActiveUnderline = true,
  tabStyle,
  activeTabStyle,
  textStyle,
  activeTextStyle,
  underlineStyle,
  tabsContainerStyle,
  style,
}: ScrollableTabBarProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const places = useRef(new Map<number, TabPlace>());
  const barWidth = useRef<number>(undefined);
  const previousIndex = useRef(activeTabIndex);

  function bringIntoView(index: number) {
    const x = tabScrollTarget(index, places.current.get(index), barWidth.current);
    if (x !== undefined) scroller.current?.scrollTo({x, animated: true});
  }
  useEffect(() => {
    if (previousIndex.current !== activeTabIndex) bringIntoView(activeTabIndex);
    previousIndex.current = activeTabIndex;
  });

  if (!data || isNullOrEmpty(data)) return null;
  return (
    <View style={style}>
      <ScrollView
        ref={scroller}
        horizontal
        role="tablist"
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tabsContainerStyle}
        onLayout={event => {
          barWidth.current = event.nativeEvent.layout.width;
          if (activeTabIndex > 1) bringIntoView(activeTabIndex);
        }}
      >
        {data.map((item, index) => {
          const isActive = index === activeTabIndex;
          return (
            <Tab
              // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position
              key={index}
              title={item.title}
              isActive={isActive}
              hasUnderline={isActive && showActiveUnderline}
              style={isActive ? activeTabStyle : tabStyle}
              textStyle={isActive ? activeTextStyle : textStyle}
              underlineStyle={underlineStyle}
              onPress={() => onChangeTab?.(item, index)}
              onLayout={event => {
                const {x, width} = event.nativeEvent.layout;
                places.current.set(index, {left: x, right: x + width, width});
              }}
            >
              {renderTab?.(item, index, isActive)}
            </Tab>
          );
        })}
      </ScrollView>
    </View>
  );
}

export const ScrollableTabBar = memo(TabBar) as typeof TabBar;
