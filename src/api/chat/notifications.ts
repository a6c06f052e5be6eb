import {url} from '../endpoints';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';

/** Reports a push notification as read; resolves with the reply's status. */
export async function readNotificationWithPushId(pushNotificationId: number): Promise<number> {
  const address = getRequestUrl(
    url.notifications,
    {partial: url.checkUserRead},
    {pushNotificationId},
  );
  return (await request(address, 'POST')).status;
}
