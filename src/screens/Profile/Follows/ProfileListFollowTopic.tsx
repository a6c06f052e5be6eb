import {useCallback, useLayoutEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {listOf} from '@/api/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {FlashList} from '@/components/lists/FlashList';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {AppDispatch, RootState} from '@/store';
import {loadFollowedTopicData} from '@/store/profiles/follows';
import {loadTopicFeatureData} from '@/store/topics/featuredTopics';
import {openSuggestions} from '../open';
import {RowSeparator, SHOWN_SUGGESTIONS, Suggestions, TopicRow} from './rows';

/** The topics that the user follows, under a few that she doesn't. */
export function ProfileListFollowTopic() {
  const dispatch = useDispatch<AppDispatch>();
  const {isLoading, isRefresh, topicFollowedData} = useSelector(
    (state: RootState) => state.topicFollowed,
  );
  const featured = useSelector((state: RootState) => state.topicFeature);
  const [hasFailed, setHasFailed] = useState(false);
  const loadFollowed = useCallback(
    (isPulled: boolean) =>
      dispatch(
        loadFollowedTopicData(
          isPulled,
          () => setHasFailed(false),
          () => setHasFailed(true),
        ),
      ),
    [dispatch],
  );
  const loadBoth = useCallback(() => {
    loadFollowed(false);
    dispatch(loadTopicFeatureData());
  }, [dispatch, loadFollowed]);
  // Before the first frame, which would show the list of an earlier visit.
  useLayoutEffect(loadBoth, [loadBoth]);

  if (isLoading) return <ProgressBar />;
  const suggested = listOf(featured.topicFeatureData)
    .filter(topic => topic?.isUserLiked === 0)
    .slice(0, SHOWN_SUGGESTIONS);
  return (
    <FlashList
      data={topicFollowedData}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <TopicRow topic={item} />}
      ItemSeparatorComponent={RowSeparator}
      maintainVisibleContentPosition={{disabled: true}}
      ListHeaderComponent={
        <Suggestions
          title="Khám phá"
          rows={suggested.map(topic => <TopicRow key={topic.id} topic={topic} />)}
          isLoading={featured.isLoading}
          onPressMore={() => openSuggestions(1)}
        />
      }
      ListEmptyComponent={hasFailed ? <LoadFailed onRetry={loadBoth} /> : null}
      refreshControl={
        <PullToRefresh refreshing={isRefresh} onRefresh={() => isRefresh || loadFollowed(true)} />
      }
    />
  );
}
