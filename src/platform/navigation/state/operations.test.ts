/*
 * Checks the tree operations as pure functions: a test builds a tree, applies changes and reads
 * back ids, options or screens in view, with no view and no timers. Since no view reports the end
 * of a motion, the helpers play that part by settling every node that is moving. The trees are
 * never changed in place, so all tests can start from the same two-tab tree.
 */
import type {ScreenLayout, ScreenOptions} from '../types';
import {
  backStep,
  backSteps,
  dismissModal,
  mergeShownOptions,
  pop,
  popToRoot,
  push,
  selectTab,
  setRoot,
  settle,
  showModal,
} from './operations';
import {
  emptyTree,
  findStack,
  frontScreen,
  optionsOf,
  rootStacks,
  screenNode,
  screensInView,
  stackNode,
  type Tree,
  tabsNode,
} from './tree';

const screen = (id: string, options?: ScreenOptions): ScreenLayout => ({
  kind: 'screen',
  name: `name of ${id}`,
  id,
  options,
});

/** Two tabs, "home" and "shop", each with one screen. */
const tabs = setRoot(
  emptyTree,
  tabsNode({
    kind: 'tabs',
    id: 'tabs',
    options: {popGesture: true, topBar: {height: 1}},
    children: ['home', 'shop'].map(id => ({
      kind: 'stack',
      id: `${id}Stack`,
      options: {popGesture: false},
      children: [screen(id)],
    })),
  }),
);

/** Everything that is on its way reaches its place. */
const rest = (tree: Tree): Tree =>
  [...rootStacks(tree), ...tree.modals]
    .flatMap(stack => [stack, ...stack.screens])
    .reduce((next, {key}) => settle(next, key), tree);

/**
 * Settles after each push, so every screen has arrived before the next goes on top; this also
 * settles a modal that was still moving in.
 */
const pushed = (tree: Tree, target: string, ...ids: string[]) =>
  ids.reduce((next, id) => rest(push(next, target, screenNode(screen(id)))), tree);
/**
 * Leaves the modal on its way in; a test that needs it arrived wraps the call in `rest`.
 */
const modal = (tree: Tree, id: string, options?: ScreenOptions) =>
  showModal(tree, stackNode(screen(id, options)));

/**
 * The target must not be leaving, or its stack isn't found, but the list itself still includes
 * leaving screens.
 */
const idsOf = (tree: Tree, target: string) => findStack(tree, target)?.screens.map(({id}) => id);
const inView = (tree: Tree) => screensInView(tree).map(({id}) => id);

it('pushes onto the stack that holds the target, also in a hidden tab and in a modal', () => {
  const tree = pushed(modal(pushed(tabs, 'home', 'post'), 'dialog'), 'shopStack', 'product');
  expect(idsOf(tree, 'home')).toEqual(['home', 'post']);
  expect(idsOf(tree, 'shop')).toEqual(['shop', 'product']);
  expect(idsOf(pushed(tree, 'dialog', 'next'), 'dialog')).toEqual(['dialog', 'next']);
});

it('leaves the parts that a change does not touch as they are', () => {
  const [, shop] = rootStacks(tabs);
  // `toBe` compares identity: an equal copy of the untouched stack would fail here.
  expect(rootStacks(pushed(tabs, 'home', 'post'))[1]).toBe(shop);
});

it('refuses targets that are not shown, a doubled id and the way below the first screen', () => {
  // Not settled on purpose: "post" is still in the stack, marked as leaving, and must already be
  // refused as a target.
  const gone = pop(pushed(tabs, 'home', 'post'), 'post');
  expect(() => push(gone, 'post', screenNode(screen('x')))).toThrow('"post"');
  expect(() => push(tabs, 'home', screenNode(screen('shop')))).toThrow('already shown');
  expect(() => pop(tabs, 'homeStack')).toThrow('first screen');
  expect(() => dismissModal(tabs, 'home')).toThrow('No modal');
});

it('keeps a popped screen in view until it has moved off', () => {
  const leaving = pop(pushed(tabs, 'home', 'post'), 'post');
  expect(inView(leaving)).toEqual(['post']);
  expect(frontScreen(leaving)?.id).toBe('home');
  expect(inView(rest(leaving))).toEqual(['home']);
});

it('pops a covered screen from under the one in front', () => {
  // "b" is not on top, so it goes at once without a motion and needs no `rest`; popping to the
  // root leaves "c" moving out, which does.
  const tree = pop(pushed(tabs, 'home', 'a', 'b', 'c'), 'b');
  expect(idsOf(tree, 'home')).toEqual(['home', 'a', 'c']);
  expect(idsOf(rest(popToRoot(tree, 'a')), 'home')).toEqual(['home']);
});

it('never has a screen in view that was closed on its way in', () => {
  const opening = push(tabs, 'home', screenNode(screen('post')));
  expect(inView(opening)).toEqual(['home']);
  // Leaving keeps `arrived` false, so "post" doesn't count as in view even while it is still in
  // the stack.
  expect(inView(pop(opening, 'post'))).toEqual(['home']);
  expect(idsOf(rest(pop(opening, 'post')), 'home')).toEqual(['home']);
});

it('covers the screens below a full-screen modal, and shows them below a see-through one', () => {
  expect(inView(rest(modal(tabs, 'page')))).toEqual(['page']);
  const dialog = rest(modal(tabs, 'dialog', {modalPresentationStyle: 'overCurrentContext'}));
  expect(inView(dialog)).toEqual(['home', 'dialog']);
  expect(inView(setRoot(dialog, stackNode(screen('login'))))).toEqual(['login']);
});

it('shows a modal once: again means new props, after its dismissal a new showing', () => {
  const again = stackNode({...screen('dialog'), props: {text: 'new'}});
  const twice = showModal(modal(modal(tabs, 'dialog'), 'other'), again);
  expect(twice.modals.map(({screens}) => screens[0]?.id)).toEqual(['other', 'dialog']);
  expect(frontScreen(twice)?.props).toEqual({text: 'new'});

  // For a moment the old "dialog" moves out while a new one moves in. They share an id but not a
  // key, so settling removes only the old one.
  const reopened = rest(modal(dismissModal(twice, 'dialog'), 'dialog'));
  expect(reopened.modals.map(({screens}) => screens[0]?.id)).toEqual(['other', 'dialog']);
});

it('lays options over each other: defaults, tabs, stack, screen, merged later', () => {
  const defaults: ScreenOptions = {topBar: {height: 0, title: {text: 'none', color: 'red'}}};
  const own = screenNode(screen('post', {topBar: {title: {text: 'own'}}}));
  const tree = push({...tabs, defaults}, 'home', own);
  const optionsNow = (now: Tree) => {
    const stack = findStack(now, 'post');
    return stack && optionsOf(now, stack, stack.screens[1]);
  };
  // Height 1 comes from the tabs over the default 0, `popGesture` false from the stack over the
  // tabs' true, and the red from the defaults under the screen's own text.
  expect(optionsNow(tree)).toEqual({
    popGesture: false,
    topBar: {height: 1, title: {text: 'own', color: 'red'}},
  });
  const later = mergeShownOptions(tree, 'post', {topBar: {title: {text: 'later'}}});
  expect(optionsNow(later)?.topBar?.title).toEqual({text: 'later', color: 'red'});
  // `toEqual` rather than `toBe`, because a merge that finds no target still returns a new tree
  // object.
  expect(mergeShownOptions(tree, 'nobody', {popGesture: true})).toEqual(tree);
});

it('goes back through modals, pushed screens and the first tab, then leaves', () => {
  let tree = modal(pushed(selectTab(tabs, 1), 'shop', 'product'), 'dialog');
  tree = pushed(tree, 'dialog', 'next');
  const steps: string[] = [];
  for (let step = backStep(tree); step.kind !== 'leave'; step = backStep(tree)) {
    // Starts at 4: one pushed screen, two in the modal and one step to the first tab. Nothing is
    // settled in the loop, so leaving nodes must already not count.
    expect(backSteps(tree)).toBe(4 - steps.length);
    steps.push(step.kind);
    if (step.kind === 'pop') tree = pop(tree, step.componentId);
    if (step.kind === 'dismissModal') tree = dismissModal(tree, step.componentId);
    if (step.kind === 'firstTab') tree = selectTab(tree, 0);
  }
  expect(steps).toEqual(['pop', 'dismissModal', 'pop', 'firstTab']);
  expect(backSteps(tree)).toBe(0);
});
