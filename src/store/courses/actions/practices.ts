// The days and the practices of the daily-practice courses.
import type {LessonPractice} from '@/api/exercises/records';
import type {
  CoursePracticeDaily,
  PracticeDayTab,
  PracticeDetailRecord,
  PracticeQuery,
  PracticeRatings,
  SuggestedPractices,
} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../../actions';
import type {Callbacks, OnError} from '../../serviceCall';
import {typesOf} from '../actionTypes';

/** Without `queryParam` the service answers for today. */
type OfDay = {courseId?: Id; queryParam?: PracticeQuery | null};

export const getCoursePracticeInfo = asyncAction<
  OfDay & {
    /** What the service refused arrives as null. */
    callbackSuccess?: (tabs: PracticeDayTab | null, day: CoursePracticeDaily | null) => void;
    callbackError?: OnError;
  }
>(...typesOf('GET_COURSE_PRACTICE_INFO'));

export const getCoursePractices = asyncAction<OfDay & Callbacks<CoursePracticeDaily | null>>(
  ...typesOf('GET_COURSE_PRACTICE'),
);

export const getCourseMultiplePractice = asyncAction<
  {lessonId?: Id} & Callbacks<LessonPractice[] | null>
>(...typesOf('GET_COURSE_MULTIPLE_PRACTICE'));

/** The mark goes from 0 to 100. */
export const submitPracticeAction = asyncAction<{practiceId: Id; mark: number} & Callbacks>(
  'SUBMIT_PRACTICE_REQUEST',
  'SUBMIT_PRACTICE_REQUEST_SUCCESS',
  'SUBMIT_PRACTICE_REQUEST_FAILURE',
);

export const getPracticeContent = asyncAction<{
  practiceId?: Id;
  callbackSuccess?: (
    practice?: PracticeDetailRecord | null,
    suggestions?: SuggestedPractices | null,
    ratings?: PracticeRatings | null,
  ) => void;
  callbackError?: () => void;
  /** Takes the place of `callbackError` when the service could not be reached. */
  callbackNoAnswer?: () => void;
}>(...typesOf('GET_PRACTICE_CONTENT'));

type Suggestions = {practiceId: Id} & Callbacks<SuggestedPractices | undefined>;

export const getSuggestPracticesProgress = asyncAction<Suggestions>(
  ...typesOf('GET_SUGGEST_PRACTICES'),
);

export const getPracticesInSameLesson = asyncAction<Suggestions>(
  ...typesOf('GET_PRACTICE_POST_IN_SAME_LESSON'),
);
