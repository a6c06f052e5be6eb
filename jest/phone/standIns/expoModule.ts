// How a stand-in takes the place of the native half of an Expo package.

type Emitter = {
  addListener(event: string, listener: () => void): unknown;
  emit(event: string, payload?: unknown): void;
  release(): void;
};
type Runtime = {modules: Record<string, object | undefined>; SharedObject: new () => Emitter};

const {expo} = globalThis as unknown as {expo: Runtime};

/** The base of a native class, such as a player. */
export const {SharedObject} = expo;

/** `name` is the one that the package gives to `requireNativeModule`. The result can raise events. */
export function standInForExpoModule(name: string, members: object) {
  // The preset hands each importer a copy of the members, so the listeners are kept apart from them.
  const events = new SharedObject();
  expo.modules[name] = {
    __expo_module_name__: name,
    addListener: (event: string, listener: () => void) => events.addListener(event, listener),
    ...members,
  };
  return events;
}

export function removeExpoModule(name: string) {
  expo.modules[name] = undefined;
}

export const nothing = async () => {};

export const GRANTED = {granted: true, status: 'granted', canAskAgain: true, expires: 'never'};
