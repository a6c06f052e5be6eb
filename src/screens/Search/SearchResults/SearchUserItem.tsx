import type {FoundUser} from '@/api/search/records';
import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';
import {Avatar} from '@/components/images/Avatar';
import {FollowRow} from '@/components/people/FollowRow';
import {pushToUserProfile, requireLogin} from '@/navigation';
import type {UserActions} from '@/store/users/actions';

const follows = createRecordStates(['id'], (user: FoundUser) => ({
  isFollowed: user.isFollow === 1,
  isSending: false,
}));

type SearchUserItemProps = {data: FoundUser; userActions: Pick<UserActions, 'followUser'>};

/** An expert. The button changes at once, and changes back when the service refuses. */
export function SearchUserItem({data, userActions}: SearchUserItemProps) {
  const [{isFollowed, isSending}, update] = useRecordState(follows, data);

  function toggleFollow() {
    if (isSending) return;
    update(() => ({isFollowed: !isFollowed, isSending: true}));
    userActions.followUser(data, isFollowed ? 0 : 1, hasSucceeded =>
      update(() => ({isFollowed: hasSucceeded ? !isFollowed : isFollowed, isSending: false})),
    );
  }
  const updateFollowUser = (isNowFollowed?: boolean) =>
    update(state => ({...state, isFollowed: isNowFollowed ?? state.isFollowed}));

  return (
    <FollowRow
      name={data.name ?? ''}
      picture={<Avatar owner={data.id} source={{uri: data.avatar ?? ''}} size={34} />}
      numberPosts={data.statistic?.numberQuestion ?? 0}
      numberFollowers={data.statistic?.numberFollower ?? 0}
      onPress={() => pushToUserProfile(data, updateFollowUser)}
      followButton={{
        look: 'filled',
        followedTitle: 'Bỏ theo dõi',
        isFollowed,
        isBusy: false,
        onPress: () => requireLogin(toggleFollow),
      }}
    />
  );
}
