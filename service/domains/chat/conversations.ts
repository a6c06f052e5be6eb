// The inbox and its conversations. A new message goes out on the realtime channels at once.
// It is also pushed to whoever isn't in the talk: a push is the client's way to an unread chat.
import type {FastifyRequest} from 'fastify';
import type {Account} from '../../accounts';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {avatarOf, pictureUrl} from '../../records';
import {type Domain, originOf, type Service} from '../../service';
import {pushesOf} from '../common/push';
import {type Conversation, chatsOf, hasSeen, type Message, type ProductData} from './messages';

/**
 * Every field may be absent. A message needs a text or an image, and the product is optional.
 */
type Written = {
  conversationId?: number;
  messageText?: string;
  messageImage?: string;
  metaData?: ProductData;
};

const EVENT = 'SKPushUser';
const LONGEST_TEXT = 5000;
/** In seconds: who has written so lately is still in the talk. */
const TALK_PAUSE = 120;
/**
 * Stands in for a missing product, so that `metaData` is an object in every message record.
 */
const NO_PRODUCT: ProductData = {image_name: '', productId: 0, name: '', image: ''};

/**
 * Only writing counts, not reading: a member whose last message is 90 seconds old is in the talk,
 * one who wrote 150 seconds ago is not. `createdAt` is in seconds, so the clock's milliseconds are
 * divided first.
 */
const isInTalk = ({messages}: Conversation, userId: number) =>
  messages.some(({by, createdAt}) => by === userId && createdAt > Date.now() / 1000 - TALK_PAUSE);

/** Makes the records for the user who asks. */
function chatReaderOf(service: Service, request: FastifyRequest) {
  const origin = originOf(request);
  const user = service.accounts.require(request);

  function member(id: number) {
    // The cast hides a possible undefined, and the next line would throw on it. A conversation
    // must therefore hold only ids of existing accounts, which the create route checks before it
    // makes one.
    const account = service.accounts.get(id) as Account;
    return {id, name: account.name, image: avatarOf(account, origin), type: account.type};
  }

  // A photo is either a sent image with its own address or a set of icons from which a picture is
  // addressed.
  const addressOf = (photo: NonNullable<Message['photo']>) =>
    'url' in photo ? photo.url : pictureUrl(origin, photo.icons, 'square');

  const message = (within: Conversation, written: Message) => ({
    id: written.id,
    sender: member(written.by),
    message: written.text,
    image: written.photo ? addressOf(written.photo) : null,
    conversationId: within.id,
    createdAt: written.createdAt,
    userSeen: within.members
      .filter(id => hasSeen(within, id, written))
      .map(id => ({id, avatar: member(id).image})),
    metaData: written.product ?? NO_PRODUCT,
  });

  // The name and the images come from the other members, so the same conversation reads
  // differently for each side. `members` holds everybody, the asking user included.
  function conversation(kept: Conversation) {
    const members = kept.members.map(member);
    const others = members.filter(({id}) => id !== user.id);
    // Messages are kept with the newest first. A conversation without any has no `last`, and its
    // `chat` is then undefined.
    const [last] = kept.messages;
    return {
      id: kept.id,
      name: others.map(({name}) => name).join(', '),
      image: others.map(({image}) => image),
      members,
      chat: last && message(kept, last),
      read: hasSeen(kept, user.id, last),
    };
  }

  /** Nobody finds a conversation of other people. */
  function find(id: unknown) {
    // A stranger's request and an unknown id both give undefined, so the routes answer them alike.
    const found = chatsOf(service).get(id);
    return found?.members.includes(user.id) ? found : undefined;
  }

  return {user, message, conversation, find};
}

export const addConversations: Domain = service => {
  const {api, accounts, realtime} = service;
  const chats = chatsOf(service);

  api.get<{Querystring: PageQuery}>('/api/conversations/list', async request => {
    const reader = chatReaderOf(service, request);
    return answer(pageOf(chats.inboxOf(reader.user.id), request.query).map(reader.conversation));
  });

  api.get<{Params: {id: string}}>('/api/conversations/:id', async request => {
    const reader = chatReaderOf(service, request);
    const found = reader.find(request.params.id);
    return found ? answer(reader.conversation(found)) : notFound;
  });

  api.post<{Body: {userId?: unknown}}>('/api/conversations/create', async request => {
    const reader = chatReaderOf(service, request);
    // Accepts one id or a list, and the Set drops repeats: user 5 asking for 7 gives [5, 7], and
    // asking for [7, 7, 5] gives the same.
    const members = [...new Set([reader.user.id, ...[request.body.userId].flat().map(Number)])];
    // Someone who names only herself leaves a single member and is refused. `accounts.get` is
    // handed over without its object, so it must not rely on `this`.
    if (members.length < 2 || !members.every(accounts.get)) {
      return refuse('Không tìm thấy người nhận');
    }
    return answer(reader.conversation(chats.between(members)));
  });

  api.get<{Querystring: PageQuery & {conversationId?: string}}>(
    '/api/chats/list',
    async request => {
      const reader = chatReaderOf(service, request);
      const found = reader.find(request.query.conversationId);
      if (!found) return notFound;
      return answer(pageOf(found.messages, request.query).map(one => reader.message(found, one)));
    },
  );

  api.post<{Body: Written}>('/api/chats/create', async request => {
    const reader = chatReaderOf(service, request);
    const {conversationId, messageText, messageImage, metaData} = request.body;
    const found = reader.find(conversationId);
    if (!found) return notFound;
    const by = reader.user.id;
    const others = found.members.filter(id => id !== by);
    // The body isn't sure to hold a string, hence the conversion. A text of spaces alone becomes
    // empty and passes only together with an image.
    const text = String(messageText ?? '').trim();
    if (!text && !messageImage) return refuse('Tin nhắn chưa có nội dung');
    if (text.length > LONGEST_TEXT) return refuse('Tin nhắn quá dài');
    // In a group, a single member who has blocked the writer is enough to refuse the message for
    // all. Blocks set by the writer herself aren't looked at.
    if (others.some(id => accounts.get(id)?.blockedUsers.has(by))) {
      return refuse('Bạn không thể nhắn tin cho người này');
    }

    chats.write(found, {
      by,
      text,
      photo: messageImage ? {url: String(messageImage)} : undefined,
      product: metaData?.productId ? metaData : undefined,
    });
    // Has to follow the write, since `chat` is the newest message of the conversation. The record
    // is made for the writer: its `name`, `image` and `read` would be wrong for the others, so
    // only the remaining fields are sent to them.
    const {id, chat, members} = reader.conversation(found);
    realtime.broadcast(`chat.${id}`, EVENT, {data: {chat}});
    for (const other of others) {
      realtime.broadcast(`user.${other}`, EVENT, {type: 'chat', data: {id, chat, members}});
      // Skips the push alone. The broadcast on the member's own channel has already gone out.
      if (isInTalk(found, other)) continue;
      const url = `?action=chat&conversation_id=${id}&action_user=${by}`;
      const push = {title: reader.user.name, message: text || 'Đã gửi một ảnh', channel: 'chat'};
      pushesOf(service).send({userId: other}, {...push, data: {url}});
    }
    return answer(chat);
  });

  api.post<{Body: {lastId?: number; conversationId?: number}}>('/api/chats/seen', async request => {
    const {user, find} = chatReaderOf(service, request);
    const found = find(request.body.conversationId);
    // Searched within this conversation, so the id of a message from another one is answered as
    // not found.
    const last = found?.messages.find(({id}) => id === Number(request.body.lastId));
    if (!found || !last) return notFound;
    // Keeps the mark from moving back: when a late request names an older message that is already
    // seen, the newer mark stays.
    if (!hasSeen(found, user.id, last)) found.seen.set(user.id, last.id);
    return answer(null);
  });

  api.get('/api/chats/countNotSeen', async request => {
    const {id} = accounts.require(request);
    // Counts conversations, not messages: five unread messages in one talk add 1.
    return answer(chats.inboxOf(id).filter(one => !hasSeen(one, id, one.messages[0])).length);
  });
};
