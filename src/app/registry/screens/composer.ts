// The screens of the post composer.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The named export is taken out of the module, so a loader resolves to the component itself, not
 * to the module object.
 */
export const composerScreens = {
  // The id Post stands for the editor, in its V2 component; PostDetail is a separate id in
  // posts.ts.
  [Screens.Post]: () =>
    import('@/screens/PostEditor/Editor/PostEditorV2').then(({PostEditorV2}) => PostEditorV2),
  [Screens.PostSearchTopics]: () =>
    import('@/screens/PostEditor/Topics/PostSearchTopics').then(
      ({PostSearchTopics}) => PostSearchTopics,
    ),
  [Screens.PostAddProduct]: () =>
    import('@/screens/PostEditor/Products/PostAddProduct').then(
      ({PostAddProduct}) => PostAddProduct,
    ),
  [Screens.PostSelectContentType]: () =>
    import('@/screens/PostEditor/Choosers/PostSelectContentType').then(
      ({PostSelectContentType}) => PostSelectContentType,
    ),
  [Screens.Picker]: () => import('@/screens/PostEditor/Choosers/Picker').then(({Picker}) => Picker),
} satisfies ScreenTable;
