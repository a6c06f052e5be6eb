// A build with a push project, started by a tap on a notification.

import {Screens} from '@/navigation/Screens';
import {popInitialNotification} from '@/platform/localNotifications';
import {currentTree} from '@/platform/navigation/shownTree';
import {rootStack} from '@/platform/navigation/state/tree';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import {notifications, type Shown, tapNotification} from './standIns/notifications';
import {launch, rememberKnownAccount} from './support/application';
import {letPass, until} from './support/clock';

const aNotification = (date: number, query: string): Shown => ({
  date,
  request: {identifier: '1', trigger: null, content: {data: {url: `https://vemalo.vn/?${query}`}}},
});
const launching = aNotification(1, 'action=chat&conversation_id=9');

beforeAll(async () => {
  Object.assign(settings, {pushProject: 'vemalo'});
  Object.assign(notifications, {hasPushProject: true, launching});
  await rememberKnownAccount();
  await launch();
});

it('takes the token of the system, and does not ask again at its event', async () => {
  await letPass(2000);
  expect(Storage.fcmToken).toBe('device-token');
  expect(notifications.tokenRequests).toBe(1);
});

it('opens the launching notification once, and a later one of the same id too', async () => {
  const opened = () => rootStack(currentTree())?.screens.filter(({name}) => name === Screens.Chat);
  tapNotification(launching);
  await letPass(1000);
  expect(opened()).toHaveLength(1);

  tapNotification(aNotification(2, 'action=chat&conversation_id=10'));
  await until(() => expect(opened()).toHaveLength(2));
});

it('does not open the launching notification again after the system has ended the application', () => {
  const startBy = (tapped: Shown) => {
    notifications.launching = tapped;
    const answer = jest.fn();
    popInitialNotification(answer);
    return answer;
  };
  const query = 'action=chat&conversation_id=10';
  expect(startBy(launching)).toHaveBeenCalledWith(null);
  expect(startBy(aNotification(2, query))).toHaveBeenCalledWith(null);
  expect(startBy(aNotification(3, query))).not.toHaveBeenCalledWith(null);
});

it('leaves no notification of a user who has signed out', async () => {
  notifications.shown = [aNotification(3, 'action=chat&conversation_id=9')];
  const {logOut} = await import('@/store/app/logOut');
  Storage.CentralStore.dispatch(logOut());
  await until(() => expect(notifications.shown).toEqual([]));
});
