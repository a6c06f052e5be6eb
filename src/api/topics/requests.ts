// What the service tells of a topic, and following it.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, answered} from '../envelope';
import {hearFollows} from '../follows';
import {listedPosts} from '../posts/listed';
import type {PostRecord} from '../posts/records';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFind} from '../sendOrFind';
import type {TopicRecord} from './records';

export async function fetchTopicProfile(topicId: Id): Promise<TopicRecord | null> {
  // Taken before the request leaves, so the time handed on with the follow state is never later
  // than the moment the service answered for.
  const askedAt = Date.now();
  const address = getRequestUrl(url.topic, {parentId: topicId});
  const topic = answered(await request<ApiResponse<TopicRecord | null>>(address))?.data ?? null;
  // The id comes last and so wins over one in the record. For a missing topic, spreading null adds
  // nothing and the entry holds the id alone.
  hearFollows('topic', [{...topic, id: topicId}], askedAt);
  return topic;
}

type TopicPage = {
  topicId: Id;
  /** A code of CONTENT_TYPES, or 0 for posts of every kind. */
  contentType: number;
  offset: number;
  limit: number;
};

export async function fetchTopicPosts({topicId, contentType, offset, limit}: TopicPage) {
  const readAt = Date.now();
  // For 0 the spread gets false and adds no key, so the query carries just offset and limit.
  const query = {...(contentType > 0 && {contentType}), offset, limit};
  const address = getRequestUrl(url.topics, {parentId: topicId, action: 'post'}, query);
  return listedPosts(accepted<PostRecord[] | null>(await request(address)), readAt);
}

type Followed = ApiResponse<{numberFollowTopic?: number}>;

/** `isFollow` is the state wanted. When the answer is lost, the topics tell whether they have it. */
export const sendFollow = (
  topicIds: Id[],
  isFollow: 0 | 1,
  send = (address: string, body: object): Promise<Followed | undefined> =>
    request(address, 'POST', body),
) =>
  sendOrFind(
    () => send(getRequestUrl(url.topic, {action: 'updateFollow'}), {clubId: topicIds, isFollow}),
    async () => {
      // One failed read fails the whole check, and one topic that differs leaves it undecided:
      // with 1 wanted for topics 5 and 7, answers of 1 and 0 give undefined. A record without
      // isUserLiked doesn't confirm 0 either. Each read also passes its follow state on to
      // hearFollows.
      const topics = await Promise.all(topicIds.map(id => fetchTopicProfile(id)));
      return topics.every(topic => topic?.isUserLiked === isFollow) ? {status: 1} : undefined;
    },
  );

type Following = {topicIds: Id[]; newFollowStatus: boolean};

/** A refusal fails. */
export const followTopic = async ({topicIds, newFollowStatus}: Following) =>
  void accepted(await sendFollow(topicIds, newFollowStatus ? 1 : 0));
