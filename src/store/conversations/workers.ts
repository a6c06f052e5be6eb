// Loads the inbox page by page, and anew whenever a message has come or was seen.
import {put, select} from 'redux-saga/effects';
import {fetchConversations} from '@/api/chat/requests';
import {listOf} from '@/api/records';
import type {RootState} from '..';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import {
  getConversations,
  loadConversations,
  onReadConversation,
  onReceiveInboxMessage,
} from './actions';

function* getConversationList({payload}: ReturnType<typeof getConversations.request>) {
  const {status, callbackSuccess, callbackError} = payload;
  // The reducer has already handled this request, so the offset is the one for this load: after a
  // first page at 0, loading more reads PAGE_SIZE here.
  const offset: number = yield select((state: RootState) => state.conversations.offset);
  yield* callService(() => fetchConversations(offset), {
    callbackSuccess: data => callbackSuccess?.(listOf(data).length),
    callbackError,
    // The status goes along because the reducer needs it to choose between appending, prepending
    // and replacing.
    success: data => getConversations.success({data: listOf(data), status}),
    failure: getConversations.failure,
    onlyLatest: true,
  });
}

/**
 * A refresh starts at offset 0 and drops the later pages, which then have to be loaded again.
 */
function* updateConversations() {
  yield put(loadConversations('isRefresh'));
}

export const conversationWorkers = {
  watchGetConversations: on(getConversations.request, getConversationList),
  watchUpdateConversations: on([onReadConversation, onReceiveInboxMessage], updateConversations),
} satisfies Workers;
