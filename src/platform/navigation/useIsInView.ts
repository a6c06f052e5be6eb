import {useSyncExternalStore} from 'react';
import {currentTree, watchTree} from './shownTree';
import {screensInView} from './state/tree';

/** Whether the user sees this screen: it has come to its place, and nothing covers it. */
export const useIsInView = (componentId: string) =>
  useSyncExternalStore(watchTree, () =>
    screensInView(currentTree()).some(({id}) => id === componentId),
  );
