// Asks the service to send a one-time code to a phone.
import {createAction} from '@reduxjs/toolkit';
import {getRequestUrl, post, url} from '@/api';
import {showToast} from '@/navigation';
import type {AppDispatch} from '..';

const requestOtpSuccess = createAction('REQUEST_OTP_SUCCESS');
const requestOtpError = createAction('REQUEST_OTP_ERROR');

const isSent = (phone: string): Promise<boolean> =>
  post(getRequestUrl(url.otp), {phone}).then(
    answer => answer?.status === 1,
    () => false,
  );

export const requestOtp =
  (phone: string, callback?: (sent: boolean) => void) => async (dispatch: AppDispatch) => {
    const sent = await isSent(phone);
    callback?.(sent);
    if (!sent) {
      showToast({
        message: 'Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau',
        position: 'center',
      });
    }
    dispatch(sent ? requestOtpSuccess() : requestOtpError());
  };
