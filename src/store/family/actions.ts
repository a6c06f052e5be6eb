// Actions that fill and empty the assistants of the signed-in parent.
import {createAction} from '@reduxjs/toolkit';
import type {PickedPhoto} from '@/platform/photoPicker';
import type {UserRecord} from '@/session/Storage';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';

export type Child = NonNullable<UserRecord['babies']>[number];
export type Pregnancy = NonNullable<UserRecord['userPregnancy']>;

type UserAssistantFields = {pregnant?: Pregnancy; children?: Child[]; posts?: unknown[]};

export const UPDATE_USER_ASSISTANT = 'USER-ASSISTANT/UPDATE_USER_ASSISTANT';

/** The fields stand on the action itself, not in a payload. */
export const updateUserAssistant = (fields: UserAssistantFields) => ({
  ...fields,
  type: UPDATE_USER_ASSISTANT as typeof UPDATE_USER_ASSISTANT,
});
export type UpdateUserAssistant = ReturnType<typeof updateUserAssistant>;

export const purgeUserAssistant = createAction('USER-ASSISTANT/PURGE_USER_ASSISTANT');
export const setDefaultPersistAssistant = createAction('SET_DEFAULT_DATA_PERSIST_ASSISTANT');

/** Dates are "DD-MM-YYYY". A `gender` of 1 is a boy, 2 a girl. */
export const createNewChild = asyncAction<
  {birthday: string; gender: number} & Callbacks<Child | undefined>,
  Child | undefined
>(
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD',
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD_SUCCESS',
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD_ERROR',
);

export const setPregnancyDueDate = asyncAction<
  {date: string; isDueDate?: number; isSave?: number} & Callbacks<Pregnancy | undefined>,
  Pregnancy | undefined
>(
  'PREGNANT-ASSISTANT/SET_DUE_DATE',
  'PREGNANT-ASSISTANT/SET_DUE_DATE_SUCCESS',
  'PREGNANT-ASSISTANT/SET_DUE_DATE_ERROR',
);

export const UPLOAD_BABY_AVATAR = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR';
export const UPLOAD_BABY_AVATAR_SUCCESS = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR_SUCCESS';
export const UPLOAD_BABY_AVATAR_ERROR = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR_ERROR';
export const EDIT_INFO_BABY_SUCCESS = 'ASSISTANT_NEWBORN/EDIT_INFO_BABY_SUCCESS';
export const EDIT_INFO_BABY_ERROR = 'ASSISTANT_NEWBORN/EDIT_INFO_BABY_ERROR';

/** The callback hears whether the photo is now the child's. The fields stand on the action itself. */
export const uploadBabyAvatar = (
  image: PickedPhoto,
  babyId: number,
  callback: (isStored: boolean) => void,
) => ({type: UPLOAD_BABY_AVATAR, image, babyId, callback});
