// The end of a session: first everything that belongs to the user is emptied, then the device
// cleans up behind the busy box, then the sign-in screen comes.
import {KEYS_OF_USER} from '@/config/constants/storedKeys';
import {Navigation, setBadge, showLoading, startLogin} from '@/navigation';
import {NotificationServices} from '@/navigation/push';
import {dismissNotifications} from '@/platform/localNotifications';
import {deletePushToken} from '@/platform/pushMessaging';
import {facebook} from '@/platform/signInProviders';
import {clearWebSession} from '@/platform/webView/webSession';
import {FastStorage, removeStoredEntry} from '@/session/FastStorage';
import {userLeft} from '@/session/owner';
import {clearQueryCache} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {settleWithin} from '@/utils/settleWithin';
import type {AppDispatch} from '..';
import {purgeUserAssistant, setDefaultPersistAssistant} from '../family/actions';
import {SAVED_STORE_KEYS} from '../persistence';
import {logoutSuccess} from './actions';
import {Google} from './Google';

/** A step that fails or hangs, without a connection for one, must not keep the user here. */
const STEP_LIMIT = 5000;

/** It also ends the workers that wait for an answer, which would never come. */
function forgetAnswers(dispatch: AppDispatch) {
  dispatch(logoutSuccess());
  userLeft();
  clearQueryCache();
  Storage.synchronizing = false;
}

function emptySession(dispatch: AppDispatch) {
  dispatch(setDefaultPersistAssistant());
  dispatch(purgeUserAssistant());
  forgetAnswers(dispatch);
  // The copy that the migration to the fast store made still names the user.
  for (const key of SAVED_STORE_KEYS) FastStorage.delete(key);
  NotificationServices.initialNotificationOpened = undefined;
}

/** Leaves nothing of the signed-in user, in memory or on the device, for whoever comes next. */
export async function forgetUser(dispatch: AppDispatch) {
  const {id: userId} = Storage.user ?? {};
  emptySession(dispatch);
  Storage.badgeCount = 0;
  setBadge(0);
  // These come first: without a line the others take seconds, and the application may be closed.
  for (const key of KEYS_OF_USER) await settleWithin(STEP_LIMIT, removeStoredEntry(key));
  await settleWithin(STEP_LIMIT, deletePushToken());
  await settleWithin(STEP_LIMIT, dismissNotifications());
  Services.Socket.leave?.(`user.${userId}`);
  await settleWithin(STEP_LIMIT, clearWebSession());
}

export const logOut = () => async (dispatch: AppDispatch) => {
  const {authType} = Storage.user ?? {};
  const busyBox = showLoading();
  await forgetUser(dispatch);
  if (authType === 'google') await settleWithin(STEP_LIMIT, new Google().signOut());
  if (authType === 'facebook') await settleWithin(STEP_LIMIT, facebook.logOut());
  const busyBoxId = await settleWithin(STEP_LIMIT, busyBox);
  if (busyBoxId) await settleWithin(STEP_LIMIT, Navigation.dismissModal(busyBoxId));
  // The user's screens go only now; until here they may have asked the service again.
  forgetAnswers(dispatch);
  startLogin();
};
