/*
 * Draws one week's progress as a bar for the whole, a chart and a section for each group with its
 * practices. The groups come from the week's record and are first brought up to date with the
 * marks from useNewMarks. Bar, chart, section headers and rows all take these merged groups, so
 * they agree with each other when a mark is added. The bar stands outside the list and stays in
 * place, while the chart scrolls away with the list's header.
 */
import {useMemo} from 'react';
import {SectionList, StyleSheet, Text, View} from 'react-native';
import type {
  AssistantCourse,
  PracticeGroupProgress,
  PregnancyPracticeProgress,
} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {PracticeContentItem} from '@/components/course/coursePractice/listing/PracticeContentItem';
import {useNewMarks} from '@/components/course/coursePractice/listing/useNewMarks';
import {ProgressPracticeStatistic} from '@/components/course/coursePractice/ProgressPracticeStatistic';
import {ProgressTrack} from '@/components/course/coursePractice/ProgressTrack';
import {percentText} from '@/components/course/coursePractice/rules';
import {BenefitsChart} from '@/components/course/statistic/radar/BenefitsChart';
import {Picture} from '@/components/images/Picture';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {ratioOf, totalRatioOf, withCompleted} from './groups';

/**
 * Without a week there are no groups: the total is 0 and the list has its header but no sections.
 */
type GroupListProps = {course: AssistantCourse; week?: PregnancyPracticeProgress};

/** The progress of one week: in all, as a chart, and group by group with its practices. */
export function GroupList({course, week}: GroupListProps) {
  const marks = useNewMarks();
  // The marks are keyed by practice id, and Object.keys gives those keys as text. The merge
  // compares with includes, which doesn't convert, so without Number the key "7" would never match
  // the id 7. With a group at 1 of 4 and a mark on its open practice 7, the merged group stands at
  // 2 of 4.
  const groups = useMemo(
    () => withCompleted(listOf(week?.progress), Object.keys(marks).map(Number)),
    [week, marks],
  );
  // SectionList wants the rows under data, and the whole group goes along so that the section
  // header can draw it. The row key joins id and index, so a practice that comes twice in a group,
  // or has no id, still gets a key of its own there.
  return (
    <>
      <ProgressPracticeStatistic ratioTotal={totalRatioOf(groups)} courseInfo={week?.course} />
      <SectionList
        sections={groups.map(group => ({group, data: group.listPractices}))}
        keyExtractor={(item, index) => `${item.id}-${index}`}
        ListHeaderComponent={
          <View style={styles.header}>
            <Text style={styles.claim}>
              Thai nhi được thai giáo tốt sẽ thông minh gấp 1,12 lần thai nhi không thực hiện thai
              giáo đúng cách.
            </Text>
            <BenefitsChart benefits={groups} />
          </View>
        }
        renderSectionHeader={({section}) => <GroupHeader group={section.group} />}
        renderItem={({item}) => (
          <PracticeContentItem
            item={item}
            newMark={marks[item.id ?? 0]}
            courseId={course.id ?? 0}
            courseStatus={course.status ?? 0}
            courseType={course.type ?? COURSE_TYPE.normal}
          />
        )}
        stickySectionHeadersEnabled
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </>
  );
}

/**
 * The badge is drawn even when the group has no image, so the names of all groups start at the
 * same distance from the edge.
 */
function GroupHeader({group}: {group: PracticeGroupProgress}) {
  // Serves as the visible heading and as the label of the track. Both also take the same ratio, so
  // the written percentage and the bar can't drift apart.
  const name = `Thai giáo ${group.name ?? ''}`;
  return (
    <View style={styles.group}>
      <View style={styles.badge}>
        {group.image ? <Picture source={{uri: group.image}} style={styles.icon} /> : null}
      </View>
      <View style={styles.progress}>
        <Text role="heading" style={styles.name}>{`${name}: ${percentText(ratioOf(group))}`}</Text>
        <ProgressTrack
          ratio={ratioOf(group)}
          colors={['#FF6699', '#FF6699']}
          label={name}
          style={styles.track}
        />
      </View>
    </View>
  );
}

/**
 * The group header sticks to the top while rows pass beneath it, so it needs a background of its
 * own or they would show through. The badge's padding fits its icon: 32 less 6 on each side leaves
 * 20.
 */
const styles = StyleSheet.create({
  list: {marginHorizontal: 16},
  content: {paddingBottom: 100},
  header: {paddingTop: 4, overflow: 'hidden', backgroundColor: Colors.white500},
  claim: {
    ...Typography['14r'],
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    textAlign: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: Colors.primaryB200,
    color: Colors.ink900,
  },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  badge: {padding: 6, width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.primaryB50},
  icon: {width: 20, height: 20, borderRadius: 10},
  progress: {flex: 1, gap: 4},
  name: {...Typography['14b'], color: Colors.ink900},
  track: {height: 6},
});
