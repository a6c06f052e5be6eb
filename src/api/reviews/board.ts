// The board of review posts: its header, its categories and the posts of each.
import {useQuery} from '@tanstack/react-query';
import {url} from '../endpoints';
import {accepted} from '../envelope';
import type {AdPlacement} from '../feed/records';
import {PAGE_SIZE, pagedQuery} from '../paging';
import {listedPosts, withSponsoredPosts} from '../posts/listed';
import type {PostRecord} from '../posts/records';
import {listOf, type Sent} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';

export type ReviewCategoryRecord = Sent<{id: number; name?: string}>;

export type ReviewHeaderRecord = Sent<{
  /** The best reviewers, the first one first. */
  ranks?: {user?: {avatar?: string}}[];
  title?: string;
  desc?: string;
  /** The address of a page that tells more. */
  showMore?: string;
}>;

const read = async <Data>(address: string): Promise<Data | null> =>
  accepted<Data | null>(await request(address)) ?? null;

export const fetchTopicsReview = () =>
  read<ReviewCategoryRecord[]>(getRequestUrl(`v1/${url.topicReviewChild}`));

export const fetchTopicHeaderReview = () =>
  read<ReviewHeaderRecord>(getRequestUrl(`v1/${url.reviews}`));

/** A page with its sponsored posts; it comes without them when they can't be read. */
export async function fetchPostReviews(offset = 0, categoryId?: number): Promise<PostRecord[]> {
  const readAt = Date.now();
  const page = {offset, limit: PAGE_SIZE};
  const query = {...page, ...(categoryId !== undefined && {cateIds: categoryId})};
  const [answer, ads] = await Promise.all([
    read<PostRecord[]>(getRequestUrl(`v1/${url.topicReviewPosts}`, {}, query)),
    read<AdPlacement[]>(getRequestUrl(url.ads, {partial: 'pageReview'}, page)).catch(() => null),
  ]);
  const posts = listOf(answer);
  // The list ends with an empty page, which ads must not fill.
  if (posts.length === 0) return [];
  return listedPosts(withSponsoredPosts(posts, ads, offset), readAt);
}

export const reviewBoardKeys = {
  categories: ['reviews', 'topics'] as const,
  header: ['reviews', 'topics', 'header'] as const,
  allPosts: ['reviews', 'posts'] as const,
  posts: (categoryId?: number) => ['reviews', 'posts', categoryId] as const,
};

export const useReviewCategories = () =>
  useQuery({
    queryKey: reviewBoardKeys.categories,
    queryFn: fetchTopicsReview,
    refetchOnMount: 'always',
  });

export const useReviewHeader = () =>
  useQuery({
    queryKey: reviewBoardKeys.header,
    queryFn: fetchTopicHeaderReview,
    refetchOnMount: 'always',
  });

/** Without a category, the posts of all of them. A list seen before shows at once, and is read again. */
export const reviewPostsQuery = (categoryId?: number) => ({
  ...pagedQuery({
    queryKey: reviewBoardKeys.posts(categoryId),
    load: ({offset}) => fetchPostReviews(offset, categoryId),
    endsOn: 'emptyPage',
  }),
  staleTime: 0,
  retry: false,
});
