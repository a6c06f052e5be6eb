// Builds the pages of the home feed: posts, with sponsored posts and banners between them.
import {fetchRemoteValue} from '@/config/remoteConfig';
import {Storage} from '@/session/Storage';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, answered} from '../envelope';
import {insertAt, listedPosts, withSponsoredPosts} from '../posts/listed';
import type {PostRecord} from '../posts/records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {AdPlacement, BannerRow, FeedBanner, FeedRow, PostRow} from './records';

const PAGE_SIZE = 20;
const TAB = {community: 1, experts: 2};
/** The position of a banner that comes without one. */
const USUAL_BANNER_POSITION = 2;

const COURSE_AD_CONFIG = {
  tutorAdConfig: null,
  studentAdConfig: null,
  enableOnAndroid: true,
  enableOnIOS: false,
};

async function read<Data>(path: string, partial?: string, query?: Query) {
  const answer: ApiResponse<Data | null> = await request(getRequestUrl(path, {partial}, query));
  return answered(answer)?.data;
}

/** A refusal fails: it doesn't mean that there are no posts. */
async function readPosts(path: string, offset: number, tab: number) {
  const query = {skipAds: 1, offset, limit: PAGE_SIZE, tab};
  return accepted<PostRecord[] | null>(await request(getRequestUrl(path, {}, query)));
}

/** The feed stands without what is put between its posts. */
const readExtras = <Extra>(partial: string, query?: Query) =>
  read<Extra[]>(url.feed, partial, query).catch(() => null);

/** A post that comes twice stays where it stands first. */
function toRows(posts: PostRecord[], readAt: number): PostRow[] {
  const firstOfEach = new Map<number, PostRecord>();
  for (const post of posts) if (!firstOfEach.has(post.id)) firstOfEach.set(post.id, post);
  return listedPosts([...firstOfEach.values()], readAt).map(data => ({
    type: data.videos?.length ? 'videoPost' : 'normalPost',
    id: data.id,
    data,
  }));
}

/** The banners of one position share a row, which ends up at that index of the page. */
function withBanners(rows: PostRow[], banners: FeedBanner[]): FeedRow[] {
  const groups = new Map<number, FeedBanner[]>();
  for (const banner of banners) {
    const position = Number(banner.position) || USUAL_BANNER_POSITION;
    groups.set(position, [...(groups.get(position) ?? []), {...banner, position}]);
  }
  const page: FeedRow[] = [...rows];
  for (const [position, group] of [...groups].sort(([one], [other]) => one - other)) {
    const id = String(position);
    const row: BannerRow = {type: 'adBanner', id, data: {id, banners: group}};
    insertAt(page, position, row);
  }
  return page;
}

/** A page of the community's feed. */
export async function fetchFeedPosts(
  offset: number | undefined,
  path: string | undefined,
): Promise<FeedRow[]> {
  if (!path) return [];
  const start = offset || 0;
  const readAt = Date.now();
  const [posts, ads, banners] = await Promise.all([
    readPosts(path, start, TAB.community),
    readExtras<AdPlacement>(url.ads, {offset: start, limit: PAGE_SIZE}),
    // A call that names no offset gets no banners.
    offset === 0 ? readExtras<FeedBanner>(url.adsBanner) : [],
  ]);
  if (!posts && ads?.length) throw new Error('The feed sent ads without posts');
  const page = withSponsoredPosts(posts ?? [], ads, start);
  return withBanners(toRows(page, readAt), banners ?? []);
}

/** A page of the questions to the experts: posts only. */
export async function fetchFeedPostsWithoutAds(
  offset: number | undefined,
  path: string | undefined,
): Promise<PostRow[]> {
  if (!path) return [];
  const readAt = Date.now();
  return toRows((await readPosts(path, offset || 0, TAB.experts)) ?? [], readAt);
}

/** Loads once a run which ads the course screens show to those who have not registered. */
export async function requestCourseAdConfigs(): Promise<void> {
  if (Storage.courseRegisterAdConfig) return;
  const config = await fetchRemoteValue({
    key: 'courseRegisterAdConfig',
    fallback: COURSE_AD_CONFIG,
  });
  const isRecord = Object(config) === config && !Array.isArray(config);
  Storage.courseRegisterAdConfig = isRecord ? config : COURSE_AD_CONFIG;
}

/** What the course card of the feed shows; a lesson of the card brings the query for its own tab. */
export async function fetchFeedCourse<Data>(params?: Query): Promise<Data | null | undefined> {
  const [course] = await Promise.all([
    read<Data>(url.feedCourse, undefined, params),
    requestCourseAdConfigs(),
  ]);
  return course;
}
