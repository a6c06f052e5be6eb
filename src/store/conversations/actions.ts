// What changes the list of conversations: pages of the service, and messages that come and go.
import {createAction} from '@reduxjs/toolkit';
import type {ChatMessage, ConversationRecord} from '@/api/chat/records';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';

type LoadStatus = {isLoading: boolean; isRefresh: boolean; isLoadMore: boolean};

export const IDLE: LoadStatus = {isLoading: false, isRefresh: false, isLoadMore: false};

/** `id` is the conversation's. */
export type InboxMessage = Pick<ConversationRecord, 'id' | 'chat' | 'members'>;

/** `callbackSuccess` takes the number of rows that came. */
export const getConversations = asyncAction<
  {status: LoadStatus} & Callbacks<number>,
  {data: ConversationRecord[]; status: LoadStatus}
>('CHAT/GET_CONVERSATIONS', 'CHAT/GET_CONVERSATIONS_SUCCESS', 'CHAT/GET_CONVERSATIONS_ERROR');

export const loadConversations = (kind: keyof LoadStatus) =>
  getConversations.request({status: {...IDLE, [kind]: true}});

export const onReceiveInboxMessage = createAction<InboxMessage>('CHAT/RECEIVE_MESSAGE');
export const onSendMessage = createAction<ChatMessage>('CHAT/SEND_MESSAGE');
export const onReadConversation = createAction('CHAT/ON_READ_CONVERSATION');
