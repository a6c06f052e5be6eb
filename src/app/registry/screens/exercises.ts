// The screens of exercises and tests.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * Both test dialogs are exports of one module, so the import is kept in one place. It stays a
 * function so that nothing loads before a dialog is asked for; a second call gets the module
 * already loaded, because import() evaluates a module once.
 */
const testDialogs = () => import('@/screens/Exercises/TestClock/TestDialogs');

export const exercisesScreens = {
  [Screens.MultipleResourceLayout]: () =>
    import('@/screens/Exercises/MultipleResourceLayout').then(
      ({MultipleResourceLayout}) => MultipleResourceLayout,
    ),
  [Screens.MultiplePracticeLayout]: () =>
    import('@/screens/Exercises/MultiplePracticeLayout').then(
      ({MultiplePracticeLayout}) => MultiplePracticeLayout,
    ),
  // Takes just its own export, but the shared module brings the code of ModalStopTest along with
  // it.
  [Screens.ModalSubmitTest]: () => testDialogs().then(({ModalSubmitTest}) => ModalSubmitTest),
  [Screens.ModalStopTest]: () => testDialogs().then(({ModalStopTest}) => ModalStopTest),
  [Screens.Exercises]: () =>
    import('@/screens/Exercises/ExerciseLists/Exercises').then(({Exercises}) => Exercises),
  // The id speaks of a test, the component of an exercise: ResultTest opens ResultExercise.
  [Screens.ResultTest]: () =>
    import('@/screens/Exercises/ResultExercise').then(({ResultExercise}) => ResultExercise),
  [Screens.ShareCourse]: () =>
    import('@/screens/Exercises/ShareCourse').then(({ShareCourse}) => ShareCourse),
  [Screens.ModalSubmitLead]: () =>
    import('@/screens/Exercises/Purchase/ModalSubmitLead').then(
      ({ModalSubmitLead}) => ModalSubmitLead,
    ),
  [Screens.CourseActivateSuccess]: () =>
    import('@/screens/Exercises/Purchase/CourseActivateSuccess').then(
      ({CourseActivateSuccess}) => CourseActivateSuccess,
    ),
  [Screens.ModalOrderSuccess]: () =>
    import('@/screens/Exercises/Purchase/ModalOrderSuccess').then(
      ({ModalOrderSuccess}) => ModalOrderSuccess,
    ),
} satisfies ScreenTable;
