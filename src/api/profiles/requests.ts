// What the service does with other users, and the number of their reviews.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';

/** `isFollow` is the state wanted: 1 to follow, 0 to stop. The change is made when `status` is 1. */
export const followUser = (userId: number, isFollow: 0 | 1): Promise<ApiResponse> =>
  request(getRequestUrl(`v1/${url.users}`, {parentId: userId, action: 'follow'}), 'POST', {
    userId,
    isFollow,
  });

export async function fetchNumberReview(): Promise<unknown> {
  return (await request(getRequestUrl(url.reviews, {partial: 'countRating'}))).data;
}
