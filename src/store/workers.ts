// What a domain's `workers.ts` is made of: the actions that a worker waits for, and what it does.
import type {UnknownAction} from '@reduxjs/toolkit';
import type {WatcherName} from './watchers';

type ActionType = string | {type: string};

export type Worker = {types: string[]; handler: (action: never) => unknown};

/** The workers of a domain, each under its name in `watchers.ts`, where its policy stands. */
export type Workers = Partial<Record<WatcherName, Worker>>;

/** `on(login.request, onLoginRequest)`; a list of types where one worker serves several. */
export const on = <Action extends UnknownAction>(
  types: ActionType | ActionType[],
  handler: (action: Action) => unknown,
): Worker => ({
  types: [types].flat().map(type => (typeof type === 'string' ? type : type.type)),
  handler,
});
