/*
 * Drives the inbox through a real store, with the request for a page replaced by one that cuts
 * rows out of a fixed list. Each test starts with the first page loaded. Loads run in sagas, so a
 * test waits with settle before it reads the state; a sent message and a logout change it during
 * the dispatch.
 */
import type {ConversationRecord} from '@/api/chat/records';
import {fetchConversations} from '@/api/chat/requests';
import {initializeStore} from '@/store';
import {logoutSuccess} from '../app/actions';
import {loadConversations, onReadConversation, onSendMessage} from './actions';

jest.mock('@/api/chat/requests');

const settle = () => new Promise(resolve => setTimeout(resolve));
const aConversation = (id: number): ConversationRecord => ({
  id,
  read: false,
  chat: {id: id * 10, conversationId: id, sender: {id: 2}},
});
/**
 * With pages of 20, these 25 rows make one full page and a short one of 5, which ends the list.
 */
const all = Array.from({length: 25}, (_, index) => aConversation(index + 1));

let store = initializeStore();
const inbox = () => store.getState().conversations;

beforeEach(async () => {
  jest
    .mocked(fetchConversations)
    .mockImplementation(async offset => ({status: 1, data: all.slice(offset, offset + 20)}));
  store = initializeStore();
  store.dispatch(loadConversations('isLoading'));
  await settle();
});

it('can be paged again after a seen mark has cut it to its first page', async () => {
  store.dispatch(loadConversations('isLoadMore'));
  await settle();
  expect(inbox()).toMatchObject({data: all, hasEnded: true});
  // The seen mark starts a refresh, which replaces all 25 rows with the first 20.
  store.dispatch(onReadConversation());
  await settle();
  expect(inbox()).toMatchObject({data: all.slice(0, 20), hasEnded: false, offset: 0});
});

it('tells which load has failed, and asks for the same page again', async () => {
  // The failure leaves reachedOffset at 0, so the second try asks for offset 20 again.
  jest.mocked(fetchConversations).mockRejectedValueOnce(undefined);
  store.dispatch(loadConversations('isLoadMore'));
  await settle();
  expect(inbox()).toMatchObject({data: {length: 20}, failed: 'isLoadMore'});
  store.dispatch(loadConversations('isLoadMore'));
  await settle();
  expect(inbox()).toMatchObject({data: all, failed: undefined});
});

it.each([
  ['keeps its rows after a refusal', {status: 0}, 20],
  ['leaves out what has no message', {status: 1, data: [{id: 9}, null, all[0]]}, 1],
])('%s', async (_case, answer, length) => {
  jest.mocked(fetchConversations).mockResolvedValue(answer as never);
  store.dispatch(loadConversations('isRefresh'));
  await settle();
  expect(inbox()).toMatchObject({data: {length}, isRefresh: false});
});

it('moves a conversation up with a sent message, and knows no others', () => {
  store.dispatch(onSendMessage({id: 900, conversationId: 3, message: 'Chào', sender: {id: 1}}));
  // No row belongs to conversation 99, so the state stays as it is.
  store.dispatch(onSendMessage({id: 901, conversationId: 99}));
  expect(inbox().data).toHaveLength(20);
  expect(inbox().data[0]).toMatchObject({id: 3, read: false, chat: {id: 900, sender: {id: 1}}});
});

it('is emptied at logout', () => {
  store.dispatch(logoutSuccess());
  expect(inbox()).toMatchObject({data: [], isLoading: true});
});
