import {useRef, useState} from 'react';
import type {PracticeRecord} from '@/api/practice/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

export type OnCompletePractice = (done: number, total: number, passed: boolean) => void;

/** Counts the completed practices of a day. Each practice counts once, whichever days are shown. */
export function useDayProgress(practices: PracticeRecord[], onComplete?: OnCompletePractice) {
  const completedPracticeIdSet = useRef(new Set<number>()).current;
  const [added, setAdded] = useState<number[]>([]);
  const isDone = ({id, isCompleted}: PracticeRecord) => isCompleted || added.includes(id ?? 0);
  const done = practices.filter(isDone).length;
  const total = practices.length || 1;
  for (const {id, isCompleted} of practices) if (isCompleted) completedPracticeIdSet.add(id ?? 0);

  const count = useLatestCallback((practice: PracticeRecord, passed: boolean) => {
    const id = practice.id ?? 0;
    if (completedPracticeIdSet.has(id)) return;
    completedPracticeIdSet.add(id);
    setAdded(ids => [...ids, id]);
    onComplete?.(done + 1, total, passed);
  });

  return {ratio: done / total, count};
}
