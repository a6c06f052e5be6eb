import {currentTree, watchTree} from './shownTree';
import {standingOf} from './state/tree';

/**
 * Resolves with true once nothing lies over the screen, or with false once the user has left it. It
 * looks after whoever made the change: a dialog that closes may lead to another screen.
 */
export const whenFree = (componentId: string) =>
  new Promise<boolean>(resolve => {
    const look = () =>
      setTimeout(() => {
        const standing = standingOf(currentTree(), componentId);
        if (standing === 'covered') return;
        stop();
        resolve(standing === 'free');
      });
    const stop = watchTree(look);
    look();
  });
