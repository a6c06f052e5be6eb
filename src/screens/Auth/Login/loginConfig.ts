// What the service may change about the sign-in without a new build.
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS, type RemoteConfig} from '@/config/remoteConfigDefaults';

export type LoginConfig = Partial<RemoteConfig['loginScreenConfig']>;

export const BUILT_IN: RemoteConfig['loginScreenConfig'] = REMOTE_CONFIG_DEFAULTS.loginScreenConfig;

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

export async function fetchLoginConfig(): Promise<LoginConfig> {
  const source = {key: 'loginScreenConfig', fallback: BUILT_IN};
  const config = await fetchRemoteValue(source).catch(() => BUILT_IN);
  return isRecord(config) ? config : BUILT_IN;
}

const oneOf = (versions: unknown) =>
  Array.isArray(versions) ? versions[Math.floor(Math.random() * versions.length)] : undefined;

/** A version that is listed twice is twice as likely. */
export const drawOnBoardingVersion = ({onBoardingVersionsWeight}: LoginConfig): number =>
  oneOf(onBoardingVersionsWeight) || oneOf(BUILT_IN.onBoardingVersionsWeight);
