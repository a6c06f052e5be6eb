import type {ReactElement} from 'react';
import {useDispatch} from 'react-redux';
import type {FollowListUser} from '@/api/profiles/records';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import type {AppDispatch} from '@/store';
import {type loadListFollowerData, pageOfPeople} from '@/store/profiles/follows';
import {RowSeparator, UserRow} from './rows';

type PeopleListProps = {
  load: typeof loadListFollowerData;
  endsOn: 'shortPage' | 'emptyPage';
  header?: ReactElement;
  empty: ReactElement;
  onRefresh?: () => void;
};

const renderItem = ({item}: {item: FollowListUser}) => <UserRow user={item} />;

/** People page by page, each with the button to follow. */
export function PeopleList({load, endsOn, header, empty, onRefresh}: PeopleListProps) {
  const dispatch = useDispatch<AppDispatch>();
  const list = usePagedList({endsOn, load: page => dispatch(pageOfPeople(load, page))});
  if (list.isLoading) return <ProgressBar />;
  return (
    <PagedList
      list={list}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ItemSeparatorComponent={RowSeparator}
      maintainVisibleContentPosition={{disabled: true}}
      empty={empty}
      end={<ListEnd />}
      onRefresh={onRefresh}
    />
  );
}
