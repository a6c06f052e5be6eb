/*
 * Checks when the config fetchers ask the service, what they keep in `Storage` and what they fall
 * back to. The platform module is mocked: `served` plays the service's values and `registered` the
 * defaults handed to `setDefaults`, and `getText` looks in them in that order. Tests change
 * `served` between two calls to tell a kept value from a fresh one. `beforeEach` has to empty both
 * tables and the stored fields, or a value kept by one test would answer the next.
 */
import * as remote from '@/platform/remoteConfig';
import {Storage} from '@/session/Storage';
import * as fetchers from './remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from './remoteConfigDefaults';

/**
 * Jest hoists `jest.mock` above the imports, and lets its factory use an outer variable if the
 * name starts with `mock`. The getter puts off reading `mockDevice` until `isIOS` is used, by
 * which time it is initialised and a test may have switched it.
 */
const mockDevice = {isIOS: false};
jest.mock('@/platform/deviceInfo', () => ({
  get isIOS() {
    return mockDevice.isIOS;
  },
}));
jest.mock('@/platform/remoteConfig');

const service = jest.mocked(remote);
let served: Record<string, string>;
let registered: Record<string, string>;

beforeEach(() => {
  // This drops implementations as well as call counts, so the two fakes below have to be set again
  // afterwards. `fetchAndActivate` and `setFetchSettings` are left returning undefined, which
  // counts as success when awaited.
  jest.resetAllMocks();
  served = {};
  registered = {};
  mockDevice.isIOS = false;
  // Null marks a value as not yet fetched. Fields without the prefix, such as
  // `speechModuleConfigs`, keep what an earlier test stored.
  for (const field of Object.keys(Storage)) {
    if (field.startsWith('config')) Object.assign(Storage, {[field]: null});
  }
  service.setDefaults.mockImplementation(async values => {
    Object.assign(registered, values);
  });
  service.getText.mockImplementation(key => served[key] ?? registered[key] ?? '');
});

describe('a value kept for the run', () => {
  it.each([
    [
      'configCreatePostUI',
      fetchers.requestConfigCreatePostUIAbTesting,
      '{"createPostText":"Chào"}',
    ],
    ['CTApregnantCourse', fetchers.requestConfigCourseAdsCTA, '{"practiceListCTA":"Mua"}'],
    ['configCourseProducts', fetchers.requestConfigCourseProducts, '[{"courseId":31}]'],
    ['configFeedCourseAbTestingNew', fetchers.requestConfigFeedCourseAbTestingNew, '"B"'],
  ])('is read from %s once', async (key, request, json) => {
    const value = JSON.parse(json);
    // A plain text is served bare, so `"B"` goes out as `B`; records and lists go out as their
    // JSON.
    served[key] = typeof value === 'string' ? value : json;
    expect(await request()).toEqual(value);
    // With nothing served any more, an equal second answer can only be the kept one.
    served = {};
    expect(await request()).toEqual(value);
    expect(service.fetchAndActivate).toHaveBeenCalledTimes(1);
  });

  it('is the built-in default when the service has none, whatever the default is registered as', async () => {
    expect(await fetchers.requestConfigCreatePostUIAbTesting()).toEqual(
      REMOTE_CONFIG_DEFAULTS.configCreatePostUIAbTesting,
    );
    // The first row above serves this value as `configCreatePostUI`, while its default is
    // registered under another name.
    expect(registered).toHaveProperty('configCreatePostUIAbTesting');
    expect(await fetchers.requestConfigFeedCourseAbTestingNew()).toBe('A');
  });

  it('stays the default after a failure, even when the service is back', async () => {
    // Only the first fetch fails. A second one would succeed and return the voucher of 5, so the
    // repeated `{}` shows that the fallback itself was kept.
    service.fetchAndActivate.mockRejectedValueOnce(new Error('offline'));
    served.configCartVoucher = '{"maxValueVoucher":5}';
    expect(await fetchers.requestConfigCartVoucher()).toEqual({});
    expect(await fetchers.requestConfigCartVoucher()).toEqual({});
    expect(service.fetchAndActivate).toHaveBeenCalledTimes(1);
  });

  // `oops` doesn't parse; the others do but aren't records. `null` and `[]` also have the type
  // "object", so `typeof` alone would not tell them apart from one.
  it.each(['oops', 'null', '[]', '5'])('is the default when the service sends %s', async text => {
    served.configCourseAdsBanner = text;
    expect(await fetchers.requestConfigCourseAdsBanner()).toEqual({enableOpenLink: false});
  });

  // A wrong shape gives an empty list here, not the five entries that this fetcher returns when
  // the fetch settings are refused.
  it('is an empty list when the service sends a record for one', async () => {
    served.configBottomBarIcon = '{"index":0,"title":"Khác"}';
    expect(await fetchers.requestConfigBottomBarIcon()).toEqual([]);
  });
});

// An empty text doesn't count as kept, so the second call reaches the service and finds the photo.
it('fetches an empty text again', async () => {
  expect(await fetchers.requestConfigSignUpPhoto()).toBe('');
  served.configSignUpPhoto = 'https://a.vn/photo.webp';
  expect(await fetchers.requestConfigSignUpPhoto()).toBe('https://a.vn/photo.webp');
});

it('asks for the version under review on iOS only', async () => {
  // The version is served from the start, so the empty answer on the other platform comes from the
  // platform check. Nothing is stored then, which leaves the iOS call free to fetch.
  served.configVersionLdp = '2.1.0';
  expect(await fetchers.requestConfigInterviewVersion()).toBe('');
  expect(service.fetchAndActivate).not.toHaveBeenCalled();
  expect(Storage.configInterviewVersion).toBeNull();

  mockDevice.isIOS = true;
  expect(await fetchers.requestConfigInterviewVersion()).toBe('2.1.0');
  expect(Storage.configInterviewVersion).toBe('2.1.0');
});

it('lets refused fetch settings fail, but for the three fetchers that fall back', async () => {
  // This rejects at each call, unlike the single failed fetch above, which
  // `requestConfigCartVoucher` turned into its default; here the same fetcher passes the error on
  // to its caller.
  service.setFetchSettings.mockRejectedValue(new Error('refused'));
  await expect(fetchers.requestConfigCartVoucher()).rejects.toThrow('refused');
  await expect(fetchers.requestSpeechConfigs()).rejects.toThrow('refused');
  expect(await fetchers.requestConfigQuestionExpertBanner()).toEqual({});
  expect(await fetchers.requestConfigCourseProducts()).toEqual([]);
  expect(await fetchers.requestConfigBottomBarIcon()).toHaveLength(5);
});

it('fetches speech and upload settings at every call', async () => {
  await fetchers.requestSpeechConfigs();
  served.speechModuleConfigs = '{"speechace":{"apiKey":"k"}}';
  await fetchers.requestSpeechConfigs();
  expect(Storage.speechModuleConfigs).toEqual({speechace: {apiKey: 'k'}});

  served.backgroundUploadConfigs = '{"android":{"enableUploadVideo":false}}';
  expect((await fetchers.requestUploadVideoPostConfigs()).android.enableUploadVideo).toBe(false);
  // Emptying `served` brings back the default `true`, so the `false` just fetched was not kept for
  // later calls.
  served = {};
  expect((await fetchers.requestUploadVideoPostConfigs()).android.enableUploadVideo).toBe(true);
});
