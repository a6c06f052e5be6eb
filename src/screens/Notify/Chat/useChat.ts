// The messages of a conversation: its pages, and what was sent or received since they were read. The
// latter join the cached pages only at the end, as a page that arrives meanwhile would replace them.
import {useInfiniteQuery, useQueryClient} from '@tanstack/react-query';
import {useEffect, useMemo} from 'react';
import {useDispatch} from 'react-redux';
import {changeFirstPage, conversationQuery} from '@/api/chat/queries';
import type {ChatMessage} from '@/api/chat/records';
import {readConversation} from '@/api/chat/requests';
import type {Id} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {isLogin} from '@/navigation/guards';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {onReadConversation} from '@/store/conversations';
import {useLiveMessages} from '../useLiveMessages';
import {changeAdded, useAdded} from './addedMessages';
import {groupPages, withAdded} from './messages';
import type {useConversation} from './useConversation';

const LIVE_EVENT = 'SKPushUser';

type LivePush = {data?: {chat?: ChatMessage | null} | null} | null;

const countOf = (pages: ChatMessage[][] = []) => groupPages(pages).flat().length;

export function useChat(
  {id: conversationId, keyNow}: ReturnType<typeof useConversation>,
  courseId: Id,
) {
  const client = useQueryClient();
  const dispatch = useDispatch();
  const query = useInfiniteQuery({
    ...conversationQuery(conversationId ?? 0, courseId),
    enabled: Boolean(conversationId),
  });
  const added = useAdded(keyNow);
  const pages = query.data?.pages;
  const data = useMemo(() => {
    const [first = [], ...older] = pages ?? [];
    return groupPages([withAdded(first, added), ...older]);
  }, [pages, added]);

  const add = (message: ChatMessage) => changeAdded(keyNow(), others => [message, ...others]);
  /** Puts the stored message in place of a pending one; without it, the pending one goes. */
  const settle = (pendingId: number, stored?: ChatMessage) =>
    changeAdded(keyNow(), all =>
      all.flatMap(message => (message.id === pendingId ? (stored ?? []) : message)),
    );

  const onLive = useLatestCallback((push: LivePush) => {
    const chat = push?.data?.chat;
    if (chat?.id && chat.sender?.id !== Storage.user?.id) add(chat);
  });

  const onClose = useLatestCallback((id: number) => {
    if (!isLogin()) return;
    const stored = added.filter(({disabled}) => !disabled);
    changeFirstPage(client, id, page => withAdded(page, stored));
    changeAdded(keyNow(), all => all.filter(({disabled}) => disabled));
    const newest = data[0]?.[0];
    if (!newest || newest.id < 0) return;
    readConversation(newest.id, newest.conversationId ?? id)
      .then(({status}) => status === 1 && dispatch(onReadConversation()))
      .catch(() => {});
  });

  useEffect(() => {
    if (!conversationId) return;
    const listener = (push: LivePush) => onLive(push);
    const channel = Services.Socket.channel?.(`chat.${conversationId}`).listen(
      LIVE_EVENT,
      listener,
    );
    return () => {
      channel?.unbind(LIVE_EVENT, listener);
      onClose(conversationId);
    };
  }, [conversationId, onLive, onClose]);

  useLiveMessages(() => conversationId && query.refetch());

  /** Goes on until the list has grown: it asks only once for each length. */
  async function fetchNextPage() {
    const shown = data.flat().length;
    let {hasNextPage} = query;
    while (hasNextPage) {
      const result = await query.fetchNextPage({cancelRefetch: false});
      const hasGrown = countOf([added, ...(result.data?.pages ?? [])]) > shown;
      hasNextPage = result.hasNextPage && !result.isError && !hasGrown;
    }
  }

  return {
    data,
    fetchNextPage,
    hasNextPage: query.hasNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    /** Also while the conversation is looked up. */
    isLoading: query.isPending,
    /** The first page has failed, and there is no saved one. */
    hasFailed: !pages && query.isError && !query.isFetching,
    retry: () => query.refetch(),
    add,
    settle,
  };
}
