// The props of the screens of exercises and tests.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {CoursePractice} from './shared';

export type ExercisesParams = {
  [Screens.MultipleResourceLayout]: CoursePractice & {exerciseId: Id; exerciseType: number};
};
