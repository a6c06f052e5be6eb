// Asks the service to send a one-time code, behind a challenge where the configuration wants one.
import {useRef} from 'react';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import type {RemoteConfig} from '@/config/remoteConfigDefaults';
import {whileBusy} from '@/navigation';
import {Recaptcha, type RecaptchaHandle} from '@/platform/recaptcha';

export const CODE_NOT_SENT = 'Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau!';

/** A missing token goes out as the text "undefined". */
const createLoginOTP = (query: {phone: string; reCaptchaToken: string | undefined}) =>
  request<ApiResponse>(getRequestUrl(url.loginOtp, null, query));

type CodeRequest = {
  phone: string;
  recaptcha?: RemoteConfig['loginScreenConfig']['recaptcha'];
  /** Hears nothing when the service could not be reached. */
  onAnswer: (answer?: ApiResponse) => void;
};

/** `challenge` has to be drawn somewhere in the screen. */
export function useCodeRequest({phone, recaptcha, onAnswer}: CodeRequest) {
  const widget = useRef<RecaptchaHandle>(null);
  const isOpen = useIsOpen();
  /** The number to which a code is on its way. */
  const asked = useRef<string>(undefined);
  const hasChallenge = Boolean(recaptcha?.enable);
  // She may have corrected the number meanwhile, or left.
  const tell = useLatestCallback((askedPhone: string, answer?: ApiResponse) => {
    if (askedPhone === phone && isOpen()) onAnswer(answer);
  });

  async function send(reCaptchaToken?: string) {
    if (asked.current === phone) return;
    asked.current = phone;
    const answer = await whileBusy(() =>
      createLoginOTP({phone, reCaptchaToken}).catch(() => undefined),
    );
    if (asked.current === phone) asked.current = undefined;
    tell(phone, answer);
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
