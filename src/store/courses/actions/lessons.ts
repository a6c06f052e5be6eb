// Units and lessons, and a user's progress through them.
import {createAction} from '@reduxjs/toolkit';
import type {CourseLessonRecord, CourseRecord, WatchingVideoTimes} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../../actions';
import type {Callbacks, OnError, OnSuccess} from '../../serviceCall';
import {types, typesOf} from '../actionTypes';

/**
 * The callback may get null instead of a course.
 */
export const getListUnitCourse = asyncAction<{courseId?: Id} & Callbacks<CourseRecord | null>>(
  ...typesOf('GET_COURSE_SHOWCASE'),
);

/**
 * Three ids of one type stand in a row, so a wrong order compiles; it is course, unit, lesson. The
 * list handed to the callback may be null.
 */
export const getNextLessonShowcase = (
  courseId?: Id,
  unitId?: Id,
  lessonId?: Id,
  callbackSuccess?: OnSuccess<CourseLessonRecord[] | null>,
  callbackError?: OnError,
) => ({
  type: types.GET_NEXT_LESSON_SHOWCASE,
  courseId,
  unitId,
  lessonId,
  callbackSuccess,
  callbackError,
});
/**
 * Carries no lessons, so the state can't be filled from it.
 */
export const getNextLessonShowcaseSuccess = () => ({type: types.GET_NEXT_LESSON_SHOWCASE_SUCCESS});
export const getNextLessonShowcaseError = () => ({type: types.GET_NEXT_LESSON_SHOWCASE_ERROR});

/**
 * The success callback gets no data; that it is called is the whole message.
 */
export const submitLessonComplete = asyncAction<{lessonId: Id} & Callbacks<void>>(
  ...typesOf('SUBMIT_LESSON_COMPLETE'),
);

/**
 * Here the fields stand beside the type, while the success below has them in a payload.
 */
export const updateWatchingVideoTimes = (lessonId: Id | undefined, params: WatchingVideoTimes) => ({
  type: types.UPDATE_WATCHING_VIDEO_TIME,
  lessonId,
  params,
});
/**
 * Takes its arguments in the opposite order to the request, the times first, because the lesson is
 * optional here.
 */
export const updateWatchingVideoTimesSuccess = (params: WatchingVideoTimes, lessonId?: Id) => ({
  type: types.UPDATE_WATCHING_VIDEO_TIME_SUCCESS,
  payload: {params, lessonId},
});
/**
 * Doesn't say which lesson or times failed.
 */
export const updateWatchingVideoTimesError = () => ({type: types.UPDATE_WATCHING_VIDEO_TIME_ERROR});

/** Asks for the address at which a lesson's video plays. */
export const getCourseLessonVideo = asyncAction<
  {vemaloCourseId: Id; postId: Id} & Callbacks<{cdn?: string | null} | undefined>
>('GET_COURSE_LESSON_VIDEO', 'GET_COURSE_LESSON_VIDEO_SUCCESS', 'GET_COURSE_LESSON_VIDEO_ERROR');

/** What a player reports of its stream. */
export const logger = (
  streamUrl?: string,
  event?: string,
  data?: unknown,
  duration?: number,
  position?: number,
  state?: unknown,
) => ({type: types.LOG_VIDEO_STATE, payload: {streamUrl, event, data, duration, position, state}});

/**
 * The second argument of createAction gathers five positional values into one payload. The unit
 * may be undefined but still has to be passed, since the lesson comes after it.
 */
export const updateCoursePlayHistory = createAction(
  types.UPDATE_COURSE_PLAY_HISTORY,
  (courseId: Id, unitId: Id | undefined, lessonId: Id, postType: number, postTitle: string) => ({
    payload: {courseId, unitId, lessonId, postType, postTitle},
  }),
);

/** What this user has watched in all of a film, in seconds. */
export type FilmWatched = {film: Id; duration: number; videoDuration: number};

/**
 * The total is for one film, so a handler has to keep the entries apart by film.
 */
export const keepFilmWatched = createAction<FilmWatched>('COURSE/KEEP_FILM_WATCHED');

/**
 * Both fields are optional, so a time may come without its video.
 */
export const updateVideoPlayTime = createAction<{time?: number; videoId?: Id}>(
  types.UPDATE_VIDEO_PLAY_TIME,
);

/**
 * Takes a course and a post, and the next one a course and a unit. All of these ids have the same
 * type, so a mix-up between the two creators would compile.
 */
export const getDataCourseUnits = (
  courseId: Id,
  postId: Id,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_DATA_COURSE_UNITS, courseId, postId, callbackSuccess, callbackError});

export const getDataCourseLesson = (
  courseId: Id,
  unitId: Id,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_DATA_COURSE_LESSON, courseId, unitId, callbackSuccess, callbackError});
