// The props of the screens of the trial flow, surveys and games.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {CoursePractice} from './shared';

export type SurveyParams = {
  [Screens.DailyPracticeGame]: CoursePractice;
  [Screens.OnBoardingCheckingCourse]: {courseId: Id};
  [Screens.CheckingExerciseV2]: {exerciseId: Id};
};
