/*
 * Lists the questions stored with a course, each as a line that unfolds its answer, and draws
 * nothing when there are none. Every item runs its own accordion hook and knows nothing of the
 * others, so opening one does not close another from here. The open state is a shared value that
 * turns the arrow, and a plain flag derived from it serves the accessibility attributes.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import type {CourseQuestion, FeedCourseRecord} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {Touchable} from '@/components/elements/Touchable';
import {useAccordion} from '@/components/hooks/useAccordion';
import {useSharedFlag} from '@/components/hooks/useSharedFlag';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

/** What people often ask before they buy a course. */
export const FeedCourseDetailQnA = memo(function FeedCourseDetailQnA({
  data,
}: {
  data?: FeedCourseRecord | null;
}) {
  const questions = listOf(data?.course?.questionCourse);
  if (questions.length === 0) return null;
  // The question's text is the React key, so it has to be unique within a course.
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.heading}>
        Câu hỏi thường gặp
      </Text>
      {questions.map(entry => (
        <AccordionItem key={entry.question} data={entry} />
      ))}
    </View>
  );
});

function AccordionItem({data}: {data: CourseQuestion}) {
  const {animatedRef, animatedHeightStyle, isOpened, setHeight} = useAccordion(
    Boolean(data.active),
  );
  // Reading a shared value in a render does not bring about another render when it changes. The
  // flag does, so aria-expanded and aria-hidden keep up with the fold.
  const isExpanded = useSharedFlag(isOpened);
  const turn = useAnimatedStyle(() => ({
    transform: [{rotate: withTiming(isOpened.value ? '180deg' : '0deg')}],
  }));
  // The answer box is absolute, so it keeps its full natural height even while the fold around it
  // is shut and clips it. That lets the height be measured through the ref before opening. Setting
  // collapsable to false keeps Android from dropping the native view that the ref needs.
  return (
    <View>
      <Touchable aria-expanded={isExpanded} onPress={setHeight} style={styles.line}>
        <Text style={styles.question}>{data.question}</Text>
        <Animated.View style={turn}>
          <IconAssets.chev_down width={24} height={24} fill={Colors.ink400} />
        </Animated.View>
      </Touchable>
      <Animated.View aria-hidden={!isExpanded} style={[styles.fold, animatedHeightStyle]}>
        <View ref={animatedRef} collapsable={false} style={styles.answerBox}>
          <Text style={styles.answer}>{data.answer}</Text>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: 6,
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 10,
    backgroundColor: Colors.white500,
  },
  heading: {...Typography['16m'], fontSize: 18, marginBottom: 5, color: Colors.black},
  line: {minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8},
  question: {...Typography['16r'], flex: 1, color: Colors.black},
  fold: {overflow: 'hidden'},
  answerBox: {position: 'absolute', top: 0, left: 0, right: 0},
  answer: {...Typography['14r'], color: Colors.ink400},
});
