// Which component stands behind a screen id. Its factory runs when the screen is first shown.
import {NavigationError} from './state/operations';
import type {ScreenComponent, ScreenFactory} from './types';

const factories = new Map<string, ScreenFactory>();
const components = new Map<string, ScreenComponent>();
let registerLazily: (name: string) => void = () => {};

export function registerScreen(name: string, factory: ScreenFactory) {
  factories.set(name, factory);
  components.delete(name);
}

export function setLazyRegistrator(register: (name: string) => void) {
  registerLazily = register;
}

export const isRegistered = (name: string) => factories.has(name);

/** Throws for an id that nobody registers. */
export function requireRegistration(name: string): ScreenFactory {
  if (!factories.has(name)) registerLazily(name);
  const factory = factories.get(name);
  if (!factory) throw new NavigationError(`No screen is registered under the id "${name}"`);
  return factory;
}

export function componentOf(name: string): ScreenComponent {
  const known = components.get(name);
  if (known) return known;
  const component = requireRegistration(name)();
  components.set(name, component);
  return component;
}
