// The works as the device keeps them between two starts of the application.
import {fastStore} from '../fastStore';
import {STATE, type Work, type WorkState} from './types';

const KEY = 'BACKGROUND_UPLOADS';
const KEPT_AFTER_THEIR_END = 20;

const ENDS: WorkState[] = [STATE.SUCCESS, STATE.FAILED, STATE.CANCELLED];
export const hasEnded = ({state}: Work) => ENDS.includes(state);

export function readWorks(): Work[] {
  try {
    const works = JSON.parse(fastStore.getString(KEY) ?? '[]');
    return works.filter((work?: Work) => work?.workId && work.task);
  } catch {
    return [];
  }
}

/** Once a work has ended, only its outcome is kept, not what the user wrote. */
export function saveWork(work: Work) {
  const kept = hasEnded(work) ? {...work, file: '', task: {...work.task, data: ''}} : work;
  const works = [...readWorks().filter(({workId}) => workId !== work.workId), kept];
  const ended = works.filter(hasEnded).slice(-KEPT_AFTER_THEIR_END);
  try {
    fastStore.set(KEY, JSON.stringify([...ended, ...works.filter(other => !hasEnded(other))]));
  } catch {
    // The store is full. The work goes on, but would not outlive the application.
  }
}
