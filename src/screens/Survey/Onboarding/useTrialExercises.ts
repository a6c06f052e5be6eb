// The trial list of a course. It is read again whenever an exercise has been recorded.
import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {accepted} from '@/api/envelope';
import {type Id, listOf} from '@/api/records';
import {getInfoCourseTrial} from '@/api/survey/requests';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {EVENT} from '@/config/constants/events';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {callApiTrailCourse} from '@/store/courses/actions';
import type {RootState} from '@/store/reducer';
import {selectTrialExercises} from '@/store/survey/selectors';

/** With `enableTooltip`, the guided tour begins at `componentId` as soon as there is a list. */
export function useTrialExercises(componentId: string, courseId: Id, enableTooltip: boolean) {
  const dispatch = useDispatch();
  const stored = useSelector((state: RootState) => selectTrialExercises(state, courseId));
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const latestRead = useRef(0);

  const load = useCallback(async () => {
    const read = ++latestRead.current;
    const exercises = await getInfoCourseTrial(courseId)
      .then(answer => listOf(accepted(answer)))
      .catch(() => undefined);
    if (read !== latestRead.current) return;
    if (exercises) dispatch(callApiTrailCourse({courseId, dataTrailCourse: exercises}));
    setHasFailed(!exercises);
    setIsLoading(false);
  }, [courseId, dispatch]);

  useEffect(() => {
    load();
    return () => {
      latestRead.current += 1;
    };
  }, [load]);
  useAppEvent(EVENT.completeTrialExercise, load);

  const exercises = listOf(stored);
  const startTour = useLatestCallback(() =>
    showWhenFree(componentId, Screens.ModalWelcomeSurvey, {exercisesInfo: exercises[0]}),
  );
  const isTourDue = enableTooltip && exercises.length > 0;
  useEffect(() => {
    if (isTourDue) startTour();
  }, [isTourDue, startTour]);
  return {exercises, isLoading, hasFailed: hasFailed && exercises.length === 0, retry: load};
}
