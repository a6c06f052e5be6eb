import {useDispatch, useSelector} from 'react-redux';
import type {AppDispatch, RootState} from '@/store';
import {loadSuggestUser} from '@/store/topics/suggestedUsers';
import {useUserActions} from '@/store/users/useUserActions';
import {SuggestionList} from './SuggestionList';
import {SuggestUserItem} from './SuggestUserItem';
import {usePages} from './usePages';

const LIMIT = 15;

export function SuggestUsers() {
  const dispatch = useDispatch<AppDispatch>();
  const userActions = useUserActions();
  const {data, ...activity} = useSelector((state: RootState) => state.suggestUsers);
  const pages = usePages({
    ...activity,
    limit: LIMIT,
    request: ({offset, isRefresh, isLoadMore, onSuccess, onError}) =>
      dispatch(loadSuggestUser(offset, LIMIT, isLoadMore, isRefresh, onSuccess, onError)),
  });
  return (
    <SuggestionList
      {...activity}
      data={data}
      pages={pages}
      emptyLabel="Không có người dùng gợi ý nào!"
      renderItem={({item}) => <SuggestUserItem user={item} userActions={userActions} />}
    />
  );
}
