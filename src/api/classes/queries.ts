// Classes in the query cache: shown from it at once, and fetched anew whenever a screen opens.
import {useQuery} from '@tanstack/react-query';
import type {Id} from '../records';
import {fetchClassExplore, fetchClassProfile, fetchClassStickyPosts} from './requests';

export const classKeys = {
  explore: ['class', 'explore'] as const,
  // Number makes "12" and 12 share one cache entry. The id comes before the kind, so the prefix
  // ['class', 12] matches both the profile and the sticky posts of that class.
  profile: (classId: Id) => ['class', Number(classId), 'profile'] as const,
  stickyPosts: (classId: Id) => ['class', Number(classId), 'sticky', 'posts'] as const,
};

/**
 * With 'always' a mount fetches even while the data still counts as fresh; true would skip it
 * then.
 */
const ALWAYS_FRESH = {refetchOnMount: 'always'} as const;

export const useClassExplore = () =>
  useQuery({queryKey: classKeys.explore, queryFn: fetchClassExplore, ...ALWAYS_FRESH});

export const useClassProfile = (classId: Id) =>
  useQuery({
    queryKey: classKeys.profile(classId),
    queryFn: () => fetchClassProfile(classId),
    ...ALWAYS_FRESH,
  });

export const useClassStickyPosts = (classId: Id) =>
  useQuery({
    queryKey: classKeys.stickyPosts(classId),
    queryFn: () => fetchClassStickyPosts(classId),
    ...ALWAYS_FRESH,
  });
