// Messages, conversations and notifications, as the service sends them.
import type {Sent} from '../records';

type ChatUser = Sent<{id?: number; name?: string; image?: string; type?: number}>;

/** The product that a message asks about. Its id is 0 when there is none. */
export type ChatProduct = Sent<{
  image_name?: string;
  productId?: number;
  name?: string;
  image?: string;
}>;

export type ChatMessage = Sent<{
  /** Negative while the message is being sent. */
  id: number;
  sender?: ChatUser;
  message?: string;
  image?: string;
  conversationId?: number;
  /** Unix seconds. */
  createdAt?: number;
  userSeen?: {id?: number; avatar?: string}[];
  metaData?: ChatProduct;
  /** Set by the client while the message is being sent. */
  disabled?: boolean;
}>;

export type ConversationRecord = Sent<{
  id: number;
  name?: string;
  image?: string[];
  members?: ChatUser[];
  /** The last message. */
  chat: ChatMessage;
  /** False while the user has not seen the last message. */
  read?: boolean;
}>;

export type NotificationItem = Sent<{
  id: number;
  /** Unix seconds. */
  time?: number;
  /** A code of NOTIFY_TYPE within its group, which is one of NOTIFY_GROUP. */
  type?: number;
  group?: number;
  actor?: {avatar?: string};
  /** Further fields say where a tap leads. */
  data?: {title?: string; message?: string; [field: string]: string | number | undefined};
  /** 1 once it was read. */
  read?: number;
  /** The post, product, topic, page or user that it is about. */
  object?: {id?: number};
}>;
