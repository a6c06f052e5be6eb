// Where a person goes who has just signed in.
import {APP_STACK_ID} from '@/config/constants';
import {backToTabRoot, Navigation, startApp, startOnBoarding} from '@/navigation';
import {Storage} from '@/session/Storage';
import type {LoginResult} from '@/store/app';
import {selectOnBoardingVersion} from '@/store/onBoarding';

type Place = {
  /** The sign-in screen in front. */
  componentId: string;
  /** The onboarding that a new user gets. */
  onBoardingVersion: number;
};

export async function continueAfterSignIn(
  {user, newUser, hasWaitingOrders, hasOnDeliveryOrders}: LoginResult,
  {componentId, onBoardingVersion}: Place,
) {
  if (hasWaitingOrders || hasOnDeliveryOrders) return startApp();
  if (newUser || !user?.onboardingSuccess) {
    Storage.CentralStore.dispatch(selectOnBoardingVersion(onBoardingVersion));
    return startOnBoarding();
  }
  if (Storage.currentScreenStackId === APP_STACK_ID.login) return startApp();
  // A guest opened the sign-in on a tab.
  await Navigation.popToRoot(componentId).catch(() => {});
  backToTabRoot();
}
