// The screens of courses and lessons.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const coursesScreens = {
  [Screens.ModalVideoContextLandscape]: () =>
    import('@/screens/Overlays/ModalVideoContextLandScape').then(
      ({ModalVideoContextLandScape}) => ModalVideoContextLandScape,
    ),
} satisfies ScreenTable;
