// Action creators of the phone check that brings the courses of earlier orders to the account. Their
// fields stand beside the type, not in a payload.
import type {Callbacks} from '../serviceCall';

export const REQUEST_OTP_TO_VERIFY_PHONE_NUMBER = 'USER/REQUEST_OTP_TO_VERIFY_PHONE_NUMBER';
export const VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES =
  'USER/VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES';

/** 1 while orders still wait for another number to be checked. */
type WaitingOrders = 0 | 1;

export type CodeSent = {
  /** This account has proved the number before: no code is needed. */
  phoneVerified?: boolean;
  hasWaitingOrders?: WaitingOrders;
};
type SentCallbacks = Required<Callbacks<CodeSent | undefined>>;
type VerifiedCallbacks = Required<Callbacks<WaitingOrders>>;

export const requestOtp = (
  phoneNumber: string,
  callbackSuccess: SentCallbacks['callbackSuccess'],
  callbackError: SentCallbacks['callbackError'],
) => ({type: REQUEST_OTP_TO_VERIFY_PHONE_NUMBER, phoneNumber, callbackSuccess, callbackError});
export const requestOtpSuccess = () => ({type: `${REQUEST_OTP_TO_VERIFY_PHONE_NUMBER}_SUCCESS`});
export const requestOtpError = () => ({type: `${REQUEST_OTP_TO_VERIFY_PHONE_NUMBER}_ERROR`});

export const verifyPhoneNumber = (
  phoneNumber: string,
  otpCode: string,
  callbackSuccess: VerifiedCallbacks['callbackSuccess'],
  callbackError: VerifiedCallbacks['callbackError'],
) => ({
  type: VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES,
  phoneNumber,
  otpCode,
  callbackSuccess,
  callbackError,
});
export const verifyPhoneNumberSuccess = () => ({
  type: `${VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES}_SUCCESS`,
});
export const verifyPhoneNumberError = () => ({
  type: `${VERIFY_PHONE_NUMBER_TO_ACTIVATE_COURSES}_ERROR`,
});

/** What the screen hears when the service refuses a code. */
export const WRONG_CODE = 'status = 0';
