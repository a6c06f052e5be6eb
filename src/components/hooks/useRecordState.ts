import {useCallback, useState, useSyncExternalStore} from 'react';

type RecordStates<Item extends object, State> = {
  fields: readonly (keyof Item)[];
  get: (item: Item) => State;
  set: (item: Item, state: State) => void;
  subscribe: (listener: () => void) => () => void;
};

/**
 * Keeps what a user did to records, beyond what they themselves say. It belongs to the record and not
 * to the component: a recycled row shows other records and comes back to the first, and an answer
 * that arrives late still reaches the right one. It is gone when nobody holds the record any more.
 *
 * Another object takes the place of a record unnoticed as long as these `fields` are the same.
 */
export function createRecordStates<Item extends object, State>(
  fields: readonly (keyof Item)[],
  start: (item: Item) => State,
): RecordStates<Item, State> {
  const states = new WeakMap<Item, State>();
  const listeners = new Set<() => void>();
  return {
    fields,
    get(item) {
      if (!states.has(item)) states.set(item, start(item));
      return states.get(item) as State;
    },
    set(item, state) {
      states.set(item, state);
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export function useRecordState<Item extends object, State>(
  {fields, get, set, subscribe}: RecordStates<Item, State>,
  record: Item | null | undefined,
) {
  const [nothing] = useState(() => ({}) as Item);
  const given = record ?? nothing;
  const [held, setHeld] = useState(given);
  const isSame = held === given || fields.every(field => held[field] === given[field]);
  if (!isSame) setHeld(given);
  const item = isSame ? held : given;

  const state = useSyncExternalStore(subscribe, () => get(item));
  const update = useCallback(
    (change: (state: State) => State) => set(item, change(get(item))),
    [item, get, set],
  );
  return [state, update] as const;
}
