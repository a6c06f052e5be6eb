// Action creators of the session: signing in and up, and the end of a session.
import {createAction} from '@reduxjs/toolkit';
import type {AuthType, UserRecord} from '@/session/Storage';
import {asyncAction} from '../actions';
import * as types from './types';

/** What a call reports back to the screen that asked for it. */
type Callbacks<Result> = {
  callbackSuccess: (result: Result) => void;
  callbackError: (message?: string) => void;
};

export type LoginResult = {
  user: UserRecord;
  token: string;
  newUser?: boolean;
  isStudent?: boolean;
  groups?: unknown[];
  hasWaitingOrders?: boolean;
  hasOnDeliveryOrders?: boolean;
  authType: AuthType;
};

/** `user` is the sign-in record that goes to the service; its fields depend on the account kind. */
export type LoginRequest = {
  user: {authType: AuthType} & Record<string, unknown>;
} & Callbacks<LoginResult>;

export const login = asyncAction<LoginRequest, LoginResult>(
  types.REQUEST_LOGIN,
  types.LOGIN_SUCCESS,
  types.LOGIN_FAILURE,
);

/** Who leaves the sign-in before it is answered stays a guest: a later answer doesn't count. */
export const leaveLogin = createAction('APP/LOGIN_LEFT');

export const signup = asyncAction<
  {user: Record<string, unknown>} & Partial<Callbacks<LoginResult>>
>(types.REQUEST_SIGNUP, types.REQUEST_SIGNUP_SUCCESS, types.REQUEST_SIGNUP_FAILURE);

export const checkUserExist = asyncAction<{phone: string} & Callbacks<unknown>>(
  types.CHECK_USER_EXIST,
  types.CHECK_USER_EXIST_SUCCESS,
  types.CHECK_USER_EXIST_ERROR,
);

export const verifyOTP = asyncAction<{
  otp: string;
  phone: string;
  callback: (verified: boolean) => void;
}>(types.VERIFY_OTP, types.VERIFY_OTP_SUCCESS, types.VERIFY_OTP_ERROR);

/** Empties every slice that belongs to the user. */
export const logoutSuccess = createAction(types.LOGOUT_SUCCESS);
