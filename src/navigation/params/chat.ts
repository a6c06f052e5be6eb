// The props of the screens of chat and notifications.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';

export type ChatParams = {
  [Screens.Chat]: {
    conversationId?: Id;
    receivers: {id: Id; name: string; image: string}[];
    title?: string;
  };
};
