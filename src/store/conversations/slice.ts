// The conversations of the inbox, the latest first.
import {createReducer} from '@reduxjs/toolkit';
import type {ConversationRecord} from '@/api/chat/records';
import {PAGE_SIZE, withoutRepeats} from '@/api/paging';
import {getConversations, IDLE, onReceiveInboxMessage, onSendMessage} from './actions';

const initialState = {
  ...IDLE,
  isLoading: true,
  data: [] as ConversationRecord[],
  /** When `data` last changed, in milliseconds. */
  lastSync: Date.now(),
  /** The offset of the page that was asked for last, and of the one that came last. */
  offset: 0,
  reachedOffset: 0,
  /** Every load decides it, also one that no screen has asked for. */
  hasEnded: false,
  /** The latest load, when it has failed. */
  failed: undefined as keyof typeof IDLE | undefined,
};

const KINDS = ['isLoading', 'isRefresh', 'isLoadMore'] as const;

type State = typeof initialState;

const withOnTop = (state: State, entry: ConversationRecord): State => ({
  ...state,
  data: [entry, ...state.data.filter(({id}) => id !== entry.id)],
  lastSync: Date.now(),
});

export const conversations = createReducer(initialState, builder => {
  builder
    .addCase(getConversations.request, (state, {payload: {status}}) => ({
      ...state,
      ...status,
      failed: undefined,
      offset: status.isLoadMore ? state.reachedOffset + PAGE_SIZE : 0,
    }))
    .addCase(getConversations.success, (state, {payload: {data, status}}) => {
      const page = data.filter(entry => entry?.chat);
      const kept = status.isRefresh ? [] : state.data;
      return {
        ...state,
        ...IDLE,
        data: withoutRepeats(status.isLoadMore ? [...kept, ...page] : [...page, ...kept]),
        lastSync: Date.now(),
        reachedOffset: state.offset,
        hasEnded: data.length < PAGE_SIZE,
      };
    })
    .addCase(getConversations.failure, state => ({
      ...state,
      ...IDLE,
      failed: KINDS.find(kind => state[kind]),
    }))
    .addCase(onReceiveInboxMessage, (state, {payload: {id, chat, members}}) => {
      const {name, image} = chat.sender ?? {};
      return withOnTop(state, {
        id,
        name: name ?? '',
        image: [image ?? ''],
        members,
        chat,
        read: false,
      });
    })
    .addCase(onSendMessage, (state, {payload}) => {
      const {id, conversationId, message, image, userSeen, createdAt} = payload;
      const entry = state.data.find(({chat}) => chat.conversationId === conversationId);
      if (!entry) return state;
      // With the sender of the message before, her own photo would read as one sent to her.
      const sender = payload.sender ?? entry.chat.sender;
      const chat = {...entry.chat, id, message, image, userSeen, createdAt, sender};
      return withOnTop(state, {...entry, chat});
    });
});
