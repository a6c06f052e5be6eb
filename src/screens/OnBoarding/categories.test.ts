/*
 * Runs both readers against a mocked configuration module, whose getText gives an empty text
 * unless a case queues another one.
 */
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {fetchAndActivate, getText} from '@/platform/remoteConfig';
import {Storage} from '@/session/Storage';
import {fetchCategories, isVersionUnderReview} from './categories';

jest.mock('@/platform/remoteConfig', () => ({
  setFetchSettings: jest.fn(async () => {}),
  setDefaults: jest.fn(async () => {}),
  fetchAndActivate: jest.fn(async () => {}),
  getText: jest.fn(() => ''),
}));

const builtIn = REMOTE_CONFIG_DEFAULTS.onBoardingCategoryConfig;

// Text that holds no list gives the built-in one, while null gives an empty list. A real list
// loses the entries without an id, so the last case keeps one of two.
it.each([
  ['', builtIn],
  ['{"id":1}', builtIn],
  ['null', []],
  ['[]', []],
  ['[{"id":1},null]', [{id: 1}]],
])('reads the categories from "%s"', async (text, expected) => {
  jest.mocked(getText).mockReturnValueOnce(text);
  expect(await fetchCategories()).toEqual(expected);
});

it('has the built-in categories without a connection', async () => {
  jest.mocked(fetchAndActivate).mockRejectedValueOnce(new Error('offline'));
  expect(await fetchCategories()).toEqual(builtIn);
});

// Versions are compared as plain text, so 2.1 differs from 2.1.0. An empty text matches nothing,
// not even an empty installed version.
it.each([
  ['2.1.0', '2.1.0', true],
  ['2.1', '2.1.0', false],
  ['', '', false],
])('version "%s" under review, "%s" installed', async (reviewed, version, expected) => {
  jest.mocked(getText).mockReturnValueOnce(reviewed);
  Storage.deviceInfo = {version};
  expect(await isVersionUnderReview()).toBe(expected);
});
