// Opens courses, lessons, practices and exercises, each by its type.

import type {Id} from '@/api/records';
import {POST_TYPE} from '@/config/constants/content';
import {COURSE_TYPE, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {hasOwnScreen, PRACTICE_TYPE} from '@/config/constants/practices';
import {isLink} from '@/utils/validators';
import {webPageAddress} from '../addresses';
import {showToast} from '../modals';
import {Screens} from '../Screens';
import {openBare} from './open';

type Props = Record<string, unknown>;

/**
 * The practice types split on ownership: a status of `own` opens the course itself, and any other
 * status, a missing one included, opens the V2 screen, the one place where practiceId is used. A
 * course type outside both groups opens nothing and reports nothing.
 */
export function directToCourseListing(
  courseId: Id,
  courseType: number,
  practiceId?: Id,
  status?: number,
) {
  switch (courseType) {
    case COURSE_TYPE.normal:
    case COURSE_TYPE.k12:
      return openBare(Screens.CourseShowcase, {courseId, courseType});
    case COURSE_TYPE.pregnancyPractice:
    case COURSE_TYPE.englishPractice:
    case COURSE_TYPE.earlyChildhood:
      return status === PRACTICE_COURSE_STATUS.own
        ? openBare(Screens.DailyPracticeCourse, {courseId, courseType})
        : openBare(Screens.DailyPracticeCourseV2, {courseId, courseType, practiceId});
  }
}

/**
 * The ids are spread after extraProps, so a lessonId among the extras can't replace the argument.
 * A video lesson also needs a courseVemaloId: with the default 0, or with NaN, Number() gives a
 * falsy value and no screen opens.
 */
export function directNormalCourseLesson(
  postType: number,
  lessonId: Id,
  courseId: Id,
  courseVemaloId: Id = 0,
  extraProps?: Props,
) {
  const lesson = {...extraProps, lessonId, courseId, postType};
  if (postType === POST_TYPE.lessonPost) openBare(Screens.CourseLessonPost, lesson);
  if (postType === POST_TYPE.lessonVideo && Number(courseVemaloId)) {
    openBare(Screens.CourseLessonVideo, {...lesson, courseVemaloId});
  }
}

export function directToCourseExercise(exerciseId: Id, exerciseType: number, extraProps?: Props) {
  // NaN fails both comparisons, so an id or type read from a missing text ends at the toast.
  if (Number(exerciseId) > 0 && exerciseType > 0) {
    openBare(Screens.MultipleResourceLayout, {exerciseId, exerciseType, ...extraProps});
  } else {
    showToast({message: 'Hiện chưa thể làm bài tập này!'});
  }
}

/** The caller's props go to the opened screen and win over the fixed ones. */
export function directCoursePractice(
  practiceType: Id,
  props: Props,
  exerciseId: Id,
  exerciseType: number,
  articleUrl = '',
) {
  const type = Number(practiceType);
  if (!hasOwnScreen(type)) return openBare(Screens.DailyPracticeDetail, props);
  switch (type) {
    case PRACTICE_TYPE.exercise:
      // Returning here keeps the toast at the end from showing as well; directToCourseExercise has
      // one of its own.
      return directToCourseExercise(exerciseId, exerciseType, props);
    case PRACTICE_TYPE.game:
      return openBare(Screens.DailyPracticeGame, props);
    case PRACTICE_TYPE.lingoVocabulary:
      return openBare(Screens.EnglishVocabulary, props);
    case PRACTICE_TYPE.lingoStory:
      return openBare(Screens.EnglishExercisesChatBox, props);
    case PRACTICE_TYPE.lingoSpeakAlong:
      return openBare(Screens.ListenAndRepeat, {withRepeat: true, ...props});
    case PRACTICE_TYPE.lingoListen:
      return openBare(Screens.ListenAndRepeat, {withRepeat: false, ...props});
    case PRACTICE_TYPE.articleAudio:
      // Without a usable link control leaves the switch and reaches the toast below. This works
      // because the case is the last one; a case added after it would be fallen into.
      if (isLink(articleUrl)) {
        const uri = webPageAddress(articleUrl);
        return openBare(Screens.DailyPracticeArticleAudio, {uri, ...props});
      }
  }
  // Also reached by a type that hasOwnScreen accepts but no case above handles.
  showToast({message: 'Hiện chưa thể học bài này!'});
}
