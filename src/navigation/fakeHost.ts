// Stands in for the navigation host in tests: remembers what it was told, and raises events.
import type {NavigationHost, ScreenLayout, ScreenOptions} from '@/platform/navigation/types';

/**
 * With `never` as its parameter, a listener for one specific event type fits into the same sets;
 * `raise` casts the details to match.
 */
type Listener = (event: never) => void;

/**
 * These sets live as long as the module. `jest.clearAllMocks` does not empty them, so listeners
 * installed once keep working from test to test.
 */
const listeners = {
  appeared: new Set<Listener>(),
  disappeared: new Set<Listener>(),
  buttonPressed: new Set<Listener>(),
  tabSelected: new Set<Listener>(),
  modalDismissed: new Set<Listener>(),
};
type EventName = keyof typeof listeners;

export const useBottomTab = () => undefined;

/**
 * Returns the unsubscribe function that effects use for their cleanup.
 */
const listenTo = (event: EventName) => (listener: Listener) => {
  listeners[event].add(listener);
  return () => listeners[event].delete(listener);
};

/**
 * Makes a new mock per operation, so calls are counted separately. The implementation is passed to
 * `jest.fn`, so it survives `jest.clearAllMocks`.
 */
const resolved = () => jest.fn(() => Promise.resolve('component-1'));

/**
 * `satisfies` checks the names against the real host but keeps the mock types, so tests can still
 * call `mockRejectedValueOnce` and the like.
 */
export const host = {
  setDefaultOptions: jest.fn(),
  setRoot: resolved(),
  push: resolved(),
  pop: resolved(),
  popToRoot: resolved(),
  showModal: resolved(),
  dismissModal: resolved(),
  dismissModals: jest.fn(),
  showOverlay: resolved(),
  dismissOverlay: resolved(),
  mergeOptions: jest.fn(),
  isOpen: jest.fn(() => true),
  openerOf: () => 'opener',
  whenFree: jest.fn(async () => true),
  onBackPressed: () => () => {},
  onScreenAppeared: listenTo('appeared'),
  onScreenDisappeared: listenTo('disappeared'),
  onButtonPressed: listenTo('buttonPressed'),
  onTabSelected: listenTo('tabSelected'),
  onModalDismissed: listenTo('modalDismissed'),
} satisfies Partial<Record<keyof NavigationHost, unknown>>;

/**
 * Listeners run synchronously, so a test can check their effects on the next line.
 */
export function raise(event: EventName, details: object) {
  for (const listener of listeners[event]) listener(details as never);
}

const calls = (operation: jest.Mock): unknown[][] => operation.mock.calls;

/** The screens pushed since the last test, with what a test asks about them. */
export const pushed = () =>
  calls(host.push).map(([stackId, layout]) => {
    const {name, props, options} = layout as ScreenLayout;
    // `screenName` is dropped, so tests compare only the other props.
    const {screenName: _, ...own} = props ?? {};
    const title = options?.topBar?.title?.text ?? '';
    return {stackId, name, title, hasTopBar: options?.topBar?.visible ?? false, props: own};
  });

/** The tabs selected by the program. */
export const selectedTabs = () =>
  calls(host.mergeOptions).map(
    ([, options]) => (options as ScreenOptions).bottomTabs?.currentTabIndex,
  );
