// The two lists of topics: those that suit the typed text, and those that are read most.
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {SuggestedTopic} from '@/api/search/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import {usePagedList} from '@/components/lists/usePagedList';
import {askWorker} from '@/store/askWorker';
import {getHighlightTopicForSearch, getSuggestTopicForSearch} from '@/store/search/actions';
import {SearchSuggestHeader} from '../SearchSuggestHeader';
import {SearchSuggestTopicItem} from './SearchSuggestTopicItem';

/**
 * `header` stands above the title; SearchSuggestion uses it to let the history scroll along with
 * the highlighted topics.
 */
type ListProps = {onPressItem: (name: string) => void; header?: ReactNode};

/** It waits with a spinner while it has no text. */
export function SearchSuggestChildTopics({
  search,
  topicId,
  ...props
}: ListProps & {search: string; topicId: number}) {
  const dispatch = useDispatch();
  // The text is the list's key as well as part of the request, which ties the pages to the text
  // they were asked for.
  const list = usePagedList({
    key: search,
    enabled: search !== '',
    endsOn: 'emptyPage',
    load: ({offset, limit}) =>
      askWorker<SuggestedTopic[]>(callbacks =>
        dispatch(getSuggestTopicForSearch.request({search, offset, limit, topicId, ...callbacks})),
      ),
  });
  // The panel is open from the first letter, but `search` follows only after a pause in typing.
  // Counting that time as loading shows the spinner instead of the message that there are no
  // suggestions.
  return (
    <TopicList
      {...props}
      list={{...list, isLoading: list.isLoading || search === ''}}
      title="GỢI Ý TÌM KIẾM"
      emptyText="Không có gợi ý nào cho bạn!"
    />
  );
}

/**
 * It takes no text and no topic, so typing in the bar doesn't change what it asks for.
 */
export function SearchSuggestHighlightTopics(props: ListProps) {
  const dispatch = useDispatch();
  const list = usePagedList({
    endsOn: 'emptyPage',
    // The request action carries the callbacks that askWorker supplies, which is how the worker's
    // reply becomes the promise that usePagedList waits for.
    load: ({offset, limit}) =>
      askWorker<SuggestedTopic[]>(callbacks =>
        dispatch(getHighlightTopicForSearch.request({offset, limit, ...callbacks})),
      ),
  });
  return (
    <TopicList
      {...props}
      list={list}
      title="CHỦ ĐỀ GỢI Ý CHO BẠN"
      emptyText="Không có chủ đề nào gợi ý cho bạn!"
    />
  );
}

/**
 * The list state comes in from outside, so both lists share one look and differ only in their
 * requests, title and empty message.
 */
type TopicListProps = ListProps & {
  list: PagedListState<SuggestedTopic>;
  title: string;
  emptyText: string;
};

/**
 * The header is outside the loading check, so the history can be seen and tapped while topics are
 * still loading; only the title waits for them. Each row gets the same listener and calls it with
 * its own name.
 */
const TopicList = ({list, title, emptyText, header, onPressItem}: TopicListProps) => (
  <PagedList
    list={list}
    renderItem={({item}) => <SearchSuggestTopicItem data={item} onPressItem={onPressItem} />}
    ListHeaderComponent={
      <>
        {header}
        {!list.isLoading && <SearchSuggestHeader text={title} />}
      </>
    }
    maintainVisibleContentPosition={{disabled: true}}
    canRefresh={false}
    loading={<ProgressBar style={styles.loading} />}
    empty={<EmptyList label={emptyText} />}
    {...dragHidesKeyboard}
  />
);

/**
 * The fixed height gives the spinner a place of its own below the header.
 */
const styles = StyleSheet.create({loading: {height: 150}});
