// The props of the screens of classes.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {NoParams} from './shared';

export type ClassesParams = {
  [Screens.Explore]: NoParams;
  [Screens.ClassProfile]: {classId: Id};
  [Screens.ClassMembers]: {classId: Id};
  /**
   * Takes a course's id, unlike its neighbours; both are Id, so the compiler can't notice a
   * class's id here.
   */
  [Screens.ClassPlan]: {courseId: Id};
  [Screens.ClassStickyManager]: {classId: Id};
};
