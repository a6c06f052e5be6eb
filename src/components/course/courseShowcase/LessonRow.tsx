/*
 * Lays lessons out in a horizontal list and gives each card the shared course props plus its own
 * lesson and unit. Keys join id and index, so a repeated id still gets a distinct key.
 */
import {FlatList, StyleSheet} from 'react-native';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {LessonShowcaseItem, type LessonShowcaseItemProps} from './LessonShowcaseItem';

/**
 * `data` and `unitId` are left out because the row sets them per lesson; a `unitId` of 0 counts as
 * given.
 */
type LessonRowProps = Omit<LessonShowcaseItemProps, 'data' | 'unitId'> & {
  lessons: CourseLessonRecord[];
  /** Without it, each lesson names its own unit. */
  unitId?: Id;
};

/** Cards of lessons side by side. */
export const LessonRow = ({lessons, unitId, ...card}: LessonRowProps) => (
  <FlatList
    horizontal
    data={lessons}
    keyExtractor={(lesson, index) => `${lesson.id}-${index}`}
    renderItem={({item}) => (
      <LessonShowcaseItem {...card} data={item} unitId={unitId ?? item.unitId ?? 0} />
    )}
    initialNumToRender={5}
    bounces={false}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  />
);

const styles = StyleSheet.create({row: {gap: 8, paddingHorizontal: 16}});
