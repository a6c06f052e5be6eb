// The posts that a search has found, under their filters.
import type {FlashListRef} from '@shopify/flash-list';
import {type Ref, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {PostRecord} from '@/api/posts';
import type {SearchTopic} from '@/api/search/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {PostCard} from '@/components/PostCards';
import {SearchFilter} from './filters/SearchFilter';
import {usePostSearch} from './usePostSearch';

/**
 * Also goes into the analytics as the tab name, so a new wording changes what is reported.
 */
const LIST_NAME = 'Tìm kiếm bài viết';
/**
 * The traits of the whole list. The nulls keep every key present, and each card replaces `ad_id`
 * and `position` with its own.
 */
const TRAITS = {ad_type: null, ad_id: null, box_name: null, position: null, tab_name: LIST_NAME};

export type SearchPostHandle = {scrollToTop: () => void};

type SearchPostPageProps = {
  /**
   * Lets the tabs scroll the list; the search inside a topic passes none.
   */
  ref?: Ref<SearchPostHandle>;
  searchText: string;
  /**
   * When given, the filters are those of this topic.
   */
  searchTopic?: SearchTopic | null;
};

/**
 * `usePostSearch` owns the list, the total and the chosen filters, and this component joins it to
 * the view. A tap in the header goes through `changeFilters`, and the new list and total come back
 * as props of the list and of its header.
 */
export function SearchPostPage({ref, searchText, searchTopic}: SearchPostPageProps) {
  const {list, total, hasAnswered, changeFilters} = usePostSearch(searchText, searchTopic);
  const scroller = useRef<FlashListRef<PostRecord>>(null);
  // Exposes a single action instead of the list itself. The scroller is looked up when the call
  // comes, and without a mounted list nothing happens.
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollToOffset({offset: 0, animated: true}),
  }));

  // Positions are reported from 1, so the card at index 0 has position 1, and a post without an ad
  // keeps a null `ad_id`. A stage is passed on together with its values, whereas a change of
  // values alone leaves the stage unnamed.
  return (
    <PagedList<PostRecord>
      ref={scroller}
      list={list}
      renderList={props => (
        <TrackPostList {...props} listName={LIST_NAME} analyticsTraits={TRAITS} />
      )}
      renderItem={({item, index}) => (
        <PostCard
          listName={LIST_NAME}
          post={item}
          index={index}
          analyticsTraits={{...TRAITS, ad_id: item.ads?.id ?? null, position: index + 1}}
        />
      )}
      ListHeaderComponent={
        <SearchFilter
          topicId={searchTopic?.id}
          // The posts come first on a slow line; the filters are asked for after them.
          searchText={hasAnswered ? searchText : ''}
          numberOfPosts={total}
          onPressTopicFilter={topicIds => changeFilters({topicIds})}
          onPressStageFilter={(stageId, valueIds) => changeFilters({stageId, valueIds})}
          onPressValueFilter={valueIds => changeFilters({valueIds})}
          onPressSourceFilter={sourceId => changeFilters({sourceId})}
        />
      }
      ItemSeparatorComponent={ItemSeparator}
      maintainVisibleContentPosition={{disabled: true}}
      canRefresh={false}
      loading={<ProgressBar style={styles.loading} />}
      empty={<EmptyList label="Không tìm thấy bài viết nào!" style={styles.empty} />}
      end={<ListEnd />}
    />
  );
}

const styles = StyleSheet.create({loading: {height: 150}, empty: {minHeight: 600}});
