// Sample props for the screens of English practice.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies English practice with props for one course, 52; this fragment adds its id and status to
 * the four entries that spread it.
 */
const course = {courseId: 52, courseStatus: 2};

/**
 * The word score agrees with its sounds: (95 + 64 + 83 + 52) / 4 = 73.5, which rounds to 74. The
 * two lowest sounds, 64 and 52, are the ones whose `soundMostLike` differs from `phone`.
 */
export const englishSamples = {
  [Screens.EnglishVocabulary]: {...course, practiceId: 520010},
  [Screens.ListenAndRepeat]: {...course, practiceId: 520011},
  [Screens.EnglishExercisesChatBox]: {...course, practiceId: 520013},
  [Screens.EnglishPracticeStatistic]: {courseId: 52},
  [Screens.EnglishExcessLevel]: {...course, unitId: 5203},
  [Screens.ModalEndEnglishChatBox]: {},
  [Screens.ModalEnglishCompleted]: {mark: 50},
  [Screens.WordScoreList]: {
    wordScore: {
      word: 'cats',
      qualityScore: 74,
      phoneScoreList: [
        {phone: 'k', qualityScore: 95, soundMostLike: 'k'},
        {phone: 'ae', qualityScore: 64, soundMostLike: 'eh'},
        {phone: 't', qualityScore: 83, soundMostLike: 't'},
        {phone: 's', qualityScore: 52, soundMostLike: 'sh'},
      ],
    },
  },
} satisfies SampleTable;
