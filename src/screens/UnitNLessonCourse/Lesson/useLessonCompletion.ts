import {useEffect, useRef} from 'react';
import {useDispatch} from 'react-redux';
import type {Id} from '@/api/records';
import {claimPoints} from '@/components/loyalty/claimPoints';
import type {AppDispatch} from '@/store';
import {completeLesson} from './leaving';

/**
 * Completes a lesson, once, as soon as it is done. The returned function is for leaving it: it earns
 * its points, which show at the given place, and completes it now if that has not succeeded before.
 */
export function useLessonCompletion(lessonId: Id, isDone: boolean) {
  const dispatch = useDispatch<AppDispatch>();
  const completion = useRef<Promise<boolean>>(undefined);
  useEffect(() => {
    if (isDone) completion.current ??= completeLesson(dispatch, lessonId);
  }, [dispatch, isDone, lessonId]);

  return async (place?: string) => {
    const earlier = completion.current;
    completion.current = (async () => (await earlier) || completeLesson(dispatch, lessonId))();
    if (await completion.current) claimPoints({lessonId}, place);
  };
}
