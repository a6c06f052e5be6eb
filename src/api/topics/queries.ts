// A topic in the query cache, which every open page of it follows, and following it.
import {useQuery} from '@tanstack/react-query';
import {followOf, useFollow} from '../follows';
import type {Id} from '../records';
import {fetchTopicProfile, followTopic} from './requests';

/** A link brings the id as text: both forms mean the same topic. */
const topicKeys = {
  profile: (topicId: Id) => ['topic', Number(topicId), 'profile'] as const,
};

/** Shown from the cache at once, and fetched anew whenever the screen opens. */
export const useTopicProfile = (topicId: Id) =>
  useQuery({
    queryKey: topicKeys.profile(topicId),
    queryFn: () => fetchTopicProfile(topicId),
    refetchOnMount: 'always',
  }).data;

/** `said` is what the record at hand says. */
export function useFollowTopic(topicId: Id, said = false) {
  const {isFollowed, isBusy, toggle} = useFollow('topic', topicId, said);
  return {
    isFollowed,
    isLoading: isBusy,
    toggleFollowTopic(newFollowStatus: boolean, onError?: () => void) {
      // It may have changed since the button was drawn, by a sign-in for one.
      if (followOf('topic', topicId, said).isFollowed() === newFollowStatus) return;
      toggle((isWanted, tell) =>
        followTopic({topicIds: [topicId], newFollowStatus: isWanted}).then(
          () => tell(true),
          () => {
            tell(false);
            onError?.();
          },
        ),
      );
    },
  };
}
