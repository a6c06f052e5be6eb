// Loads what students ask in a course, and the experts who answer.
import {getRequestUrl, url} from '@/api';
import type {CourseExperts, QnAExtraData, QnAPage} from '@/api/courses/records';
import type {CommentRecord, PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {on, type Workers} from '../../workers';
import * as actions from '../actions';
import {types} from '../actionTypes';
import {callCourses, read, readTogether, refuseWithoutCourse, withData} from './calls';

const COMMENTS_A_PAGE = 10;

/**
 * The type of the object is the root of the address and its id the parent, so one function serves
 * whatever kind of object the request names. Both loaders below use it.
 */
const pageAddress = ({objectType, objectId, limit, offset}: actions.QnARequest) =>
  getRequestUrl(objectType, {parentId: objectId, action: 'q_a'}, {limit, offset});

/**
 * The payload is spread last, which hands its callbacks on under their own names. The same payload
 * also supplies the address.
 */
function* onGetQuestions({payload}: ReturnType<typeof actions.getCourseCommentaryPosts.request>) {
  yield* callCourses(() => read<QnAPage>(pageAddress(payload)), {
    ...actions.getCourseCommentaryPosts,
    ...payload,
  });
}

function* onGetInfo({payload}: ReturnType<typeof actions.getCourseCommentaryInfo.request>) {
  const addresses = [
    getRequestUrl(url.commentaryExtraData, {partial: payload.objectType, subId: payload.objectId}),
    pageAddress(payload),
  ];
  // Takes the parts in the order of the addresses: the extra data first, the page of questions
  // second. Swapping one list without the other would mix them up.
  const gather = (extraData?: QnAExtraData, page?: QnAPage) => ({
    extraData: extraData ?? null,
    posts: page ?? null,
  });
  yield* callCourses(() => readTogether(addresses, gather), {
    ...actions.getCourseCommentaryInfo,
    callbackSuccess: both => both && payload.callbackSuccess?.(both.extraData, both.posts),
    callbackError: payload.callbackError,
  });
}

function* onGetExperts({payload}: ReturnType<typeof actions.getCourseExperts.request>) {
  const {courseId, callbackSuccess, callbackError} = payload;
  const results = actions.getCourseExperts;
  // A missing id, or 0, ends here with the failure action and the error callback, before an
  // address is built.
  if (!courseId) return yield* refuseWithoutCourse(results.failure, callbackError);
  const address = getRequestUrl(url.courses, {parentId: courseId, action: url.experts});
  // The experts lie one level down in the data. They are unwrapped before callCourses sees them,
  // so the action and the callback get the same value, or null if the field is missing.
  const send = () =>
    withData(read<{experts?: CourseExperts}>(address), data => data?.experts ?? null);
  yield* callCourses<CourseExperts | null>(send, {
    ...results,
    callbackSuccess: experts => callbackSuccess?.(experts ?? null),
    callbackError,
  });
}

function* onGetForTeacher({payload}: ReturnType<typeof actions.getCourseQnAForTeacher.request>) {
  const address = getRequestUrl(url.doctors, {partial: payload.queryString});
  yield* callCourses(() => read<PostRecord[]>(address), {
    ...actions.getCourseQnAForTeacher,
    callbackSuccess: payload.callbackSuccess,
    // The wrapper drops whatever callCourses passes on, so the sender's callback runs without a
    // reason.
    callbackError: () => payload.callbackError?.(),
  });
}

/**
 * This action has no request, success and failure set of its own, so the success action is put
 * together by hand. Both it and the callback get the comments through listOf. Without an offset
 * the first page is read, as in posts/4/comments?offset=0&limit=10.
 */
function* onGetLessonComments({payload}: ReturnType<typeof actions.getPostLessonComments>) {
  const {postId, offset = 0, callback} = payload;
  const parts = {parentId: postId, action: url.comments};
  const address = getRequestUrl(url.post, parts, {offset, limit: COMMENTS_A_PAGE});
  yield* callCourses(() => read<CommentRecord[]>(address), {
    success: comments => ({
      type: types.GET_POST_LESSON_COMMENTS_SUCCESS,
      payload: {comments: listOf(comments)},
    }),
    callbackSuccess: comments => callback?.(listOf(comments)),
  });
}

/**
 * Unlike its neighbours, this action carries its fields directly and not in a payload.
 */
function* onGetPostsOfGroup(action: ReturnType<typeof actions.getCoursePostInGroupTopic>) {
  const {id, offset, limit, getAll} = action;
  const address = getRequestUrl(
    url.clubs,
    {parentId: id, action: url.post},
    {offset, limit, getAll},
  );
  // The spread brings the sender's callbacks along. The success action stands after it, so no
  // field of the action can replace it, and it carries no posts: those go to the callback alone.
  yield* callCourses(() => read<PostRecord[]>(address), {
    ...action,
    success: () => ({type: types.GET_DATA_COURSE_POST_IN_GROUP_TOPIC_SUCCESS}),
  });
}

/**
 * The last entry listens for a type string, the others for action creators, because its action has
 * no request creator.
 */
export const questionWorkers = {
  watchGetCourseCommentaryPosts: on(actions.getCourseCommentaryPosts.request, onGetQuestions),
  watchGetCourseCommentaryInfo: on(actions.getCourseCommentaryInfo.request, onGetInfo),
  watchGetCourseExpertsData: on(actions.getCourseExperts.request, onGetExperts),
  watchGetCourseQnAForTeacher: on(actions.getCourseQnAForTeacher.request, onGetForTeacher),
  watchFetchPostLessonComments: on(actions.getPostLessonComments, onGetLessonComments),
  watchGetCoursePostInGroupTopic: on(types.GET_DATA_COURSE_POST_IN_GROUP_TOPIC, onGetPostsOfGroup),
} satisfies Workers;
