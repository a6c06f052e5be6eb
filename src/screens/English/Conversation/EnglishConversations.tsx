import {useRef} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {ItemConversationAnswer, ItemConversationQuestion} from './bubbles';
import type {DialogueLine} from './conversation';

type ConversationsProps = {
  dialogue: DialogueLine[];
  /** The partner's lines are spoken when they appear, but for so many that were heard before. */
  heard?: number;
  onPressRetryItem: (line: DialogueLine) => void;
};

/** The lines so far, with the newest in view. The list reuses no rows, since each speaks once. */
export function EnglishConversations({dialogue, heard = 0, onPressRetryItem}: ConversationsProps) {
  const list = useRef<FlatList<DialogueLine>>(null);
  const contentHeight = useRef(0);
  // `scrollToEnd` guesses where rows end that it has not measured yet.
  const showEnd = () => list.current?.scrollToOffset({offset: contentHeight.current});

  return (
    <FlatList
      ref={list}
      data={dialogue}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) =>
        item.isYou ? (
          <ItemConversationAnswer item={item} onPressRetry={() => onPressRetryItem(item)} />
        ) : (
          <ItemConversationQuestion item={item} playAudioAfterRender={item.id >= heard} />
        )
      }
      onLayout={showEnd}
      onContentSizeChange={(_width, height) => {
        contentHeight.current = height;
        showEnd();
      }}
      updateCellsBatchingPeriod={20}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({content: {padding: 16, gap: 12}});
