// Who is signed in, and with which token. The session record follows its changes.
import {createReducer, type UnknownAction} from '@reduxjs/toolkit';
import {type AuthType, Storage, type UserRecord} from '@/session/Storage';
import {USER_FOLLOW_TOPIC_SUCCESS} from '../posts/actionTypes';
import {login, logoutSuccess} from './actions';
import * as types from './types';

export type AppState = {user: UserRecord; isLogin: boolean; accessToken: string};

const signedOut: AppState = {user: {}, isLogin: false, accessToken: ''};

// These older actions carry their result beside the type, not in a payload.
type WithData<Data> = UnknownAction & {data: Data};
type SignedIn = WithData<{user: UserRecord; authType: AuthType; token: string}>;

const isOneOf =
  <Action extends UnknownAction>(...known: string[]) =>
  (action: UnknownAction): action is Action =>
    known.includes(action.type);

const isSignedIn = isOneOf<SignedIn>(
  types.LOGIN_PHONE_NUMBER_SUCCESS,
  types.LOG_IN_APPLE_SUCCESS,
  types.LOGIN_GOOGLE_SUCCESS,
  types.LOGIN_FACEBOOK_SUCCESS,
);
const isUserUpdated = isOneOf<WithData<UserRecord>>(types.UPDATE_USER_SUCCESS);
const isProfileUpdated = isOneOf<UnknownAction & {payload: UserRecord}>(
  types.UPDATE_MY_PROFILE_SUCCESS,
);
const isTopicFollowed = isOneOf<UnknownAction & {payload: {data?: {numberFollowTopic?: number}}}>(
  USER_FOLLOW_TOPIC_SUCCESS,
);

export const app = createReducer(signedOut, builder => {
  builder
    .addCase(login.success, (_state, {payload}) => {
      const {user, authType, newUser, isStudent, groups, token} = payload;
      return {
        user: {...user, authType, newUser, isStudent, groups},
        accessToken: token,
        isLogin: true,
      };
    })
    .addCase(logoutSuccess, () => {
      Storage.accessToken = '';
      Storage.user = {};
      Storage.isLogin = false;
    })
    .addMatcher(isSignedIn, (_state, {data}) => ({
      user: {...data.user, authType: data.authType},
      accessToken: data.token,
      isLogin: true,
    }))
    .addMatcher(isUserUpdated, (state, {data}) => {
      Storage.user = data;
      return {...state, user: data};
    })
    .addMatcher(isProfileUpdated, (state, {payload}) => {
      Storage.user = {...Storage.user, ...payload};
      return {...state, user: {...state.user, ...payload}};
    })
    .addMatcher(isTopicFollowed, (state, {payload}) => {
      const {statistic} = state.user;
      if (statistic) statistic.numberFollowTopic = payload.data?.numberFollowTopic ?? 0;
    });
});
