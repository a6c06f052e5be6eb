// Sample props for the screens of sign-in and onboarding.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Pairs screens with props they can open with; `satisfies` checks each entry against that screen's
 * parameters yet keeps the exact keys, so the joined table can be checked for completeness.
 */
export const authSamples = {
  [Screens.LogIn]: {},
  [Screens.OtpAndPassword]: {phoneNumber: '0912345678', onBoardingVersion: 1},
  [Screens.PopUpAlertLoginFail]: {message: 'Mã xác thực không đúng, mẹ thử lại nhé!'},
  [Screens.ModalLoginSuccess]: {},
  [Screens.OnBoardingSelectCategories]: {},
  [Screens.OnBoardingSelectStatusV1]: {},
  [Screens.NewUserInfoUpdate]: {},
  [Screens.VerifyPhoneNumber]: {},
  [Screens.OnBoardingLandingPage]: {uri: '{origin}/cham-soc-thai-ky'},
} satisfies SampleTable;
