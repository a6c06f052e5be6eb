import {useSyncExternalStore} from 'react';
import {currentTree, watchTree} from './shownTree';
import {rootStacks} from './state/tree';

/** What the tab of a stack is to show, for a tab bar that is not the host's own. */
export const useBottomTab = (stackId: string) =>
  useSyncExternalStore(
    watchTree,
    () => rootStacks(currentTree()).find(({id}) => id === stackId)?.options.bottomTab,
  );
