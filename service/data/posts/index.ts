import {babyPosts} from './babies';
import {childPosts} from './children';
import {expertPosts} from './experts';
import {pregnancyPosts} from './pregnancy';
import type {Seed} from './seed';

const withIds = (seeds: Seed[], firstId: number) =>
  seeds.map((seed, index) => ({...seed, id: firstId + index})).sort((a, b) => a.hours - b.hours);

export type Post = Seed & {id: number};

export const communityPosts: Post[] = withIds(
  [...pregnancyPosts, ...babyPosts, ...childPosts],
  3001,
);
export const expertQuestions: Post[] = withIds(expertPosts, 4001);
