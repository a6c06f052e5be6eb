/*
 * Draws a horizontal strip of day tabs with a button for today laid over its right end. The parent
 * owns the selection: a press goes through `choose`, which reports the index and scrolls to it,
 * and the new `index` comes back as a prop. That index reaches the cells through the Selected
 * context, while the list element itself is memoized and stays the same. A parent can also trigger
 * the jump to today through the ref.
 */
import {createContext, memo, type Ref, use, useImperativeHandle, useMemo, useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PracticeDay} from '@/api/practice/records';
import {TapArea} from '@/components/elements/TapArea';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {CellStrip, type CellStripHandle} from '../CellStrip';

export type DailyPracticeTabHandle = {onPressToday(): void};

export type DailyPracticeTabProps = {
  ref?: Ref<DailyPracticeTabHandle>;
  tabs: PracticeDay[];
  /** The selected tab. */
  index: number;
  /** Today's tab. */
  currentActiveDateIndex: number;
  onChangeTab?: (index: number) => void;
  /** The look of the sales page. */
  isOutlined?: boolean;
};

/**
 * On a screen 360 wide a tab takes 120, so three fit side by side.
 */
const TAB_WIDTH = Dimens.width / 3;
/**
 * It applies to both sides of a tab, which is why the cell width adds it twice: 120 becomes 128.
 */
const OUTLINED_MARGIN = 4;
/**
 * Serves both as the button's width and as the list's end space, so that the last tab can scroll
 * out from under the button. Change them together.
 */
const TODAY_WIDTH = 48;

/** The tabs hear of the selection past the list, which would draw all its cells again. */
const Selected = createContext(0);

/** The days of a course, and the way back to today. */
export const DailyPracticeTab = memo(function DailyPracticeTab({
  ref,
  tabs,
  index,
  currentActiveDateIndex: today,
  onChangeTab,
  isOutlined = false,
}: DailyPracticeTabProps) {
  const strip = useRef<CellStripHandle>(null);
  // Has to keep its identity between renders, because the memoized list depends on it. The strip
  // is centred even when the parent passes no onChangeTab.
  const choose = useLatestCallback((chosen: number) => {
    onChangeTab?.(chosen);
    strip.current?.centre(chosen);
  });
  const onPressToday = () => choose(today);
  // With no dependency list the handle is renewed on each render, so it follows a change of today.
  useImperativeHandle(ref, () => ({onPressToday}));

  // `index` is left out of the dependencies on purpose: with it, each selection would build a new
  // list element and draw the cells again. The strip starts one day before today, so with today at
  // 5 it begins at 4 and today stands in the middle of the plain look.
  const list = useMemo(
    () => (
      <CellStrip
        ref={strip}
        data={tabs}
        cellWidth={TAB_WIDTH + (isOutlined ? 2 * OUTLINED_MARGIN : 0)}
        firstIndex={today - 1}
        endSpace={TODAY_WIDTH}
        renderCell={(item, place) => (
          <Cell item={item} index={place} isOutlined={isOutlined} onPressTab={choose} />
        )}
      />
    ),
    [tabs, today, isOutlined, choose],
  );
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (tabs.length === 0) return null;

  return (
    <View style={styles.bar}>
      <Selected value={index}>{list}</Selected>
      <TapArea aria-label="Hôm nay" onPress={onPressToday} style={styles.today}>
        <Text style={styles.todayText}>{'Hôm\nnay'}</Text>
      </TapArea>
    </View>
  );
});

type DailyPracticeTabItemProps = {
  /**
   * A day without a record still gets a tab that can be pressed, only with no title.
   */
  item?: PracticeDay | null;
  index: number;
  selected: boolean;
  isOutlined: boolean;
  onPressTab: (index: number) => void;
};

/**
 * Reads the context outside the memoized item and hands it a plain boolean. When the selection
 * moves from 3 to 4, only items 3 and 4 get a changed prop and draw again.
 */
const Cell = (props: Omit<DailyPracticeTabItemProps, 'selected'>) => (
  <DailyPracticeTabItem {...props} selected={use(Selected) === props.index} />
);

const DailyPracticeTabItem = memo(function DailyPracticeTabItem({
  item,
  index,
  selected,
  isOutlined,
  onPressTab,
}: DailyPracticeTabItemProps) {
  // Both sheets must keep the same three keys, since the item reads them without knowing which one
  // it has.
  const look = isOutlined ? outlined : filled;
  return (
    <TapArea
      role="tab"
      aria-selected={selected}
      hitSlop={{top: 8, bottom: 8}}
      onPress={() => onPressTab(index)}
      style={[styles.tab, look.tab, selected && look.selected]}
    >
      <Text numberOfLines={1} style={[styles.title, selected && look.selectedTitle]}>
        {item?.title}
      </Text>
    </TapArea>
  );
});

const filled = StyleSheet.create({
  tab: {},
  selected: {backgroundColor: Colors.primaryB50},
  selectedTitle: {color: Colors.primaryB500},
});

const outlined = StyleSheet.create({
  tab: {marginHorizontal: OUTLINED_MARGIN},
  selected: {borderWidth: 1, borderColor: Colors.primaryB300},
  selectedTitle: {color: Colors.ink900},
});

const styles = StyleSheet.create({
  bar: {height: 48, backgroundColor: Colors.white500},
  tab: {height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16},
  title: {...Typography['14m'], color: Colors.ink400},
  today: {
    position: 'absolute',
    top: 4,
    right: 0,
    width: TODAY_WIDTH,
    height: 40,
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: Colors.white500,
    boxShadow: '-2px 0 8px rgba(0, 0, 0, 0.14)',
  },
  todayText: {...Typography['12b'], lineHeight: 14, textAlign: 'center', color: Colors.primaryB500},
});
