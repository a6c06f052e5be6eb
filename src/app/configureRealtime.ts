// The realtime channel of the signed-in user, which brings chat messages to the inbox.
import {onlineManager} from '@tanstack/react-query';
import {SOCKET_EVENTS} from '@/config/constants';
import {createRealtimeClient} from '@/platform/realtime';
import {onReturn} from '@/platform/returns';
import {settings} from '@/platform/settings';
import {vibrate} from '@/platform/vibration';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import type {CentralStore} from '@/store';
import {type InboxMessage, onReceiveInboxMessage} from '@/store/conversations';

type SocketUserPush = {type: string; data?: Partial<InboxMessage> | null};

const isInboxMessage = (data?: Partial<InboxMessage> | null): data is InboxMessage =>
  Boolean(data?.id && data.chat?.sender);

function onUserPush(push: SocketUserPush | null) {
  const data = push?.data;
  if (push?.type !== SOCKET_EVENTS.chat || !isInboxMessage(data)) return;
  const {getState, dispatch} = Storage.CentralStore;
  // A message that comes while its user logs out would wait in the next one's inbox.
  if (!getState().app.isLogin) return;
  vibrate([50]);
  dispatch(onReceiveInboxMessage(data));
}

/** Connects for this user. A client that is connected already gives way to the new one. */
export function configure(userId = Storage.user?.id) {
  if (!userId) return;
  Services.Socket.disconnect?.();
  Services.Socket = createRealtimeClient({host: settings.realtimeHost, reconnectionAttempts: 1});
  Services.Socket.listen?.(`user.${userId}`, 'SKPushUser', onUserPush);
}

/** A socket that has given up is connected when the application or the network comes back. */
function reviveOnReturn() {
  const revive = () => Services.Socket.revive?.();
  onReturn(revive);
  onlineManager.subscribe(isOnline => isOnline && revive());
}

/** Connects each user who is signed in, whether since the last run or just now. */
export function connectSignedInUser(store: CentralStore) {
  reviveOnReturn();
  let connectedId: number | undefined;
  return store.subscribe(() => {
    const {isLogin, user} = store.getState().app;
    // A damaged saved copy may hold no user.
    const userId = isLogin ? user?.id : undefined;
    if (userId === connectedId) return;
    connectedId = userId;
    if (userId) configure(userId);
  });
}
