// How the application starts: `start` when its code is loaded, `initApp` when the navigation host
// is ready, and then the choice of the first root.
import {claimUnpaidOnReturn} from '@/components/loyalty/claimPoints';
import {
  addLayoutProcessors,
  addOptionsProcessors,
  followSignIn,
  isLogin,
  setDefaultOptions,
  startApp,
  startLogin,
  startOnBoarding,
} from '@/navigation';
import {openByAddress} from '@/navigation/openByAddress';
import {NotificationServices} from '@/navigation/push';
import {playbackService, trackPlayer} from '@/platform/audio';
import {crashReporter} from '@/platform/crashReporter';
import {readDeviceInfo} from '@/platform/deviceInfo';
import {host} from '@/platform/navigation';
import {prepareSharedCode} from '@/platform/sharedCode';
import {hideSplash} from '@/platform/splash';
import {readAgainInTime} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {initializeStore, rehydrateStore} from '@/store';
import {superviseBackgroundUploads} from '@/store/uploads/background';
import {iconsLoader} from '@/theme/iconsMap';
import {settleWithin} from '@/utils/settleWithin';
import '@/utils/dates';
import {connectSignedInUser} from './configureRealtime';
import {isGalleryAsked} from './gallery/isGalleryAsked';
import {openGallery} from './gallery/openGallery';
import {registerScreens} from './registry';

/**
 * The limit handed to settleWithin for the device info, the host's constants and the icons
 * together, so a slow one cannot hold back the first root.
 */
const GATHERING_LIMIT = 3000;

async function checkCrashFirebase() {
  const hasCrashed = await crashReporter.didCrashOnPreviousExecution();
  const hasReports = await crashReporter.checkForUnsentReports();
  if (!hasCrashed || !hasReports) return;
  crashReporter.sendUnsentReports();
  await crashReporter.deleteUnsentReports();
}

/**
 * Without a sign-in the login root comes first. With one, only the onboarding status 'idle' leads
 * to onboarding, and every other status goes straight to the app.
 */
function setFirstRoot(): Promise<unknown> {
  if (!isLogin()) return startLogin();
  const {status} = Storage.CentralStore.getState().onBoarding;
  return status === 'idle' ? startOnBoarding() : startApp();
}

function selectAppStartRoute() {
  const {user, accessToken, isLogin} = Storage.CentralStore.getState().app;
  // The session is copied onto Storage before the first root is set. The local isLogin is the
  // store's value and hides the imported function of that name, which setFirstRoot calls.
  Object.assign(Storage, {user, accessToken, isLogin});
  superviseBackgroundUploads(Storage.CentralStore);
  claimUnpaidOnReturn();
  const openAsked = isGalleryAsked() ? openGallery : openByAddress;
  // The same handler stands for success and failure, so what was asked for is opened after the
  // root has settled either way. The splash below does not wait for this promise.
  setFirstRoot().then(openAsked, openAsked);
  hideSplash();
  prepareSharedCode();
}

async function handleLoadData() {
  // The icons are only waited for: their result comes third and the destructuring below drops it,
  // so the first two must keep their order.
  const gathered = await settleWithin(
    GATHERING_LIMIT,
    Promise.all([readDeviceInfo(), host.constants(), iconsLoader]),
  );
  // Without a result both Storage fields stay as they were, and the start goes on.
  if (gathered) [Storage.deviceInfo, Storage.navigationConstants] = gathered;
  selectAppStartRoute();
}

function initApp() {
  NotificationServices.popInitialNotification();
  // The choice of the root reads the session and the onboarding status from the store, so it is
  // passed on as the callback and not called here.
  rehydrateStore(handleLoadData);
}

export function start() {
  // Not awaited, and a rejection is dropped, so crash reporting can neither delay nor stop the
  // start.
  checkCrashFirebase().catch(() => {});
  Storage.CentralStore = initializeStore();
  connectSignedInUser(Storage.CentralStore);
  readAgainInTime();
  registerScreens();
  addLayoutProcessors();
  addOptionsProcessors();
  setDefaultOptions();
  followSignIn();
  crashReporter.setCollectionEnabled(true);
  // Comes after the screens, processors and default options, which are therefore registered before
  // initApp leads to a first root.
  host.onAppLaunched(initApp);
  trackPlayer.registerPlaybackService(() => playbackService);
}
