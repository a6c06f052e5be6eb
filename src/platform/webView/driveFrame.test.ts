/*
 * Checks what the driver reports for a loaded page that it can't read. Each case sets whether the
 * browser is online and whether a fetch succeeds, then opens an address and fires the load by
 * hand. A failure is expected only when both are missing.
 */
import {driveFrame} from './driveFrame';

const events = {
  shouldLoad: () => true,
  onNavigation: jest.fn(),
  onLoadStart: jest.fn(),
  onLoadEnd: jest.fn(),
  onLoadFailed: jest.fn(),
  onScroll: jest.fn(),
  onPage: jest.fn(),
};

/** A frame whose page can't be read, as that of another origin. */
function openAfar(address: string) {
  const frame = document.createElement('iframe');
  const replace = jest.fn();
  // An own property hides the getter of the element's prototype, so the driver finds no document.
  Object.defineProperty(frame, 'contentDocument', {value: null});
  Object.defineProperty(frame, 'contentWindow', {value: {location: {replace}}});
  const driver = driveFrame(frame, events);
  driver.open(address);
  expect(replace).toHaveBeenCalledWith(address);
  frame.dispatchEvent(new Event('load'));
  return driver;
}

it.each([
  ['the line is gone', {isOnline: false, answers: false, failures: 1}],
  ['it came from the device itself', {isOnline: false, answers: true, failures: 0}],
  ['its site answers no scripts', {isOnline: true, answers: false, failures: 0}],
])('a page of another site, when %s', async (_, {isOnline, answers, failures}) => {
  jest.clearAllMocks();
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  globalThis.fetch = jest.fn(() => (answers ? Promise.resolve() : Promise.reject())) as never;
  const driver = openAfar('https://vemalo.vn/tu-van');
  // The driver reports a failure from the catch of its fetch, which runs a microtask later.
  await Promise.resolve();
  expect(events.onLoadEnd).toHaveBeenCalledTimes(1);
  expect(events.onLoadFailed).toHaveBeenCalledTimes(failures);
  expect(driver.runScript('', 'https://vemalo.vn')).toBe(false);
});
