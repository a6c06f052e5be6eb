import {currentTree} from '@/platform/navigation/shownTree';
import {findStack} from '@/platform/navigation/state/tree';
import {Navigation} from './Navigation';

/** Gives a screen's top bar a title, unless it has one. */
export function fillEmptyTitle(componentId: string, text: string) {
  const screen = findStack(currentTree(), componentId)?.screens.find(({id}) => id === componentId);
  if (screen && !screen.options.topBar?.title?.text) {
    Navigation.mergeOptions(componentId, {topBar: {title: {text}}});
  }
}
