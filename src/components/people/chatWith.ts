/*
 * Opens the chat screen with a single receiver once `requireLogin` lets the action run, then logs
 * the click.
 */
import {logUserInfo} from '@/analytics/events';
import type {Sent} from '@/api/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {requireLogin} from '@/navigation/guards';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

type Partner = {id: number} & Sent<{name?: string; avatar?: string}>;

/** Opens the user's chat with somebody; a guest gets the sign-in. */
export const chatWith = ({id, name, avatar}: Partner) =>
  requireLogin(() => {
    // One fallback serves both the receiver's name and the screen's title, so the two agree.
    const title = name ?? '';
    openBare(Screens.Chat, {receivers: [{id, name: title, image: avatar ?? ''}], title});
    logUserInfo(FIREBASE_LOG_EVENT.notiChatItemClick).catch(() => {});
  });
