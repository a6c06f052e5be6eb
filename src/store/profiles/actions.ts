// Reads of a profile and of its lists. No slice keeps the answers: they go to the screen that asked.
import type {PostRecord} from '@/api/posts/records';
import type {UserProfileRecord} from '@/api/profiles/records';
import type {UserPostsQuery, UserProductsQuery} from '@/api/profiles/requests';
import type {Id} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';

const read = <Query, Data>(type: string) =>
  asyncAction<Query & Callbacks<Data | null>, Data | null>(
    type,
    `${type}_SUCCESS`,
    `${type}_ERROR`,
  );

export const getUserProfileInfo = read<{userId: Id}, UserProfileRecord>('GET_USER_PROFILE_INFO');
export const getAllUserPosts = read<UserPostsQuery, PostRecord[]>('GET_LIST_USER_ALL_POSTS');
export const getListUserProducts = read<UserProductsQuery, ProductRecord[]>(
  'GET_LIST_USER_PRODUCTS',
);
