// The props of the screens of the trial flow, surveys and games.
import type {Id} from '@/api/records';
import type {LessonContent, SurveyQuestionRecord, TrialExercise} from '@/api/survey/records';
import type {Screens} from '../Screens';
import type {CoursePractice, NoParams} from './shared';

/** `id` is the exercise's, and `componentIdParent` the screen of the game. */
type GameModal = {id: Id; componentIdParent?: string};

export type SurveyParams = {
  [Screens.DailyPracticeGame]: CoursePractice;
  [Screens.OnBoardingCheckingCourse]: {courseId: Id};
  [Screens.CourseOnboarding]: {
    courseId: Id;
    /** The page draws a header of its own. */
    enableHeader?: boolean;
    /** The gift of the landing page that led here is offered once more before she leaves. */
    offersGift?: boolean;
  };
  [Screens.CheckingExerciseV2]: {exerciseId: Id};
  [Screens.SurveyScreen]: NoParams;
  [Screens.SurveyQuestion]: {exerciseId?: Id; questions?: SurveyQuestionRecord[] | null};
  [Screens.SurveyExercises]: {
    exerciseId: Id;
    exercise?: TrialExercise;
    contentExercise?: LessonContent | null;
  };
  [Screens.SurveyGame]: {exerciseId: Id; type?: number; isCompleted?: boolean};
  [Screens.ModalWelcomeSurvey]: {exercisesInfo?: TrialExercise};
  [Screens.ModalTooltipSurvey]: {exercisesInfo?: TrialExercise};
  [Screens.ModalSurveyLinkZalo]: {
    id: Id;
    type?: number;
    /** Without it, the exercise is loaded for its link. */
    link?: string | null;
    /** Closes the view where it is a page and no modal. */
    callBackDismissModal?: () => void;
  };
  [Screens.ModalDoneSurveyQuestion]: NoParams;
  [Screens.ModalBackSurveyQuestion]: {
    /** The screen of the survey. */
    componentIdParent?: string;
    callbackSubmitOneAnswer?: () => void;
  };
  [Screens.ModalGameSurvey]: GameModal;
  [Screens.ModalBackSurveyGame]: GameModal;
};
