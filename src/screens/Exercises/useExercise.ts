import {useDispatch} from 'react-redux';
import type {ExerciseRecord} from '@/api/exercises/records';
import {getExerciseQuestions} from '@/store/exercises/actions';
import {useLazyLoad} from './useLazyLoad';

/** An exercise with its questions. It has failed only when no answer came; a refusal is no data. */
export function useExercise(exerciseId: number | null | undefined, isWanted: boolean) {
  const dispatch = useDispatch();
  return useLazyLoad<ExerciseRecord>(settle => {
    if (!exerciseId) return settle({});
    dispatch(
      getExerciseQuestions(exerciseId, ({data, isLost}) => settle({data, hasFailed: isLost})),
    );
  }, isWanted);
}
