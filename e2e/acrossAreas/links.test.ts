// Each kind of link, push message, notification and advertisement, tapped where users meet it. The
// journey makes up only what is tapped: the screen that opens loads from the service.
import {type App, expect, type LocalService, test} from '../fixtures';
import {openShop} from '../shop/shop';
import {atRest} from '../support/rest';
import {inWebView} from '../support/webPages';
import {type Place, places as to} from './places';
import {fromText, openCentre, openDescription, openMarkdown, openTaggedPost, TAGS} from './starts';
import {
  ad,
  address,
  announced,
  type Fields,
  link,
  mention,
  photoTag,
  push,
  row,
  type Way,
} from './ways';

/**
 * These are plain quotes, not a template, so {origin} stays in the text as it is when a way
 * receives it.
 */
const BMI = '{origin}/edu/tool/bmi';
const BOOKING = '{origin}/edu/tutors/bookSchedule';
const PRODUCT_PAGE = '/ec/product/show/bot-yen-mach-5105.html';
/**
 * The part that two announcements share. Each adds its own lesson and kind: 902 with postType 10
 * opens the video lesson, 903 with postType 12 the article.
 */
const LESSON = {courseId: 9, unitId: 901, courseVemaloId: 900};

/** Push messages and rows of the notification list share these: type, object and further fields. */
// biome-ignore format: a table
const ANNOUNCEMENTS: [Place, number, number, Fields?][] = [
  [to.post, 2, 3102],
  [to.product, 3, 105],
  [to.topic, 4, 205],
  [to.campaign, 6, 2],
  [to.flashSale, 8, 0],
  [to.lessonCourse, 10, 9, {courseId: 9, courseType: 1}],
  [to.schoolCourse, 10, 71, {courseId: 71, courseType: 5}],
  [to.myCourses, 11, 0],
  [to.videoLesson, 13, 9, {...LESSON, lessonId: 902, postType: 10}],
  [to.article, 13, 9, {...LESSON, lessonId: 903, postType: 12}],
  [to.exercise, 14, 0, {exerciseId: 3151, exerciseType: 1}],
  [to.webPage, 15, 0, {webviewUrl: BMI}],
];

// biome-ignore format: a table
const PRACTICES: [Place, Fields][] = [
  [to.music, {practice_type: 1, course_id: 31, practice_id: 310861}],
  [to.light, {practice_type: 2, course_id: 31, practice_id: 310864}],
  [to.story, {practice_type: 3, course_id: 31, practice_id: 310862}],
  [to.reading, {practice_type: 7, course_id: 31, practice_id: 310863}],
  [to.lecture, {practice_type: 5, course_id: 31, practice_id: 310860}],
  [to.exercise, {practice_type: 6, course_id: 31, practice_id: 310865, exercise_id: 3151, exercise_type: 1}],
  [to.game, {practice_type: 4, course_id: 31, practice_id: 310875}],
  [to.narration, {practice_type: 25, course_id: 31, practice_id: 310874, url_webview: '{origin}/thuc-hanh/310874'}],
  [to.vocabulary, {practice_type: 21, course_id: 52, practice_id: 520010}],
  [to.listening, {practice_type: 22, course_id: 52, practice_id: 520011}],
  [to.listening, {practice_type: 23, course_id: 52, practice_id: 520012}],
  [to.reflexes, {practice_type: 24, course_id: 52, practice_id: 520013}],
];

/**
 * Nine actions that differ in name alone: each is pushed with post 3102 and has to open that same
 * post.
 */
const SOCIAL_ACTIONS = [
  ...['create_question', 'comment', 'like_post', 'reply', 'like_comment', 'like_reply'],
  ...['pregnancyAssistance', 'newBornAssistance', 'create_qa'],
];
/**
 * These four share one webviewUrl and must all end at the booking page.
 */
const SCHEDULE_ACTIONS = [
  ...['user_book_schedule', 'user_cancel_schedule'],
  ...['remind_doctor_schedule', 'remind_user_schedule'],
];

/**
 * What one test needs to know. The start runs once, then the ways are tapped in their order. With
 * a text in shows, the test steps back after a way and taps the next from the same screen. Without
 * it there is no stepping back, so each way has to bring about its own starting point.
 */
type Source = {
  /**
   * It receives the whole list of ways before the first tap, so a start can prepare all that will
   * be tapped. Ways that need no common screen leave it out.
   */
  start?: (app: App, service: LocalService, ways: Way[]) => Promise<unknown>;
  /** The text that shows again after each step back. */
  shows?: string;
  /**
   * The order matters: each way begins where the step back from the one before it ended, and the
   * last one is not left again.
   */
  ways: Way[];
};

/**
 * The text 'Nổi bật' of the notification centre is what must show again before the next tap.
 */
const inCentre = (ways: Way[]): Source => ({start: openCentre, shows: 'Nổi bật', ways});

/** The records of articles with sound don't name their pages here, so the notifications have to. */
const practicesInCentre = (toWay: (place: Place, fields: Fields) => Way): Source => ({
  ...inCentre(PRACTICES.map(([place, fields]) => toWay(place, fields))),
  // Replaces the start that inCentre gave, as it stands after the spread. Placed before it, this
  // one would be overwritten.
  async start(app) {
    // The change has to be registered before any practice is tapped. It keeps the rest of the
    // record and empties only its url. The pattern asks for digits and then a question mark, so it
    // fits a single practice such as /practices/310874?, not a path that goes on after the number.
    await app.calls.change<object>(/GET \S*\/practices\/\d+\?/, record => ({...record, url: null}));
    await openCentre(app);
  },
});

/**
 * Each key becomes the beginning of a test's name, as in 'advertisements lead to screens that
 * load', so it has to read as a subject. ANNOUNCEMENTS serves two of the entries: [to.post, 2,
 * 3102] is passed on as it stands to announced, while row gets a 2 put in after the place, as
 * row(to.post, 2, 2, 3102). A line added to that table is therefore tested both as a push and as a
 * row.
 */
const SOURCES: Record<string, Source> = {
  'push messages about people and orders': inCentre([
    ...SOCIAL_ACTIONS.map(action => push(to.post, `${action}&post_id=3102`)),
    push(to.video, 'comment&post_id=3014&has_video=1'),
    ...['follow', 'join_class'].map(action => push(to.member, `${action}&action_user=2`)),
    push(to.chat, 'chat&conversation_id=55&action_user=2'),
    push(to.cart, 'notify_remind_forget_order', {coupon: 'MEYEU10', cartId: 1}),
    push(to.deliveredOrders, 'notify_remind_review'),
    ...SCHEDULE_ACTIONS.map(action => push(to.booking, action, {webviewUrl: BOOKING})),
  ]),
  'pushed announcements': inCentre([
    ...ANNOUNCEMENTS.map(one => announced(...one)),
    announced(to.pregnancyCourse, 10, 31, {courseType: 2}),
    announced(to.englishCourse, 10, 52, {courseType: 3}),
    announced(to.infancyCourse, 10, 41, {courseType: 4}),
  ]),
  'pushed practices': practicesInCentre((place, fields) => announced(place, 12, 0, fields)),
  'rows of the notification list': inCentre([
    row(to.orders, 1, 0, 0),
    row(to.member, 0, 0, 2),
    row(to.post, 0, 3, 3102),
    row(to.post, 3, 7, 3102),
    row(to.post, 4, 8, 3102),
    ...ANNOUNCEMENTS.map(([place, ...rest]) => row(place, 2, ...rest)),
    row(to.pregnancyOffer, 2, 10, 0, {courseId: 31, courseType: 2}),
    row(to.englishOffer, 2, 10, 0, {courseId: 52, courseType: 3}),
    row(to.infancyOffer, 2, 10, 0, {courseId: 41, courseType: 4}),
  ]),
  'rows about practices': practicesInCentre((place, fields) => row(place, 2, 12, 0, fields)),
  advertisements: {
    // Opening the shop is not enough: the start ends when the advertisement's button shows, since
    // the first way taps it at once.
    start: app => openShop(app).then(() => app.see('Xem ngay')),
    shows: 'Xem ngay',
    ways: [
      // The kind "course listing" needs a course type, and no advertisement carries one.
      ad(to.post, 1, 3102),
      ad(to.product, 2, 105),
      ad(to.member, 4, 2),
      ad(to.website, 5, 0, BMI),
      ad(to.booking, 5, 0, `${BOOKING}?enableSession=1`),
      ad(to.campaign, 7, 2),
      ad(to.pregnancyHelp, 20),
      ad(to.newbornHelp, 21),
      ad(to.flashSale, 22),
      ad(to.reviews, 25),
    ],
  },
  'links in a text': {
    start: openMarkdown,
    shows: '/course/me',
    ways: [
      link(to.product, PRODUCT_PAGE),
      link(to.myCourses, '/course/me'),
      link(to.myCourses, '/user/personal?tab=course'),
      link(to.ownProfile, '/o/profile'),
      link(to.ownProfile, '/user/personal'),
      link(to.member, '/tai-khoan/2'),
      link(to.member, '/o/profile/2'),
      link(to.lecture, '/practices/310860'),
      link(to.exercise, '/practices/310865'),
      link(to.game, '/practices/310875'),
      link(to.narration, '/practices/310874'),
      link(to.post, '/post/3102'),
      link(to.topic, '/topics/205'),
      link(to.website, '/edu/tool/bmi'),
    ],
  },
  // Each of these leaves the text for a tab.
  'links to the tabs': {
    ways: [
      ...['/home', '/feed'].map(path => fromText(link(to.home, path))),
      ...['/shop', '/ec/product/home'].map(path => fromText(link(to.shop, path))),
    ],
  },
  'mentions and tags': {
    start: openTaggedPost,
    shows: '@Lan',
    ways: [
      ...TAGS.map(([place, name]) => mention(place, name)),
      ...TAGS.map(([place, name]) => photoTag(place, name)),
    ],
  },
  'links in HTML': {
    start: openDescription(1, (path, url) => `<a href="${url}">${path}</a>`),
    shows: '/user/login',
    ways: [
      link(to.cart, '/ec/cart/show'),
      link(to.cart, '/ec/cart/buy'),
      link(to.cart, '/ec/cart/buyMultiple'),
      link(to.questionPage, '/ano/qa/create'),
      link(to.questionPage, '/question/create'),
      link(to.post, '/question/show/3102.html'),
      link(to.post, '/answer/show/3102/1'),
      link(to.topicPage, '/asst/topic'),
      link(to.topic, '/club/view/An_dam/205.html'),
      link(to.member, '/profile/2'),
      link(to.signIn, '/user/login'),
    ],
  },
  'links that start the application': {
    ways: [
      address(to.post, '/post/3102'),
      address(to.video, '/post/3014?isVideo=1'),
      address(to.topic, '/topics/205'),
      address(to.member, '/tai-khoan/2'),
      address(to.product, PRODUCT_PAGE),
      address(to.myCourses, '/courses/me'),
      address(to.pregnancyGate, '/courses/31'),
      address(to.englishCourse, '/courses/52'),
      address(to.lessonCourse, '/courses/9'),
      address(to.lecture, '/practices/310860'),
      address(to.trialExercise, '/v2_exercise/3101'),
    ],
  },
};

// One test for each source, made while the file loads. A new entry in SOURCES needs no further
// code.
for (const [source, {start, shows, ways}] of Object.entries(SOURCES)) {
  test(`${source} lead to screens that load`, async ({app, page, service}) => {
    // The whole list of ways runs within one test, and the usual time limit is tripled for it.
    test.slow();
    const missing: string[] = [];
    // Listening begins before the start, so what the first screen asks for counts too. Only a 404
    // is collected; the && skips the push for other answers. The addresses are gathered rather
    // than thrown, so one missing record does not hide those of later ways.
    page.on('response', answer => answer.status() === 404 && missing.push(answer.url()));
    await start?.(app, service, ways);
    for (const [index, {name, place, tap}] of ways.entries()) {
      await test.step(name, async () => {
        // What was logged before the tap is dropped, so that events from here on belong to this
        // way alone. Several ways in a row lead to the same screen, such as the three links to the
        // cart.
        app.events.forget();
        await tap(app, service);
        // The screen's name alone would also fit an empty or wrong record, so a place can ask for
        // more: a text, a button, or words inside a web page, which has to be searched in its own
        // frame.
        await app.reached(place.screen);
        if (place.shows) await app.see(place.shows);
        if (place.button) await expect(app.button(place.button)).toBeVisible();
        if (place.pageShows)
          await expect(inWebView(page).locator('body')).toContainText(place.pageShows);
        // This return ends the step, not the test. The last way needs no step back, and a source
        // without shows has no common screen to return to.
        if (!shows || index === ways.length - 1) return;

        await app.goBack();
        // Some places do not close by going back alone, and name the button that lets the user
        // out.
        if (place.leaveBy) await app.press(place.leaveBy);
        await app.see(shows);
        // The text can already show while the screen still moves, and the next tap could then miss
        // its target.
        await atRest(page);
      });
    }
    // Compared with an empty list rather than by its length, so a failure prints the addresses
    // that were not found.
    expect(missing, 'what the service does not have').toEqual([]);
  });
}
