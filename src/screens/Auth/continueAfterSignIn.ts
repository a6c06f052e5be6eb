// Where a person goes who has just signed in.
import {APP_STACK_ID} from '@/config/constants';
import {backToTabRoot, Navigation, startApp, startOnBoarding} from '@/navigation';
import {Storage} from '@/session/Storage';
import type {LoginResult} from '@/store/app';
import {selectOnBoardingVersion} from '@/store/onBoarding';

/** The version is that of the onboarding which a new user gets. */
export async function continueAfterSignIn(
  {user, newUser, hasWaitingOrders, hasOnDeliveryOrders}: LoginResult,
  onBoardingVersion: number,
) {
  if (hasWaitingOrders || hasOnDeliveryOrders) return startApp();
  if (newUser || !user?.onboardingSuccess) {
    Storage.CentralStore.dispatch(selectOnBoardingVersion(onBoardingVersion));
    return startOnBoarding();
  }
  const {currentScreenStackId} = Storage;
  if (currentScreenStackId === APP_STACK_ID.login) return startApp();
  // A guest opened the sign-in on a tab. She may have gone back a step while she was signed in.
  await Navigation.popToRoot(currentScreenStackId).catch(() => {});
  backToTabRoot();
}
