/*
 * Draws a band of tabs that scrolls sideways and keeps the selected one in the middle where it
 * can. The parent owns the selection: a press only reports the topic, and the band moves once a
 * new `activeTabIndex` comes back. The first placement waits for the content to be laid out and is
 * instant; later changes are animated.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {type ComponentType, useEffect, useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Dimens} from '@/utils/scaling';

/**
 * Five tabs fill the window, so one is 75 wide when the window is 375.
 */
const TAB_WIDTH = Dimens.width / 5;
const TABS_BEFORE_THE_MIDDLE = 2;

/** How far the card below reaches into the band. */
export const OVERLAP = 56;

/**
 * What the band hands to the component that draws the inside of a tab; pressing and the tab role
 * stay with the band.
 */
export type TabProps<Topic> = {item: Topic; isActiveTab: boolean};

type WeekTabsProps<Topic> = {
  data: Topic[];
  /** -1 while none is selected. */
  activeTabIndex: number;
  /**
   * Not called when the tab pressed is already the active one.
   */
  onChangeTab: (topicId: number, index: number) => void;
  Tab: ComponentType<TabProps<Topic>>;
  /** The colours of the band. */
  colors: readonly [string, string];
};

/** The weeks of an assistant, five at a time, with the chosen one in the middle. */
export function WeekTabs<Topic extends {id: number}>({
  data,
  activeTabIndex,
  onChangeTab,
  Tab,
  colors,
}: WeekTabsProps<Topic>) {
  const scroller = useRef<ScrollView>(null);
  // The offset that leaves two tabs to the left of the active one. With tabs 75 wide, index 6
  // gives (6 - 2) * 75 = 300, while indexes 0 to 2, and -1, give 0.
  const x = Math.max(activeTabIndex - TABS_BEFORE_THE_MIDDLE, 0) * TAB_WIDTH;
  // A ref, since setting it need not draw anything again.
  const isPlaced = useRef(false);
  // Runs when the content gets its size, and again when the number of tabs changes it. An earlier
  // scroll would have no content to move over.
  function placeAtOnce() {
    isPlaced.current = true;
    scroller.current?.scrollTo({x, animated: false});
  }
  // Depends on the index as well as on `x`: going from tab 0 to tab 1 leaves `x` at 0, yet a band
  // moved by hand must still return.
  useEffect(() => {
    if (isPlaced.current && activeTabIndex >= 0) scroller.current?.scrollTo({x, animated: true});
  }, [activeTabIndex, x]);

  return (
    <LinearGradient colors={colors} style={styles.band}>
      {data.length > 0 && (
        <ScrollView
          ref={scroller}
          horizontal
          role="tablist"
          bounces={false}
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={placeAtOnce}
        >
          {data.map((topic, index) => (
            <Touchable
              key={topic.id}
              role="tab"
              aria-selected={index === activeTabIndex}
              onPress={() => index !== activeTabIndex && onChangeTab(topic.id, index)}
              style={styles.tab}
            >
              <Tab item={topic} isActiveTab={index === activeTabIndex} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </LinearGradient>
  );
}

/**
 * The bottom padding is 56 + 12 = 68. The card covers 56 of it, which leaves 12 between the tabs
 * and the card.
 */
const styles = StyleSheet.create({
  band: {
    paddingTop: 12,
    paddingBottom: OVERLAP + 12,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  tab: {width: TAB_WIDTH, height: 54},
});
