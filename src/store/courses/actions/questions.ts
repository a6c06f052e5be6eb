// What students ask in a course, and the experts who answer.
import {createAction} from '@reduxjs/toolkit';
import type {CourseExperts, QnAExtraData, QnAObjectType, QnAPage} from '@/api/courses/records';
import type {CommentRecord, PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../../actions';
import type {Callbacks, OnError, OnSuccess} from '../../serviceCall';
import {types, typesOf} from '../actionTypes';

/**
 * Declares the actions that ask for a course's questions, comments and experts; nothing is sent
 * here. The callbacks travel inside the action, so the worker that handles it can answer the
 * caller directly. Those built with `asyncAction` take their request, success and failure types
 * from one operation name through `typesOf`.
 */
export type QnARequest = {objectId?: Id; objectType: QnAObjectType; offset: number; limit: number};

export const getCourseCommentaryPosts = asyncAction<QnARequest & Callbacks<QnAPage | undefined>>(
  ...typesOf('GET_COURSE_COMMENTARY_POSTS'),
);

export const getCourseCommentaryInfo = asyncAction<
  QnARequest & {
    /** What the service refused arrives as null. */
    callbackSuccess?: (extraData: QnAExtraData | null, page: QnAPage | null) => void;
    callbackError?: OnError;
  }
>(...typesOf('GET_COURSE_COMMENTARY_INFO'));

export const getCourseExperts = asyncAction<{courseId?: Id} & Callbacks<CourseExperts | null>>(
  ...typesOf('GET_COURSE_EXPERT'),
);

/** `queryString` names the list, and may end in a query. */
export const getCourseQnAForTeacher = asyncAction<
  {queryString: string} & Callbacks<PostRecord[] | undefined>
>(...typesOf('GET_COURSE_QNA_FOR_TEACHER'));

/**
 * Has one type and no result actions. `createAction` wraps the fields, so a handler reads
 * `payload.postId`.
 */
export const getPostLessonComments = createAction<{
  postId: Id;
  offset?: number;
  callback?: OnSuccess<CommentRecord[]>;
}>(types.GET_POST_LESSON_COMMENTS);

/**
 * Builds a flat action: a handler reads `action.id`, not `payload.id`. To pass callbacks and keep
 * `getAll` at 1, give undefined in its place.
 */
export const getCoursePostInGroupTopic = (
  id: Id,
  offset: number,
  limit: number,
  getAll = 1,
  callbackSuccess?: OnSuccess<PostRecord[] | undefined>,
  callbackError?: OnError,
) => ({
  type: types.GET_DATA_COURSE_POST_IN_GROUP_TOPIC,
  id,
  offset,
  limit,
  getAll,
  callbackSuccess,
  callbackError,
});
