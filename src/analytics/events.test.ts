/*
 * Checks the events that skip the client and its timeline: how a post is classified, which texts
 * stand for missing fields, and whose id is sent. The signed-in user lives in shared storage, so
 * it is set again before each test.
 */
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {
  checkPostTypeEvent,
  logPostEvent,
  logSignInEvent,
  logTargetUserEvent,
  logUserInfo,
} from './events';

jest.mock('@/platform/analytics');
const logged = jest.mocked(logEvent);

beforeEach(() => {
  logged.mockReset();
  Storage.user = {id: 42};
});

it.each([
  [{type: 6, content: 'a'.repeat(88)}, 'short_status'],
  [{type: 6, content: 'a'.repeat(89), videos: [{url: 'v'}]}, 'long_status'],
  [{type: 6}, 'short_status'],
  [{type: 1}, 'photo'],
  [{type: 1, videos: [{url: '  '}]}, 'photo'],
  [{type: 1, videos: [{url: 'https://a.vn/v.mp4'}]}, 'video'],
])('calls the post %j a %s', (post, kind) => {
  // Type 6 is judged by length alone, even with a video: 88 characters are short, 89 long. For
  // type 1 a blank address counts as no video.
  expect(checkPostTypeEvent(post)).toBe(kind);
});

it('describes a post in texts, missing fields included', async () => {
  await logPostEvent(
    'post_comment',
    {id: 7, type: 1, products: [{id: 5}, {id: 9}], topics: [{id: 3}], questionableId: null},
    {user_id: 1, source: 'feed'},
  );
  // The extra user_id of 1 replaces the stored 42. A null questionableId gives "null", while the
  // absent contentType gives "0".
  expect(logged).toHaveBeenCalledWith('post_comment', {
    post_type: 'photo',
    content_id: '7',
    content_type: '1',
    post_content_type: '0',
    user_id: 1,
    products: '5,9',
    is_ad: '0',
    algo_version: '0',
    content_topics: '3',
    content_group: '0',
    questionable_type: '',
    questionable_id: 'null',
    stage: 'undefined',
    source: 'feed',
  });
});

it('names the signed-in user, or "0"', async () => {
  await logTargetUserEvent('user_follow', {id: 9});
  // A user without an id is sent as "0".
  Storage.user = {};
  await logUserInfo('webview_open', {page_title: 'Hỏi đáp'});
  await logSignInEvent('login', 'phone', {attempts: 2});
  expect(logged.mock.calls).toEqual([
    ['user_follow', {target_user_id: '9', target_user_type: '0', user_id: '42'}],
    ['webview_open', {user_id: '0', page_title: 'Hỏi đáp'}],
    ['login', {method: 'phone', attempts: 2}],
  ]);
});
