/*
 * Checks the placeholders and the list changes without a service: a user is put into `Storage`, a
 * helper is called, and the returned list or record is compared. Identity is checked along with
 * content, since some helpers must hand back the very list they were given while removing a
 * top-level comment must not. Ids are passed in where the result is compared by id; otherwise the
 * clock supplies them.
 */
import type {CommentRecord} from '@/api/posts/records';
import {Storage} from '@/session/Storage';
import {
  composeFakeCommentaryPost,
  composeFakeUploadingPost,
  composeNewComment,
  fakeANewComment,
  removeOldComment,
} from './optimistic';

// Set anew before each test, because one of them signs the user out.
beforeEach(() => {
  Storage.user = {id: 42, name: 'Lan', avatar: 'a.png', type: 5};
});

/**
 * A function, so that each call gives a fresh list: the helpers change lists in place. Comment 2
 * has neither replies nor a count, which covers the missing fields.
 */
const comments = () =>
  [{id: 1, numberReply: 2, replies: [{id: 11}]}, {id: 2}] as unknown as CommentRecord[];

// A parent id of 0 means the top level, just as null does. Parent 7 isn't in the list, so the new
// comment is dropped and the list stays as it was.
it.each([
  ['first in the list', null, false, [9, 1, 2], [11]],
  ['last in the list', 0, true, [1, 2, 9], [11]],
  ['first in the replies', 1, false, [1, 2], [9, 11]],
  ['last in the replies', 1, true, [1, 2], [11, 9]],
  ['nowhere without its parent', 7, true, [1, 2], [11]],
])('puts a new comment %s', (_place, parentId, append, ids, replyIds) => {
  const list = comments();
  const result = composeNewComment({content: 'Chào'}, parentId, list, append, 9);
  expect(result).toBe(list);
  expect(result.map(({id}) => id)).toEqual(ids);
  const parent = result.find(({id}) => id === 1);
  expect(parent?.replies?.map(({id}) => id)).toEqual(replyIds);
  // The count moves from 2 to 3 only when a reply was really added to comment 1.
  expect(parent?.numberReply).toBe(replyIds.length === 2 ? 3 : 2);
});

it('counts the first reply, which holds no replies itself', () => {
  const parent = composeNewComment({}, 2, comments(), true, 9)[1];
  expect(parent?.numberReply).toBe(1);
  expect(parent?.replies).toHaveLength(1);
  expect(parent?.replies?.[0]).not.toHaveProperty('replies');
  expect(composeNewComment({}, null, null, false, 9)[0]?.replies).toEqual([]);
});

it('removes a comment into a new list, a reply in place', () => {
  const list = comments();
  expect(removeOldComment(1, null, list).map(({id}) => id)).toEqual([2]);
  expect(list).toHaveLength(2);
  expect(removeOldComment(11, 1, list)).toBe(list);
  // The reply is gone but the count is still 2; adjusting it is left to the caller.
  expect(list[0]).toMatchObject({replies: [], numberReply: 2});
  // Comment 2 has no `replies`, so there is nothing to filter and none are created.
  expect(removeOldComment(11, 2, list)).toBe(list);
});

it('writes in the name of the signed-in user, or of nobody', () => {
  expect(fakeANewComment(9, {}).user).toEqual({id: 42, name: 'Lan', avatar: 'a.png', type: 5});
  Storage.user = undefined;
  expect(fakeANewComment(9, {})).toMatchObject({
    user: {id: 0, name: '', avatar: '', type: 0},
    content: '',
    image: '',
    imageRatio: 1,
    isDisabled: true,
  });
});

it('puts a commentary post first', () => {
  const [first] = composeFakeCommentaryPost({desc: 'Hỏi'}, []);
  expect(first).toMatchObject({content: 'Hỏi', type: 0, isDisable: true, user: {id: 42}});
});

/**
 * 1080 / 1920 gives the ratio 0.5625 for a photo; a video gets 1 whatever its size.
 */
const photo = {uri: 'file://a.jpg', width: 1080, height: 1920};

it.each([
  ['photos', [photo, photo], 'image/jpeg', [0.5625, 0.5625], []],
  ['a video', [photo], 'video', [], [1]],
  ['no assets', undefined, 'photo', [], []],
  ['assets of an unknown kind', [photo], undefined, [], []],
])('shows an uploading post with %s', (_name, assets, type, imageRatios, videoRatios) => {
  const post = composeFakeUploadingPost(9, {desc: 'Chào'}, assets, type);
  expect(post.images.map(({ratio}) => ratio)).toEqual(imageRatios);
  expect(post.videos.map(({ratio}) => ratio)).toEqual(videoRatios);
  // The upload names neither `contentType` nor `type`, so 2 and 1 are the fallbacks for a
  // question.
  expect(post).toMatchObject({id: 9, createdAt: 9, content: 'Chào', contentType: 2, type: 1});
});
