// The signals that screens send each other by name, and the realtime client of the signed-in user.
import type {RealtimeClient} from '@/platform/realtime';

type Handler = {run: (...args: never[]) => void; owner?: unknown};

const handlers = new Map<string, Handler[]>();

export const Services = {
  EventEmitter: {
    on(event: string, run: Handler['run'], owner?: unknown) {
      handlers.set(event, [...(handlers.get(event) ?? []), {run, owner}]);
    },
    /** Removes the given handler; without one, every handler of the event, whoever registered it. */
    off(event: string, run?: Handler['run']) {
      const others = run ? (handlers.get(event) ?? []).filter(handler => handler.run !== run) : [];
      handlers.set(event, others);
    },
    emit(event: string, ...args: unknown[]) {
      for (const {run, owner} of handlers.get(event) ?? []) run.apply(owner, args as never[]);
    },
  },
  /** An empty record until a signed-in user is connected. */
  Socket: {} as Partial<RealtimeClient>,
};
