import type {LocalService, savedStore} from '../../../e2e/support/service';

/** What the environment hands in from outside the simulated phone. */
export type Outside = {
  /** This test file's own local service. */
  service: LocalService;
  savedStore: typeof savedStore;
  fetch: typeof fetch;
  AbortController: typeof AbortController;
  Response: typeof Response;
  /** A timer of the machine; the phone's own stand still until a test moves them. */
  setTimeout: typeof setTimeout;
  onUnhandledRejection(listener: (reason: unknown) => void): void;
};

export const {outside} = globalThis as unknown as {outside: Outside};
