import {guardNetwork} from '@/testing/network';

guardNetwork();

// Expo would look for a development server to reload from.
jest.mock('expo/src/async-require/setup', () => ({}));

// What react-native-web and the list library expect of a browser and jsdom lacks.
// Tests of the local service run without one.
if (typeof window !== 'undefined') {
  // One second, the usual wait for something to appear, is too short on a busy machine.
  require('@testing-library/dom').configure({asyncUtilTimeout: 10_000});

  window.matchMedia ??= ((query: string) => ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  })) as unknown as typeof window.matchMedia;

  globalThis.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  } as unknown as typeof ResizeObserver;

  // Events of jsdom go by the real clock, even while a test has set another one.
  Object.defineProperty(Event.prototype, 'timeStamp', {get: () => performance.now()});

  HTMLDialogElement.prototype.showModal ??= function (this: HTMLDialogElement) {
    this.open = true;
  };
  HTMLDialogElement.prototype.close ??= function (this: HTMLDialogElement) {
    this.open = false;
  };
}
