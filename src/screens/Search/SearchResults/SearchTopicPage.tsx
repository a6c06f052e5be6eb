/*
 * Shows the topics found for a text as a paged list with follow buttons. `useSearchList` decides
 * when a page is needed and calls `load`, which dispatches the read and waits for its callbacks
 * through `askWorker`. The answer then comes back to the list as its rows.
 */
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {FoundTopic} from '@/api/search/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {PagedList} from '@/components/lists/PagedList';
import {ListStatisticItem} from '@/components/people/ListStatisticItem';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {loadSearchTopicData} from '@/store/search/reads';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors} from '@/theme';
import {useSearchList} from './useSearchList';

/**
 * Defined outside the page, so its identity is stable and the separators are not mounted anew at
 * each render.
 */
const Hairline = () => <View style={styles.hairline} />;

/** The topics whose names match the text. */
export function SearchTopicPage({searchText}: {searchText: string}) {
  const dispatch = useDispatch<AppDispatch>();
  const userActions = useUserActions();
  const list = useSearchList({
    searchText,
    searchType: 'topic',
    // Closes over the current text, so the offset and the text of one request belong together.
    // `isLoadMore` is passed on to tell a further page from a first one.
    load: ({offset, limit, isLoadMore}) =>
      askWorker<FoundTopic[]>(({callbackSuccess, callbackError}) =>
        dispatch(
          loadSearchTopicData(
            searchText,
            offset,
            limit,
            isLoadMore,
            callbackSuccess,
            callbackError,
          ),
        ),
      ),
  });

  // The fields of a found topic may be missing, so counts fall back to 0 and texts to an empty
  // string. A topic counts as followed only when `isUserLike` is exactly 1.
  return (
    <PagedList
      list={list}
      renderItem={({item}) => (
        <ListStatisticItem
          type="topic"
          id={item.id ?? 0}
          name={item.name ?? ''}
          brand={item.brand}
          image={item.subImages?.bigger ?? ''}
          countFollow={item.countMembers ?? 0}
          countPosts={item.countPosts ?? 0}
          isFollowed={item.isUserLike === 1}
          userActions={userActions}
        />
      )}
      ItemSeparatorComponent={Hairline}
      canRefresh={false}
      empty={<EmptyList type="product" label="Không tìm thấy chủ đề nào!" />}
      end={<ListEnd />}
    />
  );
}

const styles = StyleSheet.create({
  hairline: {height: 0.5, marginHorizontal: 16, backgroundColor: Colors.ink100},
});
