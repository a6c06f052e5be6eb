// The study plan of the course behind a class: the practices of the chosen day, week or item.
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {FlashList} from '@/components/lists/FlashList';
import {LoadFailed, LoadFailedRow} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {ClassPlanFilters} from './ClassPlanFilters';
import {ClassPractice} from './ClassPractice';
import {SelectorSheet} from './SelectorSheet';
import {useClassPlan} from './useClassPlan';

/**
 * Joins the plan hook to a grid of two columns, with the filters as its header and the sheet of
 * weeks or items laid over it.
 */
export function ClassPlan({courseId}: ScreenProps<typeof Screens.ClassPlan>) {
  const plan = useClassPlan(courseId);
  // The practices of the previous choice remain in the hook during a load and after a failure. The
  // grid is therefore given an empty array in both cases, or the old cards would hide the progress
  // bar and the failure placeholder.
  const {filter, query, practices, banner, isLoading, hasFailed, select} = plan;
  // The sheet is mounted only while this is true, and a press with nothing to choose from leaves
  // it false.
  const [isChoosing, setIsChoosing] = useState(false);
  // Weeks win over items. An empty list of weeks still counts as present, so items are used only
  // when weeks is null or undefined.
  const entries = listOf(filter?.weeks ?? filter?.items);

  // The small row for a lost filter is left out when the practices failed too, because the large
  // placeholder offers the same retry.
  return (
    <View style={styles.screen}>
      <FlashList
        data={isLoading || hasFailed ? [] : practices}
        numColumns={2}
        keyExtractor={({id}) => String(id)}
        renderItem={({item, index}) => (
          <View style={[styles.cell, index % 2 === 0 ? styles.left : styles.right]}>
            <ClassPractice practice={item} courseBanner={banner} />
          </View>
        )}
        ListHeaderComponent={
          <>
            {plan.hasLostFilter && !hasFailed && <LoadFailedRow onRetry={plan.retry} />}
            <ClassPlanFilters
              filters={filter}
              filterQuery={query}
              onSelectFilter={select}
              onSelectWeek={() => setIsChoosing(entries.length > 0)}
            />
          </>
        }
        ListEmptyComponent={
          isLoading ? (
            <ProgressBar style={styles.loading} />
          ) : hasFailed ? (
            <LoadFailed onRetry={plan.retry} />
          ) : (
            <EmptyList />
          )
        }
        ListFooterComponent={BottomInset}
        contentContainerStyle={styles.content}
        maintainVisibleContentPosition={{disabled: true}}
        bounces={false}
      />
      {isChoosing && (
        <SelectorSheet
          entries={entries}
          onChoose={entry => select(entry.query)}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </View>
  );
}

/**
 * The paddings fit the card width of ClassPractice. In a window 400 wide each cell is 200 and each
 * card 176: the left card starts at 16 and ends at 192, the right one runs from 208 to 384, which
 * leaves 16 at both edges and between them.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {paddingBottom: 16},
  loading: {height: 600},
  cell: {flex: 1, paddingTop: 16},
  left: {paddingLeft: 16},
  right: {paddingLeft: 8},
});
