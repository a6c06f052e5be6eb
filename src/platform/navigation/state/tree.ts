// What is shown, as plain data: one root (a stack, or tabs of stacks), the modals above it and the
// overlays above all. A screen that is being closed stays in the tree, marked as moving, until the
// view has moved it out; only then is it gone.
import type {ScreenLayout, ScreenOptions, StackLayout, TabsLayout} from '../types';
import {mergeOptions} from './options';

/** in: on its way to its place; out: on its way off; held: under the finger that drags it. */
export type Moving = 'in' | 'out' | 'held';

type Shown = {
  /** Names this one showing; an id may be shown again, a key never. */
  key: string;
  id: string;
  options: ScreenOptions;
  moving?: Moving;
  /** Has reached its place, so that the user has seen it. */
  arrived: boolean;
};
export type ScreenNode = Shown & {kind: 'screen'; name: string; props: Record<string, unknown>};
export type StackNode = Shown & {kind: 'stack'; screens: ScreenNode[]};
export type TabsNode = {
  kind: 'tabs';
  key: string;
  id: string;
  options: ScreenOptions;
  stacks: StackNode[];
  selected: number;
};
export type Tree = {
  defaults: ScreenOptions;
  root?: StackNode | TabsNode;
  modals: StackNode[];
  overlays: ScreenNode[];
};

export const emptyTree: Tree = {defaults: {}, modals: [], overlays: []};

let shown = 0;

export function screenNode(layout: ScreenLayout, ownOptions?: ScreenOptions): ScreenNode {
  const key = `Component${++shown}`;
  return {
    kind: 'screen',
    key,
    id: layout.id ?? key,
    name: layout.name,
    options: mergeOptions(ownOptions, layout.options),
    props: layout.props ?? {},
    arrived: true,
  };
}

export function stackNode(
  layout: StackLayout | ScreenLayout,
  ownOptions?: ScreenOptions,
): StackNode {
  const key = `Stack${++shown}`;
  const children = layout.kind === 'stack' ? layout.children : [layout];
  return {
    kind: 'stack',
    key,
    id: (layout.kind === 'stack' && layout.id) || key,
    options: (layout.kind === 'stack' && layout.options) || {},
    screens: children.map(child => screenNode(child, ownOptions)),
    arrived: true,
  };
}

export function tabsNode(layout: TabsLayout): TabsNode {
  return {
    kind: 'tabs',
    key: `Tabs${++shown}`,
    id: layout.id,
    options: layout.options ?? {},
    stacks: layout.children.map(child => stackNode(child)),
    selected: layout.options?.bottomTabs?.currentTabIndex ?? 0,
  };
}

export const isLeaving = (node: Shown) => node.moving === 'out';
export const staying = <T extends Shown>(nodes: T[]) => nodes.filter(node => !isLeaving(node));
export const topOf = (stack: StackNode) => staying(stack.screens).at(-1);

export const rootStacks = ({root}: Tree): StackNode[] =>
  root ? (root.kind === 'tabs' ? root.stacks : [root]) : [];

/** The stack of the root that is on show: its only one, or that of the selected tab. */
export const rootStack = ({root}: Tree) =>
  root?.kind === 'tabs' ? root.stacks[root.selected] : root;

/** The stack that the user is working in: that of the top modal, else that of the root. */
export const frontStack = (tree: Tree) => staying(tree.modals).at(-1) ?? rootStack(tree);

export const frontScreen = (tree: Tree) => {
  const stack = frontStack(tree);
  return stack && topOf(stack);
};

/** The screen right beneath this one: in its stack or, for the first of a modal, below the modal. */
export function openerOf(tree: Tree, id: string): ScreenNode | undefined {
  const stacks = [rootStack(tree), ...staying(tree.modals)];
  const screens = stacks.flatMap(stack => staying(stack?.screens ?? []));
  return screens[screens.findLastIndex(screen => screen.id === id) - 1];
}

/**
 * Whether nothing lies over this screen, a modal or a screen on its way off does, or the user is
 * elsewhere.
 */
export function standingOf(tree: Tree, id: string): 'free' | 'covered' | 'left' {
  const stacks = [rootStack(tree), ...tree.modals];
  const own = stacks.findLast(stack => stack && !isLeaving(stack) && topOf(stack)?.id === id);
  if (!own) return 'left';
  return own === stacks.at(-1) && own.screens.at(-1)?.id === id ? 'free' : 'covered';
}

/** The stack with this id or with a screen of this id; a modal's before the root's. */
export const findStack = (tree: Tree, targetId: string) =>
  [...staying(tree.modals).reverse(), ...rootStacks(tree)].find(
    stack => stack.id === targetId || staying(stack.screens).some(({id}) => id === targetId),
  );

/** What every screen of this stack starts from: the defaults and, in a tab, the options of the tabs. */
const optionsBelow = ({defaults, root}: Tree, stack?: StackNode) =>
  root?.kind === 'tabs' && stack && root.stacks.includes(stack)
    ? mergeOptions(defaults, root.options)
    : defaults;

export const optionsOf = (tree: Tree, stack: StackNode, screen?: ScreenNode) =>
  mergeOptions(optionsBelow(tree, stack), stack.options, screen?.options);

/** A modal over the current content leaves what is below it in view. */
export const isSeeThrough = (tree: Tree, modal: StackNode) =>
  optionsOf(tree, modal, modal.screens[0]).modalPresentationStyle === 'overCurrentContext';

/** The stacks that the user sees, bottom first; a modal on its way in does not cover anything yet. */
export function stacksInView(tree: Tree): StackNode[] {
  const root = rootStack(tree);
  const stacks = [...(root ? [root] : []), ...tree.modals.filter(modal => modal.arrived)];
  const cover = stacks.findLastIndex(stack => stack !== root && !isSeeThrough(tree, stack));
  return stacks.slice(Math.max(cover, 0));
}

/** The screens that the user sees, bottom first; one still on its way in is not among them yet. */
export const screensInView = (tree: Tree): ScreenNode[] =>
  stacksInView(tree).flatMap(stack => stack.screens.filter(({arrived}) => arrived).at(-1) ?? []);

/** The modal or screen that is shown under this key. */
export const findNode = (tree: Tree, key: string): StackNode | ScreenNode | undefined => {
  const stacks = [...rootStacks(tree), ...tree.modals];
  return [...stacks, ...stacks.flatMap(({screens}) => screens)].find(node => node.key === key);
};

/** The modal or screen with this id that is on its way off. */
export const findLeaving = (tree: Tree, id: string): StackNode | ScreenNode | undefined =>
  tree.modals
    .filter(isLeaving)
    .find(modal => modal.id === id || modal.screens.some(screen => screen.id === id)) ??
  [...rootStacks(tree), ...tree.modals]
    .flatMap(({screens}) => screens)
    .find(screen => screen.id === id && isLeaving(screen));
