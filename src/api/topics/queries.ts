// A topic in the query cache, which every open page of it follows.
import {useMutation, useQuery} from '@tanstack/react-query';
import {restartFetches} from '../posts/cache';
import type {Id} from '../records';
import type {TopicRecord} from './records';
import {fetchTopicProfile, followTopic} from './requests';

/** A link brings the id as text: both forms mean the same topic. */
const topicKeys = {
  profile: (topicId: Id) => ['topic', Number(topicId), 'profile'] as const,
  follow: (topicId: Id) => ['topic', Number(topicId), 'follow'] as const,
};

/** Shown from the cache at once, and fetched anew whenever the screen opens. */
export const useTopicProfile = (topicId: Id) =>
  useQuery({
    queryKey: topicKeys.profile(topicId),
    queryFn: () => fetchTopicProfile(topicId),
    refetchOnMount: 'always',
  }).data;

/** The cached topic changes only once the service has agreed. */
export function useFollowTopic(topicId: Id) {
  const {isPending, mutate} = useMutation({
    mutationKey: topicKeys.follow(topicId),
    mutationFn: (newFollowStatus: boolean) => followTopic({topicIds: [topicId], newFollowStatus}),
    onSuccess(_answer, isFollowed, _saved, {client}) {
      const key = topicKeys.profile(topicId);
      client.setQueryData<TopicRecord | null>(
        key,
        topic => topic && {...topic, isUserLiked: isFollowed ? 1 : 0},
      );
      restartFetches(client, key);
    },
  });
  return {
    isLoading: isPending,
    toggleFollowTopic: (isFollowed: boolean, onError: () => void) => mutate(isFollowed, {onError}),
  };
}
