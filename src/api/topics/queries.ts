// A topic in the query cache, which every open page of it follows.
import {useQuery} from '@tanstack/react-query';
import type {Id} from '../records';
import {fetchTopicProfile} from './requests';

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
