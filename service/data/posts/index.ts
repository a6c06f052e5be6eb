import {type Advertisement, sponsoredPosts} from '../advertisements';
import {archivedPosts, archivedQuestions} from './archive';
import {babyPosts} from './babies';
import {childPosts} from './children';
import {expertPosts} from './experts';
import {guidePosts} from './guides';
import {pregnancyPosts} from './pregnancy';
import type {Seed} from './seed';

const SPONSOR = 12;

export type Post = Seed & {id: number; ads?: Advertisement};

const withIds = (seeds: Seed[], firstId: number): Post[] =>
  seeds.map((seed, index) => ({...seed, id: firstId + index}));

const newestFirst = (posts: Post[]) => posts.sort((a, b) => a.hours - b.hours);

export const communityPosts = newestFirst([
  ...withIds([...pregnancyPosts, ...babyPosts, ...childPosts], 3001),
  ...withIds(guidePosts, 3101),
  ...withIds(archivedPosts, 5001),
]);

export const expertQuestions = newestFirst([
  ...withIds(expertPosts, 4001),
  ...withIds(archivedQuestions, 4101),
]);

/** Posts that only the feed's advertisements lead to, by their place in the whole feed. */
export const advertisedPosts = sponsoredPosts.map(({position, photo, ...post}): {position: number; post: Post} => ({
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
}));
