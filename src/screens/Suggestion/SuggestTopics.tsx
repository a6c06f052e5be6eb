import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ListStatisticItem} from '@/components/people/ListStatisticItem';
import type {AppDispatch, RootState} from '@/store';
import {loadTopicFeatureData} from '@/store/topics/featuredTopics';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {SuggestionList} from './SuggestionList';
import {usePages} from './usePages';

const LIMIT = 20;

export function SuggestTopics() {
  const dispatch = useDispatch<AppDispatch>();
  const userActions = useUserActions();
  const {topicFeatureData, ...activity} = useSelector((state: RootState) => state.topicFeature);
  const pages = usePages({
    ...activity,
    limit: LIMIT,
    request: ({offset, isRefresh, isLoadMore, onSuccess, onError}) =>
      dispatch(loadTopicFeatureData(offset, LIMIT, isRefresh, isLoadMore, onSuccess, onError)),
  });
  return (
    <SuggestionList
      {...activity}
      data={topicFeatureData}
      pages={pages}
      separator={Line}
      emptyLabel="Không có chủ đề gợi ý nào!"
      renderItem={({item: topic}) => (
        <ListStatisticItem
          type="topic"
          id={topic.id ?? 0}
          name={topic.name ?? ''}
          brand={topic.brand}
          image={topic.subImages?.bigger}
          countFollow={topic.countMembers ?? 0}
          countPosts={topic.countPosts ?? 0}
          isFollowed={topic.isUserLiked === 1}
          record={topic}
          userActions={userActions}
        />
      )}
    />
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    width: Dimens.width - 24,
    height: 1,
    alignSelf: 'center',
    backgroundColor: Colors.ink50,
  },
});
