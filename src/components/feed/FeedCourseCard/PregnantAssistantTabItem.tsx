/*
 * Draws one day as a tab and answers a press with both its day and its index, so the list can
 * select the day and scroll to it without a search. It holds no selection of its own: `active`
 * sets the look and what screen readers are told.
 */
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import type {CourseDay} from './types';

type PregnantAssistantTabItemProps = {
  data: CourseDay;
  index: number;
  active: boolean;
  onPress: (day: CourseDay, index: number) => void;
  itemStyle?: StyleProp<ViewStyle>;
};

export function PregnantAssistantTabItem({
  data,
  index,
  active,
  onPress,
  itemStyle,
}: PregnantAssistantTabItemProps) {
  // Each tab has a debounce of its own.
  const press = usePressDebounce(() => onPress(data, index));
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      onPress={() => press()}
      style={[styles.tab, itemStyle, active && styles.selected]}
    >
      <Text
        numberOfLines={1}
        // A third of the window has to hold it.
        maxFontSizeMultiplier={1.2}
        style={[styles.title, active && styles.selectedTitle]}
      >
        {data.title}
      </Text>
    </Touchable>
  );
}

/**
 * The unselected tab has a transparent border of the same width, so selecting it changes the
 * colour without shifting the title.
 */
const styles = StyleSheet.create({
  tab: {
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: {borderColor: '#E8517E'},
  title: {...Typography['12m'], color: '#646562'},
  selectedTitle: {color: '#181717'},
});
