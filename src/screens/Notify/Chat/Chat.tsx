// One conversation, its newest message at the bottom, above the bar in which the next is written.
import {useMemo, useRef} from 'react';
import {
  FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {CUSTOMER_SUPPORT, CUSTOMER_SUPPORT_ACCOUNT} from '@/config/constants/support';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors, Constants, Typography} from '@/theme';
import {ChatInput} from './ChatInput';
import {ChatItem} from './ChatItem';
import {ChatProductMetaData} from './ChatProductMetaData';
import type {GroupedMessage} from './messages';
import {useChat} from './useChat';
import {useConversation} from './useConversation';
import {useSendMessage} from './useSendMessage';

const SUPPORT_NOTE = `Lưu ý: Đây là kênh chat hỗ trợ Quý khách trong quá trình sử dụng sản phẩm, không phải nơi hỏi đáp thắc mắc với chuyên gia/giảng viên. Quý khách vui lòng liên hệ tổng đài miễn cước ${CUSTOMER_SUPPORT.customerService} để được hỗ trợ nhanh nhất!`;

/** In heights of the list. */
const NEAR_TOP = 0.5;

const isNearTop = ({contentOffset, contentSize, layoutMeasurement: {height}}: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - height < NEAR_TOP * height;

const keyOf = ({id}: GroupedMessage) => String(id);

const renderItem: ListRenderItem<GroupedMessage> = ({item, index}) => (
  <ChatItem chat={item} fistItem={index === 0} />
);

export function Chat(props: ScreenProps<typeof Screens.Chat>) {
  const {componentId, receivers, saleItem} = props;
  const courseId = Number(props.courseId) || 0;
  const list = useRef<FlatList<GroupedMessage>>(null);
  const conversation = useConversation(props);
  const chat = useChat(conversation, courseId);
  const messages = useMemo(() => chat.data.flat(), [chat.data]);
  const {send, metaData} = useSendMessage({conversation, chat, courseId, saleItem});
  const failure = [conversation, chat].find(({hasFailed}) => hasFailed);
  const isSupport =
    courseId !== 0 ||
    Number(receivers?.[0]?.id) === CUSTOMER_SUPPORT_ACCOUNT.courseCustomerService.id;
  const note = isSupport && <Text style={styles.note}>{SUPPORT_NOTE}</Text>;

  return (
    <View style={styles.screen}>
      <ScreenHeader
        title={conversation.name}
        onBack={() => goBack(componentId)}
        style={styles.header}
      />
      {failure && messages.length === 0 ? (
        <View style={styles.screen}>
          {note}
          <LoadFailed onRetry={failure.retry} />
        </View>
      ) : (
        <FlatList
          ref={list}
          inverted
          style={styles.screen}
          data={messages}
          keyExtractor={keyOf}
          renderItem={renderItem}
          // The list stands on its head: its header is at the bottom.
          ListHeaderComponent={<ChatProductMetaData data={metaData} style={styles.product} />}
          ListFooterComponent={
            <View>
              {note}
              <ProgressBar
                loading={chat.isFetchingNextPage || chat.isLoading}
                style={styles.more}
              />
            </View>
          }
          onEndReached={chat.fetchNextPage}
          onEndReachedThreshold={NEAR_TOP}
          // The list misses an end that is reached just after its first rows have come.
          onScroll={({nativeEvent}) => isNearTop(nativeEvent) && chat.fetchNextPage()}
          initialNumToRender={20}
          maxToRenderPerBatch={20}
          updateCellsBatchingPeriod={10}
          windowSize={7}
          removeClippedSubviews={Constants.isAndroidPhone}
          keyboardShouldPersistTaps="handled"
          {...dragHidesKeyboard}
        />
      )}
      <ChatInput
        form={conversation.keyNow()}
        onChat={(text, photo) => {
          send({text, photo});
          list.current?.scrollToOffset({offset: 0, animated: false});
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  header: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.ink100},
  product: {marginHorizontal: 12, marginBottom: 8},
  note: {
    ...Typography['12r'],
    color: Colors.ink400,
    textAlign: 'center',
    margin: 16,
    marginBottom: 0,
  },
  more: {height: 40},
});
