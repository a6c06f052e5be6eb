// The conversations of the inbox, the latest first.
import {createAction, createReducer} from '@reduxjs/toolkit';
import {logoutSuccess} from '../app/actions';

export type InboxMessage = {
  /** The conversation's id. */
  id: number;
  chat: {sender: {id?: number; name: string; image?: string}} & Record<string, unknown>;
  members: unknown[];
};

export type Conversation = InboxMessage & {name: string; image?: string; isRead: boolean};

const initialState: {list: Conversation[]} = {list: []};

export const onReceiveInboxMessage = createAction<InboxMessage>('CHAT/RECEIVE_MESSAGE');

export const conversations = createReducer(initialState, builder => {
  builder
    .addCase(onReceiveInboxMessage, (state, {payload}) => {
      const {name, image} = payload.chat.sender;
      const others = state.list.filter(({id}) => id !== payload.id);
      return {...state, list: [{...payload, name, image, isRead: false}, ...others]};
    })
    .addCase(logoutSuccess, () => initialState);
});
