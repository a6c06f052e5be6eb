/*
 * Feeds the routing functions with data of ads, tags, notifications and course practices, and
 * checks which screen opens. The native host, the alert and the opener are replaced by fakes that
 * record their calls. Tests call a function and then hand the expected screen to `expectOpened`,
 * which reads the pushes back. The recorded calls and the current stack are shared, so both are
 * set anew before each test.
 */
import {waitFor} from '@testing-library/react';
import {showAlert} from '@/platform/alert';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';
import {host, pushed} from '../fakeHost';
import {
  directAds,
  directCoursePractice,
  directMentionAndTag,
  directNormalCourseLesson,
  directNotify,
  directToCourseExercise,
  directToCourseListing,
} from '.';

// Jest lifts these calls above the imports, so the routing code gets the fakes from its first
// load. The factory therefore calls `require` itself.
jest.mock('@/platform/navigation', () => require('../fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
// `openOutside` chains `catch` on both results, so both fakes return promises. The answer true
// leads it to `open`, not to the alert.
jest.mock('@/platform/opener', () => ({
  canOpen: jest.fn(async () => true),
  open: jest.fn(async () => {}),
}));

beforeEach(() => {
  jest.clearAllMocks();
  Storage.currentScreenStackId = 'StackFeed';
});

const nothing = undefined;
type Opened = {name: string; title?: string; props?: object; hasTopBar?: boolean} | undefined;

/**
 * Exactly one push must be there, or none for undefined. Fields left out of `screen` go unchecked,
 * but `props`, once given, must match in full: an additional prop with a value fails.
 */
function expectOpened(screen: Opened) {
  expect(pushed()).toEqual(screen ? [expect.objectContaining(screen)] : []);
}

const booking = 'http://localhost/edu/tutors/bookSchedule?enableSession=1';

// A course without its type and an article with the id 0 open nothing. The booking row appends
// `&from=ad` and expects the address without it. Plain words open no screen, while the script
// opens the web view with an empty address.
it.each<[string, Parameters<typeof directAds>[0], Opened]>([
  ['topic review', {type: 25}, {name: 'topic_review', title: 'Review'}],
  [
    'course listing',
    {type: 30, targetId: 5, courseType: 1},
    {name: 'course_content', props: {courseId: 5, courseType: 1}},
  ],
  ['course listing without a type', {type: 30, targetId: 5}, nothing],
  ['article', {type: 1, targetId: 5}, {name: 'post_details', hasTopBar: false}],
  ['article without an id', {type: 1, targetId: 0}, nothing],
  [
    'product',
    {type: 2, targetId: 5, passProps: {analyticsTraits: 't'}},
    {name: 'ec_product_details', props: {productId: 5, analyticsTraits: 't'}},
  ],
  ['shop', {type: 3, targetId: 5}, nothing],
  ['account', {type: 4, targetId: 5}, {name: 'user_profile', props: {user: {id: 5}}}],
  [
    'landing page',
    {type: 7, targetId: 5, adName: 'Tết'},
    {name: 'ec_landing_page', title: 'Tết', props: {pageId: 5, pageName: 'Tết'}},
  ],
  ['pregnancy', {type: 20}, {name: 'pregnancy_assistance', title: 'Trợ lý bầu', props: {}}],
  ['baby', {type: 21}, {name: 'baby_assistance', title: 'Trợ lý sơ sinh', props: {}}],
  [
    'flash sale',
    {type: 22, passProps: {from: 'ad'}},
    {name: 'ec_flash_sale_page', title: 'Flash sale', props: {isCallData: true, from: 'ad'}},
  ],
  ['page', {type: 5, url: 'https://a.vn/x'}, {name: 'webview_screen', hasTopBar: true}],
  [
    'booking page',
    {type: 5, url: `${booking}&from=ad`},
    {name: 'webview_tutor_schedule', props: {uri: booking}},
  ],
  ['no address', {type: 5, url: 'khuyen mai'}, nothing],
  [
    'script that hides behind a link',
    {type: 5, url: 'javascript:alert(1)//\nhttps://a.vn/x'},
    {name: 'webview_screen', props: {uri: ''}},
  ],
])('an ad leads to its target: %s', (_, ad, screen) => {
  directAds(ad);
  expectOpened(screen);
});

it('hands a download to the system', async () => {
  directAds({type: 5, url: 'https://a.vn/download/app'});
  // `openOutside` awaits `canOpen` before it calls `open`, so the call comes only after
  // `directAds` has returned.
  await waitFor(() => expect(open).toHaveBeenCalledWith('https://a.vn/download/app'));
  expectOpened(nothing);
});

// The id '7' reaches the profile as text, not turned into a number. Types 2 and 6 open nothing
// even with a good id, and raise no alert.
it.each<[number, string | number, Opened]>([
  [1, 7, {name: 'ec_product_details'}],
  [4, '7', {name: 'user_profile', props: {user: {id: '7'}}}],
  [5, 7, {name: 'topic_profile', props: {topicId: 7}, hasTopBar: false}],
  [2, 7, nothing],
  [6, 7, nothing],
])('a tag of type %p leads to its screen', (type, id, screen) => {
  directMentionAndTag(type, id);
  expectOpened(screen);
  expect(showAlert).not.toHaveBeenCalled();
});

// None of these is a number above 0. Type 1 opens a product for the id 7, so the message comes
// from the id alone.
it.each([0, '', -1, undefined, 'abc'])('says that there is no tag %p', id => {
  directMentionAndTag(1, id);
  expect(showAlert).toHaveBeenCalledWith({
    title: 'Thông báo',
    message: 'Không tìm được tag này!',
  });
  expectOpened(nothing);
});

// Data arrives as text and is expected as numbers: `courseId` '5' becomes 5. A missing
// `exercise_type` or `unitId` becomes 0, whereas a listing without `courseType` opens nothing.
it.each<[number, number, Record<string, string>, Opened]>([
  [2, 2, {}, {name: 'post_details', props: expect.objectContaining({postId: 9})}],
  [2, 3, {}, {name: 'ec_product_details'}],
  [2, 4, {}, {name: 'topic_profile', props: {topicId: 9}}],
  [2, 5, {}, nothing],
  [2, 6, {}, {name: 'ec_landing_page', title: 'Khuyến mãi', props: {pageId: 9, pageName: ''}}],
  [2, 8, {}, {name: 'ec_flash_sale_page', title: 'Flash Sale'}],
  [
    2,
    10,
    {courseId: '5', courseType: '3'},
    {
      name: 'daily_practice_course_listing_v2',
      props: {courseId: 5, courseType: 3, practiceId: undefined},
    },
  ],
  [2, 10, {courseId: '5'}, nothing],
  [2, 11, {}, {name: 'course_v2', title: 'Khóa học của tôi'}],
  [
    2,
    12,
    {practice_type: '6', course_id: '1', practice_id: '2', exercise_id: '3', url_webview: 'x'},
    {
      name: 'daily_practice_detail',
      props: {
        practiceId: 2,
        courseId: 1,
        announced: {type: 6, exerciseId: 3, exerciseType: 0, url: 'x'},
      },
    },
  ],
  [
    2,
    13,
    {postType: '10', lessonId: '4', courseId: '5', courseVemaloId: '6', courseName: 'Bé ngủ'},
    {
      name: 'lesson_content',
      props: {
        lessonId: 4,
        courseId: 5,
        courseVemaloId: 6,
        postType: 10,
        unitId: 0,
        courseName: 'Bé ngủ',
      },
    },
  ],
  [2, 14, {exerciseId: '3', exerciseType: '2'}, {name: 'multiple_resource_layout'}],
  [2, 15, {webviewUrl: 'https://a.vn/x'}, {name: 'web_view', props: {uri: 'https://a.vn/x'}}],
  [2, 15, {}, nothing],
  [3, 99, {}, {name: 'post_details'}],
  [4, 99, {}, {name: 'post_details'}],
  [0, 0, {}, {name: 'user_profile', props: {user: {id: 9}}}],
  [0, 3, {}, {name: 'post_details'}],
  [1, 2, {}, {name: 'ec_my_orders', title: 'Đơn hàng của tôi'}],
  [5, 2, {}, nothing],
])(
  'a notification of group %p and type %p leads to its screen (%j)',
  (group, type, data, screen) => {
    // The table names the group first, but the function takes the type first. The 9 comes back as
    // `postId`, `topicId`, `pageId` or the user's id.
    directNotify(9, type, group, data);
    expectOpened(screen);
  },
);

// Types 22 and 23 share a screen and differ in `withRepeat`. Type 25 needs a web address, which
// 'bài nghe' is not.
it.each<[number, string, Opened]>([
  [5, '', {name: 'daily_practice_detail', props: {practiceId: 2}}],
  [4, '', {name: 'practice_sudoku'}],
  [21, '', {name: 'practice_vocabulary'}],
  [24, '', {name: 'practice_reflect'}],
  [23, '', {name: 'practice_listen_and_repeat', props: {withRepeat: true, practiceId: 2}}],
  [22, '', {name: 'practice_listen_and_repeat', props: {withRepeat: false, practiceId: 2}}],
  [25, 'https://a.vn/x', {name: 'practice_article_audio'}],
  [25, 'bài nghe', nothing],
  [8, '', nothing],
])('a practice of type %p (%s) opens its screen', (type, articleUrl, screen) => {
  directCoursePractice(type, {practiceId: 2}, 0, 0, articleUrl);
  expectOpened(screen);
});

it('lets the caller of a practice override what is fixed', () => {
  // Type 22 sets `withRepeat` to false on its own, so true comes out only if the caller's props
  // win over the fixed ones.
  directCoursePractice(22, {withRepeat: true}, 0, 0);
  expectOpened({name: 'practice_listen_and_repeat', props: {withRepeat: true}});
});

it('opens a video lesson only with the id that its player needs', () => {
  directNormalCourseLesson(10, 1, 2, 0);
  expectOpened(nothing);
  directNormalCourseLesson(12, 1, 2);
  expectOpened({name: 'lesson_post', props: {lessonId: 1, courseId: 2, postType: 12}});
});

// Of these, only status 2 leads to the first listing, whose props must lack `practiceId` although
// 3 is passed in.
it.each([
  [2, 'daily_practice_course_listing', {courseId: 1, courseType: 4}],
  [1, 'daily_practice_course_listing_v2', {courseId: 1, courseType: 4, practiceId: 3}],
  [undefined, 'daily_practice_course_listing_v2', {courseId: 1, courseType: 4, practiceId: 3}],
])('a practice course with the status %p opens %s', (status, name, props) => {
  directToCourseListing(1, 4, 3, status);
  expectOpened({name, props});
});

it.each([
  ['a course', () => directToCourseExercise(5, 0)],
  ['a notification', () => directNotify(0, 14, 2, {exerciseId: 5, exerciseType: 0})],
])('says that an exercise of %s without a type can not be done', (_source, openExercise) => {
  openExercise();
  expectOpened(nothing);
  // The toast is an overlay and not among the pushes, so it needs a check of its own.
  expect(host.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({
      name: 'toast',
      props: {message: 'Hiện chưa thể làm bài tập này!'},
    }),
  );
});
