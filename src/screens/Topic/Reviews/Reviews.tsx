/*
 * Loads the categories first and mounts the board only once they are there. The board holds the
 * chosen category, which selects the posts and marks the tab, and the scroll offset, which drives
 * the pinned copy of the tabs. Both rows of tabs get the same props, so a choice in one shows in
 * the other.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import type {PostRecord} from '@/api/posts';
import {listOf} from '@/api/records';
import {type ReviewCategoryRecord, useReviewCategories} from '@/api/reviews/board';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import {AnimatedTrackPostList} from '@/components/lists/tracked';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Colors} from '@/theme';
import {listTraits, TopicPostCard} from '../TopicPostCard';
import {BoardHeader} from './BoardHeader';
import {OPAQUE} from './stickyLook';
import {StickyTabs, Tabs} from './Tabs';
import {useTopicReview} from './useTopicReview';

const LIST_NAME = 'Topic review';

/** The board of review posts, by category. */
export function Reviews() {
  // Categories that are already there keep the board on screen whatever the query does next. The
  // retry appears only when there is neither data nor a load under way.
  const {data: categories, isLoading, refetch} = useReviewCategories();
  return (
    <View style={styles.screen}>
      {categories && <Board categories={listOf(categories)} />}
      {isLoading && <ProgressBar style={styles.screen} />}
      {!categories && !isLoading && <LoadFailed onRetry={() => refetch()} />}
    </View>
  );
}

function Board({categories}: {categories: ReviewCategoryRecord[]}) {
  // Undefined until a tab is tapped, which asks for the posts of all categories.
  const [categoryId, setCategoryId] = useState<number>();
  const posts = useTopicReview(categoryId);
  const scroller = useRef<FlashListRef<PostRecord>>(null);
  // A shared value can change with each scroll event without rendering the board again. The pinned
  // tabs read it in their worklets, and onChoose reads it when a tab is tapped.
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrolled.value = contentOffset.y;
  });
  // While categoryId is undefined no id matches, and findIndex gives the -1 that the tabs expect.
  const tabs = {
    categories,
    activeIndex: categories.findIndex(({id}) => id === categoryId),
    onChoose({id}: ReviewCategoryRecord) {
      if (id === categoryId) return;
      // From an offset of 900 the list jumps to 416, the point where the pinned tabs are just
      // opaque, so they stay in place over the new posts. At 200 the list doesn't move, as the
      // header is still in view.
      setCategoryId(id);
      // Another category is read from its first post.
      if (scrolled.value > OPAQUE)
        scroller.current?.scrollToOffset({offset: OPAQUE, animated: false});
    },
  };

  // The pinned tabs come after the list so that they are drawn over it.
  return (
    <>
      <PagedList
        ref={scroller}
        list={posts}
        renderList={props => (
          <AnimatedTrackPostList
            {...props}
            listName={LIST_NAME}
            analyticsTraits={listTraits(null)}
          />
        )}
        renderItem={({item, index}) => (
          <TopicPostCard post={item} index={index} listName={LIST_NAME} topicId={null} />
        )}
        ListHeaderComponent={
          <>
            <BoardHeader />
            <Tabs {...tabs} />
          </>
        }
        ItemSeparatorComponent={ItemSeparator}
        maintainVisibleContentPosition={{disabled: true}}
        onScroll={onScroll}
        scrollEventThrottle={16}
        {...dragHidesKeyboard}
      />
      <StickyTabs {...tabs} scrolled={scrolled} />
    </>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
