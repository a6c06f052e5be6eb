/*
 * Shows one found user with a follow button, and carries follow changes between the row, the
 * service and the profile screen. `useFollow` keeps the state that the button displays.
 */
import {useFollow} from '@/api/follows';
import type {FoundUser} from '@/api/search/records';
import {Avatar} from '@/components/images/Avatar';
import {FollowRow} from '@/components/people/FollowRow';
import {pushToUserProfile, requireLogin} from '@/navigation';
import type {UserActions} from '@/store/users/actions';

/**
 * Asks for the one action it uses, so a test can pass just that.
 */
type SearchUserItemProps = {data: FoundUser; userActions: Pick<UserActions, 'followUser'>};

/** An expert. The button changes at once, and changes back when the service refuses. */
export function SearchUserItem({data, userActions}: SearchUserItemProps) {
  const {isFollowed, isBusy, toggle, updateFollowUser} = useFollow(
    'user',
    data.id,
    data.isFollow === 1,
  );
  // A tap during an open change is dropped here, while the row is told `isBusy: false` and keeps
  // its normal look.
  const toggleFollow = () =>
    isBusy || toggle((isWanted, tell) => userActions.followUser(data, isWanted ? 1 : 0, tell));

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
        // The check surrounds the whole toggle, so a guest's button does not change.
        onPress: () => requireLogin(toggleFollow),
      }}
    />
  );
}
