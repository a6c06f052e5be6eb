// The props of the screens of English practice.
import type {Screens} from '../Screens';
import type {CoursePractice} from './shared';

export type EnglishParams = {
  [Screens.EnglishVocabulary]: CoursePractice;
  [Screens.EnglishExercisesChatBox]: CoursePractice;
  [Screens.ListenAndRepeat]: CoursePractice & {withRepeat?: boolean};
};
