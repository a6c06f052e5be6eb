// The lists of the notification centre, and the marks of what was read.
import type {Account} from '../../accounts';
import {answer, notFound} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {avatarOf} from '../../records';
import {type Domain, originOf} from '../../service';
import {type Notice, notificationsOf, SOCIAL, SOCIAL_TYPE} from './notices';

/**
 * Makes a test for a tab that passes social notices of the given types and no others.
 */
const social =
  (...types: number[]) =>
  ({group, type}: Notice) =>
    group === SOCIAL && types.includes(type);

/**
 * The keys are also the last part of each list's path, so renaming one moves its route.
 */
const TABS: Record<string, (notice: Notice) => boolean> = {
  total: () => true,
  commentsAndTags: social(SOCIAL_TYPE.comment, SOCIAL_TYPE.mention),
  likesAndSaves: social(SOCIAL_TYPE.like),
  // Takes whatever isn't social, so a new group of announcements lands here without a change.
  highlight: ({group}) => group !== SOCIAL,
  followers: social(SOCIAL_TYPE.follower),
};

export const addNotifications: Domain = service => {
  const {api, accounts} = service;
  const notifications = notificationsOf(service);

  // Spreading a missing or zero `objectId` adds nothing, so `object` is then left out altogether.
  // The read mark goes out as 0 or 1.
  const record = ({id, time, type, group, by, data, isRead, objectId}: Notice, origin: string) => ({
    id,
    time,
    type,
    group,
    actor: {avatar: avatarOf(accounts.get(by) as Account, origin)},
    data: {...data, webviewUrl: data.webviewUrl?.toString().replace('{origin}', origin)},
    read: Number(isRead),
    ...(objectId && {object: {id: objectId}}),
  });

  for (const [tab, belongs] of Object.entries(TABS)) {
    api.get<{Querystring: PageQuery}>(`/api/notifications/${tab}`, async request => {
      // The tab's filter comes before the paging, so that pages are filled with notices of this
      // tab only.
      const all = notifications.of(accounts.require(request).id).filter(belongs);
      return answer(pageOf(all, request.query).map(one => record(one, originOf(request))));
    });
  }

  api.get('/api/notifications/lastTimeOpenNotification', async request => {
    accounts.require(request);
    return answer(null);
  });

  api.post<{Params: {id: string}}>('/api/notifications/tickRead/:id', async request => {
    const own = notifications.of(accounts.require(request).id);
    // Looks only among the caller's own notices: the id of somebody else's is answered like one
    // that doesn't exist.
    const notice = own.find(({id}) => id === Number(request.params.id));
    if (!notice) return notFound;
    notice.isRead = true;
    return answer(null);
  });
};
