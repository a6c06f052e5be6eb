// Starts the application as Android does, and tells what is on its display.
import {type RenderResult, render} from '@testing-library/react-native/pure';
import dayjs from 'dayjs';
import type {ComponentType} from 'react';
import {AppRegistry} from 'react-native';
import {crashReporter} from '@/platform/crashReporter';
import {AsyncStore} from '@/platform/keyValueStore';
import {currentTree} from '@/platform/navigation/shownTree';
import {frontScreen} from '@/platform/navigation/state/tree';
import {SAVED_STORE_KEY} from '@/store/persistence';
import {letPass, until} from './clock';
import {reportFault} from './faults';
import {outside} from './outside';

export const frontScreenId = () => frontScreen(currentTree())?.name;

/**
 * Leaves on the phone what an earlier run of the known account would have left. It was today: the
 * advertisement of the day, which opens by itself, has been shown.
 */
export async function rememberKnownAccount() {
  const bubbleAds = {data: null, lastDisplayDate: dayjs().format('DD/MM/YYYY'), visible: false};
  const store = outside.savedStore(await outside.service.knownUser(), {bubble: {bubbleAds}});
  await AsyncStore.setItem(SAVED_STORE_KEY, store);
}

let Main: ComponentType;
let activity: RenderResult;

/** Once for each test file. Resolves when the first screen stands. */
export async function launch() {
  crashReporter.recordError = error => reportFault('Recorded as a crash:', error);
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('../../../index');
  const [, provide] = register.mock.calls.findLast(([name]) => name === 'main') ?? [];
  if (!provide) throw new Error('The application registered no main component.');
  Main = provide();
  activity = render(<Main />);
  // From here on React draws when it chooses to, as on a phone.
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false});
  await until(() => expect(frontScreenId()).toBeDefined());
  await letPass(1000);
}

/** Android closes and builds the activity while the application runs on. */
export async function buildActivityAnew() {
  activity.unmount();
  activity = render(<Main />);
  await letPass(1000);
}
