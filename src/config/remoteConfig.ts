// Reads remote-configuration values: a key's built-in default holds whenever the service can't be
// reached or has no readable value.
import {isIOS} from '@/platform/deviceInfo';
import {fetchAndActivate, getText, setDefaults, setFetchSettings} from '@/platform/remoteConfig';
import type {RemoteValues} from '@/session/remoteValues';
import {Storage} from '@/session/Storage';
import {REMOTE_CONFIG_DEFAULTS} from './remoteConfigDefaults';

const FETCH_SETTINGS = {minimumFetchIntervalMillis: 3000, fetchTimeoutMillis: 3000};

type RemoteSource<Value> = {
  key: string;
  /** The name under which the default is registered; some keys keep theirs under another one. */
  defaultKey?: string;
  /** A text marks a key whose value is plain text; every other key holds JSON. */
  fallback: Value;
};

/** Rejects only when the fetch settings are refused. */
export async function fetchRemoteValue<Value>({
  key,
  defaultKey = key,
  fallback,
}: RemoteSource<Value>): Promise<Value> {
  const isText = typeof fallback === 'string';
  await setFetchSettings(FETCH_SETTINGS);
  try {
    await setDefaults({[defaultKey]: isText ? fallback : JSON.stringify(fallback)});
    await fetchAndActivate();
    const text = getText(key);
    return isText ? (text as Value) : JSON.parse(text);
  } catch {
    return fallback;
  }
}

const kept: {[Field in keyof RemoteValues]: RemoteValues[Field] | null} = Storage;

const fallbacks: RemoteValues = {
  ...REMOTE_CONFIG_DEFAULTS,
  configCTApregnantCourse: REMOTE_CONFIG_DEFAULTS.CTApregnantCourse,
  configInterviewVersion: '',
  configSignUpPhoto: '',
};

function kindOf(value: unknown) {
  if (value === null) return 'nothing';
  return Array.isArray(value) ? 'list' : typeof value;
}

/**
 * Screens read the values unasked, so null in place of a record won't do: the default holds. What
 * should be a list and is none counts as an empty one.
 */
function inShapeOf<Value>(fallback: Value, found: Value): Value {
  if (kindOf(found) === kindOf(fallback)) return found;
  return Array.isArray(fallback) ? ([] as Value) : fallback;
}

type KeptOptions = {key?: string; withRefusedSettings?: 'reject' | 'fall back'};

/**
 * A fetcher that keeps its value in `Storage` for the rest of the run, a default after a failure
 * included. An empty text doesn't count as a value and is fetched again.
 */
function keptForTheRun<Field extends keyof RemoteValues>(
  field: Field,
  {key = field, withRefusedSettings = 'reject'}: KeptOptions = {},
) {
  return async (): Promise<RemoteValues[Field]> => {
    const known = kept[field];
    if (known) return known;
    const fallback = fallbacks[field];
    const found = await fetchRemoteValue({key, defaultKey: field, fallback}).catch(error => {
      if (withRefusedSettings === 'reject') throw error;
      return fallback;
    });
    const value = inShapeOf(fallback, found);
    kept[field] = value;
    return value;
  };
}

export const requestConfigUpgradePremiumCourse = keptForTheRun('configUpgradePremiumCourse');
export const requestConfigFeedCourseButton = keptForTheRun('configFeedCourseButton');
export const requestConfigFeedCourseAbTestingNew = keptForTheRun('configFeedCourseAbTestingNew');
export const requestConfigCreatePostUIAbTesting = keptForTheRun('configCreatePostUIAbTesting', {
  key: 'configCreatePostUI',
});
export const requestConfigCourseAdsBanner = keptForTheRun('configCourseAdsBanner');
export const requestConfigCourseAdsCTA = keptForTheRun('configCTApregnantCourse', {
  key: 'CTApregnantCourse',
});
export const requestConfigPregnantLectureAds = keptForTheRun('configPregnantLectureAds');
export const requestConfigDovudeviPracticeLDP = keptForTheRun('configDovudeviPracticeLDP');
export const requestConfigFilterCourseList = keptForTheRun('configFilterCourseList');
export const requestConfigCartVoucher = keptForTheRun('configCartVoucher');
export const requestConfigQuestionExpertBanner = keptForTheRun('configQuestionExpertBanner', {
  withRefusedSettings: 'fall back',
});
export const requestConfigCourseProducts = keptForTheRun('configCourseProducts', {
  withRefusedSettings: 'fall back',
});
export const requestConfigBottomBarIcon = keptForTheRun('configBottomBarIcon', {
  withRefusedSettings: 'fall back',
});
export const requestConfigSignUpPhoto = keptForTheRun('configSignUpPhoto');

const fetchInterviewVersion = keptForTheRun('configInterviewVersion', {key: 'configVersionLdp'});

/** The application version that Apple is reviewing; on Android always the empty text. */
export const requestConfigInterviewVersion = async (): Promise<string> =>
  isIOS ? fetchInterviewVersion() : '';

export async function requestSpeechConfigs(): Promise<void> {
  Storage.speechModuleConfigs = await fetchRemoteValue({
    key: 'speechModuleConfigs',
    fallback: REMOTE_CONFIG_DEFAULTS.speechModuleConfigs,
  });
}

export const requestUploadVideoPostConfigs = () =>
  fetchRemoteValue({
    key: 'backgroundUploadConfigs',
    fallback: REMOTE_CONFIG_DEFAULTS.backgroundUploadConfigs,
  });
