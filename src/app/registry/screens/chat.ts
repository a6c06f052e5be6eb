// The screens of chat and notifications.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Each value is a function, so a screen's module is neither loaded nor run until its loader is
 * called.
 */
export const chatScreens = {
  [Screens.Chat]: () => import('@/screens/Notify/Chat/Chat').then(({Chat}) => Chat),
  [Screens.Inbox]: () => import('@/screens/Notify/Inbox/Inbox').then(({Inbox}) => Inbox),
  // The id and the component differ in name: ListUserChat opens ListChat.
  [Screens.ListUserChat]: () =>
    import('@/screens/Notify/ListChat/ListChat').then(({ListChat}) => ListChat),
  [Screens.Notify]: () =>
    import('@/screens/Notify/Notifications/Notify').then(({Notify}) => Notify),
} satisfies ScreenTable;
