/*
 * Turns two counts into the descriptions from which exercise buttons are drawn, in a fixed order.
 */
import {EXERCISE_TYPE} from '@/config/constants/practices';

/**
 * Null and missing count as 0: `numberExercise` 3 with `numberTest` null gives the exercise entry
 * alone.
 */
type Counts = {numberExercise?: number | null; numberTest?: number | null};

/** Exercises and tests, each only when there are some. */
export const exerciseKindsOf = ({numberExercise, numberTest}: Counts) =>
  [
    {
      exerciseType: EXERCISE_TYPE.exercise,
      label: 'Bài tập',
      count: numberExercise ?? 0,
      picture: require('@assets/imgs/course/img_exercise.webp'),
    },
    {
      exerciseType: EXERCISE_TYPE.test,
      label: 'Kiểm tra',
      count: numberTest ?? 0,
      picture: require('@assets/imgs/course/img_test.webp'),
    },
  ].filter(({count}) => count > 0);
