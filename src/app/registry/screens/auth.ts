// The screens of sign-in and onboarding.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const authScreens = {
  [Screens.LogIn]: () => import('@/screens/Auth').then(({Login}) => Login),
  [Screens.OtpAndPassword]: () =>
    import('@/screens/Auth').then(({OtpAndPassword}) => OtpAndPassword),
  [Screens.PopUpAlertLoginFail]: () =>
    import('@/screens/Auth').then(({PopUpAlertLoginFail}) => PopUpAlertLoginFail),
  [Screens.ModalLoginSuccess]: () =>
    import('@/screens/Auth').then(({ModalLoginSuccess}) => ModalLoginSuccess),
  [Screens.OnBoardingSelectCategories]: () =>
    import('@/screens/OnBoarding').then(screens => screens.OnBoardingSelectCategories),
  [Screens.OnBoardingSelectStatusV1]: () =>
    import('@/screens/OnBoarding').then(screens => screens.OnBoardingSelectStatus),
  [Screens.NewUserInfoUpdate]: () =>
    import('@/screens/OnBoarding/NewUserInfoUpdate/NewUserInfoUpdate').then(
      ({NewUserInfoUpdate}) => NewUserInfoUpdate,
    ),
  [Screens.VerifyPhoneNumber]: () =>
    import('@/screens/OnBoarding/VerifyPhoneNumber/VerifyPhoneNumber').then(
      ({VerifyPhoneNumber}) => VerifyPhoneNumber,
    ),
  [Screens.OnBoardingLandingPage]: () =>
    import('@/screens/OnBoarding/LandingPage/OnBoardingLandingPage').then(
      ({OnBoardingLandingPage}) => OnBoardingLandingPage,
    ),
} satisfies ScreenTable;
