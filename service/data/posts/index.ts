// The posts that the community starts with.
import {type Advertisement, sponsoredPosts} from '../../domains/feed/data/advertisements';
import {archivedPosts, archivedQuestions} from './archive';
import {babyPosts} from './babies';
import {remarks} from './chatter';
import {childPosts} from './children';
import {exerciseQuestions} from './exerciseQuestions';
import {expertPosts} from './experts';
import {guidePosts} from './guides';
import {pregnancyPosts} from './pregnancy';
import {recommendations} from './recommendations';
import type {Seed} from './seed';

const SPONSOR = 12;
const MUCH_LIKED = 140;

/** What a user sent with a post that she wrote while the service was running. */
export type Submitted = {
  type: number;
  contentType: number;
  topics: {id: number; name: string}[];
  /** The addresses of the uploaded photos and of the video. */
  images: string[];
  video?: string;
  groupId?: number;
  /** The lesson, practice or exercise that it is about. Its products are in `products`. */
  questionableId?: number;
  questionableType?: string;
  extraData?: {courseId?: number; [field: string]: unknown};
};

export type Post = Seed & {id: number; ads?: Advertisement; submitted?: Submitted};

const withIds = (seeds: Seed[], firstId: number): Post[] =>
  seeds.map((seed, index) => ({...seed, id: firstId + index}));

/** Under what many liked, many have left a word. */
const withRemarks = (posts: Post[]) =>
  posts.map(post =>
    post.likes < MUCH_LIKED
      ? post
      : {
          ...post,
          comments: [...(post.comments ?? []), ...remarks(post.by, post.likes / 12, post.id)],
        },
  );

const newestFirst = (posts: Post[]) => posts.sort((a, b) => a.hours - b.hours);

export const communityPosts = newestFirst([
  ...withRemarks(withIds([...pregnancyPosts, ...babyPosts, ...childPosts], 3001)),
  ...withRemarks(withIds(guidePosts, 3101)),
  ...withIds(recommendations, 3201),
  ...withIds(exerciseQuestions, 3301),
  ...withIds(archivedPosts, 5001),
]);

export const expertQuestions = newestFirst([
  ...withIds(expertPosts, 4001),
  ...withIds(archivedQuestions, 4101),
]);

/** Posts that only the feed's advertisements lead to, by their place in the whole feed. */
export const advertisedPosts = sponsoredPosts.map(
  ({position, photo, ...post}): {position: number; post: Post} => ({
    position,
    post: {
      ...post,
      by: SPONSOR,
      topic: 'pregnancy',
      kind: 'article',
      photos: photo ? [photo] : [],
      hours: 24,
      likes: 40,
    },
  }),
);
