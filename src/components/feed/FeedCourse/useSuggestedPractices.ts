/*
 * Keeps a list of suggested practices in local state, fed from two sides. A request through the
 * store's worker replaces the whole list when the practice changes, and completion events from the
 * shared emitter patch single entries in between.
 */
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {RecommendedPractice, SuggestedPractices} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {askWorker} from '@/store/askWorker';
import {getSuggestPracticesProgress} from '@/store/courses/actions';

/** The practices that go with another; one that is completed elsewhere is marked here at once. */
export function useSuggestedPractices(practiceId: number): RecommendedPractice[] {
  const [practices, setPractices] = useState<RecommendedPractice[]>([]);
  const dispatch = useDispatch();
  const read = useNewestRead();

  useEffect(() => {
    const asked = read(() =>
      askWorker<SuggestedPractices | undefined>(callbacks =>
        dispatch(getSuggestPracticesProgress.request({practiceId, ...callbacks})),
      ),
    );
    // A failed read is swallowed on purpose of the empty handler: the list stays as it was, and no
    // rejection goes unhandled.
    asked.then(
      data => setPractices(listOf(data?.practices)),
      () => {},
    );
  }, [dispatch, read, practiceId]);

  // The listener is attached once, so it must update through the setter's function form; a list
  // captured here would remain the first, empty one.
  useEffect(() => {
    const complete = (completedId: number) =>
      setPractices(known =>
        known.map(practice =>
          practice.practiceId === completedId ? {...practice, isCompleted: 1} : practice,
        ),
      );
    Services.EventEmitter.on(EVENT.completeDailyPractice, complete);
    return () => Services.EventEmitter.off(EVENT.completeDailyPractice, complete);
  }, []);

  return practices;
}
