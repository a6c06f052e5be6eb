// Sends to the service what a parent says about her pregnancy and her children.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, type ImageUploadResult, uploadImage, url} from '@/api';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import {
  type Child,
  createNewChild,
  EDIT_INFO_BABY_ERROR,
  EDIT_INFO_BABY_SUCCESS,
  type Pregnancy,
  setPregnancyDueDate,
  UPLOAD_BABY_AVATAR,
  UPLOAD_BABY_AVATAR_ERROR,
  UPLOAD_BABY_AVATAR_SUCCESS,
  type uploadBabyAvatar,
} from './actions';

function* onCreateNewChild({payload}: ReturnType<typeof createNewChild.request>) {
  const {birthday, gender, ...callbacks} = payload;
  const address = getRequestUrl(url.assistance, {parentId: url.baby, partial: url.createBaby});
  yield* callService(() => request<ApiResponse<Child>>(address, 'POST', {birthday, gender}), {
    ...createNewChild,
    ...callbacks,
  });
}

function* onSetPregnancyDueDate({payload}: ReturnType<typeof setPregnancyDueDate.request>) {
  const {date, isDueDate = 0, isSave = 0, ...callbacks} = payload;
  const address = getRequestUrl(url.users, {parentId: Storage.user?.id, partial: url.dueDate});
  yield* callService(
    () => request<ApiResponse<Pregnancy>>(address, 'POST', {date, isDueDate, isSave}),
    {
      ...setPregnancyDueDate,
      ...callbacks,
    },
  );
}

const failed = (type: string, reason: unknown): UnknownAction =>
  Object(reason) === reason ? {...(reason as object), type} : {type};

/** Returns how it ended. The post composer waits for the photo, so its upload is told for itself. */
function* storeBabyAvatar({image, babyId}: ReturnType<typeof uploadBabyAvatar>) {
  let step = UPLOAD_BABY_AVATAR_ERROR;
  try {
    const result: ImageUploadResult | undefined = yield call(uploadImage, image);
    const name = result?.data?.image_name;
    if (!name) return failed(step, result);
    yield put({type: UPLOAD_BABY_AVATAR_SUCCESS, result, image});

    step = EDIT_INFO_BABY_ERROR;
    const address = getRequestUrl(url.assistance, {
      parentId: url.baby,
      subId: babyId,
      action: url.editInfoBaby,
    });
    const answer: ApiResponse<Child> = yield call(request, address, 'POST', {image: name});
    return answer.status === 1
      ? {type: EDIT_INFO_BABY_SUCCESS, children: [answer.data]}
      : failed(step, answer);
  } catch (reason) {
    return failed(step, reason);
  }
}

function* onUploadBabyAvatar(action: ReturnType<typeof uploadBabyAvatar>) {
  const ending: UnknownAction = yield* storeBabyAvatar(action);
  action.callback(ending.type === EDIT_INFO_BABY_SUCCESS);
  yield put(ending);
}

export const familyWorkers: Workers = {
  watchBabyAvatarChange: on(UPLOAD_BABY_AVATAR, onUploadBabyAvatar),
  watchCreateNewChildAssistant: on(createNewChild.request, onCreateNewChild),
  watchSetUpPregnancyDueDate: on(setPregnancyDueDate.request, onSetPregnancyDueDate),
};
