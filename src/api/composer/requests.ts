// The calls of the post composer.
import {Storage} from '@/session/Storage';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {answered} from '../envelope';
import {PAGE_SIZE} from '../paging';
import type {PostRecord} from '../posts/records';
import {fetchUserPosts} from '../profiles/requests';
import {listOf} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFindNewIn} from '../sendOrFind';
import type {CreatePostPayload, PostCategory} from './records';

/** The clock of a phone may be so many seconds ahead of the service's. */
const CLOCKS_APART = 10;

const ownPosts = sendOrFindNewIn(() =>
  fetchUserPosts({userId: Storage.user?.id ?? 0, offset: 0, limit: PAGE_SIZE}),
);

/** A service may trim a text, escape its signs and change its line ends. Its words stay. */
const wordsOf = (text?: string | null) =>
  String(text ?? '')
    .normalize()
    .replace(/<\/?(br|p)\b[^<>]*>|&(amp|lt|gt|quot|apos|nbsp|#\w+);|[^\wÀ-ỹ]/gi, '');

/** Some posts have a title in the place of a text; "none" stands for no title. */
const textOf = (text?: string | null, title?: string | null) =>
  wordsOf(text) || wordsOf(title === 'none' ? '' : title);

const agree = (named: unknown, sent: unknown) => !named || String(named) === String(sent);

/**
 * Whether a record names no other subject than a question has. Products count only when one was sent:
 * the service may name that of a lesson by itself.
 */
function isAbout(record: PostRecord, post: CreatePostPayload) {
  const {questionableId, questionableType} = record;
  const [named, sent] = [listOf(record.products).map(({id}) => Number(id)), listOf(post.products)];
  return (
    agree(questionableId, post.questionableId) &&
    agree(questionableId && questionableType, post.questionableType) &&
    (named.length === 0 || sent.length === 0 || sent.some(id => named.includes(Number(id))))
  );
}

const isSame = (record: PostRecord, post: CreatePostPayload) =>
  textOf(record.content, record.title) === textOf(post.desc, post.title) && isAbout(record, post);

/** Sends a post with its media. The service may still be at work on a video, so that isn't compared. */
export const sendOrFindPost = (
  post: CreatePostPayload,
  send: () => Promise<ApiResponse<PostRecord>>,
) =>
  ownPosts.sendOrFind(
    record => isSame(record, post) && listOf(record.images).length === listOf(post.images).length,
    send,
  );

export const sendPost = (post: CreatePostPayload) =>
  sendOrFindPost(post, () =>
    request<ApiResponse<PostRecord>>(getRequestUrl(url.creatPost), 'POST', post),
  );

/**
 * Looks for a post that was handed in at this time, in Unix seconds. The device may have dropped some of
 * its photos since.
 */
export const findPost = (post: CreatePostPayload, photos: number, handedInAt: number) =>
  ownPosts.find(
    record =>
      isSame(record, post) &&
      listOf(record.images).length >= photos &&
      Number(record.createdAt) >= handedInAt - CLOCKS_APART,
  );

export async function getPostEditorOptions(): Promise<PostCategory[]> {
  const address = getRequestUrl(url.creatPostCategory);
  const {status, data, msg} = answered(await request<ApiResponse<PostCategory[]>>(address));
  if (status === 0) throw new Error(msg || 'status = 0');
  return listOf(data);
}
