// The choice over a study plan: a week with its days, or one of a list of items.
import {StyleSheet, Text, View} from 'react-native';
import {shallowEqual} from 'react-redux';
import type {CoursePlanFilter, PlanQuery} from '@/api/classes/records';
import {listOf} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {Colors, Typography} from '@/theme';

type ClassPlanFiltersProps = {
  /**
   * Undefined until the filter has been read, and also after its read failed.
   */
  filters?: CoursePlanFilter;
  /**
   * The whole current query, against which the chosen day or item is found.
   */
  filterQuery: PlanQuery;
  /**
   * Takes only the fields that change. With week 12 and day 3 chosen, pressing day 4 sends day 4
   * alone, and select in useClassPlan merges it into week 12 and day 4.
   */
  onSelectFilter: (fields: PlanQuery) => void;
  /**
   * Called for a list of items as well as for weeks; ClassPlan opens its sheet with whichever it
   * has.
   */
  onSelectWeek: () => void;
};

export function ClassPlanFilters({
  filters,
  filterQuery,
  onSelectFilter,
  onSelectWeek,
}: ClassPlanFiltersProps) {
  const {days, items} = filters ?? {};
  // Tests for presence, not length: an empty array of days still draws the block, while a filter
  // with neither list draws nothing.
  if (!days && !items) return null;
  // With days, the choice is the week number of the query. Otherwise it is the title of the item
  // whose query has the same keys and values as the current one. The comparison must look at the
  // fields, because select builds a new object each time and identity would never match. With no
  // match the choice is undefined and the selector stays blank.
  const choice = days
    ? filterQuery.week
    : listOf(items).find(item => shallowEqual(item?.query, filterQuery))?.title;

  // The week heading and the days appear only for a plan by days; a plan by items shows the
  // selector alone.
  return (
    <View>
      <View style={styles.block}>
        {days ? <Text style={styles.heading}>Chọn tuần:</Text> : null}
        <TapArea
          aria-label={`Chọn tuần: ${choice ?? ''}`}
          onPress={onSelectWeek}
          style={styles.selector}
        >
          <Text numberOfLines={1} style={styles.choice}>
            {choice}
          </Text>
          <FontIcon name="ic-chevron-down" size={20} color={Colors.ink400} />
        </TapArea>
        {days ? (
          <View role="radiogroup" style={styles.days}>
            {listOf(days)
              .map(entry => entry?.query?.day)
              .map(day => (
                <DayButton
                  key={day}
                  day={day}
                  isChosen={day === filterQuery.day}
                  onPress={() => onSelectFilter({day})}
                />
              ))}
          </View>
        ) : null}
      </View>
      <ItemSeparator />
    </View>
  );
}

/**
 * The caller decides isChosen by strict equality, so a day given as the text 3 would not match the
 * number 3.
 */
type DayButtonProps = {day: PlanQuery['day']; isChosen: boolean; onPress: () => void};

/**
 * The radio role and the checked state tell a screen reader what the colours tell the eye.
 */
const DayButton = ({day, isChosen, onPress}: DayButtonProps) => (
  <TapArea
    role="radio"
    aria-label={`Ngày ${day}`}
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.day, isChosen && styles.chosenDay]}
  >
    <Text style={[styles.word, isChosen && styles.white]}>Ngày</Text>
    <Text style={[styles.heading, isChosen && styles.white]}>{day}</Text>
  </TapArea>
);

/**
 * Equal flex on each day shares the row evenly, whatever the number of days.
 */
const styles = StyleSheet.create({
  block: {gap: 12, padding: 16},
  heading: {...Typography['16m'], color: Colors.ink900},
  selector: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
  },
  choice: {...Typography['16r'], flex: 1, color: Colors.ink900},
  days: {flexDirection: 'row', gap: 6},
  day: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
  },
  chosenDay: {borderColor: Colors.primaryA700, backgroundColor: Colors.primaryA700},
  word: {...Typography['12r'], color: Colors.ink900},
  white: {color: Colors.white500},
});
