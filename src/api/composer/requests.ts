// The calls of the post composer.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import type {PostRecord} from '../posts/records';
import {listOf} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {CreatePostPayload, PostCategory} from './records';

export const sendPost = (post: CreatePostPayload) =>
  request<ApiResponse<PostRecord>>(getRequestUrl(url.creatPost), 'POST', post);

export async function getPostEditorOptions(): Promise<PostCategory[]> {
  const address = getRequestUrl(url.creatPostCategory);
  const {status, data, msg} = await request<ApiResponse<PostCategory[]>>(address);
  if (status === 0) throw new Error(msg || 'status = 0');
  return listOf(data);
}
