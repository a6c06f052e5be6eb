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
import {sendOrFindNew} from '../sendOrFind';
import type {CreatePostPayload, PostCategory} from './records';

/** Posts may be on their way side by side. What one of them has become is no answer for another. */
const answered = new Set<unknown>();

export async function sendPost(post: CreatePostPayload) {
  const answer = await sendOrFindNew(
    () => request<ApiResponse<PostRecord>>(getRequestUrl(url.creatPost), 'POST', post),
    async () => {
      const own = {userId: Storage.user?.id ?? 0, offset: 0, limit: PAGE_SIZE};
      const posts = await fetchUserPosts(own);
      return {...posts, data: posts.data?.filter(({id}) => !answered.has(id))};
    },
  );
  answered.add(answer?.data?.id);
  return answer;
}

export async function getPostEditorOptions(): Promise<PostCategory[]> {
  const address = getRequestUrl(url.creatPostCategory);
  const {status, data, msg} = await request<ApiResponse<PostCategory[]>>(address);
  if (status === 0) throw new Error(msg || 'status = 0');
  return listOf(data);
}
