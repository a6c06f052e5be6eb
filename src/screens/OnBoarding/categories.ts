// What remote configuration says about the first page of the onboarding.
import {fetchRemoteValue} from '@/config/remoteConfig';
import {type OnBoardingCategory, REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {Storage} from '@/session/Storage';

const builtIn = REMOTE_CONFIG_DEFAULTS.onBoardingCategoryConfig;

/** The built-in list stands in for an unreadable one. An empty list stays empty. */
export async function fetchCategories(): Promise<OnBoardingCategory[]> {
  const found: unknown = await fetchRemoteValue<unknown>({
    key: 'onBoardingCategoryConfigV2',
    defaultKey: 'onBoardingCategoryConfig',
    fallback: builtIn,
  }).catch(() => builtIn);
  if (found === null) return [];
  return Array.isArray(found) ? found.filter(isCategory) : builtIn;
}

const isCategory = (entry: unknown): entry is OnBoardingCategory =>
  typeof entry === 'object' && entry !== null && 'id' in entry;

/** True for the version that is under review, whose users skip the landing pages. */
export async function isVersionUnderReview(): Promise<boolean> {
  const version = await fetchRemoteValue({key: 'configVersionLdp', fallback: ''}).catch(() => '');
  return version !== '' && version === Storage.deviceInfo.version;
}
