/*
 * Shows a topic and its posts in one list, with the topic and the filter chips as the list header.
 * The topic and the posts load independently, so either can arrive first or be missing. A tap on a
 * chip changes the filter state, which is part of the list's key and so starts a new list. The
 * description opens in a sheet over the page.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PAGE_SIZE} from '@/api/paging';
import type {PostRecord} from '@/api/posts';
import {useTopicProfile} from '@/api/topics/queries';
import {fetchTopicPosts} from '@/api/topics/requests';
import {EmptyList} from '@/components/elements/EmptyList';
import {HeaderWithSearch} from '@/components/elements/HeaderWithSearch';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {usePagedList} from '@/components/lists/usePagedList';
import {DescriptionSheet} from '@/components/modals/DescriptionSheet';
import {ContentTypeFilter} from '@/components/PostCards/ContentTypeFilter';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {listTraits, TopicPostCard} from '../TopicPostCard';
import {TopicInfo} from './TopicInfo';

/**
 * The list and its cards must report under the same name, so both take it from here.
 */
const LIST_NAME = 'topic profile';

/** One topic with its posts, which can be narrowed to one kind. */
export function TopicProfile({topicId, componentId}: ScreenProps<typeof Screens.TopicProfile>) {
  // Empty until the topic has arrived; the title falls back to a general word, and the posts don't
  // wait for it.
  const topic = useTopicProfile(topicId);
  const scroller = useRef<FlashListRef<PostRecord>>(null);
  const [isDescribed, setIsDescribed] = useState(false);
  // Every tap on a chip starts the list anew, also one on the selected chip.
  const [filter, setFilter] = useState({contentType: 0, taps: 0});
  const {contentType} = filter;
  // The whole filter goes into the key, and the tap count makes each key new. A tap on the
  // selected first chip turns {contentType: 0, taps: 0} into {contentType: 0, taps: 1}: the same
  // kind of posts, but another list.
  const posts = usePagedList({
    key: [topicId, filter],
    endsOn: 'emptyPage',
    // The tap count is left out here, as it matters only to the key and not to the request.
    load: ({offset, limit}) => fetchTopicPosts({topicId, contentType, offset, limit}),
  });

  // The chips wait for the topic, which would push them away under the finger.
  const isOpening = !topic && posts.isLoading && filter.taps === 0;
  // If the posts finish loading and there is still no topic, the chips appear without the topic
  // above them. After a tap the posts load again, and the check on taps keeps the chips from
  // vanishing meanwhile. Taps are counted from the previous state, so two quick ones count as two.
  const header = isOpening ? null : (
    <>
      {topic && (
        <TopicInfo
          id={topicId}
          name={topic.name ?? ''}
          avatar={topic.image}
          coverImage={topic.coverImage}
          description={topic.description}
          numberPosts={topic.countPost ?? 0}
          numberUsers={topic.countMembers ?? 0}
          isFollowed={topic.isUserLiked === 1}
          onPressDetailDescription={() => setIsDescribed(true)}
        />
      )}
      <ItemSeparator />
      <ContentTypeFilter
        selectedContentType={contentType}
        onSelectFilter={chosen => setFilter(({taps}) => ({contentType: chosen, taps: taps + 1}))}
      />
    </>
  );

  // The end mark depends on the last page being partly filled. If PAGE_SIZE were 10, 23 posts
  // would give a remainder of 3 and show it, while 20 posts would give 0 and show none. The sheet
  // needs both the tap and a description that isn't empty, so it also closes if the description
  // goes away.
  return (
    <View style={styles.screen}>
      <HeaderWithSearch
        title={topic?.name || 'Chủ đề'}
        onPressBack={() => goBack(componentId)}
        onPressTitle={() => scroller.current?.scrollToOffset({offset: 0, animated: true})}
      />
      <PagedList
        ref={scroller}
        list={posts}
        renderList={props => (
          <TrackPostList {...props} listName={LIST_NAME} analyticsTraits={listTraits(topicId)} />
        )}
        renderItem={({item, index}) => (
          <TopicPostCard post={item} index={index} listName={LIST_NAME} topicId={topicId} />
        )}
        ListHeaderComponent={header}
        ItemSeparatorComponent={ItemSeparator}
        maintainVisibleContentPosition={{disabled: true}}
        loading={<ProgressBar style={styles.loading} />}
        empty={<EmptyList label="Chưa có bài viết nào!" />}
        end={posts.items.length % PAGE_SIZE > 0 ? <ListEnd /> : null}
      />
      {isDescribed && topic?.description ? (
        <DescriptionSheet description={topic.description} onClose={() => setIsDescribed(false)} />
      ) : null}
    </View>
  );
}

/**
 * The loading bar has a fixed height because it shares the list with the header and doesn't fill
 * the screen.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  loading: {height: 150},
});
