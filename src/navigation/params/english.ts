// The props of the screens of English practice.
import type {ImageSourcePropType, StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {Id} from '@/api/records';
import type {WordScore} from '@/platform/voiceRecognizer/types';
import type {Screens} from '../Screens';
import type {CoursePractice} from './shared';

/** `withRepeat` turns listening into speaking along. */
export type EnglishPracticeScreenParams = CoursePractice & {withRepeat?: boolean};

export type EnglishParams = {
  [Screens.WordScoreList]: {wordScore?: WordScore};
  [Screens.EnglishVocabulary]: EnglishPracticeScreenParams;
  [Screens.EnglishExercisesChatBox]: EnglishPracticeScreenParams;
  [Screens.ListenAndRepeat]: EnglishPracticeScreenParams;
  [Screens.EnglishPracticeStatistic]: {courseId?: Id};
  [Screens.EnglishExcessLevel]: {
    unitId?: number;
    courseId?: Id;
    /** A code of PRACTICE_COURSE_STATUS. */
    courseStatus?: number;
    onLevelUp?: () => void;
  };
  /** `onBack` leaves the practice, and `onComplete` hands it in. */
  [Screens.ModalEndEnglishChatBox]: {onBack?: () => void; onComplete?: () => void};
  [Screens.ModalEnglishCompleted]: {
    /** From 0 to 100. Without it there are no stars. */
    mark?: number | null;
    title?: string;
    /** The text of the main button. */
    desc?: string;
    /** Adds a second button. */
    closeBtnText?: string;
    imgSource?: ImageSourcePropType;
    titleStyle?: StyleProp<TextStyle>;
    btnCompleteStyle?: StyleProp<ViewStyle>;
    /** The main button was pressed. */
    onComplete?: () => void;
    /** The second button was pressed. */
    onPressClose?: () => void;
    /** The modal was closed in any other way. */
    onBack?: () => void;
  };
};
