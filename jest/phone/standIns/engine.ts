// The phone's JavaScript engine: it lacks some of what Node.js and browsers have.
import {removeExpoModule} from './expoModule';

/** In milliseconds. Ten frames a second take every animation through its states, and cost little. */
export const FRAME = 100;

export function defineGlobal(name: string, value: unknown) {
  Object.defineProperty(globalThis, name, {value, configurable: true, writable: true});
}

defineGlobal('requestAnimationFrame', (draw: (time: number) => void) =>
  setTimeout(() => draw(performance.now()), FRAME),
);
defineGlobal('cancelAnimationFrame', clearTimeout);

const MISSING_GLOBALS = ['crypto', 'BroadcastChannel', 'MessageChannel', 'localStorage'];
const MISSING_OF_INTL = [
  'DisplayNames',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
];
for (const name of MISSING_GLOBALS) Reflect.deleteProperty(globalThis, name);
for (const name of MISSING_OF_INTL) Reflect.deleteProperty(Intl, name);

// The preset poses as Expo's preview application, in which some packages refuse to work.
removeExpoModule('ExpoGo');
jest.mock('expo/src/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
