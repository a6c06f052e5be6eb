/*
 * Draws the pinned course as a larger card: picture and name, then a progress row for each kind of
 * content, then a button that opens it by the pinned card's rule. The course's type and completion
 * decide which kinds appear, and a table supplies the title, icon and colours of each. The figures
 * come from the course record, so the card holds no state of its own.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseRecord} from '@/api/courses/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {Image} from '@/components/images/Image';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {CompletionBar} from '../CompletionBar';
import {card} from '../card';
import {percentOf} from '../completion';
import {openPinned} from './open';

/**
 * The keys serve three purposes: they pick the entry here, name the field in the course's
 * completion, and are the React keys of the rows. The const assertion keeps each bar a pair, as
 * the progress bar's colours require, where a plain array of strings would not fit.
 */
const KINDS = {
  video: {
    title: 'Bài giảng',
    icon: require('@assets/icons/course/ic_video.webp'),
    circle: '#FFEBE4',
    bar: ['#EB5757', '#FCC6C6'],
  },
  exercise: {
    title: 'Bài tập',
    icon: require('@assets/icons/course/ic_exercise.webp'),
    circle: '#EBF9FE',
    bar: ['#2D9CDB', '#94E7F3'],
  },
  test: {
    title: 'Kiểm tra',
    icon: require('@assets/icons/course/ic_test.webp'),
    circle: '#FFF9EA',
    bar: ['#F2C94C', '#FDD9C9'],
  },
  practice: {
    title: 'Bài thực hành',
    icon: require('@assets/icons/course/ic_practice.webp'),
    circle: '#F6F1FB',
    bar: ['#C189ED', '#8F93F6'],
  },
} as const;

/**
 * The order of the result is the order on the screen. A normal course gives three rows, another
 * known type gives the practice row alone, and an unknown or missing type gives none. Without
 * completion data there are no rows either, and the card shrinks to its name and button.
 */
function kindsOf({type, completion}: CourseRecord): (keyof typeof KINDS)[] {
  if (isNullOrEmpty(completion)) return [];
  if (type === COURSE_TYPE.normal) return ['video', 'exercise', 'test'];
  return Object.values(COURSE_TYPE).some(known => known === type) ? ['practice'] : [];
}

/** The pinned course, with how far the user is in each kind of its content. */
export const CoursePinItem = ({course}: {course: CourseRecord}) => (
  <View style={[card.frame, styles.frame]}>
    <View style={styles.row}>
      <Image source={course.banner || undefined} style={card.smallPicture} />
      <Text numberOfLines={2} style={[card.name, styles.wide]}>
        {course.name}
      </Text>
    </View>
    {kindsOf(course).map(kind => {
      const {title, icon, circle, bar} = KINDS[kind];
      // Worked out once, so that the printed figure and the bar agree. A kind that the completion
      // lacks arrives here as undefined.
      const percent = percentOf(course.completion?.[kind]);
      return (
        <View key={kind} style={styles.row}>
          <View style={[styles.circle, {backgroundColor: circle}]}>
            <Image source={icon} style={styles.icon} />
          </View>
          <View style={card.body}>
            <View style={styles.row}>
              <Text style={[styles.label, styles.wide]}>{title}</Text>
              <Text style={styles.label}>{`${percent}%`}</Text>
            </View>
            <CompletionBar percent={percent} colors={bar} />
          </View>
        </View>
      );
    })}
    <View style={styles.separator} />
    <ActionButton
      title="Học ngay"
      style={styles.button}
      enabledColor={Colors.primaryA500}
      onPress={() => openPinned(course)}
    />
  </View>
);

/**
 * The wide style takes up the free width, which pushes the percentage to the right end of its row.
 */
const styles = StyleSheet.create({
  frame: {flexDirection: 'column', padding: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  wide: {flex: 1},
  circle: {width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  icon: {width: 16, height: 16},
  label: {...Typography['14m'], color: Colors.ink900},
  button: {marginTop: 0},
  separator: {borderTopWidth: 1, borderStyle: 'dashed', borderColor: Colors.ink100},
});
