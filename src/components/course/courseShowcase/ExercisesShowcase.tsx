/*
 * Draws a tile for each kind of exercise that the counts yield, and opens the list of that kind on
 * a press. The lesson id decides whether the list is that of a lesson or of the whole course. With
 * no kinds the block disappears together with its title.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {Id} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {box} from './box';
import {exerciseKindsOf} from './exerciseKinds';

type ExercisesShowcaseProps = {
  courseId: Id;
  courseStatus?: number;
  /**
   * This and numberTest are not named in the component: they reach exerciseKindsOf through the
   * rest object, as would any new prop that isn't taken out.
   */
  numberExercise?: number | null;
  numberTest?: number | null;
  /** The name of the course or the lesson. */
  name: string;
  /**
   * Left out or 0, it means the end of the course: 12 gives the level "lesson", 0 gives "course".
   */
  lessonId?: number;
  /**
   * The default text speaks of the end of the course, so a caller with a lesson should pass its
   * own.
   */
  title?: string;
};

/** The exercises and tests of a lesson, or else those at the end of the course. */
export function ExercisesShowcase({
  courseId,
  courseStatus,
  name,
  lessonId = 0,
  title = 'Bài tập và kiểm tra cuối khoá',
  ...counts
}: ExercisesShowcaseProps) {
  const kinds = exerciseKindsOf(counts);
  if (kinds.length === 0) return null;

  const level = lessonId > 0 ? 'lesson' : 'course';
  // `as const` keeps the level as one of two literal values, where a plain object would widen it
  // to string. The tiles share this and add only their exerciseType.
  const listing = {level, levelName: name, courseStatus, lessonId, courseId, unitId: 0} as const;
  return (
    <View style={box.frame}>
      <Text role="heading" style={box.title}>
        {title}
      </Text>
      <View style={styles.tiles}>
        {kinds.map(({exerciseType, label, count, picture}) => (
          <TapArea
            key={label}
            onPress={() => openBare(Screens.Exercises, {...listing, exerciseType})}
            style={styles.tile}
          >
            <Image source={picture} style={styles.picture} />
            <View>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.count}>{count} bài</Text>
            </View>
          </TapArea>
        ))}
      </View>
    </View>
  );
}

/**
 * The 48 in the tile's width is the two side margins of 16 and the gap of 16. On a screen 360 wide
 * each tile gets 156, so two fill the row, and a single one keeps half of it.
 */
const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', gap: 16, marginHorizontal: 16},
  tile: {
    width: (Dimens.width - 48) / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    padding: scale(10),
    borderRadius: 10,
    backgroundColor: Colors.backgroundLight,
  },
  picture: {width: 48, height: 48},
  label: {...Typography['14b'], color: Colors.ink900},
  count: {...Typography['12r'], color: Colors.ink400},
});
