// The courses of the signed-in user, and where she stopped in each.
import {createReducer} from '@reduxjs/toolkit';
import type {CourseRecord} from '@/api/courses/records';
import {coursesOf} from '@/api/courses/requests';
import type {Id} from '@/api/records';
import type {CourseInfoRecord, TrialExercise} from '@/api/survey/records';
import {
  callApiTrailCourse,
  type FilmWatched,
  getDataRealCourses,
  type getUserCoursesSuccess,
  keepFilmWatched,
  updateCoursePlayHistory,
} from './actions';
import {types} from './actionTypes';

/** The lesson video that was open last. */
type PlayHistory = {unitId?: Id; lessonId?: Id; postType?: number; postTitle?: string};

export type CoursesState = {
  /** By course id. */
  historyV2: Record<string, PlayHistory | undefined>;
  /**
   * How far this user has come in each film. The service only tells where she left one, and skipping
   * ahead changes that.
   */
  watched: Record<string, Omit<FilmWatched, 'film'> | undefined>;
  stickyCourse: CourseRecord | null;
  isLoading: boolean;
  isRefresh: boolean;
  /** The pinned course stands first. */
  inventory: CourseRecord[];
  /** False when the service has been asked and has never told; unset before it was asked. */
  isInventoryKnown?: boolean;
  // What the onboarding of a course has read last, and for which course.
  trailCourseData?: TrialExercise[] | null;
  trailCourseId?: number;
  realCourseData?: CourseInfoRecord | null;
  realCourseId?: number;
};

const initial: CoursesState = {
  historyV2: {},
  watched: {},
  stickyCourse: null,
  isLoading: false,
  isRefresh: false,
  inventory: [],
  trailCourseData: [],
};

const atRest = {isLoading: false, isRefresh: false};

export const courses = createReducer(initial, builder => {
  builder
    .addCase(types.GET_USER_COURSES, state => ({...state, isLoading: true}))
    .addCase(types.REFRESH_USER_COURSES, state => ({...state, isRefresh: true}))
    .addCase(
      types.GET_USER_COURSES_SUCCESS,
      (state, {data}: ReturnType<typeof getUserCoursesSuccess>) => ({
        ...state,
        ...atRest,
        inventory: coursesOf(data),
        isInventoryKnown: true,
        stickyCourse: data.stickyCourse ?? null,
      }),
    )
    .addCase(types.GET_USER_COURSES_ERROR, state => ({
      ...state,
      ...atRest,
      isInventoryKnown: state.isInventoryKnown ?? false,
    }))
    .addCase(updateCoursePlayHistory, (state, {payload: {courseId, ...entry}}) => {
      state.historyV2[courseId] = entry;
    })
    .addCase(keepFilmWatched, (state, {payload: {film, duration, videoDuration}}) => {
      // A film may be open on two screens.
      const most = Math.max(duration, state.watched[film]?.duration ?? 0);
      state.watched[film] = {duration: most, videoDuration};
    })
    .addCase(callApiTrailCourse, (state, {payload}) => {
      state.trailCourseData = payload.dataTrailCourse;
      state.trailCourseId = Number(payload.courseId);
    })
    .addCase(getDataRealCourses, (state, {payload}) => {
      state.realCourseData = payload.dataRealCourses;
      state.realCourseId = Number(payload.courseId);
    });
});

export const getCoursePlayHistorySelector = (
  state: {courses: CoursesState},
  {courseId}: {courseId?: Id},
) => state.courses.historyV2[courseId ?? 0];
