// Routes a link that opened the application while it was running.
import {Storage} from '@/session/Storage';
import {getStackComponentByDeepLink} from '../deepLinks';
import {Navigation} from '../Navigation';
import {selectTab} from '../tabs';
import {unlessMoved} from '../unlessMoved';

export async function deepLinkDirectToScreen({url}: {url?: string}) {
  try {
    const target = await unlessMoved(getStackComponentByDeepLink(url));
    if (!target) return;
    const {stackId, stackIndex, component} = target;
    // Selecting the tab in front would count as a second press, which scrolls its list to the top.
    if (Storage.currentScreenStackId !== stackId) selectTab(stackIndex);
    if (!component) return;
    Navigation.dismissModals();
    await Navigation.push(Storage.currentScreenStackId, component);
  } catch {
    // A link that can't be followed leaves the user where they are.
  }
}
