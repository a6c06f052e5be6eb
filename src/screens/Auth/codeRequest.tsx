// Asks the service to send a one-time code, behind a challenge where the configuration wants one.
import {useRef} from 'react';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import type {RemoteConfig} from '@/config/remoteConfigDefaults';
import {Navigation, showLoading} from '@/navigation';
import {Recaptcha, type RecaptchaHandle} from '@/platform/recaptcha';

export type RecaptchaConfig = RemoteConfig['loginScreenConfig']['recaptcha'];

/** A missing token goes out as the text "undefined". */
export const createLoginOTP = (query: {phone: string; reCaptchaToken?: string}) =>
  request<ApiResponse>(
    getRequestUrl(url.loginOtp, null, {phone: query.phone, reCaptchaToken: query.reCaptchaToken}),
  );

/** Resolves when the busy box is gone again, with nothing when the service could not be reached. */
async function requestBehindBusyBox(phone: string, reCaptchaToken?: string) {
  const busyBox = showLoading();
  const answer = await createLoginOTP({phone, reCaptchaToken}).catch(() => undefined);
  await busyBox.then(Navigation.dismissModal).catch(() => {});
  return answer;
}

type CodeRequest = {
  phone: string;
  recaptcha?: RecaptchaConfig;
  onAnswer: (answer?: ApiResponse) => void;
};

/** `challenge` has to be drawn somewhere in the screen. */
export function useCodeRequest({phone, recaptcha, onAnswer}: CodeRequest) {
  const widget = useRef<RecaptchaHandle>(null);
  const isAsking = useRef(false);
  const hasChallenge = Boolean(recaptcha?.enable);

  async function send(reCaptchaToken?: string) {
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = await requestBehindBusyBox(phone, reCaptchaToken);
    isAsking.current = false;
    onAnswer(answer);
  }

  return {
    hasChallenge,
    requestCode: () => (hasChallenge ? widget.current?.open() : send()),
    challenge: recaptcha?.enable ? (
      <Recaptcha
        ref={widget}
        siteKey={recaptcha.siteKey}
        baseUrl={recaptcha.baseUrl}
        language="vi"
        onVerify={send}
      />
    ) : null,
  };
}
