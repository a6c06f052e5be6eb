// The screens of daily practice.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * This table is read in two places: index.ts spreads it into the full record, and survey.ts calls
 * one of its loaders directly. That call compiles without a check for undefined because satisfies
 * keeps the key as present.
 */
export const practiceScreens = {
  // Removing this entry also breaks OnBoardingCheckingCourse in survey.ts, which passes the
  // component loaded here on as a prop.
  [Screens.DailyPracticeCourse]: () =>
    import('@/screens/PracticeCourse/Course/DailyPracticeCourse').then(
      ({DailyPracticeCourse}) => DailyPracticeCourse,
    ),
  // The V2 course is a separate id and module; the onboarding in survey.ts takes the one above.
  [Screens.DailyPracticeCourseV2]: () =>
    import('@/screens/PracticeCourse/Course/DailyPracticeCourseV2').then(
      ({DailyPracticeCourseV2}) => DailyPracticeCourseV2,
    ),
  // The id speaks of pregnancy, but the component is DailyPracticeStatistic, and no other id in
  // this table opens it.
  [Screens.PregnancyPracticeStatistic]: () =>
    import('@/screens/PracticeCourse/Statistic/DailyPracticeStatistic').then(
      ({DailyPracticeStatistic}) => DailyPracticeStatistic,
    ),
  [Screens.DailyPracticeDetail]: () =>
    import('@/screens/PracticeCourse/Detail/DailyPracticeDetail').then(
      ({DailyPracticeDetail}) => DailyPracticeDetail,
    ),
  [Screens.DailyPracticeArticleAudio]: () =>
    import('@/screens/PracticeCourse/ArticleAudio').then(({ArticleAudio}) => ArticleAudio),
  // DailyPracticeFolder opens PracticeFolder, much as DailyPracticeArticleAudio above opens
  // ArticleAudio: the component's name drops part of the prefix.
  [Screens.DailyPracticeFolder]: () =>
    import('@/screens/PracticeCourse/Folder/PracticeFolder').then(
      ({PracticeFolder}) => PracticeFolder,
    ),
  [Screens.PracticeResults]: () =>
    import('@/screens/PracticeCourse/PracticeResults').then(({PracticeResults}) => PracticeResults),
  [Screens.SharePractice]: () =>
    import('@/screens/PracticeCourse/SharePractice').then(({SharePractice}) => SharePractice),
  [Screens.CommentaryPostShowcase]: () =>
    import('@/screens/PracticeCourse/Questions/CommentaryPostShowcase').then(
      ({CommentaryPostShowcase}) => CommentaryPostShowcase,
    ),
  [Screens.CommentShowcase]: () =>
    import('@/screens/PracticeCourse/Questions/CommentShowcase').then(
      ({CommentShowcase}) => CommentShowcase,
    ),
  [Screens.ModalConfirmCompletePractice]: () =>
    import('@/screens/PracticeCourse/Dialogs/ModalConfirmCompletePractice').then(
      ({ModalConfirmCompletePractice}) => ModalConfirmCompletePractice,
    ),
  [Screens.ModalWarningPregnancyPractice]: () =>
    import('@/screens/PracticeCourse/Dialogs/ModalWarningPregnancyPractice').then(
      ({ModalWarningPregnancyPractice}) => ModalWarningPregnancyPractice,
    ),
  // The id ends in Ad, the file and the export in Advertise.
  [Screens.ModalPracticeSuccessAd]: () =>
    import('@/screens/PracticeCourse/Dialogs/ModalPracticeSuccessAdvertise').then(
      ({ModalPracticeSuccessAdvertise}) => ModalPracticeSuccessAdvertise,
    ),
} satisfies ScreenTable;
