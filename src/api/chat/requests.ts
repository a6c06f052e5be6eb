// The conversations of the signed-in user and their messages.
import {Storage} from '@/session/Storage';
import {get, post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, acceptedList} from '../envelope';
import {PAGE_SIZE} from '../paging';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFind} from '../sendOrFind';
import {uploadImage} from '../uploads';
import type {ChatMessage, ChatProduct, ConversationRecord} from './records';

/**
 * The id, the name or the whole data may be absent, so a caller checks before using them.
 */
type ConversationAnswer = ApiResponse<Partial<Pick<ConversationRecord, 'id' | 'name'>> | null>;

/**
 * Resolves with the whole envelope, unlike fetchConversation, so the caller has to look at the
 * status itself.
 */
export const fetchConversations = (offset: number): Promise<ApiResponse<ConversationRecord[]>> =>
  request(getRequestUrl(url.conversation, {partial: 'list'}, {offset, limit: PAGE_SIZE}));

/** One page of messages, newest first. */
export async function fetchConversation(conversationId: Id, offset = 0, courseId: Id = 0) {
  const query = {conversationId, limit: PAGE_SIZE, offset, courseId};
  return acceptedList(
    await get<ApiResponse<ChatMessage[]>>(getRequestUrl(url.chats, {partial: 'list'}, query)),
  );
}

async function addressOfUploaded(photo: {uri: string}) {
  const answer = await uploadImage(photo);
  // Throwing here ends submitChatMessage before anything is posted.
  if (!answer?.isOk || !answer.data?.image_src) throw new Error('The photo was not uploaded');
  return answer.data.image_src;
}

type Written = {text?: string; photo?: {uri: string} | null; metaData?: ChatProduct};
type Chat = {
  id: Id;
  courseId?: Id;
  /** The id of the newest message that is known. */
  newestId: number;
};

/** Resolves with the stored message. It never goes out without its photo. */
export async function submitChatMessage(chat: Chat, {text = '', photo, metaData}: Written) {
  // The upload stays outside send, so running send again would reuse the same address instead of
  // uploading the photo anew.
  const messageImage = photo?.uri ? await addressOfUploaded(photo) : undefined;
  const body = {conversationId: chat.id, messageText: text, metaData, messageImage};

  async function send() {
    const address = getRequestUrl(url.chats, {partial: 'create'});
    const stored = accepted(await post<ApiResponse<ChatMessage | null>>(address, body));
    // An accepted answer without an id counts as a failure, since the caller is promised a stored
    // message.
    if (!stored?.id) throw new Error('The message was not stored');
    return stored;
  }
  // Recognises the written message among those read back. After newestId 7, her message 8 with
  // "Dạ" matches the written " Dạ ", but message 7 does not, being known before. Of the photo only
  // its presence is compared, not its address.
  const isSent = ({id, sender, message, image}: ChatMessage) =>
    id > chat.newestId &&
    sender?.id === Storage.user?.id &&
    String(message ?? '').trim() === text.trim() &&
    Boolean(image) === Boolean(messageImage);

  // The search reads one page from offset 0. As the newest come first, find takes the latest
  // match. A message pushed off that page by newer ones would not be found.
  return sendOrFind(send, async () =>
    (await fetchConversation(chat.id, 0, chat.courseId)).find(isSent),
  );
}

export const readConversation = (lastId: Id, conversationId: Id): Promise<ApiResponse> =>
  request(getRequestUrl(url.chats, {partial: 'seen'}), 'POST', {lastId, conversationId});

/** Finds the conversation with these users, where there is one already. */
export const createConversation = (userId: Id[]): Promise<ConversationAnswer> =>
  request(getRequestUrl(url.conversationCreate), 'POST', {userId});

export const fetchConversationInfo = (conversationId: Id): Promise<ConversationAnswer> =>
  request(getRequestUrl(url.conversation, {parentId: conversationId}));

/**
 * Goes through get, which resolves with the parsed reply whatever its status and rejects without a
 * value when there is none.
 */
export const fetchNumberUnreadInbox = () =>
  get(getRequestUrl(url.chats, {partial: 'countNotSeen'}));
