import {useSyncExternalStore} from 'react';

/** Tells of a change whoever wants to hear of it. */
export function createSignal() {
  const listeners = new Set<() => void>();
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell() {
      for (const listener of [...listeners]) listener();
    },
  };
}

/** A value outside of the components. Those that use it are drawn again when it changes. */
export function createCell<Value>(value: Value) {
  const {subscribe, tell} = createSignal();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      tell();
    },
    use: () => useSyncExternalStore(subscribe, () => value),
  };
}
