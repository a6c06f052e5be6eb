// Profiles with their lists, follows, and what a user does with her own account.
import {Storage} from '@/session/Storage';
import {isTurnedAway} from '../checkSignIn';
import {get} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, answered, Refusal} from '../envelope';
import {hearing} from '../follows';
import type {PostRecord} from '../posts/records';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {sendOrCompare, sendOrFind} from '../sendOrFind';
import type {ProductRecord} from '../shop/records';
import type {BankRecord, FollowListUser, UserProfileRecord} from './records';

export async function fetchNumberReview(): Promise<unknown> {
  return (await request(getRequestUrl(url.reviews, {partial: 'countRating'}))).data;
}

export const fetchProfileOf = (userId: Id): Promise<ApiResponse<UserProfileRecord>> =>
  hearing('user', request(getRequestUrl(url.users, {parentId: userId, partial: 'getUserProfile'})));

/**
 * `isFollow` is the state wanted: 1 to follow, 0 to stop. The change is made when `status` is 1. When the
 * answer is lost, the other one's profile tells whether it was.
 */
export const followUser = (
  userId: number,
  isFollow: number,
  send = (address: string, body: object): Promise<ApiResponse | undefined> =>
    request(address, 'POST', body),
): Promise<ApiResponse | undefined> =>
  sendOrFind(
    () =>
      send(getRequestUrl(`v1/${url.users}`, {parentId: userId, action: 'follow'}), {
        userId,
        isFollow,
      }),
    async () =>
      (await fetchProfileOf(userId)).data?.isFollow === isFollow ? {status: 1} : undefined,
  );

/** The signed-in user's own profile. A refusal fails, so that it is never kept as a profile. */
export async function fetchUserProfile(): Promise<UserProfileRecord | null> {
  const id = Storage.user?.id;
  if (!id) return null;
  const profile = accepted(await fetchProfileOf(id));
  if (!profile?.id) throw new Refusal('There is no profile');
  return profile;
}

type Page = {userId: Id; offset: number; limit: number};
export type UserPostsQuery = Page & {contentType?: number};
export type UserProductsQuery = Page & {sort: string};

const listAddress = (userId: Id, partial: string, query: Query) =>
  getRequestUrl(url.userProfile, {parentId: String(userId), partial}, query);

export const fetchUserPosts = ({userId, contentType, offset, limit}: UserPostsQuery) =>
  request<ApiResponse<PostRecord[]>>(
    listAddress(userId, 'posts', {...(contentType ? {contentType} : {}), offset, limit}),
  );

export const fetchUserProducts = ({userId, offset, limit, sort}: UserProductsQuery) =>
  request<ApiResponse<ProductRecord[]>>(listAddress(userId, 'products', {offset, limit, sort}));

type People = ApiResponse<FollowListUser[]>;

export const fetchFollowing = (offset: number, limit: number, inputshowExpert: boolean) =>
  hearing(
    'user',
    request<People>(listAddress('profile', 'listFollowing', {offset, limit, inputshowExpert})),
  );

export const fetchFollowers = (offset: number, limit: number) =>
  hearing('user', get<People>(listAddress('profile', 'listFollower', {offset, limit})));

/**
 * An account made with Apple comes with a fresh authorisation, by which the service ends it there. When the
 * answer is lost, the sign-in tells: it ends with the account, unless it had ended before.
 */
export const requestAccountDeletion = (body: {
  checkingUserId?: number;
  appleAuthorizationCode: string | null;
}): Promise<ApiResponse> =>
  sendOrCompare(
    () => request(getRequestUrl(url.deleteAccount), 'POST', body),
    async () => ({isOver: await isTurnedAway(Storage.accessToken)}),
    (before, after) => (before.isOver === false && after.isOver ? {status: 1} : undefined),
  );

const BANK_PATH = `v1/${url.users}/bank`;

export async function fetchListBank() {
  const answer = await request<ApiResponse<BankRecord[]>>(
    getRequestUrl(BANK_PATH, {partial: 'list'}),
  );
  return listOf(answered(answer)?.data);
}

export const updateBankInfo = (
  bankId: number,
  accountNumber: string,
  accountName: string,
  branch = '',
): Promise<ApiResponse> =>
  request(getRequestUrl(BANK_PATH), 'POST', {bankId, accountNumber, accountName, branch});
