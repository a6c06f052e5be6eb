// Asks for a code to prove a phone number with, and checks it.
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {getUserCourses} from '../courses/actions';
import {callService} from '../serviceCall';
import {on} from '../workers';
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

function* onRequestOtp({phoneNumber, ...callbacks}: ReturnType<typeof requestOtp>) {
  const address = getRequestUrl(url.verifyCourse, {partial: 'otpV2'});
  const body = {phone: phoneNumber, ...device()};
  yield* callService<CodeSent>(() => request(address, 'POST', body), {
    ...callbacks,
    success: requestOtpSuccess,
    failure: requestOtpError,
  });
}

function* onVerify(action: ReturnType<typeof verifyPhoneNumber>) {
  const {phoneNumber, otpCode, callbackSuccess, callbackError} = action;
  let answer: ApiResponse<Pick<CodeSent, 'hasWaitingOrders'>>;
  try {
    answer = yield call(request, getRequestUrl(url.verifyCourse, {partial: 'phone'}), 'POST', {
      phone: phoneNumber,
      otp: otpCode,
      ...device(),
    });
  } catch (error) {
    callbackError(error);
    yield put(verifyPhoneNumberError());
    return;
  }
  if (answer.status !== 1) {
    callbackError(WRONG_CODE);
    yield put(verifyPhoneNumberError());
    return;
  }
  const hasWaitingOrders = answer.data?.hasWaitingOrders ?? 0;
  callbackSuccess(hasWaitingOrders);
  yield put(verifyPhoneNumberSuccess());
  if (hasWaitingOrders === 0) yield put(getUserCourses());
}

export const phoneVerificationWorkers = {
  watchRequestOtpToVerifyPhoneNumber: on(REQUEST_OTP_TO_VERIFY_PHONE_NUMBER, onRequestOtp),
  watchVerifyPhoneNumberToActivateCourse: on(VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES, onVerify),
};
