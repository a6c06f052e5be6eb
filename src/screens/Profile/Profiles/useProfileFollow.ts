import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {UserProfileRecord} from '@/api/profiles/records';
import {useUserActions} from '@/store/users/useUserActions';

/**
 * Follows the user of a profile. The change shows at once and is taken back when the service refuses
 * it. The opener of the screen hears the outcome when the screen closes, in whichever way.
 */
export function useProfileFollow(
  profile: UserProfileRecord | null | undefined,
  updateFollowUser?: (isFollowed?: boolean) => void,
) {
  const {followUser} = useUserActions();
  const [wish, setWish] = useState<boolean>();
  const accepted = useRef<boolean>(undefined);
  const requests = useRef(Promise.resolve());
  const taps = useRef(0);
  const isClosed = useRef(false);
  const isFollowed = wish ?? profile?.isFollow === 1;

  const onClose = useEffectEvent(() => {
    isClosed.current = true;
    updateFollowUser?.(profile ? isFollowed : undefined);
  });
  useEffect(() => () => onClose(), []);

  function onPressFollow() {
    if (!profile) return;
    const wanted = !isFollowed;
    const tap = ++taps.current;
    setWish(wanted);
    const send = () =>
      new Promise<boolean>(resolve => followUser(profile, Number(wanted), resolve));
    // One at a time, so that the service ends with the last wish.
    requests.current = requests.current.then(send).then(isAccepted => {
      if (isAccepted) accepted.current = wanted;
      if (isAccepted || tap !== taps.current) return;
      const kept = accepted.current ?? profile.isFollow === 1;
      setWish(kept);
      if (isClosed.current) updateFollowUser?.(kept);
    });
  }

  return {isFollowed, onPressFollow};
}
