// The operations of the navigation host. Each changes the tree at once and resolves when the screen
// it concerns has moved; the view draws the tree as it stands.
import {Keyboard, Platform} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import {createEvent} from './events';
import {
  componentOf,
  isRegistered,
  registerScreen,
  requireRegistration,
  setLazyRegistrator,
} from './registrations';
import {
  built,
  currentTree,
  modalDismissed,
  screenAppeared,
  screenDisappeared,
  settled,
  showTree,
} from './shownTree';
import * as change from './state/operations';
import {
  findLeaving,
  findStack,
  frontScreen,
  frontStack,
  openerOf,
  optionsOf,
  screenNode,
  stackNode,
  tabsNode,
  topOf,
} from './state/tree';
import type {ButtonPressedEvent, NavigationHost, ScreenLayout, TabSelectedEvent} from './types';
import {whenFree} from './whenFree';

export const TOP_BAR_HEIGHT = 56;
export const TAB_BAR_HEIGHT = 56;

const buttonPressed = createEvent<ButtonPressedEvent>();
const tabSelected = createEvent<TabSelectedEvent>();
const appLaunched = createEvent<void>();
/**
 * Moves only forwards: `ahead` until the first view is up, `unheard` while no one listens, then
 * `heard` for good.
 */
let launch: 'ahead' | 'unheard' | 'heard' = 'ahead';
/**
 * Counted here because an event raised without listeners is lost.
 */
let launchListeners = 0;

type BackHandler = {componentId?: string; handle: () => boolean};
/**
 * In the order of subscription; goBack asks the latest first.
 */
let backHandlers: BackHandler[] = [];

/**
 * Looks up the component before the tree is touched, so a name that stays unknown makes push
 * reject with nothing shown.
 */
const ownOptions = ({name}: ScreenLayout) => componentOf(name).options;

/** Also raised when the tab is selected already: a second press scrolls its list to the top. */
export function selectTab(index: number) {
  const {root} = currentTree();
  if (root?.kind !== 'tabs' || !root.stacks[index]) return;
  // Takes the old index from the tree before the change. Delivery waits for the running code, so
  // listeners already find the new tab selected.
  tabSelected.raise({selectedTabIndex: index, unselectedTabIndex: root.selected});
  showTree(change.selectTab(currentTree(), index));
}

export const pressButton = (event: ButtonPressedEvent) => buttonPressed.raise(event);

/** The first view is up. Without a listener yet, the news is kept for the first one that comes. */
export function launched() {
  if (launch === 'ahead') launch = 'unheard';
  tellLaunch();
}
function tellLaunch() {
  if (launch !== 'unheard' || launchListeners === 0) return;
  launch = 'heard';
  appLaunched.raise();
}

/** One press of the back button; false when there is nothing left to go back from. */
export function goBack(): boolean {
  const tree = currentTree();
  const front = frontScreen(tree);
  const stack = frontStack(tree);
  const handlers = backHandlers.filter(({componentId}) => componentId === front?.id);
  // The first handler that returns true ends the press, and older ones are not asked. `filter` has
  // made a copy, so reversing it leaves the order of `backHandlers` alone.
  if (handlers.reverse().some(({handle}) => handle())) return true;

  const allowed = stack && optionsOf(tree, stack, front).hardwareBackButton;
  const step = change.backStep(tree);
  if (step.kind === 'leave') return false;
  if (step.kind === 'firstTab') selectTab(0);
  // Only an explicit false forbids the step; an option left unset allows it. A forbidden press
  // still returns true, so it does not leave the application.
  if (step.kind === 'pop' && allowed?.popStackOnPress !== false) host.pop(step.componentId);
  if (step.kind === 'dismissModal' && allowed?.dismissModalOnPress !== false)
    host.dismissModal(step.componentId);
  return true;
}

export const host: NavigationHost = {
  registerScreen,
  setLazyRegistrator,
  isRegistered,

  setDefaultOptions: options => showTree({...currentTree(), defaults: options}),

  async setRoot(layout) {
    const stacks = layout.kind === 'tabs' ? layout.children : [layout];
    // All names are checked before the tree changes, so an unknown one in the second tab does not
    // leave half a root behind.
    for (const stack of stacks)
      for (const {name} of stack.kind === 'stack' ? stack.children : [stack])
        requireRegistration(name);
    const root = layout.kind === 'tabs' ? tabsNode(layout) : stackNode(layout);
    showTree(change.setRoot(currentTree(), root));
    await built(frontScreen(currentTree())?.key ?? '');
    return root.id;
  },

  async push(targetId, layout) {
    const screen = screenNode(layout, ownOptions(layout));
    showTree(change.push(currentTree(), targetId, screen));
    await settled(screen.key);
    return screen.id;
  },

  async pop(targetId) {
    const leaving = findLeaving(currentTree(), targetId);
    const stack = findStack(currentTree(), targetId);
    // Read before the change, because afterwards another screen is on top and the wait would be
    // for the wrong one.
    const top = stack && topOf(stack);
    // A screen that is already on its way out is not popped again; the call only waits for it. An
    // id found nowhere still goes to `change.pop`.
    if (stack || !leaving) showTree(change.pop(currentTree(), targetId));
    await settled((top ?? leaving)?.key ?? '');
    return targetId;
  },

  async popToRoot(targetId) {
    const stack = findStack(currentTree(), targetId);
    const top = stack && topOf(stack);
    showTree(change.popToRoot(currentTree(), targetId));
    await settled(top?.key ?? '');
    return targetId;
  },

  async showModal(layout) {
    // A phone's keyboard would lie over it. A browser takes the focus from the field below by itself.
    if (Platform.OS !== 'web') Keyboard.dismiss();
    const screens = layout.kind === 'stack' ? layout.children : [layout];
    const modal = stackNode(layout, screens[0] && ownOptions(screens[0]));
    // Answers with the id of the last screen: a stack of a and b gives b. The stack's own id
    // serves only if it has no screens.
    const id = modal.screens.at(-1)?.id ?? modal.id;
    showTree(change.showModal(currentTree(), modal));
    // Looks the stack up in the changed tree, since a second showing of the same id need not have
    // put this new node there.
    await settled(findStack(currentTree(), id)?.key ?? '');
    return id;
  },

  async dismissModal(componentId) {
    const tree = currentTree();
    const modal = findStack(tree, componentId) ?? findLeaving(tree, componentId);
    // A modal already leaving is only waited for, so several dismissals share one movement. For an
    // unknown id `modal` is undefined, and the change is tried and can reject.
    if (modal?.moving !== 'out') showTree(change.dismissModal(tree, componentId));
    await settled(modal?.key ?? '');
    return componentId;
  },

  dismissModals() {
    // No promise is handed out here, so a rejection would otherwise go unhandled.
    for (const {id} of currentTree().modals) host.dismissModal(id).catch(() => {});
  },

  async showOverlay(layout) {
    const overlay = screenNode(layout, ownOptions(layout));
    // Unlike push and showModal, this does not wait for any movement to settle.
    showTree(change.showOverlay(currentTree(), overlay));
    return overlay.id;
  },

  async dismissOverlay(componentId) {
    showTree(change.dismissOverlay(currentTree(), componentId));
    return componentId;
  },

  mergeOptions(targetId, options) {
    showTree(change.mergeShownOptions(currentTree(), targetId, options));
    const index = options.bottomTabs?.currentTabIndex;
    // Compared with undefined because 0 is a valid tab. Only the root's own id selects; with
    // another target the index is merged and no tab is pressed.
    if (index !== undefined && currentTree().root?.id === targetId) selectTab(index);
  },

  isOpen: componentId => findStack(currentTree(), componentId) !== undefined,

  openerOf: componentId => openerOf(currentTree(), componentId)?.id,

  whenFree,

  // The default is taken at subscription, so the handler stays with the screen in front at that
  // moment, whatever comes to the front later.
  onBackPressed(handle, componentId = frontScreen(currentTree())?.id) {
    const own = {componentId, handle};
    backHandlers = [...backHandlers, own];
    return () => {
      // Compares the entry and not the function, so one function attached twice is removed one at
      // a time.
      backHandlers = backHandlers.filter(one => one !== own);
    };
  },

  constants: async () => ({
    statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
    topBarHeight: TOP_BAR_HEIGHT,
    bottomTabsHeight: TAB_BAR_HEIGHT,
  }),

  onAppLaunched(listener) {
    const stop = appLaunched.listen(listener);
    launchListeners++;
    // Comes after listening and counting, so that news kept from before reaches this very
    // listener.
    tellLaunch();
    return () => {
      launchListeners--;
      stop();
    };
  },
  onScreenAppeared: screenAppeared.listen,
  onScreenDisappeared: screenDisappeared.listen,
  onButtonPressed: buttonPressed.listen,
  onTabSelected: tabSelected.listen,
  onModalDismissed: modalDismissed.listen,
};
