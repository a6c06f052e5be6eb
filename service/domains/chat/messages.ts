// Who has written what to whom, and how far each has read.
import {demoAccount} from '../../data/people';
import {statePerService} from '../../service';
import {type Talk, talks} from './data/talks';

export type ProductData = {image_name: string; productId: number; name: string; image: string};

export type Message = {
  id: number;
  by: number;
  text: string;
  /** The address of an uploaded photo, or the small pictures of a drawn one. */
  photo?: {url: string} | {icons: string};
  product?: ProductData;
  /** Unix seconds. */
  createdAt: number;
};

export type Conversation = {
  id: number;
  members: number[];
  /** Newest first. */
  messages: Message[];
  /** The id of the last message that each member has seen. */
  seen: Map<number, number>;
};

const HOUR = 3600;
const now = () => Math.floor(Date.now() / 1000);

export const chatsOf = statePerService(() => {
  const conversations = new Map<number, Conversation>();
  let lastMessageId = 0;

  function open(id: number, members: number[]): Conversation {
    const conversation = {id, members, messages: [], seen: new Map()};
    conversations.set(id, conversation);
    return conversation;
  }

  function write(
    conversation: Conversation,
    written: Omit<Message, 'id' | 'createdAt'>,
    at = now(),
  ) {
    const message = {...written, id: ++lastMessageId, createdAt: at};
    conversation.messages.unshift(message);
    conversation.seen.set(message.by, message.id);
    return message;
  }

  function replay({id, with: other, hours, isUnread, lines}: Talk) {
    const conversation = open(id, [demoAccount.id, other]);
    lines.forEach((line, index) => {
      const [, own, isPhoto, text = ''] = /^(>)?(photo:)?(.*)$/.exec(line) ?? [];
      const content = isPhoto ? {text: '', photo: {icons: text}} : {text};
      const at = now() - Math.round(hours * HOUR) - (lines.length - index) * 40;
      write(conversation, {by: own ? demoAccount.id : other, ...content}, at);
    });
    conversation.seen.set(other, lastMessageId);
    if (!isUnread) conversation.seen.set(demoAccount.id, lastMessageId);
  }
  [...talks].reverse().forEach(replay);

  const of = (userId: number) =>
    [...conversations.values()].filter(({members}) => members.includes(userId));

  return {
    write,
    get: (id: unknown) => conversations.get(Number(id)),
    /** The same people always meet in the same conversation. */
    between: (members: number[]) =>
      [...conversations.values()].find(
        known =>
          known.members.length === members.length &&
          members.every(id => known.members.includes(id)),
      ) ?? open(Math.max(...conversations.keys()) + 1, members),
    /** Those in which something was written, the latest first. */
    inboxOf: (userId: number) =>
      of(userId)
        .filter(({messages}) => messages.length > 0)
        .sort((one, other) => (other.messages[0]?.id ?? 0) - (one.messages[0]?.id ?? 0)),
  };
});

export const hasSeen = ({seen}: Conversation, userId: number, message?: Message) =>
  (seen.get(userId) ?? 0) >= (message?.id ?? 0);
