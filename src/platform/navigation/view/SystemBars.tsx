import {StatusBar} from 'react-native';
import {frontScreen, frontStack, optionsOf, type Tree} from '../state/tree';
import {useOrientation} from './orientation';

/** The phone's status bar and the way the phone is held, as the screen in front wants them. */
export function SystemBars({tree}: {tree: Tree}) {
  const stack = frontStack(tree);
  const front = frontScreen(tree);
  const {layout, statusBar} = stack ? optionsOf(tree, stack, front) : tree.defaults;
  useOrientation(layout?.orientation, front?.key);
  return (
    <StatusBar
      animated
      barStyle={statusBar?.style === 'light' ? 'light-content' : 'dark-content'}
      hidden={statusBar?.visible === false}
    />
  );
}
