// What users do with each other, and `userActions`: all that screens take bound to the store.

import {logTargetUserEvent} from '@/analytics/events';
import {type ApiResponse, get, getRequestUrl, post, url} from '@/api';
import {leaveLists, returnToLists} from '@/api/posts/hidden';
import {followUser as sendFollow} from '@/api/profiles/requests';
import type {Id, Sent} from '@/api/records';
import {sendOrRepeat} from '@/api/sendOrFind';
import {FIREBASE_LOG_EVENT} from '@/config/constants';
import {showToast} from '@/navigation';
import {Storage, type UserRecord} from '@/session/Storage';
import type {AppDispatch} from '..';
import {UPDATE_MY_PROFILE_ERROR, UPDATE_MY_PROFILE_SUCCESS} from '../app/types';
import * as postActions from '../posts/actions';
import {sendAsUser, tellFailure} from './asUser';

export const followUserSuccess = () => ({type: 'FOLLOW_USER_SUCCESS'});
export const followUserError = () => ({type: 'FOLLOW_USER_ERROR'});
export const blockUserSuccess = () => ({type: 'BLOCK_USER_SUCCESS'});
export const blockUserError = () => ({type: 'BLOCK_USER_ERROR'});
export const registerAdviceSuccess = () => ({type: 'REGISTER_ADVICE_SUCCESS'});
export const registerAdviceError = () => ({type: 'REGISTER_ADVICE_ERROR'});
/**
 * Copies the top level only: a later change to a field of the caller's profile doesn't reach the
 * payload, but nested objects are shared.
 */
export const loadDataSuccess = (profile: UserRecord) => ({
  type: UPDATE_MY_PROFILE_SUCCESS,
  payload: {...profile},
});
export const loadDataError = () => ({type: UPDATE_MY_PROFILE_ERROR});

/** The answer, or nothing when there was none. */
const answerOf = <Data>(call: Promise<ApiResponse<Data> | undefined>) =>
  call.catch(() => undefined);

/** Every answer but a plain refusal counts as accepted. */
const isTaken = (answer: ApiResponse | undefined) => !!answer && answer.status !== 0;

/** `isFollow` is 1 to follow and 0 to stop. */
export const followUser =
  (
    user: Sent<Pick<UserRecord, 'id' | 'name' | 'type'>>,
    isFollow: number,
    callback?: postActions.HasSucceeded,
  ) =>
  async (dispatch: AppDispatch) => {
    // A missing or unreadable id gives NaN, which becomes 0 here; '9' becomes 9. Anything not
    // above 0 is never sent and ends as a failure.
    const userId = Number(user?.id) || 0;
    // `answerOf` sits inside, so a rejected request reaches `sendAsUser` as an undefined answer
    // and not as a rejection.
    const answer =
      userId > 0 ? await sendAsUser(() => answerOf(sendFollow(userId, isFollow, post))) : undefined;
    const hasSucceeded = isTaken(answer);
    callback?.(hasSucceeded);
    if (hasSucceeded) {
      const {userFollow, userUnFollow} = FIREBASE_LOG_EVENT;
      // Any value of `isFollow` but 1 is logged as an unfollow.
      logTargetUserEvent(isFollow === 1 ? userFollow : userUnFollow, user);
    } else tellFailure(answer, 'Theo dõi thất bại');
    dispatch(hasSucceeded ? followUserSuccess() : followUserError());
  };

export const blockUser =
  (userId: Id, isBlock: number, callback?: postActions.HasSucceeded) =>
  async (dispatch: AppDispatch) => {
    // Done before the request, so the lists don't wait for the service. A failure undoes it below,
    // which needs exactly the same key, for example `user 9`.
    if (isBlock) leaveLists(`user ${userId}`);
    const address = getRequestUrl(`v1/${url.users}`, {parentId: userId, action: 'block'});
    // The request is passed as a function, because a promise that is already running couldn't be
    // started again. Its body names the wanted state and not a toggle.
    const answer = await sendAsUser(() =>
      answerOf(sendOrRepeat(() => post(address, {userId, isBlock}))),
    );
    const hasSucceeded = isTaken(answer);
    callback?.(hasSucceeded);
    if (hasSucceeded) showToast({message: 'Đã chặn người dùng này!'});
    else {
      returnToLists(`user ${userId}`);
      tellFailure(answer, 'Không thể chặn người dùng này!');
    }
    dispatch(hasSucceeded ? blockUserSuccess() : blockUserError());
  };

/** Reads the signed-in user's profile anew. */
export const loadProfileInfoData =
  (callbackSuccess?: (profile: UserRecord) => void, callbackError?: () => void) =>
  async (dispatch: AppDispatch) => {
    // Read when the thunk runs, not when it is created, so it is the user signed in at that
    // moment.
    const parts = {parentId: Storage.user?.id, partial: 'getUserProfile'};
    const answer = await answerOf(get<ApiResponse<UserRecord>>(getRequestUrl(url.users, parts)));
    // Stricter than `isTaken`: a status of 2 ends as an error here, like a missing answer.
    if (answer?.status !== 1) {
      callbackError?.();
      dispatch(loadDataError());
      return;
    }
    // A successful answer without data still counts as success, and both the callback and the
    // store get an empty profile.
    const profile = answer.data ?? {};
    callbackSuccess?.(profile);
    dispatch(loadDataSuccess(profile));
  };

/**
 * Takes no dispatch: the outcome shows only in the message, and in the callback when it succeeded.
 */
export const reportUserPost =
  (objectType: 'question' | 'comment', objectId: Id, note: string, callbackSuccess?: () => void) =>
  async () => {
    const answer = await answerOf(
      post(getRequestUrl(url.reports, null, {objectType, objectId, note})),
    );
    // No answer gives NaN, and NaN > 0 is false, so it counts as failed. A status of 2 passes.
    const hasSucceeded = Number(answer?.status) > 0;
    if (hasSucceeded) callbackSuccess?.();
    showToast({
      message: hasSucceeded ? 'Báo cáo vi phạm thành công!' : 'Báo cáo vi phạm thất bại!',
    });
  };

/**
 * What is sent of a gift. Callers may hand in objects with more fields.
 */
type Gift = {id: Id; name: string};

/** Asks to be called back about a product. */
export const registerAdvice =
  (
    ads: unknown,
    productId: Id,
    name: string,
    phone: Id,
    gifts?: Gift[] | null,
    callbackSuccess?: () => void,
    callbackError?: () => void,
  ) =>
  async (dispatch: AppDispatch) => {
    // An empty list makes the condition 0, and null or a missing list makes it undefined.
    // Spreading either adds nothing, so the body then has no `gifts` key at all. Each gift is
    // rebuilt from its two fields, which keeps others, such as a price, out of the request.
    const body = {
      ads,
      name,
      phone: String(phone),
      productId,
      ...(gifts?.length && {gifts: gifts.map(gift => ({id: gift.id, name: gift.name}))}),
    };
    const answer = await answerOf(
      post(getRequestUrl(url.users, {partial: url.registerAdvice}), body),
    );
    // Only 1 will do here. No message is shown either way, so the screen has to tell the user
    // through its callbacks.
    const hasSucceeded = answer?.status === 1;
    if (hasSucceeded) callbackSuccess?.();
    else callbackError?.();
    dispatch(hasSucceeded ? registerAdviceSuccess() : registerAdviceError());
  };

/**
 * The post actions are spread first, so a function listed here would win over one of the same name
 * there.
 */
export const userActions = {
  ...postActions,
  followUser,
  followUserSuccess,
  followUserError,
  blockUser,
  blockUserSuccess,
  blockUserError,
  loadProfileInfoData,
  loadDataSuccess,
  loadDataError,
  reportUserPost,
  registerAdvice,
  registerAdviceSuccess,
  registerAdviceError,
};

/** Bound to the store, the creators send what they make. */
export type UserActions = {
  /**
   * Keeps the parameters of each creator but hides its result, so screens can't rely on what a
   * call returns. `Parameters` accepts functions only, so whatever `userActions` takes in, the
   * post actions included, has to be one. A creator added there appears here by itself.
   */
  [Name in keyof typeof userActions]: (...args: Parameters<(typeof userActions)[Name]>) => unknown;
};
