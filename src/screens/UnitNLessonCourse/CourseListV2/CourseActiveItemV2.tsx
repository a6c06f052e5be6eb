/*
 * Draws one of the user's courses in the newer layout, and holds the rule by which such a course
 * is opened. A tap selects the course, logs the click and then leads to the onboarding or to the
 * course's content. That rule is exported because the list around the cards also opens a course
 * without a card being tapped.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CourseRecord} from '@/api/courses/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {
  FULL_PREGNANCY_COURSE_ID,
  INFANCY_COURSE_IDS,
  PRACTICE_COURSE_STATUS,
} from '@/config/constants/courses';
import {directToCourseListing} from '@/navigation/routing/courses';
import {logEvent} from '@/platform/analytics';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {CompletionBar} from '../CompletionBar';
import {card} from '../card';
import {completionOf} from '../completion';
import {openOnboarding, selectCourse} from '../openCourse';

const {none, own} = PRACTICE_COURSE_STATUS;
/**
 * Here the onboarding depends on the course's id, not on its type as for the rows of the older
 * list.
 */
const WITH_ONBOARDING = [FULL_PREGNANCY_COURSE_ID, ...INFANCY_COURSE_IDS];

/**
 * A missing id becomes 0 and a missing status none before either is logged or routed. A listed
 * course whose status is own goes straight to its content, and with another status to the
 * onboarding first.
 */
export function openCourse(course: CourseRecord) {
  const id = course.id ?? 0;
  const status = course.status ?? none;
  selectCourse(course);
  logEvent(FIREBASE_LOG_EVENT.courseContentClick, {course_id: String(id), status: String(status)});
  if (WITH_ONBOARDING.includes(id) && status !== own) openOnboarding(id);
  else directToCourseListing(id, course.type ?? 0, undefined, status);
}

/**
 * Own and none have labels of their own, and other values read as a trial.
 */
const badgeOf = ({status}: CourseRecord) =>
  status === own ? 'Đã mua' : status === none ? 'Chưa mua' : 'Học thử';

/**
 * Memoised on the course alone: when the list redraws with the same record, the card is left as it
 * is. A handler created anew in the list's render and passed as a prop would undo this.
 */
export const CourseActiveItemV2 = memo(function CourseActiveItemV2({
  course,
}: {
  course: CourseRecord;
}) {
  const percent = completionOf(course);
  return (
    <TapArea onPress={() => openCourse(course)} style={card.frame}>
      <View>
        <Image
          source={
            isLink(course.banner)
              ? course.banner
              : require('@assets/imgs/course/img_exercise_thumbnail.webp')
          }
          style={card.picture}
        />
        <Text style={[card.badge, course.status === own ? styles.owned : styles.other]}>
          {badgeOf(course)}
        </Text>
      </View>
      <View style={card.body}>
        <Text numberOfLines={2} style={card.name}>
          {course.name}
        </Text>
        <Text style={card.note}>{`Hoàn thành ${percent} %`}</Text>
        <CompletionBar percent={percent} />
        <Text style={card.action}>VÀO HỌC</Text>
      </View>
    </TapArea>
  );
});

const styles = StyleSheet.create({
  owned: {color: '#00695C', backgroundColor: '#B0E7E1'},
  other: {color: Colors.primaryB500, backgroundColor: Colors.white500},
});
