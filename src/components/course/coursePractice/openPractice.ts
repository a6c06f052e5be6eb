/*
 * Merges three sources into one set of screen params: the practice's record first, then what the
 * notification announced, then what the caller passed. The routing function then picks the screen
 * by type.
 */
import {fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import type {ParamsOf} from '@/navigation/params';
import {directCoursePractice} from '@/navigation/routing/courses';
import type {Screens} from '@/navigation/Screens';
import {isPracticeLocked} from './rules';

/** Opens the screen of a practice with what the service says of it. `opened` fills the rest. */
export function openPractice(
  practice: PracticeDetailRecord,
  {announced, ...opened}: ParamsOf<typeof Screens.DailyPracticeDetail> = {},
) {
  const {id, type, courseStatus, trial, isComplete, practicable, url} = practice;
  const {exerciseId, type: exerciseType} = fieldsOf(practice.content);
  // `opened` is spread first, so that the record's values replace it.
  const props = {
    ...opened,
    courseId: practicable?.data?.courseId ?? opened.courseId,
    practiceId: id ?? opened.practiceId,
    courseStatus: courseStatus ?? undefined,
    isCompleted: Boolean(isComplete),
    isPremiumLocked: isPracticeLocked(courseStatus, trial),
  };
  // `??` keeps a recorded 0 for the types, while `||` lets an exerciseId of 0 or an empty address
  // give way to the announced one. An announced NaN ends as 0.
  directCoursePractice(
    type ?? (announced?.type || 0),
    props,
    exerciseId || announced?.exerciseId || 0,
    exerciseType ?? (announced?.exerciseType || EXERCISE_TYPE.exercise),
    url || announced?.url,
  );
}
