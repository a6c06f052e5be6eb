import {EmptyList} from '@/components/elements/EmptyList';
import {loadListFollowerData} from '@/store/profiles/follows';
import {PeopleList} from './PeopleList';

/** The people who follow the signed-in user. */
export const ListFollower = () => (
  <PeopleList
    load={loadListFollowerData}
    endsOn="emptyPage"
    empty={<EmptyList type="user" label="Bạn chưa được người dùng nào theo dõi" />}
  />
);
