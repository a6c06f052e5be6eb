// Asks for a code to prove a phone number with, and checks it. A screen that asks again hears of its
// last request alone.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {answered, refusalOf} from '@/api/envelope';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {getUserCourses} from '../courses/actions';
import {on, type Workers} from '../workers';
import {
  type CodeSent,
  REQUEST_OTP_TO_VERIFY_PHONE_NUMBER,
  type requestOtp,
  requestOtpError,
  requestOtpSuccess,
  VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES,
  type verifyPhoneNumber,
  verifyPhoneNumberError,
  verifyPhoneNumberSuccess,
  WRONG_CODE,
} from './actions';

/** What the device information lacks stays out of the request. */
function device() {
  const {osName, osVersion, version, deviceName} = Storage.deviceInfo;
  return {osName, osVersion, version, deviceName};
}

/**
 * What differs between asking for a code and checking one. `reasonOf` words a refusal only; a
 * thrown error reaches `callbackError` as it is.
 */
type Check = {
  step: 'otpV2' | 'phone';
  body: {phone: string; otp?: string};
  reasonOf: (refusal: ApiResponse) => string;
  callbackError: (reason: unknown) => void;
  failure: () => UnknownAction;
};

/** Returns the accepted answer, and nothing after a refusal or an error. */
function* check({step, body, reasonOf, callbackError, failure}: Check) {
  let reason: unknown;
  try {
    const address = getRequestUrl(url.verifyCourse, {partial: step});
    const answer: ApiResponse<CodeSent> = yield call(request, address, 'POST', {
      ...body,
      ...device(),
    });
    // Status 1 alone counts as accepted. Returning here skips the callback and the failure action
    // below, so a caller tells either success or failure, not both.
    if (answered(answer).status === 1) return answer;
    reason = reasonOf(answer);
  } catch (error) {
    reason = error;
  }
  // Stands outside the `try`, so that an error thrown by the screen's callback isn't caught and
  // told to it a second time.
  callbackError(reason);
  yield put(failure());
}

function* onRequestOtp(action: ReturnType<typeof requestOtp>) {
  const {phoneNumber, callbackSuccess, callbackError} = action;
  const answer = yield* check({
    step: 'otpV2',
    body: {phone: phoneNumber},
    reasonOf: refusalOf,
    callbackError,
    failure: requestOtpError,
  });
  // No answer means that `check` has told the screen and put the failure action already.
  if (!answer) return;
  callbackSuccess(answer.data);
  yield put(requestOtpSuccess());
}

function* onVerify(action: ReturnType<typeof verifyPhoneNumber>) {
  const {phoneNumber, otpCode, callbackSuccess, callbackError} = action;
  const answer = yield* check({
    step: 'phone',
    body: {phone: phoneNumber, otp: otpCode},
    // Each refusal becomes WRONG_CODE, whatever the service said, while a broken connection keeps
    // its own error.
    reasonOf: () => WRONG_CODE,
    callbackError,
    failure: verifyPhoneNumberError,
  });
  if (!answer) return;
  // An answer without data or without a count is taken as 0 waiting orders.
  const hasWaitingOrders = answer.data?.hasWaitingOrders ?? 0;
  callbackSuccess(hasWaitingOrders);
  yield put(verifyPhoneNumberSuccess());
  // With 2 orders waiting the screen hears 2 and the courses aren't asked for; with 0 they are,
  // after the success action.
  if (hasWaitingOrders === 0) yield put(getUserCourses());
}

export const phoneVerificationWorkers = {
  watchRequestOtpToVerifyPhoneNumber: on(REQUEST_OTP_TO_VERIFY_PHONE_NUMBER, onRequestOtp),
  watchVerifyPhoneNumberToActivateCourse: on(VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES, onVerify),
} satisfies Workers;
