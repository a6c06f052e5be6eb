// The browser's back button and Escape. The session history holds one entry for each open level, so
// the button always has something to go back to, and leaves the page when nothing is open.
import type {BackButtonOwner} from './backButtonOwner';
import type {Unsubscribe} from './types';

/** When the browser does not answer a journey through its history, it is not waited for. */
const JOURNEY_MS = 500;

const levelOf = (state: unknown): number =>
  typeof state === 'object' && state !== null && 'level' in state ? Number(state.level) : 0;

export function connectBackButton(owner: BackButtonOwner): Unsubscribe {
  // After a reload the entries of the closed screens are still there; the first follow leaves them.
  let level = levelOf(history.state);
  let journey: ReturnType<typeof setTimeout> | undefined;
  let change: ReturnType<typeof setTimeout> | undefined;

  function follow() {
    if (journey) return;
    const steps = owner.countSteps();
    while (level < steps) history.pushState({level: ++level}, '');
    if (level === steps) return;
    journey = setTimeout(() => arrive(history.state), JOURNEY_MS);
    history.go(steps - level);
  }

  function arrive(state: unknown) {
    clearTimeout(journey);
    journey = undefined;
    level = levelOf(state);
  }

  function onPopState({state}: PopStateEvent) {
    const isOwnJourney = !!journey;
    const left = level;
    arrive(state);
    if (!isOwnJourney) for (let step = left; step > level; step--) owner.goBack();
    follow();
  }

  function onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Escape' && !event.defaultPrevented && !event.repeat) owner.goBack();
  }

  // Screens that are exchanged in one go need no journey through the history.
  const unsubscribe = owner.onStepsChanged(() => {
    clearTimeout(change);
    change = setTimeout(follow);
  });
  window.addEventListener('popstate', onPopState);
  window.addEventListener('keydown', onKeyDown);
  return () => {
    unsubscribe();
    clearTimeout(change);
    clearTimeout(journey);
    window.removeEventListener('popstate', onPopState);
    window.removeEventListener('keydown', onKeyDown);
  };
}
