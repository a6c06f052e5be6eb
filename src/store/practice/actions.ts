// Action creators of the practices. The domain has no slice: screens hear back through callbacks.
import type {PostRecord} from '@/api/posts/records';
import type {
  AssistantCourse,
  PracticeDetailRecord,
  PracticeFolderRecord,
  PracticeVerdict,
  PregnancyPracticeProgress,
  RecommendedPractice,
} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../actions';
import {getDailyPracticePregnancySuccess} from '../family/actions';
import type {Callbacks, OnError, OnSuccess} from '../serviceCall';
import {types} from './actionTypes';

/**
 * `mark` stands last so that it can be left out, and is then 100. The success callback takes a
 * mark too, beside the verdict. The fields lie beside `type`, not in a payload.
 */
export const setCompletePractice = (
  practiceId: Id | undefined,
  callbackSuccess?: (verdict: PracticeVerdict, mark: number) => void,
  callbackError?: OnError,
  mark = 100,
) => ({type: types.SET_COMPLETE_PRACTICE, practiceId, mark, callbackSuccess, callbackError});
/**
 * Here the id is in the payload, unlike in the request above, so a reader of both has to look in
 * two places.
 */
export const setCompletePracticeSuccess = (practiceId?: Id) => ({
  type: types.SET_COMPLETE_PRACTICE_SUCCESS,
  payload: {practiceId},
});
export const setCompletePracticeError = () => ({type: types.SET_COMPLETE_PRACTICE_ERROR});

/**
 * `Practice` is the caller's own claim about the answer: the compiler believes it and nothing here
 * checks it.
 */
export const getPracticeExerciseContent = <Practice = PracticeDetailRecord>(
  practiceId: Id | undefined,
  callbackSuccess?: OnSuccess<Practice>,
  callbackError?: OnError,
) => ({type: types.GET_PRACTICE_EXERCISE_CONTENT, practiceId, callbackSuccess, callbackError});
export const getPracticeExerciseContentSuccess = () => ({
  type: types.GET_PRACTICE_EXERCISE_CONTENT_SUCCESS,
});
export const getPracticeExerciseContentError = () => ({
  type: types.GET_PRACTICE_EXERCISE_CONTENT_ERROR,
});

/**
 * The week has to be given, while the course may still be undefined, as for a screen whose course
 * isn't loaded yet.
 */
export const getPregnancyPracticeStatistic = (
  courseId: Id | undefined,
  viewWeek: number,
  callbackSuccess?: OnSuccess<PregnancyPracticeProgress>,
  callbackError?: OnError,
) => ({
  type: types.GET_PREGNANCY_PRACTICE_STATISTIC,
  courseId,
  viewWeek,
  callbackSuccess,
  callbackError,
});
export const getPregnancyPracticeStatisticSuccess = () => ({
  type: types.GET_PREGNANCY_PRACTICE_STATISTIC_SUCCESS,
});
export const getPregnancyPracticeStatisticError = () => ({
  type: types.GET_PREGNANCY_PRACTICE_STATISTIC_ERROR,
});

/** The callback gets nothing when the post could not be had. */
export const getPracticeLesson = <Lesson = PostRecord>(
  practiceId: Id | undefined,
  callback?: (lesson?: Lesson) => void,
) => ({type: types.GET_PREGNANCY_PRACTICE_LESSON, payload: {practiceId, callback}});
/**
 * The lesson is typed unknown because callers of `getPracticeLesson` may choose its type; whoever
 * reads it from the action must narrow it first.
 */
export const getPracticeLessonSuccess = (lesson: unknown) => ({
  type: types.GET_PREGNANCY_PRACTICE_LESSON_SUCCESS,
  payload: {lesson},
});
/**
 * Carries the error because the screen's callback, called with nothing, can't tell why the post is
 * missing.
 */
export const getPracticeLessonError = (error: unknown) => ({
  type: types.GET_PREGNANCY_PRACTICE_LESSON_ERROR,
  payload: {error},
});

/**
 * `OnSuccess` is used without a type here, so the compiler tells the screen nothing particular
 * about the lessons.
 */
export const getListDailyLesson = (
  courseId: Id | undefined,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_LIST_DAILY_LESSON, courseId, callbackSuccess, callbackError});
export const getListDailyLessonSuccess = () => ({type: types.GET_LIST_DAILY_LESSON_SUCCESS});
export const getListDailyLessonError = () => ({type: types.GET_LIST_DAILY_LESSON_ERROR});

export const getAssistantCommunity = (
  callbackSuccess?: OnSuccess<AssistantCourse>,
  callbackError?: OnError,
) => ({type: types.GET_ASSISTANT_COMMUNITY, callbackSuccess, callbackError});
/** The family's slice takes the pregnancy from it. */
export const getAssistantCommunitySuccess = getDailyPracticePregnancySuccess;
/**
 * Only the failure is made in this domain; the success is the family's own creator under a second
 * name, so changing that one changes both.
 */
export const getAssistantCommunityError = () => ({type: types.GET_ASSISTANT_COMMUNITY_ERROR});

/**
 * `asyncAction` gives one object with `request`, `success` and `failure` in place of three
 * creators. Its fields and callbacks travel in `payload`, so a worker reads `payload.practiceId`
 * here but `practiceId` on the plain requests above.
 */
export const getSuggestsPractice = asyncAction<{practiceId: Id} & Callbacks<RecommendedPractice[]>>(
  types.GET_SUGGESTS_PRACTICE,
  types.GET_SUGGESTS_PRACTICE_SUCCESS,
  types.GET_SUGGESTS_PRACTICE_ERROR,
);

/**
 * Built like the suggestions, with the folder's id in the payload:
 * `getCourseFolderActions.request({folderId: 3})` asks for folder 3, and both callbacks may be
 * left out.
 */
export const getCourseFolderActions = asyncAction<{folderId: Id} & Callbacks<PracticeFolderRecord>>(
  types.GET_COURSE_FOLDER,
  types.GET_COURSE_FOLDER_SUCCESS,
  types.GET_COURSE_FOLDER_ERROR,
);
