// The calls of the post composer.
import {Storage} from '@/session/Storage';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {PAGE_SIZE} from '../paging';
import type {PostRecord} from '../posts/records';
import {fetchUserPosts} from '../profiles/requests';
import {listOf} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import {sendOrFindNewIn} from '../sendOrFind';
import type {CreatePostPayload, PostCategory} from './records';

export const sendOrFindPost = sendOrFindNewIn(() =>
  fetchUserPosts({userId: Storage.user?.id ?? 0, offset: 0, limit: PAGE_SIZE}),
);

export const sendPost = (post: CreatePostPayload) =>
  sendOrFindPost(() =>
    request<ApiResponse<PostRecord>>(getRequestUrl(url.creatPost), 'POST', post),
  );

export async function getPostEditorOptions(): Promise<PostCategory[]> {
  const address = getRequestUrl(url.creatPostCategory);
  const {status, data, msg} = await request<ApiResponse<PostCategory[]>>(address);
  if (status === 0) throw new Error(msg || 'status = 0');
  return listOf(data);
}
