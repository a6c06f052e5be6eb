// The screens of the trial flow, surveys and games.
import {createElement} from 'react';
import type {ScreenProps} from '@/navigation/params';
import {Screens} from '@/navigation/Screens';
import {practiceScreens} from './practice';
import type {ScreenTable} from './table';

/**
 * Besides Screens this table imports createElement and practiceScreens as values. No screen module
 * is among them, so loading the table still loads no screen.
 */
export const surveyScreens = {
  // Loads the onboarding screen and DailyPracticeCourse side by side and resolves when both are
  // there; if either import fails, the whole load fails. The result is a small component that
  // hands DailyPracticeCourse to OnBoardingCheckingCourse as a prop, spread last so that it wins
  // over one of the same name in props. Each call of the loader makes a new component type, and
  // React remounts when the type changes, so the caller has to keep the result. createElement is
  // used because a .ts file cannot hold JSX.
  [Screens.OnBoardingCheckingCourse]: () =>
    Promise.all([
      import('@/screens/Survey/Onboarding/OnBoardingCheckingCourse'),
      practiceScreens[Screens.DailyPracticeCourse](),
    ]).then(
      ([{OnBoardingCheckingCourse}, DailyPracticeCourse]) =>
        (props: ScreenProps<typeof Screens.OnBoardingCheckingCourse>) =>
          createElement(OnBoardingCheckingCourse, {...props, DailyPracticeCourse}),
    ),
  // The game's module lies in the practice folders, not under Survey.
  [Screens.DailyPracticeGame]: () =>
    import('@/screens/PracticeCourse/Practices/Sudoku/DailyPracticeGame').then(
      ({DailyPracticeGame}) => DailyPracticeGame,
    ),
  [Screens.CourseOnboarding]: () =>
    import('@/screens/Survey/Onboarding/CourseOnboarding').then(
      ({CourseOnboarding}) => CourseOnboarding,
    ),
  [Screens.CheckingExerciseV2]: () =>
    import('@/screens/Survey/Host/CheckingExerciseV2').then(
      ({CheckingExerciseV2}) => CheckingExerciseV2,
    ),
  [Screens.SurveyScreen]: () =>
    import('@/screens/Survey/Questions/SurveyScreen').then(({SurveyScreen}) => SurveyScreen),
  [Screens.SurveyQuestion]: () =>
    import('@/screens/Survey/Questions/SurveyQuestion').then(({SurveyQuestion}) => SurveyQuestion),
  [Screens.SurveyExercises]: () =>
    import('@/screens/Survey/Lesson/SurveyExercises').then(({SurveyExercises}) => SurveyExercises),
  [Screens.SurveyGame]: () =>
    import('@/screens/Survey/Game/SurveyGame').then(({SurveyGame}) => SurveyGame),
  [Screens.ModalWelcomeSurvey]: () =>
    import('@/screens/Survey/Modals/ModalWelcomeSurvey').then(
      ({ModalWelcomeSurvey}) => ModalWelcomeSurvey,
    ),
  [Screens.ModalTooltipSurvey]: () =>
    import('@/screens/Survey/Modals/ModalTooltipSurvey').then(
      ({ModalTooltipSurvey}) => ModalTooltipSurvey,
    ),
  [Screens.ModalSurveyLinkZalo]: () =>
    import('@/screens/Survey/Modals/ModalSurveyLinkZalo').then(
      ({ModalSurveyLinkZalo}) => ModalSurveyLinkZalo,
    ),
  [Screens.ModalDoneSurveyQuestion]: () =>
    import('@/screens/Survey/Questions/ModalDoneSurveyQuestion').then(
      ({ModalDoneSurveyQuestion}) => ModalDoneSurveyQuestion,
    ),
  [Screens.ModalBackSurveyQuestion]: () =>
    import('@/screens/Survey/Questions/ModalBackSurveyQuestion').then(
      ({ModalBackSurveyQuestion}) => ModalBackSurveyQuestion,
    ),
  [Screens.ModalGameSurvey]: () =>
    import('@/screens/Survey/Game/ModalGameSurvey').then(({ModalGameSurvey}) => ModalGameSurvey),
  [Screens.ModalBackSurveyGame]: () =>
    import('@/screens/Survey/Game/ModalBackSurveyGame').then(
      ({ModalBackSurveyGame}) => ModalBackSurveyGame,
    ),
} satisfies ScreenTable;
