import {useRef, useState} from 'react';
import {Storage} from '@/session/Storage';
import {type LoginResult, login} from '@/store/app';
import {useLeavingLogin} from '../useLeavingLogin';
import {showTopToast} from './showTopToast';

type Secret = {authType: 'phone_otp'; otp: string} | {authType: 'phone_number'; password: string};

const isSame = (one: Secret, other: Secret) => JSON.stringify(one) === JSON.stringify(other);

type PhoneSignIn = {
  phone: string;
  onSuccess: (result: LoginResult) => void;
  onRefused: () => void;
};

/** Sends a code or a password together with the phone number. */
export function usePhoneSignIn({phone, onSuccess, onRefused}: PhoneSignIn) {
  const [isChecking, setChecking] = useState(false);
  const latest = useRef<Secret>(undefined);
  useLeavingLogin();

  function signIn(secret: Secret) {
    latest.current = secret;
    setChecking(true);
    const {osName, osVersion, version, deviceName} = Storage.deviceInfo;
    const {authType, ...typed} = secret;
    const user = {authType, phone: String(phone), ...typed, osName, osVersion, version, deviceName};
    const callbackError = (message?: string) => onError(secret, message);
    Storage.CentralStore.dispatch(login.request({user, callbackSuccess: onSuccess, callbackError}));
  }

  function onError(refused: Secret, message?: string) {
    const next = latest.current;
    // Only one request runs at a time, so a code that was corrected meanwhile has not been sent. It
    // can be once this callback is over.
    if (next && !isSame(next, refused)) return queueMicrotask(() => signIn(next));
    setChecking(false);
    showTopToast(message || 'Đăng nhập thất bại');
    onRefused();
  }

  return {isChecking, signIn};
}
