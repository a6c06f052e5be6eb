import {APP_ID} from '@/api/config';
import {isOwnPage} from '@/navigation/addresses';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';

/** The token travels unencrypted only where the web site itself does. */
const isSafe = (address: string) =>
  ['https:', new URL(settings.mainWebSite).protocol].includes(new URL(address).protocol);

/** Tells a page which application shows it, and pages of the service also for whom. */
export function identityHeaders(address: string): Record<string, string> {
  const {accessToken, deviceInfo} = Storage;
  return {
    ...(accessToken && isOwnPage(address) && isSafe(address) ? {Authorization: accessToken} : {}),
    AppOS: deviceInfo.osName ?? '',
    AppID: APP_ID,
    AppVer: deviceInfo.version ?? '',
  };
}
