/*
 * Builds the panel that leads from a practice to a question for the experts: a heading, the row of
 * experts, the button to ask and the offer to register. The experts are loaded by the course of
 * the practice, and the row is left out until there is an answer, while the rest shows at once.
 * Enrolment decides where the button leads, and the offer hides itself when the practice has none.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseExpert} from '@/api/courses/records';
import type {PracticeDetailRecord} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {ExpertRow} from '@/components/course/coursePractice/ExpertRow';
import {hasFullAccess} from '@/components/course/coursePractice/rules';
import {useCourseExperts} from '@/components/course/coursePractice/useCourseExperts';
import {PressableScale} from '@/components/elements/PressableScale';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {courseIdOf, RegisterButton} from '../EnrolmentBox';
import {ExpertItem} from './ExpertItem';

type PracticePostExpertsProps = {
  practice: PracticeDetailRecord;
  /** The button calls this for those who may ask, and the other one for everybody else. */
  onNavigateToCreateQuestion: () => void;
  onPressCreateQuestionAds?: () => void;
};

/**
 * The arguments are swapped, so the order runs backwards through the alphabet: 'online' comes
 * before 'offline', and a missing status, taken as empty text, comes last. Experts with the same
 * status keep the order in which they were listed.
 */
const onlineFirst = (a: CourseExpert, b: CourseExpert) =>
  (b?.status ?? '').localeCompare(a?.status ?? '');

/** Invites the user to put a question about a practice to the course's experts. */
export function PracticePostExperts({
  practice,
  onNavigateToCreateQuestion,
  onPressCreateQuestionAds,
}: PracticePostExpertsProps) {
  // The course id may be missing here, since courseIdOf gives undefined for a practice without
  // course data. The list is copied before sorting below, because sort works in place and would
  // reorder the array that the hook handed out.
  const experts = useCourseExperts(courseIdOf(practice));
  // The handler is chosen anew on each render, so a changed courseStatus changes what the button
  // does. The button calls ask without arguments, which keeps the press event away from the
  // handler.
  const ask = usePressDebounce(
    hasFullAccess(practice.courseStatus) ? onNavigateToCreateQuestion : onPressCreateQuestionAds,
  );
  return (
    <View style={styles.panel}>
      <View style={styles.heading}>
        <Picture
          source={require('@assets/imgs/practice/img_ask_experts.webp')}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            Hỏi đáp cùng chuyên gia
          </Text>
          <Text style={styles.count}>3815 lượt hỏi đáp dành cho chuyên gia, bác sĩ</Text>
        </View>
      </View>
      {experts && (
        <ExpertRow
          experts={[...listOf(experts.lectures)].sort(onlineFirst)}
          gap={8}
          inset={16}
          renderExpert={expert => <ExpertItem expert={expert} />}
        />
      )}
      <PressableScale onPress={() => ask()} style={styles.button}>
        <Text style={styles.label}>ĐẶT CÂU HỎI - CHUYÊN GIA TRẢ LỜI</Text>
      </PressableScale>
      <RegisterButton
        practice={practice}
        source={REGISTER_TRIAL_COURSE_SOURCE.practicePostDetailQnA}
      />
    </View>
  );
}

/**
 * The heading drops its top margin after the general one, so the order of the two matters. The
 * button's radius is half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  panel: {paddingBottom: 12},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12, margin: 16, marginTop: 0},
  picture: {width: 48, height: 48},
  texts: {flex: 1},
  title: {...Typography['16b'], color: Colors.ink900},
  count: {...Typography['12r'], color: Colors.ink400},
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    marginHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.primaryA500,
  },
  label: {...Typography['14b'], color: Colors.white500},
});
