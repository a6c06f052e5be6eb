// The props of the screens of chat and notifications.
import type {Id} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import type {Screens} from '../Screens';
import type {NoParams} from './shared';

export type ChatScreenParams = {
  /** Without it, the screen finds or creates the conversation with the receivers. */
  conversationId?: Id;
  receivers: {id: Id; name?: string | null; image?: string | null}[];
  /** The name that the opener knows. The header shows the one that the service gives. */
  title?: string | null;
  /** The course that the user wants help with. */
  courseId?: Id;
  /** The product that the user asks about. */
  saleItem?: ProductRecord;
};

export type ChatParams = {
  [Screens.Chat]: ChatScreenParams;
  [Screens.Inbox]: NoParams;
  [Screens.ListUserChat]: NoParams;
  [Screens.Notify]: NoParams;
};
