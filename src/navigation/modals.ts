// What lies over the screens: modals, the busy box, and the toast.
import {host} from '@/platform/navigation';
import type {ScreenOptions} from '@/platform/navigation/types';
import {component, stack} from './layouts';
import {noBottomTabs, noTopBar} from './options';
import type {ParamsOf} from './params';
import {type ScreenId, Screens} from './Screens';

/** The screen below stays visible; the modal fades over it, and away. */
const overCurrentScreen = (fadeDuration: number): ScreenOptions => ({
  layout: {backgroundColor: 'transparent', componentBackgroundColor: 'transparent'},
  modalPresentationStyle: 'overCurrentContext',
  topBar: noTopBar,
  bottomTabs: noBottomTabs,
  blurOnUnmount: true,
  animations: {
    showModal: {alpha: {from: 0, to: 1, duration: fadeDuration}},
    dismissModal: {alpha: {from: 1, to: 0, duration: fadeDuration}},
  },
});

/**
 * Shows a screen over the current one. Its component id is its screen id, by which the caller
 * dismisses it. A given option group replaces the usual one as a whole.
 */
export async function pushModal<Screen extends ScreenId>(
  screenId: Screen,
  props?: ParamsOf<Screen>,
  options?: ScreenOptions,
) {
  const screen = component(screenId, {...overCurrentScreen(250), ...options}, props);
  await host.showModal(stack({...screen, id: screenId}));
}

/** Resolves with the component id by which the caller dismisses the busy box. */
export const showLoading = () => host.showModal(component(Screens.BusyBox, overCurrentScreen(300)));

/** Resolves with the component id by which the caller dismisses the pop-up. */
export const showPopUpLogin = (type?: string) =>
  host.showModal(component(Screens.ModalLoginSuccess, overCurrentScreen(300), {type}));

/** Touches outside the toast reach the screen below. */
export function showToast(props: ParamsOf<typeof Screens.Toast>) {
  const options = {
    layout: {componentBackgroundColor: 'transparent'},
    overlay: {interceptTouchOutside: false},
  };
  host.showOverlay(component(Screens.Toast, options, props)).catch(() => {});
}
