import {useRef} from 'react';
import type {PracticeRecord} from '@/api/practice/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewMarks} from './useNewMarks';

export type OnCompletePractice = (done: number, total: number, passed: boolean) => void;

/**
 * How much of a day is done, wherever it was done. `count` tells of a practice that was completed
 * from this list, once, whichever days are shown.
 */
export function useDayProgress(practices: PracticeRecord[], onComplete?: OnCompletePractice) {
  const marks = useNewMarks();
  const told = useRef(new Set<number>()).current;
  const isDone = ({id, isCompleted}: PracticeRecord) => isCompleted || (id ?? 0) in marks;
  const total = practices.length || 1;
  for (const {id, isCompleted} of practices) if (isCompleted) told.add(id ?? 0);

  const count = useLatestCallback((practice: PracticeRecord, passed: boolean) => {
    const id = practice.id ?? 0;
    if (told.has(id)) return;
    told.add(id);
    const done = practices.filter(one => one.id === id || isDone(one)).length;
    onComplete?.(done, total, passed);
  });

  return {ratio: practices.filter(isDone).length / total, count, marks};
}
