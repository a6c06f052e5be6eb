import {fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import type {CoursePractice} from '@/navigation/params/shared';
import {directCoursePractice} from '@/navigation/routing/courses';
import {isPracticeLocked} from './rules';

/** Opens the screen of a practice with what the service says of it. `opened` fills the rest. */
export function openPractice(practice: PracticeDetailRecord, opened?: CoursePractice) {
  const {id, type, courseStatus, trial, isComplete, practicable, url} = practice;
  const {exerciseId, type: exerciseType} = fieldsOf(practice.content);
  const props = {
    ...opened,
    courseId: practicable?.data?.courseId ?? opened?.courseId,
    practiceId: id ?? opened?.practiceId,
    courseStatus: courseStatus ?? undefined,
    isCompleted: Boolean(isComplete),
    isPremiumLocked: isPracticeLocked(courseStatus, trial),
  };
  directCoursePractice(
    type ?? 0,
    props,
    exerciseId ?? 0,
    exerciseType ?? EXERCISE_TYPE.exercise,
    url ?? '',
  );
}
