/*
 * Turns a lesson's mark into a display that suits the course type. English practice gets a row of
 * three stars, with a spoken label that gives the same number; two other course types get the mark
 * as text, and the rest get nothing.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';

const fullStar = require('@assets/icons/englishPractice/icon_fullstar.webp');
const emptyStar = require('@assets/icons/englishPractice/icon_emptystar.webp');

/**
 * The lower bounds are inclusive: 29 gives one star, 30 and 69 give two, 70 gives three. The
 * result is never 0, so an English lesson without a mark still shows one star.
 */
function starsOf(mark: number) {
  if (mark < 30) return 1;
  return mark < 70 ? 2 : 3;
}

type LessonResultProps = {courseType?: number; mark?: number | null};

/** Stars for English, marks for school subjects, nothing for the others. */
export function LessonResult({courseType, mark}: LessonResultProps) {
  if (courseType === COURSE_TYPE.englishPractice) {
    const stars = starsOf(mark ?? 0);
    return (
      <View role="img" aria-label={`${stars}/3 sao`} style={styles.stars}>
        {[1, 2, 3].map(star => (
          <Image key={star} source={star <= stars ? fullStar : emptyStar} style={styles.star} />
        ))}
      </View>
    );
  }
  const hasMarks = courseType === COURSE_TYPE.normal || courseType === COURSE_TYPE.k12;
  // A mark of 0 is treated like a missing one and shows nothing. Others have one decimal, so 8
  // reads 8.0.
  if (!hasMarks || !mark || mark < 0) return null;
  return <Text style={styles.mark}>Kết quả: {mark.toFixed(1)} điểm</Text>;
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row', gap: 2},
  star: {width: 16, height: 16},
  mark: {...Typography['12r'], color: Colors.ink900},
});
