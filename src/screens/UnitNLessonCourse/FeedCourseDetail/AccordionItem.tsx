import {StyleSheet, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import type {CourseLessonRecord, CourseUnitRecord} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {Touchable} from '@/components/elements/Touchable';
import {useAccordion} from '@/components/hooks/useAccordion';
import {useSharedFlag} from '@/components/hooks/useSharedFlag';
import {Image} from '@/components/images/Image';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import type {CallsToAction} from './FeedCourseDetailFooter';

type AccordionItemProps = {
  /** An active unit opens by itself. */
  data: CourseUnitRecord & {active: boolean};
  configCTA: CallsToAction;
  onPressLesson: (lesson: CourseLessonRecord) => void;
};

const SHOWN_LESSONS = 5;

/** A unit of the programme, which opens to its first lessons. */
export function AccordionItem({data, configCTA, onPressLesson}: AccordionItemProps) {
  const {animatedRef, isOpened, animatedHeightStyle, setHeight} = useAccordion(data.active);
  const plus = useAnimatedStyle(() => ({opacity: withTiming(isOpened.value ? 0 : 1)}));
  const isOpen = useSharedFlag(isOpened);
  const lessons = listOf(data.lessons);
  return (
    <View style={styles.unit}>
      <Touchable aria-expanded={isOpen} onPress={setHeight} style={styles.row}>
        <View style={styles.wide}>
          <Text style={styles.name}>{data.name}</Text>
          <Text style={styles.note}>{`${lessons.length} bài học`}</Text>
        </View>
        <View>
          <IconAssets.minus width={18} height={18} fill={Colors.ink900} />
          <Animated.View style={[StyleSheet.absoluteFill, plus]}>
            <IconAssets.plus width={18} height={18} fill={Colors.ink900} />
          </Animated.View>
        </View>
      </Touchable>
      <Animated.View aria-hidden={!isOpen} style={[styles.clip, animatedHeightStyle]}>
        <View ref={animatedRef} collapsable={false} style={styles.content}>
          {lessons.slice(0, SHOWN_LESSONS).map(lesson => (
            <TapArea
              key={lesson.id}
              disabled={!isOpen}
              onPress={() => onPressLesson(lesson)}
              style={styles.row}
            >
              <Image source={lesson.post?.images?.[0]?.url} style={styles.picture} />
              <Text numberOfLines={2} style={[styles.title, styles.wide]}>
                {lesson.post?.title}
              </Text>
              <IconAssets.lock3 width={16} height={16} fill={Colors.ink400} />
            </TapArea>
          ))}
          {lessons.length > SHOWN_LESSONS && (
            <Text style={styles.more}>{configCTA?.practiceListCTA}</Text>
          )}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  unit: {borderBottomWidth: 1, borderBottomColor: Colors.ink50},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8},
  wide: {flex: 1},
  name: {...Typography['14b'], textTransform: 'uppercase', color: Colors.ink900},
  note: {...Typography['12r'], color: Colors.ink400},
  clip: {overflow: 'hidden'},
  content: {position: 'absolute', left: 0, right: 0, paddingBottom: 8},
  picture: {width: 64, height: 42, borderRadius: 6, backgroundColor: Colors.gray6},
  title: {...Typography['14r'], textTransform: 'capitalize', color: Colors.ink900},
  more: {
    ...Typography['12r'],
    minHeight: 16,
    textAlign: 'center',
    fontStyle: 'italic',
    color: Colors.ink400,
  },
});
