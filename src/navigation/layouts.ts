// Builders of what the navigation host is told to show.
import {APP_STACK_ID} from '@/config/constants/navigation';
import type {ScreenLayout, ScreenOptions, StackLayout} from '@/platform/navigation/types';
import type {ParamsOf} from './params';
import {type ScreenId, Screens} from './Screens';

/** The layout of one screen. A layout that is built already comes back as it is. */
export function component<Screen extends ScreenId>(
  name: Screen,
  options?: ScreenOptions,
  props?: ParamsOf<Screen>,
): ScreenLayout;
export function component(layout: ScreenLayout): ScreenLayout;
export function component(
  screen: ScreenId | ScreenLayout,
  options?: ScreenOptions,
  props?: Record<string, unknown>,
): ScreenLayout;
export function component(
  screen: ScreenId | ScreenLayout,
  options?: ScreenOptions,
  props?: Record<string, unknown>,
): ScreenLayout {
  return typeof screen === 'string' ? {kind: 'screen', name: screen, options, props} : screen;
}

type Child = ScreenId | ScreenLayout;

/** A stack of screens, the bottom one first. The shared props go to the children named by id. */
export function stack(
  children: Child | Child[],
  id?: string,
  options?: ScreenOptions,
  sharedProps?: Record<string, unknown>,
): StackLayout {
  const screens = [children].flat().map(child => component(child, undefined, sharedProps));
  return {kind: 'stack', id, children: screens, options};
}

export const layoutAuthenticate = stack(
  component(Screens.LogIn, {topBar: {visible: false, height: 0}}),
  APP_STACK_ID.login,
);
