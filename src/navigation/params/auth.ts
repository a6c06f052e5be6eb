// The props of the screens of sign-in and onboarding.
import type {Id} from '@/api/records';
import type {RemoteConfig} from '@/config/remoteConfigDefaults';
import type {Screens} from '../Screens';
import type {NoParams, WebPage} from './shared';

export type AuthParams = {
  [Screens.LogIn]: NoParams;
  [Screens.NewUserInfoUpdate]: NoParams;
  [Screens.VerifyPhoneNumber]: NoParams;
  [Screens.OnBoardingSelectCategories]: NoParams;
  [Screens.OtpAndPassword]: {
    phoneNumber: string;
    messageOTPSendToZaloOrPhone?: string;
    onBoardingVersion: number;
    recaptcha?: RemoteConfig['loginScreenConfig']['recaptcha'];
  };
  [Screens.PopUpAlertLoginFail]: {message: string};
  [Screens.ModalLoginSuccess]: {type?: string};
  [Screens.OnBoardingLandingPage]: Partial<WebPage> & {courseId?: Id; courseType?: number};
  /** `focus` is the stage that is chosen at first, a value of USER_BEARING_STATUS. */
  [Screens.OnBoardingSelectStatusV1]: {focus?: number};
};
