import {APP_ID} from '@/api/config';
import {isOwnPage} from '@/navigation/addresses';
import {Storage} from '@/session/Storage';

/** Tells a page which application shows it, and pages of the service also for whom. */
export function identityHeaders(address: string): Record<string, string> {
  const {accessToken, deviceInfo} = Storage;
  return {
    ...(accessToken && isOwnPage(address) ? {Authorization: accessToken} : {}),
    AppOS: deviceInfo.osName ?? '',
    AppID: APP_ID,
    AppVer: deviceInfo.version ?? '',
  };
}
