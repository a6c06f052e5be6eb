// The trial list of a course. It is read again whenever an exercise has been recorded.
import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {accepted} from '@/api/envelope';
import {type Id, listOf} from '@/api/records';
import {getInfoCourseTrial} from '@/api/survey/requests';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {EVENT} from '@/config/constants/events';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {callApiTrailCourse} from '@/store/courses/actions';
import type {RootState} from '@/store/reducer';
import {selectTrialExercises} from '@/store/survey/selectors';

export function useTrialExercises(courseId: Id, enableTooltip: boolean) {
  const dispatch = useDispatch();
  const stored = useSelector((state: RootState) => selectTrialExercises(state, courseId));
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const latestRead = useRef(0);

  /** Resolves with the list, unless the read has failed or is no longer the latest. */
  const load = useCallback(async () => {
    const read = ++latestRead.current;
    const exercises = await getInfoCourseTrial(courseId)
      .then(answer => listOf(accepted(answer)))
      .catch(() => undefined);
    if (read !== latestRead.current) return;
    if (exercises) dispatch(callApiTrailCourse({courseId, dataTrailCourse: exercises}));
    setHasFailed(!exercises);
    setIsLoading(false);
    return exercises;
  }, [courseId, dispatch]);

  useEffect(() => {
    load().then(exercises => {
      const exercisesInfo = exercises?.[0];
      if (enableTooltip && exercisesInfo) pushModal(Screens.ModalWelcomeSurvey, {exercisesInfo});
    });
    return () => {
      latestRead.current += 1;
    };
  }, [load, enableTooltip]);
  useAppEvent(EVENT.completeTrialExercise, load);

  const exercises = listOf(stored);
  return {exercises, isLoading, hasFailed: hasFailed && exercises.length === 0, retry: load};
}
