// The screens of English practice.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The import paths are written out as literals because the bundler has to find the modules at
 * build time; a path put together from the id would not be found.
 */
export const englishScreens = {
  [Screens.EnglishVocabulary]: () =>
    import('@/screens/English/Vocabulary/EnglishVocabulary').then(
      ({EnglishVocabulary}) => EnglishVocabulary,
    ),
  [Screens.ListenAndRepeat]: () =>
    import('@/screens/English/ListenAndRepeat/ListenAndRepeat').then(
      ({ListenAndRepeat}) => ListenAndRepeat,
    ),
  [Screens.EnglishExercisesChatBox]: () =>
    import('@/screens/English/Conversation/EnglishExercisesChatBox').then(
      ({EnglishExercisesChatBox}) => EnglishExercisesChatBox,
    ),
  [Screens.EnglishPracticeStatistic]: () =>
    import('@/screens/English/Statistic/EnglishPracticeStatistic').then(
      ({EnglishPracticeStatistic}) => EnglishPracticeStatistic,
    ),
  [Screens.EnglishExcessLevel]: () =>
    import('@/screens/English/ExcessLevel/EnglishExcessLevel').then(
      ({EnglishExcessLevel}) => EnglishExcessLevel,
    ),
  // Modals are entries like any other: the table makes no difference between a full screen and a
  // dialog, so nothing here says how one is shown.
  [Screens.ModalEndEnglishChatBox]: () =>
    import('@/screens/English/Modals/ModalEndEnglishChatBox').then(
      ({ModalEndEnglishChatBox}) => ModalEndEnglishChatBox,
    ),
  [Screens.ModalEnglishCompleted]: () =>
    import('@/screens/English/Modals/ModalEnglishCompleted').then(
      ({ModalEnglishCompleted}) => ModalEnglishCompleted,
    ),
  // This component lies directly in the English folder, not in a subfolder as the others do.
  [Screens.WordScoreList]: () =>
    import('@/screens/English/WordScoreList').then(({WordScoreList}) => WordScoreList),
} satisfies ScreenTable;
