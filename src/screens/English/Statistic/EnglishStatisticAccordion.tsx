import {memo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Circle} from 'react-native-svg';
import type {EnglishLessonProgress, EnglishUnitProgress} from '@/api/english/records';
import {listOf} from '@/api/records';
import {CircularGradientProgress} from '@/components/elements/CircularGradientProgress';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography, theme} from '@/theme';
import {shareDone} from './shares';

type AccordionProps = {
  data: EnglishUnitProgress;
  /** The row is open at first. */
  selected: boolean;
};

/** A unit that opens to its lessons. One without practices is not listed. */
export const EnglishStatisticAccordion = memo(function EnglishStatisticAccordion({
  data,
  selected,
}: AccordionProps) {
  const [isOpen, setIsOpen] = useState(selected);
  if (!data.totalPractice) return null;
  const lessons = isOpen ? listOf(data.lessons) : [];

  return (
    <View style={styles.unit}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <View style={styles.texts}>
          <Text style={styles.unitName}>{data.name}</Text>
          <View style={styles.counts}>
            <View style={styles.track}>
              <View style={[styles.fill, {width: `${shareDone(data) * 100}%`}]} />
            </View>
            <Text style={styles.done}>
              {`Đã học: ${data.totalPracticeCompleted ?? 0}/${data.totalPractice} bài tập thực hành`}
            </Text>
          </View>
        </View>
        <FontIcon
          name="ic-chevron-down"
          size={18}
          style={[styles.chevron, !isOpen && styles.turned]}
        />
      </Touchable>
      {lessons.map(lesson => (
        <Lesson key={lesson.id ?? lesson.name} lesson={lesson} />
      ))}
    </View>
  );
});

function Lesson({lesson}: {lesson: EnglishLessonProgress}) {
  const uri = lesson.image?.[0]?.bigger_url;
  return (
    <View style={styles.lesson}>
      {uri ? <Picture source={{uri}} style={styles.picture} /> : <View style={styles.picture} />}
      <Text numberOfLines={2} style={styles.lessonName}>
        {lesson.name}
      </Text>
      <CircularGradientProgress
        label={lesson.name ?? 'Tiến độ'}
        progress={shareDone(lesson) * 100}
        size={48}
        padding={8}
        strokeWidth={2}
        progressTextStyle={Typography['12b']}
        renderMarker={({x, y, padding}) => (
          <Circle
            cx={x}
            cy={y}
            r={padding / 2}
            stroke="#FFF27E"
            strokeWidth={3}
            fill={theme.STAR_COLOR}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  unit: {marginHorizontal: 16, borderTopWidth: 1, borderTopColor: theme.BORDER_COLOR},
  header: {flexDirection: 'row', alignItems: 'center', paddingVertical: 14},
  texts: {flex: 1, gap: 4},
  unitName: {...Typography['16b'], color: Colors.ink900},
  counts: {flexDirection: 'row', alignItems: 'center', gap: 8},
  track: {
    width: 48,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: theme.BACKGROUND_COLOR,
  },
  fill: {height: 6, borderRadius: 3, backgroundColor: theme.PRIMARY_COLOR},
  done: {...Typography['12r'], color: theme.SECONDARY_TEXT_COLOR},
  chevron: {width: 28, height: 28, borderRadius: 14, backgroundColor: theme.BORDER_COLOR},
  turned: {transform: [{rotate: '180deg'}]},
  lesson: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 84},
  picture: {width: 40, height: 40, borderRadius: 20, backgroundColor: theme.BACKGROUND_COLOR_BLUE},
  lessonName: {...Typography['14m'], flex: 1, color: Colors.ink900},
});
