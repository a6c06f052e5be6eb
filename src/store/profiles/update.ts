// Changes the record and the password of the signed-in user on the service.
import {getRequestUrl, put, url} from '@/api';
import {sendOrRepeat} from '@/api/sendOrFind';
import {onUserLeft} from '@/session/owner';
import {Storage, type UserRecord} from '@/session/Storage';
import type {AppDispatch} from '..';
import {UPDATE_MY_PROFILE_ERROR, UPDATE_MY_PROFILE_SUCCESS} from '../app/types';

type ProfileFields = {
  name?: string;
  phone?: string;
  about?: string;
  /** "YYYY-MM-DD". */
  birthDate?: string;
  /** The stored name of an uploaded photo. */
  avatar?: string;
};

function send(fields: ProfileFields) {
  const address = getRequestUrl(url.users, {parentId: Storage.user?.id, action: url.settings});
  const body = {name: Storage.user?.name, ...fields};
  return sendOrRepeat(() =>
    put<{status: number; data?: UserRecord; msg?: string}>(address, body),
  ).catch(() => undefined);
}

// Each change carries the name, so it waits until the one before has told which that is.
let latest: ReturnType<typeof send> = Promise.resolve(undefined);
onUserLeft(() => {
  latest = Promise.resolve(undefined);
});

/** `extra` is laid over the user in the store, for what the service doesn't send back. */
export const update =
  (
    fields: ProfileFields,
    onSuccess?: () => void,
    onError?: (message?: string) => void,
    extra: Partial<UserRecord> = {},
  ) =>
  async (dispatch: AppDispatch) => {
    latest = latest.then(() => send(fields));
    const answer = await latest;
    if (answer?.status === 1) {
      onSuccess?.();
      dispatch({type: UPDATE_MY_PROFILE_SUCCESS, payload: {...answer.data, ...extra}});
    } else {
      onError?.(answer?.msg);
      dispatch({type: UPDATE_MY_PROFILE_ERROR});
    }
  };

export const changePassword =
  (
    passwordCurrent: string,
    password: string,
    passwordConfirm: string,
    onSuccess?: () => void,
    onError?: (message?: string) => void,
  ) =>
  async (dispatch: AppDispatch) => {
    const body = {passwordCurrent, password, passwordConfirm};
    const answer = await put(getRequestUrl(url.updatePassword), body).catch(() => undefined);
    if (answer?.status === 1) {
      onSuccess?.();
      dispatch({type: 'CHANGE_PASSWORD_SUCCESS'});
    } else {
      onError?.(answer?.msg);
      dispatch({type: 'CHANGE_PASSWORD_ERROR'});
    }
  };
