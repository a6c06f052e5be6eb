// The screens of sign-in and onboarding.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Maps sign-in and onboarding ids to loaders of two kinds. The sign-in group uses `require` and
 * gets its component at once; the onboarding group uses `import()` and gets a promise of it.
 * `satisfies` checks the table without widening its keys.
 */
export const authScreens = {
  // The first screen and what follows it come with the application itself.
  [Screens.LogIn]: () => require('@/screens/Auth').Login,
  [Screens.OtpAndPassword]: () => require('@/screens/Auth').OtpAndPassword,
  [Screens.PopUpAlertLoginFail]: () => require('@/screens/Auth').PopUpAlertLoginFail,
  [Screens.ModalLoginSuccess]: () => require('@/screens/Auth').ModalLoginSuccess,

  // `then` unwraps the module to the component, so callers need not know export names.
  [Screens.OnBoardingSelectCategories]: () =>
    import('@/screens/OnBoarding').then(screens => screens.OnBoardingSelectCategories),
  // Shares its module with the loader above, so whichever is opened second needs no new load.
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
