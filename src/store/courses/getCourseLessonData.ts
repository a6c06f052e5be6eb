// Reads all lessons of one of the user's courses, without a worker.
import type {Dispatch} from '@reduxjs/toolkit';
import {type ApiResponse, get, getRequestUrl, url} from '@/api';
import type {CourseLessonRecord} from '@/api/courses/records';
import {type Id, listOf} from '@/api/records';

/**
 * Returns a thunk that marks the loading, reads the lessons and reports the outcome to a callback
 * and to the store. The dispatched actions carry no lessons, so a caller gets them through
 * `onSuccess`.
 */
export const getCourseLessonData =
  (courseId: Id, onSuccess?: (lessons: CourseLessonRecord[]) => void, onError?: () => void) =>
  async (dispatch: Dispatch) => {
    dispatch({type: 'LOADING_COURSE_LESSON'});
    const address = getRequestUrl(url.course, {parentId: courseId, action: url.lesson});
    // A request that throws becomes undefined and so ends like a refusal.
    const answer = await get<ApiResponse<CourseLessonRecord[]>>(address).catch(() => undefined);
    if (answer?.status === 1) {
      onSuccess?.(listOf(answer.data));
      dispatch({type: 'GET_COURSE_LESSON_DATA_SUCCESS'});
    } else {
      onError?.();
      dispatch({type: 'GET_COURSE_LESSON_DATA_ERROR'});
    }
  };
