import {host} from '@/platform/navigation';
import {Navigation} from './Navigation';
import {startApp} from './startApp';

/**
 * Closes the screen, however it was opened; the first screen of a root leads to the home tab. A screen
 * that the user has left already closes nothing: she is somewhere else by now.
 */
export async function goBack(componentId: string) {
  for (const close of [Navigation.pop, Navigation.dismissModal, Navigation.dismissOverlay]) {
    try {
      await close(componentId);
      return;
    } catch {
      // It was opened in another way.
    }
  }
  if (host.isOpen(componentId)) await startApp();
}
