// One test for each built screen: it is opened with its sample props, as the known account, and
// closed again. What fails it are the faults of support/setup.ts.
import {screen} from '@testing-library/react-native/pure';
import {SAMPLES} from '@/app/registry/samples';
import {SCREENS} from '@/app/registry/screens';
import {openWithProps} from '@/navigation/openByAddress';
import {type RegisteredId, Screens} from '@/navigation/Screens';
import {startApp} from '@/navigation/startApp';
import {host} from '@/platform/navigation';
import {currentTree} from '@/platform/navigation/shownTree';
import {clearQueryCache} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {type Condition, network} from '../standIns/network';
import {launch, rememberKnownAccount} from './application';
import {finish, letPass} from './clock';
import {placeOf} from './nativeViews';

/** How long a screen stays open. A query that fails is tried again after 1, 2 and 4 seconds. */
const STAY: Record<Condition, number> = {answers: 2000, refuses: 8000, 'is away': 8000};

/** Where something on the screen in front says that it is loading. */
const spinners = () =>
  screen.queryAllByLabelText(/^Đang tải/).map(sign => placeOf(Reflect.get(sign, '_fiber')));

/** Closes whatever the last screen left open, so that each test finds the same. */
async function returnToTabs() {
  for (const {id} of currentTree().overlays) await host.dismissOverlay(id);
  host.dismissModals();
  const isInTabs = currentTree().root?.kind === 'tabs';
  await finish<unknown>(isInTabs ? host.popToRoot(Storage.currentScreenStackId) : startApp());
  await letPass(500);
  clearQueryCache();
}

export function walkScreens(condition: Condition) {
  describe(`while the service ${condition}`, () => {
    beforeAll(async () => {
      await rememberKnownAccount();
      network.condition = condition;
      await launch();
      await returnToTabs();
    });
    afterEach(returnToTabs);

    it.each(Object.keys(SCREENS) as RegisteredId[])('%s', async id => {
      // The registry would show a page of its own for code that can't be loaded.
      expect(await SCREENS[id]()).toBeDefined();

      const appeared: string[] = [];
      const stopListening = host.onScreenAppeared(({componentName}) =>
        appeared.push(componentName),
      );
      await finish(openWithProps(id, JSON.stringify(SAMPLES[id])));
      // A toast covers nothing, so the host doesn't announce it.
      appeared.push(...currentTree().overlays.map(({name}) => name));
      await letPass(STAY[condition]);
      stopListening();

      expect(appeared).toContain(id);
      const modals = currentTree().modals.flatMap(({screens}) => screens.map(({name}) => name));
      if (id === Screens.BusyBox) return;
      expect(modals).not.toContain(Screens.BusyBox);
      // A screen may ask for its second thing only once it has given up on the first.
      if (spinners().length > 0) await letPass(STAY[condition]);
      expect(spinners()).toEqual([]);
    });
  });
}
