// Sample props for the screens of classes.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

export const classesSamples = {
  [Screens.Explore]: {},
  [Screens.ClassProfile]: {classId: 846},
  [Screens.ClassMembers]: {classId: 846},
  [Screens.ClassPlan]: {courseId: 31},
  [Screens.ClassStickyManager]: {classId: 846},
} satisfies SampleTable;
