// The notifications of the signed-in user, and the marks of what she has read.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {acceptedList} from '../envelope';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {NotificationItem} from './records';

type NotificationPage = {type: string; offset?: number; limit: number};

/**
 * The type becomes part of the address, while offset and limit go into the query. A caller that
 * leaves out offset gets the first page.
 */
export async function fetchListNotifies({type, offset = 0, limit}: NotificationPage) {
  const address = getRequestUrl(url.notifications, {partial: type}, {offset, limit});
  return acceptedList(await request<ApiResponse<NotificationItem[]>>(address));
}

/** Resolves with the reply's status. */
async function report(method: string, parts: {partial: string; subId?: number}, query: Query) {
  // Only the status is passed on. When request rejects, so does this, and the caller has to catch
  // it.
  return (await request(getRequestUrl(url.notifications, parts, query), method)).status;
}

export const setLastTimeOpenNotifications = () =>
  report('GET', {partial: url.lastTimeOpenNotification}, {tab: 'all'});

/**
 * Even with POST the values travel in the address, because report hands request no body.
 */
export const readNotification = (id: number, notifyGroup: number) =>
  report('POST', {partial: url.read, subId: id}, {notifyGroup});

/**
 * The push id goes into the query, unlike the id in readNotification, which is part of the path.
 */
export const readNotificationWithPushId = (pushNotificationId: number) =>
  report('POST', {partial: url.checkUserRead}, {pushNotificationId});
