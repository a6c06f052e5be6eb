/*
 * Draws a strip of week tabs with a tag behind the chosen one. It keeps no choice of its own: a
 * press goes up through onChangeTab, the parent sends it back as activeTabIndex, and that change
 * centres the strip on the new cell through its ref.
 */
import {useRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {CellStrip, type CellStripHandle} from '@/components/course/coursePractice/CellStrip';
import {Touchable} from '@/components/elements/Touchable';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';

type ListHeaderPracticeStatisticProps = {
  /** The numbers of the weeks. */
  data: number[];
  /**
   * A place in data, not a week number. The two agree only while data counts up from 0.
   */
  activeTabIndex: number;
  onChangeTab?: (index: number) => void;
};

/** A rounded box with a pointer in the middle of its lower edge. */
const TAG =
  'M6 0h50a6 6 0 0 1 6 6v16.41a6 6 0 0 1-6 6H36.17L31 32l-4.65-3.59H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z';

/** The weeks of a pregnancy, five to the screen. */
export function ListHeaderPracticeStatistic({
  data,
  activeTabIndex,
  onChangeTab,
}: ListHeaderPracticeStatisticProps) {
  const strip = useRef<CellStripHandle>(null);
  useDidMountEffect(() => strip.current?.centre(activeTabIndex), [activeTabIndex]);
  // Must stay below the hooks, since React needs the same hooks in the same order at each render,
  // with or without weeks.
  if (data.length === 0) return null;
  // Five cells fill the width, so starting two before the active one puts it in the middle: for
  // index 12 the cells 10 to 14 show. For index 0 the strip is given -2.
  return (
    <CellStrip
      ref={strip}
      data={data}
      cellWidth={Dimens.width / 5}
      firstIndex={activeTabIndex - 2}
      renderCell={(week, index) => {
        const isActive = index === activeTabIndex;
        return (
          <Touchable
            role="tab"
            aria-selected={isActive}
            onPress={() => onChangeTab?.(index)}
            style={styles.cell}
          >
            {isActive && (
              <Svg aria-hidden width={62} height={32} style={styles.tag}>
                <Path d={TAG} fill={Colors.white500} />
              </Svg>
            )}
            <Text style={[styles.label, isActive && styles.active]}>{`${week} tuần`}</Text>
          </Touchable>
        );
      }}
    />
  );
}

/**
 * The tag takes no room in its cell, and zIndex lifts the label above it. The tag's box ends at
 * 28.41 and its pointer at 32, so a line height of 28 centres the text in the box and not in the
 * whole shape.
 */
const styles = StyleSheet.create({
  cell: {height: 32, alignItems: 'center'},
  tag: {position: 'absolute'},
  label: {...Typography['12r'], zIndex: 1, lineHeight: 28, color: Colors.black600},
  active: {...Typography['12b'], lineHeight: 28, color: Colors.primaryB500},
});
