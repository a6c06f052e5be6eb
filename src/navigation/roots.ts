// The two roots of a user who is not in yet; startApp.ts has the five tabs.
import {APP_STACK_ID} from '@/config/constants/navigation';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {layoutAuthenticate, stack} from './layouts';
import {Screens} from './Screens';

export function startLogin() {
  Storage.currentScreenStackId = APP_STACK_ID.login;
  return host.setRoot(layoutAuthenticate);
}

export async function startOnBoarding() {
  Storage.currentScreenStackId = APP_STACK_ID.onBoarding;
  await host.setRoot(stack(Screens.OnBoardingSelectCategories, APP_STACK_ID.onBoarding));
}
