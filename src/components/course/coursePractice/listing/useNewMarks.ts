import {useState} from 'react';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {EVENT} from '@/config/constants/events';

/** The marks of the practices that were completed since the list was read, wherever that was. */
export function useNewMarks() {
  const [marks, setMarks] = useState<Readonly<Record<number, number>>>({});
  useAppEvent(EVENT.completeDailyPractice, (practiceId: number, mark: number) =>
    setMarks(known => ({...known, [practiceId]: mark})),
  );
  return marks;
}
