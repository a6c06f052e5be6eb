/*
 * Shows a practice as a row and decides what a press on it does. The press first passes the age
 * warning, then the check for an English session that is not open, then the lock, and only after
 * these does it open the practice. Completion comes from the record or from a newer mark given by
 * the parent, and the row reports a submission upwards through onPressComplete. It keeps no state
 * of its own.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {OnPracticeSubmit, PracticeRecord} from '@/api/practice/records';
import {type Id, listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Picture} from '@/components/images/Picture';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_TYPE} from '@/config/constants/courses';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {pushModal} from '@/navigation/modals';
import type {CoursePractice} from '@/navigation/params/shared';
import {directCoursePractice} from '@/navigation/routing/courses';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {isPracticeLocked, practiceTraits} from '../rules';
import {PracticeIndicator} from './PracticeIndicator';

/** What all rows of a list have in common. */
export type PracticeRowContext = Pick<
  CoursePractice,
  'currentWeek' | 'pregDate' | 'pregDateActive'
> & {
  courseId: Id;
  courseType?: number;
  courseStatus?: number;
  /** False on the days after today. */
  isQualified?: boolean;
  /** False on a day that doesn't suit the child's age. */
  suitableExercise?: boolean;
  /** Takes the press on a locked row, which otherwise opens its practice in the locked form. */
  onPressLocked?: (practiceId: number) => void;
};

type PracticeContentItemProps = PracticeRowContext & {
  item: PracticeRecord;
  /** Its mark, when it was completed since the list was read. */
  newMark?: number;
  showBenefits?: boolean;
  /**
   * Called on each submission, also a repeated one, so the receiver has to drop duplicates.
   * `passed` tells the outcome; the mark is not handed over here.
   */
  onPressComplete?: (item: PracticeRecord, passed: boolean) => void;
};

/** One practice of a list. It opens the practice, and tells when that was completed from here. */
export const PracticeContentItem = memo(function PracticeContentItem({
  item,
  newMark,
  courseId,
  courseType,
  courseStatus,
  isQualified = true,
  suitableExercise = true,
  showBenefits = false,
  onPressLocked,
  onPressComplete,
  ...days
}: PracticeContentItemProps) {
  const practiceId = item.id ?? 0;
  // Compared with undefined because a new mark of 0 also means completed.
  const isCompleted = Boolean(item.isCompleted) || newMark !== undefined;
  // The newer mark wins even when it is lower: a new 0 over a recorded 80 gives 0.
  const mark = newMark ?? item.mark ?? 0;
  const isEnglish = courseType === COURSE_TYPE.englishPractice;
  // Only English sessions wait for their day. In other courses a practice of a later day is not
  // held back by isQualified.
  const isTooEarly = isEnglish && !isQualified;
  // A practice with `trial` set is open whatever the course's status; otherwise a missing status
  // counts as 0 and is compared with the trial status.
  const isLocked = isPracticeLocked(courseStatus, item.trial);

  const onSubmitCallback: OnPracticeSubmit = (_mark, passed) =>
    onPressComplete?.(item, Boolean(passed));

  // The warning modal may call this later than the render that passed it on, so it has to see the
  // latest props. The click is logged before the checks, which means that presses on closed rows
  // are counted too.
  const onPressStart = useLatestCallback(() => {
    const traits = practiceTraits(practiceId, courseId, courseStatus);
    logEvent(FIREBASE_LOG_EVENT.practiceListItemClick, traits);
    // Comes before the lock: a row that is both too early and locked explains the order of the
    // sessions and doesn't lead to the offer.
    if (isTooEarly) {
      return pushModal(Screens.ModalConfirmCompletePractice, {
        title: 'Bạn cần hoàn thành hết bài tập các buổi trước để có thể thực hành buổi này nha!',
        completeText: 'Đã hiểu',
      });
    }
    // Without a handler a locked practice carries on to its screen, with isPremiumLocked set to
    // true.
    if (isLocked && onPressLocked) return onPressLocked(practiceId);
    const enrolment = {courseId, courseStatus, isPremiumLocked: isLocked};
    // `days` holds what is left of the props: currentWeek, pregDate and pregDateActive. A prop
    // added to the row without being taken out above would land in the screen's params as well.
    directCoursePractice(
      item.type ?? 0,
      {...enrolment, practiceId, isCompleted, mark, ...days, onSubmitCallback},
      item.content?.exerciseId ?? 0,
      item.content?.type ?? EXERCISE_TYPE.exercise,
      item.url ?? '',
    );
  });

  // On an unsuitable day nothing is logged or opened until the modal calls onBack, which then runs
  // the same checks as a direct press.
  function onPressItem() {
    if (suitableExercise) onPressStart();
    else pushModal(Screens.ModalWarningPregnancyPractice, {type: 1, onBack: onPressStart});
  }

  // The mark is passed on for English alone; undefined makes the indicator write a word where it
  // would draw stars. A completed English practice without a mark passes 0.
  return (
    <TapArea onPress={onPressItem} style={styles.row}>
      {showBenefits && <BenefitIcon image={listOf(item.benefits)[0]?.image} />}
      <View style={styles.texts}>
        <Text style={styles.name}>{item.name}</Text>
        {item.shortDesc ? <Text style={styles.description}>{item.shortDesc}</Text> : null}
      </View>
      <View style={styles.indicator}>
        <PracticeIndicator
          isTooEarly={isTooEarly}
          isLocked={isLocked}
          isCompleted={isCompleted}
          mark={isEnglish ? mark : undefined}
        />
      </View>
    </TapArea>
  );
});

/**
 * A missing or empty image falls back to the book icon, so the texts of all rows with benefits
 * start at the same place.
 */
const BenefitIcon = ({image}: {image?: string | null}) =>
  image ? (
    <Picture source={{uri: image}} style={styles.benefit} />
  ) : (
    <IconAssets.book width={20} height={20} fill={Colors.primaryB300} />
  );

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 6,
    columnGap: 10,
    backgroundColor: Colors.white500,
  },
  benefit: {width: 20, height: 20, borderRadius: 6},
  texts: {flex: 1},
  name: {...Typography['14m'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
  indicator: {width: 100, alignItems: 'center'},
});
