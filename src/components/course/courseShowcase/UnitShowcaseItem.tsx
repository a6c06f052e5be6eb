/*
 * Shows one unit as a box: its name, a row of lesson cards and a button for each kind of exercise
 * it has. The lessons come from the record and the buttons from `exerciseKindsOf`; either part may
 * be missing, and with neither there is no box. A lesson card handles its own press, while a
 * button opens the exercise screen for the whole unit.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseUnitRecord} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {box} from './box';
import {exerciseKindsOf} from './exerciseKinds';
import {LessonRow} from './LessonRow';
import type {InCourse} from './types';

/**
 * `courseType` reaches the lesson cards through `course`; the exercise screen is not given it.
 */
type UnitShowcaseItemProps = InCourse & {data: CourseUnitRecord; courseType?: number};

/** A unit with its lessons, its exercises and its tests. */
export function UnitShowcaseItem({data, ...course}: UnitShowcaseItemProps) {
  const lessons = listOf(data.lessons);
  const kinds = exerciseKindsOf(data);
  // Leaving here avoids a heading with nothing under it.
  if (lessons.length === 0 && kinds.length === 0) return null;

  const {courseId, courseStatus} = course;
  const unitId = data.id ?? 0;
  const levelName = data.name ?? '';
  // Shared by the buttons, which add just their `exerciseType`. `lessonId` is 0 because the list
  // is for a unit, and `as const` keeps `level` as the literal 'unit' instead of a plain string.
  const listing = {level: 'unit', levelName, courseStatus, lessonId: 0, courseId, unitId} as const;
  return (
    <View style={box.frame}>
      <Text role="heading" style={box.title}>
        {levelName}
      </Text>
      {lessons.length > 0 && <LessonRow {...course} lessons={lessons} unitId={unitId} />}
      {kinds.length > 0 && (
        <View style={styles.buttons}>
          {kinds.map(({exerciseType, label, picture}) => (
            <TapArea
              key={label}
              onPress={() => openBare(Screens.Exercises, {...listing, exerciseType})}
              style={styles.button}
            >
              <Image source={picture} style={styles.icon} />
              <Text style={styles.label}>{label}</Text>
            </TapArea>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: 8, marginHorizontal: 16},
  button: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.ink100,
  },
  icon: {width: 22, height: 22},
  label: {...Typography['14m'], color: Colors.ink900},
});
