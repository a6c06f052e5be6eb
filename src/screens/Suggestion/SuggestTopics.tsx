/*
 * Fills the topics tab with pages of topics from the store. The paged list calls `load` with an
 * offset and two flags, `load` dispatches the store action, and `askWorker` supplies the callbacks
 * through which that action answers. Each record then becomes a row that can be followed.
 */
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {usePagedList} from '@/components/lists/usePagedList';
import {ListStatisticItem} from '@/components/people/ListStatisticItem';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {type FeaturedTopicRecord, loadTopicFeatureData} from '@/store/topics/featuredTopics';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {SuggestionList} from './SuggestionList';

/**
 * The list's page size and the length asked of the store must agree, so both read this.
 */
const LIMIT = 20;

export function SuggestTopics() {
  const dispatch = useDispatch<AppDispatch>();
  const userActions = useUserActions();
  const list = usePagedList({
    pageSize: LIMIT,
    // The action takes the refresh flag before the load-more flag, the reverse of
    // `loadSuggestUser`. Both are booleans, so the types would not reveal a swap.
    load: ({offset, isRefresh, isLoadMore}) =>
      askWorker<FeaturedTopicRecord[]>(({callbackSuccess, callbackError}) =>
        dispatch(
          loadTopicFeatureData(
            offset,
            LIMIT,
            isRefresh,
            isLoadMore,
            callbackSuccess,
            callbackError,
          ),
        ),
      ),
  });
  // Missing fields fall back to 0 or an empty text, and only an `isUserLiked` of exactly 1 counts
  // as followed.
  return (
    <SuggestionList
      list={list}
      separator={Line}
      emptyLabel="Không có chủ đề gợi ý nào!"
      renderItem={({item: topic}) => (
        <ListStatisticItem
          type="topic"
          id={topic.id ?? 0}
          name={topic.name ?? ''}
          brand={topic.brand}
          image={topic.subImages?.bigger ?? undefined}
          countFollow={topic.countMembers ?? 0}
          countPosts={topic.countPosts ?? 0}
          isFollowed={topic.isUserLiked === 1}
          userActions={userActions}
        />
      )}
    />
  );
}

/**
 * Declared outside the component, since a new function on each render would remount every
 * separator.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    width: Dimens.width - 24,
    height: 1,
    alignSelf: 'center',
    backgroundColor: Colors.ink50,
  },
});
