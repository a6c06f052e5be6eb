// Pages of the service's web sites, and the parts of their addresses that the application knows.
import {settings} from '@/platform/settings';
import linkPaths from './linkPaths.json';

/** The name that web views add to their user agent. */
export const APPLICATION_NAME_FOR_USER_AGENT = 'RazudoDev';

const educationPage = (path: string) => `${settings.educationWebSite}${path}`;

export const URL_WEBVIEW = {
  wheel: educationPage('/api/v1/wheel'),
  toolBMI: educationPage('/edu/tool/bmi'),
  statictis: educationPage('/edu/influencer/report'),
  reviewRanking: educationPage('/edu/users/reviewLeaderboard'),
  statisticRevenue: educationPage('/edu/users/reviewCommission'),
  bookingTutor: educationPage('/edu/tutors/bookSchedule?enableSession=1'),
  doctorSchedule: educationPage('/edu/tutors/doctorSchedule?enableSession=1'),
} as const;

export const APP_POLICY = {
  termOfUse: `${settings.apiHostRoot}terms`,
  privacyPolicy: `${settings.mainWebSite}/policy`,
} as const;

export const POINT_POLICY_LOYALTY = `${settings.courseWebSite}/chinh-sach-tich-diem`;

/** They hold nothing that belongs to a user. */
export const PUBLIC_PAGES: readonly string[] = [
  ...Object.values(APP_POLICY),
  POINT_POLICY_LOYALTY,
  URL_WEBVIEW.toolBMI,
];

/** Pieces of page addresses for which the application has a screen or an action of its own. */
export const EC_WEBVIEW_ACTIONS = {
  shop: '/shop',
  productHome: '/ec/product/home',
  productDetail: linkPaths.product,
  showCart: 'ec/cart/show',
  addToCart: 'ec/cart/buy',
  addMultiToCart: 'ec/cart/buyMultiple',
  backToHome: '/home',
  feed: 'feed',
  leaveQuestion: 'ano/qa/create',
  showQuestion: 'question/show',
  showClub: 'club/view',
  showUserProfile: 'profile',
  createPost: 'question/create',
  showTopic: 'asst/topic',
  showAnswer: 'answer/show',
  shareContent: 'dialog/share',
  showPersonalTabCourses: 'user/personal?tab=course',
  showUserCourse: 'course/me',
  login: 'user/login',
  userProfile: '/o/profile',
  userPersonal: '/user/personal',
  account: 'tai-khoan',
  practices: 'practices',
} as const;
