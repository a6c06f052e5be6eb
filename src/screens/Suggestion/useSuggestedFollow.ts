import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';
import {requireLogin} from '@/navigation';
import type {SuggestedUserRecord} from '@/store/topics/suggestedUsers';
import type {UserActions} from '@/store/users/actions';

const followStates = createRecordStates<
  SuggestedUserRecord,
  {isFollow: boolean; processing: boolean}
>(['id'], ({isFollow}) => ({isFollow: isFollow === 1, processing: false}));

/** Follows a suggested user, or stops it. A tap shows at once, and is taken back when it is refused. */
export function useSuggestedFollow(
  user: SuggestedUserRecord,
  {followUser}: Pick<UserActions, 'followUser'>,
) {
  const [{isFollow, processing}, update] = useRecordState(followStates, user);

  const onPressFollow = () =>
    requireLogin(() => {
      update(() => ({isFollow: !isFollow, processing: true}));
      followUser(user, isFollow ? 0 : 1, hasSucceeded =>
        update(state => ({
          isFollow: hasSucceeded ? state.isFollow : !state.isFollow,
          processing: false,
        })),
      );
    });
  const updateFollowUser = (isNowFollowed?: boolean) =>
    update(state => ({...state, isFollow: isNowFollowed ?? state.isFollow}));

  return {isFollow, processing, onPressFollow, updateFollowUser};
}
