// The screens of classes.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The satisfies check accepts just registered ids with loaders as values, yet keeps the exact keys
 * in the type. An annotation of ScreenTable would make each key optional, and the full record in
 * index.ts would no longer compile.
 */
export const classesScreens = {
  [Screens.Explore]: () =>
    import('@/screens/Class/ClassExplore/ClassExplore').then(({ClassExplore}) => ClassExplore),
  [Screens.ClassProfile]: () =>
    import('@/screens/Class/ClassProfile/ClassProfile').then(({ClassProfile}) => ClassProfile),
  [Screens.ClassMembers]: () =>
    import('@/screens/Class/ClassMembers/ClassMembers').then(({ClassMembers}) => ClassMembers),
  [Screens.ClassPlan]: () =>
    import('@/screens/Class/ClassPlan/ClassPlan').then(({ClassPlan}) => ClassPlan),
  [Screens.ClassStickyManager]: () =>
    import('@/screens/Class/ClassStickyPostManager/ClassStickyPostManager').then(
      ({ClassStickyPostManager}) => ClassStickyPostManager,
    ),
} satisfies ScreenTable;
