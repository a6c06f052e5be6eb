// Sends to the service what a parent says about her pregnancy and her children, and reads for the
// newborn assistant.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, type ImageUploadResult, uploadImage} from '@/api';
import type {ChildRecord} from '@/api/family/records';
import {
  fetchBaby,
  fetchChildren,
  fetchNewbornKnowledge,
  fetchNewbornTopics,
  sendChildEdit,
  sendChildRemoval,
  sendDueDate,
  sendNewChild,
  sendPregnancyDeletion,
} from '@/api/family/requests';
import {listOf} from '@/api/records';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {ask, callService, failureOf, type Outcome, reasonOf} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as family from './actions';
import {refreshBaby, refreshChildren, refreshFeedCourse} from './refreshes';

/** The action carries the fields of the answer or error, which can't change its type. */
const failed = (type: string, cause: unknown): UnknownAction =>
  Object(cause) === cause ? {...(cause as object), type} : {type};

/**
 * The two flags and the date go to the service, and what is left of the payload goes to
 * callService as callbacks. callService also takes the request, success and failure creators of
 * the action from the same object, so it can report the outcome by itself.
 */
function* onSetPregnancyDueDate({payload}: ReturnType<typeof family.setPregnancyDueDate.request>) {
  // The defaults stand in for a flag that is missing or undefined; a null would pass through as it
  // is.
  const {date, isDueDate = 0, isSave = 0, ...callbacks} = payload;
  const answer = yield* callService(() => sendDueDate({date, isDueDate, isSave}), {
    ...family.setPregnancyDueDate,
    ...callbacks,
  });
  // callService gives back a falsy value when the service did not accept, so the course of the
  // feed is read again only after a change that took place.
  if (answer) yield call(refreshFeedCourse, COURSE_TYPE.pregnancyPractice);
}

function* onDeletePregnancyInfo({payload}: ReturnType<typeof family.deletePregnancyInfo.request>) {
  // The payload holds nothing but callbacks here, so it is spread whole over the action creators.
  const answer = yield* callService(sendPregnancyDeletion, {
    ...family.deletePregnancyInfo,
    ...payload,
  });
  if (answer) yield call(refreshFeedCourse, COURSE_TYPE.pregnancyPractice);
}

/**
 * Works with ask instead of callService because the order matters: first the screen's callback,
 * then the record into the store, then the two refreshes, and only then the success action.
 */
function* onCreateNewChild({payload}: ReturnType<typeof family.createNewChild.request>) {
  const {birthday, gender, callbackSuccess, callbackError} = payload;
  const outcome: Outcome<ChildRecord> = yield ask(
    () => sendNewChild({birthday, gender}),
    result =>
      result.type === 'accepted'
        ? callbackSuccess?.(result.answer.data ?? {})
        : callbackError?.(reasonOf(result)),
  );
  // A refusal or error ends the work here, so neither the store nor the course is touched for a
  // child that was not created.
  if (outcome.type !== 'accepted') {
    yield put(family.createNewChild.failure(failureOf(outcome)));
    return;
  }
  yield put(family.editInfoBabySuccess({children: [outcome.answer.data]}));
  // Each call waits until its refresh has returned. Whoever reacts to the success action below
  // therefore finds that both refreshes have run; the refresh of the course comes after it and
  // holds nobody up.
  yield call(refreshChildren);
  yield call(refreshBaby);
  yield put(family.createNewChild.success(outcome.answer.data ?? {}));
  yield call(refreshFeedCourse, COURSE_TYPE.earlyChildhood);
}

/**
 * Follows the same path as the creation of a child, but the error callback is told no reason, and
 * the reason travels only in the failure action.
 */
function* onEditInfoBaby(action: ReturnType<typeof family.editInfoBaby>) {
  const {babyId, editInfo, callbackSuccess, callbackError} = action;
  const outcome: Outcome<ChildRecord> = yield ask(
    () => sendChildEdit(babyId, editInfo),
    result =>
      result.type === 'accepted' ? callbackSuccess?.(result.answer.data) : callbackError?.(),
  );
  if (outcome.type !== 'accepted') {
    // The fields of the failure are spread into the action itself, not put under a payload, and
    // the type is written last so that a field called type can't replace it.
    yield put(failed(family.EDIT_INFO_BABY_ERROR, failureOf(outcome)));
    return;
  }
  yield put(family.editInfoBabySuccess({children: [outcome.answer.data]}));
  yield call(refreshBaby);
  yield call(refreshFeedCourse, COURSE_TYPE.earlyChildhood);
}

/**
 * The callback gets the answer through listOf, while the success action carries it as it came. The
 * failure action has a type and no reason.
 */
function* onGetListChild({callbackSuccess, callbackError}: ReturnType<typeof family.getListChild>) {
  yield* callService(fetchChildren, {
    callbackSuccess: children => callbackSuccess?.(listOf(children)),
    callbackError,
    success: children => family.getListChildSuccess({children}),
    failure: () => ({type: family.GET_LIST_CHILD_ERROR}),
  });
}

/**
 * What is left of the action includes its own type as well as the callbacks. success and failure
 * are written after the spread, so nothing the action carries can take their place.
 */
function* onRemoveChild({babyId, ...callbacks}: ReturnType<typeof family.removeChild>) {
  yield* callService(() => sendChildRemoval(babyId), {
    ...callbacks,
    // The id comes from the request, not from the answer, so the reducer learns which child to
    // drop whatever the service sends back.
    success: () => family.removeChildSuccess({babyId}),
    failure: () => ({type: family.REMOVE_CHILD_ERROR}),
  });
}

function* onGetListTopic({callbackSuccess, callbackError}: ReturnType<typeof family.getListTopic>) {
  yield* callService(fetchNewbornTopics, {
    callbackSuccess: topics => callbackSuccess?.(listOf(topics)),
    callbackError,
    success: topics => family.getListTopicSuccess({data: listOf(topics)}),
    failure: () => ({type: family.GET_LIST_TOPIC_NEWBORN_ERROR}),
  });
}

/**
 * With saveToStore the success action of callService is the one that stores the posts, and the
 * plain success follows at the end. Without it the plain success is all that is put, and the posts
 * reach only the callback.
 */
function* onGetKnowledge(action: ReturnType<typeof family.fetchPostsKnowledge>) {
  const {topicId, saveToStore, callbackSuccess, callbackError} = action;
  const read = {type: family.GET_LIST_KNOWLEDGE_SUCCESS};
  const answer = yield* callService(() => fetchNewbornKnowledge(topicId), {
    callbackSuccess: posts => callbackSuccess?.(listOf(posts)),
    callbackError,
    success: posts =>
      saveToStore ? family.saveNewbornKnowledge({knowledge: listOf(posts)}) : read,
    failure: () => ({type: family.GET_LIST_KNOWLEDGE_ERROR}),
  });
  // Needed only when the posts were stored, since otherwise callService has put this action
  // already. Either way it comes once, after the posts are in the store.
  if (answer && saveToStore) yield put(read);
}

/**
 * A read with an id serves the callback alone and leaves the stored baby as it is. A read without
 * one also saves the baby, provided the access token is still the one the read began with.
 */
function* onGetInfoBaby({
  id,
  callbackSuccess,
  callbackError,
}: ReturnType<typeof family.getInfoBaby>) {
  // Copied before the request goes out. The success function runs when the answer is there, and by
  // then Storage may hold another token; without this copy there would be nothing to compare it
  // with.
  const {accessToken} = Storage;
  yield* callService(() => fetchBaby(id), {
    callbackSuccess: baby => callbackSuccess?.(baby ?? {}),
    callbackError,
    success: baby =>
      // A slow answer for a guest says nothing of her who has signed in since.
      id || accessToken !== Storage.accessToken
        ? {type: family.GET_INFO_BABY_SUCCESS}
        : family.saveInfoBaby({data: baby ?? {}}),
    failure: () => ({type: family.GET_INFO_BABY_ERROR}),
  });
}

/** Returns how it ended. A photo that has become the child's is told for itself: it is published too. */
function* storeBabyAvatar({image, babyId}: ReturnType<typeof family.uploadBabyAvatar>) {
  // Names the error type for the stage that is under way, so that the early returns and the catch
  // below report the right one without knowing where they were reached from.
  let step = family.UPLOAD_BABY_AVATAR_ERROR;
  try {
    const result: ImageUploadResult | undefined = yield call(uploadImage, image);
    const name = result?.data?.image_name;
    // An upload that answers without a file name counts as failed, even though nothing was thrown,
    // and the child is not edited.
    if (!name) return failed(step, result);

    // Has to change before the call: if sendChildEdit throws, the catch must report a failed edit,
    // not a failed upload.
    step = family.EDIT_INFO_BABY_ERROR;
    const answer: ApiResponse<ChildRecord> | undefined = yield call(sendChildEdit, babyId, {
      image: name,
    });
    // Only the number 1 is taken as success, so a missing answer ends here too.
    if (answer?.status !== 1) return failed(step, answer);
    // Put only once the child has the new image. An upload whose edit fails is never announced as
    // a success.
    yield put({type: family.UPLOAD_BABY_AVATAR_SUCCESS, result, image});
    // Returned, not put, so that the caller can run the callback before the store changes.
    return family.editInfoBabySuccess({children: [answer.data]});
  } catch (reason) {
    return failed(step, reason);
  }
}

function* onUploadBabyAvatar(action: ReturnType<typeof family.uploadBabyAvatar>) {
  const ending: UnknownAction = yield* storeBabyAvatar(action);
  // Tells the screen true or false by the type of the ending: only the edited child counts as
  // success, both kinds of error give false. The ending is put afterwards, so the callback still
  // sees the former state.
  action.callback?.(ending.type === family.editInfoBabySuccess.type);
  yield put(ending);
}

/**
 * Ties each action to its worker. satisfies checks the table against Workers but keeps the exact
 * keys in its type.
 */
export const familyWorkers = {
  watchCreateNewChildAssistant: on(family.createNewChild.request, onCreateNewChild),
  watchGetListChild: on(family.GET_LIST_CHILD, onGetListChild),
  watchEditInfoBaby: on(family.EDIT_INFO_BABY, onEditInfoBaby),
  watchRemoveBaby: on(family.REMOVE_CHILD, onRemoveChild),
  watchGetListTopicNewBorn: on(family.GET_LIST_TOPIC_NEWBORN, onGetListTopic),
  watchGetListKnowLedge: on(family.GET_LIST_KNOWLEDGE, onGetKnowledge),
  watchBabyAvatarChange: on(family.UPLOAD_BABY_AVATAR, onUploadBabyAvatar),
  watchGetInFoBaby: on(family.GET_INFO_BABY, onGetInfoBaby),
  watchSetUpPregnancyDueDate: on(family.setPregnancyDueDate.request, onSetPregnancyDueDate),
  watchDeletePregnancyInfo: on(family.deletePregnancyInfo.request, onDeletePregnancyInfo),
} satisfies Workers;
