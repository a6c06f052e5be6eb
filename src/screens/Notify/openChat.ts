import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ChatScreenParams} from '@/navigation/params/chat';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';

/** Opens the chat of a row of the inbox or of the contacts. */
export function openChat(params: ChatScreenParams) {
  logEvent(FIREBASE_LOG_EVENT.notiChatItemClick);
  openBare(Screens.Chat, params);
}
