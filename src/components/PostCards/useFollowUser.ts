import {followOf} from '@/api/follows';
import type {PostAuthor} from '@/api/posts';
import {followUser} from '@/api/profiles/requests';
import {useSend} from '@/api/useSend';
import {showToast} from '@/navigation';

type Wish = {isWanted: boolean; tell: (isTaken: boolean) => void};

/** Follows a user, or stops it. Who only asks when a menu opens isn't drawn again for each change. */
export function useFollowUser(user: PostAuthor | null | undefined) {
  const {isFollowed, toggle} = followOf('user', user?.id, user?.isFollow === 1);
  const send = useSend({
    mutationKey: ['user', user?.id, 'follow'],
    mutationFn: ({isWanted}: Wish) => followUser(user?.id ?? 0, isWanted ? 1 : 0),
    onSettled: (answer, _error, {isWanted, tell}) => {
      const isTaken = answer?.status === 1;
      const done = `${isWanted ? 'Đã theo dõi' : 'Đã huỷ theo dõi'} ${user?.name ?? ''}`;
      tell(isTaken);
      showToast({message: isTaken ? done : 'Theo dõi thất bại'});
    },
  });
  return {isFollowed, toggleFollow: () => toggle((isWanted, tell) => send({isWanted, tell}))};
}
