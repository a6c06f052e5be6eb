// The one tree that is shown, its changes and the events that follow from them.
import {createEvent} from './events';
import {settle} from './state/operations';
import {
  emptyTree,
  findNode,
  isLeaving,
  type Moving,
  type ScreenNode,
  screensInView,
  stacksInView,
  type Tree,
} from './state/tree';
import type {ModalDismissedEvent, ScreenEvent} from './types';

export const screenAppeared = createEvent<ScreenEvent>();
export const screenDisappeared = createEvent<ScreenEvent>();
export const modalDismissed = createEvent<ModalDismissedEvent>();

/** A view that says nothing (a page in the background, say) holds nobody up for longer. */
const LONGEST_MOTION_MS = 1500;

let tree: Tree = emptyTree;
let views = 0;
let appeared: ScreenNode[] = [];
const watchers = new Set<() => void>();
/** The keys of the screens whose component is there: only those can hear that they appeared. */
const standing = new Set<string>();
/** Screens that have reached their place before their component was there. */
const early = new Set<string>();
/** Who waits for the end of a motion, by the key of what moves. */
const arrivals = new Map<string, {moving: Moving; arrive: () => void}>();
const builds = new Map<string, () => void>();

export const currentTree = () => tree;

export function watchTree(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}

/** While no view draws the tree, everything is in its place at once. */
export function attachView() {
  views++;
  return () => {
    views--;
  };
}

const eventOf = ({id, name, props}: ScreenNode): ScreenEvent => ({
  componentId: id,
  componentName: name,
  componentType: 'Component',
  props,
});

const missingFrom = <T extends {key: string}>(nodes: T[], others: T[]) =>
  nodes.filter(({key}) => !others.some(other => other.key === key));

function announce() {
  const before = appeared;
  const inView = screensInView(tree);
  appeared = inView.filter(({key}) => views === 0 || standing.has(key));
  for (const screen of missingFrom(before, inView)) screenDisappeared.raise(eventOf(screen));
  for (const screen of missingFrom(appeared, before)) screenAppeared.raise(eventOf(screen));
}

export function showTree(next: Tree) {
  if (next === tree) return;
  const dismissed = missingFrom(tree.modals, next.modals).filter(isLeaving);
  tree = next;
  // Listeners hear of it before the view redraws: a screen that goes still learns that it does.
  announce();
  for (const {screens} of dismissed) {
    const [first] = screens;
    if (first) modalDismissed.raise({componentId: first.id, componentName: first.name});
  }
  for (const watcher of watchers) watcher();
  for (const [key, {moving, arrive}] of arrivals)
    if (findNode(next, key)?.moving !== moving) arrive();
}

export const settleNode = (key: string) => showTree(settle(tree, key));

/**
 * A screen has been moved to its place, or off. Its component, when it is still being built, is not
 * interrupted by what follows from that.
 */
export function screenMoved({key, moving}: ScreenNode) {
  if (moving === 'out' || standing.has(key)) settleNode(key);
  else early.add(key);
}

/** The component of a screen is there, until the returned function is called. */
export function screenStands(key: string) {
  standing.add(key);
  if (early.delete(key)) settleNode(key);
  announce();
  builds.get(key)?.();
  return () => {
    standing.delete(key);
  };
}

/** Resolves when the component of a screen is there, or is taking long. */
export async function built(key: string): Promise<void> {
  if (views === 0 || standing.has(key) || !findNode(tree, key)) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  await new Promise<void>(resolve => {
    builds.set(key, resolve);
    timer = setTimeout(resolve, LONGEST_MOTION_MS);
  });
  clearTimeout(timer);
  builds.delete(key);
}

const isDrawn = (key: string) =>
  views > 0 &&
  [...tree.modals, ...[...stacksInView(tree), ...tree.modals].flatMap(({screens}) => screens)].some(
    node => node.key === key,
  );

/** Resolves when the screen or modal has ended its motion, or has been turned back on the way. */
export async function settled(key: string): Promise<void> {
  const moving = findNode(tree, key)?.moving;
  if (!moving) return;
  if (!isDrawn(key)) return settleNode(key);
  const waiting = arrivals.get(key);
  await new Promise<void>(resolve => {
    const timer = setTimeout(() => settleNode(key), LONGEST_MOTION_MS);
    const arrive = () => {
      clearTimeout(timer);
      arrivals.delete(key);
      early.delete(key);
      waiting?.arrive();
      resolve();
    };
    arrivals.set(key, {moving, arrive});
  });
}
