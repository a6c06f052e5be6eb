import {Navigation} from '../Navigation';
import {backToTabRoot, getStackIdFromStackIndex} from '../tabs';

/** Shows the first screen of a tab, and closes what is open over it. */
export function openTabAnew(index: number) {
  Navigation.popToRoot(getStackIdFromStackIndex(index)).catch(() => {});
  backToTabRoot(index);
}
