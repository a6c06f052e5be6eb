/*
 * Holds the follow state of a profile's user for the screen showing it, and hands back that state
 * with a press handler. On unmount the effect's cleanup passes the last state to the opener.
 */
import {useEffect} from 'react';
import {useFollow} from '@/api/follows';
import type {UserProfileRecord} from '@/api/profiles/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useUserActions} from '@/store/users/useUserActions';

/** Follows the user of a profile, whose opener hears what was shown last, however the screen closes. */
export function useProfileFollow(
  profile: UserProfileRecord | null | undefined,
  updateFollowUser?: (isFollowed?: boolean) => void,
) {
  const {followUser} = useUserActions();
  const {isFollowed, toggle} = useFollow('user', profile?.id, profile?.isFollow === 1);

  // Without a profile it reports undefined, so the opener never takes a user who was not loaded
  // for an unfollowed one.
  const onClose = useLatestCallback(() => updateFollowUser?.(profile ? isFollowed : undefined));
  useEffect(() => () => onClose(), [onClose]);

  const onPressFollow = () =>
    profile && toggle((isWanted, tell) => followUser(profile, isWanted ? 1 : 0, tell));
  return {isFollowed, onPressFollow};
}
