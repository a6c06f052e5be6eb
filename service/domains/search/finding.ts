// Searching and narrowing the posts of the community.
import type {Post} from '../../data/posts';
import {topics} from '../../data/topics';
import {findIn} from '../../words';
import {type Stage, sources, stages} from './data/filters';

export type Filters = {topicIds?: number[]; stage?: number; value?: number[]; source?: number};

/**
 * The name of the topic is included, so a post can be found by it even if its own text never
 * mentions it.
 */
const textOf = ({title = '', summary = '', text, topic}: Post) =>
  `${title} ${summary} ${text} ${topics[topic].name}`;

/**
 * Sorts a copy, because the caller's list must keep its order. Fewer hours means newer.
 */
export const newestFirst = (posts: Post[]) =>
  [...posts].sort((one, other) => one.hours - other.hours || other.id - one.id);

export const findPosts = (posts: Post[], search: string) =>
  findIn(newestFirst(posts), search, textOf);

/** A post that names no age suits every age of its stage. */
function suitsAge(post: Post, {unit, values}: Stage, valueIds: number[]): boolean {
  // Only the first number followed by a space and the unit counts: "8-12 tháng" is read as 12,
  // which gives the value with id 22.
  const named = new RegExp(`(\\d+) ${unit}`).exec(textOf(post));
  const value = named && values.find(({upTo}) => Number(named[1]) <= upTo);
  return !value || valueIds.length === 0 || valueIds.includes(value.id);
}

/**
 * Anything but an array counts as no choice.
 */
const idsOf = (value: unknown) => (Array.isArray(value) ? value.map(Number) : []);

/**
 * A post must pass all the filters. One that is absent, or whose stage or source id is unknown,
 * lets everything through.
 */
export function filterPosts(posts: Post[], filters: Filters): Post[] {
  const topicIds = idsOf(filters.topicIds);
  const stage = stages.find(({id}) => id === filters.stage);
  const kind = sources.find(({id}) => id === filters.source)?.kind;
  const isInTopics = ({topic, submitted}: Post) =>
    [topics[topic], ...(submitted?.topics ?? [])].some(({id}) => topicIds.includes(id));
  return posts
    .filter(post => topicIds.length === 0 || isInTopics(post))
    .filter(post => !kind || post.kind === kind)
    .filter(
      post =>
        !stage ||
        (stage.topics.includes(post.topic) && suitsAge(post, stage, idsOf(filters.value))),
    );
}
