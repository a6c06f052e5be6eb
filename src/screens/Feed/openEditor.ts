/*
 * Opens the post composer and reports who opened it. The login check comes first, so a guest is
 * neither reported nor sent to the composer. For a user who is logged in, the report is started
 * before the screen is pushed, and the push doesn't wait for it.
 */
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {CONTENT_TYPES} from '@/config/constants/content';
import {isLogin, pushSingleScreen, showLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {getUserBabyInfoByDays, getUserPregnantInfoByDays} from '@/utils/helpers/display';

/**
 * Reads the user at the moment of the report; the empty object keeps the destructuring from
 * throwing when there is none.
 */
function whoWrites() {
  const {id, babies, userPregnancy, isStudent} = Storage.user ?? {};
  return {
    User_ID: String(id),
    has_baby: Boolean(babies?.length),
    is_pregnant: Boolean(userPregnancy),
    is_student: Boolean(isStudent),
    pregnant_info: String(getUserPregnantInfoByDays(userPregnancy)),
    baby_info: String(getUserBabyInfoByDays(babies?.[0]?.info)),
  };
}

type ContentType = (typeof CONTENT_TYPES)[keyof typeof CONTENT_TYPES];

/** Opens the post composer on the tab for this kind of post; a guest gets the login. */
export function openEditor(contentType: ContentType) {
  if (!isLogin()) return showLogin();
  logEvent(FIREBASE_LOG_EVENT.editorOpen, whoWrites());
  pushSingleScreen(Storage.currentScreenStackId, Screens.Post, '', {contentType}, false);
}
