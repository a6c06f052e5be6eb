/*
 * Checks which reasons for a failure are shown to the user in the service's own words, and that
 * calls from many parts of the API fail when a text arrives in place of an envelope. The first
 * table calls toldReason directly. The second runs the real request functions on top of a mocked
 * `request`.
 */
import {getPostEditorOptions} from './composer/requests';
import {fetchCourseFolders} from './courses/folders';
import {accepted, Refusal, refusalOf, toldReason} from './envelope';
import {fetchFeedCourse} from './feed/requests';
import {fetchInfoLoyalty, postLoyaltyComplete} from './loyalty/requests';
import {fetchPost, fetchPostVideos, likePost} from './posts';
import {fetchListBank} from './profiles/requests';
import {request} from './request';
import {fetchCategories, fetchTopSearches} from './shop/requests';
import {fetchTopicProfile} from './topics/requests';

jest.mock('./request', () => ({request: jest.fn()}));

// Without a message refusalOf gives 'status = 0', which toldReason counts as no words, whether it
// comes bare or inside a Refusal. Other errors fall back too, since only strings and Refusals can
// carry words for the user.
it.each([
  ['words of the service in a callback', 'Hết lượt học thử', 'Hết lượt học thử'],
  ['a refusal with words', new Refusal('Bình luận quá dài'), 'Bình luận quá dài'],
  ['a refusal in a callback without words', refusalOf({}), 'Thất bại!'],
  ['a refusal without words', new Refusal(refusalOf({})), 'Thất bại!'],
  ['an empty text', ' ', 'Thất bại!'],
  ['the text of a status code', new Error('Internal Server Error'), 'Thất bại!'],
  ['an error of a library', {message: 'Network Error'}, 'Thất bại!'],
  ['no answer', undefined, 'Thất bại!'],
])('tells the user of %s', (_reason, reason, told) => {
  expect(toldReason(reason, 'Thất bại!')).toBe(told);
});

it.each<[string, () => Promise<unknown>]>([
  ['posts', () => fetchPost(7)],
  ['videos', () => fetchPostVideos(7)],
  ['likes', () => likePost(7, false)],
  ['topics', () => fetchTopicProfile(7)],
  ['the categories of posts', getPostEditorOptions],
  ['the shop', fetchTopSearches],
  ['the categories of the shop', fetchCategories],
  ['courses', () => fetchCourseFolders(7)],
  ['the course of the feed', fetchFeedCourse],
  ['points', () => fetchInfoLoyalty(1)],
  ['claims of points', () => postLoyaltyComplete(7)],
  ['banks', fetchListBank],
  ['whatever has to be accepted', async () => accepted(await request(''))],
])('takes the page of an error for no answer about %s', async (_what, ask) => {
  // The text comes as a resolved answer, and its `status` is undefined, so a check for 0 alone
  // would let it through.
  jest.mocked(request).mockResolvedValue('<h1>Wi-Fi</h1>');
  // toEqual compares the messages of errors, so a call that fails for some other reason doesn't
  // pass.
  await expect(ask()).rejects.toEqual(new Error('There was no answer'));
});
