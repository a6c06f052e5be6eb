// Makes every screen known to the navigation host, each inside the wrappers that it needs. The code
// of a screen is loaded when the screen is first shown.
import type {ScreenId} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {deferScreen} from './deferScreen';
import {placeholderOf} from './placeholderOf';
import {SCREENS} from './screens';
import {EAGER_SCREENS, WRAPPER_SETS, type Wrapper} from './wrapperSets';
import {wrapScreen} from './wrapScreen';

const wrappersOf = new Map<string, Wrapper[]>(
  WRAPPER_SETS.flatMap(({wrappers, screens}) => screens.map(id => [id, wrappers] as const)),
);

function register(id: ScreenId) {
  const wrappers = wrappersOf.get(id) ?? [];
  host.registerScreen(id, () => {
    const load = SCREENS[id];
    return wrapScreen(load ? deferScreen(load) : placeholderOf(id), wrappers);
  });
}

const isLazy = (id: string): id is ScreenId =>
  wrappersOf.has(id) && !EAGER_SCREENS.includes(id as ScreenId);

export function registerScreens() {
  EAGER_SCREENS.forEach(register);
  host.setLazyRegistrator(id => {
    if (isLazy(id)) register(id);
  });
}
