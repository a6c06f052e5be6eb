// Dialogs that nobody pressed for. They open one after the other, and only where they belong.
import {showAlert} from '@/platform/alert';
import type {AlertContent} from '@/platform/alert/types';
import {host} from '@/platform/navigation';
import {pushModal} from './modals';
import type {ParamsOf} from './params';
import type {ScreenId} from './Screens';

let lastShown: ScreenId | undefined;

/** Whether this screen came by itself, so that its appearance is no move of the user's. */
export const cameByItself = (screenId: string) => screenId === lastShown;

/**
 * Shows a dialog as soon as nothing lies over its place, the screen with this component id: also no
 * dialog that came before it. Resolves with false when the user has left that place, and so never
 * sees it.
 */
export async function showWhenFree<Screen extends ScreenId>(
  place: string | undefined,
  screenId: Screen,
  props?: ParamsOf<Screen>,
): Promise<boolean> {
  try {
    if (!place || !(await host.whenFree(place))) return false;
    lastShown = screenId;
    await pushModal(screenId, props);
    return true;
  } catch {
    return false;
  }
}

/** Does the same with a message of the system. */
export async function alertWhenFree(place: string, content: AlertContent) {
  if (await host.whenFree(place)) showAlert(content);
}
