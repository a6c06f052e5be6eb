/*
 * Lays experts out in a sideways scrolling row and leaves the look of each card to the caller's
 * render function. It also offers an avatar for such cards, so that the user indicator is worked
 * out in one place.
 */
import {memo, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {CourseExpert} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {Avatar} from '@/components/images/Avatar';

type ExpertRowProps = {
  experts?: CourseExpert[] | null;
  gap: number;
  /** The room before the first card and behind the last. */
  inset: number;
  /**
   * The row is memoised, so a function made anew in the parent's render makes the row render again
   * as well.
   */
  renderExpert: (expert: CourseExpert) => ReactNode;
};

/** The cards of a course's experts, side by side. */
export const ExpertRow = memo(({experts, gap, inset, renderExpert}: ExpertRowProps) => (
  <ScrollView
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{gap, paddingHorizontal: inset}}
  >
    {listOf(experts).map(expert => (
      <View key={expert.id} style={styles.cell}>
        {renderExpert(expert)}
      </View>
    ))}
  </ScrollView>
));

/**
 * An expert without a type gets the indicator of type 0.
 */
export const ExpertAvatar = ({expert, size}: {expert: CourseExpert; size: number}) => (
  <Avatar
    source={{uri: expert.avatar ?? ''}}
    size={size}
    indicator={getUserIndicator(expert.type ?? 0).indicate}
    disabled
  />
);

/**
 * The cells are stretched to the tallest one, and the row direction stretches the card inside its
 * cell, so the cards end up equally high.
 */
const styles = StyleSheet.create({cell: {flexDirection: 'row'}});
