/*
 * Lays out a lesson's title, progress bar, text, fellow students and result in one card. It holds
 * no state: everything comes from the props, and the course type is merely passed on to
 * LessonResult, which decides what kind of result is shown. A missing lesson or missing students
 * still give a complete card, with blank texts, an unfilled bar and a count of 0.
 */
import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {LessonProgress, Students} from '@/api/feed/records';
import {ListAvatarUser} from '@/components/people/ListAvatarUser';
import {Colors, Typography} from '@/theme';
import {LessonResult} from './LessonResult';

/**
 * The props are compared shallowly by the memo, so a lesson or students object that is changed in
 * place would not be drawn again; pass a new object instead.
 */
type FeedCourseLessonProps = {
  lesson?: LessonProgress | null;
  students?: Students | null;
  courseType?: number;
};

/** The lesson in progress: how much of it is done, who else learns it, and the result so far. */
export const FeedCourseLesson = memo(function FeedCourseLesson({
  lesson,
  students,
  courseType,
}: FeedCourseLessonProps) {
  const {width} = useWindowDimensions();
  // The card is centred and 32 narrower than the window, which leaves 16 on either side: 358 in a
  // window 390 wide.
  return (
    <View style={[styles.card, {width: width - 32}]}>
      <View style={styles.row}>
        <Text style={styles.title}>{lesson?.title ?? ''}</Text>
        <View style={styles.bar}>
          <View style={[styles.filled, {width: lesson?.completion ?? 0}]} />
        </View>
      </View>
      <Text numberOfLines={2} style={styles.content}>
        {lesson?.content ?? ''}
      </Text>
      <View style={styles.row}>
        <View style={styles.students}>
          <ListAvatarUser data={students?.feature ?? []} size={20} marginAvatar={5} />
          <Text style={styles.count}>{students?.count ?? 0} đang học</Text>
        </View>
        <LessonResult courseType={courseType} mark={lesson?.mark} />
      </View>
    </View>
  );
});

/**
 * The title takes the space that the bar, fixed at 95, leaves over. The bar clips its filling, so
 * a value beyond its width cannot spill out of it.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    padding: 12,
    gap: 8,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  title: {...Typography['16b'], flex: 1, color: Colors.ink900},
  bar: {width: 95, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: Colors.ink50},
  filled: {height: '100%', borderRadius: 3, backgroundColor: Colors.primaryB300},
  content: {...Typography['16r'], color: Colors.ink900},
  students: {flexDirection: 'row', alignItems: 'center', gap: 8},
  count: {...Typography['12r'], color: Colors.ink400},
});
