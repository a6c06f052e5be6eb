// The conversations of the signed-in user, the latest first.
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {ConversationRecord} from '@/api/chat/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import type {ScreenProps} from '@/navigation';
import {useOwnTopBar} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import type {RootState} from '@/store';
import {loadConversations} from '@/store/conversations';
import {Colors} from '@/theme';
import {openChat} from '../openChat';
import {useLiveMessages} from '../useLiveMessages';
import {InboxHeader} from './InboxHeader';
import {InboxItem} from './InboxItem';

/**
 * Turns the store's conversation state into what `PagedList` takes. Loads are only dispatched
 * here; their progress and results come back through the selector.
 */
function useConversations(): PagedListState<ConversationRecord> {
  const dispatch = useDispatch();
  const {data, isLoading, isRefresh, isLoadMore, hasEnded, failed} = useSelector(
    (state: RootState) => state.conversations,
  );
  // The first load runs on each mount, even when the store already holds conversations.
  useEffect(() => {
    dispatch(loadConversations('isLoading'));
  }, [dispatch]);

  // The promise resolves as soon as the dispatch returns, not when the load is done; `isRefresh`
  // tells when that is.
  async function refresh() {
    dispatch(loadConversations('isRefresh'));
  }
  useLiveMessages(refresh);

  // Only `loadMore` heeds this. A refresh or a retry is dispatched even while another load runs.
  const isBusy = isLoading || isRefresh || isLoadMore;
  return {
    items: data,
    isLoading,
    isRefreshing: isRefresh,
    isLoadingMore: isLoadMore,
    hasFailed: Boolean(failed),
    hasEnded,
    refresh,
    // `failed` is the kind of load that went wrong, so a retry repeats that same kind; without a
    // failure it does nothing.
    retry: () => failed && dispatch(loadConversations(failed)),
    loadMore() {
      // A further request would cancel the one that is under way.
      if (!hasEnded && !isBusy) dispatch(loadConversations('isLoadMore'));
    },
  };
}

function open({id, name, members}: ConversationRecord) {
  // Leaves out empty entries, members without an id and the signed-in user, so that the receivers
  // are just the other side.
  const others = listOf(members).filter(member => member?.id && member.id !== Storage.user?.id);
  // An id that arrives as '12' goes on as 12; the member's other fields are kept.
  const receivers = others.map(member => ({...member, id: Number(member.id)}));
  openChat({conversationId: id, receivers, title: name});
}

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderItem = ({item}: {item: ConversationRecord}) => (
  <InboxItem
    // The row's own read mark lasts until the conversation has news.
    key={`${item.id} ${item.chat.id} ${item.read}`}
    senderId={item.chat.sender?.id}
    senderName={item.chat.sender?.name}
    title={item.name}
    message={item.chat.message}
    images={item.image}
    createAt={item.chat.createdAt}
    isNewMessage={item.read}
    onPress={() => open(item)}
  />
);

/**
 * The header sits beside the list, not inside it, so it stays in place while the conversations
 * scroll.
 */
export function Inbox({componentId}: ScreenProps<typeof Screens.Inbox>) {
  const list = useConversations();
  useOwnTopBar('Tin nhắn', componentId);
  return (
    <View style={styles.screen}>
      <InboxHeader />
      <PagedList
        list={list}
        renderItem={renderItem}
        maintainVisibleContentPosition={{disabled: true}}
        empty={<EmptyList type="comment" label="Không tìm thấy tin nhắn nào!" />}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
