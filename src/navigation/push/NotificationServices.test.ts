/*
 * Drives the notification services through the handlers that they hand to a mocked device, with a
 * fake host in place of the real screens. Importing the services configures the device, and the
 * tests send their events to the configuration recorded then. An event so runs through `Handler`
 * into `onNotificationOpen`, and shows as a local notification, a pushed screen or nothing. The
 * first test looks at calls made while loading, so it has to run before the mocks are cleared.
 */
import {waitFor} from '@testing-library/react';
import {readNotificationWithPushId} from '@/api/chat/notifications';
import {
  configureLocalNotifications,
  createChannel,
  type NotificationEvent,
  popInitialNotification,
  postLocalNotification,
  setBadgeNumber,
} from '@/platform/localNotifications';
import {Storage} from '@/session/Storage';
import {host} from '../fakeHost';
import {signInAgain} from '../signInAgain';
import {NotificationServices} from './NotificationServices';

jest.mock('@/platform/navigation', () => require('../fakeHost'));
jest.mock('@/api/chat/notifications', () => ({readNotificationWithPushId: jest.fn(async () => 1)}));
jest.mock('@/platform/localNotifications', () => ({
  configureLocalNotifications: jest.fn(),
  popInitialNotification: jest.fn(),
  postLocalNotification: jest.fn(),
  createChannel: jest.fn(async () => {}),
  getChannels: jest.fn(async () => ['default', 'chat', 'register_oa_success']),
  getBadgeNumber: jest.fn(async () => 3),
  setBadgeNumber: jest.fn(async () => {}),
}));

/**
 * Has to be read here: the imports have already run, and `clearAllMocks` below wipes the recorded
 * calls.
 */
const configured = jest.mocked(configureLocalNotifications).mock.calls[0]?.[0];
const finish = jest.fn();

const chat = {url: 'https://own.vn/?action=chat&conversation_id=9&pushNotificationId=77'};
/**
 * As it stands, the event is a message that has just arrived: in the foreground, untouched and
 * without an id. A test overrides what differs.
 */
const report = (event: Partial<NotificationEvent>) =>
  configured?.onNotification({
    userInteraction: false,
    foreground: true,
    data: chat,
    finish,
    ...event,
  });
const tap = (event: Partial<NotificationEvent> = {}) =>
  report({userInteraction: true, id: '1', ...event});

it('clears the badge and creates the channels that are missing when it loads', () => {
  expect(setBadgeNumber).toHaveBeenCalledWith(0);
  // The mocked device already has three channels, and only those it lacks are created.
  expect(createChannel).toHaveBeenCalledTimes(9);
  expect(createChannel).toHaveBeenCalledWith({
    id: 'remind_review',
    name: 'Remind review order',
    description: 'Remind review order notification',
    sound: 'default',
    importance: 4,
    vibrate: true,
  });
});

it('clears the badge of what came while she was away', async () => {
  jest.mocked(setBadgeNumber).mockClear();
  document.dispatchEvent(new Event('visibilitychange'));
  // The count is awaited before the badge is set, so the call comes some time after the event.
  await waitFor(() => expect(setBadgeNumber).toHaveBeenCalledWith(0));
});

describe('an event about a notification', () => {
  beforeEach(() => {
    jest.clearAllMocks();
    Storage.currentScreenStackId = 'StackStudy';
    // The services are one object for the whole file, so a notification held by one test would
    // swallow the tap of the next.
    NotificationServices.initialNotificationOpened = undefined;
  });

  it('shows a message that has just arrived, and counts it as read', () => {
    report({title: 'Lan', message: 'Chào mẹ', channel: 'chat'});
    expect(postLocalNotification).toHaveBeenCalledTimes(1);
    expect(postLocalNotification).toHaveBeenCalledWith(
      expect.objectContaining({title: 'Lan', message: 'Chào mẹ', channelId: 'chat', data: chat}),
    );
    expect(host.push).not.toHaveBeenCalled();
    expect(readNotificationWithPushId).toHaveBeenCalledWith(77);
    expect(finish).toHaveBeenCalledWith('noData');
  });

  it('opens the screen of a tapped one on the current stack', () => {
    tap();
    expect(host.push).toHaveBeenCalledWith(
      'StackStudy',
      expect.objectContaining({name: 'chat_conversation'}),
    );
    expect(postLocalNotification).not.toHaveBeenCalled();
  });

  it('opens the screen below the sign-in of someone whose last one has ended', () => {
    signInAgain();
    // Makes sure that the sign-in has moved the current stack. The push below can reach
    // "StackStudy" only if the stack's id is read after the modals are gone.
    expect(Storage.currentScreenStackId).not.toBe('StackStudy');
    tap();
    expect(host.dismissModals).toHaveBeenCalled();
    expect(host.push).toHaveBeenCalledWith('StackStudy', expect.anything());
  });

  it('ignores the first tap while the launching notification is held', () => {
    // The mock answers at once, so the notification is held as soon as the call below returns. The
    // first tap only releases it, and the second finds nothing held and opens the screen.
    jest
      .mocked(popInitialNotification)
      .mockImplementation(answer =>
        answer({userInteraction: true, foreground: false, data: chat, finish}),
      );
    NotificationServices.popInitialNotification();
    tap();
    expect(host.push).not.toHaveBeenCalled();
    tap();
    expect(host.push).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['a malformed address', {url: 'https://own.vn/?action=chat&t=50%25'}],
    ['no address', {}],
  ])('leads nowhere with %s', (_, data) => {
    // Decoded once, `50%25` becomes `50%`, which a second decoding rejects. The services catch
    // such an error themselves, so `finish` is still reached.
    tap({data});
    expect(host.push).not.toHaveBeenCalled();
    expect(readNotificationWithPushId).not.toHaveBeenCalled();
    expect(finish).toHaveBeenCalled();
  });

  it('keeps the push token for the registration', () => {
    configured?.onRegister?.({token: 'another'});
    expect(Storage.fcmToken).toBe('another');
  });
});
