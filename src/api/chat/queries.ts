// The pages of a conversation in the query cache.
import type {QueryClient} from '@tanstack/react-query';
import {Refusal} from '../envelope';
import {pagedQuery} from '../paging';
import type {Id} from '../records';
import type {ChatMessage} from './records';
import {fetchConversation} from './requests';

export const conversationKey = (conversationId: Id) => ['conversation', Number(conversationId)];

export const conversationQuery = (conversationId: Id, courseId: Id = 0) => ({
  ...pagedQuery({
    queryKey: conversationKey(conversationId),
    load: ({offset}) => fetchConversation(conversationId, offset, courseId),
    endsOn: 'emptyPage',
  }),
  // Every opening reads the pages anew, also one that learns the conversation's id only later.
  staleTime: 0,
  refetchOnWindowFocus: false,
  retry: (failures: number, error: Error) => failures < 1 && !(error instanceof Refusal),
});

export function changeFirstPage(
  client: QueryClient,
  conversationId: Id,
  change: (page: ChatMessage[]) => ChatMessage[],
) {
  client.setQueryData(conversationQuery(conversationId).queryKey, data => {
    const [first = [], ...older] = data?.pages ?? [];
    return data && {...data, pages: [change(first), ...older]};
  });
}
