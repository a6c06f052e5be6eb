// Which screen a link of the service's web site opens, when it opened the application.
import type {Id} from '@/api/records';
import {getOneProductIdFromVemaloProductId} from '@/api/shop/productRequests';
import {FULL_PREGNANCY_COURSE_ID} from '@/config/constants/courses';
import linkPaths from '@/config/constants/linkPaths.json';
import {APP_STACK_ID} from '@/config/constants/navigation';
import type {ScreenLayout} from '@/platform/navigation/types';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import {pareUrl} from '@/utils/url';
import {opShowHeader, singleScreen} from './options';
import {firstNumericSegment, webProductId} from './routing/links';
import {Screens} from './Screens';
import {getStackIndexFromStackId} from './tabs';

/**
 * The stack fields are filled in even when `component` is null, so a caller must check `component`
 * before showing anything.
 */
export type DeepLinkTarget = {
  stackId: string;
  stackIndex: number;
  component: ScreenLayout | null;
};

type LinkParameters = {id?: Id | null; isVideo?: string};

type Build = (id: Id, parameters: LinkParameters) => ScreenLayout;

const openPost: Build = (id, {isVideo}) =>
  isVideo
    ? singleScreen(
        Screens.Videos,
        {initialItem: {id}, shouldLoadPost: true},
        {statusBar: {style: 'dark', visible: false, drawBehind: true}},
      )
    : singleScreen(Screens.PostDetail, {postId: id, shouldLoadPost: true});

/**
 * An id taken from a path is text, so it goes through `Number` before the strict comparison with
 * the numeric constant.
 */
const openCourse: Build = id =>
  Number(id) === FULL_PREGNANCY_COURSE_ID
    ? singleScreen(Screens.OnBoardingCheckingCourse, {courseId: id})
    : singleScreen(Screens.DailyPracticeCourse, {courseId: id});

const openUser: Build = id =>
  singleScreen(Screens.UserProfile, {user: {id}}, {topBar: opShowHeader('Tài Khoản')});

/**
 * Apart from `productDetail`, `resolveScreen` looks up names from `linkPaths.byId` here. A name
 * listed there without an entry here resolves to null.
 */
const screensByKind = new Map<string, Build>([
  ['topics', id => singleScreen(Screens.TopicProfile, {topicId: id})],
  ['post', openPost],
  ['courses', openCourse],
  ['tai-khoan', openUser],
  ['practices', id => singleScreen(Screens.DailyPracticeDetail, {practiceId: id})],
  ['v2_exercise', id => singleScreen(Screens.CheckingExerciseV2, {exerciseId: id})],
  ['productDetail', id => singleScreen(Screens.ProductDetail, {productId: id})],
]);

/** The screen for a link of this kind, or null. Every kind but the course list needs an id. */
export function createComponentByName(kind = '', parameters: LinkParameters = {}) {
  if (kind === 'courseList') {
    return singleScreen(Screens.CourseV2, {}, {topBar: opShowHeader('Khoá học của tôi')});
  }
  const {id} = parameters;
  // A missing id, an id of 0 and an unknown kind all end as null.
  return (id && screensByKind.get(kind)?.(id, parameters)) || null;
}

/** In "vemalo://post/3001" the path begins where a web address has its host. */
const asWebAddress = (link: string) =>
  link.replace(/^(?!https?:)[a-z][a-z\d+.-]*:\/+/i, `${settings.mainWebSite}/`);

async function resolveScreen(link: string) {
  const url = asWebAddress(link);
  const {pathname, params} = pareUrl(url);
  if (pathname.includes(linkPaths.product)) {
    const webId = webProductId(url);
    // The site's own product id has to be exchanged for the application's by a request. Without
    // one, the `id` of the query is used as it stands.
    const id = webId ? await getOneProductIdFromVemaloProductId(webId) : params.id;
    return createComponentByName('productDetail', {...params, id});
  }
  // Names are compared with whole segments, so `/posts/3001` does not count as `post`.
  const segments = pathname.split('/');
  const kind = pathname.includes(linkPaths.ownCourses)
    ? 'courseList'
    : linkPaths.byId.find(name => segments.includes(name));
  // `id` comes after the spread, so the number in the path wins: `/post/3001?id=7` opens 3001.
  return createComponentByName(kind, {...params, id: firstNumericSegment(pathname)});
}

/** A link opens on the stack that the user is on. One that leads nowhere has no component. */
export async function getStackComponentByDeepLink(url?: string): Promise<DeepLinkTarget> {
  if (!url) return {stackId: APP_STACK_ID.feed, stackIndex: 0, component: null};
  const stackId = Storage.currentScreenStackId;
  // Read before the wait below, so a change of tab during a product request does not alter the
  // target.
  const target = {stackId, stackIndex: getStackIndexFromStackId(stackId)};
  // A failed product request or an address that can't be parsed also ends as a null component.
  return {...target, component: await resolveScreen(url).catch(() => null)};
}
