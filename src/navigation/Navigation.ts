// The operations on shown screens, by component id, stack id, or the screen component itself.
import {host} from '@/platform/navigation';
import type {ScreenLayout, ScreenOptions, StackLayout} from '@/platform/navigation/types';
import {component, stack} from './layouts';
import type {ScreenId} from './Screens';
import {leaveSignIn} from './signInAgain';

type Target = string | {props: {componentId: string}};

const compId = (target: Target) => (typeof target === 'string' ? target : target.props.componentId);

const moving = new Map<string, Promise<string>>();

/** A second tap comes while the screen that the first one opened is still moving in: one is enough. */
function once(key: string, show: () => Promise<string>): Promise<string> {
  const first = moving.get(key);
  if (first) return first;
  const shown = show().finally(() => moving.delete(key));
  moving.set(key, shown);
  return shown;
}

export const Navigation = {
  push(target: Target, screen: ScreenId | ScreenLayout, options?: ScreenOptions) {
    const layout = component(screen, options);
    return once(`${compId(target)} ${layout.name}`, () => host.push(compId(target), layout));
  },

  pop: (target: Target) => host.pop(compId(target)),

  popToRoot: (target: Target) => host.popToRoot(compId(target)),

  showModal(screen: ScreenId | ScreenLayout | StackLayout, options?: ScreenOptions) {
    return host.showModal(typeof screen === 'string' ? stack(component(screen, options)) : screen);
  },

  dismissModal: (target: Target) => host.dismissModal(compId(target)),

  dismissModals() {
    host.dismissModals();
    leaveSignIn();
  },

  mergeOptions: (target: Target, options: ScreenOptions) =>
    host.mergeOptions(compId(target), options),

  dismissOverlay: (componentId: string) => host.dismissOverlay(componentId),
};
