// Sample props for the screens of chat and notifications.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

export const chatSamples = {
  [Screens.Chat]: {conversationId: 55, receivers: [{id: 2, name: 'Trần Ngọc Lan'}]},
  [Screens.Inbox]: {},
  [Screens.ListUserChat]: {},
  [Screens.Notify]: {},
} satisfies SampleTable;
