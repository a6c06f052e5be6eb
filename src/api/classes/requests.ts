// The calls of classes.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted} from '../envelope';
import {listedPosts} from '../posts/listed';
import type {PostRecord} from '../posts/records';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {FoundPosts} from '../search/records';
import type {ClassMemberRecord, ClassRecord} from './records';

/**
 * The section that fetchClassExplore reads. Joined classes in other sections are passed over.
 */
const CLASSES_SECTION = 6;

type ClassPage = {classId: Id; offset: number; limit: number};
type Section = {id?: number; groups?: ClassRecord[] | null};
export type PinChange = {classId: Id; postIds: number[]};

/**
 * Without an action this is the address of the class itself, which fetchClassProfile reads.
 */
const addressOf = (parentId: Id, action?: string, query?: Query) =>
  getRequestUrl(url.groups, {parentId, action}, query);

/**
 * Missing data becomes null because a query function of React Query must not resolve with
 * undefined, and useClassProfile uses this result directly.
 */
const dataOf = async <Data>(address: string) =>
  accepted(await request<ApiResponse<Data | null> | undefined>(address)) ?? null;

/** The classes that the user has joined. */
export async function fetchClassExplore() {
  const sections = await dataOf<Section[]>(getRequestUrl(url.groups, {action: 'discoveryV2'}));
  // The optional chaining lets a null entry in the list pass without an error.
  const section = listOf(sections).find(each => each?.id === CLASSES_SECTION);
  return listOf(section?.groups).filter(group => group?.isFollow === 1);
}

export const fetchClassProfile = (classId: Id) => dataOf<ClassRecord>(addressOf(classId));

export async function fetchClassPosts({
  classId,
  offset,
  limit,
  contentType = 0,
}: ClassPage & {contentType?: number}) {
  // Read before the request goes out, so this time is not later than the state that the answer
  // shows.
  const readAt = Date.now();
  // Spreading false adds no key, so contentType 0 sends no filter, while 2 adds contentType 2.
  const query = {offset, limit, tab: 'newest', ...(contentType > 0 && {contentType})};
  const data = await dataOf<FoundPosts>(addressOf(classId, 'index2', query));
  // Missing data must fail here, or it could pass for an empty page and end the list too early.
  if (!data) throw new Error('The answer has no data');
  return listedPosts(data.posts, readAt);
}

/**
 * Resolves with null when the answer has no data; fetchClassStickyPosts turns that into a list.
 */
export const fetchClassMembers = ({classId, offset, limit}: ClassPage) =>
  dataOf<ClassMemberRecord[]>(addressOf(classId, 'member', {offset, limit}));

export const searchClassPosts = ({classId, search, offset, limit}: ClassPage & {search: string}) =>
  dataOf<FoundPosts>(addressOf(classId, 'search', {search, offset, limit}));

export const fetchClassStickyPosts = async (classId: Id) =>
  listOf(await dataOf<PostRecord[]>(addressOf(classId, 'stickyPosts')));

/**
 * The envelope is not opened here, so a refusal that arrives as status 0 resolves, and the caller
 * has to check it.
 */
export const addClassStickyPosts = ({classId, postIds}: PinChange) =>
  request<ApiResponse | undefined>(addressOf(classId, 'setStickyPost'), 'POST', {postIds});

export const removeClassStickyPosts = ({classId, postIds}: PinChange) =>
  request<ApiResponse | undefined>(addressOf(classId, 'removeStickyPost'), 'POST', {postIds});
