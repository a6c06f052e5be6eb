// Where a person goes who has just signed in.
import {returnFromSignIn, startApp, startOnBoarding} from '@/navigation';
import {askOnceToNotify} from '@/navigation/push/askOnceToNotify';
import {Storage} from '@/session/Storage';
import type {LoginResult} from '@/store/app';
import {selectOnBoardingVersion} from '@/store/onBoarding';

/** The version is that of the onboarding which a new user gets. */
export async function continueAfterSignIn(
  {user, newUser, hasWaitingOrders, hasOnDeliveryOrders}: LoginResult,
  onBoardingVersion: number,
) {
  const isOnBoarded = !newUser && user?.onboardingSuccess;
  if (!isOnBoarded) Storage.CentralStore.dispatch(selectOnBoardingVersion(onBoardingVersion));
  // Whoever was in the middle of something gets the onboarding at the next start.
  if (await returnFromSignIn()) {
    // Nothing waits for her answer.
    askOnceToNotify().catch(() => {});
    return;
  }
  // A guest who signs in on a tab gets new tabs too: hers show what a guest sees.
  if (isOnBoarded || hasWaitingOrders || hasOnDeliveryOrders) return startApp();
  return startOnBoarding();
}
