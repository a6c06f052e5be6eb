// What the service tells of a topic, and following it.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted} from '../envelope';
import {hearFollows} from '../follows';
import {listedPosts} from '../posts/listed';
import type {PostRecord} from '../posts/records';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {TopicRecord} from './records';

export async function fetchTopicProfile(topicId: Id): Promise<TopicRecord | null> {
  const askedAt = Date.now();
  const address = getRequestUrl(url.topic, {parentId: topicId});
  const topic = (await request<ApiResponse<TopicRecord | null>>(address))?.data ?? null;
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
  const query = {...(contentType > 0 && {contentType}), offset, limit};
  const address = getRequestUrl(url.topics, {parentId: topicId, action: 'post'}, query);
  return listedPosts(accepted<PostRecord[] | null>(await request(address)), readAt);
}

type Following = {topicIds: Id[]; newFollowStatus: boolean};

/** A refusal fails. */
export async function followTopic({topicIds, newFollowStatus}: Following) {
  const address = getRequestUrl(url.topic, {action: 'updateFollow'});
  accepted(await request(address, 'POST', {clubId: topicIds, isFollow: newFollowStatus ? 1 : 0}));
}
