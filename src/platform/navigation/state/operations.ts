// Every change of what is shown: from one tree to the next. What can't be done throws.
import type {ScreenOptions} from '../types';
import {mergeOptions} from './options';
import {
  findStack,
  isLeaving,
  rootStack,
  type ScreenNode,
  type StackNode,
  staying,
  type TabsNode,
  type Tree,
  topOf,
} from './tree';

export class NavigationError extends Error {
  override name = 'NavigationError';
}

/** Maps a list, and keeps the list itself when no entry changed: unchanged parts don't redraw. */
function mapNodes<T>(nodes: T[], change: (node: T) => T | undefined): T[] {
  const next = nodes.flatMap(node => change(node) ?? []);
  return next.length === nodes.length && next.every((node, i) => node === nodes[i]) ? nodes : next;
}

function changeStacks(tree: Tree, change: (stack: StackNode) => StackNode): Tree {
  const {root} = tree;
  const modals = mapNodes(tree.modals, change);
  if (root?.kind !== 'tabs') return {...tree, modals, root: root && change(root)};
  const stacks = mapNodes(root.stacks, change);
  return {...tree, modals, root: stacks === root.stacks ? root : {...root, stacks}};
}

const changeScreens = (
  stack: StackNode,
  change: (screen: ScreenNode) => ScreenNode | undefined,
) => {
  const screens = mapNodes(stack.screens, change);
  return screens === stack.screens ? stack : {...stack, screens};
};

function stackHolding(tree: Tree, targetId: string): StackNode {
  const stack = findStack(tree, targetId);
  if (!stack) throw new NavigationError(`Nothing is shown under the id "${targetId}"`);
  return stack;
}

const leave = <T extends ScreenNode | StackNode>(node: T): T => ({...node, moving: 'out'});
const enter = <T extends ScreenNode | StackNode>(node: T): T => ({
  ...node,
  moving: 'in',
  arrived: false,
});

/** A new root takes the place of the old one and of the modals above it; overlays stay. */
export const setRoot = (tree: Tree, root: StackNode | TabsNode): Tree => ({
  ...tree,
  root,
  modals: [],
});

export function push(tree: Tree, targetId: string, screen: ScreenNode): Tree {
  const target = stackHolding(tree, targetId);
  if (findStack(tree, screen.id)) throw new NavigationError(`"${screen.id}" is already shown`);
  return changeStacks(tree, stack =>
    stack === target ? {...stack, screens: [...stack.screens, enter(screen)]} : stack,
  );
}

/** Takes the screen out of its stack; a stack id means its top screen. */
export function pop(tree: Tree, targetId: string): Tree {
  const target = stackHolding(tree, targetId);
  const top = topOf(target);
  const screen = staying(target.screens).find(({id}) => id === targetId) ?? top;
  if (screen === target.screens[0])
    throw new NavigationError(`"${targetId}" is the first screen of its stack and stays`);
  return changeStacks(tree, stack =>
    stack === target
      ? changeScreens(stack, one => (one !== screen ? one : one === top ? leave(one) : undefined))
      : stack,
  );
}

export function popToRoot(tree: Tree, targetId: string): Tree {
  const target = stackHolding(tree, targetId);
  const [first] = target.screens;
  const top = topOf(target);
  return changeStacks(tree, stack =>
    stack === target
      ? changeScreens(stack, one => {
          if (one === first || isLeaving(one)) return one;
          return one === top ? leave(one) : undefined;
        })
      : stack,
  );
}

/** A modal that is already shown comes to the front with its new props instead of standing twice. */
export function showModal(tree: Tree, modal: StackNode): Tree {
  const first = modal.screens[0];
  const holder = first && findStack(tree, first.id);
  if (!first || !holder) return {...tree, modals: [...tree.modals, enter(modal)]};
  if (!tree.modals.includes(holder)) throw new NavigationError(`"${first.id}" is already shown`);
  const renewed = changeScreens(holder, screen =>
    screen.id === first.id ? {...screen, props: first.props, options: first.options} : screen,
  );
  return {...tree, modals: [...tree.modals.filter(one => one !== holder), renewed]};
}

export function dismissModal(tree: Tree, targetId: string): Tree {
  const target = findStack(tree, targetId);
  if (!target || !tree.modals.includes(target))
    throw new NavigationError(`No modal is shown under the id "${targetId}"`);
  return {...tree, modals: mapNodes(tree.modals, one => (one === target ? leave(one) : one))};
}

export function showOverlay(tree: Tree, overlay: ScreenNode): Tree {
  const others = tree.overlays.filter(({id}) => id !== overlay.id);
  return {...tree, overlays: [...others, overlay]};
}

export function dismissOverlay(tree: Tree, id: string): Tree {
  const overlays = tree.overlays.filter(overlay => overlay.id !== id);
  if (overlays.length === tree.overlays.length)
    throw new NavigationError(`No overlay is shown under the id "${id}"`);
  return {...tree, overlays};
}

/** An index without a tab changes nothing. */
export function selectTab(tree: Tree, index: number): Tree {
  const {root} = tree;
  if (root?.kind !== 'tabs' || !root.stacks[index] || root.selected === index) return tree;
  return {...tree, root: {...root, selected: index}};
}

/** Options for an id that is not shown have nothing to change. */
export function mergeShownOptions(tree: Tree, targetId: string, options: ScreenOptions): Tree {
  const merge = <T extends {id: string; options: ScreenOptions}>(node: T): T =>
    node.id === targetId ? {...node, options: mergeOptions(node.options, options)} : node;
  if (tree.root?.kind === 'tabs' && tree.root.id === targetId)
    return {...tree, root: merge(tree.root)};
  const overlays = mapNodes(tree.overlays, merge);
  return changeStacks({...tree, overlays}, stack => merge(changeScreens(stack, merge)));
}

/** A finger takes hold of a screen to drag it away; letting go either pops it or lets it back. */
export const hold = (tree: Tree, key: string) => setMoving(tree, key, 'held');
export const letBack = (tree: Tree, key: string) => setMoving(tree, key, 'in');

const setMoving = (tree: Tree, key: string, moving: 'held' | 'in') =>
  changeStacks(tree, stack =>
    changeScreens(stack, one => (one.key === key && !isLeaving(one) ? {...one, moving} : one)),
  );

/** The view has moved a screen or a modal to its place, or off. */
export function settle(tree: Tree, key: string): Tree {
  const arrive = <T extends ScreenNode | StackNode>(node: T): T | undefined => {
    if (node.key !== key || !node.moving) return node;
    return isLeaving(node) ? undefined : {...node, moving: undefined, arrived: true};
  };
  const modals = mapNodes(tree.modals, arrive);
  return changeStacks({...tree, modals}, stack => changeScreens(stack, arrive));
}

type BackStep =
  {kind: 'pop' | 'dismissModal'; componentId: string} | {kind: 'firstTab'} | {kind: 'leave'};

/** What the back button does next, when no screen has taken it over. */
export function backStep(tree: Tree): BackStep {
  const modal = staying(tree.modals).at(-1);
  const stack = modal ?? rootStack(tree);
  const top = stack && topOf(stack);
  if (top && staying(stack.screens).length > 1) return {kind: 'pop', componentId: top.id};
  if (modal && top) return {kind: 'dismissModal', componentId: top.id};
  return tree.root?.kind === 'tabs' && tree.root.selected > 0
    ? {kind: 'firstTab'}
    : {kind: 'leave'};
}

/** How many times the back button works before the user has left the application. */
export function backSteps(tree: Tree): number {
  const stack = rootStack(tree);
  const pushed = stack ? staying(stack.screens).length - 1 : 0;
  const inModals = staying(tree.modals).map(modal => staying(modal.screens).length);
  const tab = tree.root?.kind === 'tabs' && tree.root.selected > 0 ? 1 : 0;
  return inModals.reduce((sum, screens) => sum + screens, pushed + tab);
}
