/*
 * Draws one day's practices as a card: an optional header, the progress box, then a row for each
 * practice or a notice that there are none. The progress hook is the link between them: a row
 * reports a completion through its count function, and the hook supplies the box's ratio and the
 * rows' new marks.
 */
import {Fragment, memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {PracticeRecord} from '@/api/practice/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {blockStyles} from '../look';
import {hasStatistics} from '../rules';
import {PracticeContentItem, type PracticeRowContext} from './PracticeContentItem';
import {PracticeProgressBox} from './PracticeProgressBox';
import {type OnCompletePractice, useDayProgress} from './useDayProgress';

/**
 * The row context lies flat among these props and is gathered again by the rest pattern, so a
 * field added to it reaches the rows without a change here.
 */
export type DailyPracticeListingProps = PracticeRowContext & {
  practices: PracticeRecord[];
  onCompletePractice?: OnCompletePractice;
  onPressStatistic?: () => void;
  /** Stands in the card, above the progress. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export const NoPractices = () => (
  <EmptyList type="product" label="Chưa có bài thực hành nào!" style={styles.empty} />
);

/** The practices of one day, under the day's progress. */
export const DailyPracticeListing = memo(function DailyPracticeListing({
  practices,
  onCompletePractice,
  onPressStatistic,
  header,
  style,
  ...context
}: DailyPracticeListingProps) {
  const {ratio, count, marks} = useDayProgress(practices, onCompletePractice);
  // Where the course has no statistics the box gets no handler, even if the caller passed one.
  const offersStatistics = hasStatistics(context.courseId, context.courseType);
  // With the index as key, a row stays mounted when the day changes, so state kept inside it
  // outlives the practice it was made for. Marks are looked up by the practice's id, with 0 for a
  // missing one.
  return (
    <View style={[blockStyles.card, style]}>
      {header}
      <PracticeProgressBox
        ratio={ratio}
        title="Lộ trình học"
        onPressStatistic={offersStatistics ? onPressStatistic : undefined}
      />
      {practices.length === 0 && <NoPractices />}
      {practices.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: another day is drawn into the same rows
        <Fragment key={index}>
          <View style={blockStyles.separator} />
          <PracticeContentItem
            {...context}
            item={item}
            newMark={marks[item.id ?? 0]}
            showBenefits
            onPressComplete={count}
          />
        </Fragment>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({empty: {paddingBottom: 32}});
