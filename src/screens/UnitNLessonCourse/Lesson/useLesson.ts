/*
 * Asks for one lesson through the store and keeps the outcome as one of four states, so that a
 * screen can tell a wait, a record, a refusal and a call without an answer apart. The effect reads
 * at the start and whenever the id changes.
 */
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {getPostExtraDataInfo} from '@/store/postDetail/actions';

export type LessonLoad =
  | {state: 'loading'}
  /** The service may accept the call and send no record. */
  | {state: 'loaded'; lesson: CourseLessonRecord | null}
  | {state: 'refused'}
  | {state: 'unanswered'; retry: () => void};

export function useLesson(lessonId?: Id): LessonLoad {
  const dispatch = useDispatch();
  const [load, setLoad] = useState<LessonLoad>({state: 'loading'});
  useEffect(() => {
    function read() {
      // Without an id nothing is asked, and no retry is offered.
      if (!lessonId) return setLoad({state: 'refused'});
      setLoad({state: 'loading'});
      dispatch(
        getPostExtraDataInfo<CourseLessonRecord>(
          lessonId,
          'lesson',
          lesson => setLoad({state: 'loaded', lesson}),
          // Only a refusal comes with a message.
          (_reason, message) =>
            setLoad(
              message === undefined ? {state: 'unanswered', retry: read} : {state: 'refused'},
            ),
        ),
      );
    }
    // An unanswered call hands out this same `read` as `retry`, so a retry goes back to loading
    // first.
    read();
  }, [dispatch, lessonId]);
  return load;
}

/**
 * The `&&` gives false in the three other states and null for a call without a record; `||` turns
 * both into undefined.
 */
export const lessonOf = (load: LessonLoad) => (load.state === 'loaded' && load.lesson) || undefined;
