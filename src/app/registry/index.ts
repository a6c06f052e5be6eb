// Makes every screen known to the navigation host, each inside the wrappers that it needs. The code
// of a screen is loaded when the screen is first shown.
import type {RegisteredId} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {deferScreen} from './deferScreen';
import {SCREENS} from './screens';
import {EAGER_SCREENS, LIGHT_SCREENS, WRAPPER_SETS, type Wrapper} from './wrapperSets';
import {wrapScreen} from './wrapScreen';

const wrappersOf = new Map<string, Wrapper[]>(
  WRAPPER_SETS.flatMap(({wrappers, screens}) => screens.map(id => [id, wrappers] as const)),
);

function register(id: RegisteredId) {
  const wrappers = wrappersOf.get(id) ?? [];
  host.registerScreen(id, () =>
    Object.assign(wrapScreen(deferScreen(SCREENS[id]), wrappers), {
      isLight: LIGHT_SCREENS.includes(id),
    }),
  );
}

const isLazy = (id: string): id is RegisteredId =>
  wrappersOf.has(id) && !EAGER_SCREENS.includes(id as RegisteredId);

export function registerScreens() {
  EAGER_SCREENS.forEach(register);
  host.setLazyRegistrator(id => {
    if (isLazy(id)) register(id);
  });
}
