/*
 * Lists the users found for a text, page by page. `useSearchList` asks `load` for each page, and
 * `load` turns the dispatched request and its callbacks into one awaited answer.
 */
import {useDispatch} from 'react-redux';
import type {FoundUser} from '@/api/search/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {PagedList} from '@/components/lists/PagedList';
import {askWorker} from '@/store/askWorker';
import {getSearchUsers} from '@/store/search/actions';
import {useUserActions} from '@/store/users/useUserActions';
import {SearchUserItem} from './SearchUserItem';
import {useSearchList} from './useSearchList';

/** The experts who match the text. */
export function SearchUserPage({searchText}: {searchText: string}) {
  const dispatch = useDispatch();
  // Taken once here and shared by the rows.
  const userActions = useUserActions();
  const list = useSearchList({
    searchText,
    searchType: 'user',
    // The text is sent as the user name, and the fixed type narrows the search to one kind of
    // account.
    load: ({offset, limit}) =>
      askWorker<FoundUser[]>(callbacks =>
        dispatch(
          getSearchUsers.request({userName: searchText, offset, limit, type: 'oa', ...callbacks}),
        ),
      ),
  });

  // The threshold asks for the next page before the end is reached, at 0.6 of the visible length
  // by React Native's convention.
  return (
    <PagedList
      list={list}
      renderItem={({item}) => <SearchUserItem data={item} userActions={userActions} />}
      onEndReachedThreshold={0.6}
      canRefresh={false}
      empty={<EmptyList type="user" label="Không tìm thấy người dùng nào!" />}
      end={<ListEnd />}
    />
  );
}
