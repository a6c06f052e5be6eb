import {useEffect, useMemo} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {FollowListUser} from '@/api/profiles/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import type {AppDispatch, RootState} from '@/store';
import {loadListFollowingUserData} from '@/store/profiles/follows';
import {loadRecommendUser, type SuggestedUserRecord} from '@/store/topics/suggestedUsers';
import {openSuggestions} from '../open';
import {PeopleList} from './PeopleList';
import {SHOWN_SUGGESTIONS, Suggestions, UserRow} from './rows';

const asRow = (user: SuggestedUserRecord): FollowListUser => ({
  id: user.id,
  name: user.name,
  image: user.avatar,
  countFollower: user.statistic?.numberFollower,
  countPosts: user.statistic?.numberQuestion,
  isFollowed: user.isFollowed ?? user.isFollow,
});

/** The people whom the user follows, under a few whom she may know. */
export function ProfileListFollowUser() {
  const dispatch = useDispatch<AppDispatch>();
  const {data, isLoading} = useSelector((state: RootState) => state.suggestUsers);
  const suggested = useMemo(() => listOf(data).slice(0, SHOWN_SUGGESTIONS).map(asRow), [data]);
  useEffect(() => {
    dispatch(loadRecommendUser());
  }, [dispatch]);

  return (
    <PeopleList
      load={loadListFollowingUserData}
      endsOn="shortPage"
      header={
        <Suggestions
          title="Có thể bạn biết"
          rows={suggested.map(user => <UserRow key={user.id} user={user} />)}
          isLoading={isLoading}
          onPressMore={() => openSuggestions(0)}
        />
      }
      empty={<EmptyList label="Bạn chưa theo dõi người dùng nào!" />}
      onRefresh={() => dispatch(loadRecommendUser())}
    />
  );
}
