/*
 * Fills the people tab: the paged list asks `load` for a page, which dispatches the store action
 * and gets its answer through the callbacks of `askWorker`.
 */
import {useDispatch} from 'react-redux';
import {usePagedList} from '@/components/lists/usePagedList';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {loadSuggestUser, type SuggestedUserRecord} from '@/store/topics/suggestedUsers';
import {useUserActions} from '@/store/users/useUserActions';
import {SuggestionList} from './SuggestionList';
import {SuggestUserItem} from './SuggestUserItem';

/**
 * Sets both the list's page size and the length of each request, which have to match.
 */
const LIMIT = 15;

export function SuggestUsers() {
  const dispatch = useDispatch<AppDispatch>();
  const userActions = useUserActions();
  const list = usePagedList({
    pageSize: LIMIT,
    // Here the load-more flag comes before the refresh flag, unlike in `loadTopicFeatureData`.
    load: ({offset, isLoadMore, isRefresh}) =>
      askWorker<SuggestedUserRecord[]>(({callbackSuccess, callbackError}) =>
        dispatch(
          loadSuggestUser(offset, LIMIT, isLoadMore, isRefresh, callbackSuccess, callbackError),
        ),
      ),
  });
  return (
    <SuggestionList
      list={list}
      emptyLabel="Không có người dùng gợi ý nào!"
      renderItem={({item}) => <SuggestUserItem user={item} userActions={userActions} />}
    />
  );
}
