/*
 * Loads the experts of a course by its id and introduces them in a tinted box as a row of cards.
 * The hook's answer goes to the shared expert row, which calls back for each card, and a press on
 * a card opens that expert's profile. Nothing is drawn while there is no answer.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseExpert} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {pushToUserProfile} from '@/navigation/pushes';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {ExpertAvatar, ExpertRow} from './ExpertRow';
import {useCourseExperts} from './useCourseExperts';

/** Introduces the experts of a course. It loads them itself. */
export function ExpertShowcase({courseId}: {courseId?: Id | null}) {
  const experts = useCourseExperts(courseId);
  // This has to come after the hook, which must run in every render. It tests the answer as a
  // whole and not its lectures, so that list may still be missing below; the row passes it through
  // listOf.
  if (isNullOrEmpty(experts)) return null;
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.heading}>
        Đội ngũ chuyên gia hỗ trợ
      </Text>
      <ExpertRow
        experts={experts?.lectures}
        gap={8}
        inset={12}
        renderExpert={expert => <ExpertItem data={expert} />}
      />
    </View>
  );
}

/**
 * The id comes after the spread so that it replaces the expert's own, with 0 for a missing one. An
 * expert without a label gets the name alone, with no blank line above it.
 */
const ExpertItem = ({data}: {data: CourseExpert}) => (
  <TapArea onPress={() => pushToUserProfile({...data, id: data.id ?? 0})} style={styles.card}>
    <ExpertAvatar expert={data} size={scale(37)} />
    <View style={styles.texts}>
      {data.label ? <Text style={styles.label}>{data.label}</Text> : null}
      <Text style={styles.name}>{data.name}</Text>
    </View>
  </TapArea>
);

const styles = StyleSheet.create({
  box: {margin: 16, paddingVertical: 12, gap: 8, borderRadius: 8, backgroundColor: '#F0F8FB'},
  heading: {...Typography['14b'], marginHorizontal: 12, color: Colors.ink900},
  card: {
    width: scale(197),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 8,
    backgroundColor: '#E6F6FC',
  },
  texts: {flex: 1},
  label: {...Typography['12r'], color: Colors.ink400},
  name: {...Typography['14b'], color: Colors.ink900},
});
