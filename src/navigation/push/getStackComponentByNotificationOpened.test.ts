/*
 * Checks which screen and which props come out of a notification's data, from the encoded address
 * to the finished layout. The reading of the payload is not mocked, so the tables below also fix
 * which spellings of a parameter are understood and how text becomes numbers. Separate cases cover
 * what opens nothing, which source wins when the address and the record disagree, and when a post
 * counts as a video.
 */
import {getStackComponentByNotificationOpened} from './getStackComponentByNotificationOpened';

jest.mock('@/platform/navigation', () => require('../fakeHost'));

/** A notification as the service sends it: the query travels percent-encoded in `url`. */
const push = (query: string, record: Record<string, string> = {}) => ({
  url: encodeURIComponent(`https://own.vn/notify?${query}`),
  ...record,
});
/**
 * An empty query leaves a trailing "&", which adds no parameter.
 */
const toTarget = (type: number, query = '', record = {}) =>
  push(`action=push_notification&endPointType=${type}&${query}`, record);

/**
 * Compares only the name and the props, so a wrong title or other option goes unnoticed here. When
 * nothing opens, the undefined passes through.
 */
const opened = (data: Record<string, string>) => {
  const layout = getStackComponentByNotificationOpened(data);
  return layout && {name: layout.name, props: layout.props};
};

const lesson = {lessonId: 7, unitId: 8, courseId: 5, courseVemaloId: 9, courseName: 'Bé ngủ'};
/**
 * The same values as in `lesson`, but as text, the way a notification carries them; the screen
 * must get numbers. `courseId` is left out because the rows give it in the query.
 */
const lessonRecord = {lessonId: '7', unitId: '8', courseVemaloId: '9', courseName: 'Bé ngủ'};

// The columns are the label, the data, the screen's name and its props. A number that the
// notification lacks arrives as NaN, as `priorityCommentId` does for a post without a comment, so
// the screens have to cope with it.
it.each<[string, Record<string, string>, string, object | undefined]>([
  ['post', toTarget(2, 'endPointValue=3'), 'post_details', {postId: 3, priorityCommentId: NaN}],
  ['product', toTarget(3, 'endPointValue=3'), 'ec_product_details', {productId: 3}],
  ['brand', toTarget(4, 'endPointValue=3'), 'topic_profile', {topicId: 3}],
  ['landing page', toTarget(6, 'endPointValue=3'), 'ec_landing_page', {pageId: 3}],
  ['flash sale', toTarget(8), 'ec_flash_sale_page', {isCallData: true}],
  [
    'course',
    toTarget(10, 'course_id=5&course_type=5'),
    'course_content',
    {courseId: 5, courseType: 5},
  ],
  [
    'practice course',
    toTarget(10, 'endPointValue=5&courseType=3'),
    'daily_practice_course_listing',
    {courseId: 5, courseType: 3},
  ],
  ['course list', toTarget(11), 'course_v2', undefined],
  [
    'practice',
    toTarget(12, 'courseId=5&practiceId=6&practiceType=1'),
    'daily_practice_detail',
    {practiceId: 6, courseId: 5, announced: {type: 1, exerciseId: NaN, exerciseType: NaN}},
  ],
  [
    'practice with a screen of its own',
    toTarget(12, 'courseId=5', {
      practice_id: '6',
      practice_type: '25',
      exercise_id: '3',
      exercise_type: '2',
      url_webview: 'https://a.vn/x',
    }),
    'daily_practice_detail',
    {
      practiceId: 6,
      courseId: 5,
      announced: {type: 25, exerciseId: 3, exerciseType: 2, url: 'https://a.vn/x'},
    },
  ],
  [
    'video lesson',
    toTarget(13, 'courseId=5', {...lessonRecord, postType: '10'}),
    'lesson_content',
    lesson,
  ],
  [
    'written lesson',
    toTarget(13, 'courseId=5', {...lessonRecord, postType: '12'}),
    'lesson_post',
    lesson,
  ],
  [
    'exercise',
    toTarget(14, 'courseId=5&practiceId=6', {exerciseId: '1', exercise_type: '2'}),
    'multiple_resource_layout',
    {courseId: 5, practiceId: 6, exerciseId: 1, exerciseType: 2},
  ],
  ['page', toTarget(15, '', {webviewUrl: 'https://a.vn/x'}), 'web_view', {uri: 'https://a.vn/x'}],
  ['script', toTarget(15, '', {webviewUrl: 'javascript:alert(1)'}), 'web_view', {uri: ''}],
  [
    'forgotten cart',
    push('action=notify_remind_forget_order', {coupon: 'ME10', cartId: '4'}),
    'ec_cart_preview',
    {couponCode: 'ME10', cartId: 4},
  ],
  ['review', push('action=notify_remind_review'), 'ec_my_orders', {initialTabIndex: 2}],
  ['follower', push('action=follow&action_user=8'), 'user_profile', {user: {id: 8}}],
  [
    'comment',
    push('action=comment&post_id=3&comment_id=4'),
    'post_details',
    {postId: 3, priorityCommentId: 4},
  ],
  [
    'chat',
    push('action=chat&conversation_id=9&action_user=12'),
    'chat_conversation',
    {conversationId: 9, receivers: [{id: 12, name: '', image: ''}]},
  ],
  [
    'schedule',
    push('action=remind_user_schedule', {webviewUrl: 'https://a.vn/x'}),
    'webview_tutor_schedule',
    {uri: 'https://a.vn/x'},
  ],
])('opens the screen of a notification about a %s', (_, data, name, props) => {
  // `toEqual` takes NaN as equal to itself and a property that is undefined as absent. That is why
  // the first practice row can leave out `url`.
  expect(opened(data)).toEqual({name, props});
});

// These fail at different steps: a type or an action without an entry, a practice whose id is not
// above 0, or no address to read. "constructor" would be found as an inherited member if the
// actions were a plain object.
it.each([
  ['the shop', toTarget(5)],
  ['a practice without an id', toTarget(12, 'practiceType=4')],
  ['an unknown lesson kind', toTarget(13, '', {postType: '1'})],
  ['an unknown course type', toTarget(10, 'courseId=5&courseType=9')],
  ['an unknown action', push('action=constructor')],
  ['no address', {}],
])('opens nothing for %s', (_, data) => {
  expect(opened(data)).toBeUndefined();
});

// The record's 11 beats the query's 1 for the post, and its "0" beats the "1" of `has_video`, so
// no video opens. Its empty `comment_id` doesn't count, and the query's 2 is taken.
it('takes the record before the query, but for courses the query first', () => {
  const data = push('action=like_post&post_id=1&comment_id=2&has_video=1', {
    post_id: '11',
    comment_id: '',
    has_video: '0',
  });
  expect(opened(data)).toEqual({name: 'post_details', props: {postId: 11, priorityCommentId: 2}});

  // For a course the query beats the record, but the two spellings rank differently: `course_id=1`
  // goes before `courseId=3`, while `courseType=1` goes before `course_type=2`.
  const course = toTarget(10, 'courseId=3&course_id=1&courseType=1&course_type=2', {
    course_id: '2',
    courseType: '5',
  });
  expect(opened(course)?.props).toEqual({courseId: 1, courseType: 1});
});

// The value is text, and "0" is truthy in JavaScript, so a plain test for truth would open the
// video screen for an ordinary post.
it.each([
  ['0', 'post_details'],
  ['', 'post_details'],
  ['1', 'video_post'],
])('a post with has_video %p opens %s', (hasVideo, name) => {
  expect(opened(push(`action=reply&post_id=3&has_video=${hasVideo}`))?.name).toBe(name);
});
