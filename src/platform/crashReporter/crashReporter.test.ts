import type {crashReporter as CrashReporter} from './index';

const request = jest.fn();
const sent = () => request.mock.calls.flatMap(([, {body}]) => JSON.parse(body));
const settled = () => new Promise(resolve => setTimeout(resolve, 20));

/** Loads the module anew, as a start of the application does. */
function start(): typeof CrashReporter {
  jest.resetModules();
  return require('./index').crashReporter;
}

beforeEach(() => {
  localStorage.clear();
  request.mockReset().mockResolvedValue({ok: true, json: async () => ({})});
  globalThis.fetch = request;
});

it('tells a crash at the next start, and only there', async () => {
  start().setCollectionEnabled(true);
  window.dispatchEvent(new ErrorEvent('error', {message: 'x', error: new Error('boom')}));
  await settled();
  expect(sent()).toEqual([]);

  const next = start();
  expect(await next.didCrashOnPreviousExecution()).toBe(true);
  next.sendUnsentReports();
  await next.deleteUnsentReports();
  expect(sent()).toMatchObject([{message: 'boom', fatal: true}]);

  expect(await start().checkForUnsentReports()).toBe(false);
});

it('keeps an error until the collector can be reached', async () => {
  request.mockRejectedValue(new TypeError('offline'));
  const reporter = start();
  reporter.setCollectionEnabled(true);
  reporter.recordError(new Error('lost?'));
  await settled();

  request.mockReset().mockResolvedValue({ok: true, json: async () => ({})});
  const next = start();
  expect(await next.didCrashOnPreviousExecution()).toBe(false);
  next.setCollectionEnabled(true);
  await settled();
  expect(sent()).toMatchObject([{message: 'lost?', fatal: false}]);
});
