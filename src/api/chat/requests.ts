// The conversations of the signed-in user and their messages.
import {get, post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, acceptedList} from '../envelope';
import {PAGE_SIZE} from '../paging';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {uploadImage} from '../uploads';
import type {ChatMessage, ChatProduct, ConversationRecord} from './records';

type ConversationAnswer = ApiResponse<Partial<Pick<ConversationRecord, 'id' | 'name'>> | null>;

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
  if (!answer?.isOk || !answer.data?.image_src) throw new Error('The photo was not uploaded');
  return answer.data.image_src;
}

/** Resolves with the stored message. It never goes out without its photo. */
export async function submitChatMessage(
  conversationId: Id,
  messageText = '',
  photo?: {uri: string} | null,
  metaData?: ChatProduct,
) {
  const messageImage = photo?.uri ? await addressOfUploaded(photo) : undefined;
  const body = {conversationId, messageText, metaData, messageImage};
  const stored = accepted(
    await post<ApiResponse<ChatMessage | null>>(
      getRequestUrl(url.chats, {partial: 'create'}),
      body,
    ),
  );
  if (!stored?.id) throw new Error('The message was not stored');
  return stored;
}

export const readConversation = (lastId: Id, conversationId: Id): Promise<ApiResponse> =>
  request(getRequestUrl(url.chats, {partial: 'seen'}), 'POST', {lastId, conversationId});

/** Finds the conversation with these users, where there is one already. */
export const createConversation = (userId: Id[]): Promise<ConversationAnswer> =>
  request(getRequestUrl(url.conversationCreate), 'POST', {userId});

export const fetchConversationInfo = (conversationId: Id): Promise<ConversationAnswer> =>
  request(getRequestUrl(url.conversation, {parentId: conversationId}));

export const fetchNumberUnreadInbox = () =>
  get(getRequestUrl(url.chats, {partial: 'countNotSeen'}));
