import type {PostAuthor} from '@/api/posts';
import {followUser} from '@/api/profiles/requests';
import {useSend} from '@/api/useSend';
import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';
import {showToast} from '@/navigation';

const follows = createRecordStates(['id'], (user: PostAuthor) => ({
  isFollowed: user.isFollow === 1,
  isLoading: false,
  isSuccess: false,
}));

const fail = () => showToast({message: 'Theo dõi thất bại'});

/** Follows a user, or stops it. What the record says counts only at first. */
export function useFollowUser(user: PostAuthor | null | undefined) {
  const [follow, update] = useRecordState(follows, user);
  const send = useSend({
    mutationKey: ['user', user?.id, 'follow'],
    mutationFn: (wasFollowed: boolean) => followUser(user?.id ?? 0, wasFollowed ? 0 : 1),
    onMutate: () => update(before => ({...before, isLoading: true, isSuccess: false})),
    onSuccess: ({status}, wasFollowed) => {
      const isFollowed = status === 1 ? !wasFollowed : wasFollowed;
      update(() => ({isFollowed, isLoading: false, isSuccess: true}));
      if (status !== 1) return fail();
      showToast({
        message: `${wasFollowed ? 'Đã huỷ theo dõi' : 'Đã theo dõi'} ${user?.name ?? ''}`,
      });
    },
    onError: () => {
      update(before => ({...before, isLoading: false}));
      fail();
    },
  });
  return {...follow, toggleFollow: () => send(follow.isFollowed)};
}
