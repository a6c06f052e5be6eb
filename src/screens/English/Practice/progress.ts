// What the learner has done in a practice waits for her until the service has taken it.
import {useEffect} from 'react';
import type {Id} from '@/api/records';
import {replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';

const formOf = (practiceId?: Id) => `practice ${practiceId}`;

/** `shape` is a sample of the state, as `fits` takes it. */
export const seeProgress = <State>(practiceId?: Id, shape?: unknown) =>
  seeUnsent<State>(formOf(practiceId), shape);

export const forgetProgress = (practiceId?: Id) => void takeUnsent(formOf(practiceId));

/** There is no state to keep while the practice loads. */
export function useKeepProgress(practiceId: Id | undefined, state: unknown) {
  useEffect(() => {
    if (state) replaceUnsent(formOf(practiceId), state);
  }, [practiceId, state]);
}
