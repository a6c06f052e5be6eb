// Sample props for the screens of the post composer.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies the composer's screens with small option lists in the shape each expects. Topics form a
 * two-level tree, and `oldSelectOptions` repeats child 201 with the same id and name as in `data`,
 * so the earlier choice refers to a topic that is on offer. Change both places together.
 */
export const composerSamples = {
  [Screens.Post]: {contentType: 1},
  [Screens.PostSearchTopics]: {
    data: [
      {
        id: 1,
        name: 'Mang thai và sinh con',
        children: [
          {id: 201, name: 'Mang thai'},
          {id: 211, name: 'Mẹ bầu ăn gì'},
          {id: 202, name: 'Chuẩn bị sinh'},
        ],
      },
      {
        id: 2,
        name: 'Chăm sóc bé',
        children: [
          {id: 203, name: 'Bé sơ sinh'},
          {id: 205, name: 'Ăn dặm (6+ tháng)'},
          {id: 206, name: 'Giấc ngủ của bé'},
        ],
      },
    ],
    oldSelectOptions: [{id: 201, name: 'Mang thai'}],
  },
  [Screens.PostAddProduct]: {},
  [Screens.PostSelectContentType]: {selectedContentType: 2},
  [Screens.Picker]: {
    listOptions: [
      {key: 'view', name: 'Xem ảnh', color: '#263238'},
      {key: 'delete', name: 'Xoá ảnh', color: '#F44336'},
    ],
  },
} satisfies SampleTable;
